/*
 * Shows one place on the hill, taken by index from the parallel arrays of the area's reply. The
 * data setter picks the held or the free look and hands the recovery time to burn, which keeps the
 * fire and its countdown together until the countdown ends and puts both out.
 */
import { Button, Countdown, Label, Node, ref } from '@engine';
import { effect, play } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { isPlayer, mines } from '../../data/dragonVenture/DragonVentureModel';
import { player } from '../../data/player/PlayerInfoModel';
import type { PvpGetPvpAreaInfoOkPro } from '../../proto/pvp';
import { ResKeeper } from '../../res/ResKeeper';
import { secToHMS } from '../../utils/durations';

const OWN = '#ffd35c',
  OTHERS = '#f6ead0';

/** A place on the hill. It burns while its defenders recover from a fight. */
export class MountainsDetailsItem extends ResKeeper {
  private node_occupy = ref(Node);
  private lab_lv = ref(Label);
  private lbName = ref(Label);
  private lbSociatyName = ref(Label);
  private node_flag = ref(Node);
  private lab_call = ref(Label);
  private node_notOccupy = ref(Node);
  private lab_time = ref(Countdown);
  private anim_fire = ref(Node);
  private placeId = 0;

  onLoad() {
    play(this.anim_fire, effect('blaze'));
    this.lab_time.format = secToHMS;
    this.lab_time.onEnd = () => this.burn(0);
    this.node.get(Button)!.onTap = () => this.onCilckSelected();
  }
  set data({ info, idx }: { info: PvpGetPvpAreaInfoOkPro; idx: number }) {
    const isHeld = isPlayer(info.playerIds[idx]!),
      union = info.consortiaNames[idx]!;
    // If the reply has fewer places than the hill has items, the spare ones get id 0, are hidden
    // and ignore taps.
    this.placeId = info.placeIds[idx] ?? 0;
    this.node.active = this.placeId > 0;
    this.lab_lv.text = `${ConfigHelper.getDragonPlaceConfig(this.placeId)?.level}级`;
    this.node_occupy.active = isHeld;
    this.node_notOccupy.active = !isHeld;
    this.lbName.text = info.playerNames[idx]!;
    this.lbName.accent = info.playerIds[idx] === player().playerInfo.playerId ? OWN : OTHERS;
    this.lbSociatyName.text = union || '未加入仙盟';
    // The flag needs a holder who is a player and has a union; a held place without a union goes
    // without it.
    this.node_flag.active = isHeld && !!union;
    this.lab_call.text = info.consortiaSign[idx]!;
    this.burn(info.refreshTimes[idx]!);
  }
  /**
   * A value of 0 puts the fire out and hides the time; a positive one lights it and starts the
   * countdown from there.
   */
  private burn(seconds: number) {
    this.anim_fire.active = seconds > 0;
    this.lab_time.node.parent!.active = seconds > 0;
    this.lab_time.value = seconds;
  }
  private onCilckSelected() {
    if (this.placeId) mines().onGetPvpPlaceInfo(this.placeId);
  }
}
