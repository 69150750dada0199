/*
 * Shows one wish as a card with two marks: sp_gou follows the wish chosen in the model and is set
 * along with data, while sp_xz is the caller's to set through onShowXz.
 */
import { Node, ref } from '@engine';
import { FigureCard } from '@kit';
import type { LotteryWish } from '../../config/rows';
import { employeeLottery } from '../../data/employeeLottery/EmployeeLotteryModel';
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
  }
  onShowXz(isSelected: boolean) {
    this.sp_xz.active = isSelected;
  }
}
