// Parts of a screen are seen when they are whole.
import { clock } from './clock';
import { Component, timers } from './component';
import { attempt } from './fault';
import { Node } from './node';

/** frames without a missing picture */
const CALM = 3,
  /** milliseconds after which nobody waits any longer */
  LONGEST = 1000,
  /** the same for a page that can't be seen before it is whole */
  PATIENCE = 3000,
  /** and for one that nobody waits for */
  LEISURE = 10_000;

/** nodes of which a part is on its way */
const owed = new Set<{ node: Node }>();
const owes = (whole: Node) => [...owed].some(({ node }) => node.shown && node.within(whole));
/** A part of a node is on its way, such as a panel or a figure: whoever waits for the node waits for it, too. */
export function owe<Part>(node: Node, part: Promise<Part>) {
  const debt = { node },
    pay = () => void owed.delete(debt);
  owed.add(debt);
  part.then(pay, pay);
  return part;
}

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
    const scene = this.node.scene!,
      isDrawn = scene.isDrawn() && !owes(scene.root);
    this.calm = isDrawn ? this.calm + 1 : 0;
    if (waited < this.shortest || (this.calm < CALM && waited < this.longest)) return;
    this.destroy();
    this.done();
  }
}

/** Calls back when everything in view is there with its pictures; milliseconds say when at the earliest, and at the latest. */
export const whenDrawn = (node: Node, done: () => void, shortest = 0, longest = LONGEST) =>
  void node.use(new Watch(done, shortest, longest));

/** its panels, figures and pictures are there, and whatever else it waits for */
const isWhole = (node: Node, isReady: () => boolean) => node.scene!.isDrawn(node) && !owes(node) && isReady();

/** who waits to be seen, and what looks after him */
const coming = new Map<Node, () => void>();

/** Shows a node when it is whole, all at once; until then one sees what lies behind it, and touches nothing. `isReady`
 *  tells whether all has come that it will show. */
export function appear(node: Node, done?: () => void, isReady = () => true) {
  const { scene } = node,
    since = clock.now(),
    show = () => {
      node.veiled = false;
      done?.();
    };
  scene?.watches.delete(coming.get(node)!);
  coming.delete(node);
  // without a screen everything is drawn at once
  if (!scene || scene.isDrawn(node)) return show();
  node.veiled = true;
  const look = () => {
    const isThere = node.valid && node.scene === scene;
    if (isThere && clock.now() - since < PATIENCE && !isWhole(node, isReady)) return;
    scene.watches.delete(look);
    coming.delete(node);
    if (isThere) attempt(show, null);
    else node.veiled = false;
  };
  coming.set(node, look);
  scene.watches.add(look);
}

interface Play {
  begin(): void;
  end(): void;
  /** the player looks at something else, and has time */
  isCalm(): boolean;
  isReady?(): boolean;
}
/** ends the rehearsal that is under way */
let curtain = () => {};
export const endRehearsal = () => curtain();
/** Shows a node behind everything else, where nobody sees it and nothing happens by itself, until it has its pictures. False
 *  if that was cut short. */
export async function rehearse(node: Node, stage: Node, { begin, end, isCalm, isReady = () => true }: Play) {
  const wings = new Node({ name: 'wings', w: stage.w, h: stage.h }),
    since = clock.now();
  let isOver = false;
  endRehearsal();
  curtain = () => {
    curtain = () => {};
    isOver = true;
    end();
    wings.destroy();
  };
  wings.veiled = wings.frozen = true;
  stage.insert(wings, 0);
  wings.add(node);
  begin();
  do await new Promise<void>(next => timers.once(next));
  while (!isOver && isCalm() && clock.now() - since < LEISURE && !isWhole(node, isReady));
  const isCut = isOver || !isCalm();
  if (!isOver) endRehearsal();
  return !isCut;
}

/** One of several parts that share a place is shown, and the one that was there stays until it is whole. */
export function takePlace(next: Node, ...others: Node[]) {
  const isThere = next.active && !next.veiled,
    leave = () => {
      // the player may have turned on meanwhile
      if (next.active) for (const other of others) other.active = false;
    };
  next.active = true;
  for (const other of others) if (other.veiled) other.active = false;
  if (isThere) leave();
  else appear(next, leave);
}
