import { Button, ref, Sprite } from '@engine';
import { ConfigManager } from '../../config/ConfigManager';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import type { UIID } from '../../names/UIID';
import { UIShowTypes, UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/widgets';

/** Faces and signs to choose from, one after the other. */
export class emojiSelect extends UIView {
  showType = UIShowTypes.UIAddition;
  private emojis = ref(TsLayout);

  onOpen(below: UIID | 0) {
    this.emojis.renderEvent = (cell, _, index) => {
      this.setCommonSprite(cell.get(Sprite)!, `emoji_${index + 1}`, 'Chat', 'emoji/');
      cell.get(Button)!.onTap = () => EventMgr.raiseEvent(GameEvent.EMOJI_SELES, String(index + 1));
    };
    this.emojis.data = ConfigManager.getConfig('EmojiConfig') ?? [];
  }
}
