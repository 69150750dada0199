/*
 * Shows the player's mounts in one of two modes: browsing, where a tap opens the mount, and
 * releasing, where a tap picks it. Picks are kept as ids in selected, and turnTo empties them
 * whenever the mode is entered or left. The rows, the button's text and the gain are worked out
 * anew from the pet model, the filter and those ids, so a change of state is followed by draw.
 * Releasing sends the picked mounts and starts over with no picks when the answer comes.
 */
import { Button, Label, List, Node, ref, Toggle } from '@engine';
import { DropDown, Face } from '@kit';
import { guides } from '../../data/guide/GuideModel';
import { pets } from '../../data/pet/PetModel';
import type { PetVo } from '../../data/pet/PetVo';
import { GuideBtnEnums } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { leadTo } from '../../screens/ways';
import { currencyConvert } from '../../utils/format';
import { getColor } from '../../utils/names';
import { MountPanel } from './MountPanel';
import { PetInfoItem } from './PetInfoItem';

/** choices of the filter, and the quality below which mounts are then offered */
const BOUNDS: [text: string, bound: number][] = [
    ['筛选', 7],
    ['绝世以下', 6],
    ['传说以下', 5],
    ['珍品以下', 4],
    ['精品以下', 3],
  ],
  /** from this quality on the player is asked before a mount goes */
  PRECIOUS = 5,
  PLAIN = '#FFFFFF';

/** All mounts of the player. Those that nobody rides, trained or washed can be let go. */
export class PetRoomView extends MountPanel {
  private list = ref(List);
  private releaseBar = ref(Node);
  private releaseBtn = ref(Button);
  private cancelBtn = ref(Button);
  private checkbox = ref(Toggle);
  private filtrateBtn = ref(DropDown);
  private gain = ref(Label);
  private emptyText = ref(Label);
  private isReleasing = false;
  /** ids of the mounts that are to go */
  private selected = new Set<number>();

  onLoad() {
    this.list.onCell = (row, place) => this.showRow(row, this.offered[place]!);
    // One button does two jobs: the first tap enters the releasing mode, the next one sends the
    // picks.
    this.releaseBtn.onTap = () => (this.isReleasing ? this.release() : this.turnTo(true));
    this.cancelBtn.onTap = () => this.turnTo(false);
    this.checkbox.onChange = isChecked => this.selectAll(isChecked);
    this.filtrateBtn.value = BOUNDS.map(([text]) => text);
    this.filtrateBtn.onChange = () => {
      if (!this.checkbox.checked) return this.draw();
      // all are those on show: none is let go that the filter has just hidden
      this.selected.clear();
      this.selectAll(true);
    };
  }
  setInfo() {
    this.turnTo(false);
    guides().rgMainBtn(GuideBtnEnums.mountRelease, this.releaseBtn);
    guides().rgMainBtn(GuideBtnEnums.releaseFilter, this.filtrateBtn);
    guides().rgMainBtn(GuideBtnEnums.releaseFilterDown, this.filtrateBtn.options.node.children.at(-1));
  }
  private turnTo(isReleasing: boolean) {
    this.isReleasing = isReleasing;
    this.selected.clear();
    this.checkbox.checked = false;
    this.filtrateBtn.chosen = [0];
    this.draw();
  }

  private get bound() {
    // The chosen option is an index into BOUNDS. Option 2 gives 5, so mounts of quality 4 and
    // lower are offered.
    return BOUNDS[this.filtrateBtn.chosen[0]!]![1];
  }
  /**
   * Filtered again on each read. The filter counts in the releasing mode alone; browsing shows the
   * whole list.
   */
  private get offered(): readonly PetVo[] {
    const all = pets().getAllPetList(),
      { bound } = this;
    return this.isReleasing
      ? all.filter(mount => mount.isSpare && mount.petConfig.quality_level < bound)
      : all;
  }
  /** in the order in which they were picked */
  private get chosen() {
    // The lookup takes for granted that a selected id is still in the map, so ids of mounts that
    // are gone have to leave the set before this is read.
    return [...this.selected].map(id => pets().getAllPetMap().get(id)!);
  }
  private draw() {
    const { isReleasing, chosen } = this;
    this.releaseBar.active = this.cancelBtn.node.active = isReleasing;
    this.filtrateBtn.label.accent = getColor(this.bound) || PLAIN;
    this.releaseBtn.node.get(Face)!.value = chosen.length ? '全部放生' : '放生';
    this.gain.text = currencyConvert(chosen.reduce((sum, { base }) => sum + base.recycle_price, 0));
    this.emptyText.text = isReleasing ? '没有可放生的坐骑' : '还没有坐骑，去马市看看吧';
    // The number of rows comes from the same getter that onCell indexes, which keeps each place
    // within the list.
    this.list.count = this.offered.length;
  }
  private showRow(row: Node, mount: PetVo) {
    const item = row.get(PetInfoItem)!,
      { id } = mount;
    // A boolean tells the item whether it is picked; undefined is passed while browsing, where
    // nothing can be picked.
    if (this.isReleasing) item.show(mount, this.selected.has(id), () => this.toggle(id));
    else item.show(mount, undefined, () => leadTo(UIID.UIPetUp, { petId: id, generalsId: 0 }));
    if (mount === this.offered[0]) guides().rgMainBtn(GuideBtnEnums.firstMount, item.face);
  }

  private toggle(id: number) {
    // delete returns false when the id was not in the set, and just then it is added.
    if (!this.selected.delete(id)) this.selected.add(id);
    this.draw();
  }
  private selectAll(isChecked: boolean) {
    if (isChecked) for (const { id } of this.offered) this.selected.add(id);
    else this.selected.clear();
    this.draw();
  }
  private release() {
    // Taken once at the tap, so a confirmation given later still concerns these mounts. Both lists
    // are mapped from it and match by position: the own id and the petId of the same mount.
    const { chosen } = this,
      letGo = () =>
        pets()
          .selfPet(
            chosen.map(({ id }) => id),
            chosen.map(({ petId }) => petId),
          )
          ?.answered(this.onSelfPetOk, this);
    if (!chosen.length) TipsMgr.showTips('请选择要放生的坐骑!');
    else if (chosen.some(({ petConfig }) => petConfig.quality_level >= PRECIOUS))
      uiManager.open(UIID.UICommonWarningTip, {
        topTip: '放生坐骑',
        mainString: '放生高品质坐骑后将无法找回，是否继续放生？',
        callback1: letGo,
      });
    else letGo();
  }
  private onSelfPetOk() {
    TipsMgr.showTips('坐骑放生成功!');
    // Emptied before draw, which looks up the selected ids in the map, where released mounts may
    // no longer be found.
    this.selected.clear();
    this.checkbox.checked = false;
    this.draw();
  }
}
