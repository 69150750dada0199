/*
 * One panel serves both daily and weekly tasks: kind picks the heading and the number of boxes,
 * and both props are handed on to the script.
 */
import { comp, prefab } from '@engine';
import { Btn, Card, Column, FULL, ListView, Row, Text } from '@kit';
import { TaskType } from '@script/names/enums';
import { UIID } from '@script/names/UIID';
import { BoxBar } from '@script/ui/ScoreBoxes';
import { dailyTask } from '@script/view/task/dailyTask';
import TaskItem, { sample as task } from './TaskItem';

interface Props {
  /** whose boxes */
  kind?: TaskType.Day | TaskType.Week;
  /**
   * The page that holds the panel; a value other than UITaskView also drops the week button.
   */
  from?: UIID;
}
/**
 * A day has five boxes and a week four, so the steps in the data must be as many.
 */
export default prefab<Props>('prefab/task/dailyTask', ({ kind = TaskType.Day, from = UIID.UITaskView }) => (
  <Column name="dailyTask" gap={14} {...FULL}>
    {comp(dailyTask, { kind, from })}
    <Card gap={4}>
      <Row gap={14}>
        <Text kind="head" text={kind === TaskType.Day ? '今日活跃' : '本周活跃'} />
        <Text name="score" kind="value" size={30} grow={1} />
        {from === UIID.UITaskView && <Btn name="week" text="本周宝箱" look="gold" size="small" />}
      </Row>
      <BoxBar name="boxes" type={kind} count={kind === TaskType.Day ? 5 : 4} />
    </Card>
    <ListView name="list" cell={TaskItem} empty="今日功课已毕" />
  </Column>
));
/**
 * A score of 60 reaches the first three steps, 20, 40 and 60; taken covers those three, with the
 * first already claimed.
 */
export const sample = {
  score: '60',
  boxes: { score: 60, steps: [20, 40, 60, 80, 100], taken: [true, false, false] },
  list: [task, task, task],
};
