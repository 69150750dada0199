/*
 * Draws the card for one kind of feast: its name, guest limit, duration and a button to hold it,
 * all laid over a banner. The exported kind helper builds matching data, which FeastView reuses
 * for its list.
 */
import { prefab } from '@engine';
import { Btn, Card, Column, Pic, Rich, Row, Space, Text } from '@kit';
import { FeastItem } from '@script/view/feast/FeastItem';

export default prefab('prefab/activity/feast/FeastItem', () => (
  <Card name="FeastItem" h={300} pad={12}>
    <FeastItem />
    <Pic name="sp_icon" frame="banner:宴席:red" grow={1}>
      <Column left={26} top={16} bottom={18} gap={14} align="start">
        <Text name="label_name" kind="title" size={50} />
        <Row gap={10}>
          <Row frame="pill" pad={[5, 16]}>
            <Text name="label_desc1" kind="number" font="body" size={21} />
          </Row>
          <Row frame="pill" pad={[5, 16]}>
            <Rich name="label_time" light size={21} />
          </Row>
        </Row>
        <Space />
        <Btn name="btn_juban" text="举办" look="red" price={100} w={230} />
      </Column>
    </Pic>
  </Card>
));
/**
 * The banner and price in the tree are defaults that this data replaces; kind('国公宴', 50, 800, …)
 * puts 800 on the button in place of 100. The duration is fixed text for every kind.
 */
export const kind = (label_name: string, guests: number, cost: number, sp_icon: string) => ({
  label_name,
  sp_icon,
  label_desc1: `可宴请${guests}人`,
  label_time: '<color=#FFFFFF>持续时间：</c><color=#24ED49>30分钟</color>',
  btn_juban: { price: cost, coin: 'icon:仙玉' },
});
export const sample = kind('国公宴', 50, 800, 'banner:宴席:red');
