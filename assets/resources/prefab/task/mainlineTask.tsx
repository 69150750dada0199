/*
 * Lays out the chapter window: a scenic head with the chapter's name and progress, the list of its
 * tasks, and a reward row with one button that claims the lot.
 */
import { comp, prefab } from '@engine';
import { Bar, Btn, Column, ListView, Rich, Row, Scenery, Section, Text, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { mainlineTask } from '@script/view/task/mainlineTask';
import TaskItem, { named, sample as step } from './TaskItem';

/**
 * task_name and task_desc in the head belong to the chapter, yet the rows' data uses the same two
 * names for a single task. Keep the levels apart when looking up a node by name.
 */
export default prefab('prefab/task/mainlineTask', () => (
  <Window name="mainlineTask" title="主线任务" h={1130}>
    {comp(mainlineTask)}
    <Scenery view="dawn:gold" h={256}>
      <Column left={34} top={26} gap={2} align="start">
        <Text name="lab_zjg" kind="number" font="body" size={25} />
        <Text name="task_name" kind="title" size={60} />
        <Row frame="pill" pad={[3, 16]}>
          <Rich name="task_desc" size={21} light />
        </Row>
      </Column>
      <Row left={34} right={34} bottom={22} gap={12}>
        <Text kind="number" font="body" size={21} text="章节进度" />
        <Bar name="chapterProgress" grow={1} />
      </Row>
    </Scenery>
    <ListView name="tasklist" cell={TaskItem} />
    <Section text="章节奖励" />
    <Row gap={20} spread="between">
      <GoodsRow name="ly" size={88} />
      <Btn name="receiveBtn" text="全部领取" look="red" />
    </Row>
    <Text kind="small" self="center" text="完成以上所有任务即可领取章节奖励" />
  </Window>
));
/**
 * Rows spread the shared step and override the name and lively, and the first borrows the claim
 * button from named. chapterProgress is a pair, 3 of 8, where the achievement bar gets a fraction.
 */
export const sample = {
  lab_zjg: '第一章',
  task_name: '重振山门',
  task_desc: '完成本章全部任务',
  chapterProgress: [3, 8],
  tasklist: [
    { ...step, task_name: '高级招募10次', lively: false, btn: named.btn },
    { ...step, task_name: '征战通关1-1', lively: false },
    { ...step, task_name: '宗门等级达到2级', lively: false },
  ],
  ly: [
    { id: 10002, count: 110 },
    { id: 70002, count: 2 },
  ],
  receiveBtn: { dot: true },
};
