/*
 * Lays out a window for choosing one of three drinks, adding a message and sending it as a red
 * envelope. Each drink is a Toggle under one ToggleGroup, so picking one releases the others.
 * Below are the message field with its cycle button and the player's jade balance.
 */
import { comp, prefab, Toggle, ToggleGroup } from '@engine';
import { Btn, Column, Field, FULL, IconBtn, Pic, Rich, Row, Space, Text, Window } from '@kit';
import { PartyAddFunPanel } from '@script/view/feast/PartyAddFunPanel';

/**
 * The node name is what tells the three drinks apart, as mark, add, cost and count repeat inside
 * each. The mark lies over the card but under the content, so the choice frame never covers the
 * text.
 */
const Wine = ({ name, art, quality }: { name: string; art: string; quality: number }) => (
  <node name={name} grow={1} h={300}>
    {comp(Toggle)}
    <Pic frame="card" {...FULL} />
    <Pic name="mark" frame="chosen" {...FULL} />
    <Column left={8} right={8} top={16} gap={8} align="center">
      <Pic frame={`cell:${quality}`} w={128} h={128}>
        <Pic frame={art} w={104} h={104} />
      </Pic>
      <Text name="add" kind="value" size={24} color="#a32c16" />
      <Row gap={4}>
        <Pic frame="icon:仙玉" w={32} h={32} />
        <Text name="cost" kind="value" size={25} />
      </Row>
      <Rich name="count" size={19} color="#5b3a1c" />
    </Column>
  </node>
);
export default prefab('prefab/activity/feast/PartyAddFunPanel', () => (
  <Window name="PartyAddFunPanel" title="宴会红包">
    <PartyAddFunPanel quickClose />
    <Rich
      size={22}
      color="#5b3a1c"
      text="选择任意酒水可为宴会助兴提升氛围，酒水越贵重，助兴 效果越好。每个参与宴会的玩家都可以领取一份礼物！"
    />
    <Row name="tgg_gift" gap={12}>
      {comp(ToggleGroup)}
      <Wine name="item1" art="icon:茶" quality={1} />
      <Wine name="item2" art="icon:酒" quality={3} />
      <Wine name="item3" art="icon:桃花酿" quality={5} />
    </Row>
    <Row gap={8}>
      <Text kind="head" size={24} text="祝辞：" />
      <Field name="edit_content" hint="说点什么" max={40} />
      <IconBtn name="btn_content" icon="gi:cycle/gold" look="jade" w={60} />
    </Row>
    <Row gap={8}>
      <Pic frame="icon:仙玉" w={40} h={40} />
      <Text name="lb_curGold" kind="value" size={26} />
      <Space />
      <Btn name="btn_ok" text="发红包" look="red" w={240} />
    </Row>
  </Window>
));
/**
 * Builds path keys for one drink: tier('item2', 25, 100, '3/10') yields 'item2/add' as 氛围值+25 and
 * 'item2/cost' as '100'. The prefix must equal the Wine's name, and it keeps the three spreads
 * below from overwriting each other.
 */
const tier = (item: string, value: number, cost: number, count: string) => ({
  [`${item}/add`]: `氛围值+${value}`,
  [`${item}/cost`]: `${cost}`,
  [`${item}/count`]: `购买次数：<color=#2f8f3a>${count}</color>`,
});
export const sample = {
  ...tier('item1', 10, 50, '6/20'),
  ...tier('item2', 25, 100, '3/10'),
  ...tier('item3', 60, 200, '0/5'),
  tgg_gift: 0,
  edit_content: '薄酒一杯，恭祝诸君武运昌隆！',
  lb_curGold: '12800',
};
