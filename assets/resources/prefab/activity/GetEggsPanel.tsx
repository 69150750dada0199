/*
 * Offers two ways to get hammers, as tabs in one window under a shared countdown: a list of tasks
 * and a pack to buy. Task rows come from OfferRow, and `task` builds their sample data. The
 * purchase card shows the goods, two prices, a button and a stamp for when it is bought.
 */
import { comp, prefab } from '@engine';
import { BAD, Btn, Card, Column, FULL, ListView, Pic, Row, Stamp, Tabs, Text, Timer, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { secToHMS } from '@script/utils/durations';
import { GetEggsPanel } from '@script/view/lottery/GetEggsPanel';
import OfferRow from '../vipPay/OfferRow';

/**
 * The children of `groups` follow the tab order, tasks first and pack second. Both fill the same
 * node, so they would cover each other if shown together.
 */
export default prefab('prefab/activity/GetEggsPanel', () => (
  <Window name="GetEggsPanel" title="获取金锤" h={1000}>
    {comp(GetEggsPanel, { quickClose: true })}
    <Timer name="text_time" kind="small" size={21} self="center" before="倒计时:" format={secToHMS} />
    <Tabs name="tc_tab" items={['任务', '礼包']} panels="groups" />
    <node name="groups" grow={1}>
      <Column name="node_actGroup" {...FULL}>
        <ListView name="list_task" cell={OfferRow} />
      </Column>
      <Card name="node_buyGroup" {...FULL} align="center" spread="center" gap={26}>
        <Pic frame="chest:4" w={240} h={234} />
        <GoodsRow name="itemsLayout" size={116} gap={30} spread="center" named />
        <Row gap={30}>
          <Text name="text_yuanjia" kind="small" size={23} />
          <Text name="text_xianjia" kind="head" size={28} color={BAD} />
        </Row>
        <Btn name="btn_buy" text="购买" look="red" size="big" />
        <Stamp name="node_isGet" text="已购买" />
      </Card>
    </node>
  </Window>
));
/**
 * Tasks differ in title, count and button, while the reward id stays the same. `get` describes the
 * button, with a text and a look or dot; `done` is false unless a text is passed.
 */
const task = (title: string, count: number, get: object, done: string | false = false) => ({
  title,
  note: false,
  goods: [{ id: 71304, count }],
  get,
  done,
});
/**
 * The countdown of 186,000 seconds is 51 hours 40 minutes. `node_buyGroup` is false because the
 * first tab is the one on view.
 */
export const sample = {
  text_time: 186000,
  list_task: [
    task('累计登录1天 <color=#2f6f3a>(1/1)</color>', 1, { text: '领取', dot: true }),
    task('出征5次 <color=#b3200f>(2/5)</color>', 1, { text: '前往', look: 'jade' }),
  ],
  node_buyGroup: false,
};
