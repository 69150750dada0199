/*
 * Draws one entry of the boss list and settles which bosses can be looked at. Ids are compared by
 * size, so the bosses have to be numbered in the order in which they are fought. The owner calls
 * show() for a place in the list and sets onChoose, which is run for an open boss only.
 */
import { Button, Label, Node, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { AppConst } from '../../names/AppConst';
import { Phrase } from '../../names/enums';
import type { ConsortiaGetCallBossListOkPro } from '../../proto/consortia';
import { ResKeeper } from '../../res/ResKeeper';
import { tell } from '../../screens/phrases';

/** in place of the present boss */
export const ALL_BEATEN = -1;
/** he has been beaten, or is fought now */
export const isOpen = ({ curBossId }: ConsortiaGetCallBossListOkPro, boss: number) =>
  curBossId === ALL_BEATEN || boss <= curBossId;

/** One of the bosses: beaten, fought now, or still to come. */
export class UnionBossItem extends ResKeeper {
  private head = ref(Sprite);
  private stage = ref(Label);
  private clear = ref(Node);
  private locked = ref(Node);
  private now = ref(Node);
  private chosen = ref(Node);
  onChoose = () => {};

  show(list: ConsortiaGetCallBossListOkPro, place: number) {
    const { bossIds, curBossId, bossId } = list,
      id = bossIds[place]!,
      { name, boss_id } = ConfigHelper.getConsortiaBossConfig(id)!,
      boss = ConfigHelper.getNpcEmployeeConfig(ConfigHelper.getNpcConfig(boss_id)?.employee_ids ?? 0),
      isAhead = !isOpen(list, id);
    this.stage.text = name;
    if (boss) this.setSprite(AppConst.npcempIcon + boss.icon, this.head);
    this.locked.active = isAhead;
    // With boss 3 under attack, 2 is clear, 3 is now and 4 is locked. Once all are beaten,
    // curBossId matches no entry and every one is clear.
    this.clear.active = !isAhead && id !== curBossId;
    this.now.active = id === curBossId;
    this.chosen.active = id === bossId;
    // onChoose is looked up at the tap, so the owner may set it after show().
    this.node.get(Button)!.onTap = () => (isAhead ? tell(Phrase.PathClosed) : this.onChoose());
  }
}
