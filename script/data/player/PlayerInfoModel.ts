import { modelOf } from '../../common/ModelMgr';
import { ModelEnum } from '../../misc/ConfigModel';
import { AccountRoleActorLoginOkPro } from '../../proto/account';

/** Everything that the game knows about its own player. */
export class PlayerInfoModel {
  /** the answer to the role login, kept current by pushes */
  playerInfo = new AccountRoleActorLoginOkPro();

  /** coins a second, with what the children earn */
  mineIncome = 0;
  childrenIncome = 0;
  rechargeNum = 0;
  /** real money; 0 or less: never paid */
  realRechargeNum = 0;
  prestigeNum = 0;
}

export const player = modelOf(ModelEnum.PlayerInfoModel, PlayerInfoModel);
