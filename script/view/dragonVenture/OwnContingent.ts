/*
 * Lists the player's teams at the mines with their joint income, and leads to the log and the
 * helpers. ask fetches the list and show stores it; a row that changes something asks again.
 * ownHelpers turns the player's helping generals into the texts a place uses, so the screen for
 * helpers serves both.
 */
import { Button, Label, List, ref } from '@engine';
import { disciples } from '../../data/disciple/DiscipleModel';
import { mines } from '../../data/dragonVenture/DragonVentureModel';
import { player } from '../../data/player/PlayerInfoModel';
import { MOST_HELPERS } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { PvpGetPvpTeamListOkPro } from '../../proto/pvp';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { currencyConvert } from '../../utils/format';
import { ContingentItem, ContingentUse } from './ContingentItem';

/** The player's teams at the mines. */
export class OwnContingent extends UIView {
  private lbEarnings = ref(Label);
  private ownContingent = ref(List);
  private lab_ofWar = ref(Label);
  private logBtn = ref(Button);
  private helpBtn = ref(Button);
  private list?: PvpGetPvpTeamListOkPro;

  init() {
    this.logBtn.onTap = () => uiManager.open(UIID.UIDragonBattlelog);
    this.helpBtn.onTap = () => this.click_assistZenWarrior();
    this.ownContingent.onCell = (row, idx) => {
      const item = row.get(ContingentItem)!;
      item.data = { type: ContingentUse.Own, data: this.list!, idx };
      item.onChanged = () => this.ask();
    };
    this.keepsAsking();
  }
  ask() {
    mines().onGetPvpTeamList()?.answered(this.show, this);
  }
  private show(list: PvpGetPvpTeamListOkPro) {
    // Stored before the count is set, because the rows read this field with list!.
    this.list = list;
    // The sum over the teams is for a minute: a single team with an income of 2 gives 120.
    const income = list.incomes.reduce((sum, ore) => sum + 60 * ore, 0),
      helping = list.helpEmployeeIds.filter(id => id > 0);
    this.lbEarnings.text = `${currencyConvert(income)}/分钟`;
    this.lab_ofWar.text = `协战他人：${helping.length}/${MOST_HELPERS}`;
    this.ownContingent.count = list.placeIds.length;
  }

  private click_assistZenWarrior() {
    // Before the first answer there are no helpers to show, so the tap does nothing.
    if (!this.list) return;
    const { playerId, consortiaId } = player().playerInfo;
    uiManager.open(UIID.UIAssistZenWarrior, {
      helperInfos: ownHelpers(this.list),
      playerId,
      consortiaId,
      placeId: this.list.helpPlaces,
    });
  }
}
/** the player's generals at the places of others, written as those places write them */
export function ownHelpers({ helpEmployeeIds }: PvpGetPvpTeamListOkPro) {
  const { playerId, playerName } = player().playerInfo;
  // An id of 0 or an unknown general becomes an empty text and is not dropped, so the positions
  // stay: [0, 20005] leaves index 0 empty.
  return helpEmployeeIds.map(id => {
    const data = disciples().discipleMap.get(id)?.data;
    // The order of the fields is the format: player id, player name, general id, quality, combat.
    return data ? [playerId, playerName, id, data.qualityLevel, data.combat].join('|') : '';
  });
}
