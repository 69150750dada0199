/*
 * Shows the lines of one channel and sends the player's own. Enabling the panel empties the field,
 * starts listening and draws what the chat model already holds; refresh comes later, from outside,
 * once the server has sent the record. A redraw leaves the list in place for someone who reads
 * further up, unless a new last line has come. One counter serves two ends: the length of the
 * draft, or, while the field is empty, the free messages.
 */
import { Button, EditBox, Label, List, Node, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getGood, pictureOf } from '../../data/bag/goods';
import { chat } from '../../data/chat/ChitchatModel';
import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { CCYID, ChatInterfaceType, Phrase, Tunable } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { goPayView } from '../../screens/cost';
import { tell } from '../../screens/phrases';
import { uiManager } from '../../screens/UIManager';
import { Panel } from '../../ui/Panel';
import { ChatRow } from './ChatRow';

const LONGEST = 30,
  /** lines that are in view; the others are announced */
  IN_VIEW = 7,
  GREEN = '#aede29',
  RED = '#ff0000',
  SCROLL = 0.2;

/** What is said in one channel, and the field for the player's own words. */
export class WorldViewUI extends Panel {
  /**
   * Decides which lines are read, whether speech has a price and where words are posted. A page
   * for the union needs it set from outside.
   */
  showType = ChatInterfaceType.World;
  private list = ref(List);
  private earlier = ref(Button);
  private earlierCount = ref(Label);
  private latest = ref(Button);
  private counter = ref(Label);
  private cost = ref(Node);
  private costIcon = ref(Sprite);
  private costNum = ref(Label);
  private input = ref(EditBox);
  private emoji = ref(Button);
  private send = ref(Button);
  /** the last line on show */
  private newest?: string;

  onLoad() {
    this.list.onCell = (row, i) => (row.get(ChatRow)!.data = this.lines[i]!);
    this.list.node.on('rows', this.onScrolled, this);
    this.earlier.onTap = () => this.list.scrollTo(0, SCROLL);
    this.latest.onTap = () => this.list.scrollTo(Infinity, SCROLL);
    this.emoji.onTap = () => uiManager.open(UIID.UIEmoji, id => this.onEmoji(id));
    this.send.onTap = this.input.onSend = () => this.click_can();
    this.input.onChange = () => this.onWordNum();
    this.earlier.node.active = false;
  }
  /** only the channel on show listens */
  onEnable() {
    this.input.text = '';
    // With the last line forgotten, the first line drawn counts as new, so the list opens at its
    // end.
    this.newest = undefined;
    EventMgr.addEventListener(GameEvent.RECEIVE_NOTICE, this.RefreshChat, this);
    this.RefreshChat();
    // what was said before is still to come
    if (!this.lines.length) this.list.forget();
  }

  /** the server has told what was said before */
  refresh() {
    // Refused words return only to an empty field. While there is a draft, takeBack isn't even
    // called.
    this.input.text ||= chat().takeBack(this.showType) ?? '';
    // Of 10 lines, 3 lie above the view and are announced; with 7 or fewer the button stays
    // hidden.
    const more = this.lines.length - IN_VIEW;
    this.earlier.node.active = more > 0;
    this.earlierCount.text = `${more}条新消息`;
    this.RefreshChat();
  }
  private get isWorld() {
    return this.showType === ChatInterfaceType.World;
  }
  private get lines() {
    return this.isWorld ? chat().WorldArr : chat().SociatyArr;
  }
  /** Whoever reads what was said before goes on reading, until somebody speaks. */
  private RefreshChat() {
    // The last line is known by time, speaker and words, not by the number of lines, so a record
    // that comes twice doesn't pull a reader down. isAbove must be read before the count changes
    // below, because it asks about the rows drawn so far.
    const last = this.lines.at(-1),
      newest = last && `${last.time} ${last.worldPlayer!.id} ${last.content}`,
      isReading = this.isAbove && newest === this.newest;
    this.newest = newest;
    this.list.count = this.lines.length;
    if (isReading) this.onScrolled();
    else this.list.scrollTo(Infinity);
    this.RefreshChatNum();
  }
  /** the last line is out of sight */
  private get isAbove() {
    const { count } = this.list;
    // A row out of sight has no cell, so a missing last cell means the player has scrolled up. An
    // empty list is never above its end.
    return count > 0 && !this.list.cellAt(count - 1);
  }
  private onScrolled() {
    this.latest.node.active = this.isAbove;
    // Once the first line has been seen the announcement goes, and only refresh brings it back.
    if (this.list.cellAt(0)) this.earlier.node.active = false;
  }

  private get price() {
    return ConfigHelper.getDispersionConfig(Tunable.Speech)!;
  }
  private RefreshChatNum() {
    const { value2, value3, value4 } = this.price,
      { chatNum } = chat(),
      isFree = this.isWorld && chatNum > 0 && player().realRechargeNum >= Number(value4);
    this.cost.active = this.isWorld && !chatNum;
    this.costIcon.frame = pictureOf(value2);
    this.costNum.text = value3;
    if (!this.input.text) this.count(isFree ? `免费：${chatNum}` : `0/${LONGEST}`, GREEN);
  }
  private count(text: string, color: string) {
    this.counter.text = text;
    this.counter.accent = color;
  }
  private onWordNum() {
    const { length } = this.input.text;
    // The counter is red at exactly 30 already, though 30 characters still go out whole; the cut
    // on sending begins with the 31st.
    if (length) this.count(`${length}/${LONGEST}`, length < LONGEST ? GREEN : RED);
    else this.RefreshChatNum();
  }
  private onEmoji(id: number) {
    const text = this.input.text + (ConfigHelper.getEmojiConfig(id)?.name ?? '');
    // half of one would be plain letters
    if (text.length > LONGEST) return;
    this.input.text = text;
    this.onWordNum();
  }

  private click_can() {
    const { text } = this.input,
      { said } = chat();
    if (!text.trim()) return;
    // the least jade is as much as the free messages are many, whatever one costs
    if (this.isWorld && !chat().chatNum && getGood(CCYID.JADE) < Number(this.price.value1))
      return goPayView();
    // The cut comes before the comparison, so a long text that differs only after its 30th
    // character counts as said before.
    const words = text.slice(0, LONGEST);
    if (words === said.get(this.showType)) return tell(Phrase.SaidBefore);
    chat().postMessage(words, this.showType);
    // The field is emptied without waiting for the server. Words that it refuses come back through
    // refresh.
    this.input.text = '';
    this.RefreshChatNum();
  }
}
