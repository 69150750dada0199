/*
 * Lays out the lucky draw screen: a scene with a row of digits, a card with the cost, the
 * remaining tries and the button, and a list of winners at the bottom. The luckyLottery component
 * sits on the root column, and Digit and Winners bring their own components for the row and the
 * list. Texts left blank here have an entry of the same name in the sample.
 */
import { comp, prefab } from '@engine';
import { BAD, Btn, Card, Column, FULL, Pic, RoundBtn, Row, Scenery, Text } from '@kit';
import { Digit } from '@script/view/lottery/DigitColumn';
import { Winners } from '@script/view/lottery/Drift';
import { luckyLottery } from '@script/view/lottery/luckyLottery';

/**
 * Array.from runs its callback seven times, so numList holds seven separate Digit children in a
 * fixed order. lights has zero size and shares the digit panel's position, x 0 and y -50.
 */
export default prefab('prefab/luckyLottery/luckyLottery', () => (
  <Column name="luckyLottery" {...FULL} gap={14}>
    {comp(luckyLottery)}
    <Scenery view="night:red" grow={1}>
      <Pic frame="fx:rays:gold" w={780} h={780} x={0} y={-30} opacity={90} />
      <Pic frame="heap:7" w={320} h={280} x={0} y={104} />
      <Text kind="title" size={58} text="幸运摇奖" x={0} top={22} />
      <Row x={0} top={106} frame="pill" h={44} pad={[0, 18]}>
        <Text name="time" kind="light" size={21} />
      </Row>
      <RoundBtn name="odds" sign="help" w={54} right={26} top={26} />
      <Column x={0} y={-50} w={676} frame="panel" pad={[20, 22, 24, 22]} gap={14} align="center">
        <Text name="max" kind="head" size={30} color={BAD} />
        <Row name="numList" gap={6}>
          {Array.from({ length: 7 }, () => (
            <Digit />
          ))}
        </Row>
      </Column>
      <node name="lights" x={0} y={-50} w={0} h={0} />
    </Scenery>
    <Card align="center" gap={8}>
      <Row gap={34}>
        <Text name="need" kind="value" size={24} />
        <Text name="remainingTimes" kind="value" size={24} />
      </Row>
      <Btn name="button" text="摇一摇" look="red" size="big" />
      <Text kind="small" size={20} text="1.活动期间，每人有5次摇奖的机会" />
      <Text name="forMoney" kind="small" size={20} text="2.每充值6元可增加1次摇奖机会（最多三次）" />
    </Card>
    <Winners name="journal" />
  </Column>
));
/**
 * Builds one winner entry as colour-tagged text, so the journal needs a rich text reader; an
 * amount of 388 ends the line with 388元宝.
 */
const won = (name: string, jade: number) => ({
  line: `<color=#FFDC92>恭喜玩家</c><color=#EDA814>${name}</c><color=#FFDC92>，幸运摇奖获得${jade}元宝</color>`,
});
export const sample = {
  time: '活动时间：2030年5月1日-5月8日',
  max: '本次最高可获：1288',
  need: '消耗元宝：200',
  remainingTimes: '剩余次数：3次',
  journal: [won('沈听澜', 388), won('云中鹤', 1024), won('顾长风', 219)],
};
