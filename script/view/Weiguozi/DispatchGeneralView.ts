/*
 * Lists the owned disciples, strongest first, and hands the one that is tapped to the callback of
 * its opener. It changes no line-up itself: the choice carries the place, the id and whether he is
 * to leave, and the view closes after it.
 */
import { List, ref, Toggle } from '@engine';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { type Choice, strongestFirst } from './candidates';
import { DispatchGeneralItem } from './DispatchGeneralItem';

interface Args {
  /** the place for which somebody is sought */
  index: number;
  /**
   * ids by place, 0 where nobody stands
   */
  battleGeneralsData: number[];
  choose: (choice: Choice) => void;
}

/** Finds somebody for a place of the line-up. */
export class DispatchGeneralView extends UIView {
  private list = ref(List);
  private showPlaced = ref(Toggle);
  private args!: Args;

  init() {
    this.showPlaced.onChange = () => this.showOwned();
  }
  onOpen(below: UIID | 0, args: Args) {
    this.args = args;
    this.showOwned();
  }
  showOwned() {
    // Those already placed are listed only while the toggle is on, since only then can they be
    // called back.
    const { index, battleGeneralsData, choose } = this.args,
      isPlaced = (id: number) => battleGeneralsData.includes(id),
      shown = strongestFirst().filter(({ config }) => this.showPlaced.checked || !isPlaced(config.id));
    this.list.onCell = (row, i) => {
      const disciple = shown[i]!,
        generalsId = disciple.config.id,
        isUnload = isPlaced(generalsId),
        item = row.get(DispatchGeneralItem)!;
      item.show(disciple, isUnload);
      item.btn.onTap = () => {
        choose({ index, generalsId, isUnload });
        this.close();
      };
    };
    this.list.count = shown.length;
  }
}
