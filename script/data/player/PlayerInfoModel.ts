import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import type { Checkbox } from '../../names/enums';
import { NameType, IconAction } from '../../names/enums';
import { send } from '../../network/talk';
import {
  AccountGetRandomNamePro,
  AccountRoleActorLoginOkPro,
  AccountRoleActorLoginPro,
} from '../../proto/account';
import {
  PlayerChangeIconPro,
  PlayerGetPlayerDecorationPro,
  PlayerGetPlayerInfoPro,
  PlayerRenamePro,
  PlayerUpdateStatePro,
} from '../../proto/player';
import { ccy } from '../bag/CCYModel';
import { getGood } from '../bag/goods';
import { modelOf } from '../modelOf';
import type { PlayerInfoVo } from './PlayerInfoVo';

/** Everything that the game knows about its own player. */
export class PlayerInfoModel {
  private record = new AccountRoleActorLoginOkPro();

  /** coins a second, with what the children earn */
  mineIncome = 0;
  childrenIncome = 0;
  rechargeNum = 0;
  /** real money; 0 or less: never paid */
  realRechargeNum = 0;
  prestigeNum = 0;
  /** decorations whose condition is met, as the server judges it */
  canActivationMap = new Map<number, boolean>();
  /** decorations that the player has */
  decorateMap = new Set<number>();

  /** The answer to the role login, kept current by pushes. It also says what the player owns. */
  get playerInfo() {
    return this.record;
  }
  set playerInfo(record) {
    const { moneyId, coinItemId, moneyGold, coinItemNum } = record;
    this.record = record;
    ccy().initCCY([moneyId, ...coinItemId], [moneyGold, ...coinItemNum]);
  }
  /** the player as others are shown */
  get myPlayData(): PlayerInfoVo {
    const { playerId, playerName, groupName, playerLevel, combat, playerVipLevel, pointId, ...worn } =
      this.record;
    return {
      id: playerId,
      name: playerName,
      groupName,
      sex: 1,
      level: playerLevel,
      combat,
      titleId: worn.titleId,
      vipLevel: playerVipLevel,
      consortiaId: worn.consortiaId,
      consortiaName: '',
      headId: worn.headId,
      headFrameId: worn.headFrameId,
      currPointsId: pointId,
      serversId: 0,
      mergeServersId: 0,
    };
  }

  /** the highest level of a sect */
  get maxLevel() {
    return ConfigManager.getConfig('PlayerLevelConfig')?.find(({ next_id }) => !next_id)?.id ?? 0;
  }
  /** the official grade that goes with a level */
  getGroupName(level: number) {
    return ConfigHelper.getPlayerLevelConfig(level)?.name;
  }
  getCurGroupName() {
    return this.getGroupName(this.record.playerLevel);
  }
  /** The level whose promotion is rewarded: the first such, then the last one that was passed. Nothing at the end. */
  getNextRankUpRewardLevel() {
    const { playerLevel } = this.record,
      rewarded = (ConfigManager.getConfig('PlayerLevelConfig') ?? [])
        .filter(({ level_item_ids }) => level_item_ids.length > 1)
        .map(({ id }) => id),
      [first = 0] = rewarded;
    if (playerLevel > (rewarded.at(-1) ?? 0)) return;
    return playerLevel <= first ? first : rewarded.findLast(id => id < playerLevel);
  }
  /** whether the player could have a decoration that he does not have yet */
  onIsActivation(id: number) {
    const row = ConfigHelper.getDecorationConfig(id);
    if (!row || row.default_active || this.decorateMap.has(id)) return false;
    const { active_item, active_item_num } = row;
    return (
      !!this.canActivationMap.get(id) || (active_item_num !== -1 && getGood(active_item) >= active_item_num)
    );
  }

  /** enters the game with the role that the account login gave */
  sendRoleActorLogin() {
    return send(AccountRoleActorLoginPro, { playerId: this.playerInfo.playerId, isNewScene: false });
  }
  /** 1 and 2 ask for a person's name of that sex, 0 for a sect's */
  getRandomName(sex: number) {
    return send(AccountGetRandomNamePro, { sex });
  }
  requestPlayerInfo() {
    return this.getPlaterInfo(this.playerInfo.playerId);
  }
  getPlaterInfo(playerId: number, isRobot = false) {
    return send(PlayerGetPlayerInfoPro, { playerId, isRobot });
  }
  modifyName(nameType: NameType, newName: string) {
    return send(PlayerRenamePro, { nameType, newName });
  }
  modifyHead(activeType: IconAction, iconId: number) {
    return send(PlayerChangeIconPro, { activeType, iconId });
  }
  getPlayerDecoration() {
    return send(PlayerGetPlayerDecorationPro);
  }
  /** whether an option of the player is switched on */
  isOn(option: Checkbox) {
    return this.playerInfo.states.includes(option);
  }
  /** switches one of the player's options, which the server keeps */
  onUpdateState(stateId: Checkbox, change: boolean) {
    if (this.isOn(stateId) === change) return;
    const { states } = this.playerInfo;
    this.playerInfo.states = change ? [...states, stateId] : states.filter(id => id !== stateId);
    send(PlayerUpdateStatePro, { stateId, change });
  }
}

export const player = modelOf(PlayerInfoModel);
