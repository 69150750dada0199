import { prefab } from '@engine';
import { FULL, Pic, Row, Text } from '@kit';
import { HallTab, HallTabs } from '@script/view/hall/HallTabs';
import { UIHall } from '@script/view/hall/UIHall';

/** in the order of HallUIID */
const TABS = [
  ['宗门', 'gi:pagoda'],
  ['弟子', 'gi:meditation'],
  ['征战', 'gi:crossed-swords'],
  ['历练', 'gi:tower-flag'],
  ['行囊', 'gi:knapsack'],
] as const;

const Tab = ([name, icon]: (typeof TABS)[number]) => (
  <node name={`tab-${name}`} grow={1} h={128}>
    <HallTab />
    <Pic name="medal" w={84} h={84} y={14}>
      <Pic frame={`${icon}/gold`} w={54} h={54} y={1} />
    </Pic>
    <Text name="name" kind="number" font="body" size={24} text={name} y={-44} />
  </node>
);

export default prefab('prefabDir/Hall', () => (
  <node name="UIHall" {...FULL}>
    <UIHall cache />
    <node name="panels" {...FULL} />
    {/* the way between the city and the campaign map goes through the dark; who changes his mind meanwhile sees the tabs */}
    <Pic name="modelbg" frame="shade" opacity={0} active={false} {...FULL} />
    <Pic name="bar" frame="bottombar" left={0} right={0} bottom={0} h={132}>
      <Row name="lyBottom" {...FULL} gap={0} pad={[0, 14]}>
        <HallTabs />
        {TABS.map(Tab)}
      </Row>
      <node name="pveAnim" x={0} y={26} />
    </Pic>
  </node>
));

export const sample = { lyBottom: 0 };
