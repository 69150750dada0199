/*
 * Draws two tabs from the treasure model: the kinds of treasure by quality with a count of those
 * found, and the suits with the summed bonuses of the active ones. ask requests the data for both,
 * and the two update events lead to createItem, which refreshes the dots and then draws just the
 * tab in view. A tap on a kind opens its details with the numbers of an unforged treasure.
 */
import { Label, List, Node, ref, Sprite } from '@engine';
import { Each, TabGroup, Words } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import type { WeaponConfig, WeaponRelationConfig } from '../../config/rows';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { forged } from '../../data/treasure/growth';
import { treasures } from '../../data/treasure/TreasureModel';
import { TreasureVo } from '../../data/treasure/TreasureVo';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { redDotType, FindStatus, SuitStatus } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { GridItem } from '../../ui/GridItem';
import { TsLayout } from '../../ui/TsLayout';
import { placesOf } from '../../utils/lists';
import { TreasureSuitItem } from './TreasureSuitItem';
import { WaponDecomposeType } from './WaponDecompose';

/**
 * COLOURS holds one character for each aptitude, counted from 1: aptitude 3 reads index 2, '蓝'.
 * GROUNDS is indexed by tab, and SUITS is the place of the suit tab, so the order of the tabs must
 * match both.
 */
const COLOURS = '白绿蓝紫橙红',
  GROUNDS = ['zbg_fbtjbjb', 'tj_bj'],
  SUITS = 1;

/** The book of all treasures, and the suits that they form. */
export class AllTreasureInfo extends UIView {
  private ground = ref(Sprite);
  private tabs = ref(TabGroup);
  private found = ref(Label);
  private sections = ref(Each);
  private attack = ref(Label);
  private hp = ref(Label);
  private activated = ref(Label);
  private suitList = ref(List);
  private suits: WeaponRelationConfig[] = [];

  init() {
    this.tabs.onChange = () => this.onSelTab();
    // Looks the suit up by its place when the cell is drawn, so suits must be filled before
    // showSuits sets the count.
    this.suitList.onCell = (row, place) => {
      const item = row.get(TreasureSuitItem)!;
      item.data = this.suits[place]!;
      item.onActivated = () => {
        // Asks for the suit states again, because the totals and dots are worked out from the
        // model and not from this row.
        treasures().onGetWeaponRelationInfo([]);
        item.shine();
      };
    };
  }
  onOpen(below: UIID | 0) {
    // An empty list stands in for a missing table, so that showSuits can still filter and count.
    this.suits = ConfigManager.getConfig('WeaponRelationConfig') ?? [];
    for (const event of [GameEvent.TREASURE_ALL_UPDATE, GameEvent.TREASURE_SUIT_UPDATE])
      EventMgr.addEventListener(event, this.createItem, this);
    this.tabs.value = 0;
    // Called outright, so the first drawing does not depend on onChange firing when the tab was at
    // 0 already.
    this.onSelTab();
  }
  private onSelTab() {
    this.setSprite(AppConst.bjImg + GROUNDS[this.tabs.value], this.ground);
    this.createItem();
  }
  ask() {
    // Each request is paired with the labels that depend on its answer: the count with the book,
    // the three suit figures with the suit states.
    this.veilUntil(treasures().requestTreasureBook(), this.found);
    this.veilUntil(treasures().onGetWeaponRelationInfo([]), this.attack, this.hp, this.activated);
  }

  private createItem() {
    const canClaim = treasures().getTJState(),
      canActivate = treasures().getTZState();
    // The flags stand in the order of the tabs, book first and suits second, since their places
    // decide which tab gets a dot.
    this.tabs.dots = placesOf([canClaim, canActivate]);
    RedDotControl.interest.opeRedDot(redDotType.WeaponRelation, canActivate);
    if (this.tabs.value === SUITS) this.showSuits();
    else this.showBook();
  }
  private showBook() {
    // Spread into an array so that a section can find its pair of aptitude and rows by place.
    const kinds = [...treasures().getTreasuresQualityDown()],
      all = kinds.flatMap(([, rows]) => rows),
      found = all.filter(({ id }) => treasures().getOwnTreasure(id));
    this.found.text = `已收集：${found.length}/${all.length}`;
    // Set anew at each drawing because it closes over the kinds of that drawing, and before the
    // count below asks for sections.
    this.sections.onChild = (section, place) => {
      const [aptitude, rows] = kinds[place]!,
        cells = section.find('kinds')!.get(TsLayout<WeaponConfig>)!;
      section.find('title')!.get(Words)!.value = `${COLOURS[aptitude - 1]}品法宝`;
      cells.renderEvent = showKind;
      cells.data = rows;
    };
    this.sections.count = kinds.length;
  }
  private showSuits() {
    // Only active suits add to the totals: two of them with 5 and 8 give +13%. With none, the
    // starting 0 gives +0%.
    const active = this.suits.filter(({ id }) => treasures().suitStatus(id) === SuitStatus.Active),
      sum = (column: 'attack_percent' | 'hp_percent') =>
        active.reduce((total, suit) => total + suit[column], 0);
    this.attack.text = `+${sum('attack_percent')}%`;
    this.hp.text = `+${sum('hp_percent')}%`;
    this.activated.text = `已激活组合：${active.length}/${this.suits.length}`;
    this.suitList.count = this.suits.length;
  }
}

function showKind(cell: Node, kind: WeaponConfig) {
  const item = cell.get(GridItem)!,
    status = treasures().getOwnTreasure(kind.id) ?? FindStatus.Never;
  item.isShowShade = status === FindStatus.Never;
  // The dot needs both a waiting reward and an amount above zero.
  item.isShowRedDout = status === FindStatus.Rewarding && kind.reward > 0;
  item.isFunction = () => {
    const treasureVo = new TreasureVo(kind.id);
    // The player need not own the kind, so a fresh treasure is given the numbers of forging level
    // 0 for the window to show.
    Object.assign(treasureVo, forged(treasureVo, 0));
    uiManager.open(UIID.UIWaponDecompose, { treasureVo, status, type: WaponDecomposeType.All });
  };
  item.data = { base: ConfigHelper.getShopItemConfig(kind.id)!, count: 1 };
}
