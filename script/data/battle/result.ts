// What a fight's outcome means: stars, the best fighter, and how things stand in the mode in which it was fought.
import { ConfigHelper } from '../../config/ConfigHelper';
import { LIVES_OF_BOSS } from '../../names/enums';
import type { BeginFighting } from '../../proto/Base/AbstractData';
import type { ConsortiaBeginBossFightOkPro } from '../../proto/consortia';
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

/** percent of the union boss's health that a fight has cost him */
export function bossShare({ otherFighterStates, hurtNum }: ConsortiaBeginBossFightOkPro) {
  const boss = ConfigHelper.getNpcEmployeeConfig(fighterOf(otherFighterStates[0]).id),
    hurt = Number(hurtNum);
  return boss && 100 * Math.min(1, Math.max(0, hurt / (LIVES_OF_BOSS * boss.hp)));
}
