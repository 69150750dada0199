/*
 * Lists the notices that the chat model holds, and redraws them whenever the panel is enabled or a
 * notice of the system channel arrives.
 */
import { List, ref, RichText } from '@engine';
import { chat } from '../../data/chat/ChitchatModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ChatInterfaceType } from '../../names/enums';
import { Panel } from '../../ui/Panel';

/** What the system tells of others. */
export class ItIsSaidViewUI extends Panel {
  private list = ref(List);

  onLoad() {
    this.list.onCell = (row, i) => (row.below(RichText)!.text = chat().NoticeArr[i]!.content);
  }
  onEnable() {
    EventMgr.addEventListener(
      GameEvent.RECEIVE_NOTICE,
      (_, { channel }) => channel === ChatInterfaceType.system && this.refresh(),
      this,
    );
    this.refresh();
  }
  private refresh() {
    // The count goes first, so that the scroll reaches the row that was just added.
    this.list.count = chat().NoticeArr.length;
    this.list.scrollTo(Infinity);
  }
}
