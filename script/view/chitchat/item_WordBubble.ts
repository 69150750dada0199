/*
 * Fills one chat cell from a ChatLine: setting data writes avatar, name, time, title, bubble and
 * words in one pass, with title and bubble looked up in the decoration config. A tap on a link in
 * the words goes to showShared along with the line it came from. Setting data again replaces what
 * the former line showed.
 */
import { Label, ref, RichText, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { ChatLine } from '../../data/chat/ChatLine';
import { richWords } from '../../data/chat/words';
import { pictureOfLook } from '../../data/player/decorations';
import { player } from '../../data/player/PlayerInfoModel';
import { ResKeeper } from '../../res/ResKeeper';
import { playerAvatar } from '../../ui/widgets';
import { parseTimeToYMDHMS } from '../../utils/moments';
import { showShared } from './chitClickEvent';

const GOLD = '#a8690c',
  BLUE = '#2a5fa8',
  two = (value: number) => String(value).padStart(2, '0');
/** [03-03 21:05] */
function timeText(seconds: number) {
  const { month, day, hour, min } = parseTimeToYMDHMS(seconds);
  return `[${two(month)}-${two(day)} ${two(hour)}:${two(min)}]`;
}

/** What a player has said, in his bubble. */
export class item_WordBubble extends ResKeeper {
  private avatar = ref(playerAvatar);
  private playerName = ref(Label);
  private time = ref(Label);
  private title = ref(Sprite);
  private bubble = ref(Sprite);
  private words = ref(RichText);

  set data(line: ChatLine) {
    const author = line.worldPlayer!,
      isOwn = author.id === player().playerInfo.playerId,
      title = ConfigHelper.getDecorationConfig(author.titleId),
      bubble = ConfigHelper.getDecorationConfig(line.bubbleId);
    this.avatar.value = author;
    this.avatar.onStopCilck(!isOwn);
    this.playerName.text = author.name;
    // The player's own name is gold whatever his vipLevel; another's is gold only above 0.
    this.playerName.accent = isOwn || author.vipLevel > 0 ? GOLD : BLUE;
    this.time.text = timeText(line.time);
    // Without a title config the node is hidden, so the title of a former line can't remain.
    this.title.node.active = !!title;
    if (title) this.setSprite(pictureOfLook(title), this.title);
    // drawn by the page, so that it fits every text
    this.setCommonSprite(this.bubble, bubble?.image ?? '4001', 'Chat', 'chatBubble/');
    this.words.text = richWords(line.content);
    // The handler keeps this very line, because the id of a link is looked up in the line's own
    // itemInfo.
    this.words.onLink = (kind, id) => showShared(line, kind, id);
  }
}
