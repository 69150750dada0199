import { send } from '../../network/talk';
import { ActivitiesGetMonthlyCardsPro, ActivitiesReceiveMonthlyCardPro } from '../../proto/activities';
import { modelOf } from '../modelOf';

/** The card of a month, and the one for ever. */
export class MonthCardModel {
  onGetMonthlyCards() {
    return send(ActivitiesGetMonthlyCardsPro);
  }
  /** the gift of the day: 1 of the card of a month, 2 of the other */
  onReceiveMonthlyCard(receiveType: number) {
    return send(ActivitiesReceiveMonthlyCardPro, { receiveType });
  }
}

export const monthCards = modelOf(MonthCardModel);
