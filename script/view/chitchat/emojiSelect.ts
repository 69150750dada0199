import { Button, ref, Sprite } from '@engine';
import { ConfigManager } from '../../config/ConfigManager';
import type { UIID } from '../../names/UIID';
import { UIShowTypes, UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/widgets';

/** Faces and signs to choose from, one after the other. */
export class emojiSelect extends UIView {
  showType = UIShowTypes.UIAddition;
  private emojis = ref(TsLayout);

  /** `choose` hears the id of each */
  onOpen(below: UIID | 0, choose: (id: number) => void) {
    this.emojis.renderEvent = (cell, _, index) => {
      this.setCommonSprite(cell.get(Sprite)!, `emoji_${index + 1}`, 'Chat', 'emoji/');
      cell.get(Button)!.onTap = () => choose(index + 1);
    };
    this.emojis.data = ConfigManager.getConfig('EmojiConfig') ?? [];
  }
}
