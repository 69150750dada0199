import { EventMgr } from '../../common/EventMgr';
import { modelOf } from '../../common/ModelMgr';
import { ModelEnum } from '../../misc/ConfigModel';
import { GameEvent } from '../../misc/EventConst';
import { receive, send } from '../../network/talk';
import {
  TopGetPlayerAllEmployeeInfoOkPro,
  TopGetPlayerAllEmployeeInfoPro,
  TopGetPlayerInfoByTopPro,
} from '../../proto/top';
import { getEmployeeInformation, type SharedDisciple } from '../disciple/EmployeeInfoVO';
import { getPetInformation, type SharedMount } from '../pet/PetInfoVO';
import { getWeaponInformation, type SharedTreasure } from '../treasure/WeaponInfoVO';

/** One of another player's disciples, with what he rides and wears. */
export interface Fighter {
  employeeInfo: SharedDisciple;
  petInfo?: SharedMount;
  weaponInfo?: SharedTreasure;
}

/** What the player learns of others whom he meets in a list. */
export class RankModel {
  /** the last list was one of unions: their leaders were shown */
  isAllianceList = false;
  /** the last list went beyond this server */
  isCrossRealm = false;
  /** the disciples of the player who was looked at last, the strongest first */
  arr_allPlayerInformation: Fighter[] = [];

  constructor() {
    receive(TopGetPlayerAllEmployeeInfoOkPro, this.PlayerAllEmployeeInfo, this);
  }

  GetPlayerInfoByTop(playerId: number, s1: number, s2: number) {
    send(TopGetPlayerInfoByTopPro, { playerId, s1, s2 });
  }
  GetPlayerAllEmployeeInfo(playerId: number, serverId: number) {
    send(TopGetPlayerAllEmployeeInfoPro, { playerId, serverId });
    this.arr_allPlayerInformation = [];
  }

  private PlayerAllEmployeeInfo({
    employeeInfoJsonList,
    petInfoJsonList,
    weaponInfoJsonList,
  }: TopGetPlayerAllEmployeeInfoOkPro) {
    const mounts = getPetInformation(petInfoJsonList) ?? [],
      treasures = getWeaponInformation(weaponInfoJsonList) ?? [];
    this.arr_allPlayerInformation = (getEmployeeInformation(employeeInfoJsonList) ?? [])
      .map((employeeInfo, i) => ({ employeeInfo, petInfo: mounts[i], weaponInfo: treasures[i] }))
      .sort((one, other) => Number(other.employeeInfo.combatValues) - Number(one.employeeInfo.combatValues));
    EventMgr.raiseEvent(GameEvent.PLAYER_LINEUP_DATA);
  }
}

export const ranks = modelOf(ModelEnum.RankModel, RankModel);
