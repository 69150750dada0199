// What is offered for money. This server takes none: the player confirms an order on his screen, and its goods come at once.
import { VIP_EXP_OF_YUAN } from '@content/payments';
import { rowsOf, settings } from '@content/tables';
import type { RechargeConfig } from '@script/config/rows';
import { Tunable } from '@script/names/enums/tunables';
import {
  PurchaseGetOrderNumOkPro,
  PurchaseGetOrderNumPro,
  PurchaseGetProductListOkPro,
  PurchaseGetProductListPro,
  PurchasePayReceiveOkPro,
  PurchasePayReceivePro,
  PurchasePaySuccessOkPro,
  PurchasePaySuccessPro,
  PurchasePushPaySuccessOkPro,
} from '@script/proto/purchase';
import { type Player, on, part, profile, refuse, reply } from './frame';
import { addVipExp } from './vip';

/** `PURCHASES=off` offers nothing for money. */
export const isSelling = process.env.PURCHASES !== 'off';

const PAY_TOKEN = 72301,
  PRODUCTS = rowsOf('RechargeConfig'),
  productOf = (id: number) => PRODUCTS.find(row => row.id === id) ?? refuse('没有这件商品');

interface Order {
  orderNum: string;
  rechargeId: number;
  tokens: number;
}
/** the order that waits for its confirmation; the next one takes its place */
const book = part('purchases', () => ({
  orders: 0,
  open: undefined as Order | undefined,
  bought: {} as Record<number, number>,
}));
/** how often he has bought a product */
export const timesBought = (player: Player, rechargeId: number) => book(player).bought[rechargeId] ?? 0;

interface Offer {
  /** refuses whoever can't buy it now */
  check?: (player: Player, product: RechargeConfig) => void;
  /** notes what the purchase opens; the goods of the product's row come by themselves */
  sold?: (player: Player, product: RechargeConfig) => void;
}
const offers = new Map<number, Offer>();
/** A feature says who may buy its products, and what they open. */
export const offer = (rechargeIds: number[], rules: Offer) =>
  rechargeIds.forEach(id => offers.set(id, rules));
/** the rule of what can be had once */
export const once = (player: Player, { id }: RechargeConfig) => {
  if (timesBought(player, id)) refuse('已购买');
};

const listeners: ((player: Player) => void)[] = [];
/** runs after each purchase, whatever it was */
export const onPurchase = (listener: (player: Player) => void) => void listeners.push(listener);

on(PurchaseGetOrderNumPro, (player, { chargePointId, ticketItem }) => {
  if (!isSelling) refuse('本服未开放购买');
  const product = productOf(chargePointId);
  offers.get(product.id)?.check?.(player, product);
  const order = {
      orderNum: `${player.id}-${++book(player).orders}`,
      rechargeId: product.id,
      tokens: tokensOf(ticketItem),
    },
    price = product.price - order.tokens;
  if (order.tokens > player.owns(PAY_TOKEN) || price < 0) refuse('代币数量有误');
  if (price) book(player).open = order;
  else deliver(player, order);
  return reply(PurchaseGetOrderNumOkPro, { rechargeId: product.id, orderNum: order.orderNum, price });
});
/** a ticket is the good and how many of it, as 72301|6 */
function tokensOf(ticket: string) {
  if (!ticket) return 0;
  const [id, num] = ticket.split('|').map(Number);
  return id === PAY_TOKEN && Number.isInteger(num) && num! > 0 ? num! : refuse('代币数量有误');
}

on(PurchasePaySuccessPro, (player, { orderNum }) => {
  const { open } = book(player);
  if (!isSelling || !open || open.orderNum !== String.fromCharCode(...orderNum)) return refuse('订单已失效');
  book(player).open = undefined;
  deliver(player, open);
  return reply(PurchasePaySuccessOkPro);
});

function deliver(player: Player, { rechargeId, tokens }: Order) {
  const product = productOf(rechargeId),
    { id, price, first_charge_item_id, first_charge_item_count } = product,
    { check, sold } = offers.get(id) ?? {};
  check?.(player, product);
  if (tokens) player.pay(PAY_TOKEN, tokens);
  const goods = player.grant(first_charge_item_id, jadeOffer(player, product) ?? first_charge_item_count);
  book(player).bought[id] = timesBought(player, id) + 1;
  sold?.(player, product);
  player.did('recharge', price);
  addVipExp(player, price * VIP_EXP_OF_YUAN);
  for (const listener of listeners) listener(player);
  player.push(PurchasePushPaySuccessOkPro, { ...goods, id });
}
on(PurchasePayReceivePro, () => reply(PurchasePayReceiveOkPro));

const JADE = 1,
  /** VIP level that each of the jade products needs */
  GATES = settings(Tunable.JadeSizes).value2.split('|').map(Number),
  jade = PRODUCTS.filter(({ type }) => type === JADE),
  /** sizes whose double is used up; when all are, they begin anew */
  doubled = part('doubledJade', () => ({ ids: [] as number[] }));

/** jade is doubled the first time, later a tenth is added */
function jadeOffer(player: Player, { id, type, first_charge_item_count: count }: RechargeConfig) {
  if (type !== JADE) return;
  const used = doubled(player);
  if (used.ids.includes(id)) return `${Math.round(+count * 1.1)}`;
  used.ids.push(id);
  if (used.ids.length === jade.length) used.ids = [];
  return `${+count * 2}`;
}
on(PurchaseGetProductListPro, player => {
  const rows = jade.filter(({ id }) => GATES[id - 1]! <= profile(player).vip);
  return reply(PurchaseGetProductListOkPro, {
    productId: rows.map(({ id }) => id),
    productType: rows.map(({ type }) => type),
    productPrice: rows.map(({ price }) => price),
    commodityId: rows.map(({ commodity_id }) => commodity_id),
    isFirst: rows.map(({ id }) => !doubled(player).ids.includes(id)),
  });
});
