/*
 * Fills one row of a list with an owned disciple: his head, three strengths shortened by
 * currencyConvert, and a button that follows the flag. It only paints; the list that owns the row
 * sets the tap on the public button.
 */
import { Button, Label, Node, ref } from '@engine';
import { Face } from '@kit';
import type { OwnedDisciple } from '../../data/disciple/EmployeeVO';
import { ResKeeper } from '../../res/ResKeeper';
import { currencyConvert } from '../../utils/format';
import { GeneralsHeadItem } from '../disciple/heads';

/** Somebody who may be sent, or called back. */
export class DispatchGeneralItem extends ResKeeper {
  private head = ref(GeneralsHeadItem);
  private placed = ref(Node);
  private combat = ref(Label);
  private hp = ref(Label);
  private attack = ref(Label);
  btn = ref(Button);

  /** the disciple, and whether he stands in the line-up */
  show({ config, data }: OwnedDisciple, isUnload: boolean) {
    this.head.data = { generalsVO: data, generalsId: config.id };
    this.placed.active = isUnload;
    this.combat.text = `战力: ${currencyConvert(data.combat)}`;
    this.hp.text = `统率: ${currencyConvert(data.hp)}`;
    this.attack.text = `武力: ${currencyConvert(data.attack)}`;
    // Red takes a placed disciple out, jade puts a free one in.
    this.btn.node.get(Face)!.value = isUnload
      ? { text: '下阵', look: 'red' }
      : { text: '上阵', look: 'jade' };
  }
}
