/*
 * Shows one disciple with portrait, quality frame, coloured name and, for qualities 4 to 6, an
 * animated border. A cell may be given data again: the tap is then replaced, and the border is
 * rebuilt only if it differs.
 */
import { Button, Label, Node, ref, Sprite } from '@engine';
import { effect, play, qualityColor } from '@kit';
import type { EmployeeConfig } from '../../config/rows';
import { AppConst } from '../../names/AppConst';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { leadTo } from '../../screens/ways';

const BORDERS: Record<number, string> = { 4: 'border-violet', 5: 'border-orange', 6: 'border-red' };

/** A disciple whom a pool may bring; a tap tells more about him. */
export class PrizeListItem extends ResKeeper {
  private generalsIcon = ref(Sprite);
  private generalsQuality = ref(Sprite);
  private generalsName = ref(Label);
  private anim = ref(Node);
  private border = '';

  set data({ id, name, quality_level }: EmployeeConfig) {
    this.setSprite(AppConst.empIcon + id, this.generalsIcon);
    this.setCommonSprite(this.generalsQuality, 'kuang' + quality_level);
    this.generalsName.text = name;
    // Colours are counted from 0, so quality 1 takes colour 0.
    this.generalsName.accent = qualityColor(quality_level - 1);
    this.node.get(Button)!.onTap = () => leadTo(UIID.UINotHave, { generalsId: id });
    this.showBorder(BORDERS[quality_level] ?? '');
  }
  private showBorder(border: string) {
    // An unchanged border plays on undisturbed; going from quality 5 to 3 passes '' and just
    // clears the old one.
    if (border === this.border) return;
    this.border = border;
    for (const old of this.anim.children) old.destroy();
    if (border) play(this.anim, effect(border, { w: this.generalsQuality.node.w }));
  }
}
