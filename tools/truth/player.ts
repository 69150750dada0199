// A player who has something of everything.
import { rowsOf } from '@content/tables';
import { ItemType } from '@script/names/enums/goods';
import { Life } from '@script/names/enums/wire';
import { meet } from '../../server/beauty';
import { disciples } from '../../server/disciple';
import { growing, now, type Player, today } from '../../server/frame';
import { circle } from '../../server/friends';
import { bonds } from '../../server/generals';
import { holdersOf, overtake } from '../../server/ladder';
import { neighbours } from '../../server/neighbours';
import { birth, childOf } from '../../server/nursery';
import { chart } from '../../server/stars';
import { tower } from '../../server/tower';
import { foundUnion, join, unionOf } from '../../server/unions';
import { boost } from '../lab/boost';

/** of these he has only some: each of them is reckoned with all the time */
const SOME: Partial<Record<ItemType, number>> = {
  [ItemType.Disciple]: 12,
  [ItemType.Pet]: 5,
  [ItemType.Treasure]: 10,
};
/** goods of which one can have any number */
export const COUNTED = rowsOf('ShopItemConfig').flatMap(({ id, type }) => (SOME[type as ItemType] ? [] : id));
/** a treasure that his first disciple wears */
export const WORN = 1;
export function prepare(player: Player) {
  boost(player, { houses: 10, rich: false });
  const rows = rowsOf('ShopItemConfig');
  for (const { id, type } of rows) {
    const kind = rows.filter(row => row.type === type),
      some = SOME[type as ItemType],
      amount = some ? 1 : type === ItemType.Currency ? 10_000_000 : 500;
    if (!some || kind.findIndex(row => row.id === id) % Math.ceil(kind.length / some) === 0)
      player.grant(id, amount);
  }
  Object.values(disciples(player))[0]!.weapons = [WORN];
  meetLords(player);
  for (const { id } of rowsOf('PartnerConfig').slice(0, 4)) meet(player, id);
  raiseChildren(player);
  prove(player);
}
/** a union of his own, old enough for a boss, with members and with somebody at the door; friends, and those who want
 *  to be */
function meetLords(player: Player) {
  const [first, second, third, fourth, fifth, sixth, seventh] = neighbours()
      .map(({ id }) => id)
      .filter(id => !unionOf(id)) as [number, ...number[]],
    union = foundUnion({ name: '凌霄盟', sign: '凌', icon: 1 }, player.id);
  union.level = 10;
  for (const lord of [first, second!]) join(union, lord);
  union.applicants.push(third!, fourth!);
  Object.assign(circle(player), { friends: [first, second], asking: [fifth, sixth], blocked: [seventh] });
}
/** generals who are fond of him, a chapter of stars, storeys of the tower, a place among the posts, and a card that runs */
function prove(player: Player) {
  player.parts.cards = { monthEnd: today() + 12, isLifelong: false };
  for (const { id } of rowsOf('EmployeeGiftConfig').slice(0, 3))
    bonds(player)[id] = { favour: 130, duels: 0, hasFought: true, isFollowed: true };
  for (let stage = 30001; stage <= 30006; stage++) chart(player)[stage] = [1, 1, 1];
  tower(player).floors = 25;
  overtake(player.id, holdersOf(1)[10]!);
}
/** one without a name, one at school, one of age, and one who looks for somebody */
function raiseChildren(player: Player) {
  const mother = rowsOf('PartnerConfig')[0]!.id,
    [, school, single, marriage] = [1, 2, 3, 4].map(() =>
      birth(player, mother, { intimacy: 1000, charm: 1000 }),
    );
  for (const [id, life] of [
    [school, Life.Growing],
    [single, Life.Single],
    [marriage, Life.Marriage],
  ] as const)
    if (id) Object.assign(childOf(player, id), { name: '小满', school: 1, skill: 500, life });
}

/** What takes its time has begun: his strength comes back, and two disciples train. */
export function toil(player: Player) {
  const stocks = rowsOf('MobilityConfig').map(({ id, recovery }) => [id, growing(0, 1 / (60 * recovery))]),
    trainees = Object.keys(disciples(player)).slice(-2).map(Number),
    training = { trainees, since: now(), periods: 1, over: 0, lesson: 1000 };
  player.parts.stamina = Object.fromEntries(stocks);
  player.parts.drill = { ...player.parts.drill, ...training };
}
