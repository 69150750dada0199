// What a building earns, above its roof.
import { Button, comp, Label, Node, type Point, ref, Sprite, tween } from '@engine';
import { Pic, sealed, Text, type Place } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import { getGood, pictureOf } from '../../data/bag/goods';
import { buildings } from '../../data/building/BuildingModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ArchitectureID, CCYID, UILayer } from '../../names/enums';
import { receive } from '../../network/talk';
import { BuildingReceiveMineIncomeOkPro } from '../../proto/building';
import { ResKeeper } from '../../res/ResKeeper';
import { canvas, putInSight } from '../../screens/canvas';
import { currencyConvert } from '../../utils/format';
import { askToOverfill } from './ways';

/** Materials wait in a bubble for a tap; coins rise from the roof second by second. */
export class EarningsView extends ResKeeper {
  /** the building whose income it shows */
  templateType: ArchitectureID = ArchitectureID.Cropland1;
  propVss = ref(Button);
  propIcon = ref(Sprite);
  propNum = ref(Label);
  private coins = ref(Label);

  onLoad() {
    this.propVss.onTap = () => this.onCilckGetAward();
    EventMgr.addEventListener(GameEvent.MINEINFO_INFO_UPDATE, this.initialize, this);
    receive(BuildingReceiveMineIncomeOkPro, this.onCollected, this);
    this.initialize();
  }
  /** the good that the building makes */
  getCoinId() {
    return ConfigHelper.getBuildingConfig(this.templateType)?.coin_id ?? 0;
  }
  private get record() {
    return buildings().getBuildingVo(this.templateType);
  }
  private get makesCoins() {
    return this.getCoinId() === CCYID.DIAMONDS;
  }

  initialize() {
    const waiting = Number(this.record?.MineVo.receiveNow ?? 0),
      bubble = this.propVss.node;
    bubble.active = waiting > 0 && !!this.getCoinId() && !this.makesCoins;
    if (bubble.active) {
      this.propIcon.frame = pictureOf(this.getCoinId());
      this.propNum.text = currencyConvert(waiting);
    }
    this.onAutoIncome();
  }

  private get income() {
    return Math.round(10 * Number(this.record?.MineVo.income ?? 0)) / 10;
  }
  /** the income of each second rises and fades */
  onAutoIncome() {
    const { income } = this,
      { node } = this.coins;
    // those of the treasury come by taps
    node.active = this.makesCoins && income > 0 && this.templateType !== ArchitectureID.Treasury;
    this.coins.text = '+' + currencyConvert(Math.round(income));
    if (!node.active || node.tweens.length) return;
    tween(node)
      .set({ opacity: 0, y: 0 })
      .wait(0.3)
      .set({ opacity: 255 })
      .to(0.5, { y: 46 })
      .to(0.2, { y: 60, opacity: 0 }, 'linear')
      .forever();
  }
  onHideIncome() {
    this.coins.node.active = false;
  }
  /** coins of one tap rise from a place on the canvas */
  onPlayIncome(place: Point, scale = 1) {
    const { income } = this;
    if (income <= 0) return;
    const coins = Coins({ scale, z: UILayer.Tips, text: '+' + currencyConvert(income) });
    canvas.add(coins);
    putInSight(coins, place);
    tween(coins)
      .wait(0.3)
      .by(0.5, { y: 100 })
      .to(0.15, { opacity: 0 })
      .call(() => coins.destroy())
      .start();
  }

  /** Collects that material wherever it waits. Where the warehouse is too small he is asked, unless he came for the
   *  building: then it takes in what fits. */
  onCilckGetAward(isAsked = true) {
    const good = this.getCoinId(),
      ids = ConfigManager.getConfigListByType('BuildingConfig', good).map(({ id }) => id),
      room = buildings().capacityOf(good) - getGood(good),
      collect = () => buildings().onReceiveMineIncome(ids);
    if (isAsked && room < buildings().waitingIn(ids)) askToOverfill(collect);
    else if (room > 0) collect();
  }
  private onCollected({ buildIds }: BuildingReceiveMineIncomeOkPro) {
    if (buildIds.includes(this.templateType)) this.propVss.node.active = false;
  }
}

const Coins = (props: Place & { text?: string }) => (
  <Text name="coins" calm kind="number" size={26} color="#ffe08a" {...props} />
);
/** The place is the foot of the bubble: `ref(EarningsView)`. */
export function Earnings({ templateType, ...place }: Place & { templateType?: ArchitectureID }): Node {
  return sealed(
    <node name="EarningsView" w={0} h={0} {...place}>
      <EarningsView templateType={templateType} />
      <Pic name="propVss" frame="bubble:income" w={106} h={115} bottom={0}>
        {comp(Button)}
        <Pic name="propIcon" w={48} h={48} y={27} />
        <Text name="propNum" kind="value" size={23} y={-8} />
      </Pic>
      <Coins active={false} />
    </node>,
  );
}
