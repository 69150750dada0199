/*
 * Lets the player pick two materials and an amount, and trades them at the market's rate. The
 * choice of material lives in the two sides, the wished amount in volume; most and amount are
 * worked out from these whenever they are read. Slider, change of material and refresh all end in
 * choose, which redraws the numbers.
 */
import { Button, Label, Node, ref, Slider, tween } from '@engine';
import { BAD, GOOD } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getGood } from '../../data/bag/goods';
import { bazaar, MATERIALS } from '../../data/bazaar/BazaarModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { TipsMgr } from '../../screens/TipsMgr';
import { Panel } from '../../ui/Panel';
import { TradeOfficer } from './TradeOfficer';
import { TradeSide } from './TradeSide';

/** Changes one material of the city into another, at the market's rate. */
export class ExchangeView extends Panel {
  private officer = ref(TradeOfficer);
  private tradeProportion = ref(Label);
  private marketlevel = ref(Label);
  private tradeResources = ref(TradeSide);
  private targetResources = ref(TradeSide);
  private Slider = ref(Slider);
  private effectNode = ref(Node);
  private tradeVolume = ref(Label);
  private confirmButton = ref(Button);
  /** how much of the material the player wants to give */
  private volume = 0;

  onLoad() {
    // Another material has another limit, so the amount starts from 0 again.
    for (const side of [this.tradeResources, this.targetResources]) side.onChoose = () => this.choose(0);
    // Rounded down to whole units: with a most of 25, the middle of the slider gives 12.
    this.Slider.onChange = part => this.choose(Math.floor(this.most * part));
    this.confirmButton.onTap = () => this.onConfirmButton();
    this.bob();
  }
  onEnable() {
    EventMgr.addEventListener(GameEvent.BUILDING_INFO_UPDATE, this.RefreshBazaarInfo, this);
  }

  /** the player may come for a certain material */
  setInfo(wanted?: number) {
    const [wood, iron] = MATERIALS,
      target = MATERIALS.find(id => id === wanted) ?? iron;
    // The two sides must differ: whoever comes for wood pays with iron, and otherwise wood is
    // given. An unknown wish counts as iron.
    this.tradeResources.chosen = target === wood ? iron : wood;
    this.targetResources.chosen = target;
    this.volume = 0;
    this.RefreshBazaarInfo();
  }
  /** keeps the materials that are chosen */
  private RefreshBazaarInfo() {
    const level = bazaar().getBuildingVo()?.DasicsData.buildingLevel ?? 0;
    // The rate is kept in thousandths, so 655 is written as 65.5%.
    this.tradeProportion.text = `贸易比例 100%：${(bazaar().rate / 10).toFixed(1)}%`;
    this.marketlevel.text = `集市等级 ${level}级`;
    this.officer.show();
    this.showOwned();
  }
  showOwned() {
    for (const side of [this.tradeResources, this.targetResources]) side.show();
    // The same wish again, to redraw it against a limit that may have changed.
    this.choose(this.volume);
  }

  private get most() {
    return bazaar().mostFor(this.tradeResources.chosen, this.targetResources.chosen);
  }
  private get amount() {
    return Math.min(this.volume, this.most);
  }
  private choose(volume: number) {
    this.volume = volume;
    const { most, amount } = this;
    // With nothing to trade most is 0; the slider then goes to 0 instead of dividing by it.
    this.Slider.value = most && amount / most;
    this.tradeVolume.text = `${amount}/${most}`;
    this.tradeResources.change = `消耗：<color=${BAD}>-${amount}</c>`;
    this.targetResources.change = `获得：<color=${GOOD}>+${bazaar().gainFrom(amount)}</c>`;
  }
  private onConfirmButton() {
    const [cost, target] = [this.tradeResources.chosen, this.targetResources.chosen],
      obstacle = this.obstacleTo(cost, target),
      { amount, volume } = this,
      // he may already have chosen the next amount
      isDone = () => this.volume === volume && this.choose(0);
    if (obstacle) TipsMgr.showTips(obstacle);
    else bazaar().onExchangePro(cost, amount, target)?.answered(isDone, this);
  }
  /** why nothing can be changed */
  private obstacleTo(cost: number, target: number) {
    // The first obstacle found is the one told, so the same material on both sides comes before an
    // empty stock or a full store.
    if (cost === target) return '请选择两种不同的资源';
    if (!getGood(cost)) return `${ConfigHelper.getShopItemConfig(cost)?.name}不足`;
    if (!bazaar().roomFor(target)) return '仓库已满';
    // Also stops an amount above 0 that is too small to gain anything.
    return bazaar().gainFrom(this.amount) ? '' : '请拖动选择贸易数量';
  }

  /** a hint beside the slider, until it is touched */
  private bob() {
    const { node } = this.Slider;
    tween(this.effectNode).by(1, { y: 10 }).by(1, { y: -10 }).forever();
    // The hint vanishes while the slider is pressed and returns on release or cancel.
    for (const event of ['down', 'up', 'cancel'] as const)
      node.on(event, () => (this.effectNode.opacity = event === 'down' ? 0 : 255), this);
  }
}
