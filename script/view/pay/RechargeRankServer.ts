/*
 * Asks for the servers that take part and lists them when the answer comes. Ids and names arrive
 * as two lists matched by index: id 12 is written as S12, a dot and its name.
 */
import { ref } from '@engine';
import { Each } from '@kit';
import { races } from '../../data/activity/RaceModel';
import type { ActivitiesGetRankActivityInfoOkPro } from '../../proto/activities';
import { UIView } from '../../screens/UIView';

/** The servers whose players compete. */
export class RechargeRankServer extends UIView {
  private servers = ref(Each);

  ask() {
    races().sendRankData()?.answered(this.show, this);
  }
  private show({ serverIds, areaNames }: ActivitiesGetRankActivityInfoOkPro) {
    this.servers.value = areaNames.map((area, i) => ({ server: `S${serverIds[i]}.${area}` }));
  }
}
