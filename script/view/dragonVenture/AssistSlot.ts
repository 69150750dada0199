/*
 * Draws one helper from his text, or a free slot if there is no text, and passes taps on to
 * whoever owns the slot.
 */
import { Button, Label, Node, ref, Sprite } from '@engine';
import { helperOf } from '../../data/dragonVenture/DragonVentureModel';
import { AppConst } from '../../names/AppConst';
import { ResKeeper } from '../../res/ResKeeper';

/** A general who helps at a mine, or the free place for one. */
export class AssistSlot extends ResKeeper {
  private img_kuang = ref(Sprite);
  private img_icon = ref(Sprite);
  private node_jia = ref(Node);
  private btn_qx = ref(Button);
  private lab_name = ref(Label);
  /**
   * The owner replaces these two; the handlers in onLoad look them up at the tap, so they may be
   * set after loading.
   */
  onAdd = () => {};
  onRemove = () => {};

  onLoad() {
    this.img_kuang.node.get(Button)!.onTap = () => this.onAdd();
    this.btn_qx.onTap = () => this.onRemove();
  }
  show(text: string, isRemovable: boolean, isOpen: boolean) {
    const { name, id, quality } = helperOf(text);
    this.node_jia.active = !text && isOpen;
    this.img_icon.node.active = !!text;
    this.btn_qx.node.active = !!text && isRemovable;
    this.lab_name.text = name;
    // A free slot takes the plain 'kuang', one with a helper of quality 4 takes 'kuang4'.
    this.setCommonSprite(this.img_kuang, 'kuang' + (text ? quality : ''));
    if (text) this.setSprite(AppConst.empIcon + id, this.img_icon);
  }
}
