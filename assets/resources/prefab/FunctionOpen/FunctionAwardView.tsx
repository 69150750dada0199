/*
 * Builds the preview window for new functions: a scene describing one function, a strip with its
 * reward and claim button, and a grid of FunctionAwardItem cells. The sample's upper part repeats
 * what its selected cell stands for, so the two have to be kept in step. Cell data starts from the
 * item's own sample and is adjusted by the row() helper.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, IconBtn, ListView, Pic, Row, Scenery, Text, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { FunctionAwardView } from '@script/view/preview/FunctionAwardView';
import FunctionAwardItem, { sample as item } from './FunctionAwardItem';

/**
 * The picture and the text column are placed by fixed offsets inside the scene: the picture ends
 * at 46 + 150 = 196, leaving 40 before the column at 236.
 */
export default prefab('prefab/FunctionOpen/FunctionAwardView', () => (
  <Window name="FunctionAwardView" title="新功能预览" h={1130} gap={16}>
    {comp(FunctionAwardView, { quickClose: true })}
    <Scenery view="dawn:gold" h={220}>
      <Pic frame="fx:glow:gold" w={260} h={260} left={-8} y={0} />
      <Pic name="picture" w={150} h={150} left={46} y={0} />
      <Column left={236} top={34} w={390} gap={22} align="start">
        <Text name="functionName" kind="title" size={50} />
        <Row frame="row:dark" pad={[10, 18, 14, 18]} w={390}>
          <Text name="functionTip" kind="light" size={22} wrap={348} />
        </Row>
      </Column>
      <IconBtn name="ladder" icon="gi:stairs/paper" text="前路" w={58} right={20} top={14} />
    </Scenery>
    <Row frame="card" pad={[14, 24, 18, 24]} gap={20}>
      <GoodsRow name="lyReward" size={92} gap={16} isShowName={false} />
      <node grow={1} />
      <Btn name="getBtn" text="领取" look="red" w={190} />
    </Row>
    <ListView name="list" cell={FunctionAwardItem} cols={4} gap={6} />
  </Window>
));
/**
 * Level 0 means already open. row('茶:jade', '访贤', 16) gives already false and without "16级开启",
 * whereas level 0 gives already true and without false, so the two overlapping texts exclude each
 * other. The marks are spread last and can therefore override anything before them, such as the
 * selected flag inherited from item.
 */
const row = (art: string, caption: string, level = 0, marks = {}) => ({
  ...item,
  functionIcon: `crest:${art}`,
  caption,
  already: !level,
  without: level ? `${level}级开启` : false,
  ...marks,
});
/**
 * Eight cells fill two rows of four. The first is selected and needs level 20, matching the gray
 * claim button above; the last three are open, and two of those carry a red dot.
 */
export const sample = {
  picture: 'crest:婚:red',
  functionName: '喜堂',
  functionTip: '为成年子嗣择一门良缘。',
  lyReward: [
    { id: 72002, count: 10 },
    { id: 10002, count: 200 },
  ],
  getBtn: { text: '领取', look: 'jade', gray: true },
  list: [
    row('婚:red', '喜堂', 20, { selected: true }),
    row('子嗣:blue', '子嗣', 18),
    row('茶:jade', '访贤', 16),
    row('宴席:red', '设宴', 15),
    row('镖车:red', '护送', 14),
    row('坐骑:wood', '坐骑', 0, { red: true }),
    row('高塔:violet', '千层阁', 0, { red: true }),
    row('排行:red', '天榜'),
  ],
};
