/*
 * Claims the gift when `take` is tapped: a player already above level 0 just closes the screen,
 * others send the request and close once it is answered.
 */
import { player } from '../../data/player/PlayerInfoModel';
import { send } from '../../network/talk';
import { PlayerVipExpFirstLoginPro } from '../../proto/player';
import { UIView } from '../../screens/UIView';

/** The first VIP level is a gift. */
export class VIPGet extends UIView {
  init() {
    this.taps({ take: () => this.getVipReward() });
  }
  private getVipReward() {
    if (player().playerInfo.playerVipLevel > 0) this.close();
    else send(PlayerVipExpFirstLoginPro)?.answered(() => this.close(), this);
  }
}
