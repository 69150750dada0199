/*
 * Builds the wish window: the chosen general with rules and progress on top, camp tabs and a list
 * of candidates below, and a button to confirm. The candidates are WishListItem cells, and the
 * sample reuses that cell's own sample for both the large figure and the list.
 */
import { prefab } from '@engine';
import { Bar, Btn, Column, Figure, Inset, ListView, Rich, Row, Section, Tabs, Text, Window } from '@kit';
import { LotteryWishView } from '@script/view/employeeLottery/LotteryWishView';
import WishListItem, { sample as card } from './item/WishListItem';

/**
 * These lines are joined with line breaks into a single rich text, so a new rule is one more
 * entry, with its number typed by hand.
 */
const RULES = [
  '1.点击下方的武将头像<color=#AEDE29>设定</color>一个祈愿武将。',
  '2.每次高级招募获得<color=#AEDE29>祈愿值+1</c>。',
  '3.祈愿值<color=#AEDE29>达到要求</c>后点击召唤按钮获得祈愿武将。',
];
export default prefab('prefab/employeeLottery/LotteryWishView', () => (
  <Window name="LotteryWishView" title="祈愿" gap={16}>
    <LotteryWishView quickClose />
    <Row name="node_wish" gap={18} align="stretch">
      <Figure name="lp_witch" w={230} h={299} />
      <Column grow={1} gap={12}>
        <Inset grow={1} pad={[14, 18]} spread="center">
          <Rich size={22} text={RULES.join('<br/>')} />
        </Inset>
        <Bar name="bar_wish" look="gold" h={34} />
        <Text name="lb_frequency" kind="small" size={21} />
      </Column>
    </Row>
    <Section text="阵营选择" />
    <Tabs name="camps" look="pill" items={['魏', '蜀', '吴', '群']} />
    <ListView name="lt_disciple" cell={WishListItem} cols={4} gap={10} h={216} grow={0} />
    <Btn name="btn_ok" text="选择" look="jade" size="big" self="center" />
  </Window>
));
/**
 * The three cards show three states: the first leaves sp_xz unset, the second turns it off, and
 * the third also turns the tick on.
 */
export const sample = {
  lp_witch: card.lp_item,
  bar_wish: [75, 150],
  lb_frequency: '本月可获得祈愿次数：2',
  lt_disciple: [card, { ...card, sp_xz: false }, { ...card, sp_xz: false, sp_gou: true }],
};
