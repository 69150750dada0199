// The unions of this server: who belongs to which, what they own together, and what has happened in them.
import { rowsOf } from '@content/tables';
import { FOUNDING_UNIONS, unionRoom } from '@content/unions';
import { CCYID } from '@script/names/enums/goods';
import { LogId, Position } from '@script/names/enums/wire';
import { ConsortiaUpdateConsortiaInfoPro } from '@script/proto/consortia';
import {
  type Player,
  atRollCall,
  dayOf,
  figure,
  idsIn,
  mirror,
  now,
  part,
  playerOf,
  refuse,
  reply,
  today,
  world,
} from './frame';
import { neighbourOf, neighbours } from './neighbours';

export interface Union {
  id: number;
  name: string;
  /** one character on a flag of the colour 1 to 4 */
  sign: string;
  icon: number;
  level: number;
  exp: number;
  /** positions, by the lord's id */
  members: Record<number, Position>;
  /** lords who wait for an answer */
  applicants: number[];
  /** levels, by the art's id */
  arts: Record<number, number>;
  notice: string;
  qq: string;
  wx: string;
  declaration: string;
  /** 1: whoever is good enough joins at once */
  autoAllow: number;
  allowLevel: number;
  allowCombat: string;
  /** up to when its simulated members have lived */
  since: number;
}

const ARTS = rowsOf('ConsortiaSkillConfig'),
  LEVELS = rowsOf('ConsortiaLevel');
type Flag = Pick<Union, 'name' | 'sign' | 'icon'>;
const newUnion = (id: number, flag: Flag, members: Union['members']): Union => ({
  id,
  ...flag,
  members,
  level: 1,
  exp: 0,
  applicants: [],
  arts: Object.fromEntries(ARTS.map(art => [art.id, 0])),
  notice: '',
  qq: '',
  wx: '',
  declaration: '广纳贤才，共襄盛举。',
  autoAllow: 0,
  allowLevel: 0,
  allowCombat: '0',
  since: now(),
});

const PAST = 2 * 86_400;
function foundingUnions() {
  const foremost = [...neighbours()].sort((one, other) => other.level - one.level);
  return FOUNDING_UNIONS.map(({ name, sign, colour, level, admits, need, ...words }, place): Union => {
    const members = foremost.filter(({ firstUnion }) => firstUnion === place),
      office = (rank: number) => [Position.Leader, Position.Deputy, Position.Deputy][rank] ?? Position.Member;
    return {
      ...newUnion(
        place + 1,
        { name, sign, icon: +colour },
        Object.fromEntries(members.map(({ id }, rank) => [id, office(rank)])),
      ),
      ...words,
      // they have lived before the first player comes
      since: now() - PAST,
      level: +level,
      autoAllow: Number(admits === '自由'),
      allowLevel: +need,
      arts: Object.fromEntries(ARTS.map((art, i) => [art.id, Math.max(0, +level - 1 - (i % 2))])),
    };
  });
}
const register = part('unions', () => {
  const all = foundingUnions();
  return { all, last: all.length };
});

export const allUnions = () => register(world).all;
export const unionWith = (id: number) => allUnions().find(union => union.id === id);
/** to which a lord belongs */
export const unionOf = (lord: number) => allUnions().find(({ members }) => lord in members);
export const membersOf = ({ members }: Union) => idsIn(members);
export const hasRoom = (union: Union) => membersOf(union).length < unionRoom(union.level);
/** what has become of a union shows at once to its members who are here */
export function tell(union: Union) {
  for (const id of membersOf(union)) playerOf(id)?.update();
}
export const leaderOf = (union: Union) => membersOf(union).find(id => union.members[id] === Position.Leader)!;

const moves: (() => void)[] = [];
/** somebody has joined a union, or left it: who was his ally may be none any more */
export const onMove = (work: () => void) => void moves.push(work);
const hasMoved = () => moves.forEach(work => work());

/** whoever belongs to a union knocks at no other door */
function withdraw(lord: number) {
  for (const union of allUnions().filter(({ applicants }) => applicants.includes(lord))) {
    union.applicants = union.applicants.filter(id => id !== lord);
    tell(union);
  }
}
export function foundUnion(flag: Flag, leader: number) {
  withdraw(leader);
  const union = newUnion(++register(world).last, flag, { [leader]: Position.Leader });
  allUnions().push(union);
  hasMoved();
  return union;
}
export function join(union: Union, lord: number, time = now()) {
  withdraw(lord);
  union.members[lord] = Position.Member;
  note(union, LogId.Joined, [nameOf(lord)], time);
  hasMoved();
}
/** A union that nobody is left in is no more. */
export function leave(union: Union, lord: number) {
  delete union.members[lord];
  if (!membersOf(union).length) register(world).all = allUnions().filter(other => other !== union);
  hasMoved();
}
atRollCall(isGone => {
  for (const union of allUnions()) {
    union.applicants = union.applicants.filter(id => !isGone(id));
    for (const id of membersOf(union).filter(isGone)) leave(union, id);
    const [heir] = membersOf(union).sort((one, other) => union.members[one]! - union.members[other]!);
    if (heir) union.members[heir] = Position.Leader;
  }
});

figure('union', player => unionOf(player.id)?.id ?? 0);

interface Entry {
  id: LogId;
  words: (string | number)[];
  time: number;
}
const KEPT = 60,
  logs = part('unionLogs', () => ({ of: {} as Record<number, Entry[]> }));
/** the latest first */
export const logOf = ({ id }: Union) => logs(world).of[id] ?? [];
export function note(union: Union, id: LogId, words: Entry['words'], time = now()) {
  const entries = [{ id, words, time }, ...logOf(union)];
  logs(world).of[union.id] = entries.sort((one, other) => other.time - one.time).slice(0, KEPT);
}
export const nameOf = (lord: number) => playerOf(lord)?.name ?? neighbourOf(lord)?.name ?? '';

interface Day {
  exp: number;
  progress: number;
  donors: number[];
}
/** by the union's id */
const days = part('unionDays', (): Record<number, Day> => ({}), 'daily');
export const dayOfUnion = ({ id }: Union) => (days(world)[id] ??= { exp: 0, progress: 0, donors: [] });

/** The highest level goes on collecting. */
export function addExp(union: Union, exp: number, time = now()) {
  union.exp += exp;
  if (dayOf(time) === today()) dayOfUnion(union).exp += exp;
  for (;;) {
    const cost = LEVELS[union.level - 1]!.exp_cost;
    if (union.level >= LEVELS.length || union.exp < cost) return;
    union.exp -= cost;
    union.level++;
  }
}
/** Members who are here hear that something goes on as soon as this has changed, and ask for what they look at. */
export const stirs = (values: (union: Union) => object) =>
  mirror(
    player => {
      const union = unionOf(player.id);
      return union ? values(union) : {};
    },
    (player, _, isEntering) => {
      const union = unionOf(player.id);
      if (isEntering || !union) return;
      return reply(ConsortiaUpdateConsortiaInfoPro, {
        coinItemId: [CCYID.xmgx],
        coinItemNum: [`${union.exp}`],
        consortiaLevel: union.level,
        todayExp: dayOfUnion(union).exp,
      });
    },
  );
stirs(({ exp, level }) => ({ exp, level }));

const STEPS = rowsOf('ConsortiaSkillLevelConfig');
/** the row of an art at its present level, and the next one unless it is at its highest */
export function artOf(union: Union, id: number) {
  const level = union.arts[id] ?? refuse('没有这门技艺'),
    step = (level: number) => STEPS.find(row => row.consortia_skill_id === id && row.level === level);
  return { level, row: step(level)!, next: step(level + 1) };
}
/** percent that the union's arts add to something: the id of EffectConfig */
export function unionBonus(player: Player, effect: number) {
  const union = unionOf(player.id),
    art = ARTS.find(({ effect_id }) => effect_id === effect);
  return union && art ? artOf(union, art.id).row.effect_num / 10 : 0;
}
