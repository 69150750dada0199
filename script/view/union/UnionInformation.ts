/*
 * Shows the state of the union, its texts and its journal, and lets a member leave. The state
 * comes from the shared union model and is drawn by draw(), while the journal is requested by
 * ask() and filled by onLog(). Both run when the panel is enabled and whenever the union's
 * information arrives anew; an update of the union renews the journal alone. Editing happens in
 * other views, which are only opened from here.
 */
import { Button, Label, List, ref, refs, RichText } from '@engine';
import { type LogLine, linesOf } from '../../data/consortia/log';
import { sociaty } from '../../data/consortia/SociatyModel';
import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import { receive } from '../../network/talk';
import {
  type ConsortiaGetConsortiaLogListOkPro,
  ConsortiaUpdateConsortiaInfoPro,
} from '../../proto/consortia';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { Panel } from '../../ui/Panel';
import { Flag } from './UnionFlag';

const NOTHING = '未填写',
  /** asked besides, when nobody else is there */
  LAST = '盟中只剩你一人：你一走，联盟便就此解散，等级、技艺与名号都不复存在。';

/** How the union stands, its texts, and what has happened in it. */
export class UnionInformation extends Panel {
  private flag = ref(Flag);
  private theName = ref(Label);
  private allyLeader = ref(Label);
  private lv = ref(Label);
  private num = ref(Label);
  private notice = ref(Label);
  private qq = ref(Label);
  private wx = ref(Label);
  private rename = ref(Button);
  /** beside each text, in the order in which the input box numbers them */
  changeButton = refs(Button);
  private journal = ref(List);
  private exit = ref(Button);
  private lines: LogLine[] = [];

  onLoad() {
    this.rename.onTap = () => uiManager.open(UIID.UIUnionmodifyNameView);
    // The box numbers its texts from 1, so the first button opens it with 1. Reordering the
    // buttons would open the wrong text.
    this.changeButton.forEach(
      (button, place) => (button.onTap = () => uiManager.open(UIID.UIUnionInputBoxView, place + 1)),
    );
    this.exit.onTap = () => this.askToLeave();
    this.journal.onCell = (row, place) => {
      const { day, text } = this.lines[place]!;
      row.find('MD')!.get(Label)!.text = day;
      row.find('str')!.get(RichText)!.text = text;
    };
  }
  onEnable() {
    // Both are called once below as well, since the information may have arrived before the panel
    // was enabled.
    for (const show of [this.draw, this.ask])
      EventMgr.addEventListener(GameEvent.SOCIATY_INFO_INIT, show, this);
    receive(ConsortiaUpdateConsortiaInfoPro, this.ask, this);
    this.draw();
    this.ask();
  }

  ask() {
    sociaty().onGetConsortiaLogList(0)?.answered(this.onLog, this);
  }
  private draw() {
    const info = sociaty().consortiaInfo;
    // Set before the check for missing information, so the leader's buttons are right even when
    // there is nothing to draw yet.
    for (const { node } of [this.rename, ...this.changeButton]) node.active = sociaty().isLeader;
    if (!info) return;
    this.flag.value = { icon: info.consortiaIcon, sign: info.consortiaSign };
    this.theName.text = info.consortiaName;
    this.allyLeader.text = `盟主：${info.consortiaHeadName}`;
    this.lv.text = `等级：${info.consortiaLevel}`;
    this.num.text = `人数：${info.consortiaCurCount}/${info.consortiaMaxCount}`;
    // An empty text is shown as not filled in.
    this.notice.text = info.consortiaNotice || NOTHING;
    this.qq.text = info.consortiaQQ || NOTHING;
    this.wx.text = info.consortiaWX || NOTHING;
  }
  private onLog(log: ConsortiaGetConsortiaLogListOkPro) {
    // The rows read from lines, so it is replaced before the count.
    this.lines = linesOf(log);
    this.journal.count = this.lines.length;
  }

  private askToLeave() {
    // While the information is missing this is false, and only the plain question is asked.
    const isLast = sociaty().consortiaInfo?.consortiaCurCount === 1;
    uiManager.open(UIID.UITipsBase, {
      text: (isLast ? LAST : '') + '是否退出联盟，再次加入需要半小时后',
      btnTextL: '确认',
      btnTextR: '取消',
      // Office and head count are read again at the confirmation, as both may have changed while
      // the question stood open. A leader of 5 is told to hand over his office first; a leader who
      // is alone may leave.
      funcL: () => {
        const isNeeded = sociaty().isLeader && sociaty().consortiaInfo!.consortiaCurCount > 1;
        if (isNeeded) TipsMgr.showTips('请先转交盟主职位方可退出联盟');
        else sociaty().onExitConsortia(player().playerInfo.playerId);
      },
    });
  }
}
