/*
 * Puts daily tasks and achievements on one page, where the tabs switch the children of contentNode
 * by position, so both orders must match.
 */
import { prefab } from '@engine';
import { Page, Tabs } from '@kit';
import { CurrencyBar } from '@script/ui/widgets';
import { TaskView } from '@script/view/task/TaskView';
import AchievementTask, { sample as achievements } from './achievementTask';
import DailyTask, { sample as day } from './dailyTask';

export default prefab('prefab/task/TaskView', () => (
  <Page name="TaskView" title="日常任务" help={false} purse={<CurrencyBar />}>
    <TaskView />
    <Tabs name="tgTab" look="pill" items={['日常任务', '成就']} panels="contentNode" />
    <node name="contentNode" grow={1}>
      <DailyTask />
      <AchievementTask />
    </node>
  </Page>
));
export const sample = { dailyTask: day, achievementTask: achievements };
/**
 * Tabs count from zero, so 1 opens the achievements; a tgTab added to sample would override it,
 * because the spread comes last.
 */
export const lifetime = { tgTab: 1, ...sample };
