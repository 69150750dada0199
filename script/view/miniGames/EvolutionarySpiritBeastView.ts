import { Node, ref, type Touch } from '@engine';
import { Each } from '@kit';
import type { UIID } from '../../names/UIID';
import { swallow } from '../../screens/UIView';
import { MiniGame } from './MiniGame';
import { Roc } from './Roc';
import { Tiddler } from './Tiddler';

const FRY = 10,
  /** seconds in which the player reads what to do */
  HINT = 1,
  /** where the great fish can go, from the middle of the pool */
  AREA = { x: [-280, 280], y: [-628, 660] } as const,
  within = (value: number, [least, most]: readonly [number, number]) =>
    Math.floor(Math.max(least, Math.min(most, value)));

/** A great fish cannot become what it should be before it has swallowed ten small ones. */
export class EvolutionarySpiritBeastView extends MiniGame {
  gameTime = 120;
  private node_click = ref(Node);
  private node_roc = ref(Roc);
  private shoal = ref(Each);
  private node_hint = ref(Node);
  private isSwimming = false;
  /** the point of the last move: a touch that is cut off has none of its own */
  private last?: Touch;

  init() {
    this.node_click.on('swallow', swallow);
    this.node_click.on(
      'move',
      (touch: Touch) => {
        this.last = touch;
        this.steer(touch);
      },
      this,
    );
    this.node_click.on('up', (touch: Touch) => this.steer(touch), this);
    this.node_click.on('cancel', () => this.last && this.steer(this.last), this);
  }
  onOpen(below: UIID | 0, affair: number) {
    super.onOpen(below, affair);
    this.isSwimming = false;
    this.last = undefined;
    this.node_hint.active = true;
    this.node_roc.begin();
    this.shoal.count = FRY;
    for (const fish of this.fish) {
      fish.begin();
      fish.onGone = () => this.isWon && this.gameOver();
    }
    this.once(() => {
      this.isSwimming = true;
      this.node_hint.active = false;
      this.startCountdown();
    }, HINT);
  }
  private get fish() {
    return this.shoal.node.children.filter(({ active }) => active).map(node => node.get(Tiddler)!);
  }
  protected get isWon() {
    return !this.fish.length;
  }

  private steer({ x, y }: Touch) {
    if (this.isOver) return;
    const [across, up] = this.node_click.toLocal(x, y);
    this.node_roc.head({ x: within(across, AREA.x), y: within(up, AREA.y) });
  }
  update(seconds: number) {
    if (!this.goesOn) return;
    this.node_roc.swim(seconds);
    if (this.isSwimming) for (const fish of this.fish) fish.swim(seconds);
  }
  protected celebrate(done: () => void) {
    if (this.grade < 2) this.node_roc.evolve(done);
    else done();
  }
}
