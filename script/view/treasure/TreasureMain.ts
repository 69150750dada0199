/*
 * Shows the piles of treasures as pages to turn, with the facts of the current one and three tabs
 * to raise it. treasureId is the choice and shown the order of pages: draw finds the page for the
 * id, turnedTo the id for a page, and both end in showTreasure. That fills in the facts and has
 * showPart pass the treasure to the tab in view. Tabs report a success through onRaised, and
 * TREASURE_UPDATE brings a new draw.
 */
import { Button, Label, List, Node, ref, refs, Sprite } from '@engine';
import { effect, play, TabGroup, Words } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { starsOf } from '../../data/treasure/growth';
import { treasures } from '../../data/treasure/TreasureModel';
import type { TreasureVo } from '../../data/treasure/TreasureVo';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import { shakeNode } from '../../res/nodes';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { setRedPoint } from '../../ui/redPoints';
import { getColor } from '../../utils/names';
import { TreasureFacts } from './TreasureFacts';
import { TreasureGrowth } from './TreasureGrowth';
import { TreasureStand } from './TreasureStand';

/** titles of the tabs, in brush strokes */
const TITLES = ['wqqh', 'wqjl', 'wqzl'],
  STAR_UP = 2,
  TURN = 0.25,
  /** seconds until the hammer strikes */
  BLOW = 0.28,
  NOBODY = '#bfb7a3';

/** The room where treasures float in their own light, one at a time, and are raised. */
export class TreasureMain extends UIView {
  private titleSprite = ref(Sprite);
  private content = ref(Node);
  private empty = ref(Node);
  private stands = ref(List);
  private leftBtn = ref(Button);
  private rightBtn = ref(Button);
  private facts = ref(TreasureFacts);
  private treasureName = ref(Words);
  private forgeLevel = ref(Label);
  private wearer = ref(Label);
  private legend = ref(Label);
  private bookBtn = ref(Button);
  private lvUpAnim = ref(Node);
  private tabs = ref(TabGroup);
  private parts = refs(TreasureGrowth);
  private treasureId = 0;
  private shown: TreasureVo[] = [];

  init() {
    // Reads shown by place, so draw replaces that list before it sets the count.
    this.stands.onCell = (stand, place) => (stand.get(TreasureStand)!.value = this.shown[place]!);
    this.stands.onTurn = place => this.turnedTo(place);
    this.leftBtn.onTap = () => this.stands.turn(this.stands.page - 1, TURN);
    this.rightBtn.onTap = () => this.stands.turn(this.stands.page + 1, TURN);
    this.bookBtn.onTap = () => uiManager.open(UIID.UITreasureAllAndSuit);
    this.tabs.onChange = () => this.showPart();
    // One answer for each tab, in the order of parts and TITLES: forging, refining, stars. A new
    // tab needs an entry in all three.
    const raised = [() => this.strike(), () => this.shine('refine'), () => this.onStarUpOk()];
    this.parts.forEach((part, tab) => (part.onRaised = raised[tab]!));
  }
  onOpen(below: UIID | 0, args?: { treasureId: number }) {
    // Without arguments the id is 0, and if no treasure has it, draw falls back to the first page.
    this.treasureId = args?.treasureId ?? 0;
    this.tabs.value = 0;
    EventMgr.addEventListener(GameEvent.TREASURE_UPDATE, this.draw, this);
    for (const event of [GameEvent.TREASURE_ALL_UPDATE, GameEvent.TREASURE_SUIT_UPDATE])
      EventMgr.addEventListener(event, this.showBookDot, this);
    this.draw();
  }
  ask() {
    // The list is asked for only until it has arrived, the book and the suits at each call, since
    // the dot on the book button depends on them.
    if (!treasures().isInit) treasures().requestTreasureList();
    treasures().requestTreasureBook();
    treasures().onGetWeaponRelationInfo([]);
  }

  private turnedTo(place: number) {
    const { id } = this.shown[place]!;
    // draw sets the id before it turns the list, so a turn reported for that page stops here
    // instead of drawing the treasure again.
    if (id === this.treasureId) return;
    this.treasureId = id;
    this.showTreasure(place);
  }

  /** whatever has been given away is replaced by the strongest */
  private draw() {
    // A pile shows one treasure for all its equals, so the wanted one may not be a key itself. If
    // 9 is untouched and its pile is shown by 7 of the same weapon, the page of 7 is taken. When
    // nothing matches, findIndex gives -1 and the maximum makes it page 0.
    const shown = (this.shown = [...treasures().piles.keys()]),
      wanted = treasures().getAllMap().get(this.treasureId),
      isWanted = (one: TreasureVo) =>
        one === wanted || (one.isPristine && wanted?.isPristine && one.weaponId === wanted.weaponId),
      place = Math.max(0, shown.findIndex(isWanted));
    this.content.active = shown.length > 0;
    // The notice waits for the list, so it does not appear while the treasures are still on their
    // way.
    this.empty.active = treasures().isInit && !shown.length;
    if (!shown.length) return;
    // Takes over the id really shown, 7 in place of 9, so that the tabs raise the treasure on the
    // page.
    this.treasureId = shown[place]!.id;
    // The count comes before the turn, so that the page exists, and before showTreasure, which
    // compares with it.
    this.stands.count = shown.length;
    this.stands.turn(place);
    this.showTreasure(place);
  }
  private showTreasure(place: number) {
    const treasure = this.shown[place]!,
      disciple = ConfigHelper.getEmployeeConfig(treasure.employeeId);
    // Hiding the arrows at both ends keeps their taps within the list: of 3 pages, place 2 has no
    // right arrow because 2 < 2 fails.
    this.leftBtn.node.active = place > 0;
    this.rightBtn.node.active = place < this.stands.count - 1;
    this.facts.value = treasure;
    this.treasureName.value = treasure.weaponConfig.name;
    this.forgeLevel.text = `+${treasure.level}`;
    this.wearer.text = disciple?.name ?? '无';
    this.wearer.accent = disciple ? getColor(disciple.quality_level) : NOBODY;
    this.legend.text = treasure.weaponConfig.description;
    const hasStars = !!starsOf(treasure);
    this.tabs.node.children[STAR_UP]!.active = hasStars;
    // A treasure without stars cannot stay on the hidden star tab, so the choice goes back to the
    // first before showPart reads it.
    if (!hasStars && this.tabs.value === STAR_UP) this.tabs.value = 0;
    this.showPart();
  }
  showOwned() {
    this.showPart();
  }
  private showPart() {
    const tab = this.tabs.value;
    this.setCommonSprite(this.titleSprite, TITLES[tab]!, 'Treasure');
    // Looked up by id in the model, not taken from shown. If it is gone, the tab keeps what it had
    // until the next draw.
    const treasure = treasures().getAllMap().get(this.treasureId);
    if (treasure) this.parts[tab]!.setInfo(treasure);
  }

  private showBookDot() {
    setRedPoint(this.bookBtn.node, treasures().getTJState() || treasures().getTZState());
  }

  private strike() {
    this.sound('main/get/forge');
    play(this.lvUpAnim, effect('forge'));
    // The shaking waits for BLOW, so that the stand trembles when the hammer lands and not when
    // the effect starts.
    this.once(() => shakeNode(this.stands.node, 6, 0.25, 9), BLOW);
  }
  private onStarUpOk() {
    TipsMgr.showTips('升星成功！');
    this.shine('star-up');
    // Unlike the answers of the other two tabs, this one redraws the room itself.
    this.draw();
  }
  private shine(moment: string) {
    this.sound('main/get/level');
    play(this.lvUpAnim, effect(moment)).scale = 1.3;
  }
}
