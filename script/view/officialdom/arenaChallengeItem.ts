/*
 * Draws one holder of a post in a row and decides what the player may do with him. The data setter
 * compares the holder's stage and rank with the player's own from officialdom, which picks the
 * button, its look and the background. The setter writes every part it shows, so a row can be
 * given another holder. The tap itself is handed in through onChallenge.
 */
import { Button, Label, Node, ref, Sprite } from '@engine';
import { Face } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { officialdom } from '../../data/officialdom/OfficialdomModel';
import { player } from '../../data/player/PlayerInfoModel';
import type { PlayerInfoVo } from '../../data/player/PlayerInfoVo';
import { AppConst } from '../../names/AppConst';
import { vipFrame } from '../../names/looks';
import { ResKeeper } from '../../res/ResKeeper';

export interface Holder {
  who: PlayerInfoVo;
  /** salary a minute */
  income: number;
  rank: number;
  stage: number;
}
/** the frame of VIP 8 is worn from VIP 6 on here */
const frameOf = (vip: number) => vipFrame(vip === 6 || vip === 7 ? 8 : vip);

/** Somebody who holds a post: he can be challenged, or swept if he stands below the player. */
export class arenaChallengeItem extends ResKeeper {
  private headIcon = ref(Sprite);
  private headFrame = ref(Sprite);
  private theName = ref(Label);
  private salaryOutput = ref(Label);
  private lbPlayerFigh = ref(Label);
  private lab_vip = ref(Label);
  private oneself = ref(Node);
  private challenge = ref(Node);
  private tz = ref(Button);

  set onChallenge(onTap: () => void) {
    this.tz.onTap = onTap;
  }
  set data({ who, income, rank, stage }: Holder) {
    // Until the server has told the player's place he counts as unranked on the first post, and
    // nobody is below him.
    const own = officialdom().contendListInfo ?? { stage: 1, rank: -1 },
      isMyself = who.id === player().playerInfo.playerId,
      isBelow = stage === own.stage && own.rank !== -1 && rank > own.rank,
      head = ConfigHelper.getDecorationConfig(who.headId)?.image;
    this.node.get(Sprite)!.frame = isMyself ? 'row:own' : 'row:plain';
    // On a post lower than the player's own both parts are hidden, so its holders can only be
    // looked at.
    this.oneself.active = stage >= own.stage && isMyself;
    this.challenge.active = stage >= own.stage && !isMyself;
    this.tz.node.get(Face)!.value = { text: isBelow ? '扫荡' : '挑战', look: isBelow ? 'jade' : 'red' };
    this.setCommonSprite(this.headFrame, frameOf(who.vipLevel), 'Pay', 'vipPay/');
    this.setSprite(AppConst.headIcon + head, this.headIcon);
    this.theName.text = `第${rank}名/${who.name}`;
    // The income is for a minute: 2 is shown as 120 an hour.
    this.salaryOutput.text = `俸禄产出: ${60 * income}/小时`;
    this.lbPlayerFigh.text = `战力: ${who.combat}`;
    this.lab_vip.text = `VIP${who.vipLevel}`;
  }
}
