/*
 * Fills a row with its number, counted from one, and its prizes; a prize of one is copied with
 * count 0, so the caller's own objects keep their counts.
 */
import { Label, ref } from '@engine';
import type { Prize } from '../../data/employeeLottery/EmployeeLotteryModel';
import { ResKeeper } from '../../res/ResKeeper';
import { TsLayout } from '../../ui/widgets';

/** Ten of many draws. */
export class LotteryRewardItem extends ResKeeper {
  private frequency = ref(Label);
  private lyReward = ref(TsLayout);

  setdata(prizes: Prize[], rowIndex: number) {
    this.frequency.text = `第 ${rowIndex + 1} 次`;
    // a single one needs no number
    this.lyReward.data = prizes.map(prize => (prize.count > 1 ? prize : { ...prize, count: 0 }));
  }
}
