/*
 * Lays out the window for a building event: a sign, a description, and a stack of panels for the
 * different kinds of event. The panels node holds four columns that start at or near the same top
 * edge, so they are alternatives, not a sequence. The sample picks among them with a list of four
 * booleans in child order. Window title is empty here, and the sample carries the heading as
 * screenTitle.
 */
import { Button, comp, prefab } from '@engine';
import { Btn, Column, Cost, ListRow, Pic, Row, Scenery, Space, Text, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { BuildingsEventView } from '@script/view/building/BuildingsEventView';
import { ErrandPanel } from '@script/view/building/Errand';

/**
 * One answer the player can choose, drawn as a clickable row. Space pushes the cost to the far
 * end, and the inner names text and cost repeat in both options, so they must be looked up under
 * the option's own node.
 */
const Option = ({ name }: { name: string }) => (
  <ListRow name={name} h={84} pad={[8, 24, 12, 24]}>
    {comp(Button)}
    <Text name="text" size={24} bold />
    <Space />
    <Cost name="cost" size={22} />
  </ListRow>
);
/**
 * The order of the four columns matters because the sample addresses them by position: reward,
 * choice, errand, purchase.
 */
export default prefab('prefab/mainChallenge/BuildingsEventView', () => (
  <Window name="affair" title="" gap={18}>
    <BuildingsEventView quickClose />
    <Scenery view="dusk:bare" h={210}>
      <Pic name="sign" w={130} h={130} x={0} y={0} />
    </Scenery>
    <Column frame="letter" pad={[30, 40, 34, 40]}>
      <Text name="lbDesc" size={24} wrap />
    </Column>
    <node name="panels" h={268}>
      <Column left={0} right={0} top={0} gap={20} align="center">
        <GoodsRow name="lyReward" size={104} named />
        <Btn name="confirmBtn" text="收下" look="red" size="big" />
      </Column>
      <Column name="options" left={0} right={0} top={20} gap={16}>
        <Option name="first" />
        <Option name="second" />
      </Column>
      <Column left={0} right={0} top={0} gap={10} align="center">
        <ErrandPanel />
        <Btn name="sendBtn" text="派遣" look="red" />
      </Column>
      <Column left={0} right={0} top={0} gap={12} align="center">
        <GoodsRow name="buyReward" size={104} named />
        <Row gap={6}>
          <Text kind="small" size={20} text="原价:" />
          <Pic name="propIcon" w={28} h={28} />
          <Text name="lbOriginal" kind="small" size={20} />
        </Row>
        <Btn name="buyBtn" price={0} look="red" size="big" />
      </Column>
    </node>
  </Window>
));
/**
 * Slot 1 is true, so this example is the choice event. The first option carries a cost of 2000
 * against 5000 held; the second sets cost to false.
 */
export const sample = {
  screenTitle: '戏班进城',
  sign: 'Home/cnsj_2',
  lbDesc: '戏班想在宗门前唱三天大戏，只求管饭。',
  panels: [false, true, false, false],
  first: { text: '管饭，再添赏钱', cost: { art: 'icon:铜币', have: 5000, need: 2000 } },
  second: { text: '只管饭', cost: false },
};
