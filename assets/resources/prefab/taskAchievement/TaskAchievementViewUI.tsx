/*
 * Puts achievements, weekly and daily tasks on one page by reusing the two task panels, with
 * UITask passed as their host so that the week button is left out.
 */
import { prefab } from '@engine';
import { Page, Tabs } from '@kit';
import { TaskType } from '@script/names/enums';
import { UIID } from '@script/names/UIID';
import { CurrencyBar } from '@script/ui/widgets';
import { TaskAchievementViewUI } from '@script/view/task/TaskView';
import AchievementTask, { sample as achievements } from '../task/achievementTask';
import DailyTask, { sample as day } from '../task/dailyTask';

/**
 * chosen counts from zero, so 2 opens the daily panel, the last child. The weekly copy gets a name
 * of its own to keep its data apart from the daily one.
 */
export default prefab('prefab/taskAchievement/TaskAchievementViewUI', () => (
  <Page name="TaskAchievementViewUI" title="日常任务" help={false} purse={<CurrencyBar />}>
    <TaskAchievementViewUI />
    <Tabs name="tgTab" look="pill" items={['成就', '周常任务', '日常任务']} chosen={2} panels="pages" />
    <node name="pages" grow={1}>
      <AchievementTask from={UIID.UITask} />
      <DailyTask name="weekly" kind={TaskType.Week} from={UIID.UITask} />
      <DailyTask from={UIID.UITask} />
    </node>
  </Page>
));
/**
 * A score of 310 passes 100 and 250 but not 400. The spread is shallow, so list is the same array
 * as in day.
 */
const weekly = { ...day, score: '310', boxes: { score: 310, steps: [100, 250, 400, 600], taken: [true] } };
export const sample = { tgTab: 1, achievementTask: achievements, weekly, dailyTask: day };
