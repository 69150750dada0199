import { ref } from '@engine';
import { Each } from '@kit';
import type { UIID } from '../../names/UIID';
import { messageOf } from '../../network/talk';
import { ActivitiesGetRankActivityInfoOkPro } from '../../proto/activities';
import { UIView } from '../../screens/UIView';

/** The servers whose players compete. */
export class RechargeRankServer extends UIView {
  private servers = ref(Each);

  onOpen(below: UIID | 0) {
    const { serverIds, areaNames } = messageOf(ActivitiesGetRankActivityInfoOkPro);
    this.servers.value = areaNames.map((area, i) => ({ server: `S${serverIds[i]}.${area}` }));
  }
}
