/*
 * Shows the totals of the city's income and, for the group of the open tab, a list of buildings
 * with the details of the chosen one. Opening the screen or changing the tab chooses the group's
 * first building through updateDetails. The answer that ask waits for runs draw, which fills the
 * totals and shows the same choice again. The field chosen links list and details: updateDetails
 * writes it, and the rows are compared with it.
 */
import { Button, Label, List, ref, refs, Sprite, type Node } from '@engine';
import { Stat, TabGroup } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { basilika } from '../../data/building/BasilikaModel';
import { buildings } from '../../data/building/BuildingModel';
import { buildingGroups } from '../../data/building/manor';
import { player } from '../../data/player/PlayerInfoModel';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { currencyConvert } from '../../utils/format';
import { BasilikaStatsItem, capsOf } from './BasilikaStatsItem';
import { Radar } from './Radar';

/** each shows a group of buildings */
const TABS = [
    { group: 0, titles: ['产业明细', '建筑产量'] },
    { group: 2, titles: ['封地明细', '封地产量'] },
  ],
  /** the part that each axis of the radar shows; the workers come last */
  AXES = [0, 2, 3, 4, 1],
  /** percent of each axis that are always drawn: without them a new sect's chart would be two lines */
  LEAST = 12;

/** Where the city's income comes from. */
export class BasilikaStatsView extends UIView {
  private totalOutput = ref(Stat);
  private industryOutput = ref(Stat);
  private childrenOutput = ref(Stat);
  private manorOutput = ref(Stat);
  private tgTab = ref(TabGroup);
  private list = ref(List);
  private pageDown = ref(Button);
  private outputTitle = refs(Label);
  private detailsTitle = ref(Label);
  private outputAddition = refs(Stat);
  private outputDetails = ref(Radar);
  private picture = ref(Sprite);
  private chosen = 0;

  init() {
    // it hears the answer before the screen does
    basilika();
    this.outputDetails.side_percent = [];
    this.pageDown.node.active = false;
    this.tgTab.onChange = () => this.onSelTab();
    this.list.onCell = (row, index) => this.onListRender(row, index);
    this.list.onScroll = () => this.showPageDown();
    this.pageDown.onTap = () => this.nextPage();
    this.list.onSelect = index => this.updateDetails(this.ids[index]!);
  }
  onOpen(below: UIID | 0, args?: { type: number }) {
    this.tgTab.value = args?.type ?? 0;
    this.onSelTab();
  }
  ask() {
    basilika().ontGetMineAdditionInfo()?.answered(this.draw, this);
  }
  private get ids() {
    // A tab's place is not its group's number: the second tab, at place 1, shows group 2.
    return buildingGroups()[TABS[this.tgTab.value]!.group]!;
  }

  /** what the buildings of this page bring by themselves */
  getOutputNum() {
    // A building without data counts as 0, and Number makes sure that the incomes are added up and
    // not joined as text.
    return this.ids.reduce((sum, id) => sum + Number(buildings().getBuildingVo(id)?.MineVo.income ?? 0), 0);
  }

  private draw() {
    const { mineIncome, childrenIncome } = player(),
      { industryOutput, manorOutput } = basilika(),
      show = (amount: number) => '+' + currencyConvert(amount);
    this.totalOutput.value = show(mineIncome);
    this.industryOutput.value = show(industryOutput);
    this.childrenOutput.value = show(childrenIncome);
    this.manorOutput.value = show(manorOutput);
    this.updateDetails(this.chosen);
  }
  private onSelTab() {
    TABS[this.tgTab.value]!.titles.forEach((title, place) => (this.outputTitle[place]!.text = title));
    this.updateDetails(this.ids[0]!);
    this.list.scrollTo(0);
    this.showPageDown();
  }
  nextPage() {
    this.list.scrollTo(this.list.offset.y + this.list.node.h);
  }
  /** while there is more below */
  private showPageDown() {
    // The 1 is slack: with largest.y at 500, an offset of 499.5 already counts as the end and
    // hides the button.
    this.pageDown.node.active = this.list.offset.y < this.list.largest.y - 1;
  }
  private onListRender(row: Node, index: number) {
    const id = this.ids[index]!;
    row.get(BasilikaStatsItem)!.show(id, id === this.chosen);
  }
  private updateDetails(building: number) {
    const { additions = [], countOutput = '' } = basilika().getBuildMineAddition(building) ?? {},
      caps = capsOf(building);
    // This has to be set before the list is given its count, as onListRender reads it to mark the
    // chosen row.
    this.chosen = building;
    this.list.count = this.ids.length;
    const { name, upIcon } = ConfigHelper.getBuildingConfig(building)!;
    this.detailsTitle.text = `${name}产量：${countOutput}`;
    this.setSprite('images/map/upMap/' + upIcon, this.picture);
    // The labels take the parts in the order in which they come, without AXES; a missing part is
    // left blank.
    this.outputAddition.forEach((part, place) => (part.value = additions[place] ?? ''));
    // Caps and additions share one order, and AXES picks from both. With a cap of 200, an addition
    // of 50 gives 25 percent, while 10 gives 5 and is raised to 12. A cap of 0 skips the division
    // and gives 12 too.
    this.outputDetails.side_percent = AXES.map(part =>
      Math.max(LEAST, caps[part] ? (100 * Number(additions[part] ?? 0)) / caps[part] : 0),
    );
  }
}
