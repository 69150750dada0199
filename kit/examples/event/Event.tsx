/*
 * Shows a festival page with a banner and countdown, tabs and a list of rewards. The list's cell
 * is a bare reward row without properties, so its title, progress, items and state come from the
 * list data. Changing the tab returns the list to its top.
 */
import { Component, prefab, ref } from '@engine';
import { Banner, List, ListView, Page, RewardRow, TabGroup, Tabs, Timer } from '@kit';

const Row = prefab('event/row', () => <RewardRow />);

class Event extends Component {
  tabs = ref(TabGroup);
  list = ref(List);
  onLoad() {
    this.tabs.onChange = () => this.list.scrollTo(0);
  }
}
export default prefab('event', () => (
  <Page name="event" title="上元灯会" coins={['jade']}>
    <Event />
    <Banner view="dusk" title="花市灯如昼" text="登塔赏灯，每层皆有好礼" h={230}>
      <Timer name="left" kind="number" before="余 " right={30} bottom={20} />
    </Banner>
    <Tabs name="tabs" items={['登塔', '猜谜', '集灯']} dots={[0]} />
    <ListView name="list" cell={Row} />
  </Page>
));

/**
 * Progress stops at floor 23: floor 10 gives [10, 10] and floor 30 gives [23, 30]. The state is
 * passed in separately, so it has to agree with that. The shift adds one token per 16 floors, so
 * floor 10 gives 1 and floor 50 gives 4.
 */
const reward = (floor: number, state: string) => ({
  title: `登上第 ${floor} 层`,
  done: [Math.min(floor, 23), floor],
  items: [
    { name: '灵石', quality: 2, count: floor * 100 },
    { name: '玄铁', quality: 3, count: floor },
    { name: '招募令', quality: 4, count: 1 + (floor >> 4) },
    { name: '仙丹', quality: 5 },
  ],
  state,
});
/**
 * The countdown of 432000 seconds is five days.
 */
export const sample = {
  left: 432000,
  list: [
    reward(10, 'ready'),
    reward(20, 'ready'),
    reward(30, 'open'),
    reward(40, 'open'),
    reward(50, 'open'),
    reward(5, 'taken'),
  ],
};
