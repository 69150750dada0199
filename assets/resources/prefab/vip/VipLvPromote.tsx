/*
 * Announces a rise in VIP level: the old level, an arrow and the larger new one, then the new
 * privileges and the goods that can now be bought. The component on the window supplies the values
 * for the named nodes, while the hint above the goods and the label of the button are fixed here.
 */
import { comp, prefab } from '@engine';
import { Btn, CloseHint, Column, Pic, Rich, Row, Text, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { VipLvPromote } from '@script/view/pay/VipLvPromote';

export default prefab('prefab/vip/VipLvPromote', () => (
  <Window name="VipLvPromote" title="VIP提升" gap={18}>
    {comp(VipLvPromote, { quickClose: true })}
    <Row spread="center" gap={26} h={90}>
      <Text name="before" kind="title" size={50} />
      <Pic frame="caret:jade" w={46} h={46} />
      <Text name="now" kind="title" size={66} />
    </Row>
    <Column frame="letter" gap={10} pad={[38, 44]}>
      <Text name="heading" kind="head" size={26} />
      <Rich name="privileges" size={23} />
    </Column>
    <Text kind="small" size={21} text="在特权界面中可以购买以下奖励" self="center" />
    <GoodsRow name="goods" size={100} named spread="center" gap={30} />
    <Btn name="go" text="前往购买" look="red" self="center" />
    <CloseHint kind="small" size={20} self="center" />
  </Window>
));
/**
 * The keys are the names of nodes in the tree. The level stands in three separate strings, which
 * have to agree: VIP3 before, VIP4 now, and VIP4 once more in the heading.
 */
export const sample = {
  before: 'VIP3',
  now: 'VIP4',
  heading: 'VIP4 特权',
  privileges:
    '每日可购买命元<color=#78C14A>6</color>次\n每月可补签<color=#78C14A>5</color>次\n马市每日可刷新<color=#78C14A>7</color>次',
  goods: [
    { id: 70002, count: 10 },
    { id: 70001, count: 30 },
    { id: 70006, count: 6 },
  ],
};
