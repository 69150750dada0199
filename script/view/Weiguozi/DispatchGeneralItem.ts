import { Button, Label, Node, ref } from '@engine';
import { Face } from '@kit';
import type { OwnedDisciple } from '../../data/disciple/EmployeeVO';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ResKeeper } from '../../res/ResKeeper';
import { currencyConvert } from '../../utils/format';
import { GeneralsHeadItem } from '../disciple/heads';
import type { Choice } from './candidates';

/** Somebody who may be sent, or called back. */
export class DispatchGeneralItem extends ResKeeper {
  private head = ref(GeneralsHeadItem);
  private placed = ref(Node);
  private combat = ref(Label);
  private hp = ref(Label);
  private attack = ref(Label);
  private btn = ref(Button);

  /** the disciple, whether he stands in the line-up, and the place for which somebody is sought */
  show({ config, data }: OwnedDisciple, isUnload: boolean, index: number) {
    const choice: Choice = { index, generalsId: config.id, isUnload };
    this.head.data = { generalsVO: data, generalsId: config.id };
    this.placed.active = isUnload;
    this.combat.text = `战力: ${currencyConvert(data.combat)}`;
    this.hp.text = `统率: ${currencyConvert(data.hp)}`;
    this.attack.text = `武力: ${currencyConvert(data.attack)}`;
    this.btn.node.get(Face)!.value = isUnload
      ? { text: '下阵', look: 'red' }
      : { text: '上阵', look: 'jade' };
    this.btn.onTap = () => EventMgr.raiseEvent(GameEvent.BATTLE_GENERALS, choice);
  }
}
