/*
 * The frame around the master's card: buttons to other screens, and a background that follows his
 * level. init binds the buttons; each opening listens for two events and then paints at once from
 * what is already known. Both events end in updateInfo, which picks the room and lets
 * lordMansionItem redraw the rest.
 */
import { Button, ref, Sprite } from '@engine';
import { getRewards } from '../../data/bag/goods';
import { buildings } from '../../data/building/BuildingModel';
import { hasSalary, myGrade } from '../../data/player/grades';
import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { Phrase, redDotType, RedPointCorner } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { tell } from '../../screens/phrases';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { addRedDot } from '../../ui/redPoints';
import { lordMansionItem } from './lordMansionItem';

/** from that level on he lives in these rooms */
const ROOMS: [level: number, room: string][] = [
  [1, 'room:library'],
  [13, 'room:banquet'],
  [31, 'room:palace'],
];

/** The master's own place: it leads to his robes, his salary and his promotion, and grows grander with him. */
export class lordMansionMainView extends UIView {
  private ground = ref(Sprite);
  private item = ref(lordMansionItem);
  private dressBtn = ref(Button);
  private salaryBtn = ref(Button);
  private settingBtn = ref(Button);

  init() {
    this.dressBtn.onTap = () => uiManager.open(UIID.UIlordMansionRoleDetailsView);
    this.salaryBtn.onTap = () => this.onBtnDailyTax();
    this.settingBtn.onTap = () => uiManager.open(UIID.UISetting);
    // Both dots sit in the same corner and are tied to their buttons once, before any opening.
    for (const [{ node }, dot] of [
      [this.dressBtn, redDotType.IndividualitySetting],
      [this.salaryBtn, redDotType.PayTribute],
    ] as const)
      addRedDot(node, dot, RedPointCorner.RightUp);
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.PLAYER_INFO_UPDATE, this.updateInfo, this);
    EventMgr.addEventListener(GameEvent.MINEINFO_INFO_UPDATE, this.updateInfo, this);
    // The first paint does not wait for an event, so the screen is filled even if none comes.
    this.updateInfo();
  }
  ask() {
    // what he earns counts for the promotion
    buildings().onGetMineInfo();
  }

  private updateInfo() {
    const { playerLevel } = player().playerInfo;
    // The last entry he has reached wins, so ROOMS must stay sorted by level: 12 still gives the
    // library, 13 the banquet hall, 40 the palace. A level below 1 matches nothing and falls back
    // to the first room.
    this.ground.frame = ROOMS.findLast(([level]) => playerLevel >= level)?.[1] ?? ROOMS[0]![1];
    this.item.updateInfo();
  }
  private onBtnDailyTax() {
    const grade = myGrade();
    // The salary is checked first, so one already taken gets a message and no window. With no row
    // for his grade the tap does nothing.
    if (!hasSalary()) tell(Phrase.SalaryTaken);
    else if (grade)
      uiManager.open(UIID.UIlordMansionDailyRewardView, getRewards(grade.item_ids, grade.item_nums));
  }
}
