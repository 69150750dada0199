import { Button, Node, ref } from '@engine';
import { FigureCard } from '@kit';
import type { LotteryWish } from '../../config/rows';
import { employeeLottery } from '../../data/employeeLottery/EmployeeLotteryModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ResKeeper } from '../../res/ResKeeper';
import { figureOf } from './figure';

/** Somebody whom the player may wish for. */
export class WishListItem extends ResKeeper {
  private lp_item = ref(FigureCard);
  private sp_xz = ref(Node);
  private sp_gou = ref(Node);

  set data(wish: LotteryWish) {
    this.lp_item.value = figureOf(wish.item_id);
    this.sp_gou.active = wish.id === employeeLottery().employeeLotteryInfo?.wishId;
    this.lp_item.node.get(Button)!.onTap = () => EventMgr.raiseEvent(GameEvent.CLICK_WISH, wish);
  }
  onShowXz(isSelected: boolean) {
    this.sp_xz.active = isSelected;
  }
}
