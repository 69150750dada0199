import { ConfigHelper } from '../../config/ConfigHelper';
import { HelpOperation, MINE_ATTACK_PRICE, redDotType, Tunable } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { receive, send } from '../../network/talk';
import {
  PvpAddPvpPlaceEndTimePro,
  PvpFinishPvpPlacePro,
  PvpGetPvpAreaInfoOkPro,
  PvpGetPvpAreaInfoPro,
  PvpGetPvpConsortiaTopListPro,
  PvpGetPvpPlaceInfoOkPro,
  PvpGetPvpPlaceInfoPro,
  PvpGetPvpPlaceRecordListPro,
  PvpGetPvpPlayerTopListPro,
  type PvpGetPvpTeamListOkPro,
  PvpGetPvpTeamListPro,
  PvpHelpPvpPlacePro,
  PvpOccupyPvpPlacePro,
} from '../../proto/pvp';
import { uiManager } from '../../screens/UIManager';
import { gameClock, windowOf } from '../../utils/moments';
import { modelOf } from '../modelOf';
import { player } from '../player/PlayerInfoModel';
import { RedDotControl } from '../redDot/RedDotControl';

const MINUTE = 60_000,
  DAY = 24 * 60 * MINUTE,
  /** in place of a mine: this team could be sent to one */
  FREE = 0;

/** of the ranges of ids: whoever holds a place without being a player is its garrison */
export const isPlayer = (id: number) => id > 100_000;
/** an assisting general, as the server writes him */
export function helperOf(text: string) {
  const [lord, name = '', id, quality, combat] = text.split('|');
  return { lord: Number(lord), name, id: Number(id), quality: Number(quality), combat: Number(combat) };
}
/** tenths of a percent as +2.5% */
export const bonusText = (tenths: number) => `+${Math.max(0, tenths) / 10}%`;

/** The national mines. They can be taken in three windows of the day. */
export class DragonVentureModel {
  /** the last that the server said of an area and of a place; nothing before that */
  _pvpAreaInfo?: PvpGetPvpAreaInfoOkPro;
  _pvpPlaceInfo?: PvpGetPvpPlaceInfoOkPro;
  private windows?: { start: number; end: number }[];

  /** the area that was chosen last */
  DragonSelectedId = 1;

  constructor() {
    receive(PvpGetPvpAreaInfoOkPro, this.onArea, this);
    receive(PvpGetPvpPlaceInfoOkPro, place => (this._pvpPlaceInfo = place), this);
  }
  private onArea(info: PvpGetPvpAreaInfoOkPro) {
    this._pvpAreaInfo = info;
    if (!this.isOccupyMineField || (info.mobilityInfo[0] ?? 0) < MINE_ATTACK_PRICE) this.callOff();
    else if (info.employeeIds.length) this.onGetPvpTeamList()?.answered(this.onTeams, this);
  }
  private onTeams({ placeIds }: PvpGetPvpTeamListOkPro) {
    if (!placeIds.includes(FREE)) this.callOff();
  }
  /** The city no longer calls him to the mines: there is nothing that he could take now. */
  callOff() {
    RedDotControl.interest.opeRedDot(redDotType.NationalMine, false);
  }

  /** the area that was chosen last, unless another one is named */
  onGetPvpAreaInfo(area = this.DragonSelectedId) {
    return send(PvpGetPvpAreaInfoPro, { area });
  }
  /** opens a place as soon as it is known how it stands */
  onGetPvpPlaceInfo(placeId: number) {
    return this.askForPlace(placeId)?.answered(
      place => uiManager.open(UIID.UIDragonVentureLoot, place),
      this,
    );
  }
  askForPlace(placeId: number) {
    return send(PvpGetPvpPlaceInfoPro, { placeId });
  }
  onOccupyPvpPlace(placeId: number, employeeIds: number[]) {
    return send(PvpOccupyPvpPlacePro, { placeId, employeeIds });
  }
  onFinishPvpPlace(placeId: number) {
    return send(PvpFinishPvpPlacePro, { placeId });
  }
  onAddPvpPlaceEndTime(placeId: number) {
    return send(PvpAddPvpPlaceEndTimePro, { placeId });
  }
  onHelpPvpPlace(operation: HelpOperation, placeId: number, employeeId: number) {
    return send(PvpHelpPvpPlacePro, { operation, placeId, employeeId });
  }
  onGetPvpTeamList(playerId = player().playerInfo.playerId) {
    return send(PvpGetPvpTeamListPro, { playerId });
  }
  onGetPvpPlaceRecordList() {
    return send(PvpGetPvpPlaceRecordListPro);
  }
  onGetPvpConsortiaTopList() {
    return send(PvpGetPvpConsortiaTopListPro);
  }
  onGetPvpPlayerTopList() {
    return send(PvpGetPvpPlayerTopListPro);
  }

  /** the player's generals who hold places, and who help at others: neither can be sent again */
  get busy() {
    const { employeeIds = [], helpEmployeeIds = [] } = this._pvpAreaInfo ?? {};
    return { mining: employeeIds, helping: helpEmployeeIds };
  }

  get isOccupyMineField() {
    return !!this.now.open;
  }
  /** milliseconds until the open window ends, or else until the next one begins */
  get beginningOrEndTime() {
    const { time, open } = this.now,
      next = this.times.find(({ start }) => start > time) ?? { start: this.times[0]!.start + DAY };
    return (open ? open.end : next.start) - time;
  }

  private get now() {
    const time = gameClock().getTime() % DAY;
    return { time, open: this.times.find(({ start, end }) => start <= time && time < end) };
  }
  private get times() {
    const {
      value1 = '',
      value2 = '',
      value3 = '',
    } = ConfigHelper.getDispersionConfig(Tunable.MineHours) ?? {};
    return (this.windows ??= [value1, value2, value3].map(text => {
      const [start, end] = windowOf(text);
      return { start: start * MINUTE, end: end * MINUTE };
    }));
  }
}

export const mines = modelOf(DragonVentureModel);
