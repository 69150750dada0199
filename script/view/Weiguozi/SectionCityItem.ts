/*
 * Draws one stage of the chart from a Section given by the chart's view, which assigns a new one
 * whenever something changes. The item keeps no state of its own.
 */
import { Label, Node, ref, Sprite, tween } from '@engine';
import { Stars } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { starCount } from '../../data/Weiguozi/WuiguoziModel';
import { ResKeeper } from '../../res/ResKeeper';

export interface Section {
  levelId: number;
  /** the furthest that is open */
  currentId: number;
  /**
   * the chosen place in the chapter, to be compared with idx, the place of this item
   */
  selectedIndex: number;
  star: string;
  idx: number;
}
/** A stage on the star chart. */
export class SectionCityItem extends ResKeeper {
  private building = ref(Sprite);
  private chosen = ref(Sprite);
  private mark = ref(Node);
  private stageName = ref(Label);
  private stars = ref(Stars);

  onLoad() {
    // 10 up and 10 back make a round of 1.4 seconds that ends where it began, so the mark never
    // drifts.
    tween(this.mark).by(0.7, { y: 10 }, 'sineInOut').by(0.7, { y: -10 }, 'sineInOut').forever();
  }
  set data({ levelId, currentId, selectedIndex, star, idx }: Section) {
    const { icon, name } = ConfigHelper.getPointsConfig(levelId)!;
    this.setCommonSprite(this.building, `wgz_jz${icon}`, 'Pve', 'weiguozi/');
    this.setCommonSprite(this.chosen, `wgz_jzk${icon}`, 'Pve', 'weiguozi/');
    this.chosen.node.active = this.mark.active = idx === selectedIndex;
    this.stageName.text = name;
    this.stars.value = starCount(star);
    // Ids of stages rise along the way, so a larger id than the furthest open one is still locked.
    this.building.gray = levelId > currentId;
  }
}
