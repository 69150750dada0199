/*
 * Offers two chat channels for an invitation and counts down until each is free again. onOpen
 * copies the kind of the feast and the deadlines from the model; tick, run at once and then every
 * second, turns them into the text, state and opacity of both buttons. A tap sends the invitation
 * and closes the panel.
 */
import { Button, Label, ref } from '@engine';
import { Face } from '@kit';
import { feasts } from '../../data/activity/FeastModel';
import { ChatInterfaceType } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { formatSecond } from '../../utils/durations';
import { onByCurTime } from '../../utils/moments';

/** the only kind of feast to which the whole server can be invited */
const GREATEST = 3,
  WAITING = 60;

/** The host invites others through the chat, and then has to wait a while. */
export class PartyInvitePanel extends UIView {
  private btn_allServer = ref(Button);
  private lb_allServerTime = ref(Label);
  private btn_union = ref(Button);
  private lb_unionTime = ref(Label);
  private isGreat = false;
  /** when each channel is free again */
  private deadlines: number[] = [];

  init() {
    const invite = (channel: number) => () => {
      feasts().inviteParty(channel);
      this.close();
    };
    this.btn_allServer.onTap = invite(ChatInterfaceType.World);
    this.btn_union.onTap = invite(ChatInterfaceType.Sociaty);
    this.schedule(this.tick, 1);
  }
  onOpen(below: UIID | 0) {
    const { partyId, inviteTime } = feasts().getPartyData() ?? {};
    this.isGreat = partyId === GREATEST;
    // Without party data or invite times this is empty, and count then takes 0 as the deadline.
    this.deadlines = [...(inviteTime ?? [])];
    this.btn_allServer.node.get(Face)!.gray = !this.isGreat;
    this.tick();
  }
  private tick() {
    this.count(0, this.btn_allServer, this.lb_allServerTime, this.isGreat);
    this.count(1, this.btn_union, this.lb_unionTime, true);
  }
  private count(channel: number, button: Button, time: Label, isOffered: boolean) {
    const left = onByCurTime(this.deadlines[channel] ?? 0);
    time.text = left > 0 ? `${formatSecond(left)}秒` : '';
    // A channel that isn't offered stays disabled after its wait, but only waiting dims it: with 5
    // seconds left the opacity is 60, with none left 255.
    button.enabled = isOffered && left <= 0;
    button.node.opacity = left > 0 ? WAITING : 255;
  }
}
