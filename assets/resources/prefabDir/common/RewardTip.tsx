import { prefab } from '@engine';
import { Card, Column, FULL, ItemCell, Pic, Ribbon, RowOf, Scroll, Text } from '@kit';
import { UIShowTypes } from '@script/ui/UIView';
import { RewardView } from '@script/view/common/RewardView';

export default prefab('prefabDir/common/RewardTip', () => (
  <node name="rewardTip" {...FULL}>
    <RewardView quickClose showType={UIShowTypes.UIAddition} isPlay={false} />
    <Pic name="backdrop" frame="shade" opacity={196} {...FULL} />
    <node name="light" x={0} y={190} />
    <Column x={0} y={0} w={706} gap={22} align="center">
      <Card name="gift" self="stretch" pad={[44, 10, 14, 10]}>
        <Scroll name="view" h={320} pad={[14, 0]}>
          <RowOf name="goods" wrap spread="center" gap={16} of={() => <ItemCell size={112} named />} />
        </Scroll>
        <Ribbon name="heading" text="恭喜获得" x={0} top={-40} />
      </Card>
      <Text kind="light" text="点击任意空白区域关闭界面" />
    </Column>
  </node>
));
export const sample = {
  goods: [
    { name: '灵石', quality: 2, count: 12800 },
    { name: '仙玉', quality: 4, count: 60 },
    { name: '招募令', quality: 4, count: 2 },
    { name: '玄铁', quality: 3, count: 40 },
    { name: '仙丹', quality: 5 },
    { name: '剑诀', quality: 3 },
  ],
};
