import { storage, timers } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { redDotParentType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { receive, send } from '../../network/talk';
import {
  EmployeeActiveEmployeeSkillPro,
  EmployeeAddEmployeePro,
  EmployeeDefendEmployeePro,
  EmployeeDestroyEmployeeOkPro,
  EmployeeDestroyEmployeePro,
  EmployeeGetEmployeeInfoOkPro,
  EmployeeUpEmployeeHeartPro,
  EmployeeUpEmployeeLevelPro,
  EmployeeUpEmployeeQualityPro,
  EmployeeUpEmployeeSkillPro,
  EmployeeUpEmployeeStarPro,
  EmployeeUpRelationLevelPro,
} from '../../proto/employee';
import { presently } from '../../screens/presently';
import { TipsMgr } from '../../screens/TipsMgr';
import { getGood } from '../bag/goods';
import { modelOf } from '../modelOf';
import { player } from '../player/PlayerInfoModel';
import { RedDotControl } from '../redDot/RedDotControl';
import { type DiscipleDataInfo, EmployeeVO, LockState, type OwnedDisciple, type Slot } from './EmployeeVO';
import { type Hints, hintsFor, isRecruitable } from './hints';

const FIELDS = EmployeeGetEmployeeInfoOkPro.fields.map(([name]) => name as keyof DiscipleDataInfo),
  /** seconds from a push until the screens draw it */
  PAUSE = 0.3,
  MOST_IN_LINE_UP = 24,
  FREE: Slot = { lockState: LockState.FreeSlot },
  NEXT: Slot = { lockState: LockState.NextSlot };

const isOwned = (disciple: EmployeeVO): disciple is OwnedDisciple => !!disciple.data,
  byCombat = (one: OwnedDisciple, other: OwnedDisciple) =>
    Number(other.data.combat) - Number(one.data.combat);

/** Every disciple of the game, with the records of those whom the player owns. */
export class DiscipleModel {
  /** by EmployeeConfig id, in the order of the table; empty until the server has told of the player's disciples */
  discipleMap = new Map<number, EmployeeVO>();
  alreadyOwnedDisciple: OwnedDisciple[] = [];
  /** those who can be called first, then those of whom there are pieces */
  alreadyNoDisciple: EmployeeVO[] = [];
  /** the strongest first, then the free places, and the place that opens next */
  discipleUpList: (OwnedDisciple | Slot)[] = [];
  /** owned and not in the line-up, the strongest first */
  discipleNotUpList: OwnedDisciple[] = [];
  /** disciples in the line-up, and how many the player's level allows */
  lineUpNum = 0;
  maxLineUp = 0;
  redDotData = {
    /** of each owned disciple, by his id */
    disciple: new Map<number, Hints>(),
    /** a place in the line-up can be filled */
    shangZhen: false,
    /** somebody can be called */
    obtain: false,
  };

  constructor() {
    receive(EmployeeGetEmployeeInfoOkPro, this.setData, this);
    // what a rebirth would return has not been granted
    receive(EmployeeDestroyEmployeeOkPro, reply => (reply.isShowDrug = reply.showItem));
    for (const event of [GameEvent.UPDATE_BAG, GameEvent.PLAYER_INFO_UPDATE])
      EventMgr.addEventListener(event, this.setLineUpList, this);
    EventMgr.addEventListener(GameEvent.PET_UPDATE, this.redDotInit, this);
  }

  get alreadyOwnedNum() {
    return this.alreadyOwnedDisciple.length;
  }
  get generalsNum() {
    return this.discipleMap.size;
  }
  /** of the line-up */
  getTotalCombat() {
    return this.discipleUpList.reduce((sum, { data }) => sum + Number(data?.combat ?? 0), 0);
  }
  /** how many are free for a seat in a building */
  getIsBattleGenerals() {
    return this.alreadyOwnedDisciple.filter(({ data }) => !data.buildingId).length;
  }

  /** Takes in the records that a push carries; all others stay as they are. */
  setData(info: EmployeeGetEmployeeInfoOkPro) {
    const isFirst = !this.discipleMap.size,
      rows = isFirst ? (ConfigManager.getConfig('EmployeeConfig') ?? []) : [];
    for (const row of rows) this.discipleMap.set(row.id, new EmployeeVO(row));
    const known = info.employeeId.map((id, place) => this.update(this.discipleMap.get(id), info, place));
    this.setLineUpList();
    if (!isFirst) for (const newcomer of known) if (newcomer) present(newcomer);
    timers.once(() => EventMgr.raiseEvent(GameEvent.EMPLOY_DATA_UPDATE), PAUSE);
  }
  /** answers a disciple who is new */
  private update(disciple: EmployeeVO | undefined, info: EmployeeGetEmployeeInfoOkPro, place: number) {
    if (!disciple) return;
    const isNew = !disciple.data,
      record = Object.fromEntries(FIELDS.map(field => [field, info[field][place]]));
    disciple.data = Object.assign(disciple.data ?? {}, record) as DiscipleDataInfo;
    return isNew ? (disciple as OwnedDisciple) : undefined;
  }

  /** Puts everybody into the lists where he belongs by now. */
  setLineUpList() {
    const all = [...this.discipleMap.values()],
      owned = all.filter(isOwned);
    for (const disciple of all) disciple.lockState = lockStateOf(disciple);
    const up = owned.filter(({ data }) => data.defend === 1).sort(byCombat);
    this.alreadyOwnedDisciple = owned;
    this.discipleNotUpList = owned.filter(disciple => !up.includes(disciple)).sort(byCombat);
    this.alreadyNoDisciple = all
      .filter(disciple => !isOwned(disciple))
      .sort(
        (one, other) =>
          one.lockState - other.lockState || other.config.quality_level - one.config.quality_level,
      );
    this.lineUpNum = up.length;
    this.maxLineUp = ConfigHelper.getPlayerLevelConfig(player().playerInfo.playerLevel)?.emp_num ?? 0;
    const free = Array<Slot>(Math.max(0, this.maxLineUp - up.length)).fill(FREE),
      next = up.length + free.length < MOST_IN_LINE_UP ? [NEXT] : [];
    this.discipleUpList = [...up, ...free, ...next];
    this.redDotInit();
  }

  /** Finds out anew what can be done, and lights the tab of the disciples for it. */
  redDotInit() {
    const owned = (id: number) => this.discipleMap.get(id),
      hints = this.alreadyOwnedDisciple.map(disciple => hintsFor(disciple, owned)),
      places = Math.min(this.alreadyOwnedNum, this.maxLineUp);
    this.redDotData = {
      disciple: new Map(this.alreadyOwnedDisciple.map(({ config }, i) => [config.id, hints[i]!])),
      shangZhen: this.lineUpNum < places,
      obtain: this.alreadyNoDisciple.some(isRecruitable),
    };
    const isLit =
      this.redDotData.shangZhen ||
      this.redDotData.obtain ||
      hints.some(hint => hint.DevilBody || hint.LStar || hint.SpiritAnimal || hint.Treasure);
    RedDotControl.interest.opeRedDot(redDotParentType.Disciple, isLit);
  }

  onUpEmployeeLevel(employeeId: number, level: number) {
    return send(EmployeeUpEmployeeLevelPro, { employeeId, level });
  }
  /** With `showItem` the server only tells what a rebirth would return. */
  onDestroyEmployee(showItem: boolean, employeeId: number) {
    return send(EmployeeDestroyEmployeePro, { showItem, employeeId });
  }
  onUpEmployeeHeart(employeeId: number) {
    return send(EmployeeUpEmployeeHeartPro, { employeeId });
  }
  /** into the line-up with 1, out of it with 0 */
  onDefendEmployee(employeeId: number, defend: number) {
    return send(EmployeeDefendEmployeePro, { employeeId, defend })?.answered(
      ({ relations }) => defend && announceFetters(relations),
    );
  }
  onUpEmployeeStar(employeeId: number) {
    return send(EmployeeUpEmployeeStarPro, { employeeId });
  }
  onUpEmployeeQuality(employeeId: number) {
    return send(EmployeeUpEmployeeQualityPro, { employeeId });
  }
  onUpEmployeeSkill(employeeId: number, skillId: number) {
    return send(EmployeeUpEmployeeSkillPro, { employeeId, skillId });
  }
  onActiveEmployeeSkill(employeeId: number, skillId: number) {
    return send(EmployeeActiveEmployeeSkillPro, { employeeId, skillId });
  }
  /** calls a disciple of whom there are pieces enough */
  onAddEmployee(employeeId: number) {
    return send(EmployeeAddEmployeePro, { employeeId });
  }
  onUpRelationLevel(relationId: number) {
    return send(EmployeeUpRelationLevelPro, { relationId });
  }

  /** whether the roster shows those who are not owned; kept on the device */
  saveShowNotDiscip(flag: boolean) {
    storage.set(this.showNotKey, String(flag));
  }
  getShowNotDiscip() {
    return storage.get(this.showNotKey) === 'true';
  }
  private get showNotKey() {
    return player().playerInfo.playerId + 'ShowNotDiscip';
  }
}

function lockStateOf(disciple: EmployeeVO) {
  const { data, config } = disciple;
  if (data) return data.defend === 1 ? LockState.InLineUp : LockState.Owned;
  if (isRecruitable(disciple)) return LockState.Recruitable;
  return getGood(config.piece_item) ? LockState.SomePieces : LockState.NoPieces;
}

function present({ data }: OwnedDisciple) {
  if (data.qualityLevel >= 2) presently(UIID.UIGetNewDisciple, data.employeeId);
}

/** seconds until the next fetter is announced */
const NEXT_FETTER = 0.8;
/** those that the line-up has brought about, one after the other */
const announceFetters = (ids: readonly number[]) =>
  ids.forEach((id, place) => {
    const fetter = ConfigHelper.getEmployeeRelationConfig(id);
    if (fetter) timers.once(() => TipsMgr.showTips(`成功触发"${fetter.name}"羁绊`), NEXT_FETTER * place);
  });

export const disciples = modelOf(DiscipleModel);
