import { ConfigManager } from '../../config/ConfigManager';
import type { LevelRewardConfig } from '../../config/rows';
import { redDotType } from '../../names/enums';
import { receive, send } from '../../network/talk';
import {
  PlayerGetPlayerLevelRewardListOkPro,
  PlayerGetPlayerLevelRewardListPro,
  PlayerReceivePlayerLevelRewardPro,
} from '../../proto/player';
import { TradeBuyPlayerLevelItemPro } from '../../proto/trade';
import { recordsIn } from '../../utils/columns';
import { modelOf } from '../modelOf';
import { player } from '../player/PlayerInfoModel';
import { RedDotControl } from '../redDot/RedDotControl';

export interface LevelPack {
  level: number;
  data: LevelRewardConfig;
  // taken: by everybody, and for the month card
  receive1: boolean;
  receive2: boolean;
  /** epoch seconds until which its offers are sold */
  endTimes: number;
  /** the offers that he has bought, joined by "|" */
  shopIds: string;
}

/** A pack for every few levels: free goods, more for the month card, and offers for a while. */
export class LevelPackModel {
  levelRewardList: LevelPack[] = [];
  isMonthlyCard = false;
  /** the offer that he has asked for last */
  shopId = 0;

  constructor() {
    receive(PlayerGetPlayerLevelRewardListOkPro, this.onGetPlayerLevelRewardList, this);
  }
  GetPlayerLevelRewardList() {
    return send(PlayerGetPlayerLevelRewardListPro);
  }
  onGetPlayerLevelRewardList(list: PlayerGetPlayerLevelRewardListOkPro) {
    this.isMonthlyCard = list.monthlyCard;
    this.levelRewardList = recordsIn(list, 'level receive1 receive2 endTimes shopIds').map(pack => ({
      ...pack,
      data: this.getLevelRewardData(pack.level)!,
    }));
    const isWaiting = this.levelRewardList.some(pack => this.isOpen(pack));
    RedDotControl.interest.opeRedDot(redDotType.LevelGift, isWaiting);
  }
  getLevelRewardData(level: number) {
    return ConfigManager.getConfig('LevelRewardConfig')!.findLast(row => row.level === level);
  }

  isReached({ level }: LevelPack) {
    return player().playerInfo.playerLevel >= level;
  }
  /** there is something to take */
  isOpen(pack: LevelPack) {
    return this.isReached(pack) && (!pack.receive1 || (this.isMonthlyCard && !pack.receive2));
  }
  /** the place of the first pack that can be taken or is still to come */
  onGetLevel() {
    const place = this.levelRewardList.findIndex(pack => !this.isReached(pack) || this.isOpen(pack));
    return place < 0 ? undefined : place;
  }

  onReceive(level: number) {
    return send(PlayerReceivePlayerLevelRewardPro, { level })?.answered(this.GetPlayerLevelRewardList, this);
  }
  onBuyPlayerLevelItem(level: number, shopId: number) {
    this.shopId = shopId;
    return send(TradeBuyPlayerLevelItemPro, { level, shopId });
  }
}

export const levelPacks = modelOf(LevelPackModel);
