/*
 * Shows one post as open or locked, and as the player's own or somebody else's, then handles taps
 * on its way and its salary. The owner calls show for the state of the post, and showSalary again
 * and again for the ring and the countdown. The seconds kept by showSalary decide later whether
 * takeSalary asks the server or only tells the player to wait.
 */
import { Button, Label, Node, ref, setGray, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { officialdom } from '../../data/officialdom/OfficialdomModel';
import { player } from '../../data/player/PlayerInfoModel';
import { AppConst } from '../../names/AppConst';
import { Phrase } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { tell } from '../../screens/phrases';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { secToHMS } from '../../utils/durations';

const MINUTE = 60,
  /** seconds in which the ring runs round */
  ROUND = 20;

/** One post on the way up: it leads to those who hold it. On the player's own post he stands beside his salary. */
export class PostStep extends ResKeeper {
  /**
   * Must be set before onLoad, which reads the name of the post by it.
   */
  stage = 1;
  private postName = ref(Label);
  plate = ref(Node);
  private way = ref(Button);
  private guards = ref(Node);
  private mine = ref(Node);
  private figure = ref(Sprite);
  private quan = ref(Button);
  private quan1 = ref(Sprite);
  private countdown = ref(Label);
  private isLocked = false;
  private turn = 1;
  /** seconds of salary that wait */
  private accrued = 0;

  onLoad() {
    this.postName.text = ConfigHelper.getContendConfig(this.stage)?.name ?? '';
    this.way.onTap = () => this.choose();
    this.quan.onTap = () => this.takeSalary();
  }

  show(isOpen: boolean, isOwn: boolean) {
    this.isLocked = !isOpen;
    for (const node of [this.plate, this.postName.node]) setGray(node, this.isLocked);
    this.mine.active = isOwn;
    this.guards.active = !isOwn;
    if (!isOwn) return;
    const look = ConfigHelper.getDecorationConfig(player().playerInfo.headId)?.image;
    if (look) this.setSprite(AppConst.headWhole + look, this.figure);
  }
  showSalary(accrued: number, most: number) {
    const isFull = accrued >= most;
    this.accrued = accrued;
    // Each call moves the ring on by a twentieth, whatever the time: turn runs from 1 to 20 and
    // then back to 1. With one call a second it goes round in 20 seconds. A full salary keeps the
    // ring closed.
    this.quan1.fill = isFull ? 1 : this.turn / ROUND;
    this.turn = (this.turn % ROUND) + 1;
    this.countdown.text = secToHMS(Math.max(0, most - accrued));
    this.countdown.accent = isFull ? '#FE2F2F' : '#00F6FF';
  }

  private choose() {
    // A locked post names the condition of the post below it; the lowest has none below and stays
    // silent.
    const below = ConfigHelper.getContendConfig(this.stage - 1);
    if (!this.isLocked) uiManager.open(UIID.UIarenaChallengeView, this.stage);
    else if (below) TipsMgr.showTips(`达到${below.name}前${below.promote}名后解锁`);
  }
  private takeSalary() {
    // 59 seconds are refused here without asking the server, 60 are enough.
    if (this.accrued >= MINUTE) officialdom().onReceiveContendIncome();
    else tell(Phrase.SalaryTooSmall);
  }
}
