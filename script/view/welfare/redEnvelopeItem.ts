/*
 * Shows one red envelope, which opens at a player level. The setter derives from level and record
 * whether it is reached and ready, and gives the button a tap that matches. After a successful
 * request the owner of the row is told through `onTaken`, as the row does not redraw itself.
 */
import { Button, Label, Node, ref, Sprite } from '@engine';
import { Face } from '@kit';
import type { ActivitiesContentConfig } from '../../config/rows';
import { activityTemplate } from '../../data/activity/ActivityTemplateModel';
import { player } from '../../data/player/PlayerInfoModel';
import { Phrase } from '../../names/enums';
import { ResKeeper } from '../../res/ResKeeper';
import { tell } from '../../screens/phrases';
import { TipsMgr } from '../../screens/TipsMgr';
import { claimFace } from './claimFace';

export class redEnvelopeItem extends ResKeeper {
  onTaken?: () => void;
  private lb_level = ref(Label);
  private lb_coin = ref(Label);
  private envelope = ref(Sprite);
  private anim = ref(Node);
  private take = ref(Button);

  set data({ config, isTaken }: { config: ActivitiesContentConfig; isTaken: boolean }) {
    const { id, remark, process, condition_num } = config,
      isReached = player().playerInfo.playerLevel >= Number(condition_num),
      isReady = isReached && !isTaken;
    this.lb_level.text = remark;
    this.lb_coin.text = `${process}元`;
    this.envelope.gray = isTaken;
    this.anim.active = isReached;
    this.take.node.get(Face)!.value = claimFace(isTaken, isReady);
    this.take.onTap = () => {
      if (isTaken) TipsMgr.showTips('已领取');
      else if (isReached)
        activityTemplate()
          .onReceiveActivityRedPack(id)
          ?.answered(() => this.onTaken?.(), this);
      else tell(Phrase.EnvelopeLocked, condition_num);
    };
  }
}
