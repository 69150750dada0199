// The disciples of a sect: what has become of them, who takes the field, and what the client knows of them.
import { bondGain } from '@content/disciple-bonds';
import { LEVELS, cultivation } from '@content/disciple-growth';
import { type Attributes, attributesOf, powerOf } from '@content/strength';
import { rowsById, rowsOf } from '@content/tables';
import type { DiscipleDataInfo } from '@script/data/disciple/EmployeeVO';
import { ItemType, CCYID } from '@script/names/enums/goods';
import {
  EmployeeAddEmployeeOkPro,
  EmployeeAddEmployeePro,
  EmployeeDefendEmployeeOkPro,
  EmployeeDefendEmployeePro,
  EmployeeGetEmployeeInfoOkPro,
  EmployeeUpEmployeeLevelOkPro,
  EmployeeUpEmployeeLevelPro,
} from '@script/proto/employee';
import { city } from './building';
import {
  type Player,
  byIds,
  awake,
  columnsOf,
  figure,
  keeps,
  mirror,
  numbers,
  on,
  part,
  refuse,
  reply,
  sum,
} from './frame';
import { gradeOf } from './grades';

export const CULTIVATION = CCYID.XIUWEI;
const PEOPLE = rowsById('EmployeeConfig'),
  STAGES = rowsOf('EmployeeUpgradeConfig'),
  /** members of each fetter */
  FETTERS = new Map(rowsOf('EmployeeRelationConfig').map(row => [row.id, numbers(row.employee_ids)]));
export const personOf = (id: number) => PEOPLE.get(id) ?? refuse('没有这名弟子');

export interface Disciple {
  level: number;
  quality: number;
  star: number;
  heart: number;
  heartFail: number;
  upgrade: number;
  upgradeFail: number;
  /** 1 in the line-up */
  defend: number;
  /** levels of the skills that have been activated, by skill */
  skills: Record<number, number>;
  /** the mount that he rides and its good, and the treasure in each slot; 0 for none */
  pet: number;
  petId: number;
  weapons: number[];
}
/** as he comes to the sect */
export function newcomer(id: number): Disciple {
  const { level, star, quality_level: quality, skills } = personOf(id),
    none = { heart: 0, heartFail: 0, upgrade: 0, upgradeFail: 0, defend: 0, pet: 0, petId: 0 };
  return { ...none, level, star, quality, skills: byIds([[numbers(skills)[0]!, 1]]), weapons: [0] };
}

/** they are there when a sect is founded: 杜青峰, 竹小满, 王二牛. The last one keeps the line-up's third place free for
 *  the first guest of renown */
export const FOUNDERS = [20209, 20211, 20113];
/** by their EmployeeConfig id */
export const disciples = part('disciples', (): Record<number, Disciple> =>
  Object.fromEntries(FOUNDERS.map((id, place) => [id, { ...newcomer(id), defend: +(place < 2) }])),
);
awake(
  'disciples',
  disciples,
  (_, id) => PEOPLE.has(id),
  (player, sleeps) => {
    for (const building of Object.values(city(player)))
      building.seats = building.seats.map(id => (sleeps(id) ? 0 : id));
  },
);
/** levels of the fetters that have been activated, by fetter */
export const fetters = part('fetters', (): Record<number, number> => ({}));
export const discipleOf = (player: Player, id: number) => disciples(player)[id] ?? refuse('尚未结识这名弟子');

const ownedBy = (player: Player) =>
    Object.entries(disciples(player)).map(([id, one]) => ({ id: +id, ...one })),
  lineUp = (player: Player) => ownedBy(player).filter(({ defend }) => defend);

/** A skill is there from a quality and a number of stars on, and is activated after that. */
export function skillLevels(id: number, { star, quality, skills }: Disciple) {
  const { skills: known, limit_star, limit_quality } = personOf(id),
    stars = numbers(limit_star),
    qualities = numbers(limit_quality),
    isThere = (place: number) => star >= stars[place]! && quality >= qualities[place]!;
  return numbers(known).map((skill, place) => skills[skill] ?? (isThere(place) ? 0 : -1));
}
/** whether all members of a fetter are in the line-up */
const areTogether = (player: Player, fetter: number) =>
  FETTERS.get(fetter)!.every(id => disciples(player)[id]?.defend);

/** critical blows and protection are percent, and count in battle alone */
export type Strength = Attributes & Record<'speed' | 'critical' | 'guard', number>;
/** Percentages are shares of what his levels alone gave him: every other step brings exactly what it promises. */
function grownBy(id: number, { level }: Disciple): Strength {
  const { quality_level: quality, speed } = personOf(id);
  return { ...attributesOf({ id, level, quality, star: 0, heart: 0 }), speed, critical: 0, guard: 0 };
}
/** what training and his friends have made of him */
function trainingOf(player: Player, id: number, grown: Strength): Strength {
  const disciple = discipleOf(player, id),
    { aptitude, relation } = personOf(id),
    attributes = { ...grown, ...attributesOf({ id, ...disciple }) };
  for (const stage of STAGES)
    if (stage.quality_level === aptitude && stage.upgrade <= disciple.upgrade)
      for (const name of ['attack', 'hp', 'magic'] as const) attributes[name] += stage[name];
  for (const fetter of numbers(relation)) {
    const { attribute, percent } = bondGain(fetter, fetters(player)[fetter], areTogether(player, fetter));
    attributes[attribute] += Math.round((grown[attribute] * percent) / 100);
  }
  return attributes;
}

type Support = (player: Player, id: number, grown: Strength) => Partial<Strength>;
const supports: Support[] = [];
/** Whoever keeps what disciples carry tells by how much it strengthens each of them. */
export const strengthens = (support: Support) => void supports.push(support);

/** simulated lords change from one day to the next: what theirs can do is weighed once */
const weighed = new WeakMap<Player, Record<number, Strength>>();
/** what he is able to do, with all that he carries */
export function strengthOf(player: Player, id: number): Strength {
  if (player.isKept) return weigh(player, id);
  if (!weighed.has(player)) weighed.set(player, {});
  return (weighed.get(player)![id] ??= weigh(player, id));
}
function weigh(player: Player, id: number): Strength {
  const grown = grownBy(id, discipleOf(player, id)),
    strength = trainingOf(player, id, grown);
  for (const support of supports)
    for (const [name, gain] of Object.entries(support(player, id, grown)))
      strength[name as keyof Strength] += gain;
  return strength;
}
function seatOf(player: Player, id: number) {
  const [building = 0] = Object.entries(city(player)).find(([, { seats }]) => seats.includes(id)) ?? [];
  return +building;
}
/** what the client knows of one of them */
function recordOf(player: Player, id: number): DiscipleDataInfo {
  const disciple = discipleOf(player, id),
    { skills, relation } = personOf(id),
    { attack, intelligence, hp, magic, speed } = strengthOf(player, id);
  return {
    id,
    employeeId: id,
    defend: disciple.defend,
    buildingId: seatOf(player, id),
    combat: `${powerOf({ attack, intelligence, hp, magic })}`,
    attack,
    intelligences: intelligence,
    hp,
    magic,
    speed,
    level: disciple.level,
    exp: '0',
    qualityLevel: disciple.quality,
    star: disciple.star,
    upgradeLevel: disciple.upgrade,
    upgradeFail: disciple.upgradeFail,
    heartLevel: disciple.heart,
    heartFail: disciple.heartFail,
    skillIds: skills,
    skillLevels: skillLevels(id, disciple).join('|'),
    pet: disciple.pet,
    petId: disciple.petId,
    weapons: disciple.weapons.join('|'),
    weaponIds: '',
    relationIds: relation,
    relationLevels: numbers(relation)
      .map(fetter => fetters(player)[fetter] ?? -1)
      .join('|'),
  };
}

mirror(
  player =>
    Object.fromEntries(
      ownedBy(player).map(({ id, ...disciple }) => [
        id,
        [
          disciple,
          seatOf(player, id),
          numbers(personOf(id).relation).map(fetter => fetters(player)[fetter]),
          strengthOf(player, id),
        ],
      ]),
    ),
  (player, ids: number[]) =>
    reply(EmployeeGetEmployeeInfoOkPro, columnsOf(ids.map(id => recordOf(player, id)))),
);

figure('power', player => sum(lineUp(player), ({ id }) => powerOf(strengthOf(player, id))));
figure('disciples', player => ownedBy(player).length);
figure('discipleLevel', player => Math.max(...ownedBy(player).map(({ level }) => level)));
figure('discipleStar', player => Math.max(...ownedBy(player).map(({ star }) => star)));

/** One who is here already leaves the pieces that would have called him. */
keeps(ItemType.Disciple, (player, id, num) => {
  const { piece_item, piece_count } = personOf(id),
    isNew = !disciples(player)[id];
  if (isNew) disciples(player)[id] = newcomer(id);
  const again = isNew ? num - 1 : num;
  if (again) player.grant(piece_item, numbers(piece_count)[0]! * again);
});

on(EmployeeAddEmployeePro, (player, { employeeId }) => {
  const { piece_item, piece_count } = personOf(employeeId);
  if (disciples(player)[employeeId]) refuse('已经结识这名弟子');
  player.pay(piece_item, numbers(piece_count)[0]!);
  disciples(player)[employeeId] = newcomer(employeeId);
  return reply(EmployeeAddEmployeeOkPro);
});

/** He rises as far as he may and the cultivation lasts, at most by so many levels. */
on(EmployeeUpEmployeeLevelPro, (player, { employeeId, level: steps }) => {
  const disciple = discipleOf(player, employeeId),
    top = Math.min(LEVELS, gradeOf(player).emp_level, disciple.level + steps),
    from = disciple.level;
  if (from >= top) refuse('弟子已达当前等级上限');
  player.pay(CULTIVATION, cultivation(disciple.quality, disciple.level++));
  while (disciple.level < top && player.owns(CULTIVATION) >= cultivation(disciple.quality, disciple.level))
    player.pay(CULTIVATION, cultivation(disciple.quality, disciple.level++));
  player.did('train', disciple.level - from);
  return reply(EmployeeUpEmployeeLevelOkPro, { employeeId, level: disciple.level });
});

on(EmployeeDefendEmployeePro, (player, { employeeId, defend }) => {
  const disciple = discipleOf(player, employeeId),
    isIn = defend === 1;
  if (isIn && !disciple.defend && lineUp(player).length >= gradeOf(player).emp_num)
    refuse('当前上阵武将已达上限');
  disciple.defend = +isIn;
  return reply(EmployeeDefendEmployeeOkPro, {
    employeeId,
    defend: disciple.defend,
    relations: numbers(personOf(employeeId).relation).filter(fetter => areTogether(player, fetter)),
  });
});
