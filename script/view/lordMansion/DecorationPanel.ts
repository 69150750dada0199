/*
 * Shows one decoration in detail and acts on it. Setting data keeps the row for a later tap and
 * fills in the texts, the cost, the time left and the button. A tap hands that row to useLook, and
 * its answer calls onChanged; the countdown calls the same function at its end, so the owner
 * refreshes from one place.
 */
import { Button, Countdown, Label, Node, ref, Sprite } from '@engine';
import { Face } from '@kit';
import type { DecorationConfig } from '../../config/rows';
import { getGood, pictureOf } from '../../data/bag/goods';
import { BUBBLE, daysOf, endOf, isOwned, isWorn, useLook } from '../../data/player/decorations';
import { player } from '../../data/player/PlayerInfoModel';
import { setCostColor } from '../../res/nodes';
import { ResKeeper } from '../../res/ResKeeper';
import { getFormatBySecond2 } from '../../utils/durations';

/** What a decoration does, how one comes by it, and the button that activates it or puts it on. */
export class DecorationPanel extends ResKeeper {
  private theName = ref(Label);
  private addition = ref(Label);
  private channel = ref(Label);
  private cost = ref(Node);
  private icon = ref(Sprite);
  private num = ref(Label);
  /** what is left of one that ends */
  private rest = ref(Countdown);
  private activateButton = ref(Face);
  private cdai = ref(Node);
  /**
   * The owner replaces this, and may do so after onLoad, since the countdown looks it up only when
   * it ends.
   */
  onChanged = () => {};
  private cfg?: DecorationConfig;

  onLoad() {
    this.activateButton.node.get(Button)!.onTap = () => this.onCilck();
    this.rest.format = getFormatBySecond2;
    this.rest.onEnd = () => this.onChanged();
  }
  set data({ cfg }: { cfg: DecorationConfig }) {
    this.cfg = cfg;
    // A bubble is free when its amount is 0, any other kind when it names no item. An amount of -1
    // makes it neither free nor paid, so no cost is shown.
    const { active_item, active_item_num, type } = cfg,
      isFree = type - 1 === BUBBLE ? !active_item_num : !active_item,
      isPaid = !isFree && active_item_num !== -1,
      owned = getGood(active_item);
    this.theName.text = cfg.name;
    this.addition.text = cfg.description + (cfg.duration >= 0 ? `，可用${daysOf(cfg)}天` : '');
    this.channel.text = cfg.desc;
    this.cost.active = isPaid && !isOwned(cfg);
    if (isPaid) this.icon.frame = pictureOf(active_item);
    this.num.text = `${owned}/${active_item_num}`;
    setCostColor(this.num.node, owned >= active_item_num);
    this.rest.node.active = endOf(cfg) > 0;
    // endOf counts in seconds, the countdown in milliseconds.
    this.rest.until = endOf(cfg) * 1000;
    this.activateButton.value = {
      text: isOwned(cfg) ? '使用' : '激活',
      dot: player().onIsActivation(cfg.id),
    };
    this.activateButton.node.active = !isWorn(cfg);
    this.cdai.active = isWorn(cfg);
  }

  onCilck() {
    // Needs data to have been set. Where useLook returns nothing, there is no answer to wait for
    // and onChanged is not called.
    useLook(this.cfg!)?.answered(this.onChanged, this);
  }
}
