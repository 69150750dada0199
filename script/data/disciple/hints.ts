// What the player could do for a disciple right now.
import { ConfigHelper } from '../../config/ConfigHelper';
import { CCYID, Feature } from '../../names/enums';
import { getGood } from '../bag/goods';
import { pets } from '../pet/PetModel';
import { isOpenAt } from '../player/functions';
import { myGrade } from '../player/grades';
import { treasures } from '../treasure/TreasureModel';
import type { EmployeeVO, OwnedDisciple } from './EmployeeVO';
import { fetterAt } from './fetters';
import { numbersIn } from './lists';

/** Something that a disciple may carry. */
interface Gear {
  id: number;
  combat: number | string;
  /** who rides or wears it; 0 or less: nobody */
  employeeId: number;
}

/** highest level of a disciple's skill */
export const SKILL_TOP = 15;
/** cultivation raises a disciple's level, scrolls his heart method */
export const CULTIVATION = CCYID.XIUWEI,
  SCROLLS = CCYID.ctlg;

/** pieces that call a disciple to the sect */
export const piecesFor = ({ config }: EmployeeVO) => parseInt(config.piece_count);
export const isRecruitable = (disciple: EmployeeVO) =>
  getGood(disciple.config.piece_item) >= piecesFor(disciple);

/** the one in his only slot, or 0 */
export const treasureOf = ({ data }: OwnedDisciple) => numbersIn(data.weapons)[0] ?? 0;

type Owned = (id: number) => EmployeeVO | undefined;

/** by the screens where it can be done */
export const hintsFor = (disciple: OwnedDisciple, owned: Owned) => ({
  /** a better mount, and a better treasure, is free */
  SpiritAnimal: isOpenAt(Feature.Mounts) && hasBetter(pets().getAllPetList(), disciple.data.pet),
  Treasure:
    isOpenAt(Feature.TreasureRoom) && hasBetter([...treasures().getAllMap().values()], treasureOf(disciple)),
  LStar: canRise(disciple),
  DevilBody: canStudy(disciple),
  SkillUp: canLearn(disciple),
  Fetter: canBond(disciple, owned),
});
export type Hints = ReturnType<typeof hintsFor>;

/** to which the sect can lead a disciple */
export const highestLevel = () => myGrade()?.emp_level ?? 0;
/** he can reach the next level at once */
export function canTrain({ data }: OwnedDisciple) {
  const step = ConfigHelper.getEmployeeLevelConfig(data.qualityLevel, data.level);
  return !!step && data.level < highestLevel() && getGood(CULTIVATION) >= step.exp;
}

function hasBetter(all: readonly Gear[], worn?: number) {
  const present = all.find(({ id }) => id === worn),
    least = present ? Number(present.combat) : -1;
  return all.some(({ employeeId, combat }) => employeeId <= 0 && Number(combat) > least);
}
function canRise({ data, config }: OwnedDisciple) {
  const step = ConfigHelper.getEmployeeStarConfig(data.qualityLevel, data.star);
  return !!step && getGood(config.piece_item) >= step.debris && data.star < config.max_star_level;
}
function canStudy({ data, config }: OwnedDisciple) {
  const step = ConfigHelper.getEmployeeHeartConfig(data.qualityLevel, data.heartLevel);
  return (
    !!step &&
    data.heartLevel < config.max_heart_level &&
    data.level >= step.level &&
    getGood(SCROLLS) >= step.heart
  );
}
function canLearn({ data }: OwnedDisciple) {
  const skills = numbersIn(data.skillIds),
    levels = numbersIn(data.skillLevels);
  return levels.includes(0) || levels.some((level, place) => canRaise(skills[place]!, level));
}
export function canRaise(skill: number, level: number) {
  if (level < 1 || level >= SKILL_TOP) return false;
  const { quality } = ConfigHelper.getSkillConfig(skill) ?? {},
    cost = quality && ConfigHelper.getSkillConsumeConfig(quality, level);
  return !!cost && getGood(cost.item_ids) >= Number(cost.item_nums);
}
function canBond({ data }: OwnedDisciple, owned: Owned) {
  const levels = numbersIn(data.relationLevels);
  return numbersIn(data.relationIds).some((id, place) => fetterAt(id, levels[place]!, owned)?.isReady);
}
