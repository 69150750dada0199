/*
 * Shows one blessing with the avatar and name of its sender. Blessings uses the same few items
 * again and again, so show() overwrites everything.
 */
import { escape, ref, RichText } from '@engine';
import type { PlayerInfoVo } from '../../data/player/PlayerInfoVo';
import { ResKeeper } from '../../res/ResKeeper';
import { playerAvatar } from '../../ui/widgets';

/** A blessing on its way across the hall. */
export class ItemMessage extends ResKeeper {
  private avatar = ref(playerAvatar);
  private rt_message = ref(RichText);

  show(who: PlayerInfoVo, words: string) {
    this.avatar.value = who;
    // Name and words are escaped, or angle brackets in them would be read as formatting.
    this.rt_message.text = `<color=#FFCC00>${escape(who.name)}：</c><color=#FFFFFF>${escape(words)}</color>`;
  }
}
