/*
 * Fills the rows of a breakthrough with pairs of old and new values, then plays a sound and a
 * light. The old values come with the arguments; the new ones are worked out here from the tables.
 */
import { Node, ref } from '@engine';
import { Change, effect, play } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { EmployeeUpgradeConfig } from '../../config/rows';
import type { DiscipleDataInfo } from '../../data/disciple/EmployeeVO';
import type { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';

const LAST_STAGE = 10,
  TOP = 500;

/** A disciple has broken through: his realm and his strength, before and after. */
export class BreakHandler extends UIView {
  private light = ref(Node);
  private realm = ref(Change);
  private attack = ref(Change);
  private hp = ref(Change);
  private magic = ref(Change);

  onOpen(below: UIID | 0, args?: [stage: EmployeeUpgradeConfig, before: DiscipleDataInfo]) {
    if (!args) return;
    // The stage is capped: 9 looks up 10, and 10 looks up 10 again.
    const [{ upgrade }, { employeeId, level, ...before }] = args,
      { aptitude } = ConfigHelper.getEmployeeConfig(employeeId)!,
      next = ConfigHelper.getEmployeeUpgradeConfig(aptitude, Math.min(LAST_STAGE, upgrade + 1)),
      realmAt = (at: number) => ConfigHelper.getEmployeeLevelConfig(aptitude, at)?.name ?? '';
    // Level 499 still passes, 500 does not. The return comes before any row is filled and before
    // sound and light.
    if (level + 1 > TOP) return TipsMgr.showTips('已满级');
    this.realm.value = [realmAt(level), realmAt(level + 1)];
    // A missing stage row counts as a gain of 0, so both numbers are then equal.
    for (const name of ['attack', 'hp', 'magic'] as const)
      this[name].value = [before[name], before[name] + (next?.[name] ?? 0)];
    this.sound('main/get/effect_dress_open_one');
    play(this.light, effect('level-up')).scale = 1.4;
  }
}
