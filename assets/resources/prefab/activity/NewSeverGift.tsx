/*
 * Lays out a recharge gift window: a banner with a countdown, a bar for today's recharge, a goods
 * row, a recharge button and a checkbox. The view class attached through comp sits on the window
 * root, and the named nodes below are its handles. The keys of sample repeat those names, so
 * renaming a node means renaming its key too.
 */
import { comp, prefab } from '@engine';
import { Bar, Btn, Check, Inset, Pic, Row, Text, Timer, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { msToTimeStr1 } from '@script/utils/durations';
import { NewSeverGift } from '@script/view/pay/NewSeverGift';

export default prefab('prefab/activity/NewSeverGift', () => (
  <Window name="NewSeverGift" title="新服贺礼" gap={18}>
    {comp(NewSeverGift, { quickClose: true })}
    <Pic frame="banner:贺礼:red" h={180}>
      <Text kind="title" size={52} text="开服三日礼" left={34} top={22} />
      <Row left={32} bottom={26} frame="pill" pad={[4, 18]}>
        <Timer
          name="left"
          kind="light"
          size={21}
          before="活动剩余时间："
          format={seconds => msToTimeStr1(seconds * 1000)}
        />
      </Row>
    </Pic>
    <Row gap={14} pad={[0, 8]}>
      <Text kind="head" size={23} text="今日累计充值（元）" />
      <Bar name="progress" look="gold" h={28} grow={1} />
    </Row>
    <Inset pad={[24, 16]} h={196}>
      <GoodsRow name="goods" size={108} named spread="center" gap={30} />
    </Inset>
    <Btn name="go" text="充值" look="red" size="big" self="center" />
    <Check name="quiet" text="今日不再提示" self="center" />
  </Window>
));
/**
 * Here left counts seconds, and the timer multiplies by 1000 because msToTimeStr1 takes
 * milliseconds: 152000 is 1 day 18:13:20.
 */
export const sample = {
  left: 152000,
  progress: [6, 30],
  goods: [
    { id: 70002, count: 10 },
    { id: 10002, count: 400 },
    { id: 70007, count: 2 },
  ],
};
