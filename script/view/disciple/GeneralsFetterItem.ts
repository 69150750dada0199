/*
 * Fills one list entry for a fetter from a row that its list hands over. The data setter looks the
 * fetter up, hides the whole entry when there is none, and otherwise fills name, members, stars,
 * effect text and button. The members go to the lyReward layout, which calls back into showMember
 * for their icons. The row is kept so that a later tap can pass its ids on to the upgrade screen.
 */
import { Button, Label, Node, ref, setGray, Sprite } from '@engine';
import { Face, GOOD, Stars } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { disciples } from '../../data/disciple/DiscipleModel';
import { fetterAt, type Fetter } from '../../data/disciple/fetters';
import { AppConst } from '../../names/AppConst';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { leadTo } from '../../screens/ways';
import { TsLayout } from '../../ui/TsLayout';

export interface FetterRow {
  fetterId: number;
  /** below 0 until it is activated */
  fetterLevel: number;
  /** whose fetters are shown, and whether he is one of the player's */
  generalsId: number;
  isOwn: boolean;
}
const FAINT = '#8a7a62';

/** One of a disciple's fetters: whom it binds, what it brings, and the way to its next level. */
export class GeneralsFetterItem extends ResKeeper {
  private fetterName = ref(Label);
  private fetterStarVss = ref(Stars);
  private noActivate = ref(Node);
  private lyReward = ref(TsLayout<number>);
  private fetterAdd = ref(Label);
  private examineBtn = ref(Button);
  private row!: FetterRow;

  onLoad() {
    this.examineBtn.onTap = () => this.onCilckExamine();
    this.lyReward.renderEvent = (icon, id) => this.showMember(icon, id);
  }
  /**
   * A level of -1 hides the stars and shows the effect of levels[0] in the faint colour, as a
   * preview of what activation brings. At level 2 the text is levels[2] in the colour for gains.
   */
  set data(row: FetterRow) {
    const { fetterId, fetterLevel, isOwn } = row,
      fetter = fetterAt(fetterId, fetterLevel, id => disciples().discipleMap.get(id));
    this.node.active = !!fetter;
    if (!fetter) return;
    this.row = row;
    this.fetterName.text = fetter.name;
    this.lyReward.data = fetter.members;
    this.fetterStarVss.node.active = fetterLevel >= 0;
    this.fetterStarVss.value = fetterLevel;
    this.noActivate.active = fetterLevel < 0 && isOwn;
    this.fetterAdd.text = fetter.levels[Math.max(0, fetterLevel)]!;
    this.fetterAdd.accent = fetterLevel < 0 ? FAINT : GOOD;
    this.examineBtn.node.active = isOwn;
    this.examineBtn.node.get(Face)!.value = {
      text: labelOf(fetter, fetterLevel),
      dot: fetter.isReady,
      look: fetter.isReady ? 'red' : 'wood',
    };
  }
  set value(row: FetterRow) {
    this.data = row;
  }

  /**
   * An icon turns grey when the player has no record of that disciple. An id without a config
   * leaves the icon untouched.
   */
  private showMember(icon: Node, id: number) {
    const config = ConfigHelper.getEmployeeConfig(id);
    if (!config) return;
    this.setCommonSprite(icon.get(Sprite)!, 'kuang' + config.quality_level);
    this.setSprite(AppConst.empIcon + id, icon.find('head')!.get(Sprite)!);
    setGray(icon, !disciples().discipleMap.get(id)?.data);
  }
  private onCilckExamine() {
    const { fetterId, generalsId } = this.row;
    leadTo(UIID.UIFetterUpView, { fetterId, generalsId });
  }
}

function labelOf({ isFull, isReady }: Fetter, level: number) {
  // The order matters: a full fetter also has a level of 0 or more and would otherwise be offered
  // an upgrade.
  if (isFull) return '已满级';
  if (level >= 0) return '升级';
  return isReady ? '激活' : '查看';
}
