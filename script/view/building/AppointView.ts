/*
 * Lets the player pick a disciple for an office and compares him with the present holder. onOpen()
 * stores the office, ask() requests the candidates for its building, and the answer fills two
 * lists that the later steps read by the same index. Tapping a row goes through select(), which
 * redraws the comparison, and confirming sends the selected candidate. The screen closes when the
 * appointment has been answered.
 */
import { Button, List, Node, ref, RichText, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { buildings } from '../../data/building/BuildingModel';
import { disciples } from '../../data/disciple/DiscipleModel';
import { ArchitectureID } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import type { BuildingGetBuildingEmployeeAdditionOkPro } from '../../proto/building';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { currencyConvert } from '../../utils/format';
import { bonus } from './AppointItem';
import { AppointListItem } from './AppointListItem';
import { DiscipleFace } from './DiscipleFace';

interface Office {
  /** who holds it, as far as its building doesn't tell; 0 or less: nobody */
  generalsId: number;
  architectureId: number;
  /** its place among the building's seats */
  index: number;
}

/** Finds somebody for an office, and shows what he would bring. */
export class AppointView extends UIView {
  private replaceAgoVss = ref(Node);
  private replaceLaterVss = ref(Node);
  private lyGeneralsAgo = ref(DiscipleFace);
  private lyGeneralsLater = ref(DiscipleFace);
  private additionAgo = ref(RichText);
  private additionLater = ref(RichText);
  private arrows = ref(Sprite);
  private generalsList = ref(List);
  private confirmBtn = ref(Button);
  private office!: Office;
  /**
   * Candidates and additions run in parallel: additions[i] belongs to candidates[i], in tenths of
   * a percent. Both must be replaced together.
   */
  private candidates: number[] = [];
  private additions: number[] = [];
  private selected = 0;

  init() {
    this.generalsList.onCell = (row, index) => this.onListRender(row, index);
    this.confirmBtn.onTap = () => this.onCilckConfirm();
  }
  onOpen(below: UIID | 0, office?: Office) {
    if (!office) return;
    this.office = office;
    // Without this, the pick made for the last office would be taken over for the next one in
    // onCandidates().
    this.candidates = [];
    for (const part of [this.replaceAgoVss, this.replaceLaterVss, this.arrows.node]) part.active = false;
  }
  ask() {
    buildings().onGetBuildingEmployeeAddition(this.office.architectureId)?.answered(this.onCandidates, this);
  }
  /**
   * The building's own seat goes first; the id given on opening serves only where the building has
   * no entry at that index. A seat of 0 therefore stays 0.
   */
  private get holder() {
    const { architectureId, index, generalsId } = this.office;
    return buildings().seatsOf(architectureId)[index] ?? generalsId;
  }

  /**
   * Can run more than once for the same office. The earlier pick is remembered by id, not by
   * index, so it survives a new order of the candidates; on the first answer the holder is
   * preselected.
   */
  private onCandidates({ employeeIds, additions }: BuildingGetBuildingEmployeeAdditionOkPro) {
    const { holder } = this,
      chosen = this.candidates[this.selected] ?? holder;
    this.candidates = employeeIds;
    this.additions = additions;
    this.replaceAgoVss.active = this.arrows.node.active = holder > 0;
    this.lyGeneralsAgo.value = holder;
    // A holder who is not among the candidates gives index -1, which additionOf() turns into +0%.
    this.additionAgo.text = this.additionOf(employeeIds.indexOf(holder));
    this.replaceLaterVss.active = employeeIds.length > 0;
    // Falls back to the first row when the chosen disciple is no longer offered.
    this.select(Math.max(0, employeeIds.indexOf(chosen)));
  }
  /**
   * The count is set before the empty check, so an empty answer also clears the list.
   */
  private select(index: number) {
    this.selected = index;
    this.generalsList.count = this.candidates.length;
    if (!this.candidates.length) return;
    this.lyGeneralsLater.value = this.candidates[index]!;
    this.additionLater.text = this.additionOf(index);
    // An empty seat compares as 0. An equal addition counts as no loss: against a holder with 25,
    // candidates with 25 or 30 get cj_sj1, one with 20 gets cj_xj.
    const now = this.additions[this.candidates.indexOf(this.holder)] ?? 0;
    this.setCommonSprite(this.arrows, this.additions[index]! >= now ? 'cj_sj1' : 'cj_xj', 'Home');
  }
  private additionOf(candidate: number) {
    const { architectureId } = this.office,
      percent = (this.additions[candidate] ?? 0) / 10,
      isMarket = architectureId === ArchitectureID.Jishi;
    // The market's percentage keeps two decimals, so 125 reads 12.50; other buildings use the
    // common number format.
    return bonus(
      ConfigHelper.getBuildingConfig(architectureId)!.addition,
      isMarket ? percent.toFixed(2) : currencyConvert(percent),
    );
  }
  private onListRender(row: Node, index: number) {
    row.get(AppointListItem)!.data = {
      id: this.candidates[index]!,
      index,
      selectedIndex: this.selected,
    };
    // The handler is set at each rendering because it holds the row's index.
    row.get(Button)!.onTap = () => this.select(index);
  }

  private onCilckConfirm() {
    const { architectureId, index } = this.office,
      chosen = this.candidates[this.selected],
      // who trains the others stays until they have finished
      present = disciples().discipleMap.get(chosen!)?.data?.buildingId ?? 0;
    // Nobody is selected until the candidates have come, or when there are none; the tap then does
    // nothing.
    if (!chosen) return;
    if (!buildings().hasBuilt(architectureId)) TipsMgr.showTips('建筑未解锁!');
    else if (buildings().isTraining(architectureId) || buildings().isTraining(present))
      TipsMgr.showTips('由于正在进行练兵无法解除该武将官职!');
    else buildings().updateBuildingEmployee(architectureId, chosen, index)?.answered(this.onAppointed, this);
  }
  private onAppointed() {
    TipsMgr.showTips('委任成功!');
    this.close();
  }
}
