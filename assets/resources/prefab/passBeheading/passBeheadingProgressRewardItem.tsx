/*
 * Lays out a progress reward row with floor, goods and claim button, and builds a set of such rows
 * for the list window.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, ListRow, Row, Text } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { passBeheadingProgressRewardItem } from '@script/view/passBeheading/passBeheadingProgressRewardItem';

export default prefab('prefab/passBeheading/passBeheadingProgressRewardItem', () => (
  <ListRow name="passBeheadingProgressRewardItem" h={128}>
    {comp(passBeheadingProgressRewardItem)}
    <Column w={130}>
      <Row gap={4} spread="center">
        <Text kind="body" text="第" />
        <Text name="floors" kind="value" size={34} />
        <Text kind="body" text="层" />
      </Row>
    </Column>
    <GoodsRow name="rewards" size={92} gap={12} grow={1} spread="start" />
    <Btn name="btn" text="领取" size="small" />
  </ListRow>
));
/**
 * Score 20 gives 50 + 2.5 * 20 = 100 of item 10002 and 20 of item 80201. An odd score would yield
 * a fractional count.
 */
const step = (score: number, btn: object) => ({
  floors: `${score}`,
  rewards: [
    { id: 10002, count: 50 + 2.5 * score },
    { id: 80201, count: score },
  ],
  btn,
});
const closed = { text: '领取', look: 'jade', gray: true, dot: false };
/**
 * Ordered by claim state, not by floor: the claimable 20 first, then 30 to 70, and last the
 * claimed 10, which reuses closed with another caption.
 */
export const steps = [
  step(20, { text: '领取', look: 'red', dot: true }),
  ...[30, 40, 50, 60, 70].map(score => step(score, closed)),
  step(10, { ...closed, text: '已领取' }),
];
export const sample = steps[0];
