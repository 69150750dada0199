/*
 * Celebrates an accepted proposal with both heads, the income, the other family, the date and the
 * rewards. Everything is drawn once in onOpen from the application and from the player's own
 * child, found by its id.
 */
import { Label, Node, ref, RichText } from '@engine';
import { effect, play } from '@kit';
import { getRewards } from '../../data/bag/goods';
import { type Application, suitorOf } from '../../data/offspring/matches';
import { offspring, refOf } from '../../data/offspring/OffspringModel';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/widgets';
import { secToYMD } from '../../utils/moments';
import { incomeText } from '../offspring/texts';
import { ChildrenItem } from './ChildHead';

/** A couple has married. */
export class WeddingBookView extends UIView {
  /** the couple is seen first, then what it brings */
  holds = true;
  private light = ref(Node);
  private own = ref(ChildrenItem);
  private other = ref(ChildrenItem);
  private income = ref(RichText);
  private family = ref(Label);
  private date = ref(Label);
  private rewards = ref(TsLayout);

  onOpen(below: UIID | 0, { applyData }: { applyData: Application }) {
    // applyData.id is the player's own child, while suitorOf gives the other one. If the model
    // doesn't know the child, the view leaves before anything is drawn.
    const child = offspring().allChildrenMap.get(applyData.id);
    if (!child) return this.leave();
    this.own.data = refOf(child);
    this.other.data = suitorOf(applyData);
    this.income.text = incomeText(child.data.income, '联姻赚速：');
    this.family.text = `世交：${applyData.playerName}`;
    this.date.text = secToYMD();
    // Ids and amounts are two lists of the child's config, handed over together.
    this.rewards.data = getRewards(child.config.item_ids, child.config.item_nums);
    play(this.light, effect('gift-burst'));
  }
}
