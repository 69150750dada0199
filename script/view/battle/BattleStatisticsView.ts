/*
 * Turns one combat record into a table of two sides. Each side's fighter states and reports are
 * paired by index into rows, and the names and victory signs come from the same record. Nothing is
 * computed here; the details button hands the record on to UIBattleDetails. Opened without
 * arguments, the view sets nothing.
 */
import { Button, Label, List, ref, Sprite } from '@engine';
import { getPlayerInformation } from '../../data/player/PlayerInfoVo';
import { UIID } from '../../names/UIID';
import type { BeginFighting } from '../../proto/Base/AbstractData';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { StatisticsItem } from './StatisticsItem';

/** What each general of both sides has done in a fight. */
export class BattleStatisticsView extends UIView {
  private playerListStatistics = ref(List);
  private enemyListStatistics = ref(List);
  private playerVictorySign = ref(Sprite);
  private enemyVictorySign = ref(Sprite);
  private playerName = ref(Label);
  private enemyName = ref(Label);
  private details = ref(Button);

  onOpen(_below: UIID | 0, args?: { combatData: BeginFighting }) {
    if (!args) return;
    const { combatData } = args,
      { playerWinSign } = combatData;
    this.details.onTap = () => uiManager.open(UIID.UIBattleDetails, { combatData });
    this.fill(this.playerListStatistics, combatData.myFighterStates, combatData.myReportRecords);
    this.fill(this.enemyListStatistics, combatData.otherFighterStates, combatData.otherReportRecords);
    // One flag sets both signs to opposite pictures, so the fight reads as won by exactly one
    // side.
    this.setCommonSprite(this.playerVictorySign, playerWinSign ? 'zdxq_sl' : 'zdxq_sb', 'Battle');
    this.setCommonSprite(this.enemyVictorySign, playerWinSign ? 'zdxq_sb' : 'zdxq_sl', 'Battle');
    this.playerName.text = getPlayerInformation(combatData.playerInfoJson)?.name ?? '';
    this.enemyName.text = getPlayerInformation(combatData.otherInfoJson)?.name ?? '';
  }

  private fill(list: List, fighters: string[], reports: string[]) {
    list.onCell = (row, idx) => {
      // The fighters decide the number of rows: with 5 fighters and 3 reports, rows 3 and 4 get an
      // empty report.
      row.get(StatisticsItem)!.data = {
        fighterStates: fighters[idx]!,
        reportRecords: reports[idx] ?? '',
        idx,
      };
    };
    list.count = fighters.length;
  }
}
