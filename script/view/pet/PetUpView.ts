/*
 * Shows a single mount with its rider and, on two tabs, its training and its washing. show picks
 * the mount by its own id and initialize draws it, ending in onSelTab, which hands the mount to
 * the part of the open tab. A pet update runs initialize again on the same mount, while a change
 * of rider shows the mount named in the event. The arrows walk through the pet model's list and go
 * through show as well.
 */
import { Button, Label, Node, ref, refs, Sprite } from '@engine';
import { effect, play, TabGroup, Words } from '@kit';
import { disciples } from '../../data/disciple/DiscipleModel';
import { pets } from '../../data/pet/PetModel';
import type { PetVo } from '../../data/pet/PetVo';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { CCYID, RuleExplain } from '../../names/enums';
import { PlayerConst } from '../../names/PlayerConst';
import { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { leadTo } from '../../screens/ways';
import { RollingNumber } from '../../ui/RollingNumber';
import { CommonCCYPart } from '../../ui/widgets';
import { getColor, getPetColorType } from '../../utils/names';
import { MountGrowth } from './MountGrowth';
import { MountStand } from './MountStand';

/**
 * The values serve as indexes into FEEDS, the growth parts and the tab nodes, so their order has
 * to match the order of those nodes.
 */
enum Tab {
  Upgrade,
  Baptize,
}
const FEEDS = { [Tab.Upgrade]: PlayerConst.petUpLevelItemId, [Tab.Baptize]: PlayerConst.petWashItemId },
  /** from this quality on a mount can be washed */
  WASHABLE = 5,
  NOBODY = '#F06135';

interface Args {
  /** the mount's own id */
  petId: number;
  /** the disciple whose mount it is, or 0 */
  generalsId: number;
}

/** One mount, how it is trained and how it is washed. */
export class PetUpView extends UIView {
  rules = RuleExplain.MountExplain;
  private stand = ref(MountStand);
  private petName = ref(Words);
  private petQuality = ref(Sprite);
  private description = ref(Label);
  private fightValue = ref(RollingNumber);
  private riderBtn = ref(Button);
  private empName = ref(Label);
  private leftBtn = ref(Button);
  private rightBtn = ref(Button);
  private rebornBtn = ref(Button);
  private upgradeAnim = ref(Node);
  private tgTab = ref(TabGroup);
  private parts = refs(MountGrowth);
  private ccyPart = ref(CommonCCYPart);
  private mount?: PetVo;
  private disciple = 0;

  init() {
    this.tgTab.onChange = () => this.onSelTab();
    // The training part reports a raise itself, and the effect is then played here.
    this.parts[Tab.Upgrade]!.onRaised = () => this.shine();
    this.leftBtn.onTap = () => this.turn(-1);
    this.rightBtn.onTap = () => this.turn(1);
    this.riderBtn.onTap = () => this.onJumpDiscipleView();
    this.rebornBtn.onTap = () => this.chongshengBtnClick();
  }
  onOpen(below: UIID | 0, args?: Args) {
    if (!args) return;
    EventMgr.addEventListener(GameEvent.PET_UPDATE, this.initialize, this);
    EventMgr.addEventListener(GameEvent.MOUNT_UPDATE_EMPLOYEE, (_, id) => this.show(id), this);
    // Set before show, because the path from there to onSelTab passes it on to the part.
    this.disciple = args.generalsId;
    this.tgTab.value = Tab.Upgrade;
    this.show(args.petId);
  }

  private show(id: number) {
    this.mount = pets().getAllPetMap().get(id);
    // another one's strength is no growth
    this.fightValue.value = Number(this.mount?.combat);
    this.initialize();
  }
  private initialize() {
    const { mount } = this;
    if (!mount) return;
    // A mount can leave the map while it is on show, for instance by being let go; there is
    // nothing left to draw then.
    if (!pets().getAllPetMap().has(mount.id)) return this.close();
    const { name, description, quality_level } = mount.petConfig;
    // petId is the kind, which decides the looks; mount.id is the single animal, which the map is
    // keyed by.
    this.stand.value = mount.petId;
    this.petName.value = name;
    this.description.text = description;
    this.setCommonSprite(this.petQuality, getPetColorType(mount.base.quality_type), 'Mount');
    this.fightValue.growTo(Number(mount.combat));
    this.showRider(mount);
    this.tgTab.node.children[Tab.Baptize]!.active = quality_level >= WASHABLE;
    this.onSelTab();
  }
  private showRider({ employeeId }: PetVo) {
    const rider = disciples().discipleMap.get(employeeId);
    this.empName.text = rider?.config.name ?? '无';
    // The disciple's current quality comes first, the configured one stands in when there is no
    // data, and NOBODY colours a mount without a rider.
    this.empName.accent = rider ? getColor(rider.data?.qualityLevel ?? rider.config.quality_level) : NOBODY;
    this.empName.underline = !!rider;
  }
  private onSelTab() {
    const mount = this.mount!,
      all = pets().getAllPetList(),
      place = all.indexOf(mount),
      { random_level } = mount.petConfig;
    // Washing opens at random_level: with 30, a mount of level 29 is sent back to the first tab
    // and a tip names the level. A random_level of 0 keeps the tab shut.
    if (this.tgTab.value === Tab.Baptize && !(random_level > 0 && mount.level >= random_level)) {
      this.tgTab.value = Tab.Upgrade;
      TipsMgr.showTips(`坐骑等级达到${random_level}级解锁`);
    }
    // Read after the check above, which may have just changed it.
    const tab: Tab = this.tgTab.value;
    // The arrows belong to the training tab and vanish at the ends of the list: of 3 mounts, place
    // 0 has just the right one and place 2 just the left one.
    this.leftBtn.node.active = tab === Tab.Upgrade && place > 0;
    this.rightBtn.node.active = tab === Tab.Upgrade && place < all.length - 1;
    this.ccyPart.init([FEEDS[tab], CCYID.JADE]);
    this.parts[tab]!.setInfo(mount, this.disciple);
  }
  private turn(step: number) {
    const all = pets().getAllPetList(),
      next = all[all.indexOf(this.mount!) + step];
    // Past either end there is no mount, and the view stays as it is.
    if (next) this.show(next.id);
  }

  private onJumpDiscipleView() {
    // A mount without a rider finds no disciple here, so the tap does nothing.
    const generalsVO = disciples().discipleMap.get(this.mount!.employeeId);
    if (generalsVO) leadTo(UIID.UIDiscipleInfo, { generalsVO });
  }
  private chongshengBtnClick() {
    const mount = this.mount!;
    if (mount.isRidden) TipsMgr.showTips('上阵坐骑不可重塑');
    else if (!mount.isTrained) TipsMgr.showTips('未培养的坐骑不重塑');
    else uiManager.open(UIID.UIPetReborn, [mount]);
  }
  private shine() {
    this.sound('main/get/level');
    play(this.upgradeAnim, effect('level-up')).scale = 1.5;
  }
}
