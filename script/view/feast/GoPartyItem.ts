/*
 * Draws one row of the list of feasts. The message holds parallel arrays, in which the same place
 * belongs to the same feast, so every value here is read with the one index. The button goes to
 * the feast by the id of its host, and a countdown that runs out asks for the whole list again.
 */
import { Button, Countdown, Label, ref, RichText } from '@engine';
import { Face } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { feasts } from '../../data/activity/FeastModel';
import { getPlayerInformation } from '../../data/player/PlayerInfoVo';
import type { GvgPartyGetListOkPro } from '../../proto/gvg';
import { ResKeeper } from '../../res/ResKeeper';
import { playerAvatar } from '../../ui/widgets';

/** A feast that somebody holds now. */
export class GoPartyItem extends ResKeeper {
  private sp_icon = ref(playerAvatar);
  private label_name = ref(Label);
  private label_partyName = ref(Label);
  private label_hold = ref(RichText);
  private label_people = ref(Label);
  private label_time = ref(Countdown);
  private btn_goParty = ref(Button);

  onLoad() {
    this.label_time.onEnd = () => feasts().sendPartyListData();
  }
  show(list: GvgPartyGetListOkPro, place: number) {
    const host = getPlayerInformation(list.playerInfoJson[place]!),
      [now, most] = [list.nowPlayer[place]!, list.maxPlayer[place]!];
    this.sp_icon.value = host;
    this.label_name.text = host?.name ?? '';
    this.label_partyName.text = ConfigHelper.getPartyConfig(list.partyId[place]!)?.name ?? '';
    this.label_hold.text = `人气：<color=#2f8f3a>+${list.value[place]}</color>`;
    this.label_people.text = `${now}/${most}`;
    // The message counts in seconds, the countdown in milliseconds: 60 becomes 60000.
    this.label_time.until = 1000 * list.endTime[place]!;
    // Ten guests of ten already count as full.
    this.btn_goParty.node.get(Face)!.value = now >= most ? '人数已满' : '赴宴';
    // Without readable information about the host there is no id to go to, and the tap does
    // nothing.
    this.btn_goParty.onTap = () => host && feasts().goParty(host.id);
  }
}
