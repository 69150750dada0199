// All goods in one id space, and the way in which the other tables name them: gift('仙玉 50, 招贤令 2').
import type { ShopItemConfig } from '@script/config/rows';
import { DISCIPLES, discipleChip } from './disciple-list';
import { PLAIN_GOODS, type PlainGood } from './good-list';
import { MOUNTS } from './mount-list';
import { PACKS, type Pack } from './pack-list';
import type { Content } from './tables';
import { TREASURES, treasureChip } from './treasure-list';

type Extra = Partial<ShopItemConfig>;
type GoodLine = [id: number, name: string, quality: number, remark: string, extra?: Extra];
const good = ([id, name, quality, remark, extra]: GoodLine): ShopItemConfig => ({
  id,
  name,
  // the first digit is the kind
  type: Math.floor(id / 10000),
  sub_type: 0,
  quality_type: quality,
  icon: `${id}`,
  remark,
  // other tables tell where it can be got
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

const USABLE: Extra = { is_use: 1, is_uses: '1|1' };

function plain({ id, name, quality, use, remark }: PlainGood): GoodLine {
  const uses: Extra =
    use === 'feed' ? { ...USABLE, sub_type: 10 } : use === 'use' || use.startsWith('time') ? USABLE : {};
  return [+id, name, +quality, remark, { ...uses, use_effect: use.includes('=') ? use : '' }];
}
const HOW: Record<string, (level: string) => [text: string, extra: Extra]> = {
  all: () => ['可得', {}],
  one: () => ['随机可得其一：', { mark: 1 }],
  choice: () => ['任选其一：', { mark: 2, sub_type: 2 }],
  level: level => [`主公达到${level}级后打开，可得`, { sub_type: 3, use_effect: `useLevel=${level}` }],
  vip: level => [`VIP${level}及以上可打开，可得`, { sub_type: 4, use_effect: `useVipLevel=${level}` }],
  timed: () => ['到时可得', { sub_type: 5 }],
};
function pack({ id, name, quality, opens, gives, remark }: Pack): GoodLine {
  const [how, level = ''] = opens.split(' ') as [string, string?],
    [text, extra] = HOW[how]!(level),
    list = gives.replaceAll(', ', '、').replaceAll(' ', '×'),
    // pills
    more = id.startsWith('4') ? '，宗门越高，药力越足' : '';
  // purses are offered for use when they are won
  const purse = id.startsWith('7') ? { sub_type: 6 } : {};
  return [+id, name, +quality, `${remark}${text}${list}${more}。`, { ...USABLE, ...extra, ...purse }];
}
const LINES: GoodLine[] = [
  ...PLAIN_GOODS.map(plain),
  ...PACKS.map(pack),
  ...DISCIPLES.flatMap(({ id, name, quality, story }): GoodLine[] => [
    [id, name, quality, story],
    [
      discipleChip(id),
      `${name}信物`,
      quality,
      `${name}的信物，集齐后可请其出山，亦可用于升星。`,
      { sub_type: 1 },
    ],
  ]),
  ...MOUNTS.map(({ id, name, quality, description }): GoodLine => [
    id,
    name,
    quality,
    description,
    { recycle_price: [5, 15, 50, 200, 800, 3000][quality - 1]! },
  ]),
  ...TREASURES.flatMap(({ id, name, aptitude, description }): GoodLine[] => [
    [id, name, aptitude, description],
    [
      treasureChip(id),
      `${name}残片`,
      aptitude,
      `${name}的碎片，集齐后可合成完整的神器。`,
      { sub_type: 2, target_item_id: id, is_use: 1, is_uses: '1|1' },
    ],
  ]),
];
export const GOODS = LINES.map(good);
const ids = new Map(GOODS.map(({ id, name }) => [name, id]));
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

/** what a pill, purse or box holds; of a box that opens on one or by choice, a single one of them */
export const held = (id: number) => {
  const pack = PACKS.find(pack => +pack.id === id);
  return pack && { ...gift(pack.gives), single: ['one', 'choice'].includes(pack.opens) };
};

export const goodsTables = {
  SelectShopItemConfig: PACKS.filter(({ opens }) => opens === 'choice').map(({ id, name, gives }) => {
    const { ids: select_id, nums: select_num } = gift(gives);
    return { id: +id, name, select_id, select_num };
  }),
} satisfies Content;
