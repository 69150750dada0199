/*
 * Paints one enemy general from the row of his id, as soon as data is assigned. Quality picks both
 * the frame and the plate behind the camp, and the id must have a row, as the lookup is not
 * checked.
 */
import { Label, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { AppConst } from '../../names/AppConst';
import { ResKeeper } from '../../res/ResKeeper';
import { getGeneralsForce } from '../../utils/names';

/** A general of the enemy, with his camp and his arms. */
export class EnemyHead extends ResKeeper {
  private frame = ref(Sprite);
  private head = ref(Sprite);
  private campBg = ref(Sprite);
  private camp = ref(Label);
  private corps = ref(Sprite);

  set data(id: number) {
    const { quality, icon, type, arms } = ConfigHelper.getNpcEmployeeConfig(id)!;
    this.setCommonSprite(this.frame, `kuang${quality}`);
    this.setSprite(AppConst.npcempIcon + icon, this.head);
    this.setCommonSprite(this.campBg, `wj_zy_red${quality}`);
    // Types 1 to 4 give 魏, 蜀, 吴 and 群; other numbers leave the label empty.
    this.camp.text = getGeneralsForce(type);
    this.setCommonSprite(this.corps, `wj_bz${arms}`);
  }
}
