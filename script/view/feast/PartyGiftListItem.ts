/*
 * Fills one row with a gift's name, picture, cost and rewards, and lets its button join the host's
 * feast with that gift. setInfo replaces the tap handler too, so a row that is filled again acts
 * for its latest host and gift.
 */
import { Button, Label, ref, Sprite } from '@engine';
import type { PartyGiftConfig } from '../../config/rows';
import { feasts } from '../../data/activity/FeastModel';
import { getRewards, pictureOf } from '../../data/bag/goods';
import { ResKeeper } from '../../res/ResKeeper';
import { hasGood } from '../../screens/cost';
import { TsLayout } from '../../ui/TsLayout';

const COLOURS = ['#30FF00', '#FF00F6', '#FFA200'];

/** A gift with which a guest may come, and what he gets for it. */
export class PartyGiftListItem extends ResKeeper {
  private lb_name = ref(Label);
  private gift = ref(Sprite);
  private sp_icon = ref(Sprite);
  private lb_cost = ref(Label);
  private layout_items = ref(TsLayout);
  private btn_go = ref(Button);

  setInfo(host: number, gift: PartyGiftConfig) {
    this.lb_name.text = gift.name;
    // Ids count from 1: gift 2 takes COLOURS[1], and an id beyond 3 falls back to the last colour.
    this.lb_name.accent = COLOURS[gift.id - 1] ?? COLOURS.at(-1)!;
    this.gift.frame = `icon:${gift.name}`;
    this.sp_icon.frame = pictureOf(gift.cost_ids);
    this.lb_cost.text = `${gift.cost_nums}`;
    this.layout_items.data = getRewards(gift.get_ids, gift.get_nums);
    // The cost is checked at the tap, not when the row is drawn.
    this.btn_go.onTap = () =>
      hasGood(Number(gift.cost_ids), gift.cost_nums) && feasts().joinParty(host, gift.id);
  }
}
