/*
 * Plays a loop between two events of the city, one that starts it and one that ends it. A timer
 * fills the bar again and again; when it starts anew and no thanks are under way, words appear,
 * then a number rises, and the effect is reported by an event. Only then may the next thanks
 * begin, while the bar runs on all the time.
 */
import { Label, Node, Progress, ref, Sprite, tween } from '@engine';
import { ConfigManager } from '../../config/ConfigManager';
import { activityTemplate } from '../../data/activity/ActivityTemplateModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { getNodePosInTargetNode } from '../../res/nodes';
import { ResKeeper } from '../../res/ResKeeper';
import { canvas } from '../../screens/canvas';
import { oneOf, random } from '../../utils/chance';

/** `eventType` of what happens while the army is rewarded */
const THANKS = 7,
  /** for a picture that no table names */
  SILENT = '-1',
  /** seconds and share of a step of the bar */
  STEP = { seconds: 0.1, share: 0.1 },
  EFFECT_HEIGHT = 111;

/** A place of the city where soldiers are being rewarded: a bar fills, somebody says thanks, and the effect counts. */
export class ArmyItem extends ResKeeper {
  private reward = ref(Node);
  private bar = ref(Progress);
  private hint = ref(Node);
  private thanks = ref(Sprite);
  private words = ref(Label);
  private result = ref(Label);
  private progress = 0;
  /**
   * True from the first word of thanks until the number has gone, not while the bar merely fills.
   */
  private isPlayReward = false;

  onLoad() {
    EventMgr.addEventListener(GameEvent.START_PRESTIGE, this.playReward, this);
    EventMgr.addEventListener(GameEvent.CLOSE_PRESTIGE, this.initialize, this);
    this.initialize();
  }

  private initialize() {
    // Timer and tweens end together, so that no thanks still under way report an effect after the
    // close.
    this.unschedule();
    this.isPlayReward = false;
    for (const node of [this.reward, this.hint, this.result.node]) {
      node.stop();
      node.active = false;
    }
  }
  private playReward() {
    if (this.isPlayReward) return;
    this.fill(0);
    this.reward.active = true;
    this.schedule(this.step, STEP.seconds);
  }
  private fill(share: number) {
    this.bar.value = this.progress = share;
  }
  private step() {
    const next = this.progress + STEP.share;
    // Ten steps of 0.1 add up to 1 only roughly, hence the margin. The full bar is shown for one
    // step, and the eleventh, at 1.1, sets it to 0: a round lasts 1.1 seconds.
    this.fill(next > 1.001 ? 0 : next);
    if (!this.progress && !this.isPlayReward) this.showHint();
  }

  private showHint() {
    const events = ConfigManager.getConfig('ChapterEventConfig')!.filter(
        ({ eventType }) => eventType === THANKS,
      ),
      event = oneOf(events);
    // Set before anything is shown, because the words outlast a round of the bar, which would
    // otherwise call for thanks again.
    this.isPlayReward = true;
    // it counts also where nobody finds words
    if (!event) return this.showEffect(SILENT);
    this.setCommonSprite(this.thanks, event.res, 'Chat', 'emoji/');
    this.words.text = event.eventDesc;
    this.hint.scale = 0;
    this.hint.active = true;
    tween(this.hint)
      .to(0.5, { scale: 1 })
      .wait(random(2, 4))
      .call(() => {
        this.hint.active = false;
        this.showEffect(event.res);
      })
      .start();
  }
  private showEffect(path: string) {
    const { effectNum } = activityTemplate(),
      num = random(effectNum - 1, effectNum + 1),
      { node } = this.result;
    this.result.text = `效果 +${num}`;
    node.active = true;
    // The last number ended 50 higher, at 161, so each one is put back first.
    node.y = EFFECT_HEIGHT;
    tween(node)
      .by(random(1, 2), { y: 50 })
      .wait(1)
      .call(() => {
        node.active = this.isPlayReward = false;
        const pos = getNodePosInTargetNode(this.node, canvas);
        EventMgr.raiseEvent(GameEvent.SHOW_EFFECT_PRESTIGE, { pos, path, num });
      })
      .start();
  }
}
