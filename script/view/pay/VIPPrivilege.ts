/*
 * Shows the privileges of one VIP level and lets the player leaf through the others. The arrows
 * call show again with the neighbouring level, so the taps themselves carry the current level and
 * no field keeps it.
 */
import { Button, Label, ref, RichText } from '@engine';
import { vipRow } from '../../data/pay/VipPayModel';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';

/** What each VIP level allows, from level to level. */
export class VIPPrivilege extends UIView {
  private level = ref(Label);
  private privileges = ref(RichText);
  private left = ref(Button);
  private right = ref(Button);

  onOpen(below: UIID | 0, levels?: { vipLevelNow: number; maxLevel: number }) {
    if (levels) this.show(levels.vipLevelNow, levels.maxLevel);
  }
  private show(level: number, highest: number) {
    this.level.text = `VIP${level}`;
    this.privileges.text = vipRow(level)!.miaoshu;
    // The arrows vanish at 0 and at highest, which keeps vipRow within the levels the caller
    // allowed.
    this.left.node.active = level > 0;
    this.right.node.active = level < highest;
    this.left.onTap = () => this.show(level - 1, highest);
    this.right.onTap = () => this.show(level + 1, highest);
  }
}
