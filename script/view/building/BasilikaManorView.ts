/*
 * Shows one group of buildings at a time as a tree of tiers and a list of pages, one page for a
 * building. Choosing a tab runs onSelTab, which works out tree, rises and pages together and picks
 * the building to start with; the row and page callbacks read these fields by index. A tap in the
 * tree and a turned page both go through choose, so that tree and pages agree on chosen. Update
 * events call draw alone, which keeps the tree and the choice as they are.
 */
import { Label, List, Node, ref, ScrollView } from '@engine';
import { Each, TabGroup } from '@kit';
import { buildingGroups, hasWork, startOf, tiersOf, type Tier } from '../../data/building/manor';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { CCYID, redDotType, GoodId } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { CommonCCYPart } from '../../ui/widgets';
import { placesOf } from '../../utils/lists';
import { BasilikabuildDetails } from './BasilikabuildDetails';
import { BasilikaItem, risesOf } from './BasilikaItem';
import { collectAll } from './collectAll';

const FIELDS = 1,
  TURN = 0.2;

/** The tree of what the city can still build, and a page for each building. */
export class BasilikaManorView extends UIView {
  private tgTab = ref(TabGroup);
  private campTab = ref(TabGroup);
  private resources = ref(Node);
  private hint = ref(Label);
  private scroll = ref(ScrollView);
  private tiers = ref(Each);
  private detailslist = ref(List);
  private currencies = ref(CommonCCYPart);
  private tree: Tier[] = [];
  private rises: number[] = [];
  /** the building of each page */
  private pages: number[] = [];
  private chosen = 0;

  init() {
    this.tgTab.onChange = () => this.onSelTab();
    this.campTab.onChange = camp => this.onClickcamp(camp);
    this.tiers.onChild = (row, index) => this.drawTier(row, index);
    this.detailslist.onCell = (page, index) => this.onDetailsListRender(page, index);
    this.detailslist.onTurn = page => this.choose(this.pages[page]!);
  }
  onOpen(below: UIID | 0, args?: { type?: number }) {
    this.tgTab.value = args?.type ?? 0;
    this.onClickcamp(0);
    this.onSelTab();
    EventMgr.addEventListener(GameEvent.BUILDING_INFO_UPDATE, this.draw, this);
  }
  showOwned() {
    this.draw();
  }
  private get ids() {
    return buildingGroups()[this.tgTab.value]!;
  }

  allReward() {
    collectAll(this.ids);
  }

  private onSelTab() {
    const isFields = this.tgTab.value === FIELDS;
    // These fields belong together: rises has one height for a tier, and pages lists the ids tier
    // by tier without the gaps. They must be set before draw, because the rows and pages read them
    // by index.
    this.tree = tiersOf(this.ids);
    this.rises = risesOf(this.tree);
    this.pages = this.tree.flatMap(({ columns }) => columns.filter(id => id !== undefined));
    this.chosen = startOf(this.ids);
    this.resources.active = isFields;
    this.campTab.node.active = !isFields;
    this.hint.node.active = !isFields;
    this.currencies.init([CCYID.JADE, isFields ? GoodId.FieldOrder : GoodId.BuildOrder]);
    this.draw();
    // The list has been given its number of pages in draw by now.
    this.detailslist.turn(this.pages.indexOf(this.chosen));
    this.showChosen();
  }
  private onClickcamp(camp: number) {
    this.hint.text = `建筑委任${['魏国', '蜀国', '吴国', '群雄'][camp]}阵营武将可额外提高产量加成。`;
  }

  private draw() {
    this.tiers.count = this.tree.length;
    this.detailslist.count = this.pages.length;
    const dots = placesOf(buildingGroups().map(ids => ids.some(hasWork)));
    this.tgTab.dots = dots;
    RedDotControl.interest.opeRedDot(redDotType.Resource, dots.length > 0);
  }
  private drawTier(row: Node, index: number) {
    // The first tier has none above it: index -1 gives undefined, and BasilikaItem then draws no
    // lines.
    row.get(BasilikaItem)!.data = {
      tier: this.tree[index]!,
      above: this.tree[index - 1],
      rise: this.rises[index]!,
      chosen: this.chosen,
      onTap: id => this.getBuildDate(id),
    };
  }
  private onDetailsListRender(page: Node, index: number) {
    page.get(BasilikabuildDetails)!.data = this.pages[index]!;
  }
  /** brings a building's page */
  private getBuildDate(id: number) {
    this.choose(id);
    this.detailslist.turn(this.pages.indexOf(id), TURN);
  }
  private choose(id: number) {
    this.chosen = id;
    // The length is the same as before; setting it again is what lets the rows see the new choice.
    this.tiers.count = this.tree.length;
    this.showChosen();
  }
  /** with the tier that leads to it */
  private showChosen() {
    // The target is the top of the tier above the chosen one. With rises of 140, 180 and 52, a
    // building in the third tier (index 2) gives 140, so the second tier stands at the top; for
    // the first two tiers, or a building that is not found, the sum is 0.
    const tier = this.tree.findIndex(({ columns }) => columns.includes(this.chosen)),
      above = this.rises.slice(0, Math.max(0, tier - 1));
    this.scroll.scrollTo(
      above.reduce((sum, rise) => sum + rise, 0),
      TURN,
    );
  }
}
