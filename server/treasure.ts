// The treasures of a sect: which there are, who wears them, and how they strengthen him.
import { functionOf } from '@content/functions';
import { powerOf } from '@content/strength';
import { rowsById } from '@content/tables';
import { treasureChip } from '@content/treasure-list';
import {
  type Raised,
  type TreasureStats,
  starOf,
  treasureKind,
  treasureStats,
} from '@content/treasure-strength';
import { ItemType } from '@script/names/enums/goods';
import {
  WeaponGetWeaponInfoOkPro,
  WeaponGetWeaponInfoPro,
  WeaponSynPieceWeaponOkPro,
  WeaponSynPieceWeaponPro,
  WeaponWearWeaponOkPro,
  WeaponWearWeaponPro,
} from '@script/proto/weapon';
import { discipleOf, disciples } from './disciple';
import {
  type Player,
  awake,
  columnsOf,
  figure,
  idsIn,
  keeps,
  mirror,
  on,
  part,
  refuse,
  reply,
  sum,
} from './frame';

/** FunctionConfig row: treasures can be worn from its level on */
const WEARING = 70,
  wearingFrom = functionOf(WEARING).player_level,
  SUITS = rowsById('WeaponRelationConfig');

export const pristine = (kind: number): Raised => ({ kind, level: 0, grade: 1, step: 0, star: 0 });
/** they are there when a sect is founded: 桃木剑, 老兵枪 */
const HEIRLOOMS = [60001, 60002];

export const treasures = part('treasures', () => ({
  /** by an id of its own, which never comes again */
  owned: Object.fromEntries(HEIRLOOMS.map((kind, i) => [i + 1, pristine(kind)])) as Record<number, Raised>,
  last: HEIRLOOMS.length,
  /** every kind that was ever here, and those whose finding has been rewarded */
  known: [...HEIRLOOMS],
  rewarded: [] as number[],
  /** suits that have been activated */
  suits: [] as number[],
}));
awake(
  'treasures',
  player => treasures(player).owned,
  ({ kind }) => !!treasureKind(kind),
  (player, sleeps) => {
    for (const disciple of Object.values(disciples(player)))
      disciple.weapons = disciple.weapons.map(id => (sleeps(id) ? 0 : id));
    treasures(player).suits = treasures(player).suits.filter(id => SUITS.has(id));
  },
);
export const treasureOf = (player: Player, id: number) =>
  treasures(player).owned[id] ?? refuse('没有这件神器');

keeps(ItemType.Treasure, (player, kind, num) => {
  const all = treasures(player);
  for (let i = 0; i < num; i++) all.owned[++all.last] = pristine(kind);
  if (!all.known.includes(kind)) all.known.push(kind);
});

/** who wears each treasure that is worn */
const wearersOf = (player: Player) =>
  new Map(
    Object.entries(disciples(player)).flatMap(([disciple, { weapons }]) =>
      weapons.map(id => [id, Number(disciple)]),
    ),
  );
/** or 0 */
export const wearerOf = (player: Player, id: number) => wearersOf(player).get(id) ?? 0;
/** in percent, what the active suits add to every treasure */
function suitBonus(player: Player) {
  const active = treasures(player).suits.map(id => SUITS.get(id)!);
  return {
    attack: sum(active, ({ attack_percent }) => attack_percent),
    hp: sum(active, ({ hp_percent }) => hp_percent),
  };
}
export const statsOf = (player: Player, id: number) =>
  treasureStats(treasureOf(player, id), suitBonus(player));
/** by so much he who wears it becomes stronger, bonds aside */
const combatOf = ({ attack, intelligence, hp }: TreasureStats) =>
  powerOf({ attack, intelligence, hp, magic: 0 });

/** a treasure in the list that the client knows */
function entryOf(player: Player, id: number) {
  const { kind, level, grade, step, star } = treasureOf(player, id),
    { skill_ids = '', skill_levels = '' } = starOf(treasureOf(player, id)) ?? {},
    stats = statsOf(player, id);
  return {
    ids: id,
    weaponIds: kind,
    employeeIds: wearerOf(player, id),
    combats: `${combatOf(stats)}`,
    hps: stats.hp,
    attacks: stats.attack,
    intelligences: stats.intelligence,
    speeds: stats.speed,
    levels: level,
    upgrades: grade,
    upLevels: step,
    stars: star,
    skillIds: skill_ids,
    skillLevels: skill_levels,
    skillStatus: 0,
  };
}
const listOf = (player: Player, ids: number[]) =>
  reply(WeaponGetWeaponInfoOkPro, columnsOf(ids.map(id => entryOf(player, id))));
const idsOf = (player: Player) => idsIn(treasures(player).owned);

// what is gone the client has taken from its list by itself
mirror(
  player => {
    const wearers = wearersOf(player),
      bonus = suitBonus(player);
    return Object.fromEntries(
      Object.entries(treasures(player).owned).map(([id, treasure]) => [
        id,
        [treasure, wearers.get(Number(id)), bonus],
      ]),
    );
  },
  (player, changed: number[], isEntering) => {
    const present = changed.filter(id => treasures(player).owned[id]);
    if (present.length || isEntering) return listOf(player, present);
  },
);
on(WeaponGetWeaponInfoPro, player => listOf(player, idsOf(player)));
figure('treasures', player => idsOf(player).length);
figure('worn', player =>
  sum(Object.values(disciples(player)), ({ weapons }) => weapons.filter(Boolean).length),
);

/** what others read of the treasure that a disciple wears */
export function treasureCard(player: Player, disciple: number) {
  const id = discipleOf(player, disciple).weapons.find(Boolean);
  if (!id) return [];
  const { weaponIds, levels, combats, hps, attacks, stars, upLevels, ...more } = entryOf(player, id);
  return [
    {
      ...{ id: weaponIds, a: levels, b: combats, c: hps, d: attacks, e: stars, f: upLevels },
      ...{ g: more.intelligences, h: more.speeds, i: more.skillIds, j: more.skillLevels, k: more.upgrades },
    },
  ];
}

on(WeaponWearWeaponPro, (player, { id, employeeId, index }) => {
  const { kind } = treasureOf(player, id),
    wearer = wearerOf(player, id);
  if (player.level < wearingFrom) refuse(`主公等级达到${wearingFrom}级后，方可佩戴神器`);
  if (wearer) {
    const { weapons } = discipleOf(player, wearer);
    weapons[weapons.indexOf(id)] = 0;
  }
  if (employeeId) {
    const { weapons } = discipleOf(player, employeeId);
    if (weapons[index] === undefined) refuse('他没有这样的位置');
    weapons[index] = id;
  }
  return reply(WeaponWearWeaponOkPro, { id, weaponId: kind });
});

/** as many as one request makes of chips: a player can choose no more */
const MOST_MADE = 9999;
on(WeaponSynPieceWeaponPro, (player, { weaponId, count }) => {
  const { piece_num } = treasureKind(weaponId) ?? refuse('没有这种神器');
  if (count > MOST_MADE) refuse('数量有误');
  player.pay(treasureChip(weaponId), piece_num, count);
  return reply(WeaponSynPieceWeaponOkPro, { ...player.grant(weaponId, 1, count), weaponId, count });
});
