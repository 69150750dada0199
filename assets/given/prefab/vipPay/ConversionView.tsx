/*
 * Builds the window that exchanges premium jade for jade, from the amount owned through an
 * editable count to the amount gained.
 */
import { comp, prefab } from '@engine';
import { Btn, CountEditor, Inset, Pic, Row, Text, Window } from '@kit';
import { pictureOf } from '@script/data/bag/goods';
import { ConversionView } from '@script/given/view/ConversionView';

/**
 * Goods ids, from which pictureOf finds the two icons.
 */
const PREMIUM_JADE = 10014,
  JADE = 10002;
const Line = ({ good, text, name }: { good: number; text: string; name: string }) => (
  <Row gap={10}>
    <Text text={text} size={24} />
    <Pic frame={pictureOf(good)} w={44} h={44} />
    <Text name={name} kind="value" size={26} />
  </Row>
);
export default prefab('prefab/vipPay/ConversionView', () => (
  <Window name="ConversionView" title="兑换仙玉" w={640} gap={22}>
    {comp(ConversionView, { quickClose: true })}
    <Inset gap={20} align="center" pad={[26, 20]}>
      <Line good={PREMIUM_JADE} text="当前极品仙玉：" name="owned" />
      <Row gap={10}>
        <Text text="兑换数量：" size={24} />
        <CountEditor name="amount" />
      </Row>
      <Line good={JADE} text="获得仙玉：" name="gain" />
      <Text kind="small" size={21} text="兑换比：1极品仙玉=1仙玉" />
    </Inset>
    <Btn name="exchange" text="兑换" look="jade" self="center" />
  </Window>
));
/**
 * At one to one, an amount of 60 gives a gain of 60 and appears as (-60) beside the 380 owned. The
 * ratio line is fixed text and does not follow a changed rate.
 */
export const sample = { owned: '380(-60)', amount: 60, gain: '60' };
