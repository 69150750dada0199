// The enemy's generals and the teams in which they stand.
import type { NpcConfig, NpcEmployeeConfig } from '@script/config/rows';
import { ARMIES, CHAPTERS, SIEGES, campaignArmy, feastGuest, starArmy, unionBoss, type Army } from './armies';
import { CITIES } from './cities';
import { BOSSES, ENEMIES, GUESTS, type Company, type Enemy } from './enemy-list';
import { NEMESES, RIVALS } from './lives';
import type { Content } from './tables';

/** whoever holds a city sends his own kind */
const HOLDERS: [sign: RegExp, company: Company][] = [
  [/玄冥|星使/, 'dark'],
  [/水|江/, 'water'],
  [/军|兵|书院|都督|亲卫/, 'soldiers'],
];
const armies = new Map(ARMIES.map(army => [army.id, army])),
  companies = Object.keys(ENEMIES) as Company[],
  holder = (force: string): Company => HOLDERS.find(([sign]) => sign.test(force))?.[1] ?? 'hills';

function companyOf(id: number): Company {
  const city = CITIES[Math.floor((id - campaignArmy(1, 1)) / SIEGES)];
  if (city) return holder(city.force);
  return id >= starArmy(1, 1) && id < unionBoss(1) ? 'stars' : companies[id % 4]!;
}
/** a city's own general is at least so many ranks above the one who holds the road to it */
const RISE = 2;
/** The stronger the army, the higher the rank of its leader, and the nearer to the city. Whoever follows him changes from
 *  army to army. */
function generals({ id, generals: count, power, siege }: Army): Enemy[] {
  const alone = BOSSES[id - unionBoss(1)] ?? GUESTS[id - feastGuest(1)];
  if (alone) return [alone];
  const company = [...ENEMIES[companyOf(id)]].sort((a, b) => a.quality - b.quality),
    strongest = armies.get(campaignArmy(CHAPTERS))!.power,
    strength = Math.ceil(Math.sqrt(power / strongest) * company.length) - 1,
    least = count - 1,
    most = Math.max(siege ? least + RISE : least, strength),
    way = siege ? (siege - 1) / (SIEGES - 1) : 1,
    leader = company[least + Math.ceil((most - least) * way)]!,
    followers = company.slice(0, company.indexOf(leader)),
    first = id % followers.length;
  return [leader, ...[...followers, ...followers].slice(first, first + count - 1)];
}
const team = (army: Army): NpcConfig => {
  const [leader, ...others] = generals(army) as [Enemy, ...Enemy[]];
  return {
    id: army.id,
    employee_ids: [leader, ...others].map(({ id }) => id).join('|'),
    combat: army.power,
    name: leader.name,
    head_id: GUESTS.includes(leader as (typeof GUESTS)[number]) ? `npc${leader.id}` : '',
  };
};

/** a boss has ten times the health that stands here, which a whole union is to wear down */
const health = (enemy: Enemy): number => {
  const army = ARMIES.find(army => army.generals === 1 && generals(army)[0] === enemy);
  return army ? army.power : 2000 * 3 ** (enemy.quality - 1);
};
const general = (enemy: Enemy): NpcEmployeeConfig => ({
  id: enemy.id,
  name: enemy.name,
  whole_icon: `npc${enemy.id}`,
  icon: `npc${enemy.id}`,
  quality: enemy.quality,
  type: enemy.camp,
  arms: enemy.arms,
  desc: enemy.words,
  desc_die: enemy.lastWords,
  hp: health(enemy),
  half_icon: `npc${enemy.id}`,
});
export const ALL_ENEMIES = [...Object.values(ENEMIES).flat(), ...BOSSES, ...GUESTS];

export const enemyTables = {
  NpcEmployeeConfig: ALL_ENEMIES.map(general),
  NpcConfig: [
    ...ARMIES.map(team),
    ...[...NEMESES, ...RIVALS].map(({ id, leader, power }) => ({
      id,
      employee_ids: `${leader.id}`,
      combat: power,
      name: leader.name,
      head_id: '',
    })),
  ],
} satisfies Content;
