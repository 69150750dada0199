/*
 * Lays out the window for reading one letter: subject, a scrolling body with sender and time, then
 * the attachment block and its buttons. The attachment column groups the heading, the goods and
 * the received stamp, so the three can be handled as one node.
 */
import { prefab } from '@engine';
import { Btn, Column, Scroll, Section, Stamp, Text, Rich, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { MailContentView } from '@script/view/mail/MailContentView';

/**
 * Take and delete share a single 70-high node. deleteBtn starts inactive, so a fresh window offers
 * taking first.
 */
export default prefab('prefab/mail/MailContentView', () => (
  <Window name="MailContentView" title="来书" w={680}>
    <MailContentView quickClose />
    <Column frame="letter" pad={[34, 44, 48, 44]} gap={14}>
      <Text name="mailTitle" kind="head" align="center" />
      <Scroll most={430} gap={10}>
        <Rich name="mailContent" size={25} />
        <Text name="sender" kind="small" size={22} align="right" />
        <Text name="sendTime" kind="small" align="right" />
      </Scroll>
      <Column name="attachment" gap={14}>
        <Section text="附件" />
        <GoodsRow name="rewards" wrap spread="center" gap={14} />
        <Stamp name="received" text="已领取" right={0} top={48} />
      </Column>
    </Column>
    <node h={70}>
      <Btn name="takeBtn" text="领取" look="red" x={0} y={0} />
      <Btn name="deleteBtn" text="删除" size="small" look="wood" right={0} y={0} active={false} />
    </node>
  </Window>
));
export const sample = {
  mailTitle: '商队过境',
  mailContent: '西域商队路过敝处，购得玉料若干，分赠四邻。云岭宗也有一份，望勿推辞。<br>山高路远，他日再聚。',
  sender: '听涛阁　沈清歌',
  sendTime: '2024-05-02 19:00',
  rewards: [
    { id: 10002, count: 20 },
    { id: 70002, count: 2 },
  ],
  received: false,
};
/**
 * The state after the attachment is taken. The overrides must follow the spread, or sample's
 * received: false would win over true.
 */
export const emptied = { ...sample, received: true, takeBtn: false, deleteBtn: true };
