import { now } from './time';

/** An amount that grows by itself, such as coins or stamina: it is reckoned when somebody asks, never counted up. */
export interface Growing {
  amount: number;
  /** what comes each second */
  rate: number;
  since: number;
}
export const growing = (amount = 0, rate = 0): Growing => ({ amount, rate, since: now() });

/** How much it is now. What is above the most already stays. */
export const grown = ({ amount, rate, since }: Growing, most = Infinity) =>
  Math.max(amount, Math.min(most, amount + rate * Math.max(0, now() - since)));
/** adds so much to it, or takes it away; it goes on growing */
export function change(stock: Growing, by: number, most?: number) {
  regrow(stock, stock.rate, most);
  stock.amount += by;
}
/** from now on it grows at this rate */
export function regrow(stock: Growing, rate = stock.rate, most = Infinity) {
  Object.assign(stock, { amount: grown(stock, most), rate, since: now() });
}
