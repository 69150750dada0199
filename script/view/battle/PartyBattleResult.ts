/*
 * Shows the damage of a friendly bout and hands its outcome on when the screen closes. onOpen
 * keeps the win sign because onClose gets no record of its own.
 */
import { Button, Label, ref, Skeleton } from '@engine';
import { battle } from '../../data/battle/BattleModel';
import { UIID } from '../../names/UIID';
import type { GvgPartyFightOkPro } from '../../proto/gvg';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';

/** The end of a friendly bout at a feast. */
export class PartyBattleResult extends UIView {
  holds = true;
  private sk_icon = ref(Skeleton);
  private lb_sum = ref(Label);
  private btn_info = ref(Button);
  private hasWon = false;

  onOpen(_below: UIID | 0, record: GvgPartyFightOkPro) {
    this.hasWon = record.playerWinSign;
    this.setCommonSkeleton('ef_ui_bwjs', this.sk_icon, false, 'play');
    this.lb_sum.text = `伤害数值：${record.hurtNum}`;
    this.btn_info.onTap = () => uiManager.open(UIID.UIBattleStatistics, { combatData: record });
  }
  onClose() {
    battle().finish(this.hasWon);
    // The fight screen may still be open underneath; it goes after the outcome has been passed to
    // battle().
    if (uiManager.isOpenUI(UIID.UIFighting)) uiManager.close(UIID.UIFighting);
  }
}
