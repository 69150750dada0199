/*
 * Lays out the achievement panel: a progress card with a chest button above a list of task rows,
 * filling whatever page holds it.
 */
import { Button, comp, prefab } from '@engine';
import { Bar, Card, Column, Dot, FULL, ListView, Pic, Row, Text } from '@kit';
import { UIID } from '@script/names/UIID';
import { achievementTask } from '@script/view/task/achievementTask';
import TaskItem, { named as task } from './TaskItem';

/**
 * from tells the script which page holds the panel. It falls back to UITaskView, so another host
 * passes its own id, as TaskAchievementViewUI does. The glow is wider than its node and comes
 * first, so it lies behind the chest.
 */
export default prefab<{ from?: UIID }>('prefab/task/achievementTask', ({ from = UIID.UITaskView }) => (
  <Column name="achievementTask" gap={14} {...FULL}>
    {comp(achievementTask, { from })}
    <Card pad={[18, 18, 22, 24]}>
      <Row gap={20}>
        <Column grow={1} gap={10}>
          <Row spread="between">
            <Text kind="head" text="成就点奖励" />
            <Text name="progrLabel" kind="value" size={25} />
          </Row>
          <Bar name="progr" h={26} look="gold" />
        </Column>
        <node w={104} h={96}>
          <Pic name="light" frame="light:gold" w={150} h={150} x={0} y={0} />
          <Pic name="giftBagBtns" frame="chest:4" w={96} h={96} x={0} y={0}>
            {comp(Button)}
          </Pic>
          <Dot name="red_dian" right={0} top={0} active={false} />
        </node>
      </Row>
    </Card>
    <ListView name="list" cell={TaskItem} />
  </Column>
));
/**
 * The bar and the label are filled separately and have to agree: 30/50 is 0.6.
 */
export const sample = { progr: 0.6, progrLabel: '30/50', list: [task, task, task] };
