/*
 * One row of the union list, with flag, name, level, head count, declaration and entry conditions
 * beside the apply button. union turns plain values into the finished texts that those nodes show.
 */
import { prefab } from '@engine';
import { Btn, Column, ListRow, Rich, Row, Text } from '@kit';
import { UnionFlag } from '@script/view/union/UnionFlag';
import { UnionItem } from '@script/view/union/UnionItem';

export default prefab('prefab/union/UnionItem', () => (
  <ListRow name="UnionItem" h={150} pad={[10, 16, 14, 18]}>
    <UnionItem />
    <UnionFlag size={88} />
    <Column gap={4} grow={1}>
      <Row gap={8}>
        <Text name="unionName" kind="head" size={26} />
        <Text name="unionLevel" kind="value" />
        <Rich name="unionCurCount" size={20} color="#705839" w={140} />
      </Row>
      <Text name="declaration" size={19} leading={1.25} wrap lineLimit={2} self="stretch" />
      <Row gap={16}>
        <Text name="allowLevel" size={19} />
        <Text name="allowCombat" size={19} />
      </Row>
    </Column>
    <Btn name="apply" text="申请加入" size="small" look="jade" w={132} />
  </ListRow>
));
/**
 * The member limit is derived from the level as 25 + 2 * level, so level 4 gives 33 and the sample
 * reads 22/33. need goes into the level condition, while the combat condition is the same fixed
 * text for each union.
 */
export const union = (
  unionName: string,
  sign: string,
  icon: number,
  level: number,
  declaration: string,
  count: number,
  need: number,
) => ({
  flag: { icon, sign },
  unionName,
  unionLevel: `[${level}级]`,
  unionCurCount: `人数：<color=#3c7a24>${count}</color>/${25 + 2 * level}`,
  declaration: `宣言：${declaration}`,
  allowLevel: `申请等级${need}`,
  allowCombat: '申请战力120000',
});
export const sample = union(
  '青云盟',
  '青',
  3,
  4,
  '青云直上，与君同行，新人先认门，首领一关都别落下。',
  22,
  12,
);
