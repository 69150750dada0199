import { assets, Button, Label, Node, type Prefab, Progress, ref, Sprite, tween } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import { getReward } from '../../data/bag/goods';
import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent, type GameEventValues } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { CCYID, HallUIID, UILayer, Tunable } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { getNodePosInTargetNode } from '../../res/nodes';
import { canvas } from '../../screens/canvas';
import { hall } from '../../screens/hall';
import { presently } from '../../screens/presently';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { random } from '../../utils/chance';

type Thanks = GameEventValues['SHOW_EFFECT_PRESTIGE'];

const STREAK = 'prefabDir/common/liuguang',
  /** where the bar comes from, and where it stays */
  AWAY = -420,
  /** share of the way down the city at which all who cheer stand below the bar, on short screens too */
  TOP = 0.05,
  /** seconds of its way, of a streak's flight and rest, and until the bar has caught up */
  WAY = 0.3,
  FLIGHT = 0.5,
  REST = 0.1,
  CATCH_UP = 1;

/** The city thanks its soldiers: each cheer adds to the effect, until the city opens its purse. */
export class PrestigeArmyView extends UIView {
  holds = true;
  private anim = ref(Node);
  private node_schedule = ref(Node);
  private progress = ref(Progress);
  private lb_num = ref(Label);
  private link = ref(Node);
  private btn_jump = ref(Button);
  private streak?: Prefab;
  private income = 0;
  private effect = 0;
  /** with this effect the show ends */
  private most = 0;
  private isOver = false;

  init() {
    this.btn_jump.onTap = () => this.skip();
    this.ways = [this.btn_jump];
  }
  onOpen(below: UIID | 0, { incomes }: { incomes: string[] }) {
    EventMgr.addEventListener(GameEvent.SHOW_EFFECT_PRESTIGE, (_, thanks) => this.thank(thanks), this);
    this.income = incomes.reduce((sum, income) => sum + Number(income), 0);
    this.most = this.drawEffect();
    void assets.load(STREAK).then(({ data }) => (this.streak = data), console.warn);
    hall()?.setPanelNode(HallUIID.Group);
    hall()?.onMoveScroll(0.47, TOP);
    this.node_schedule.x = AWAY;
    tween(this.anim)
      .set({ scale: 2, opacity: 0 })
      .to(0.25, { scale: 1, opacity: 255 }, 'backOut')
      .wait(1)
      .to(0.2, { opacity: 0 })
      .call(() => this.begin())
      .start();
    this.show();
  }
  onClose() {
    EventMgr.raiseEvent(GameEvent.CLOSE_PRESTIGE);
  }
  /** the richer the income, the longer the city cheers */
  private drawEffect() {
    const tier = ConfigManager.getConfig('MarketingRevenueConfig')!.findLast(
        ({ rate }) => rate * player().mineIncome < this.income,
      ),
      [low = 0, high = 0] = tier?.score.split('|').map(Number) ?? [];
    return random(low, high);
  }

  private begin() {
    tween(this.node_schedule)
      .to(WAY, { x: 0 })
      .call(() => EventMgr.raiseEvent(GameEvent.START_PRESTIGE))
      .start();
  }
  /** a streak of light carries each cheer to the bar */
  private thank({ pos, path, num }: Thanks) {
    if (this.isOver) return;
    const streak = this.streak?.();
    // its prefab is still on the way, or was lost on it
    if (!streak) return this.count(num);
    streak.find('bg')!.angle = pos.x > 0 ? 175 : 5;
    streak.find('icon')!.get(Sprite)!.frame = `Chat/emoji/${path === '-1' ? 'emoji_1' : path}`;
    Object.assign(streak, { ...pos, z: UILayer.Tips });
    canvas.add(streak);
    tween(streak)
      .to(FLIGHT, getNodePosInTargetNode(this.progress.node, canvas), 'quadIn')
      .wait(REST)
      .call(() => {
        streak.destroy();
        this.count(num);
      })
      .start();
  }
  private count(num: number) {
    this.effect += num;
    this.check();
  }
  private check() {
    if (this.isOver) return;
    if (this.effect >= this.most) return this.reward();
    this.show();
    EventMgr.raiseEvent(GameEvent.START_PRESTIGE);
  }
  private show() {
    this.lb_num.text = `效果：${this.effect}`;
    this.link.active = this.effect > 0;
    tween(this.progress)
      .to(CATCH_UP, { progress: Math.min(1, this.effect / 100) })
      .start();
  }
  private reward() {
    this.isOver = true;
    presently(UIID.UIRewardTip, { reward: [getReward(CCYID.DIAMONDS, this.income)!] });
    this.close();
  }

  private skip() {
    const { value1, value2 } = ConfigHelper.getDispersionConfig(Tunable.SkipArmyReward)!,
      { playerVipLevel, playerLevel } = player().playerInfo;
    if (playerVipLevel < Number(value1) && playerLevel < Number(value2))
      return TipsMgr.showTips(`玩家等级达到${value2}级或VIP达到${value1}即可跳过动画`);
    this.effect = this.most;
    this.check();
  }
}
