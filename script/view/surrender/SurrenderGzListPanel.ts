/*
 * Lists the followed generals and lets the player give to one or to all of them. The answer to ask
 * fills infos, from which the list draws its rows; each gift or unfollowing leads back to ask, so
 * the rows are redrawn from the server's word and never changed in place. The strength is shown
 * with that answer and again at each UPDATE_COPY.
 */
import { Button, Label, List, ref } from '@engine';
import { type Friend, friendsIn } from '../../data/PVECopy/generals';
import { visits } from '../../data/PVECopy/PVECopyModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import type { EmployeeEmployeeGiftFollowListOkPro } from '../../proto/employee';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { Recovery } from '../../ui/Recovery';
import { buyStrength, strengthText } from './Strength';
import { SurrenderGzListItem } from './SurrenderGzListItem';

/** The generals whom the player follows, wherever they live: gifts go out from here without a journey. */
export class SurrenderGzListPanel extends UIView {
  private sr_list = ref(List);
  private label_num = ref(Label);
  private node_powerTimer = ref(Recovery);
  private btn_giveAll = ref(Button);
  private btn_power = ref(Button);
  private infos: Friend[] = [];

  init() {
    // Rows are known by their general, not by their place, which shifts when someone is no longer
    // followed.
    this.sr_list.idOf = i => this.infos[i]!.employeeId;
    this.sr_list.onCell = (row, i) => {
      const item = row.get(SurrenderGzListItem)!;
      item.setInfo(this.infos[i]!);
      item.onChanged = () => this.ask();
    };
    this.btn_power.onTap = buyStrength;
    this.node_powerTimer.onEnd = () => visits().getMapListData();
    this.btn_giveAll.onTap = () => this.giveAll();
  }
  onOpen() {
    EventMgr.addEventListener(GameEvent.UPDATE_COPY, this.showStrength, this);
  }
  ask() {
    visits().getMapListData();
    // The button for all stays veiled until the list is there, as giveAll works on infos.
    this.veilUntil(visits().getFollowListData()?.answered(this.onFriends, this), this.btn_giveAll);
  }

  private giveAll() {
    // Without anyone to give to, a tip is shown and no request is sent.
    if (!this.infos.length) return TipsMgr.showTips('尚无牵挂之人');
    visits()
      .giveGiftToHero(this.infos.map(({ employeeId }) => employeeId))
      ?.answered(this.ask, this);
  }
  private onFriends(list: EmployeeEmployeeGiftFollowListOkPro) {
    // infos has to be replaced before the count is set, because idOf and onCell read it by index.
    this.infos = friendsIn(list);
    this.sr_list.count = this.infos.length;
    this.showStrength();
  }
  private showStrength() {
    this.label_num.text = strengthText();
    // Recovery takes the seconds as they are, unlike the Countdown in StrengthCounter.
    this.node_powerTimer.until = visits().recoversAt;
  }
}
