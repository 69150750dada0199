import { Node, ref, tween } from '@engine';
import { effect, play } from '@kit';
import type { ShopItemConfig } from '../../config/rows';
import type { Reward } from '../../data/bag/goods';
import { playCoinFlyAnim } from '../../effect/Coin_fly_to_wallet';
import { coinTargetOf } from '../../effect/CoinTarget';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { CCYID, ItemType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { popIn } from '../../res/nodes';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/TsLayout';

/** height of a line of goods, and how many are seen at once */
const LINE = 160,
  LINES = 3;
/** seconds after which a cell follows the one before, and after which its coins fly */
const NEXT = 0.07,
  REST = 0.5,
  COINS = 20,
  POURED = [CCYID.DIAMONDS, CCYID.JADE];

/** What the player has just gained. */
export class RewardView extends UIView {
  isPassing = true;
  private light = ref(Node);
  private heading = ref(Node);
  private view = ref(Node);
  private goods = ref(TsLayout);
  private rewards: Reward[] = [];

  onOpen(below: UIID | 0, args?: { reward: Reward[] }) {
    if (!args) return;
    this.sound('main/get/effect_dress_open_one');
    play(this.light, effect('gift-light')).scale = 2.6;
    play(this.light, effect('gift-burst')).scale = 1.8;
    this.heading.scale = 0;
    tween(this.heading).to(0.3, { scale: 1 }, 'backOut').start();
    this.add(args.reward);
  }
  /** more has come before the player has closed it */
  onOpenAgain({ reward }: { reward: Reward[] }) {
    this.add(reward);
  }
  onClose() {
    EventMgr.raiseEvent(GameEvent.COLSE_LOTT_ANIM);
  }

  /** more of a good joins what has come of it before */
  private add(rewards: Reward[]) {
    const { length } = this.rewards,
      isNew = ({ base, count }: Reward) => {
        const same = this.rewards.find(other => other.base.id === base.id && isCounted(base));
        if (same) same.count += count;
        return !same;
      },
      more = rewards.filter(isNew).map(reward => ({ ...reward }));
    this.rewards.push(...more);
    this.goods.data = this.rewards;
    this.view.h = LINE * Math.min(LINES, Math.ceil(this.rewards.length / 5)) || 1;
    more.forEach((reward, i) => this.present(this.goods.node.children[length + i]!, reward, i));
  }
  private present(cell: Node, { base }: Reward, place: number) {
    popIn(cell, 0.15 + NEXT * place);
    if (POURED.includes(base?.id)) this.once(() => pour(cell, base), REST + NEXT * place);
  }
}

/** there may be more of it, and not another one */
const isCounted = ({ type }: ShopItemConfig) =>
  ![ItemType.Disciple, ItemType.Pet, ItemType.Treasure].includes(type);

function pour(cell: Node, { id, icon }: ShopItemConfig) {
  const purse = coinTargetOf(id);
  if (purse) playCoinFlyAnim(COINS, icon, cell, purse, 65);
}
