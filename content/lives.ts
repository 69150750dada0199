// Lives to be lived again: their years, choices and what later ages say of them.
import type {
  CharacterConfig,
  CharacterEventConfig,
  CharacterGrandConfig,
  CharacterLifeConfig,
  CharacterOptionConfig,
} from '@script/config/rows';
import { minutes, neat, power, range } from './economy';
import { ENEMIES } from './enemy-list';
import { gift, items } from './goods';
import { LIVES, SEASONS } from './life-list';
import type { Content } from './tables';
import { table } from './text-table';

const YEARS = 99,
  GRADES = ['S', 'A', 'B', 'C'];
interface Event extends CharacterEventConfig {
  choices: CharacterOptionConfig[];
}

const change = (text: string) => text.replaceAll(' ', '|');
function choice(line: string, id: number): CharacterOptionConfig {
  const fight = line.startsWith('!'),
    cells = line.slice(2).split(' | ');
  const [name, won, prize, content, lost = '', content2 = ''] = cells as [
      string,
      string,
      string,
      string,
      ...string[],
    ],
    { ids, nums } = gift(prize);
  if (cells.length !== (fight ? 6 : 4)) throw new Error(`a choice lacks something: ${line}`);
  return {
    id,
    name,
    type: fight ? 1 : 2,
    content,
    content2,
    item_ids: fight ? `${ids}_` : ids,
    item_nums: fight ? `${nums}_` : nums,
    property: fight ? `${change(won)}_${change(lost)}` : change(won),
  };
}
const events = (text: string, firstId: number): Event[] =>
  text
    .trim()
    .split('\n\n')
    .map((block, i) => {
      const [head, ...lines] = block.split('\n') as [string, ...string[]],
        [name, story] = head.split(' | ') as [string, string],
        id = firstId + i,
        choices = lines.map((line, place) => choice(line, id * 10 + place + 1));
      return { id, type: 2, name, text: story, options: choices.map(({ id }) => id).join('|'), choices };
    });

const seasons = SEASONS.map((text, i) => events(text, 1001 + 10 * i));
const lives = LIVES.map((life, i) => ({
  ...table('name born level nemesis weights beginning story', life.about)[0]!,
  id: 101 + i,
  events: events(life.events, 10101 + 100 * i),
  grades: table('title verdict', life.grades),
}));
type Life = (typeof lives)[number];

/** the years of a life in order: of each, the events of which one befalls */
export function yearsOf(character: number): number[][] {
  const own = lives.find(({ id }) => id === character)!.events;
  return seasons.flatMap((season, i) => [
    season.map(({ id }) => id),
    ...(i % 2 ? [[own[(i - 1) / 2]!.id]] : []),
  ]);
}
/** the teams of the nemeses, by character */
export const nemesis = (character: number) => 16000 + character;
const enemies = Object.values(ENEMIES).flat();
export const NEMESES = lives.map(({ id, nemesis: name, level }) => ({
  id: nemesis(id),
  leader: enemies.find(enemy => enemy.name === name)!,
  power: neat(0.8 * power(+level + 1)),
}));

const character = (life: Life, i: number): CharacterConfig => {
  const { leader, power } = NEMESES[i]!,
    { ids: sweep_item_ids, nums: sweep_item_nums } = gift(
      `铜币 ${minutes(10, +life.level)}, 修为 ${1000 * (i + 1)}, ${life.name}信物 2`,
    );
  return {
    id: life.id,
    name: life.name,
    born: +life.born,
    next_id: lives[i + 1]?.id ?? 0,
    weights: change(life.weights),
    level: +life.level,
    cost_num: minutes(1, +life.level),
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
const grades = ({ id, name, grades }: Life): CharacterGrandConfig[] =>
  grades.map(({ title, verdict }, place) => ({
    id: id * 100 + place + 1,
    character_id: id,
    name: name + GRADES[place],
    comment: verdict,
    titles: title,
    next: place ? 0 : 1,
    sweep: place < 2 ? 1 : 0,
    ...items(`仙玉 ${[100, 60, 30, 10][place]}, ${name}信物 ${[10, 6, 3, 1][place]}`),
  }));
const years = ({ id }: Life): CharacterLifeConfig[] =>
  range(YEARS).map(age => ({ character_id: id, age, cost_percent: 1000 + 50 * (age - 1) }));

const all = [...seasons.flat(), ...lives.flatMap(({ events }) => events)];
export const lifeTables = {
  CharacterConfig: lives.map(character),
  CharacterGrandConfig: lives.flatMap(grades),
  CharacterLifeConfig: () => lives.flatMap(years),
  CharacterEventConfig: all.map(({ choices, ...event }) => event),
  CharacterOptionConfig: all.flatMap(({ choices }) => choices),
} satisfies Content;
