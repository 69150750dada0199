import { EventMgr } from '../events/EventMgr';
import { redDotType } from '../names/enums';
import { GameEvent } from './EventConst';

/** levels of the tree, and digits of its ids */
const LEVELS = 5;
const pathOf = (id: number) => String(id).replaceAll('0', '');

/**
 * A tree of red dots that needs no table: an id's digits, without zeros, are its way from the root. RedControl knows
 * each place by its digits with zeros behind them; the game's own dots are those of RedDotControl.
 */
export class RedControl {
  static readonly interest = new RedControl();
  private places = new Map<string, boolean>();
  private flags = new Map<number, boolean>();

  constructor() {
    const ids = Object.values(redDotType).filter(id => typeof id === 'number');
    for (const path of ids.map(pathOf))
      for (let level = 1; level <= path.length; level++) this.places.set(path.slice(0, level), false);
  }

  getRedMessage(id: number) {
    return this.flags.get(id) ?? false;
  }
  redOpew(id: number) {
    this.change(id, true);
  }
  redClose(id: number) {
    this.change(id, false);
  }
  redVary(ids: number[] = []) {
    for (const id of ids) this.redOpew(id);
  }

  private change(id: number, isLit: boolean) {
    const path = pathOf(id);
    if (path.length === 1) this.flags.set(id, isLit);
    else if (this.places.has(path)) this.light(path, isLit);
    else return console.log('红点数据异常');
    EventMgr.raiseEvent(GameEvent.Red_Dot_Message_Update);
  }
  /** Those above follow. */
  private light(path: string, isLit: boolean) {
    this.places.set(path, isLit);
    this.flags.set(Number(path.padEnd(LEVELS, '0')), isLit);
    const parent = path.slice(0, -1),
      isBelow = (other: string) => other.length === path.length && other.startsWith(parent);
    if (parent)
      this.light(
        parent,
        [...this.places].some(([other, lit]) => lit && isBelow(other)),
      );
  }
}
