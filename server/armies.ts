// Who takes the field: the line-ups of players, those of their neighbours, and the armies of the tables.
// Three generals lead an army. Whoever else is there joins one of them, and lends him his strength and his skills.
import { power } from '@content/economy';
import { ALL_ENEMIES } from '@content/enemies';
import {
  type BattleSkill,
  BATTLE_SKILLS,
  masteryOf,
  type Deed,
  roleOf,
  skillPower,
  skillsOf,
} from '@content/skills';
import { type Attributes, attributesOf, powerOf } from '@content/strength';
import { rowsById, rowsOf } from '@content/tables';
import { LIVES_OF_BOSS } from '@script/names/enums/rules';
import { type Strength, disciples, personOf, skillLevels, strengthOf } from './disciple';
import { type Player, idsIn, numbers, random, refuse, sum } from './frame';
import { type Lord, cardOf, estateWith, lordWith } from './lords';
import { neighbourOf } from './neighbours';

export interface Art {
  /** he who practises it: the general, or one of his followers */
  master: number;
  skill: BattleSkill;
  level: number;
}
export interface General {
  id: number;
  quality: number;
  level: number;
  star: number;
  /** 1 骑, 2 盾, 3 弓, 4 枪 */
  arms: number;
  force: number;
  mind: number;
  speed: number;
  /** his troops, which are his health, and as many as he can lead */
  command: number;
  most: number;
  arts: Art[];
  /** percent */
  critical: number;
  guard: number;
  regain: number;
}
export interface Army {
  /** of the player, or the NpcConfig id */
  id: number;
  /** how the client names it */
  card: string;
  generals: General[];
}

const LEADERS = 3,
  /** troops that a point of command and of politics feeds: three or four blows of an equal */
  TROOPS = { hp: 3, magic: 1 };
const SKILLS = new Map(BATTLE_SKILLS.map(skill => [skill.id, skill])),
  ARMIES = rowsById('NpcConfig'),
  ENEMIES = new Map(ALL_ENEMIES.map(enemy => [enemy.id, enemy])),
  HEALTH = new Map(rowsOf('NpcEmployeeConfig').map(row => [row.id, row.hp])),
  GRADES = rowsOf('PlayerLevelConfig');

/** one of them, before he joins the others */
interface Member {
  id: number;
  quality: number;
  level: number;
  star: number;
  arms: number;
  speed: number;
  strength: Attributes & Partial<Strength>;
  /** by skill; 0 and less for one that he has not mastered */
  skills: [skill: number, level: number][];
}

function generalOf({ strength, skills, ...who }: Member): General {
  const known = skills.flatMap(([id, level]) => {
      const skill = level > 0 && SKILLS.get(id);
      return skill ? { master: who.id, skill, level } : [];
    }),
    lasting = (deed: Deed) =>
      sum(known, ({ skill, level }) => (skill.deed === deed ? skillPower(skill, level) : 0)),
    command = TROOPS.hp * strength.hp + TROOPS.magic * strength.magic;
  return {
    ...who,
    force: strength.attack * (1 + lasting('attack') / 100),
    mind: strength.intelligence * (1 + lasting('intelligence') / 100),
    speed: who.speed * (1 + lasting('speed') / 100),
    command,
    most: command,
    arts: known.filter(({ skill }) => ['force', 'mind', 'heal'].includes(skill.deed)),
    critical: lasting('critical') + (strength.critical ?? 0),
    guard: lasting('guard') + (strength.guard ?? 0),
    regain: lasting('regain'),
  };
}
function led(members: Member[]): General[] {
  const generals = members.map(generalOf),
    leaders = generals.slice(0, LEADERS);
  generals.slice(LEADERS).forEach(({ force, mind, command, arts }, place) => {
    const leader = leaders[place % LEADERS]!;
    leader.force += force;
    leader.mind += mind;
    leader.command += command;
    leader.most += command;
    leader.arts.push(...arts);
  });
  return leaders.map(whole);
}
/** the client shows whole numbers */
const whole = (general: General): General => ({
  ...general,
  force: Math.ceil(general.force),
  mind: Math.ceil(general.mind),
  command: Math.ceil(general.command),
  most: Math.ceil(general.most),
});
const strongestFirst = (members: Member[]) =>
  members.sort((one, other) => powerOf(other.strength) - powerOf(one.strength));

/** a disciple of a player, or of one of his neighbours */
export interface Man {
  lord: number;
  id: number;
}
function memberFrom(player: Player, id: number, favour: (camp: number) => number = () => 0): Member {
  const { arms, skills, type } = personOf(id),
    disciple = disciples(player)[id] ?? refuse('尚未结识这名弟子'),
    { quality, level, star } = disciple,
    strength = favoured(strengthOf(player, id), favour(type)),
    levels = skillLevels(id, disciple);
  return {
    ...{ id, arms, quality, level, star, strength, speed: strength.speed },
    skills: numbers(skills).map((skill, place) => [skill, levels[place]!]),
  };
}
function memberOf({ lord, id }: Man): Member {
  const estate = estateWith(lord)!,
    isThere = id in disciples(estate);
  // whom a simulated lord has sent home meanwhile, his best man replaces
  return memberFrom(estate, isThere ? id : (neighbourOf(lord)?.team[0] ?? id));
}
/** his quality and combat power */
export function strengthOfMan(man: Man) {
  const { quality, strength } = memberOf(man);
  return { quality, power: powerOf(strength) };
}
/** Disciples of several lords who stand together under the first one, the leaders first. */
export const alliedArmy = (lord: Lord, men: Man[]): Army => ({
  id: lord.id,
  card: cardOf(lord),
  generals: led(men.map(memberOf)),
});

/**
 * A player's line-up, or those of his disciples whom he sends, the leaders first. The ground may favour some of them:
 * by so many percent, of the camp that EmployeeConfig names.
 */
export function armyOf(player: Player, ids?: number[], favour?: (camp: number) => number): Army {
  const known = disciples(player),
    member = (id: number) => memberFrom(player, id, favour),
    lineUp = idsIn(known).filter(id => known[id]!.defend);
  const members = ids
    ? [...new Set(ids)].filter(id => id > 0).map(member)
    : strongestFirst(lineUp.map(member));
  if (!members.length) refuse('请先选择上阵弟子');
  return { id: player.id, card: cardOf(lordWith(player.id)!), generals: led(members) };
}

function favoured<Of extends Attributes>(strength: Of, percent: number): Of {
  const grown = { ...strength };
  for (const name of ['attack', 'intelligence', 'hp', 'magic'] as const) grown[name] *= 1 + percent / 100;
  return grown;
}

/** The line-up of another lord of this server, whether somebody plays him or not. A player who keeps none is defended by
 *  those who came first. */
export function armyOfLord(id: number): Army | undefined {
  const estate = estateWith(id);
  if (!estate) return;
  const known = disciples(estate),
    isReady = Object.values(known).some(({ defend }) => defend);
  return armyOf(estate, isReady ? undefined : idsIn(known).slice(0, LEADERS));
}

/** An army of the tables, as strong as its row says or with a combat power of its own. */
export function npcArmy(id: number, combat = ARMIES.get(id)?.combat ?? 0): Army {
  const row = ARMIES.get(id) ?? refuse('没有这支队伍'),
    enemies = numbers(row.employee_ids).map(general => ENEMIES.get(general)!),
    weight = sum(enemies, ({ quality }) => quality + 3);
  // the sect for which such an army is made
  const sect = Math.max(1, Math.min(GRADES.length, Math.round((combat / power(1)) ** (1 / 2.2))));
  const members = enemies.map((enemy): Member => {
    const share = (combat * (enemy.quality + 3)) / weight,
      calling = enemy.look.match(/calling=(\w+)/)![1]!,
      isWise = '谋医仙'.includes(roleOf({ calling, arms: enemy.arms })),
      [better, lesser] = [0.3 * share, 0.22 * share];
    return {
      ...{ id: enemy.id, arms: enemy.arms, quality: enemy.quality, speed: 60 + 10 * enemy.quality },
      level: Math.round(0.85 * GRADES[sect - 1]!.emp_level),
      star: Math.floor(sect / 6),
      strength: {
        attack: isWise ? lesser : better,
        intelligence: isWise ? better : lesser,
        hp: 0.27 * share,
        magic: 0.21 * share,
      },
      skills: skillsOf({ ...enemy, calling, sex: '', story: '' }).map(skill => [skill, masteryOf(sect)]),
    };
  });
  return {
    id,
    card: cardOf({ ...NOBODY, id, name: row.name, power: Math.round(combat) }),
    generals: led(members),
  };
}
/** A disciple of the tables who measures himself alone against a sect, with a combat power of his own. */
export function duelist(id: number, sect: number, combat: number): Army {
  const { quality_level: quality, name, arms, speed, skills } = personOf(id),
    level = GRADES[Math.min(sect, GRADES.length) - 1]!.emp_level,
    nobody = { ...NOBODY, id, name, level: sect, power: Math.round(combat) },
    training = { id, level, quality, star: Math.floor(sect / 6) },
    trained = attributesOf({ ...training, heart: 0 }),
    member: Member = {
      ...{ ...training, arms, speed },
      strength: favoured(trained, 100 * (combat / powerOf(trained) - 1)),
      skills: numbers(skills).map(skill => [skill, masteryOf(sect)]),
    };
  return { id, card: cardOf(nobody), generals: led([member]) };
}
const NOBODY: Lord = {
  ...{ id: 0, name: '', sect: '', figure: 1, level: 1, vip: 0, power: 0 },
  ...{ head: 0, frame: 0, title: 0, point: 0 },
};

/** he stands alone against many */
export const bossHealth = (id: number) =>
  LIVES_OF_BOSS * HEALTH.get(numbers(ARMIES.get(id)!.employee_ids)[0]!)!;
/** He strikes like any general of his power's fifth, but whole unions wear down what is left of his health, for good. */
export function bossArmy(id: number, left = bossHealth(id)): Army {
  const army = npcArmy(id, ARMIES.get(id)!.combat / 5 / LEADERS);
  for (const general of army.generals)
    Object.assign(general, { command: left, most: bossHealth(id), regain: 0 });
  return army;
}
/** How hard a simulated lord of that power strikes such a boss, by what fights with one have shown. */
const FORCE = { least: 0.3, growth: 8, most: 8 };
export function blowOf(power: number, boss: number, chance = random) {
  const force = FORCE.least + (FORCE.growth * power) / ARMIES.get(boss)!.combat;
  return Math.round(power * Math.min(FORCE.most, force) * (0.8 + 0.4 * chance()));
}
