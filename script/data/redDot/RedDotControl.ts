import { ConfigManager } from '../../common/ConfigManager';
import { EventMgr } from '../../common/EventMgr';
import type { RedDotConfig } from '../../config/rows';
import { GameEvent } from '../../misc/EventConst';

/** One red dot. It shows while it is lit and open. */
export class RedDotState {
  vary = false;
  IsOpen = true;
  children: RedDotState[] = [];
  /** its parent, and on to the root; nothing for a dot that hangs nowhere */
  above?: RedDotState[];

  constructor(readonly row: RedDotConfig) {}
}

/** Says which red dots are lit. A dot with others below it is lit while one of them is. */
export class RedDotControl {
  private static tree?: RedDotControl;
  /** The tree, built from its table when it is first asked for: the tables must be loaded by then. */
  static get interest() {
    return (this.tree ??= new RedDotControl(ConfigManager.getConfig('RedDotConfig')!));
  }

  private dots: Map<number, RedDotState>;

  constructor(rows: RedDotConfig[]) {
    this.dots = new Map(rows.map(row => [row.id, new RedDotState(row)]));
    for (const dot of this.dots.values()) {
      dot.above = this.pathFrom(dot);
      dot.above?.[0]?.children.push(dot);
    }
    EventMgr.addEventListener(GameEvent.ACTIVITY_SHOW_UPDATE, this.sendRedMessage, this);
  }

  /** The ids are those of redDotType. */
  getRedMessage(id: number) {
    return this.dots.get(id) ?? false;
  }
  redOpew(id: number) {
    this.opeRedDot(id, true);
  }
  redClose(id: number) {
    this.opeRedDot(id, false);
  }
  redVary(ids: number[] = []) {
    for (const id of ids) this.redOpew(id);
  }
  /** Lights a dot or puts it out; those above it follow. */
  opeRedDot(id: number, isLit: boolean) {
    const dot = this.dots.get(id);
    if (!dot) return;
    dot.vary = isLit;
    if (!dot.above) return console.error('红点Id ==' + id);
    for (const parent of dot.above) parent.vary = parent.children.some(child => child.vary && child.IsOpen);
    this.sendRedMessage();
  }

  private sendRedMessage() {
    EventMgr.raiseEvent(GameEvent.Red_Dot_Message_Update);
  }
  /** the dots above one, up to its root; nothing when the table does not lead there */
  private pathFrom({ row }: RedDotState) {
    const path: RedDotState[] = [];
    while (row.red_tier > 1) {
      const parent = this.dots.get(row.red_dot_boss_id);
      if (!parent || path.includes(parent)) return;
      path.push(parent);
      row = parent.row;
    }
    return row.red_tier === 1 ? path : undefined;
  }
}
