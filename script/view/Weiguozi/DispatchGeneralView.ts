import { List, ref, Toggle } from '@engine';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { strongestFirst } from './candidates';
import { DispatchGeneralItem } from './DispatchGeneralItem';

/** Finds somebody for a place of the line-up. */
export class DispatchGeneralView extends UIView {
  private list = ref(List);
  private showPlaced = ref(Toggle);
  private lineUp: number[] = [];
  private index = 0;

  init() {
    this.showPlaced.onChange = () => this.showOwned();
  }
  onOpen(below: UIID | 0, args: { index: number; battleGeneralsData: number[] }) {
    this.index = args.index;
    this.lineUp = args.battleGeneralsData;
    EventMgr.addEventListener(GameEvent.BATTLE_GENERALS, () => this.close(), this);
    this.showOwned();
  }
  showOwned() {
    const isPlaced = (id: number) => this.lineUp.includes(id),
      shown = strongestFirst().filter(({ config }) => this.showPlaced.checked || !isPlaced(config.id));
    this.list.onCell = (row, i) => {
      const disciple = shown[i]!;
      row.get(DispatchGeneralItem)!.show(disciple, isPlaced(disciple.config.id), this.index);
    };
    this.list.count = shown.length;
  }
}
