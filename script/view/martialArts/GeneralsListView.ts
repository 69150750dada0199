/*
 * Lists the disciples who may train, narrowed by three filters, and adds the selected one to the
 * trainees. Each change of filter or selection goes through select, which reads the candidates
 * afresh, keeps them in shown and redraws the list. Confirming looks up the selected index in that
 * same array, so the two must be set together.
 */
import { Button, List, ref } from '@engine';
import { DropDown } from '@kit';
import type { OwnedDisciple } from '../../data/disciple/EmployeeVO';
import { martialArts } from '../../data/martialArts/MartialArtsModel';
import { MOST_TRAINEES } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { AppointListItem } from '../building/AppointListItem';

/** Finds somebody for a place on the drill ground. */
export class GeneralsListView extends UIView {
  private quality = ref(DropDown);
  private corps = ref(DropDown);
  private camp = ref(DropDown);
  private generalsList = ref(List);
  private confirmBtn = ref(Button);
  private shown: OwnedDisciple[] = [];
  private selected = 0;

  init() {
    for (const filter of [this.quality, this.corps, this.camp]) filter.onChange = () => this.select(0);
    this.confirmBtn.onTap = () => this.onCilckConfirm();
  }
  onOpen(below: UIID | 0) {
    this.select(0);
  }

  showOwned() {
    // Keeps the selection on the same disciple when the list has changed, since his index may have
    // moved. If he is gone, or nothing was selected, findIndex gives -1 and the first row is
    // taken.
    const { id } = this.shown[this.selected]?.config ?? {},
      place = this.candidates.findIndex(({ config }) => config.id === id);
    this.select(Math.max(0, place));
  }

  /** those whom the filters let through; one with nothing ticked lets everybody through */
  private get candidates() {
    // The choices of a filter count from 0 and the values of a disciple from 1: quality 3 passes
    // if choice 2 is ticked.
    const lets = ({ chosen }: DropDown, value: number) => !chosen.length || chosen.includes(value - 1);
    return martialArts().candidates.filter(
      ({ config, data }: OwnedDisciple) =>
        lets(this.quality, data.qualityLevel) &&
        lets(this.corps, config.arms) &&
        lets(this.camp, config.type),
    );
  }
  private select(selectedIndex: number) {
    const shown = (this.shown = this.candidates);
    this.selected = selectedIndex;
    // Set before count, so that the cells are filled from the new array and not from the previous
    // one.
    this.generalsList.onCell = (row, index) => {
      row.get(AppointListItem)!.data = { id: shown[index]!.config.id, index, selectedIndex };
      row.get(Button)!.onTap = () => this.select(index);
    };
    this.generalsList.count = shown.length;
  }
  private onCilckConfirm() {
    const chosen = this.shown[this.selected];
    // An empty list leaves nothing to confirm.
    if (!chosen) return;
    if (chosen.data.buildingId > 0) return TipsMgr.showTips('已委任的武将无法练兵!');
    if (martialArts().getGeneralsList().length >= MOST_TRAINEES) return TipsMgr.showTips('练兵位置已满!');
    martialArts().updateBuildingEmployee(chosen.config.id);
    this.close();
  }
}
