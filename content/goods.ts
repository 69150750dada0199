// All goods in one id space, and the way in which the other tables name them: gift('仙玉 50, 招贤令 2').
import type { ShopItemConfig } from '@script/config/rows';
import { CURRENCIES, PILLS, THINGS, type GoodLine } from './good-list';
import type { Content } from './tables';

const good = ([id, name, quality, remark, extra]: GoodLine): ShopItemConfig => ({
  id,
  name,
  type: Math.floor(id / 10000),
  sub_type: 0,
  quality_type: quality,
  icon: `${id}`,
  remark,
  sourse: '0',
  use_effect: '',
  mark: 0,
  target_item_id: 0,
  is_use: 0,
  is_uses: '0|0',
  max_stacking: -1,
  recycle_price: 0,
  ...extra,
});
const goods = [...CURRENCIES, ...PILLS, ...THINGS].map(good),
  ids = new Map(goods.map(({ name, id }) => [name, id]));

/** the id of a good by its name: goodId('仙玉') */
export function goodId(name: string): number {
  const id = ids.get(name);
  if (!id) throw new Error(`no good is called ${name}`);
  return id;
}
/** goods and amounts in a row, as the tables hold them: gift('仙玉 50, 铜币 2000') is { ids: '10002|10001', nums: '50|2000' } */
export function gift(text: string) {
  const parts = text.split(/,\s*/).map(part => part.split(' ') as [string, string?]);
  return {
    ids: parts.map(([name]) => goodId(name)).join('|'),
    nums: parts.map(([, amount = 1]) => Math.round(+amount)).join('|'),
  };
}
/** the same under the names of the usual two columns */
export function items(text: string) {
  const { ids: item_ids, nums: item_nums } = gift(text);
  return { item_ids, item_nums };
}

export const goodsTables = { ShopItemConfig: goods } satisfies Content;
