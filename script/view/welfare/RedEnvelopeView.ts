/*
 * Lists the red envelopes and sums up what has been taken and what is left. `ask` sends the
 * request, and its answer redraws the whole view from the stored message. A row that reports its
 * envelope as taken asks again, so the totals and the order follow the server and are not adjusted
 * here.
 */
import { List, ref, RichText } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { activityTemplate } from '../../data/activity/ActivityTemplateModel';
import { player } from '../../data/player/PlayerInfoModel';
import { messageOf } from '../../network/talk';
import { ActivityGetActivityRedPackOkPro } from '../../proto/activity';
import { UIView } from '../../screens/UIView';
import { redEnvelopeItem } from './redEnvelopeItem';

/** Red envelopes for the levels that the sect has reached. */
export class RedEnvelopeView extends UIView {
  private lt_redlist = ref(List);
  private rt_received = ref(RichText);
  private rt_remaining = ref(RichText);
  private rt_level = ref(RichText);

  ask() {
    activityTemplate().onGetActivityRedPack()?.answered(this.onGetActivityRedPackOk, this);
  }
  private onGetActivityRedPackOk() {
    const { playerLevel } = player().playerInfo,
      envelopes = envelopesInOrder(),
      worth = (isTaken: boolean) =>
        envelopes
          .filter(envelope => envelope.isTaken === isTaken)
          .reduce((sum, { config }) => sum + config.process, 0);
    this.lt_redlist.idOf = i => envelopes[i]!.config.id;
    this.lt_redlist.onCell = (cell, i) => {
      const row = cell.get(redEnvelopeItem)!;
      row.onTaken = () => this.ask();
      row.data = envelopes[i]!;
    };
    this.lt_redlist.count = envelopes.length;
    this.rt_level.text = `当前等级:${green(playerLevel)}级`;
    this.rt_received.text = `已领:${green(worth(true))}元`;
    this.rt_remaining.text = `剩余:${green(worth(false))}元`;
  }
}

const green = (amount: number) => `<color=#00ff00>${amount}</color>`;
/** those that have been taken stand last */
function envelopesInOrder() {
  // The two arrays belong together by index, so the state is paired with its id before anything is
  // dropped or sorted. An id without config yields an empty array, which `flatMap` removes.
  const { contentIds, receives } = messageOf(ActivityGetActivityRedPackOkPro);
  return contentIds
    .flatMap((id, i) => {
      const config = ConfigHelper.getActivitiesContentConfig(id);
      return config ? { config, isTaken: receives[i]! } : [];
    })
    .sort((one, other) => Number(one.isTaken) - Number(other.isTaken));
}
