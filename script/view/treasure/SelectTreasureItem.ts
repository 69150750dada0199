/*
 * Draws one pile of treasures as a row, with name, numbers and wearer, and passes a tap on its
 * button to the caller. It decides nothing itself: show gets all it needs and can be called again
 * for another pile.
 */
import { Button, Label, Node, ref } from '@engine';
import { Each, Face, qualityColor } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { STATS } from '../../data/treasure/growth';
import type { TreasureVo } from '../../data/treasure/TreasureVo';
import { ResKeeper } from '../../res/ResKeeper';
import { GridItem } from '../../ui/GridItem';
import { type Pile, pileName } from '../../utils/stacks';

/** A treasure that a disciple may put on. */
export class SelectTreasureItem extends ResKeeper {
  private good = ref(GridItem);
  private treasureName = ref(Label);
  private stats = ref(Each);
  private worn = ref(Node);
  private wearer = ref(Label);
  private wearBtn = ref(Button);

  /** `isChange`: there is another one in the slot */
  show([treasure, count]: Pile<TreasureVo>, isChange: boolean, onWear: () => void) {
    const { weaponConfig, employeeId } = treasure;
    this.good.data = treasure;
    this.treasureName.text = pileName(weaponConfig.name, count);
    // Aptitude counts from 1 and the colours from 0, so aptitude 3 takes colour 2.
    this.treasureName.accent = qualityColor(weaponConfig.aptitude - 1);
    this.stats.value = STATS.map(([name, text]) => `${text}：${treasure[name]}`);
    // Mark and label go together. Without a wearer the old text may stay, as it is hidden.
    this.worn.active = this.wearer.node.active = employeeId > 0;
    if (employeeId) this.wearer.text = `【已被${ConfigHelper.getEmployeeConfig(employeeId)?.name}装备】`;
    this.wearBtn.node.get(Face)!.value = isChange ? '更换' : '穿戴';
    // Replaced at each show, so the button acts on the pile now in the row.
    this.wearBtn.onTap = onWear;
  }
}
