/*
 * Lists the timed packs that TimedPacks hands over, sorted by creation time.
 */
import { List, ref } from '@engine';
import type { ChancePack } from '../../data/pay/ChanceGiftBagModel';
import { TimedPacks } from './TimedPacks';
import { TimeGiftListItem } from './TimeGiftListItem';

/** All packs that are offered for a while, the newest first. */
export class TimerGift extends TimedPacks {
  private list = ref(List);

  protected show(packs: ChancePack[]) {
    const newest = packs.toSorted((one, other) => other.createTimes - one.createTimes);
    // When a pack's time runs out the list is requested again; the row does not remove itself.
    this.list.onCell = (row, i) => row.get(TimeGiftListItem)!.setInfo(newest[i]!, () => this.ask());
    this.list.count = newest.length;
  }
}
