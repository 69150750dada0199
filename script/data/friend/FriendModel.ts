import { modelOf } from '../../common/ModelMgr';
import { ModelEnum } from '../../misc/ConfigModel';

/** Whom the player knows, and whom he does not want to hear. */
export class FriendModel {
  /** ids of the players whom he has blocked */
  arr_blacklisId: number[] = [];

  PlayerIsOnTheBlacklist(id: number) {
    return this.arr_blacklisId.includes(id);
  }
}

export const friends = modelOf(ModelEnum.FriendModel, FriendModel);
