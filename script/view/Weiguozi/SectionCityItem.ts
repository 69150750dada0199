import { Button, Label, Node, ref, Sprite, tween } from '@engine';
import { Stars } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { starCount } from '../../data/Weiguozi/WuiguoziModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { Phrase } from '../../names/enums';
import { ResKeeper } from '../../res/ResKeeper';
import { tell } from '../../screens/phrases';

export interface Section {
  levelId: number;
  /** the furthest that is open */
  currentId: number;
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
  private section!: Section;

  onLoad() {
    this.node.get(Button)!.onTap = () => this.onSelected();
    tween(this.mark).by(0.7, { y: 10 }, 'sineInOut').by(0.7, { y: -10 }, 'sineInOut').forever();
  }
  set data(section: Section) {
    const { icon, name } = ConfigHelper.getPointsConfig(section.levelId)!,
      isSelected = section.idx === section.selectedIndex;
    this.section = section;
    this.setCommonSprite(this.building, `wgz_jz${icon}`, 'Pve', 'weiguozi/');
    this.setCommonSprite(this.chosen, `wgz_jzk${icon}`, 'Pve', 'weiguozi/');
    this.chosen.node.active = this.mark.active = isSelected;
    this.stageName.text = name;
    this.stars.value = starCount(section.star);
    this.building.gray = section.levelId > section.currentId;
  }
  private onSelected() {
    const { idx, selectedIndex, levelId, currentId } = this.section;
    if (idx === selectedIndex) return;
    if (levelId > currentId) tell(Phrase.PathClosed);
    else EventMgr.raiseEvent(GameEvent.WEIGUOZHI_SELECTED, idx);
  }
}
