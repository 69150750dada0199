import { CountEditor, type Place, Stepper } from '@kit';
import { ConfigHelper } from '../config/ConfigHelper';
import { getGood } from '../data/bag/goods';

/** the most of a shop's good at once, where nothing else limits it */
const MOST = 9999;

/** How many to buy or to use: at least one, and no more than the player can pay for, owns, or may still buy. */
export class CommonCountEditor extends Stepper {
  /** of one piece, where no row of the shops tells it */
  price = 0;
  /** any number: it is brought within the bounds */
  form = /^-?\d+(\.\d*)?$/;
  private lowest = 1;
  private itemId = 0;
  private shopId = 0;
  /** how many may be bought at most; 0 is no limit */
  private allowed = 0;
  private isCapped = false;
  /** how many there are to use; nothing while something is bought */
  private owned?: number;

  onLoad() {
    super.onLoad();
    // both ends stand as they are, also when there is none
    this.least!.onTap = () => this.end(this.lowest);
    this.most.onTap = () => this.end(this.max);
  }
  private end(count: number) {
    this.write(count);
    this.onChange?.(count);
  }

  /** `itemId` is the good that pays, or that is used. With `isCapped` the player counts as owning `allowed` of it. */
  setData(lowest: number, itemId: number, shopId = 0, allowed = 0, isCapped = false) {
    Object.assign(this, { lowest, itemId, shopId, allowed, isCapped, owned: undefined });
    this.value = this.getCount();
  }
  /** the same for things that are used, of which there are so many */
  drugSetData(lowest: number, owned: number) {
    Object.assign(this, { lowest, owned });
    this.value = this.getCount();
  }
  set valueChangeEvent(changed: () => void) {
    this.onChange = changed;
  }
  getCount() {
    return this.value;
  }

  get max() {
    return this.getOwnCount();
  }
  /** the largest number that may be chosen */
  getOwnCount() {
    const isPriced = this.price > 0 && !this.shopId && this.owned === undefined;
    return Math.max(isPriced ? 0 : 1, this.getOwnCount2());
  }
  /** how many are possible, which may be none */
  getOwnCount2() {
    const { itemId, shopId, allowed, price, owned } = this;
    if (owned !== undefined) return owned;
    const purse = this.isCapped ? allowed : getGood(itemId);
    if (shopId) {
      const { price_num } = ConfigHelper.getShopConfig(shopId)!;
      return Math.min(allowed || MOST, Math.floor(purse / price_num));
    }
    return price > 0 ? Math.min(allowed || Infinity, Math.floor(purse / price)) : purse;
  }
}

/** `ref(CommonCountEditor)` */
export const GoodsCount = (props: Place) =>
  CountEditor({ name: '(goods-count)', least: true, stepper: CommonCountEditor, ...props });
