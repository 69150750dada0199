// What a fight's outcome means: stars, the best fighter, and how things stand in the mode in which it was fought.
import { ConfigHelper } from '../../config/ConfigHelper';
import { messageOf } from '../../network/talk';
import type { BeginFighting } from '../../proto/Base/AbstractData';
import { ConsortiaGetCallBossListOkPro } from '../../proto/consortia';
import { PointsBeginTowerPointsOkPro } from '../../proto/points';
import { tower } from '../passBeheading/PassBeheadingModel';
import { fighterOf, reportOf } from './record';

/** one less for each general lost, but a victory has one at least; the star chart has conditions of its own */
export function starsOf(record: BeginFighting) {
  if (record instanceof PointsBeginTowerPointsOkPro) return record.star.filter(Boolean).length;
  const { myReportRecords } = record,
    fallen = myReportRecords.filter(text => !reportOf(text).isStanding).length;
  return Math.max(1, 3 - fallen);
}

/** the own general who did the most harm, and how much of all harm it was */
export function bestOf({ myFighterStates, myReportRecords }: BeginFighting) {
  const harms = myReportRecords.map(text => {
      const { damage, skillDamage } = reportOf(text);
      return Number(damage) + skillDamage;
    }),
    most = Math.max(0, ...harms),
    total = harms.reduce((sum, harm) => sum + harm, 0);
  if (!most) return;
  return { id: fighterOf(myFighterStates[harms.indexOf(most)]).id, harm: most, share: most / total };
}

/** the first floor of the tower that is not cleared yet; nothing above the last one */
export const nextFloor = () => tower().floors[tower().getMaxLayers()];

/** a boss lives ten times as long as his row says */
const LIVES = 10;
/** percent of the union boss's health that a fight has cost him */
export function bossShare(hurt: number) {
  const { bossId } = messageOf(ConsortiaGetCallBossListOkPro),
    army = ConfigHelper.getConsortiaBossConfig(bossId - 1)?.boss_id ?? 0,
    boss = ConfigHelper.getNpcEmployeeConfig(ConfigHelper.getNpcConfig(army)?.employee_ids ?? 0);
  return boss && 100 * Math.min(1, Math.max(0, hurt / (LIVES * boss.hp)));
}
