/*
 * Lays out a row for one child, with four alternative endings side by side: a propose button, a
 * pending block with timer and cancel, a married block with the spouse, and a stamp for the
 * single. All four are in the tree at once, so whoever fills the row has to switch off those that
 * do not apply, as row() does for the samples.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, ListRow, Pic, Rich, Row, Space, Stamp, Text, Timer } from '@kit';
import { ChildHead } from '@script/view/marriage/ChildHead';
import { marriageItem } from '@script/view/marriage/marriageItem';

/**
 * The ring medal hangs 14 to the left of and 8 below the 100 by 100 spouse box, and follows the
 * head in order to be drawn over it.
 */
export default prefab('prefab/marriage/marriageItem', () => (
  <ListRow name="marriageItem" h={150} gap={12} pad={[10, 22, 16, 20]}>
    {comp(marriageItem)}
    <ChildHead name="own" />
    <Column gap={8} align="start">
      <Text name="childName" kind="head" size={26} />
      <Rich name="income" size={20} />
    </Column>
    <Space />
    <Btn name="propose" text="提亲" look="red" size="small" />
    <Row name="pending" gap={14}>
      <Column gap={4}>
        <Text text="提亲中..." size={22} bold color="#a32c16" />
        <Timer name="left" size={21} />
      </Column>
      <Btn name="cancel" text="取消" look="wood" size="small" />
    </Row>
    <Row name="married" gap={10}>
      <Column gap={4} align="end">
        <Text name="family" size={20} />
        <Text name="date" kind="small" />
      </Column>
      <node w={100} h={100}>
        <ChildHead name="spouse" x={0} y={0} />
        <Pic frame="medal:red" w={44} h={44} left={-14} bottom={-8}>
          <Pic frame="gi:linked-rings/gold" w={28} h={28} />
        </Pic>
      </node>
    </Row>
    <Stamp name="single" text="逍遥" />
  </ListRow>
));
/**
 * Each state starts as false and `more` is spread last, so a caller names just the one it wants:
 * row('云小满', 101, { pending: true, left: 258 }) leaves propose, married and single false. With the
 * spread placed first, the defaults would win.
 */
const row = (childName: string, childrenId: number, more = {}) => ({
  own: { childrenId },
  childName,
  income: "赚速：<img src='icon:铜币' /> 1680.7万/秒",
  propose: false,
  pending: false,
  married: false,
  single: false,
  ...more,
});
export const unmarried = [
  row('云知微', 302, { propose: true }),
  row('云小满', 101, { pending: true, left: 258 }),
  row('云长风', 501, { propose: true }),
];
export const married = [
  row('云照夜', 401, {
    married: true,
    spouse: { childrenId: 502 },
    family: '世交：顾长风',
    date: '2024/05/08',
  }),
  row('云采薇', 602, {
    married: true,
    spouse: { childrenId: 301 },
    family: '世交：司马上官二三',
    date: '2024/05/03',
  }),
  row('云行舟', 201, { single: true }),
];
export const sample = unmarried[1];
