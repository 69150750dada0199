/*
 * Lays out the window for buying talismans: the free daily amount and a note on the cap at the
 * top, cost and purchase count in an inset below, then the buy button. Cost and count are filled
 * in by node name.
 */
import { Button, prefab } from '@engine';
import { Btn, Column, Pic, Row, Text, Window } from '@kit';
import { TALISMANS_A_DAY } from '@script/names/enums/rules';
import { Price } from '@script/ui/Price';
import { BuyTrainingTalismanView } from '@script/view/martialArts/BuyTrainingTalismanView';

/**
 * The daily amount comes from TALISMANS_A_DAY, but the hour 00:00 is typed into the text, so a new
 * reset hour needs an edit here while a new amount does not.
 */
export default prefab('prefab/martialArts/BuyTrainingTalismanView', () => (
  <Window name="talisman" title="练兵符购买" w={620} gap={20}>
    <BuyTrainingTalismanView quickClose />
    <Row gap={24}>
      <Pic frame="good:符:3" w={130} h={130} />
      <Column grow={1} gap={10}>
        <Text wrap size={22} text={`每天00:00获得免费练兵符${TALISMANS_A_DAY}个`} />
        <Text wrap size={22} text="购买后的练兵符总额可超过上限" />
      </Column>
    </Row>
    <Column frame="inset" pad={[16, 24]} gap={12}>
      <Price name="coin" text="购买消耗：" size={24} />
      <Row gap={8}>
        <Text size={24} text="购买次数：" />
        <Text name="frequency" kind="value" size={24} grow={1} />
        <Row name="privilege" frame="pill" h={42} pad={[0, 18]} reach={8}>
          <Button />
          <Text kind="light" size={20} text="VIP特权" />
        </Row>
      </Row>
    </Column>
    <Btn name="affirmBtn" text="购买" look="red" size="big" self="center" />
  </Window>
));
/**
 * The frequency is one string, '1/5', without a label, since 购买次数： is a fixed text beside it.
 */
export const sample = { coin: { id: 10002, num: 50 }, frequency: '1/5' };
