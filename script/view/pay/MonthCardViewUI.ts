/*
 * Fetches the state of both cards in one request and hands each its own part. A claim on either
 * card asks again, so both are redrawn together.
 */
import { ref } from '@engine';
import { monthCards } from '../../data/pay/MonthCardModel';
import type { UIID } from '../../names/UIID';
import type { ActivitiesGetMonthlyCardsOkPro } from '../../proto/activities';
import { UIView } from '../../screens/UIView';
import { MoonCard } from './MoonCard';

/** The card of a month, and the one for ever. */
export class MonthCardViewUI extends UIView {
  private month = ref(MoonCard);
  private lifelong = ref(MoonCard);

  onOpen(below: UIID | 0) {
    this.month.onTaken = this.lifelong.onTaken = () => this.ask();
  }
  ask() {
    const answer = monthCards().onGetMonthlyCards()?.answered(this.show, this);
    // unsure lists the nodes whose look depends on the answer; they stay veiled until it comes, so
    // that no outdated button is shown.
    this.veilUntil(answer, ...this.month.unsure, ...this.lifelong.unsure);
  }
  private show(cards: ActivitiesGetMonthlyCardsOkPro) {
    this.month.data = { days: cards.normalCardExpireDays, isTaken: cards.normalCardAward };
    this.lifelong.data = { days: cards.advancedCardExpireDays, isTaken: cards.advancedCardAward };
  }
}
