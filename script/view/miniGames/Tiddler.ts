/*
 * Lets a small fish swim in a straight line, turn at the walls and shrink away when it meets
 * node_roc. begin draws a place, a heading and a speed, swim moves the fish by them, and meet
 * changes the heading. isSwallowed stops swim and meet from the first contact on, so onGone is
 * called once for each begin.
 */
import { Body, Node, ref, Skeleton, tween } from '@engine';
import { ResKeeper } from '../../res/ResKeeper';
import { between, random } from '../../utils/chance';

/** where they begin, from the middle of the pool */
const AREA = { x: [-250, 250], y: [-420, 420] } as const,
  /** design pixels a second */
  SPEED = [60, 120] as const,
  SIZE = 0.3,
  DIRECTIONS = 60,
  SWALLOWED = 0.5;

/** A small fish: it swims straight on, and turns at the walls of the pool. */
export class Tiddler extends ResKeeper {
  private fish = ref(Skeleton);
  private direction = { x: 0, y: 0 };
  private speed = 0;
  private isSwallowed = false;
  /** it is gone */
  onGone = () => {};

  onLoad() {
    this.node.get(Body)!.onMeet = other => this.meet(other);
    this.setCommonSkeleton('yu1', this.fish, true, 'idle');
  }
  begin() {
    // A draw of 15 is a quarter turn: x is 1 and y 0, straight to the right. The heading has
    // length 1, so speed is plain pixels a second.
    const turn = (2 * Math.PI * random(1, DIRECTIONS)) / DIRECTIONS;
    this.isSwallowed = false;
    this.direction = { x: Math.sin(turn), y: -Math.cos(turn) };
    this.speed = between(...SPEED);
    Object.assign(this.node, { x: between(...AREA.x), y: between(...AREA.y), opacity: 255, sy: SIZE });
    this.face();
  }
  private face() {
    this.node.sx = this.direction.x > 0 ? SIZE : -SIZE;
  }
  swim(seconds: number) {
    if (this.isSwallowed) return;
    this.node.x += this.direction.x * this.speed * seconds;
    this.node.y += this.direction.y * this.speed * seconds;
  }

  private meet({ name, x, y }: Node) {
    if (this.isSwallowed) return;
    const { node, direction } = this;
    // The sign comes from the side of the wall the fish is on, so a second contact with the same
    // wall does not send it back.
    if (name === 'node_roc') this.vanish();
    else if (name === 'left' || name === 'right') direction.x = Math.sign(node.x - x) * Math.abs(direction.x);
    else if (name === 'top' || name === 'bottom') direction.y = Math.sign(node.y - y) * Math.abs(direction.y);
    this.face();
  }
  private vanish() {
    this.isSwallowed = true;
    tween(this.node)
      .to(SWALLOWED, { scale: 0.05, opacity: 0 }, 'quadIn')
      .call(() => {
        this.node.active = false;
        this.onGone();
      })
      .start();
  }
}
