/*
 * Shows one region's generals, with the chosen one as host. ask fetches the region, onRegion turns
 * it into infos, and redraw paints everything from infos and curIndex. Choosing another tab only
 * moves curIndex and redraws, while gifts and following go to the server and come back through
 * ask. curInfo keeps the host last drawn: the buttons act on him, and the next drawing is compared
 * with him to show the favour won. His greeting is written letter by letter by a timer that runs
 * from onOpen to onClose.
 */
import { Button, Label, List, Node, ref, refs, RichText, Skeleton, Sprite, ToggleGroup } from '@engine';
import { effect, play } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { battle } from '../../data/battle/BattleModel';
import {
  allowanceOf,
  fullFavour,
  type Host,
  hostsIn,
  markersOf,
  regionName,
} from '../../data/PVECopy/generals';
import { visits } from '../../data/PVECopy/PVECopyModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { Phrase, RuleExplain } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { EmployeeEmployeeGiftMapOpenOkPro } from '../../proto/employee';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { Recovery } from '../../ui/Recovery';
import { oneOf } from '../../utils/chance';
import { getGeneralsForce } from '../../utils/names';
import { buyGifts } from './buyGifts';
import { FavItem } from './FavItem';
import { HeadItem_surrender } from './HeadItem_surrender';
import { StrengthCounter } from './Strength';
import { tellLevel } from './SurrenderSceneView';

/** where the generals of each region receive their guests */
const HOMES = ['borders', 'rivers', 'valleys', 'plains'],
  /** seconds from letter to letter */
  LETTER = 0.1;

/** The generals of a region: one receives the player, the others wait below. */
export class SurrenderView extends UIView {
  rules = RuleExplain.Surrender;
  /** on the list of the generals */
  tog_heros = ref(ToggleGroup);
  private ground = ref(Sprite);
  private screenTitle = ref(Label);
  private strength = ref(StrengthCounter);
  /** he who receives the player, and what he is given */
  private host = ref(Node);
  private gift = ref(Node);
  private label_name = ref(Label);
  private label_guo = ref(Label);
  private sp_icon = ref(Skeleton);
  private label_body = ref(Label);
  private layout_fav = refs(FavItem);
  private lb_fav = ref(Label);
  private goal = ref(Label);
  private label_curPower = ref(Label);
  private node_powerTimer = ref(Recovery);
  private rt_btn = ref(RichText);
  private node_count = ref(Node);
  private btn_give = ref(Button);
  private btn_power = ref(Button);
  private btn_gz = ref(Button);
  private btn_gzlb = ref(Button);
  private list_heros = ref(List);

  /**
   * Counts from 1, whereas HOMES and the places in the list count from 0.
   */
  private curMapId = 1;
  private infos: Host[] = [];
  private curIndex = 0;
  private curInfo?: Host;
  /**
   * The greeting being written, and below it how many of its letters are already out.
   */
  private dialogStr = '';
  private dialogIndex = 0;

  init() {
    this.list_heros.onCell = (row, i) => this.showTab(row.get(HeadItem_surrender)!, i);
    this.tog_heros.onChange = place => this.choose(place);
    this.btn_give.onTap = () => this.act();
    this.btn_power.onTap = () => this.curInfo && buyGifts(this.curInfo);
    this.btn_gz.onTap = () => this.curInfo && this.follow(this.curInfo);
    this.btn_gzlb.onTap = () => visits().enterGzList();
  }
  onOpen(_below: UIID | 0, map: number) {
    this.curMapId = map;
    // Map 2 takes HOMES[1], which gives home:rivers.
    this.ground.frame = `home:${HOMES[map - 1]}`;
    this.screenTitle.text = regionName(map);
    this.curIndex = this.dialogIndex = 0;
    EventMgr.addEventListener(GameEvent.UPDATE_COPY, this.showStrength, this);
    // One letter per tick, so a greeting of 20 letters takes about two seconds.
    this.schedule(this.type, LETTER);
  }
  onClose() {
    // Needs the same function that was scheduled; a new arrow function here would leave the timer
    // running.
    this.unschedule(this.type);
    return undefined;
  }
  ask() {
    visits().getMapListData();
    // Host and gift stay veiled until this region's answer has come; the other two requests veil
    // nothing.
    this.veilUntil(visits().getMapData(this.curMapId)?.answered(this.onRegion, this), this.host, this.gift);
    visits()
      .getFollowListData()
      ?.answered(({ employeeIds }) => (this.btn_gzlb.node.active = employeeIds.length > 0), this);
  }

  private onRegion(region: EmployeeEmployeeGiftMapOpenOkPro) {
    this.infos = hostsIn(region);
    this.redraw();
  }
  private redraw() {
    const info = this.infos[this.curIndex],
      row = ConfigHelper.getEmployeeConfig(info?.employeeId ?? 0);
    // An empty region, or a general without a config row, leaves the screen as it was.
    if (!info || !row) return;
    // Must come before curInfo is replaced, as the favour won is the difference between the two.
    this.celebrate(info);
    this.curInfo = info;
    this.label_name.text = row.name;
    this.label_guo.text = getGeneralsForce(row.type);
    this.setSkeleton(row.id, this.sp_icon);
    this.list_heros.count = this.infos.length;
    // Should this set off onChange, choose returns at once, because the place equals curIndex.
    this.tog_heros.value = this.curIndex;
    this.rt_btn.text = `<color=#F0F0F0><outline color=#884B0A width=2>${info.favorFight ? '切磋' : '赠送'}</outline></color>`;
    this.btn_gz.node.active = info.fight;
    this.btn_gz.node.find('normal')!.active = !info.follow;
    this.btn_gz.node.find('selected')!.active = info.follow;
    this.showFavour(info);
    this.showStrength();
    this.greet(info);
  }
  private showFavour(info: Host) {
    // There may be fewer markers than items; the items left over are hidden.
    const markers = markersOf(info);
    this.layout_fav.forEach((item, place) => {
      const marker = markers[place];
      item.node.active = !!marker;
      if (marker) item.value = marker;
    });
    const full = fullFavour(info),
      isOver = info.favor >= full && !info.favorFight;
    this.lb_fav.text = `好感度\n${info.favor}`;
    this.goal.text = `${info.favor}/${full}`;
    this.node_count.active = !info.favorFight && !isOver;
    this.btn_give.node.get(Sprite)!.frame = isOver ? 'button:gray' : 'button:red';
    this.label_curPower.text = `${info.giftToday}/${allowanceOf(info)}`;
  }
  private showStrength() {
    this.strength.show();
    this.node_powerTimer.until = visits().recoversAt;
  }
  /** what a gift has won is seen */
  private celebrate({ employeeId, favor }: Host) {
    // Going from 120 to 135 with the same general shows +15. The first drawing, or a change of
    // general, counts as 0 and shows nothing.
    const won = employeeId === this.curInfo?.employeeId ? favor - this.curInfo.favor : 0;
    if (won > 0) play(this.sp_icon.node.parent!, effect('affection', { text: `好感 +${won}` }));
  }

  private greet({ employeeId, fight }: Host) {
    // The field fight picks the set of greetings, and a bar separates the lines within it. A
    // missing row gives one empty line, so there is nothing to write.
    const row = ConfigHelper.getEmployeeGiftConfig(employeeId),
      lines = (row?.[fight ? 'beginning2' : 'beginning1'] ?? '').split('|');
    this.dialogStr = oneOf(lines)!;
    // Called directly as well, so the first letter doesn't wait for the next tick.
    this.type();
  }
  private type() {
    // The timer goes on after the last letter; from then on each tick ends here.
    if (this.dialogIndex >= this.dialogStr.length) return;
    this.label_body.text = this.dialogStr.slice(0, ++this.dialogIndex);
  }

  private showTab(tab: HeadItem_surrender, place: number) {
    const info = this.infos[place]!;
    tab.setInfo2(info);
    // No way leads to the first general, so his bar stays hidden as setInfo2 left it.
    if (place) tab.showWay(info.status);
  }
  private choose(place: number) {
    const info = this.infos[place],
      before = this.infos[place - 1],
      nameOf = ({ employeeId }: Host) => ConfigHelper.getEmployeeGiftConfig(employeeId)?.name ?? '';
    if (!info || place === this.curIndex) return;
    // The first two need only their own status. From place 2 on, the one before must be open as
    // well: place 3 is refused while place 2 is locked, even if its own status is set.
    if (info.status && (place < 2 || before!.status)) {
      this.curIndex = place;
      this.dialogIndex = 0;
      return this.redraw();
    }
    // The toggle has already moved to the refused tab, so it is put back on the general still
    // shown.
    this.tog_heros.value = this.curIndex;
    // The missing predecessor is named first; the level is told only when he isn't what stands in
    // the way.
    if (place > 1 && !before!.status) {
      const words = ConfigHelper.getstringConfig(Phrase.MeetFirst)?.text || 'not conf';
      TipsMgr.showTips(words.replace('{0}', nameOf(before!)));
    } else tellLevel(ConfigHelper.getEmployeeGiftConfig(info.employeeId)?.level ?? 0);
  }

  /**
   * One button for two deeds: with favorFight set it asks for the fight and hands the record to
   * the battle, otherwise it gives a gift. The gift's answer leads through ask to redraw, where
   * celebrate finds the gain.
   */
  private act() {
    if (!this.curInfo) return;
    const { employeeId, favorFight } = this.curInfo;
    if (favorFight)
      visits()
        .fightToHero(employeeId)
        ?.answered(record => battle().goBattle(record), this);
    else visits().giveGiftToHero([employeeId])?.answered(this.ask, this);
  }
  private follow({ employeeId, follow }: Host) {
    // Asks for the opposite of the present state; the button changes only when the region has been
    // fetched again.
    visits().gzHero(employeeId, !follow)?.answered(this.ask, this);
  }
}
