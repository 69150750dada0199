import { ConfigManager } from '../../config/ConfigManager';
import type { RedDotConfig } from '../../config/rows';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';

/** One red dot. It shows while it is lit and open. */
interface RedDotState {
  vary: boolean;
  IsOpen: boolean;
  children: RedDotState[];
  /** its parent, and on to the root; nothing for a dot that hangs nowhere */
  above?: RedDotState[];
}
type Tree = Map<number, RedDotState>;

function treeOf(rows: RedDotConfig[]): Tree {
  const tree: Tree = new Map(rows.map(({ id }) => [id, { vary: false, IsOpen: true, children: [] }])),
    rowOf = new Map(rows.map(row => [row.id, row]));
  for (const [id, dot] of tree) {
    const path = pathFrom(rowOf.get(id)!, rowOf);
    dot.above = path?.map(parent => tree.get(parent.id)!);
    dot.above?.[0]?.children.push(dot);
  }
  return tree;
}
/** the rows above one, up to its root; nothing when the table does not lead there */
function pathFrom(row: RedDotConfig, rowOf: Map<number, RedDotConfig>) {
  const path: RedDotConfig[] = [];
  while (row.red_tier > 1) {
    const parent = rowOf.get(row.red_dot_boss_id);
    if (!parent || path.includes(parent)) return;
    path.push(parent);
    row = parent;
  }
  return row.red_tier === 1 ? path : undefined;
}

/** Says which red dots are lit. A dot with others below it is lit while one of them is. */
export class RedDotControl {
  static readonly interest = new RedDotControl();
  /** there as soon as its table is */
  private tree?: Tree;

  constructor() {
    EventMgr.addEventListener(GameEvent.ACTIVITY_SHOW_UPDATE, this.sendRedMessage, this);
  }

  /** The ids are those of redDotType. */
  getRedMessage(id: number) {
    const rows = ConfigManager.getConfig('RedDotConfig');
    this.tree ??= rows && treeOf(rows);
    return this.tree?.get(id) ?? false;
  }
  isLit(id: number) {
    const dot = this.getRedMessage(id);
    return !!dot && dot.vary && dot.IsOpen;
  }
  redOpew(id: number) {
    this.opeRedDot(id, true);
  }
  redClose(id: number) {
    this.opeRedDot(id, false);
  }
  /** what is lit from now on is told anew */
  forget() {
    for (const dot of this.tree?.values() ?? []) dot.vary = false;
  }
  redVary(ids: number[] = []) {
    for (const id of ids) this.redOpew(id);
  }
  /** Lights a dot or puts it out; those above it follow. */
  opeRedDot(id: number, isLit: boolean) {
    const dot = this.getRedMessage(id);
    if (!dot) return;
    dot.vary = isLit;
    if (!dot.above) return console.error('红点Id ==' + id);
    for (const parent of dot.above) parent.vary = parent.children.some(child => child.vary && child.IsOpen);
    this.sendRedMessage();
  }

  /** for developers: all dots, into the log */
  showCurPointTree() {
    console.log(this.tree);
  }

  private sendRedMessage() {
    EventMgr.raiseEvent(GameEvent.Red_Dot_Message_Update);
  }
}
