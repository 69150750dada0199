/*
 * Builds the seven-day login page: a scene with the seventh day's prize and two timers, above a
 * grid of cards for the first six days. The large prize and the small cards differ in size and
 * layout but both carry SigninItem, so they use the same child names: lbDay, grid, alreadyGet,
 * glow, good and getBtn. A change to one of these names has to be made in both places.
 */
import { comp, prefab } from '@engine';
import { Btn, Card, Column, FULL, GridOf, Pic, Row, Scenery, Stamp, Text, Timer } from '@kit';
import { Goods } from '@script/ui/widgets';
import { SigninItem } from '@script/view/welfare/SigninItem';
import { daysLeft, SigninView } from '@script/view/welfare/SigninView';

/**
 * Called as a plain function, so the Pic lands directly among the caller's children. The small
 * card asks for 180 and the prize for 270, and both keep the name `glow`.
 */
const Glow = (size: number) => <Pic name="glow" frame="fx:glow:gold" w={size} h={size} x={0} y={0} />;
/**
 * `good` and `getBtn` share one 58-high node and nearly the same spot, so only one of them should
 * show at a time. The stretched nodes around them keep the card's height the same in either state.
 */
const Day = prefab('prefab/Signin/SigninItem', () => (
  <Card w={226} h={262} gap={8} align="center">
    {comp(SigninItem)}
    <Text name="lbDay" kind="head" size={24} />
    <node h={128} self="stretch">
      {Glow(180)}
      <Goods name="grid" size={116} x={0} y={0} isShowName={false} />
      <Stamp name="alreadyGet" text="已领取" x={0} y={0} />
    </node>
    <node h={58} self="stretch">
      <Text name="good" size={22} x={0} y={4} />
      <Btn name="getBtn" text="领取" look="red" size="small" dot x={0} y={0} />
    </node>
  </Card>
));

/**
 * Only the six ordinary days go through the grid, in three columns; the seventh is written out in
 * the `prize` node. residueTime is formatted by daysLeft, while the second timer passes no format
 * of its own.
 */
export default prefab('prefab/Signin/SigninView', () => (
  <Column name="SigninView" {...FULL} gap={16}>
    {comp(SigninView)}
    <Scenery view="dusk" grow={1}>
      <Pic frame="full:裴昭?sex=woman&calling=general" w={184} h={319} left={192} bottom={62} />
      <Text kind="title" size={58} text="七日登录" left={32} top={20} />
      <Row left={32} top={104} frame="pill" pad={[4, 18]}>
        <Text kind="light" size={21} text="累计登录天数越多，获得奖励越丰富！" />
      </Row>
      <Row left={32} bottom={26} frame="pill" pad={[4, 18]} gap={16}>
        <Timer name="residueTime" kind="light" size={22} format={daysLeft} />
        <Timer name="next" kind="light" size={22} before="下一份：" />
      </Row>
      <node name="prize" right={40} y={-10} w={200} h={230}>
        {comp(SigninItem)}
        {Glow(270)}
        <Text name="lbDay" kind="title" size={32} x={0} top={-46} />
        <Goods name="grid" size={150} x={0} y={30} isShowName={false} />
        <Stamp name="alreadyGet" text="已领取" x={0} y={30} />
        <Text name="good" kind="title" size={26} x={0} bottom={6} />
        <Btn name="getBtn" text="领取" look="red" size="small" dot x={0} bottom={-4} />
      </node>
    </Scenery>
    <GridOf name="mineItems" cols={3} gap={14} of={() => <Day />} />
  </Column>
));
/**
 * `place` counts from zero and picks both numeral and reward name. Places 0 and 1 are already
 * taken; place 2 reads 第三日, glows and swaps its name for the button; places 3 to 5 show just their
 * names. The numeral string has six characters, so place 6 would give undefined, and the seventh
 * day is written by hand in `prize`.
 */
const day = (place: number, id: number, count: number) => ({
  lbDay: `第${'一二三四五六'[place]}日`,
  grid: { id, count },
  alreadyGet: place < 2,
  glow: place === 2,
  good: place !== 2 && ['求仙令', '裴昭', '白龙驹', '御兽丹', '求仙令', '翠羽剑'][place],
  getBtn: place === 2,
});
/**
 * Times are in seconds: 86400 * 11 is eleven days, and 18120 is 5 hours 2 minutes.
 */
export const sample = {
  residueTime: 86400 * 11,
  next: 18120,
  prize: {
    lbDay: '第七日',
    grid: { id: 71003, count: 1 },
    alreadyGet: false,
    glow: false,
    good: '名将自选匣',
    getBtn: false,
  },
  mineItems: [70002, 20201, 70006, 70009, 70002, 70001].map((id, i) => day(i, id, 5)),
};
