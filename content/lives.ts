// Lives to be lived again: their years, choices and what later ages say of them.
import type {
  BuffConfig,
  CharacterConfig,
  CharacterEventConfig,
  CharacterGrandConfig,
  CharacterLifeConfig,
  CharacterOptionConfig,
} from '@script/config/rows';
import { insight, minutes, neat, power, range } from './economy';
import { ENEMIES } from './enemy-list';
import { gift, items } from './goods';
import { LIVES } from './life-list';
import { SEASONS } from './life-years';
import type { Content } from './tables';
import { table } from './text-table';

/** the table has a row for each of them; a life ends earlier */
const YEARS = 99,
  TEXT = 1,
  CHOICE = 2,
  FIGHT = 1;

/** what may hold until the end of a life, and by how many percent it changes a trait */
export const BUFFS = table(
  'name picture trait percent',
  `
春风得意 | 花 | 心情 | 10
筋骨强健 | 人参 | 体魄 | 10
风度翩翩 | 扇 | 魅力 | 10
手不释卷 | 书 | 学识 | 10
众望所归 | 印 | 功业 | 10
旧伤未愈 | 流血 | 体魄 | -10
`,
);
const buff = ({ name, trait, percent }: (typeof BUFFS)[number], i: number): BuffConfig => ({
  id: i + 1,
  icon: `buff_${i + 1}`,
  dec: `${name}：${trait}${+percent > 0 ? '提升<color=#2f8f3a>' : '降低<color=#c8402a>'}${Math.abs(+percent)}%</color>`,
});

/** An event, and what the tables don't tell of it. */
interface Event extends Omit<CharacterEventConfig, 'options'> {
  scene: string;
  age: number;
  /** the choice that leads to it */
  after: string;
  choices: CharacterOptionConfig[];
}
/** what a choice leaves behind, by the way in which the client hears of it: option, or option|1 after a victory */
const left = new Map<string, number>(),
  /** who is behind a choice that is a fight */
  foes = new Map<number, string>();

const change = (text: string) => text.replaceAll(' ', '|');
function outcome(text = '', param: string) {
  const [content, lasting] = text.split(' ~ ') as [string, string?];
  if (lasting) left.set(param, 1 + BUFFS.findIndex(({ name }) => name === lasting));
  return content;
}
function choice(line: string, id: number): CharacterOptionConfig {
  const isFight = line.startsWith('!'),
    cells = line.slice(2).split(' | '),
    [caption, won, prize, first, lost, second] = cells as [string, string, string, string, string?, string?],
    [name, foe] = caption.split(' @ ') as [string, string?],
    { ids, nums } = gift(prize);
  if (cells.length !== (isFight ? 6 : 4) || isFight !== !!foe)
    throw new Error(`a choice lacks something: ${line}`);
  if (foe) foes.set(id, foe);
  return {
    id,
    name,
    type: isFight ? FIGHT : 2,
    content: outcome(first, isFight ? `${id}|1` : `${id}`),
    content2: outcome(second, `${id}|0`),
    item_ids: isFight ? `${ids}_` : ids,
    item_nums: isFight ? `${nums}_` : nums,
    property: isFight ? `${change(won)}_${change(lost!)}` : change(won),
  };
}
/** a year that passes without a question */
const passing = (id: number, name: string, changes: string): CharacterOptionConfig => ({
  ...{ id, name, type: 2, content: '', content2: '', item_ids: '', item_nums: '' },
  property: change(changes),
});
const events = (text: string, firstId: number): Event[] =>
  text
    .trim()
    .split('\n\n')
    .map((block, i) => {
      const [head, ...lines] = block.split('\n') as [string, ...string[]],
        [title, scene, story, changes] = head.split(' | ') as [string, string, string, string?],
        [, age, name, after = ''] = title.match(/^(?:(\d+) )?(.+?)(?: < (.+))?$/)!,
        id = firstId + i;
      if (!!changes === !!lines.length) throw new Error(`either changes or choices: ${head}`);
      return {
        ...{ id, type: changes ? TEXT : CHOICE, name: name!, text: story, scene, age: +(age ?? 0), after },
        choices: changes
          ? [passing(id * 10 + 1, name!, changes)]
          : lines.map((line, place) => choice(line, id * 10 + place + 1)),
      };
    });

const seasons = SEASONS.map(([from, to, text], i) => ({ from, to, events: events(text, 1001 + 100 * i) })),
  lives = LIVES.map((life, i) => ({
    ...table('name born level nemesis weights fame beginning story', life.about)[0]!,
    id: 101 + i,
    events: events(life.events, 10101 + 100 * i),
    endings: table('mark title verdict', life.endings).map(({ mark, ...ending }) => {
      const [letter, after = ''] = mark.split(' < ') as [string, string?];
      return { ...ending, letter, after };
    }),
  })),
  all = [...seasons.flatMap(({ events }) => events), ...lives.flatMap(({ events }) => events)];
type Life = (typeof lives)[number];
const lifeOf = (character: number) => lives.find(({ id }) => id === character)!;

/** whether a choice of that name, if any, is among the options taken */
const led = (life: Life, after: string, taken: number[]) =>
  !after ||
  life.events.some(({ choices }) => choices.some(({ id, name }) => name === after && taken.includes(id)));
/** What a year can bring: something of his own, to which his choices have led, or else what befalls anybody. */
export function yearOf(character: number, age: number, taken: number[]): number[] {
  const life = lifeOf(character),
    own = life.events.filter(event => event.age === age && led(life, event.after, taken)),
    shared = seasons.find(({ from, to }) => from <= age && age <= to)?.events ?? [];
  return (own.length ? own : shared).map(({ id }) => id);
}
/** what a life must be worth for the best grade */
export const fameOf = (character: number) => +lifeOf(character).fame;
/** the grade with that letter, in the version to which his choices have led */
export function endingOf(character: number, letter: string, taken: number[]): number {
  const life = lifeOf(character),
    place = life.endings.findIndex(ending => ending.letter === letter && led(life, ending.after, taken));
  return gradeId(life, place);
}
const gradeId = ({ id }: Life, place: number) => id * 100 + place + 1;
/** the buff that an event's outcome leaves behind */
export const buffAfter = (param: string) => left.get(param);

/** the teams of the nemeses, by character */
const nemesis = (character: number) => 16000 + character;
const enemies = Object.values(ENEMIES).flat(),
  enemyOf = (name: string) => enemies.find(enemy => enemy.name === name)!,
  FOES = [...new Set(foes.values())],
  foeId = (name: string) => 16200 + FOES.indexOf(name);
/** whom one fights who takes that option */
export const foeOf = (option: number) => foeId(foes.get(option)!);
export const NEMESES = lives.map(({ id, nemesis: name, level }) => ({
  id: nemesis(id),
  leader: enemyOf(name),
  power: neat(0.8 * power(+level + 1)),
}));
/** those whom he meets on his way; they are as strong as the life asks for */
export const RIVALS = FOES.map(name => ({ id: foeId(name), leader: enemyOf(name), power: power(1) }));

const character = (life: Life, i: number): CharacterConfig => {
  const { leader, power } = NEMESES[i]!,
    { ids: sweep_item_ids, nums: sweep_item_nums } = gift(
      `铜币 ${minutes(30, +life.level)}, 修为 ${10 * insight(+life.level)}, ${life.name}信物 2`,
    );
  return {
    id: life.id,
    name: life.name,
    born: +life.born,
    next_id: lives[i + 1]?.id ?? 0,
    weights: change(life.weights),
    level: +life.level,
    cost_num: minutes(0.5, +life.level),
    boss_id: nemesis(life.id),
    boss_name: leader.name,
    boss_type: ['魏', '蜀', '吴', '群'][leader.camp - 1]!,
    sweep_item_ids,
    Introduction: life.story,
    combat: `${power}`,
    sweep_item_nums,
    beginning: life.beginning,
  };
};
const PRIZES: Record<string, [jade: number, pieces: number]> = {
  S: [30, 6],
  A: [20, 4],
  B: [10, 2],
  C: [5, 1],
};
const grades = (life: Life): CharacterGrandConfig[] =>
  life.endings.map(({ letter, title, verdict }, place) => {
    const [jade, pieces] = PRIZES[letter]!;
    return {
      id: gradeId(life, place),
      character_id: life.id,
      name: life.name + letter,
      comment: verdict,
      titles: title,
      next: letter === 'S' ? 1 : 0,
      sweep: 'SA'.includes(letter) ? 1 : 0,
      ...items(`仙玉 ${jade}, ${life.name}信物 ${pieces}`),
    };
  });
const years = ({ id }: Life): CharacterLifeConfig[] =>
  range(YEARS).map(age => ({ character_id: id, age, cost_percent: 1000 + 20 * (age - 1) }));

/** Where an event takes place: a wide strip of a painting that is a page high, so far down. */
const DOWN: Record<string, number> = { room: 310, yard: 290, field: 170, wall: 70, scene: 420 };
export const SCENES = all.map(({ id, scene }) => {
  const down = DOWN[scene.split(':')[0]!];
  return [id, down ? `${scene}@${down}` : `${scene}#750x218`] as [event: number, art: string];
});
export const lifeTables = {
  BuffConfig: BUFFS.map(buff),
  CharacterConfig: lives.map(character),
  CharacterGrandConfig: lives.flatMap(grades),
  CharacterLifeConfig: () => lives.flatMap(years),
  CharacterEventConfig: all.map(({ id, type, name, text, choices }) => ({
    ...{ id, type, name, text },
    options: choices.map(({ id }) => id).join('|'),
  })),
  CharacterOptionConfig: all.flatMap(({ choices }) => choices),
} satisfies Content;
