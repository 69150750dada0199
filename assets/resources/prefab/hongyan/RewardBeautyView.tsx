/*
 * Lays out the gift window: intimacy and charm on top, and below them a list of gifts that raise
 * one or the other. The sample rows are kept as short tuples and mapped into the shape that
 * rewardBeautyItem uses.
 */
import { prefab } from '@engine';
import { ListView, Pic, Row, Text, Window } from '@kit';
import { RewardBeautyView } from '@script/view/hongyan/RewardBeautyView';
import rewardBeautyItem, { sample as gift } from './item/rewardBeautyItem';

const Value = ({ icon, name }: { icon: string; name: string }) => (
  <Row gap={8}>
    <Pic frame={icon} w={34} h={34} />
    <Text name={name} size={24} bold />
  </Row>
);
export default prefab('prefab/hongyan/RewardBeautyView', () => (
  <Window name="RewardBeautyView" title="赏赐红颜" h={980}>
    <RewardBeautyView quickClose />
    <Row spread="around">
      <Value icon="gi:hearts/red" name="intimacy" />
      <Value icon="gi:lotus-flower/violet" name="charm" />
    </Row>
    <ListView name="list" cell={rewardBeautyItem} />
  </Window>
));
const gifts: [id: number, title: string, count: number, effect: string][] = [
  [72002, '桂花糕', 6, '亲密度+10'],
  [72003, '同心佩', 0, '亲密度+30'],
  [72004, '鸾凤琴', 1, '亲密度+80'],
  [72005, '胭脂', 8, '魅力值+5'],
  [72006, '云锦霓裳', 3, '魅力值+10'],
  [72007, '东海珠链', 0, '魅力值+30'],
];
/**
 * The tuple for 同心佩 with count 0 becomes amount 数量：0 and effect 赏赐后亲密度+30; a gift that has run out
 * still gets a row. The count goes into text because the Goods in that row has isShowCount off.
 */
export const sample = {
  intimacy: '亲密度：2180',
  charm: '魅力值：3025',
  list: [
    gift,
    ...gifts.map(([id, title, count, effect]) => ({
      good: { id },
      title,
      amount: `数量：${count}`,
      effect: `赏赐后${effect}`,
    })),
  ],
};
