/*
 * Fills the panel with a row for each entry of the title table, held or not, and sums the bonuses
 * of those that have at least one holder.
 */
import { Label, ref } from '@engine';
import { Each } from '@kit';
import { ConfigManager } from '../../config/ConfigManager';
import { beauties } from '../../data/hongyan/HongYanModel';
import { ResKeeper } from '../../res/ResKeeper';
import { beautyRankItem } from './beautyRankItem';

/** All titles with those who hold them, and what they are worth together. */
export class BeautyTitleUI extends ResKeeper {
  private total = ref(Label);
  private titles = ref(Each);

  setInfo() {
    const rows = ConfigManager.getConfig('PartnerPositionConfig')!,
      held = rows.filter(({ id }) => beauties().getPartnerPosList(id).length);
    // add_rate counts tenths of a percent: held titles of 15 and 20 make 35 and show as +3.5%. A
    // title counts once, however many beauties hold it.
    this.total.text = `+${held.reduce((sum, { add_rate }) => sum + add_rate, 0) / 10}%`;
    this.titles.onChild = (row, idx) => (row.get(beautyRankItem)!.data = { config: rows[idx]!, idx });
    this.titles.count = rows.length;
  }
}
