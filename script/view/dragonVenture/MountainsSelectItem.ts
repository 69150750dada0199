/*
 * Fills one row of the area list from its config. Whether the row is marked as chosen is read from
 * the model at that moment, so it has to be filled again after another choice.
 */
import { Label, Node, ref, Sprite } from '@engine';
import type { DragonMapConfig } from '../../config/rows';
import { mines } from '../../data/dragonVenture/DragonVentureModel';
import { ResKeeper } from '../../res/ResKeeper';
import { getDiggingsQuality } from '../../utils/names';

/** An area of the mines, to be chosen. */
export class MountainsSelectItem extends ResKeeper {
  private imgHead = ref(Sprite);
  private imgSelected = ref(Node);
  private img_quality = ref(Sprite);
  private lbName = ref(Label);

  /**
   * The config's name serves as the grade for the quality picture; the visible title is built from
   * the id.
   */
  set data({ id, icon, name: grade }: DragonMapConfig) {
    this.setCommonSprite(this.imgHead, icon, 'Pve', 'dragonVenture/');
    this.setCommonSprite(this.img_quality, getDiggingsQuality(grade), 'Pve', 'dragonVenture/');
    this.imgSelected.active = id === mines().DragonSelectedId;
    this.lbName.text = `矿区${id}`;
  }
}
