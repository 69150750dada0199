/*
 * Fills one row of the list from which a disciple gets a mount, and assigns that mount when the
 * row's button is tapped. setInfo takes a pile, a mount with its count, and binds the mount and
 * the disciple into the tap handler. A free mount is assigned at once, while a ridden one needs a
 * confirmation first. The owner of the row hears of the answer through onChosen.
 */
import { Button, Label, ref } from '@engine';
import { Each, Face, qualityColor } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { guides } from '../../data/guide/GuideModel';
import { pets } from '../../data/pet/PetModel';
import type { PetVo } from '../../data/pet/PetVo';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { GuideBtnEnums } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { uiManager } from '../../screens/UIManager';
import { GridItem } from '../../ui/widgets';
import { type Pile, pileName } from '../../utils/stacks';

const nameOf = (disciple: number) => ConfigHelper.getEmployeeConfig(disciple)?.name ?? '';
const qualityOf = (disciple: number) => ConfigHelper.getShopItemConfig(disciple)?.quality_type ?? 1;

/** A mount that a disciple may ride. */
export class PetReplaceItem extends ResKeeper {
  private grid = ref(GridItem);
  private petName = ref(Label);
  private petLevel = ref(Label);
  private fightValue = ref(Label);
  private stats = ref(Each);
  private petCurUser = ref(Label);
  private btnReplace = ref(Button);
  onChosen = () => {};

  setInfo([mount, count]: Pile<PetVo>, disciple: number) {
    const { base, isRidden, employeeId, attack, hp, speed, level, combat } = mount;
    this.grid.data = { base, count: 0 };
    this.petName.text = pileName(mount.petConfig.name, count);
    // Qualities are passed one lower than they are stored: a quality_type of 1 asks for colour 0.
    // The fallback of 1 in qualityOf ends at 0 in the same way.
    this.petName.accent = qualityColor(base.quality_type - 1);
    this.petLevel.text = `Lv.${level}`;
    this.fightValue.text = `战力：${combat}`;
    this.stats.value = [`武力+${attack}`, `统率+${hp}`, `速度+${speed}`];
    this.petCurUser.node.active = isRidden;
    if (isRidden) {
      this.petCurUser.text = `[${nameOf(employeeId)}]`;
      this.petCurUser.accent = qualityColor(qualityOf(employeeId) - 1);
    }
    const isHis = employeeId === disciple;
    this.btnReplace.enabled = !isHis;
    this.btnReplace.node.get(Face)!.value = { text: isRidden ? '跟随' : '上阵', gray: isHis };
    // Bound anew on each call, so a row that is filled again acts for its latest mount.
    this.btnReplace.onTap = () => this.buttonClick(mount, disciple);
  }
  rgGuide() {
    guides().rgMainBtn(GuideBtnEnums.mountIntoBattle, this.btnReplace);
  }

  private buttonClick(mount: PetVo, disciple: number) {
    const follow = () => {
      // onChosen is read at this moment and not in setInfo, which lets PetReplaceView set it after
      // filling the row.
      pets().updatePetEmployee(mount, disciple)?.answered(this.onChosen, this);
      // Raised once the request call has returned, not in the answer's callback. It carries the
      // mount's own id, with which PetUpView switches to that mount.
      EventMgr.raiseEvent(GameEvent.MOUNT_UPDATE_EMPLOYEE, mount.id);
    };
    if (!mount.isRidden) follow();
    else
      uiManager.open(UIID.UICommonWarningTip, {
        topTip: '提示',
        mainString: `该坐骑已追随${nameOf(mount.employeeId)}，是否继续追随${nameOf(disciple)}?`,
        btnConformString: '确定',
        callback1: follow,
      });
  }
}
