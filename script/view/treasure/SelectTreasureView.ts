/*
 * Lists the treasures that can go into one slot of a disciple and puts on the chosen one. The slot
 * kept by onOpen decides what counts as worn and where a choice goes. Whether worn treasures are
 * hidden is stored with the player and read at each drawing, so the toggle and the list share one
 * state. An answered request to put on closes the view.
 */
import { List, ref, Toggle } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { disciples } from '../../data/disciple/DiscipleModel';
import { numbersIn } from '../../data/disciple/lists';
import { player } from '../../data/player/PlayerInfoModel';
import { treasures } from '../../data/treasure/TreasureModel';
import type { TreasureVo } from '../../data/treasure/TreasureVo';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { Checkbox } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import type { Pile } from '../../utils/stacks';
import { SelectTreasureItem } from './SelectTreasureItem';
import type { Slot } from './WeaponDetails';

/**
 * Falls back to empty text, so a message can still be built for a disciple without a config.
 */
const nameOf = (disciple: number) => ConfigHelper.getEmployeeConfig(disciple)?.name ?? '';
/** what nobody wears comes first, the most precious ahead */
const byUse = (one: TreasureVo, other: TreasureVo) =>
  Number(one.employeeId > 0) - Number(other.employeeId > 0) ||
  other.weaponConfig.aptitude - one.weaponConfig.aptitude ||
  Number(other.combat) - Number(one.combat);

/** Chooses the treasure for a disciple's slot. */
export class SelectTreasureView extends UIView {
  private list = ref(List);
  private hideWorn = ref(Toggle);
  private slot!: Slot;
  private shown: Pile<TreasureVo>[] = [];

  init() {
    this.list.onCell = (row, place) => {
      const pile = this.shown[place]!;
      // Only the first of the pair, the treasure that stands for the pile, is put on. Whether the
      // slot is filled chooses the wording of the button.
      row.get(SelectTreasureItem)!.show(pile, this.worn > 0, () => this.onBtnPutOn(pile[0]));
    };
    this.hideWorn.onChange = isHidden => this.onHideWorn(isHidden);
  }
  onOpen(below: UIID | 0, slot?: Slot) {
    if (!slot) return;
    this.slot = slot;
    this.hideWorn.checked = player().isOn(Checkbox.isWeaponChangeDoNotShowWorn);
    EventMgr.addEventListener(GameEvent.TREASURE_UPDATE, this.draw, this);
    this.draw();
  }
  /** the one in the slot, or 0 */
  private get worn() {
    const { discipleId, idx } = this.slot;
    // The slots are kept as text and read by position: for the numbers 12, 0, 40, idx 2 gives 40.
    // A missing disciple, text or position gives 0.
    return numbersIn(disciples().discipleMap.get(discipleId)?.data?.weapons ?? '')[idx] ?? 0;
  }
  private draw() {
    // Sorts a copy, so the model keeps its own order. Use outweighs quality: an unworn treasure of
    // aptitude 3 compares as 0 - 1 = -1 with a worn one of aptitude 6 and comes first. Only a tie
    // passes on to aptitude, and then to combat.
    this.shown = [...treasures().piles]
      .filter(([{ employeeId }]) => !employeeId || !player().isOn(Checkbox.isWeaponChangeDoNotShowWorn))
      .sort(([one], [other]) => byUse(one, other));
    this.list.count = this.shown.length;
  }
  private onHideWorn(isHidden: boolean) {
    // Stored before drawing, because draw asks the player's state and not the toggle.
    player().onUpdateState(Checkbox.isWeaponChangeDoNotShowWorn, isHidden);
    this.draw();
  }

  private onBtnPutOn({ id, weaponId, employeeId }: TreasureVo) {
    // Kept as a function because it runs either at once or later, when the warning is confirmed.
    const { discipleId, idx } = this.slot,
      wear = () =>
        treasures().requestPutOnTreasure(id, weaponId, discipleId, idx)?.answered(this.close, this);
    // Suppose disciple 5 has 40 in this slot. A treasure that nobody wears, or one that 5 wears
    // elsewhere, goes on at once; 40 itself only brings a tip; one worn by another disciple needs
    // a confirmation first.
    if (!employeeId || (employeeId === discipleId && this.worn !== id)) wear();
    else if (employeeId === discipleId)
      TipsMgr.showTips(`武将${nameOf(discipleId)}在该位置已经佩戴了此神器！`);
    else
      uiManager.open(UIID.UICommonWarningTip, {
        topTip: '提示',
        mainString: `该神器已由武将${nameOf(employeeId)}装备，是否继续为${nameOf(discipleId)} 装备？`,
        btnConformString: '装备',
        callback1: wear,
      });
  }
}
