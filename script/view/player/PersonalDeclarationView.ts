/*
 * Lets the player edit his declaration and choose a head or a frame. The tab decides which rows of
 * the decoration table are listed, and select is the one way to a row: it marks the cell and
 * refreshes preview, price and bonus. Using or activating a look sends a request; its answer leads
 * to ask, which fetches the decorations and then selects the same row again, so that all is drawn
 * from the new state.
 */
import { Button, Countdown, EditBox, Label, List, Node, ref, RichText, Sprite } from '@engine';
import { Face, TabGroup } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import type { DecorationConfig } from '../../config/rows';
import { getGood, pictureOf } from '../../data/bag/goods';
import { declare } from '../../data/player/declaration';
import { daysOf, endOf, HEAD, isOwned, isWorn, pictureOfLook, useLook } from '../../data/player/decorations';
import { player } from '../../data/player/PlayerInfoModel';
import { redDotType } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import type { PlayerUpdatePlayerMessageOkPro } from '../../proto/player';
import { setCostColor } from '../../res/nodes';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { addTabDot } from '../../ui/redPoints';
import { getFormatBySecond } from '../../utils/durations';
import { HeadItem } from './HeadItem';

/** What the player says of himself, with the head and the frame by which others know him. */
export class PersonalDeclarationView extends UIView {
  private edBox = ref(EditBox);
  private changeBtn = ref(Button);
  private tabs = ref(TabGroup);
  private headIcon = ref(Sprite);
  private headFrame = ref(Sprite);
  private headFrameName = ref(Label);
  private headFrameDetails = ref(RichText);
  private lab_time = ref(Countdown);
  private vessel = ref(Node);
  private renameCardIcon = ref(Sprite);
  private unlockTime = ref(Label);
  private activateBtn = ref(Face);
  private listHead = ref(List);
  private rows: DecorationConfig[] = [];
  /**
   * An index into rows; -1 until the first row is chosen.
   */
  private selected = -1;
  /** the words that the server knows */
  private _currentName = '';

  init() {
    // declare gets the old words along with the new. When it returns nothing, there is no answer
    // to wait for.
    this.changeBtn.onTap = () => declare(this.edBox.text, this._currentName)?.answered(this.onDeclared, this);
    this.tabs.onChange = () => this.showKind();
    this.activateBtn.node.get(Button)!.onTap = () => this.onActivateBtn();
    this.listHead.onCell = (cell, index) => {
      cell.get(HeadItem)!.data = { row: this.rows[index]!, index, selected: this.selected };
      cell.get(Button)!.onTap = () => this.select(index);
    };
    this.lab_time.format = getFormatBySecond;
    this.lab_time.onEnd = () => (this.lab_time.node.active = false);
    // The place in this array is the number of the tab: heads 0, frames 1, each one less than the
    // type in the table.
    [redDotType.Head, redDotType.HeadBox].forEach((dot, kind) => addTabDot(this.tabs, kind, dot));
  }
  onOpen(below: UIID | 0) {
    this.showKind();
    const write = this.edBox.later();
    // Without a declaration a notice stands in the box. It is kept as the known words as well, so
    // that the two agree until the player writes something.
    player()
      .requestPlayerInfo()
      ?.answered(({ message }) => write((this._currentName = message || '您还没有设置个性宣言哦！')), this);
  }
  ask() {
    player().getPlayerDecoration()?.answered(this.showOwned, this);
  }
  showOwned() {
    this.select(this.selected);
  }

  private onDeclared({ newMessage }: PlayerUpdatePlayerMessageOkPro) {
    TipsMgr.showTips('修改成功！');
    this._currentName = newMessage;
  }
  private showKind() {
    const kind = this.tabs.value;
    this.rows = (ConfigManager.getConfig('DecorationConfig') ?? []).filter(({ type }) => type === kind + 1);
    // Begins with the look that is worn. If none of this kind is, findIndex gives -1 and the first
    // row is taken.
    this.select(Math.max(0, this.rows.findIndex(isWorn)));
  }
  private select(place: number) {
    const row = this.rows[place];
    // An index without a row changes nothing, so a late answer does no harm while nothing is
    // selected.
    if (!row) return;
    // Must come before the count is set, because the cells compare their index with it while they
    // are filled.
    this.selected = place;
    this.listHead.count = this.rows.length;
    this.showPreview(row);
    this.showPrice(row);
    this.headFrameName.text = row.description;
    this.headFrameDetails.text = bonusOf(row);
  }
  private showPreview(row: DecorationConfig) {
    // The preview joins the chosen look with the other half that the player wears: a chosen head
    // sits in his frame, a chosen frame surrounds his head.
    const { headId, headFrameId } = player().playerInfo,
      isHead = row.type - 1 === HEAD,
      head = isHead ? row : ConfigHelper.getDecorationConfig(headId),
      frame = isHead ? ConfigHelper.getDecorationConfig(headFrameId) : row;
    if (head) this.setSprite(pictureOfLook(head), this.headIcon);
    if (frame) this.setSprite(pictureOfLook(frame), this.headFrame);
    // Only a frame that is owned can show a countdown; 0 stands for no end and hides it.
    const end = isHead || !isOwned(row) ? 0 : endOf(row);
    this.lab_time.node.active = end > 0;
    // The end is in seconds and the countdown wants milliseconds.
    if (end > 0) this.lab_time.until = end * 1000;
  }
  private showPrice(row: DecorationConfig) {
    const { active_item, active_item_num, id } = row,
      owned = getGood(active_item);
    // The price disappears once the look is owned, or when no item can activate it.
    this.vessel.active = !isOwned(row) && active_item > 0;
    if (active_item) this.renameCardIcon.frame = pictureOf(active_item);
    // With 3 items owned and 10 needed this reads 3/10, and the colour shows that it is not
    // enough.
    this.unlockTime.text = `${owned}/${active_item_num}`;
    setCostColor(this.unlockTime.node, owned >= active_item_num);
    this.activateBtn.value = { text: isOwned(row) ? '使用' : '激活', dot: player().onIsActivation(id) };
  }

  private onActivateBtn() {
    const row = this.rows[this.selected];
    if (!row) return;
    if (isWorn(row)) TipsMgr.showTips('正在使用中');
    else {
      // Chosen before the request, since by the time of the answer a look just activated may
      // already count as owned.
      const done = isOwned(row) ? '穿戴成功' : '激活成功';
      useLook(row)?.answered(() => {
        TipsMgr.showTips(done);
        this.ask();
      }, this);
    }
  }
}

/**
 * Pairs a column of the table with the word that stands for it in descriptions; the order is that
 * of the finished text.
 */
const GAINS = [
  ['hp', '统率'],
  ['attack', '武力'],
  ['magic', '智力'],
] as const;
/** what a decoration gives beyond what its description tells already, in rich text */
function bonusOf(row: DecorationConfig) {
  // A gain is left out when it is not above 0 or when the description names it already, as 武力+50
  // would for an attack of 50. The days are added only for a duration of 0 or more; a negative one
  // adds nothing.
  const black = (text: string | number) => `<color=#000000> ${text}</color>`,
    gains = GAINS.filter(
      ([name, word]) => row[name] > 0 && !row.description.includes(`${word}+${row[name]}`),
    ).map(([name, word]) => word + black(`+${row[name]}`)),
    days = row.duration >= 0 ? `激活后可使用时间：${black(daysOf(row))}天` : '';
  // Apart from the colours, hp 100 and attack 50 give 激活后全体弟子统率 +100，武力 +50, followed by the days.
  // Without gains only the days remain, or an empty text.
  return (gains.length ? `激活后全体弟子${gains.join('，')} ` : '') + days;
}
