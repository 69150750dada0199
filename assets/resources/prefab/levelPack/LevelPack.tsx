/*
 * Lays out the level pack panel: a sideways strip of levels, a card with the goods of the chosen
 * level and a take button, then timed offers under a countdown. The levelPack component sits on
 * the root column, and the strip, goods and offers are each filled from an array in the sample.
 */
import { comp, prefab } from '@engine';
import { Btn, Card, Column, FULL, ListView, Row, Space, Tag, Text, Timer } from '@kit';
import { TsLayout, Goods } from '@script/ui/widgets';
import { secToLeftFormat } from '@script/utils/durations';
import { levelPack } from '@script/view/pay/levelPack';
import OfferRow from '../vipPay/OfferRow';
import packItem from './packItem';

const Gift = () => (
  <node w={104} h={140}>
    <Goods name="good" size={104} named top={0} />
    <Tag name="card" text="月卡" look="violet" left={-6} top={-6} />
  </node>
);
/**
 * TsLayout receives Gift as its template; the cast to never only quiets the type checker and has
 * no effect at run time. The over text starts inactive, so it does not stand beside the countdown
 * in the same row.
 */
export default prefab('prefab/levelPack/LevelPack', () => (
  <Column name="levelPack" {...FULL} gap={14}>
    {comp(levelPack)}
    <ListView name="strip" cell={packItem} axes="x" grow={0} h={76} gap={6} frame="strip" />
    <Card gap={14}>
      <Row gap={16}>
        <Text name="level" kind="head" size={32} />
        <Space />
        <Btn name="take" text="领取" look="red" />
      </Row>
      <Row name="goods" gap={22} h={146}>
        {comp(TsLayout, { of: Gift as never })}
      </Row>
    </Card>
    <Row frame="row:dark" pad={[10, 20, 14, 20]}>
      <Text kind="light" size={26} text="限时特惠" />
      <Space />
      <Timer
        name="left"
        kind="light"
        size={21}
        before="还有"
        after="到期，请尽快购买。"
        format={secToLeftFormat}
      />
      <Text name="over" kind="light" size={21} text="已超时" active={false} />
    </Row>
    <ListView name="offers" cell={OfferRow} />
  </Column>
));
/**
 * offer('求仙令', 70002, 120) gives a title ending in 120仙玉 inside a colour tag and three of good
 * 70002; count and discount note are the same for each offer.
 */
const offer = (name: string, good: number, price: number) => ({
  title: `${name}　<color=#705839>${price}仙玉</color>`,
  note: '6折',
  goods: [{ id: good, count: 3 }],
  get: '购买',
  done: false,
});
/**
 * Level 5 gets ground tab:on and a dot, while 10 to 35 get tab:off and none.
 */
export const sample = {
  strip: [5, 10, 15, 20, 25, 30, 35].map(level => ({
    level: `${level}级礼包`,
    ground: `tab:${level === 5 ? 'on' : 'off'}`,
    dot: level === 5,
  })),
  level: '5级礼包',
  left: 190000,
  goods: [
    { good: { id: 70001, count: 2 }, card: false },
    { good: { id: 70006, count: 2 }, card: false },
    { good: { id: 10002, count: 100 }, card: true },
  ],
  offers: [offer('求仙令', 70002, 120), offer('淬灵石', 70011, 30)],
};
