/*
 * Draws one region from the map data the server has sent: its count of known generals, its lock
 * and their figures. The owner passes the whole answer and a place, which picks this region's
 * entry from each of the lists.
 */
import { Label, Node, ref, Sprite } from '@engine';
import { Each } from '@kit';
import { ConfigManager } from '../../config/ConfigManager';
import { AppConst } from '../../names/AppConst';
import { ColorConst } from '../../names/ColorConst';
import type { EmployeeEmployeeGiftMapGetListOkPro } from '../../proto/employee';
import { ResKeeper } from '../../res/ResKeeper';

/** A region on the map, with those of its generals whom the player knows. */
export class RegionSpot extends ResKeeper {
  private mydq = ref(Sprite);
  private suo = ref(Node);
  private label_num = ref(Label);
  private people = ref(Each);

  show({ now, max, status }: EmployeeEmployeeGiftMapGetListOkPro, place: number) {
    const isOpen = !!status[place],
      known = now[place] ?? 0,
      hosts = ConfigManager.getConfig('EmployeeGiftConfig')!.filter(({ map }) => map === place + 1);
    this.label_num.text = `结识：${known}/${max[place] ?? 0}`;
    this.mydq.color = isOpen ? ColorConst.WHITE : ColorConst.GREY;
    this.suo.active = !isOpen;
    this.people.onChild = (figure, i) =>
      this.setSprite(`${AppConst.empFigure}idle/${hosts[i]!.id}`, figure.get(Sprite)!);
    // Capped so that hosts[i] exists for each figure: 5 known with 4 rows gives 4 figures.
    this.people.count = Math.min(known, hosts.length);
  }
}
