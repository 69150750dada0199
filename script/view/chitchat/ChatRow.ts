import { Component, ref } from '@engine';
import type { ChatLine } from '../../data/chat/ChatLine';
import { player } from '../../data/player/PlayerInfoModel';
import { item_WordBubble } from './item_WordBubble';

/** A line of the chat: the player's own words stand at the right. */
export class ChatRow extends Component {
  private mine = ref(item_WordBubble);
  private theirs = ref(item_WordBubble);

  set data(line: ChatLine) {
    const isOwn = line.worldPlayer?.id === player().playerInfo.playerId;
    this.mine.node.active = isOwn;
    this.theirs.node.active = !isOwn;
    (isOwn ? this.mine : this.theirs).data = line;
  }
}
