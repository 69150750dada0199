import { clock, Component, type Node } from '@engine';

/** frames without a missing picture */
const CALM = 3,
  /** milliseconds after which nobody waits any longer */
  LONGEST = 1000;
/** drawn, but not seen */
export const FAINT = 1;

class Watch extends Component {
  private since = clock.now();
  private calm = 0;
  constructor(
    private done: () => void,
    private shortest: number,
    private longest: number,
  ) {
    super();
  }

  update() {
    const waited = clock.now() - this.since;
    this.calm = this.node.scene!.isDrawn() ? this.calm + 1 : 0;
    if (waited < this.shortest || (this.calm < CALM && waited < this.longest)) return;
    this.destroy();
    this.done();
  }
}

/** Calls back when everything in view has its pictures; milliseconds say when at the earliest, and at the latest. */
export const whenDrawn = (node: Node, done: () => void, shortest = 0, longest = LONGEST) =>
  void node.use(new Watch(done, shortest, longest));

/** Shows a node as soon as it has its pictures; until then one sees what lies behind it. */
export function appear(node: Node, done?: () => void) {
  node.opacity = FAINT;
  whenDrawn(node, () => {
    node.opacity = 255;
    done?.();
  });
}
