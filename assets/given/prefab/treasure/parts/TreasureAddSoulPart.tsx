/*
 * Builds the treasure tab for washing attributes, with two attribute lines on top and two blocks
 * below. washBlock compares combat power and holds the cost and its buttons; rankBlock shows the
 * next rank, its conditions and the rank-up button.
 */
import { prefab } from '@engine';
import { Btn, ChangeRow, Column, Inset, Rich, Row, Section, Space, Text } from '@kit';
import { TreasureAddSoulPart } from '@script/given/view/TreasureAddSoulPart';
import { WashedLine } from '@script/given/view/WashedStat';
import { MaterialRow } from '@script/ui/Materials';

export default prefab('prefab/treasure/parts/TreasureAddSoulPart', () => (
  <Column name="TreasureAddSoulPart" w={660} gap={16}>
    <TreasureAddSoulPart />
    <Section text="洗炼" />
    <Inset gap={14}>
      <WashedLine name="hp" text="统率：" />
      <WashedLine name="attack" text="武力：" />
    </Inset>
    <Column name="washBlock" gap={12}>
      <ChangeRow name="combat" text="战力：" />
      <Row>
        <MaterialRow name="cost" />
        <Space />
        <Btn name="giveUpBtn" text="放弃" look="wood" />
        <Btn name="recordBtn" text="洗炼" look="red" />
      </Row>
      <Text kind="small" text="洗炼只有保存才能生效属性" self="center" />
    </Column>
    <Row name="rankBlock" gap={16}>
      <Column grow={1} gap={6}>
        <Text name="rank" kind="head" size={26} />
        <Rich name="condition" size={21} />
      </Column>
      <Btn name="rankUpBtn" text="破升" look="gold" />
    </Row>
  </Column>
));
/**
 * Makes one pending line under a cap of 600; stat(410, -12) shows that a wash may also lower a
 * value.
 */
const stat = (now: number, change: number) => ({ now, most: 600, change, isWaiting: true });
/**
 * cost is a list of id and count pairs. recordBtn replaces the button's own label, so the same
 * button reads wash or save.
 */
export const sample = {
  hp: stat(320, 24),
  attack: stat(410, -12),
  combat: [2860, 2910],
  cost: [[70011, 6]],
  recordBtn: '保存',
  rank: '二阶 → 三阶',
  condition: '属性提升达到上限<br>精炼等级达到30级',
};
