/*
 * Lays out the month card window as two panels of the same make, one for the card of 31 days and
 * one for the lifelong card. Each panel uses part of its props for its looks and hands the rest to
 * the MoonCard attached to it. Goods and button texts are filled in later, under the panel's name.
 */
import { comp, prefab } from '@engine';
import { Btn, CloseHint, Column, Pic, Row, Scenery, Space, Text, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { MonthCardViewUI } from '@script/view/pay/MonthCardViewUI';
import { MoonCard } from '@script/view/pay/MoonCard';

/**
 * The fields from name to term are used up by the layout; the others, and whatever is added here
 * later, pass to MoonCard through the rest parameter.
 */
interface CardProps {
  /**
   * Becomes the name of the panel's node, so it has to equal a key of the sample, month or
   * lifelong.
   */
  name: string;
  title: string;
  view: string;
  medal: string;
  /**
   * Printed after the fixed words 解锁特权：, so it comes without a label.
   */
  privilege: string;
  term: string;
  rechargeId: number;
  content: number;
  kind: number;
  /**
   * Left out for the lifelong panel, so MoonCard then gets no such key at all, not a false.
   */
  isRenewed?: boolean;
}
const Gifts = ({ title, name }: { title: string; name: string }) => (
  <Column gap={6}>
    <Text kind="light" size={21} text={title} />
    <GoodsRow name={name} size={78} isShowName={false} />
  </Column>
);
/**
 * `atOnce` wraps the first gifts alone, so they can be hidden while the daily ones stay. The
 * button reads 30元 in both panels until data replaces it, as the sample does with 98元 for the
 * lifelong card.
 */
const MoonCardPanel = ({ name, title, view, medal, privilege, term, ...card }: CardProps) => (
  <Scenery name={name} view={view} h={352}>
    {comp(MoonCard, card)}
    <Pic frame={medal} w={120} h={120} right={26} top={20} />
    <Column left={18} right={18} top={16} bottom={16} gap={8} pad={[0, 10]}>
      <Row gap={18}>
        <Text kind="title" size={46} text={title} />
        <Row frame="pill" pad={[3, 16]}>
          <Text name="term" kind="light" size={21} text={term} />
        </Row>
      </Row>
      <Row frame="pill" pad={[4, 18]} self="start">
        <Text kind="light" size={21} text={`解锁特权：${privilege}`} />
        <Text kind="light" size={21} color="#8fe08a" text="+10%" />
      </Row>
      <Row frame="tooltip" pad={[12, 20, 14, 20]} gap={22} grow={1}>
        <node name="atOnce" w={100} h={110}>
          <Gifts title="立即获得" name="now" />
        </node>
        <Gifts title="每天获得" name="daily" />
        <Space />
        <Btn name="get" text="30元" w={172} />
      </Row>
    </Column>
  </Scenery>
);
export default prefab('prefab/monthCard/MonthCardViewUI', () => (
  <Window name="MonthCardViewUI" title="月卡" gap={16}>
    {comp(MonthCardViewUI, { quickClose: true })}
    <MoonCardPanel
      name="month"
      title="月卡"
      view="night"
      medal="crest:明月:blue"
      privilege="城内银两产量"
      term="持续31天"
      rechargeId={20}
      content={201}
      kind={1}
      isRenewed
    />
    <MoonCardPanel
      name="lifelong"
      title="终身卡"
      view="dawn:gold"
      medal="crest:朝阳:red"
      privilege="所有封地银两产量"
      term="终身有效"
      rechargeId={21}
      content={202}
      kind={2}
    />
    <CloseHint kind="small" size={20} self="center" />
  </Window>
));
/**
 * jade sets the gift given at once; the daily goods are the same for both cards.
 */
const card = (jade: number, get: object) => ({
  now: [{ id: 10002, count: jade }],
  daily: [
    { id: 10002, count: 100 },
    { id: 70001, count: 2 },
  ],
  get,
});
export const sample = { month: card(300, { text: '30元' }), lifelong: card(980, { text: '98元' }) };
