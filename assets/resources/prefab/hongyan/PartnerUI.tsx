/*
 * Lays out the partners panel: a list of partner rows, a card for spending energy on summons, and
 * a dark hint row on how partners are met. PartnerUI sits on the root column, which takes its size
 * from FULL. The sample rows are built by spreading the sample of partnerItem.
 */
import { prefab } from '@engine';
import { Btn, Column, Fact, FULL, ListView, Pic, RoundBtn, Row, Space, Text } from '@kit';
import { PartnerUI } from '@script/view/hongyan/PartnerUI';
import partnerItem, { sample as partner } from './item/partnerItem';

export default prefab('prefab/hongyan/PartnerUI', () => (
  <Column name="PartnerUI" gap={12} {...FULL}>
    <PartnerUI />
    <ListView name="list" cell={partnerItem} empty="江湖路远，总会相逢" />
    <Column name="summons" frame="card" pad={[14, 22, 18, 22]} gap={10}>
      <Row gap={8}>
        <Pic frame="gi:envelope/red" w={34} h={34} />
        <Fact text="精力：" name="energy" />
        <RoundBtn sign="plus" w={40} />
        <Space />
        <Text name="vipLine" kind="small" />
      </Row>
      <Row spread="center" gap={44}>
        <Btn name="commitPartner" text="一键传唤" look="red" w={250} />
        <Btn name="randomCommit" text="随机传唤" look="jade" w={250} />
      </Row>
      <Text kind="small" text="（一键传唤不触发生子）" self="center" />
    </Column>
    <Row name="hint" frame="row:dark" pad={[14, 20, 18, 20]} spread="center">
      <Text kind="light" text="可通过解锁途径结识红颜" />
    </Row>
  </Column>
));
/**
 * The second and third rows override only what differs: 花解语 keeps rim:3 from partner, while 杜若
 * sets rim:1. Both inherit mask and stranger as false, so they appear as partners already met.
 * hint is false because the summons card is on view instead.
 */
export const sample = {
  list: [
    partner,
    {
      ...partner,
      face: '/resources/images/hongyan/bg/hy1002.png',
      title: '花解语',
      position: { text: '掌灯', look: 'violet' },
      description: '能听懂花开声音的舞者，一曲未了，半城海棠都往窗外探头。',
      intimacy: 820,
      charm: 1260,
    },
    {
      ...partner,
      face: '/resources/images/hongyan/bg/hy1004.png',
      rim: 'rim:1',
      title: '杜若',
      position: { text: '女史', look: 'jade' },
      description: '采药时从崖边救起过一只白鹤，从此鹤群替她看守药圃。',
      intimacy: 124,
      charm: 236,
    },
  ],
  energy: '8/10',
  vipLine: 'VIP3解锁一键传唤',
  hint: false,
};
