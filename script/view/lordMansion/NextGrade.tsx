// What the next grade gives.
import { type Node, ref } from '@engine';
import { Column, GOOD, Pic, ready, Row, Section, Text, Words } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { PlayerLevelConfig } from '../../config/rows';
import { rewardsOf, unlockedBy } from '../../data/player/grades';
import { ResKeeper } from '../../res/ResKeeper';
import { GoodsRow, TsLayout } from '../../ui/widgets';
import { Unlocks } from '../player/Unlocks';

/**
 * Each pair is a column of the grade's row and its label; the column is read from both grades, so
 * another pair here adds another comparison.
 */
const GAINS = [
  ['emp_level', '弟子等级'],
  ['emp_num', '弟子上阵'],
  ['item_nums', '每日俸禄'],
] as const;

/** Compares a grade with the one after it. At the highest there is nothing more to rise to. */
export class NextGrade extends ResKeeper {
  private heading = ref(Words);
  private gains = ref(TsLayout);
  private unlocks = ref(TsLayout);
  private rewards = ref(TsLayout);

  set value(grade: PlayerLevelConfig) {
    // No row for next_id means the highest grade, and each part below has its own way to show
    // that.
    const next = ConfigHelper.getPlayerLevelConfig(grade.next_id);
    this.heading.value = next ? `晋升${next.name}` : '官居极品';
    // The keys are the names of the nodes in the gain cell. At the highest grade the arrow is off
    // and there is no second value, so only what he has now remains.
    this.gains.data = GAINS.map(([column, text]) => ({
      text,
      now: grade[column],
      arrow: !!next,
      then: next ? next[column] : null,
    }));
    this.unlocks.data = next ? unlockedBy(next) : [];
    // The two lists ask different grades: unlocks belong to the grade he enters, rewards are
    // looked up by the one he leaves. Rising from 1 to 2 shows what 2 unlocks and the rewards of
    // 1.
    this.rewards.data = next ? rewardsOf(grade) : [];
  }
}

/**
 * A node renamed here must be renamed in the entries built by value as well.
 */
const gain = (): Node => (
  <Column gap={2} align="center">
    <Text name="text" kind="small" />
    <Row gap={6}>
      <Text name="now" kind="value" size={23} />
      <Pic name="arrow" frame="caret:jade" w={20} h={20} />
      <Text name="then" kind="value" size={23} color={GOOD} />
    </Row>
  </Column>
);
/** its `value` is a PlayerLevelConfig row: `ref(NextGrade)` */
export const NextGradeView = ({ name }: { name: string }) =>
  ready(
    <Column name={name} gap={12}>
      <NextGrade />
      <Section name="heading" text="" />
      <Row name="gains" spread="around">
        <TsLayout of={gain} />
      </Row>
      <Row spread="between" h={84}>
        <GoodsRow name="rewards" size={72} gap={8} />
        <Unlocks name="unlocks" />
      </Row>
    </Column>,
    NextGrade,
  );
