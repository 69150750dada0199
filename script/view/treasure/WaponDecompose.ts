/*
 * Shows one treasure with its numbers, legend and bonds, either from the bag with things to do or
 * from the book with a reward to claim. onOpen keeps the treasure, draws it and listens for
 * changes; the buttons wired in init read the kept treasure at the tap. Each treasure update
 * passes through follow, which redraws or closes the screen, and updates of the book refresh only
 * the claim button.
 */
import { Button, Label, Node, ref, Sprite } from '@engine';
import { Each, Face, qualityColor } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getReward } from '../../data/bag/goods';
import { numbersIn } from '../../data/disciple/lists';
import { askToPart, Parting } from '../../data/treasure/parting';
import { treasures } from '../../data/treasure/TreasureModel';
import type { TreasureVo } from '../../data/treasure/TreasureVo';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { CCYID, FindStatus } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { setSkillIcon } from '../../res/nodes';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { leadTo } from '../../screens/ways';
import { GridItem } from '../../ui/GridItem';
import { getFiveType } from '../../utils/names';
import { TreasureStand } from './TreasureStand';

/** where it was opened from */
export enum WaponDecomposeType {
  /** the bag: what can be done with it */
  Common,
  /** the book: the reward for the first of its kind */
  All,
}
interface Args {
  treasureVo: TreasureVo;
  /**
   * The status at opening; later the model is asked, and this one serves only if it has no answer.
   */
  status: FindStatus;
  type: WaponDecomposeType;
}
const CLAIM = {
  [FindStatus.Never]: '未激活',
  [FindStatus.Rewarding]: '领取奖励',
  [FindStatus.Rewarded]: '已领取',
};

/** A treasure with its legend. */
export class WaponDecompose extends UIView {
  private stand = ref(TreasureStand);
  private treasureName = ref(Label);
  private hp = ref(Label);
  private attack = ref(Label);
  private legend = ref(Label);
  private skills = ref(Each);
  private bond = ref(Label);
  private deeds = ref(Node);
  private decomposeBtn = ref(Button);
  private forgeBtn = ref(Button);
  private recastBtn = ref(Button);
  private award = ref(Node);
  private reward = ref(GridItem);
  private claimBtn = ref(Button);
  private treasure!: TreasureVo;

  init() {
    this.decomposeBtn.onTap = () => this.onClickDecompose();
    this.forgeBtn.onTap = () => this.onBtnIntensify();
    this.recastBtn.onTap = () => this.onClickRecast();
    // A successful claim does not touch the button itself: it asks for the book, and the button
    // changes with TREASURE_ALL_UPDATE.
    this.claimBtn.onTap = () => treasures().onReceiveWeapon(this.treasure.weaponId)?.answered(this.ask, this);
  }
  ask() {
    treasures().requestTreasureBook();
  }
  onOpen(below: UIID | 0, args?: Args) {
    // Without arguments there is no treasure to draw, so nothing is set up and no listener is
    // added.
    if (!args) return;
    this.treasure = args.treasureVo;
    this.draw();
    const { reward } = this.treasure.weaponConfig;
    this.deeds.active = args.type === WaponDecomposeType.Common;
    // A kind whose reward is 0 shows no award, even in the book.
    this.award.active = args.type === WaponDecomposeType.All && reward > 0;
    this.reward.data = getReward(CCYID.JADE, reward);
    this.showClaim(args.status);
    EventMgr.addEventListener(
      GameEvent.TREASURE_ALL_UPDATE,
      () => this.showClaim(treasures().getOwnTreasure(this.treasure.weaponId) ?? args.status),
      this,
    );
    EventMgr.addEventListener(GameEvent.TREASURE_UPDATE, this.follow, this);
  }
  private follow() {
    // The visible deeds tell that the screen came from the bag. There a treasure that has left the
    // map closes it; in the book a treasure need not be owned, so it is only drawn again.
    if (this.deeds.active && !treasures().getAllMap().has(this.treasure.id)) this.close();
    else this.draw();
  }

  private draw() {
    const { treasure } = this,
      { name, aptitude, description, skills, type } = treasure.weaponConfig,
      bonds = numbersIn(skills);
    this.stand.value = treasure;
    this.treasureName.text = name;
    // Aptitude counts from 1 and the colours from 0, so aptitude 1 takes colour 0.
    this.treasureName.accent = qualityColor(aptitude - 1);
    this.hp.text = `统率：${treasure.hp}`;
    this.attack.text = `武力：${treasure.attack}`;
    this.legend.text = description;
    this.skills.node.active = bonds.length > 0;
    this.skills.onChild = (icon, place) => {
      const id = bonds[place]!;
      setSkillIcon(icon.get(Sprite)!, id);
      // The skill opens with a 1 where TreasureSkills passes the star of the treasure, and without
      // a place.
      icon.get(Button)!.onTap = () => uiManager.open(UIID.UISkillDetails, [id, 1]);
    };
    this.skills.count = bonds.length;
    this.bond.text = bonds.length ? whoseBond(type) : '该法宝无羁绊技能';
  }
  private showClaim(status: FindStatus) {
    const canClaim = status === FindStatus.Rewarding;
    this.claimBtn.enabled = canClaim;
    this.claimBtn.node.get(Face)!.value = { text: CLAIM[status], gray: !canClaim };
  }

  private onBtnIntensify() {
    const { id } = this.treasure;
    leadTo(UIID.UITreasureRoom, { treasureId: id });
  }
  private onClickDecompose() {
    // Any wearer blocks the way; the treasure has to be taken off first.
    if (this.treasure.employeeId) TipsMgr.showTips('佩戴中的神器不可分解，请先卸下');
    else askToPart(Parting.Decompose, [this.treasure]);
  }
  private onClickRecast() {
    const { star, upLevel, level } = this.treasure;
    // One trace of training is enough: level 5 with no star and no refinement may be recast, all
    // three at 0 may not.
    if (star || upLevel || level) askToPart(Parting.Recast, [this.treasure]);
    else TipsMgr.showTips('初始状态的法宝不可重铸');
  }
}

/** who activates the bonds of a treasure: everybody, those of an element, or a single disciple */
function whoseBond(type: number) {
  // Type 0 means everybody. Any other type is tried as an element first, and only when that has no
  // name is it looked up as the id of a disciple.
  if (!type) return '所有武将都可激活该技能';
  const element = getFiveType(type);
  return element
    ? `${element}系弟子穿戴激活`
    : `武将${ConfigHelper.getEmployeeConfig(type)?.name ?? ''} 穿戴激活`;
}
