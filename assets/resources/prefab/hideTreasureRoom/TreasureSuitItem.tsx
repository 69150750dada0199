/*
 * Lays out one treasure set as a list row, with its name and bonuses above, and its members with a
 * stamp or an activate button below.
 */
import { prefab, Sprite } from '@engine';
import { Btn, Column, Row, Stamp, Text } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { TreasureSuitItem } from '@script/view/treasure/TreasureSuitItem';

const Bonus = ({ name, text }: { name: string; text: string }) => (
  <Row gap={4}>
    <Text text={text} size={21} />
    <Text name={name} kind="value" size={22} />
  </Row>
);
/**
 * The sprite is placed on the column itself, so the row is its own background, and ground repeats
 * the column's name. Rename the two together.
 */
export default prefab('prefab/hideTreasureRoom/TreasureSuitItem', () => (
  <Column name="TreasureSuitItem" h={176} pad={[14, 20, 18, 20]} gap={8}>
    <Sprite frame="row:plain" />
    <TreasureSuitItem ground="TreasureSuitItem" />
    <Row gap={24}>
      <Text name="suitName" kind="head" grow={1} />
      <Bonus name="attack" text="武力：" />
      <Bonus name="hp" text="统率：" />
    </Row>
    <Row>
      <GoodsRow
        name="members"
        size={92}
        isShowName={false}
        isShowTreasureInfo={false}
        isShowCount={false}
        grow={1}
      />
      <Stamp name="active" text="已激活" />
      <Btn name="activateBtn" text="激活" look="red" size="small" />
    </Row>
  </Column>
));
/**
 * With active false the stamp is off and the button is left as it is, which shows a set still
 * waiting to be activated.
 */
export const sample = {
  suitName: '上古三剑',
  attack: '+10%',
  hp: '+10%',
  members: [{ id: 60022 }, { id: 60023 }, { id: 60030 }],
  active: false,
};
