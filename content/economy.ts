// The curves on which all numbers of the sample game rest. Tables and local server reckon with the same ones.

/** highest level of the sect, of the city's buildings and of fiefs */
export const SECT_LEVELS = 60,
  BUILDING_LEVELS = 60,
  FIEF_LEVELS = 9;

export const range = (count: number, from = 1) => Array.from({ length: count }, (_, i) => from + i);
/** two leading digits are enough to read: 1234 becomes 1200, 57 becomes 55 */
export function neat(value: number): number {
  const unit = value < 10 ? 1 : value < 100 ? 5 : 10 ** (Math.floor(Math.log10(value)) - 1);
  return Math.round(value / unit) * unit;
}

/** coins a second of a well-kept sect: the measure of costs, rewards and promotions */
export const earning = (sect: number) => 16 * sect ** 2.15;
/** that many minutes of a sect's earnings, as a round price or reward */
export const minutes = (count: number, sect: number) => neat(count * 60 * earning(sect));
/** level of a sect whose master has come twice a day for so long, without paying: npm run month shows him */
export const sectAfter = (days: number) => 12.5 * days ** 0.36;
/** prestige that tasks and victories of a level bring */
export const prestige = (sect: number) => neat(20 * sect ** 1.5),
  /** what a promotion takes: the first ones come by themselves, later each takes its days */
  esteem = (sect: number) => Math.max(prestige(sect), Math.min(1600, 500 * (sect - 8)));
/** cultivation that a step of the campaign brings; what disciples need keeps pace with it */
export const insight = (sect: number) => neat(60 * sect ** 2.1);
/** by how much a pill surpasses what it says: so it is worth taking at any level */
export const potency = (sect: number) => Math.max(1, insight(sect) / insight(5));
/** what a coin to a sect of the third level is to this one: prizes that are told in coins keep their worth */
export const wealth = (sect: number) => Math.max(1, earning(sect) / earning(3));
/** combat power of a well-kept line-up: the force, intelligence, politics and command of all its disciples */
export const power = (sect: number) => neat(600 * sect ** 2.2);

/** the buildings that make coins */
export const INDUSTRY = [102, 103, 104, 105];
/** sect level at which a fief comes within reach */
export const sectOfFief = (fief: number) => 4 + 5 * fief;
const industry = (level: number) => 5 * level ** 1.7;
/** what a building makes a second without workers and disciples: coins, or the material of its kind */
export function output(building: number, level: number): number {
  if (level < 1) return 0;
  if (building <= 10) return industry(sectOfFief(building)) * (0.4 + 0.2 * level);
  if (building <= 105) return (industry(level) * (building - 100)) / 2;
  return building <= 113 ? 1.5 * level ** 1.4 : 0;
}
/** a worker raises the output of his building by one percent, the King hall all output by one percent a level */
export const workersOfBuilding = (sect: number) => 10 + 2 * sect,
  population = (housing: number) => 20 + 15 * housing;
/** thousandths of a good's worth for which the market exchanges it */
export const exchange = (market: number) => 600 + 5 * market;
/** coins of one tap on the treasury, and the taps of a day */
export const treasuryTap = (hall: number) => minutes(0.5, Math.max(1, hall)),
  TREASURY_TAPS = 30;

/** writs for craftsmen that the next step of a building takes: about as many as promotions and errands bring */
export const writs = (level: number) => Math.floor(Math.max(level / 4, 3 * (level - 7)));
/** by how much a step costs more than it did in the first days, when everything is quickly built */
const effort = (level: number) => Math.max(1, Math.min((level / 5) ** 2.8, 90 / level ** 0.6));
/** Of each material, what the next step of a building takes, and what a warehouse holds: six such steps, which the fields
 *  bring in hours at first, and later in a day or two. */
export const material = (level: number) => neat(40 + 20 * level + 3 * level ** 3.8 * effort(level)),
  store = (warehouse: number) => neat(2500 * warehouse + 6 * material(warehouse));
