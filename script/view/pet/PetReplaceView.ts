/*
 * Lists the mounts that a disciple can take, in piles, and closes when a row reports that its
 * choice was answered. The list is rebuilt on opening, on a pet update and when the checkbox
 * changes. Rows find their pile in shown by place, so both have to stay in step.
 */
import { Button, List, Node, ref, Toggle } from '@engine';
import { pets } from '../../data/pet/PetModel';
import type { PetVo } from '../../data/pet/PetVo';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { HallUIID } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { leadTo, leadToTab } from '../../screens/ways';
import { type Pile, stacked } from '../../utils/stacks';
import { MountTab } from './MountView';
import { PetReplaceItem } from './PetReplaceItem';

/** free ones first, the strongest ahead; the others by who rides them */
const byRider = (one: PetVo, other: PetVo) =>
  one.isRidden || other.isRidden
    ? one.employeeId - other.employeeId
    : Number(other.combat) - Number(one.combat);

/** Chooses the mount of a disciple. */
export class PetReplaceView extends UIView {
  private list = ref(List);
  private checkbox = ref(Toggle);
  private nodeTip = ref(Node);
  private marketBtn = ref(Button);
  private copyBtn = ref(Button);
  private disciple = 0;
  private shown: Pile<PetVo>[] = [];

  init() {
    this.list.onCell = (row, place) => {
      const item = row.get(PetReplaceItem)!;
      item.setInfo(this.shown[place]!, this.disciple);
      item.onChosen = () => this.close();
      if (!place) item.rgGuide();
    };
    this.checkbox.onChange = () => this.initialize();
    this.marketBtn.onTap = () => leadTo(UIID.UIMountView, { type: MountTab.Bazaar });
    this.copyBtn.onTap = () => leadToTab(HallUIID.Copy);
  }
  onOpen(below: UIID | 0, args?: [disciple: number]) {
    if (!args) return;
    [this.disciple] = args;
    EventMgr.addEventListener(GameEvent.PET_UPDATE, this.initialize, this);
    this.checkbox.checked = true;
    this.initialize();
  }
  private initialize() {
    // The key is the petId for a spare mount and false for others. Each pile is filtered and
    // sorted by the one mount it holds. Of two free mounts with combat 300 and 500, 500 - 300 =
    // 200 puts the second ahead; an employeeId of 0 against 12 gives -12, so the first stays
    // ahead.
    this.shown = [...stacked(pets().getAllPetMap().values(), ({ isSpare, petId }) => isSpare && petId)]
      .filter(([{ isRidden }]) => !isRidden || this.checkbox.checked)
      .sort(([one], [other]) => byRider(one, other));
    // Set after shown has been replaced, because onCell looks up its pile there.
    this.list.count = this.shown.length;
    this.nodeTip.active = !this.shown.length;
  }
}
