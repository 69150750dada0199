// Coins in rich texts, with their picture.
import { pictureOf } from '../../data/bag/goods';
import { CCYID } from '../../names/enums';
import { currencyConvert } from '../../utils/format';

export const coins = (text: string) => `<img src='${pictureOf(CCYID.DIAMONDS)}' /> ${text}`;

export const FREE = '免费';
/** what a lesson takes */
export const costText = (cost: number) => (cost ? coins(currencyConvert(cost)) : FREE);
/** what a child earns */
export const incomeText = (income: number, before = '赚速：') =>
  before + coins(`<color=#2f6f3a>${currencyConvert(income)}/秒</color>`);
