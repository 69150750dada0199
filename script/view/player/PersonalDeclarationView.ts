import { Button, Countdown, EditBox, Label, List, Node, ref, RichText, Sprite } from '@engine';
import { Face, TabGroup } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import type { DecorationConfig } from '../../config/rows';
import { getGood, pictureOf } from '../../data/bag/goods';
import { declare } from '../../data/player/declaration';
import { HEAD, isOwned, isWorn, pictureOfLook } from '../../data/player/decorations';
import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { redDotType, RedPointCorner, IconAction } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { messageOf } from '../../network/talk';
import { PlayerGetPlayerDecorationOkPro, type PlayerUpdatePlayerMessageOkPro } from '../../proto/player';
import { setCostColor } from '../../res/nodes';
import { hasGood } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { addRedDot } from '../../ui/redPoints';
import { getFormatBySecond } from '../../utils/durations';
import { HeadItem } from './HeadItem';

const DAY = 86_400;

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
  private selected = -1;
  /** the words that the server knows */
  private _currentName = '';

  init() {
    this.changeBtn.onTap = () => declare(this.edBox.text, this._currentName)?.answered(this.onDeclared, this);
    this.tabs.onChange = () => this.showKind();
    this.activateBtn.node.get(Button)!.onTap = () => this.onActivateBtn();
    this.listHead.onCell = (cell, index) =>
      (cell.get(HeadItem)!.data = { row: this.rows[index]!, index, selected: this.selected });
    this.lab_time.format = getFormatBySecond;
    this.lab_time.onEnd = () => (this.lab_time.node.active = false);
    [redDotType.Head, redDotType.HeadBox].forEach((dot, kind) =>
      addRedDot(this.tabs.node.children[kind], dot, RedPointCorner.RightUp),
    );
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.SELECTED_HEAD_FRAME, (_, place: number) => this.select(place), this);
    this.showKind();
    player()
      .requestPlayerInfo()
      ?.answered(({ message }) => this.showWords(message), this);
    this.ask();
  }
  private ask() {
    player()
      .getPlayerDecoration()
      ?.answered(() => this.select(this.selected), this);
  }

  private showWords(message: string) {
    this.edBox.text = this._currentName = message || '您还没有设置个性宣言哦！';
  }
  private onDeclared({ newMessage }: PlayerUpdatePlayerMessageOkPro) {
    TipsMgr.showTips('修改成功！');
    this._currentName = newMessage;
  }
  private change(action: IconAction, id: number) {
    player()
      .modifyHead(action, id)
      ?.answered(() => {
        TipsMgr.showTips(action === IconAction.Activate ? '激活成功' : '穿戴成功');
        this.ask();
      }, this);
  }

  private showKind() {
    const kind = this.tabs.value;
    this.rows = (ConfigManager.getConfig('DecorationConfig') ?? []).filter(({ type }) => type === kind + 1);
    this.select(Math.max(0, this.rows.findIndex(isWorn)));
  }
  private select(place: number) {
    const row = this.rows[place];
    if (!row) return;
    this.selected = place;
    this.listHead.count = this.rows.length;
    this.showPreview(row);
    this.showPrice(row);
    this.headFrameName.text = row.description;
    this.headFrameDetails.text = bonusOf(row);
  }
  private showPreview(row: DecorationConfig) {
    const { headId, headFrameId } = player().playerInfo,
      isHead = row.type - 1 === HEAD,
      head = isHead ? row : ConfigHelper.getDecorationConfig(headId),
      frame = isHead ? ConfigHelper.getDecorationConfig(headFrameId) : row;
    if (head) this.setSprite(pictureOfLook(head), this.headIcon);
    if (frame) this.setSprite(pictureOfLook(frame), this.headFrame);
    const end = isHead || !isOwned(row) ? 0 : endOf(row.id);
    this.lab_time.node.active = end > 0;
    if (end > 0) this.lab_time.until = end * 1000;
  }
  private showPrice(row: DecorationConfig) {
    const { active_item, active_item_num, id } = row,
      owned = getGood(active_item);
    this.vessel.active = !isOwned(row) && active_item > 0;
    if (active_item) this.renameCardIcon.frame = pictureOf(active_item);
    this.unlockTime.text = `${owned}/${active_item_num}`;
    setCostColor(this.unlockTime.node, owned >= active_item_num);
    this.activateBtn.value = { text: isOwned(row) ? '使用' : '激活', dot: player().onIsActivation(id) };
  }

  private onActivateBtn() {
    const row = this.rows[this.selected];
    if (!row) return;
    if (isWorn(row)) TipsMgr.showTips('正在使用中');
    else if (isOwned(row)) this.change(IconAction.Wear, row.id);
    else if (hasGood(row.active_item, row.active_item_num)) this.change(IconAction.Activate, row.id);
  }
}

/** when something that the player has ends, in epoch seconds; what stays for ever has no such moment */
function endOf(id: number) {
  const { decorations, expireTimes } = messageOf(PlayerGetPlayerDecorationOkPro);
  return expireTimes[decorations.indexOf(id)] ?? 0;
}

/** what a decoration gives, in rich text */
export function bonusOf({ hp, attack, magic, duration }: DecorationConfig) {
  const black = (text: string | number) => `<color=#000000>${text}</color>`,
    gains = [
      hp > 0 && `生命${black(` +${hp}`)},`,
      attack > 0 && `攻击${black(` +${attack}`)},`,
      magic > 0 && `灵力${black(` +${magic}`)}`,
    ].filter(Boolean),
    days = duration >= 0 ? `激活后可使用时间：${black(` ${Math.floor(duration / DAY)}`)}天` : '';
  return (gains.length ? '激活后全体弟子' : '') + gains.join('') + days;
}
