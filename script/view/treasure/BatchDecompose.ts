/*
 * Gives each colour a row with the number of treasures that nobody wears, and hands exactly those
 * to askToPart on a tap. A change in the bag sets the row count again, and showRow gathers the
 * treasures from the model each time it runs.
 */
import { Button, Label, ref, type Node } from '@engine';
import { Each, Face, qualityColor } from '@kit';
import { askToPart, Parting } from '../../data/treasure/parting';
import { treasures } from '../../data/treasure/TreasureModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';

/**
 * The place plus 1 is the aptitude, so the order is fixed: place 2, '蓝色神器', gathers aptitude 3.
 */
const NAMES = ['白色神器', '绿色神器', '蓝色神器', '紫色神器', '橙色神器', '红色神器'];

/** Takes apart all treasures of a colour that nobody wears. */
export class BatchDecompose extends UIView {
  private rows = ref(Each);

  onOpen(below: UIID | 0) {
    this.rows.onChild = (row, place) => this.showRow(row, place);
    EventMgr.addEventListener(GameEvent.UPDATE_BAG, this.draw, this);
    this.draw();
  }
  private draw() {
    this.rows.count = NAMES.length;
  }
  private showRow(row: Node, place: number) {
    const spare = [...treasures().getAllMap().values()].filter(
        ({ employeeId, weaponConfig }) => !employeeId && weaponConfig.aptitude === place + 1,
      ),
      title = row.find('title')!.get(Label)!,
      button = row.find('decomposeBtn')!;
    title.text = NAMES[place]!;
    title.accent = qualityColor(place);
    row.find('count')!.get(Label)!.text = `（当前数量：${spare.length})`;
    button.get(Face)!.value = { gray: !spare.length };
    // With nothing to spare the button is off, so a tap cannot pass on an empty list.
    button.get(Button)!.enabled = spare.length > 0;
    // The tap takes the list gathered for this drawing, the same one that the count shows.
    button.get(Button)!.onTap = () => askToPart(Parting.Decompose, spare);
  }
}
