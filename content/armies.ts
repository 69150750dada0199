// The armies that towers, mines, unions, feasts and the campaign name: NpcConfig holds a team for each.
import { neat, power, range } from './economy';

export interface Army {
  /** also the id of the team in NpcConfig */
  id: number;
  /** which of a chapter's garrisons it is, from 1 */
  siege?: number;
  /** generals in the field; bosses stand alone */
  generals: number;
  power: number;
}
export const TOWER_FLOORS = 120,
  STAR_CHAPTERS = 10,
  STAR_STAGES = 6,
  UNION_BOSSES = 30,
  MINE_GRADES = 5,
  CHAPTERS = 36;

/** what is met on the way to each of a chapter's five points: 1 battle, 2 chest, 3 choice, 4 errand */
export const WAYS = ['21', '31', '121', '41', '2311'];
const SIEGE = '1',
  siegesOn = (way: string) => way.split(SIEGE).length - 1;
export const SIEGES = siegesOn(WAYS.join(''));

/** sect level that a chapter of the campaign is made for */
export const sectOfChapter = (chapter: number) => 1 + 1.6 * (chapter - 1);

export const towerArmy = (floor: number) => 10000 + floor,
  starArmy = (chapter: number, stage: number) => 11000 + STAR_STAGES * (chapter - 1) + stage,
  unionBoss = (stage: number) => 12000 + stage,
  mineArmy = (grade: number) => 13000 + grade,
  feastGuest = (feast: number) => 14000 + feast,
  /** one for each siege of a chapter; the last one holds the city itself */
  campaignArmy = (chapter: number, siege = SIEGES) => 15000 + SIEGES * (chapter - 1) + siege,
  armyAtPoint = (chapter: number, place: number) =>
    campaignArmy(chapter, siegesOn(WAYS.slice(0, place).join('')));
/** the challenges of all chapters are counted through */
export function armyOfChallenge(id: number) {
  const kinds = WAYS.join(''),
    passed = (id - 1) % kinds.length;
  return campaignArmy(1 + (id - 1 - passed) / kinds.length, siegesOn(kinds.slice(0, passed + 1)));
}

const size = (power: number) => (power < 20000 ? 3 : power < 100000 ? 4 : 5);
const army = (id: number, sect: number, share = 1): Army => {
  const strength = neat(share * power(sect));
  return { id, generals: size(strength), power: strength };
};
const alone = (id: number, sect: number, share: number): Army => ({ ...army(id, sect, share), generals: 1 });

/** generals of the first chapter's garrisons: a beginner's first fights are short */
const FEW = [1, 1, 2, 2, 2, 3, 3];
const garrison = (chapter: number, siege: number): Army => {
  const whole = army(campaignArmy(chapter, siege), sectOfChapter(chapter));
  return { ...whole, siege, generals: chapter > 1 ? whole.generals : FEW[siege - 1]! };
};

export const ARMIES: Army[] = [
  ...range(TOWER_FLOORS).map(floor => army(towerArmy(floor), 4 + floor / 2, 0.7)),
  ...range(STAR_CHAPTERS).flatMap(chapter =>
    range(STAR_STAGES).map(stage => army(starArmy(chapter, stage), 8 + 4.5 * (chapter - 1) + stage / 2, 0.8)),
  ),
  ...range(UNION_BOSSES).map(stage => alone(unionBoss(stage), 8 + 1.7 * stage, 5)),
  ...range(MINE_GRADES).map(grade => army(mineArmy(grade), 2 + 10 * grade, 0.35)),
  ...range(3).map(feast => alone(feastGuest(feast), 10 + 10 * feast, 5)),
  ...range(CHAPTERS).flatMap(chapter => range(SIEGES).map(siege => garrison(chapter, siege))),
];
