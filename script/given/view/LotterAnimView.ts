import { Node, ref } from '@engine';
import { effect, play } from '@kit';
import { lottery } from '../../data/lottery/LotteryModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';

/** the pool that is drawn from ten times at once */
const TEN_DRAWS = 4;

/** Lights gather, the vault is drawn from, and the screen goes when the player has seen his prizes. */
export class LotterAnimView extends UIView {
  holds = true;
  private anim1 = ref(Node);
  private anim2 = ref(Node);

  onOpen(below: UIID | 0, args?: { type: number }) {
    if (!args) return;
    const { type } = args,
      isTen = type === TEN_DRAWS;
    EventMgr.addEventListener(GameEvent.COLSE_LOTT_ANIM, this.leave, this);
    play(this.anim1, effect('circle'));
    this.anim1.active = !isTen;
    play(this.anim2, effect(isTen ? 'summon-ten' : 'summon-one'), () => {
      this.anim1.active = true;
      lottery().onGodLotteryItems(type)?.answered(this.onDrawn, this);
    });
  }
  /** the pop-up of rewards shows what it was */
  private onDrawn() {
    this.holds = false;
    lottery().onGetGodLotteryInfo();
  }
}
