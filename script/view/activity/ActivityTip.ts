import { Label, type Node, ref, Sprite, tween } from '@engine';
import { signin } from '../../data/activity/SigninModel';
import { player } from '../../data/player/PlayerInfoModel';
import { ActId } from '../../names/enums';
import { getNodePosInTargetNode } from '../../res/nodes';
import { ResKeeper } from '../../res/ResKeeper';
import { activityBtn } from './activityBtn';

const PICTURES: Partial<Record<ActId, string>> = {
  [ActId.FirstCharge]: 'zjm_lbb',
  [ActId.SevenLogin]: 'zjm_mcc',
};
/** the day whose gift is worth a word, from 0 */
const SECOND_DAY = 1,
  /** between the tip and the button */
  ROOM = 24;

/** A small picture that points at a gift: that of the first payment, or that of the second day. */
export class ActivityTip extends ResKeeper {
  private picture = ref(Sprite);
  private words = ref(Label);
  private queue: ActId[] = [];
  /** it has pointed at something since the city was shown */
  private isDone = false;

  /** each time the city is shown */
  onEnable() {
    this.isDone = false;
    this.soon();
  }
  /** when the buttons have found their places */
  soon() {
    if (!this.isDone) this.once(this.begin, 1);
  }
  private begin() {
    this.queue = [];
    if (!player().realRechargeNum) this.queue.push(ActId.FirstCharge);
    if (signin().isReady(SECOND_DAY)) this.queue.push(ActId.SevenLogin);
    this.onPlayAction();
  }

  private onPlayAction(): void {
    const activity = this.queue.shift(),
      place = activity && this.placeOf(activity);
    if (!activity) return;
    if (!place) return this.onPlayAction();
    this.isDone = true;
    Object.assign(this.node, place);
    this.words.text = activity === ActId.SevenLogin ? '已可领取' : '首充有礼';
    this.setCommonSprite(this.picture, PICTURES[activity]!, 'activity');
    tween(this.node)
      .to(0.5, { scale: 1 }, 'backOut')
      .wait(3)
      .to(0.5, { scale: 0 })
      .call(() => this.onPlayAction())
      .start();
  }
  /** beside the activity's button, if that is seen and no other one stands there */
  private placeOf(activity: ActId) {
    const strips = this.node.parent!,
      [others, own] = ['activityLayout', 'activityLayout2'].map(name =>
        strips.find(name)!.allBelow(activityBtn),
      ),
      button = own!.find(({ activityId }) => activityId === activity);
    if (!button?.node.shown) return;
    const { x, y } = getNodePosInTargetNode(button.node, strips),
      place = { x: x - (this.node.w + button.node.w) / 2 - ROOM, y: y + button.node.h / 8 };
    return others!.some(({ node }) => node.shown && this.covers(node, place)) ? undefined : place;
  }
  private covers(button: Node, { x, y }: { x: number; y: number }) {
    const { w, h } = this.node,
      at = getNodePosInTargetNode(button, this.node.parent!);
    return Math.abs(at.x - x) < (w + button.w) / 2 && Math.abs(at.y - y) < (h + button.h) / 2;
  }
}
