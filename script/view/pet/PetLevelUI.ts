/*
 * Shows what the next level would bring a mount, and feeds it. `setInfo` draws the tab and asks
 * the server for the price; until that comes, the cost is veiled and a tap does nothing. Feeding
 * answers with a price as well, so both requests end in `onUpPetLevelOk`, and a feeding also tells
 * the owner of the tab through `onRaised`.
 */
import { Button, Node, ref } from '@engine';
import { Change, CostLine, Face, Words } from '@kit';
import { getGood, pictureOf } from '../../data/bag/goods';
import { guides } from '../../data/guide/GuideModel';
import { pets } from '../../data/pet/PetModel';
import type { PetVo } from '../../data/pet/PetVo';
import { refinement } from '../../data/pet/washing';
import { EventMgr } from '../../events/EventMgr';
import { GuideBtnEnums } from '../../names/enums';
import { PlayerConst } from '../../names/PlayerConst';
import { UIID } from '../../names/UIID';
import type { PetUpPetLevelOkPro } from '../../proto/pet';
import { hasGood } from '../../screens/cost';
import { leadTo } from '../../screens/ways';
import { setRedPoint } from '../../ui/redPoints';
import { currencyConvert } from '../../utils/format';
import { MountGrowth } from './MountGrowth';

const FEED = PlayerConst.petUpLevelItemId;

/** A mount is fed, and grows by a level. */
export class PetLevelUI extends MountGrowth {
  private level = ref(Words);
  private hp = ref(Change);
  private intelligence = ref(Change);
  private speed = ref(Change);
  private politics = ref(Change);
  private consume = ref(CostLine);
  private levelUpBtn = ref(Button);
  private riding = ref(Node);
  private dischargeBtn = ref(Button);
  private changeBtn = ref(Button);
  private mount!: PetVo;
  /** of the next level, once the server has told it */
  private cost?: number;

  onLoad() {
    this.levelUpBtn.onTap = () => this.levelUpClick();
    // Disciple 0 stands for nobody, so this takes the mount from its rider.
    this.dischargeBtn.onTap = () => void pets().updatePetEmployee(this.mount, 0);
    this.changeBtn.onTap = () => leadTo(UIID.UIPetReplace, [this.mount.employeeId]);
    guides().rgMainBtn(GuideBtnEnums.mountLevUp, this.levelUpBtn);
    guides().rgMainBtn(GuideBtnEnums.mountChange, this.changeBtn);
  }
  onDisable() {
    EventMgr.removeEventListenerByTarget(this);
  }

  setInfo(mount: PetVo, disciple: number) {
    // The price belongs to one mount. For the same mount the old one stays until the new answer,
    // so the line does not blink at each update.
    if (mount !== this.mount) this.cost = undefined;
    this.mount = mount;
    this.riding.active = disciple > 0 && mount.isRidden;
    setRedPoint(this.changeBtn.node, this.isBetterFree());
    this.showGrowth();
    this.showCost();
    // With `false` the server is only asked for the price; `true`, in `levelUpClick`, is what
    // feeds. At the highest level there is no price to ask for.
    if (this.canRise) pets().upPetLevel(mount, false)?.answered(this.onUpPetLevelOk, this);
  }
  private get canRise() {
    return this.mount.level < this.mount.petConfig.max_level;
  }
  /**
   * Looks for a mount that nobody rides and whose quality is higher, not merely equal; that puts
   * the dot on the change button.
   */
  private isBetterFree() {
    return pets()
      .getAllPetList()
      .some(({ isRidden, base }) => !isRidden && base.quality_type > this.mount.base.quality_type);
  }
  private showGrowth() {
    const { mount, canRise } = this,
      { level_hp, intelligence, level_speed, magic, max_level } = mount.petConfig,
      factor = refinement(mount),
      show = (line: Change, now: number, gain: number) => {
        // The gain is refined and rounded before it is added: 100 now, a gain of 10 and a factor
        // of 1.25 make 100 + 13 = 113.
        const next = now + Math.round(gain * factor);
        line.value = [currencyConvert(now), canRise ? currencyConvert(next) : '已满级'];
      };
    this.level.value = `等級：${mount.level}/${max_level}`;
    show(this.hp, mount.hp, level_hp);
    show(this.intelligence, mount.intelligence, intelligence);
    show(this.speed, mount.speed, level_speed);
    show(this.politics, mount.magic, magic);
  }
  showOwned() {
    this.showCost();
  }
  private showCost() {
    // The local `cost` turns a missing price into 0 for display, while the veil below looks at the
    // field itself to tell unknown from known.
    const { canRise, cost = 0 } = this,
      have = getGood(FEED);
    this.consume.node.active = canRise;
    this.consume.node.veiled = this.cost === undefined;
    this.consume.value = { art: pictureOf(FEED), have, need: cost };
    this.levelUpBtn.enabled = canRise;
    this.levelUpBtn.node.get(Face)!.value = {
      text: canRise ? '升级' : '已满级',
      gray: !canRise,
      dot: canRise && cost > 0 && have >= cost,
    };
  }
  private onUpPetLevelOk({ costNum }: PetUpPetLevelOkPro) {
    this.cost = costNum;
    this.showCost();
  }

  private levelUpClick() {
    // Without a price it cannot be checked whether he has enough, so the tap is dropped until the
    // server has told it.
    if (this.cost === undefined || !hasGood(FEED, this.cost)) return;
    // The answer is heard twice: it brings the price of the level after this one, and it lets the
    // owner of the tab react to the growth.
    pets().upPetLevel(this.mount, true)?.answered(this.onUpPetLevelOk, this).answered(this.onRaised, this);
  }
}
