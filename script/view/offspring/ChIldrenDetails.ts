/*
 * Shows a bubble over a child's head with its mother, quality and income. It opens with masked
 * texts, and the answer to the request made in ask replaces them through show. That request uses
 * the child stored by onOpen, so onOpen has to come first.
 */
import { Button, Label, Node, ref, RichText } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { pictureOf } from '../../data/bag/goods';
import type { ChildRef } from '../../data/offspring/ChildrenVO';
import { offspring } from '../../data/offspring/OffspringModel';
import { CCYID } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import type { PartnerGetChildrenDetailOkPro } from '../../proto/partner';
import { getNodePosInTargetNode } from '../../res/nodes';
import { UIView } from '../../screens/UIView';
import { currencyConvert } from '../../utils/format';

/** What one hears of a child, beside its head. */
export class ChIldrenDetails extends UIView {
  private bubble = ref(Node);
  private mother = ref(Label);
  private quality = ref(Label);
  private income = ref(RichText);
  private child!: ChildRef;

  init() {
    // The button sits on the view's own root node, and a tap on it closes the bubble.
    const beside = this.node.get(Button)!;
    beside.onTap = () => this.close();
    this.ways = [beside];
  }
  onOpen(below: UIID | 0, { item, data }: { item: { node: Node }; data: ChildRef }) {
    this.child = data;
    this.place(item.node);
    this.mother.text = '母亲：*****';
    this.quality.text = '品质：*****';
    this.showIncome('0秒');
  }
  ask() {
    offspring().onGetChildrenDetail(this.child)?.answered(this.show, this);
  }
  /** above the head, and within the screen */
  private place(head: Node) {
    const { x, y } = getNodePosInTargetNode(head, this.node),
      room = (this.node.w - this.bubble.w) / 2;
    // The room is how far the bubble may move to either side of the middle: in a view 750 wide, a
    // bubble 300 wide keeps x between -225 and 225.
    this.bubble.x = Math.max(-room, Math.min(room, x));
    this.bubble.y = y + head.h / 2;
  }
  private show({ partnerId, childrenId, income }: PartnerGetChildrenDetailOkPro) {
    // A partner or child id without a config row leaves only the label in front.
    this.mother.text = `母亲：${ConfigHelper.getPartnerConfig(partnerId)?.name ?? ''}`;
    this.quality.text = `品质：${ConfigHelper.getChildrenConfig(childrenId)?.quality_name ?? ''}`;
    this.showIncome(`${currencyConvert(income)}/秒`);
  }
  private showIncome(text: string) {
    this.income.text = `<color=#FFFFFF>赚速：</color><img src='${pictureOf(CCYID.DIAMONDS)}' /><color=#AEDE29>${text}</color>`;
  }
}
