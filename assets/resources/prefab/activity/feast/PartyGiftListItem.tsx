/*
 * Builds the card of one gift that can be brought to a banquet: its picture, what the guest gets
 * in return, the price and the button to attend. The builder at the end turns a few plain values
 * into the data of such a card, and the gift panel uses it for its own sample.
 */
import { prefab } from '@engine';
import { Btn, Card, Column, Pic, Row, Text } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { PartyGiftListItem } from '@script/view/feast/PartyGiftListItem';

export default prefab('prefab/activity/feast/PartyGiftListItem', () => (
  <Card name="PartyGiftListItem" pad={[14, 16, 18, 16]}>
    <PartyGiftListItem />
    <Row gap={16}>
      <Pic frame="cell:4" w={124} h={124}>
        <Pic name="gift" frame="icon:清茶" w={100} h={100} />
      </Pic>
      <Column grow={1} gap={10} align="start">
        <Row frame="pill" pad={[3, 18]}>
          <Text name="lb_name" kind="number" font="body" size={24} />
        </Row>
        <Row gap={10}>
          <Text kind="small" size={21} text="获得：" />
          <GoodsRow name="layout_items" size={78} gap={10} />
        </Row>
      </Column>
      <Column gap={8} align="center">
        <Row gap={4}>
          <Pic name="sp_icon" frame="icon:仙玉" w={36} h={36} />
          <Text name="lb_cost" kind="value" size={25} />
        </Row>
        <Btn name="btn_go" text="赴宴" look="red" size="small" />
      </Column>
    </Row>
  </Card>
));
/**
 * The name serves twice, as the caption and as the key of the icon. A cost of 20 and 50 tokens
 * give the text 20 and two goods: 10009 fifty times and 70001 once.
 */
export const gift = (lb_name: string, color: string, cost: number, tokens: number) => ({
  lb_name,
  gift: `icon:${lb_name}`,
  lb_cost: `${cost}`,
  layout_items: [
    { id: 10009, count: tokens },
    { id: 70001, count: 1 },
  ],
});
export const sample = gift('清茶一盏', '#30FF00', 20, 50);
