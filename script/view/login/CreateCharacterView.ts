/*
 * Leads a new player from a short talk to naming himself, and asks the server to create the role.
 * The talk steps through lines until the last, then the naming panel takes its place. The view
 * stays open after the request and closes when the server confirms. The field id keeps the step
 * reached, and shown the line on view.
 */
import { Button, EditBox, Node, ref, RichText, takePlace } from '@engine';
import { Story } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { player } from '../../data/player/PlayerInfoModel';
import { Phrase, Tunable } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { receive, send } from '../../network/talk';
import {
  AccountCreateRoleActorOkPro,
  AccountCreateRoleActorPro,
  AccountLoginOkPro,
} from '../../proto/account';
import { phrase } from '../../screens/phrases';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { linger } from './linger';

/** who keeps the gate */
const SWEEPER = '姬长庚?sex=man&calling=servant&age=elder&beard=long&eyes=phoenix';

enum Step {
  Talk = 1,
  Naming,
  Created,
}

/** A few words at the gate, then the player names himself. */
export class CreateCharacterView extends UIView {
  private node_1 = ref(Button);
  private node_2 = ref(Node);
  private painting = ref(Node);
  private talk = ref(Story);
  private nameEdBox = ref(EditBox);
  private rt_desc = ref(RichText);
  private rt_btn = ref(RichText);
  private dice = ref(Button);
  private begin = ref(Button);
  private id = Step.Talk;
  private lines: string[] = [];
  private shown = 0;

  init() {
    const row = ConfigHelper.getDispersionConfig(Tunable.Welcome);
    // Without the row there are no lines: one empty page is shown, and the next tap leads straight
    // to the naming.
    this.lines = row ? [row.name, row.value1, row.value2] : [];
    this.talk.onNext = () => this.click_next();
    this.node_1.onTap = () => this.talk.goOn();
    this.dice.onTap = () => this.onBtnGetRandomName();
    this.begin.onTap = () => this.onBtnStartGame();
  }
  onOpen(below: UIID | 0) {
    this.rt_desc.text = phrase(Phrase.ChooseName);
    this.rt_btn.text = phrase(Phrase.BeginReign);
    // the answer may come by the next connection
    receive(AccountCreateRoleActorOkPro, this.onACCOUNT_CreateRoleActorOK, this);
    this.onBtnGetRandomName();
    // the line is back, and the name that was to be proposed may be lost
    receive(AccountLoginOkPro, () => this.nameEdBox.text || this.onBtnGetRandomName(), this);
    // it gets its pictures while the player reads
    this.node_2.active = this.node_2.veiled = true;
    this.textAnim();
  }
  private name() {
    this.id = Step.Naming;
    takePlace(this.node_2, this.node_1.node);
  }
  private textAnim() {
    this.talk.value = { who: SWEEPER, name: '', text: this.lines[this.shown] ?? '' };
    this.talk.words.finish();
  }
  /**
   * With three lines, shown goes from 0 to 2, and the tap at 2 opens the naming instead of reading
   * past the end.
   */
  private click_next() {
    if (this.id === Step.Created) return this.close();
    if (this.shown >= this.lines.length - 1) return this.name();
    this.shown++;
    this.textAnim();
  }

  private onBtnGetRandomName() {
    // The writer is taken before the request and gets the name when the answer arrives.
    const write = this.nameEdBox.later();
    player()
      .getRandomName(1)
      ?.answered(({ name }) => write(name), this);
  }
  private onBtnStartGame() {
    const playerName = this.nameEdBox.text;
    // An empty name sends nothing, and the player stays at the box.
    if (!playerName) TipsMgr.showTips('请输入角色名称！');
    else
      send(AccountCreateRoleActorPro, {
        playerName,
        groupName: '',
        roleId: 1,
        device: '',
        area: '',
      });
  }
  private onACCOUNT_CreateRoleActorOK() {
    this.id = Step.Created;
    // The painting is handed to linger while the view still stands, before close takes it down.
    linger(this.painting, true);
    this.close();
  }
}
