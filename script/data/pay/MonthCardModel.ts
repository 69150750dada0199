import { redDotType } from '../../names/enums';
import { receive, send } from '../../network/talk';
import {
  ActivitiesGetMonthlyCardsOkPro,
  ActivitiesGetMonthlyCardsPro,
  ActivitiesReceiveMonthlyCardPro,
} from '../../proto/activities';
import { modelOf } from '../modelOf';
import { RedDotControl } from '../redDot/RedDotControl';

/** The card of a month, and the one for ever. */
export class MonthCardModel {
  constructor() {
    receive(ActivitiesGetMonthlyCardsOkPro, this.light, this);
  }
  private light(cards: ActivitiesGetMonthlyCardsOkPro) {
    const isReady =
      (cards.normalCardExpireDays > 0 && !cards.normalCardAward) ||
      (cards.advancedCardExpireDays > 0 && !cards.advancedCardAward);
    RedDotControl.interest.opeRedDot(redDotType.MonthCard, isReady);
  }

  onGetMonthlyCards() {
    return send(ActivitiesGetMonthlyCardsPro);
  }
  /** the gift of the day: 1 of the card of a month, 2 of the other */
  onReceiveMonthlyCard(receiveType: number) {
    return send(ActivitiesReceiveMonthlyCardPro, { receiveType })?.answered(this.onGetMonthlyCards, this);
  }
}

export const monthCards = modelOf(MonthCardModel);
