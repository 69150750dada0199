// What goods are worth in jade: as much as the everyday market asks for them. Whoever sells them cheaper says by how much.
import { neat } from './economy';
import { table } from './text-table';

export const OFFER = 'name goods price times condition';
export const MARKET = `
- | 招贤令 1 | 20 | -1 | -
- | 求仙令 1 | 100 | -1 | -
- | 银征收令 1 | 30 | 10 | -
- | 金征收令 1 | 200 | 5 | -
- | 营造令 10 | 30 | 20 | -
- | 采办令 10 | 30 | 20 | -
- | 御兽丹 50 | 50 | 20 | -
- | 淬灵石 10 | 50 | 20 | -
- | 洗髓灵露 50 | 100 | 10 | -
- | 活力饴糖 1 | 30 | 10 | -
- | 改名帖 1 | 200 | -1 | -
- | 丹青墨宝 1 | 100 | 10 | -
- | 邀约香笺 1 | 50 | 10 | -
`;
/** what the market doesn't sell, as if it did */
const RARITIES = `
仙玉匣 1 | 100
培元丹 10 | 40
九转金丹 1 | 40
青锋剑 1 | 480
翠羽剑 1 | 1000
紫暮剑 1 | 1200
云栖鹤 1 | 800
东方既明信物 60 | 1600
监兵白虎 1 | 6000
`;
const ONE = new Map(
  [...table(OFFER, MARKET), ...table('goods price', RARITIES)].map(({ goods, price }) => {
    const [name, amount] = goods.split(' ') as [string, string];
    return [name, +price / +amount];
  }),
);
function worth(goods: string) {
  const worths = goods.split(', ').map(part => {
    const [name, amount] = part.split(' ') as [string, string],
      one = ONE.get(name);
    if (!one) throw new Error(`nobody knows what ${name} is worth`);
    return one * +amount;
  });
  return worths.reduce((sum, one) => sum + one);
}
/** a plain price, or 5折 for half of what the goods are worth */
export function priceOf(price: string, goods: string) {
  if (!price.endsWith('折')) return { price: +price, full: +price };
  const full = worth(goods);
  return { price: neat((full * parseFloat(price)) / 10), full };
}
