// Hosted feasts: their three sizes, the gifts of guests and the red envelopes.
import type { PartyConfig, PartyGiftConfig } from '@script/config/rows';
import { feastGuest } from './armies';
import { gift, goodId } from './goods';
import { feastPrizes } from './rankings';
import type { Content } from './tables';

/**
 * The position in the list of names also picks the number of guests and the cost, so a new size
 * needs an entry in all three lists. The second, 郡公宴, seats 20 and costs 300.
 */
const feasts = ['县公宴', '郡公宴', '国公宴'].map((name, i): PartyConfig => {
  const id = i + 1;
  return {
    id,
    name,
    max_player: [10, 20, 50][i]!,
    time: 30,
    cost: [100, 300, 800][i]!,
    boss_id: feastGuest(id),
    rank_reward: feastPrizes(id),
  };
});
/**
 * The price is in 仙玉, which is added below; thanks lists goods with their amounts in the form that
 * gift() reads.
 */
const GIFTS: [name: string, price: number, thanks: string][] = [
  ['清茶一盏', 20, '宴令 50, 招贤令 1'],
  ['美酒一坛', 60, '宴令 160, 招贤令 3'],
  ['明珠一斛', 150, '宴令 420, 求仙令 1'],
];
const gifts = GIFTS.map(([name, cost_nums, thanks], i): PartyGiftConfig => {
  const { ids: get_ids, nums: get_nums } = gift(thanks);
  // The template turns the id into text, as cost_ids is a string here.
  return { id: i + 1, name, cost_ids: `${goodId('仙玉')}`, cost_nums, get_ids, get_nums };
});

export const feastTables = {
  PartyConfig: feasts,
  PartyRedConfig: [
    { id: 1, value: 10, cost: 50 },
    { id: 2, value: 25, cost: 100 },
    { id: 3, value: 60, cost: 200 },
  ],
  PartyGiftConfig: gifts,
} satisfies Content;
