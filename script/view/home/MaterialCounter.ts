/*
 * Shows one good as the amount owned against the capacity, with its income per minute, and lends
 * its icon as the place where flying icons land. Stock and income are drawn by separate methods,
 * each on its own events, and both run once on loading. The good must be set before that, since
 * the picture is chosen only then.
 */
import { Label, ref, RichText, Sprite } from '@engine';
import { ConfigManager } from '../../config/ConfigManager';
import { getGood, pictureOf } from '../../data/bag/goods';
import { buildings } from '../../data/building/BuildingModel';
import { CoinTarget } from '../../effect/CoinTarget';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { currencyConvert } from '../../utils/format';

/** One material of the city: what lies in the warehouse, what it can hold, and what comes in each minute. */
export class MaterialCounter extends CoinTarget {
  good = 0;
  /** as it stands before the output */
  title = '';
  icon = ref(Sprite);
  private amount = ref(RichText);
  private output = ref(Label);

  onLoad() {
    this.icon.frame = pictureOf(this.good);
    for (const event of [GameEvent.CCY_CHANGE, GameEvent.BUILDING_INFO_UPDATE])
      EventMgr.addEventListener(event, this.RepertoryShow, this);
    EventMgr.addEventListener(GameEvent.MINEINFO_INFO_UPDATE, this.EarningsCalculate, this);
    this.RepertoryShow();
    this.EarningsCalculate();
  }

  /** what is gathered flies here */
  iconOf(good: number) {
    return good === this.good ? this.icon.node : undefined;
  }

  private RepertoryShow() {
    const capacity = buildings().capacityOf(this.good),
      owned = getGood(this.good);
    // Without a finite capacity the text is left as it was, so no endless number is ever printed.
    if (!Number.isFinite(capacity)) return;
    // Red begins when the store is exactly full: 500 of 500 is red, 499 is white.
    const color = owned >= capacity ? '#FF0000' : '#FFFFFF';
    this.amount.text = `<color=${color}>${currencyConvert(owned)}</c>/${currencyConvert(capacity)}`;
  }
  private EarningsCalculate() {
    const fields = ConfigManager.getConfigListByType('BuildingConfig', this.good),
      perSecond = fields.reduce(
        (sum, { id }) => sum + Number(buildings().getBuildingVo(id)?.MineVo.income ?? 0),
        0,
      );
    // Rounded once, after summing: 0.33 a second is 19.8 a minute and shows as 20.
    this.output.text = `${this.title}+${currencyConvert(Math.round(60 * perSecond))}`;
  }
}
