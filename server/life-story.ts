// Lives of old, lived again year by year: each choice changes the one who makes it, and may lead to another year.
import { wealth } from '@content/economy';
import { buffAfter, BUFFS, endingOf, fameOf, foeOf, yearOf } from '@content/lives';
import { rowsById, rowsOf } from '@content/tables';
import { CCYID } from '@script/names/enums/goods';
import { redDotType } from '@script/names/enums/redDots';
import { TiliType } from '@script/names/enums/world';
import {
  PointsBeginCharacterOkPro,
  PointsBeginCharacterPro,
  PointsChallengeCharacterOkPro,
  PointsChallengeCharacterPro,
  PointsFinishCharacterOkPro,
  PointsFinishCharacterPro,
  PointsGetCharacterHistoryListOkPro,
  PointsGetCharacterHistoryListPro,
  PointsGetCharacterListOkPro,
  PointsGetCharacterListPro,
} from '@script/proto/points';
import { armyOf, npcArmy } from './armies';
import { fight } from './battle';
import { COINS, type Player, numbers, on, part, pick, profile, refuse, reply } from './frame';
import { redDot } from './reddots';
import { stamina } from './stamina';

/**
 * Runs a life as a small state machine: a challenge creates it, each step applies one option and
 * draws the next event, and finishing grades it, files it under past lives and clears it. The
 * current life is kept in the player's story, and its next field decides what a step may do: an
 * event's options, or the last fight once the years are used up. Wine is spent when a life begins
 * or is swept, coins year by year. The best grade of each character decides whether he can be
 * swept and whether the one after him opens.
 */
const CHARACTERS = rowsById('CharacterConfig'),
  GRADES = rowsById('CharacterGrandConfig'),
  EVENTS = rowsById('CharacterEventConfig'),
  OPTIONS = rowsById('CharacterOptionConfig'),
  COSTS = new Map(
    rowsOf('CharacterLifeConfig').map(row => [`${row.character_id} ${row.age}`, row.cost_percent]),
  ),
  PURCHASES = rowsOf('VipLevelConfig').map(row => row.max_character_num);

/** years until the last fight */
export const YEARS = 30;
/**
 * LETTERS runs from best to worst, so a higher index is a worse grade and the first limit that
 * holds decides. Infinity makes sure that C catches whatever is left.
 */
const SWEEP = 2,
  FIGHT = 1,
  /** instead of an option and an event: the last fight */
  END = -1,
  TRAITS = ['心情', '体魄', '魅力', '学识', '功业'],
  PHYSIQUE = 1,
  /** with what everybody is born, and the most that counts */
  BORN_WITH = [20, 40, 20, 20, 0],
  MOST = 200,
  /** by how much a life may miss what the best grade asks for */
  LETTERS: [letter: string, missing: number][] = [
    ['S', 0],
    ['A', 12],
    ['B', 40],
    ['C', Infinity],
  ],
  /** the best grade of whoever leaves before his last fight is won */
  UNFINISHED = 'B',
  /** a foe on the way, measured by the nemesis */
  RIVAL = 0.6,
  /** past lives that are remembered of each character */
  REMEMBERED = 20;

/**
 * events and params grow together, one entry for each year lived, so their length also tells the
 * age.
 */
interface Life {
  character: number;
  events: number[];
  /** of each event the option taken, after a fight with |1 or |0 */
  params: string[];
  /**
   * Raw sums, without buffs or bounds; traitsOf gives the values that count. The order is that of
   * TRAITS and of a character's weights.
   */
  traits: number[];
  buffs: number[];
  next: number;
  hasWon: boolean;
}
interface Past {
  traits: number[];
  grade: number;
}
/**
 * The past lives of each character are kept with the latest first.
 */
const story = part('lifeStory', () => ({
  now: null as Life | null,
  /** the best grade of each character, in the order in which they were first lived */
  finished: [] as [character: number, grade: number][],
  past: {} as Record<number, Past[]>,
}));
const wine = stamina(TiliType.Shuguozhi, 5, player => PURCHASES[profile(player).vip] ?? 0);

/**
 * Read once at load; if the table had no such row, the module would fail to load.
 */
const { player_level: opensAt } = rowsOf('FunctionConfig').find(
  ({ ui_id }) => ui_id === 'UIShuCountryLogView',
)!;
redDot(redDotType.ShuGuoZhiFrequency, player => player.level >= opensAt && wine.left(player) > 0);

/**
 * parseInt stops at the "|", so both 12 and 12|1 give option 12. A character never finished looks
 * up grade 0, which is why callers of gradeOf allow for undefined.
 */
const livedBy = (player: Player) => story(player).now ?? refuse('此刻没有正在经历的人生'),
  characterOf = (id: number) => CHARACTERS.get(id) ?? refuse('查无此人'),
  gradeOf = (player: Player, character: number) =>
    GRADES.get(story(player).finished.find(([id]) => id === character)?.[1] ?? 0),
  taken = ({ params }: Life) => params.map(param => parseInt(param));

/** the traits as they count, with what buffs add to them */
const traitsOf = ({ traits, buffs }: Life) =>
  traits.map((value, i) => {
    // Buff ids count from 1. Percentages for the same trait are added before they are applied: a
    // value of 100 with buffs of 10 and 15 becomes 125, while 180 would give 225 and is cut to
    // 200.
    const percent = buffs
      .map(id => BUFFS[id - 1]!)
      .reduce((sum, buff) => sum + (buff.trait === TRAITS[i] ? +buff.percent : 0), 0);
    return Math.max(0, Math.min(MOST, Math.round(value * (1 + percent / 100))));
  });
/** what a life is worth by what mattered to its character */
function worth(character: number, traits: number[]) {
  // A weighted mean, so the result is on the scale of the traits whatever the weights add up to:
  // weights 3 and 1 on traits 100 and 60 give 360 / 4 = 90.
  const weights = numbers(characterOf(character).weights),
    whole = weights.reduce((sum, weight) => sum + weight);
  return weights.reduce((sum, weight, i) => sum + weight * traits[i]!, 0) / whole;
}
/** something that he has not lived yet */
function nextOf(life: Life) {
  // After 30 events the age would be 31, and the last fight comes instead of another year.
  const age = life.events.length + 1;
  if (age > YEARS) return END;
  const events = yearOf(life.character, age, taken(life)),
    fresh = events.filter(id => !life.events.includes(id));
  // Events already lived come back only when the year has nothing else to offer.
  return pick(fresh.length ? fresh : events);
}

on(PointsGetCharacterListPro, player => {
  const { now, finished } = story(player);
  return reply(PointsGetCharacterListOkPro, {
    characterIds: finished.map(([id]) => id),
    grands: finished.map(([, grade]) => grade),
    mobilityInfo: wine.info(player),
    ...(now && { ...stateOf(now), params: now.params }),
  });
});
/**
 * The score is rounded for display only; the grade at the end is reckoned from the exact worth.
 */
const stateOf = (life: Life) => ({
  nowId: life.character,
  eventIds: life.events,
  buffIds: life.buffs,
  property: traitsOf(life),
  score: Math.round(worth(life.character, traitsOf(life))),
  nextEvent: life.next,
});

on(PointsChallengeCharacterPro, (player, { characterId, challengeType, sweepNum }) => {
  const character = characterOf(characterId);
  // A sweep returns before the current life is looked at, so it works while one is being lived and
  // leaves it alone.
  if (challengeType === SWEEP) {
    if (!gradeOf(player, characterId)?.sweep) refuse('评价达到A级后方可扫荡');
    if (sweepNum < 1) refuse('数量有误');
    wine.spend(player, sweepNum);
    player.did('live', sweepNum);
    const prize = player.grant(character.sweep_item_ids, character.sweep_item_nums, sweepNum);
    return reply(PointsChallengeCharacterOkPro, prize);
  }
  // The character before is the one whose next_id points here. The first in the chain has none and
  // needs no grade.
  const state = story(player),
    before = [...CHARACTERS.values()].find(({ next_id }) => next_id === characterId);
  if (state.now) refuse('此生尚未走完');
  if (player.level < character.level) refuse('宗门等级不足');
  if (before && !gradeOf(player, before.id)?.next) refuse(`${before.name}传评价需达到S`);
  // Wine is spent only after every check above has passed, so a refused challenge costs nothing.
  wine.spend(player, 1);
  // BORN_WITH is copied because live() adds to the traits in place; sharing it would change the
  // start of every later life. The 0 in next only holds the place until nextOf can read the
  // finished object.
  const life: Life = {
    ...{ character: characterId, events: [], params: [], traits: [...BORN_WITH], buffs: [], next: 0 },
    hasWon: false,
  };
  life.next = nextOf(life);
  state.now = life;
  return reply(PointsChallengeCharacterOkPro);
});

on(PointsBeginCharacterPro, (player, { option }) => {
  const life = livedBy(player);
  // The raw trait is tested, not the one with buffs. At 0 or below neither a year nor the last
  // fight is possible, but the life can still be finished.
  if (life.traits[PHYSIQUE]! <= 0) refuse('体魄已尽，此生终了');
  const battle = option === END ? duel(player, life) : live(player, life, option);
  return reply(PointsBeginCharacterOkPro, { ...battle, ...stateOf(life), eventParams: life.params });
});
/** the last fight; whoever loses may try again */
function duel(player: Player, life: Life) {
  if (life.next !== END) refuse('此生尚未走完');
  const { boss_id, sweep_item_ids, sweep_item_nums } = characterOf(life.character),
    { won, record } = fight(armyOf(player), npcArmy(boss_id)),
    prize = won && !life.hasWon && player.grant(sweep_item_ids, sweep_item_nums);
  // A later defeat does not take back a victory, and the prize above is withheld once hasWon is
  // set.
  life.hasWon ||= won;
  return { ...record, ...prize };
}
function live(player: Player, life: Life, id: number) {
  const event = EVENTS.get(life.next),
    option = OPTIONS.get(id);
  // This also turns down any option once the years are over, as no event is found for END.
  if (!event || !option || !numbers(event.options).includes(id)) refuse('没有这个选择');
  // Columns may hold two outcomes parted by "_": the first for a victory or for no fight, the
  // second for a defeat. With 5|0_-3|0 a lost fight changes the first trait by -3.
  const battle = option.type === FIGHT ? meet(player, life, id) : undefined,
    outcome = battle?.won === false ? 1 : 0,
    param = battle ? `${id}|${battle.won ? 1 : 0}` : `${id}`,
    buff = buffAfter(param),
    [ids, nums, changes] = [option.item_ids, option.item_nums, option.property].map(
      column => column.split('_')[outcome] ?? '',
    ) as [string, string, string];
  // Fights cost no coins. Payment comes before any change to the life, so a refusal for lack of
  // coins leaves it untouched.
  if (!battle) payYear(player, life);
  numbers(changes).forEach((change, i) => (life.traits[i]! += change));
  if (buff && !life.buffs.includes(buff)) life.buffs.push(buff);
  life.events.push(event.id);
  life.params.push(param);
  // The event and its param must be pushed first, because nextOf takes the age from the one and
  // the choices so far from the other.
  life.next = nextOf(life);
  life.hasWon = life.next === END && !!battle?.won;
  return { ...battle?.record, ...(ids && player.grant(ids, worthToday(player, ids, nums))) };
}
/**
 * Only coins grow with the sect's level; other goods keep the number in the table. Ids and numbers
 * are matched by place.
 */
const worthToday = ({ level }: Player, ids: string, nums: string) =>
  numbers(nums).map((num, place) => Math.round(numbers(ids)[place] === COINS ? num * wealth(level) : num));
/**
 * A rival has 0.6 of the nemesis's combat, so 1000 there means 600 here.
 */
const meet = (player: Player, { character }: Life, option: number) =>
  fight(armyOf(player), npcArmy(foeOf(option), RIVAL * +characterOf(character).combat));
function payYear(player: Player, { character, events }: Life) {
  // Events holds only the years already completed, so the first year finds 0 and is raised to 1.
  // The share is in thousandths: 200 of a cost of 1500 makes 300. Each character needs a row for
  // ages 1 to 29.
  const percent = COSTS.get(`${character} ${Math.max(1, events.length)}`)!;
  player.pay(CCYID.DIAMONDS, Math.floor((characterOf(character).cost_num * percent) / 1000));
}

// The worse of two ranks decides. With a fame of 100 and a worth of 95, 5 are missing, which earns
// an A; without the victory the rank is held down to B. A worth of 50 gives C either way.
on(PointsFinishCharacterPro, player => {
  const state = story(player),
    life = livedBy(player),
    traits = traitsOf(life),
    missing = fameOf(life.character) - worth(life.character, traits),
    earned = LETTERS.findIndex(([, most]) => missing <= most),
    best = life.hasWon ? 0 : LETTERS.findIndex(([letter]) => letter === UNFINISHED),
    letter = LETTERS[Math.max(earned, best)]![0],
    grade = endingOf(life.character, letter, taken(life)),
    { item_ids, item_nums } = GRADES.get(grade)!;
  remember(player, life.character, { traits, grade });
  // With the life cleared, a second request is refused by livedBy, so the reward cannot be drawn
  // twice.
  state.now = null;
  player.did('live');
  return reply(PointsFinishCharacterOkPro, {
    ...player.grant(item_ids, item_nums),
    result: life.hasWon,
    grandId: grade,
    property: traits,
  });
});
/**
 * A new character is appended and a known one changed in place, which keeps the order of first
 * completion. The smaller grade id wins: after 3, a 1 replaces it, and a later 3 changes nothing.
 */
function remember(player: Player, character: number, life: Past) {
  const { finished, past } = story(player),
    before = finished.find(([id]) => id === character);
  past[character] = [life, ...(past[character] ?? [])].slice(0, REMEMBERED);
  if (!before) finished.push([character, life.grade]);
  // a character's grades stand from the best to the worst
  else before[1] = Math.min(before[1], life.grade);
}

// A character never finished gives empty lists. The traits are those filed at the end of each
// life, with buffs and bounds already applied.
on(PointsGetCharacterHistoryListPro, (player, { characterId }) => {
  const lives = story(player).past[characterId] ?? [];
  return reply(PointsGetCharacterHistoryListOkPro, {
    characterIds: characterId,
    property: lives.map(({ traits }) => traits.join('|')),
    grands: lives.map(({ grade }) => grade),
  });
});
