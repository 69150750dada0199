/*
 * Posts a line about one disciple to the world or to the union. Opening keeps the id, and a tap on
 * either button builds the words from it and sends them, provided that the chat may be opened, the
 * player has a union if one is needed, and the disciple wasn't the last one shared in that
 * channel. The view closes without waiting for the server's answer.
 */
import { Button, ref } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { chat } from '../../data/chat/ChitchatModel';
import { player } from '../../data/player/PlayerInfoModel';
import { ChatInterfaceType, MessageType, Phrase } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { interfaceWhetherCanOpen } from '../../screens/gate';
import { tell } from '../../screens/phrases';
import { UIView } from '../../screens/UIView';
import { getColor } from '../../utils/names';

/** Shows one of the player's disciples to the world, or to his union. */
export class ShareChitView extends UIView {
  private world = ref(Button);
  private union = ref(Button);
  private id = 0;

  init() {
    this.world.onTap = () => this.shareItem(ChatInterfaceType.World);
    this.union.onTap = () => this.shareItem(ChatInterfaceType.Sociaty);
  }
  onOpen(below: UIID | 0, args?: { id: number }) {
    this.id = args?.id ?? 0;
  }
  /** others' games read these words: their form is fixed, blanks and all */
  private get words() {
    const quality = ConfigHelper.getEmployeeConfig(this.id)?.quality_level;
    // For id 12 the marker comes out as #{12}. Without a config row the colour of quality 1 is
    // used.
    return `我分享了武将<color = ${getColor(quality ?? 1)}>#{${this.id}}</c>,点击查看`;
  }
  private shareItem(channel: ChatInterfaceType) {
    const isWorld = channel === ChatInterfaceType.World,
      last = isWorld ? 'shareWorldItemId' : 'shareSociatyItemId';
    if (!interfaceWhetherCanOpen(UIID.UIChitchat)) return;
    if (!isWorld && player().playerInfo.consortiaId <= 0) return tell(Phrase.NoUnionChat);
    // The last id is kept for each channel, so the same disciple can go to the world and then to
    // the union. It is only read here, not set.
    if (chat()[last] === this.id) return tell(Phrase.SaidBefore);
    chat().postMessage(this.words, channel, MessageType.Share);
    this.close();
  }
}
