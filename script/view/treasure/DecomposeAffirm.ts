/*
 * Previews what giving up treasures returns and carries it out once confirmed. The same request
 * serves both: ask sends it in its asking form to fill the returned goods, and the button sends it
 * for real, after which this window and the treasure window close. Everything is read from the
 * arguments kept by onOpen, which must therefore run before ask or a tap.
 */
import { Button, Label, ref } from '@engine';
import { Face } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getRewards } from '../../data/bag/goods';
import { Parting } from '../../data/treasure/parting';
import { treasures } from '../../data/treasure/TreasureModel';
import { CCYID } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { ItemData } from '../../proto/Base/AbstractData';
import { hasGood } from '../../screens/cost';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { PriceTag } from '../../ui/Price';
import { TsLayout } from '../../ui/TsLayout';

interface Args {
  type: Parting;
  /** kinds and own ids, side by side */
  treasureId: number[];
  /**
   * Both lists must keep the same order and length. A recast uses only the first entry of each.
   */
  idx: number[];
}
const WORDS = {
  [Parting.Decompose]: ['分解将返回部分神器精炼材料', '分解'],
  [Parting.Recast]: ['重铸将神器还原为初始状态', '重铸'],
} as const;

/** What comes back when treasures are given up, and the last word on it. */
export class DecomposeAffirm extends UIView {
  private words = ref(Label);
  private loss = ref(Label);
  private returned = ref(TsLayout);
  private price = ref(PriceTag);
  private affirm = ref(Button);
  private parted!: Args;

  init() {
    this.affirm.onTap = () => this.onCilckAffirm();
  }
  onOpen(below: UIID | 0, args?: Args) {
    if (!args) return;
    this.parted = args;
    const [words, deed] = WORDS[args.type];
    this.words.text = words;
    this.showLoss();
    this.affirm.node.get(Face)!.value = deed;
    // The price is filled in for both deeds but shown only for a recast, the one that is checked
    // against the jade at hand.
    this.price.node.active = args.type === Parting.Recast;
    this.price.value = { id: CCYID.JADE, num: this.cost };
  }
  ask() {
    // the answer that said so was lost
    if (this.isDone) this.close();
    else this.request(true)?.answered(this.onPreview, this).failed(this.close, this);
  }
  private get isDone() {
    const { type, idx } = this.parted,
      left = idx.map(id => treasures().getAllMap().get(id));
    // A treasure is dealt with when it has left the map or, for a recast, is back in its first
    // state. One that remains keeps the whole false: of ids 7 and 9 to decompose, 9 still there
    // means the preview is asked for. An empty list counts as done.
    return left.every(treasure => !treasure || (type === Parting.Recast && treasure.isPristine));
  }
  /** who takes many apart may have forgotten what he has raised */
  private showLoss() {
    const { type, idx } = this.parted,
      raised = idx.filter(id => treasures().getAllMap().get(id)?.isPristine === false);
    this.loss.node.active = type === Parting.Decompose && raised.length > 0;
    this.loss.text = `其中${raised.length}件已经培养过`;
  }
  /** in jade */
  private get cost() {
    // The first kind is enough, since a recast handles a single treasure.
    return ConfigHelper.getWeaponConfig(this.parted.treasureId[0]!)!.destroy_cost;
  }

  /** with `showItem` it only asks */
  private request(showItem: boolean) {
    const { type, treasureId, idx } = this.parted;
    return type === Parting.Decompose
      ? treasures().requestDecomposeTreasure(showItem, idx, treasureId)
      : treasures().requestResetTreasure(showItem, idx[0]!, treasureId[0]!);
  }
  private onPreview({ itemId, itemNum }: ItemData) {
    // getRewards takes joined text, with goods and amounts matched by position: [3, 4] and [10,
    // 20] become '3|4' and '10|20'.
    this.returned.data = getRewards(itemId.join('|'), itemNum.join('|'));
  }
  private onCilckAffirm() {
    // Decomposing passes at once; a recast goes on only if hasGood accepts the cost in jade.
    if (this.parted.type !== Parting.Recast || hasGood(CCYID.JADE, this.cost))
      this.request(false)?.answered(this.onParted, this);
  }
  private onParted() {
    uiManager.close(UIID.UIWaponDecompose);
    this.close();
  }
}
