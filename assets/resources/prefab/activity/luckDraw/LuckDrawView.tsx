/*
 * Builds the main page of the lucky draw. From top to bottom it shows the activity time, a band of
 * recent winners, the vault with the main prize, a strip of prizes, the draw buttons and a bar
 * that leads to a reward chest. The view component is attached to the page itself, and the named
 * nodes are what data refers to.
 */
import { Button, comp, prefab } from '@engine';
import { Bar, Btn, Check, Dot, IconBtn, Page, Pic, Row, Text, Timer } from '@kit';
import { CurrencyBar } from '@script/ui/widgets';
import { secToHMS } from '@script/utils/durations';
import { PrizeStrip, Winners } from '@script/view/lottery/Drift';
import { LuckDrawView } from '@script/view/lottery/LuckDrawView';

/**
 * Inside the vault the order of children is the order of depth: rays, glow, prize, then animation.
 * The cover at the end lies above its siblings through z 1, reaches 104 beyond the top edge and
 * carries a button of its own, so while active it takes the presses meant for what is beneath. It
 * starts inactive for that reason.
 */
export default prefab('prefab/activity/luckDraw/LuckDrawView', () => (
  <Page
    name="LuckDrawView"
    title="上古秘库"
    purse={<CurrencyBar ids={[70022, 10002]} />}
    frame="room:treasury@night"
    gap={14}
  >
    {comp(LuckDrawView, { cache: true })}
    <Row frame="pill" self="center" h={44} pad={[0, 24]}>
      <Text name="lb_time" kind="light" size={21} />
    </Row>
    <Winners name="list_msg" />
    <node name="vault" grow={1}>
      <Pic name="rays" frame="fx:rays:gold" w={760} h={760} x={0} y={20} opacity={150} />
      <Pic frame="fx:glow:gold" w={560} h={560} x={0} y={20} opacity={190} />
      <Pic name="sp_icon" w={400} h={400} x={0} y={30} />
      <node name="anim" x={0} y={20} w={0} h={0} />
      <IconBtn name="btn_convert" icon="icon:幸运石" text="兑换商店" look="jade" right={0} top={0} />
    </node>
    <PrizeStrip name="list_reward" />
    <Row gap={20} spread="center">
      <Btn name="btn_draw1" text="抽奖一次" look="jade" size="big" price={1} />
      <Btn name="btn_draw10" text="抽奖十次" look="red" size="big" price={10} />
    </Row>
    <Row h={56} spread="center" gap={30}>
      <Check name="tg_useGold" text="直接使用元宝 100/次" light />
      <Timer name="lb_freeTime" kind="light" size={21} before="免费：" format={secToHMS} />
    </Row>
    <Row gap={14} frame="tooltip" pad={[10, 20]}>
      <Text kind="light" size={21} text="开启次数" />
      <Bar name="score" look="gold" grow={1} h={26} />
      <Pic name="btn_reward" frame="chest:4" w={74} h={72}>
        {comp(Button)}
        <Dot right={-4} top={-4} active={false} />
      </Pic>
    </Row>
    <node name="cover" left={0} right={0} top={-104} bottom={0} z={1} active={false}>
      {comp(Button)}
    </node>
  </Page>
));
/**
 * The colour tags must be closed around each value, or the colour would run on into the rest of
 * the line.
 */
const won = (name: string, prize: string) => ({
  line: `恭喜<color=#78C14A>${name}</color>开启上古秘库，获得<color=#FFA800>${prize}</color>`,
});
/**
 * The free draw is 30125 seconds away, which is 8 hours, 22 minutes and 5 seconds.
 */
export const sample = {
  lb_time: '活动时间：2030/5/10-2030/5/25',
  list_msg: [won('沈听澜', '赤霄剑'), won('云中鹤', '七星剑'), won('顾长风', '求仙令')],
  sp_icon: 'treasure:crimson-sky',
  list_reward: [
    { id: 10002, count: 200 },
    { id: 70002, count: 5 },
    { id: 70001, count: 5 },
    { id: 70036, count: 1 },
    { id: 10002, count: 50 },
    { id: 70002, count: 1 },
    { id: 70001, count: 1 },
  ],
  score: [12, 30],
  btn_draw1: { text: '抽奖一次', price: 1, coin: 'icon:秘宝钥匙' },
  btn_draw10: { text: '抽奖十次', price: 10, coin: 'icon:秘宝钥匙' },
  lb_freeTime: 30125,
};
