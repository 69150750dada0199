import { modelOf } from '../../common/ModelMgr';
import { ModelEnum } from '../../misc/ConfigModel';
import type { Checkbox } from '../../misc/enums';
import { send } from '../../network/talk';
import {
  AccountGetRandomNamePro,
  AccountRoleActorLoginOkPro,
  AccountRoleActorLoginPro,
} from '../../proto/account';
import { PlayerUpdateStatePro } from '../../proto/player';
import { ccy } from '../bag/CCYModel';
import { friends } from '../friend/FriendModel';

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

  /** The answer to the role login, kept current by pushes. It also says what the player owns, and whom he has blocked. */
  get playerInfo() {
    return this.record;
  }
  set playerInfo(record) {
    const { moneyId, coinItemId, moneyGold, coinItemNum, blackList } = record;
    this.record = record;
    ccy().initCCY([moneyId, ...coinItemId], [moneyGold, ...coinItemNum]);
    friends().arr_blacklisId = blackList;
  }

  /** enters the game with the role that the account login gave */
  sendRoleActorLogin() {
    send(AccountRoleActorLoginPro, { playerId: this.playerInfo.playerId, isNewScene: false });
  }
  /** 1 and 2 ask for a person's name of that sex, 0 for a sect's */
  getRandomName(sex: number) {
    send(AccountGetRandomNamePro, { sex });
  }
  /** keeps one of the player's options on the server */
  onUpdateState(stateId: Checkbox, change: boolean) {
    send(PlayerUpdateStatePro, { stateId, change });
  }
}

export const player = modelOf(ModelEnum.PlayerInfoModel, PlayerInfoModel);
