/*
 * Draws one battle pass level as a cell, with a free good, premium goods and one claim button for
 * both. Setting `data` redraws the cell from the entry and from the premium state of the pass
 * model. A claim goes to that model, and its answer calls `onTaken`, through which the owner of
 * the cell can refresh.
 */
import { Button, Label, Node, ref, Sprite } from '@engine';
import { Face } from '@kit';
import { SwitchManager } from '../../config/SwitchManager';
import { getReward, getRewards } from '../../data/bag/goods';
import { marchingOrder, type PassLevel } from '../../data/pay/MarchingOrderModel';
import { Phrase } from '../../names/enums';
import { ResKeeper } from '../../res/ResKeeper';
import { tell } from '../../screens/phrases';
import { GridItem, TsLayout } from '../../ui/widgets';

/** A level of the battle pass: one good for everybody, and more for who has the premium track. */
export class militaryOrderItem extends ResKeeper {
  /**
   * Read when the answer comes, so it may be set after `data`; without it a claim still goes out.
   */
  onTaken?: () => void;
  private badge = ref(Sprite);
  private level = ref(Label);
  private free = ref(GridItem);
  private freeLock = ref(Node);
  private premium = ref(TsLayout);
  private premiumLock = ref(Node);
  private freeGround = ref(Sprite);
  private premiumGround = ref(Sprite);
  private take = ref(Button);

  set data(entry: PassLevel) {
    // Done needs both tracks taken. A player who took the free good and lacks the premium track
    // keeps an enabled button.
    const { row, isReached } = entry,
      { isPremium } = marchingOrder(),
      isDone = entry.free && entry.premium;
    this.level.text = `${row.level}级`;
    this.badge.gray = !isReached;
    this.showGround(this.freeGround, 'xjl_ptdb', isReached);
    this.showGround(this.premiumGround, 'xjl_zzdb', isReached);
    this.free.isShowShade = entry.free;
    this.free.data = getReward(row.reward1_ids, row.reward1_nums);
    this.freeLock.active = !isReached;
    this.premium.renderEvent = (cell, good) => {
      const item = cell.get(GridItem)!;
      item.isShowShade = entry.premium;
      item.data = good;
    };
    this.premiumGround.node.opacity = SwitchManager.isPay ? 255 : 0;
    this.premium.data = getRewards(row.reward2_ids, row.reward2_nums);
    // This lock follows the purchase of the premium track and the free lock follows the level, so
    // a level not yet reached can show an open premium side.
    this.premiumLock.active = !isPremium;
    this.take.enabled = isReached && !isDone;
    this.take.node.get(Face)!.value = {
      text: isDone ? '已领取' : isReached && entry.free ? '继续领取' : '领取',
      gray: !isReached || isDone,
      dot: marchingOrder().canTake(entry),
    };
    this.take.onTap = () => {
      // When the level is reached but nothing can be taken, the tap explains that the pass is not
      // bought. The request carries the level alone, not a track.
      if (marchingOrder().canTake(entry))
        marchingOrder()
          .ReceiveBattlePass(row.level)
          ?.answered(() => this.onTaken?.(), this);
      else tell(Phrase.PassNotBought);
    };
  }
  private showGround(ground: Sprite, name: string, isReached: boolean) {
    // Levels not yet reached use the picture whose name ends in 2, such as `xjl_ptdb2`.
    this.setCommonSprite(ground, name + (isReached ? '' : '2'), 'Pay', 'marchingOrder/');
  }
}
