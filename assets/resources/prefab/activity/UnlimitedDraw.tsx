/*
 * Lays out a recruitment window with a daily gift card on top and a list of stage tasks below.
 * Each task row is an unlimitedDrawItem, and claimFace supplies the button face both for the daily
 * gift and for tasks that are past the 前往 state.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, ListView, Row, Section, Text, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { claimFace } from '@script/view/welfare/claimFace';
import { UnlimitedDraw } from '@script/view/welfare/UnlimitedDraw';
import unlimitedDrawItem from './unlimitedDrawItem';

export default prefab('prefab/activity/UnlimitedDraw', () => (
  <Window name="UnlimitedDraw" title="无限招募" h={1060}>
    {comp(UnlimitedDraw, { quickClose: true })}
    <Row frame="card" pad={[16, 22, 20, 20]} gap={18}>
      <Column grow={1} gap={4}>
        <Text kind="head" text="每日奖励" />
        <Text kind="small" text="每日一份，莫忘领取" />
      </Column>
      <GoodsRow name="daily" size={92} isShowName={false} />
      <Btn name="take" text="领取" size="small" />
    </Row>
    <Section text="征战所得" />
    <ListView name="tasks" cell={unlimitedDrawItem} />
  </Window>
));
/**
 * Turns a running number into a stage label: place 2 gives ceil(2/2) = 1 and entry 2 % 3 = 2,
 * hence 1-5; place 3 gives 2-1.
 */
const task = (place: number, go: object) => ({
  grid: { id: 70002 },
  good: '求仙令x1',
  task: `通关${Math.ceil(place / 2)}-${[1, 3, 5][place % 3]}`,
  go,
});
const ahead = { text: '前往', look: 'jade', gray: false };
/**
 * Seven button faces set the number of rows, and i + 2 makes places 2 to 8.
 */
export const sample = {
  daily: [{ id: 70001, count: 3 }],
  take: claimFace(false, true),
  tasks: [claimFace(false, true), ahead, ahead, ahead, ahead, ahead, claimFace(true, false)].map((go, i) =>
    task(i + 2, go),
  ),
};
