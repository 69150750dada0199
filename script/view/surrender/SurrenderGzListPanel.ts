import { Button, Label, List, ref } from '@engine';
import { type Friend, friendsIn } from '../../data/PVECopy/generals';
import { visits } from '../../data/PVECopy/PVECopyModel';
import { messageOf, receive } from '../../network/talk';
import {
  EmployeeEmployeeGiftFollowListOkPro,
  EmployeeEmployeeGiftFollowOkPro,
  EmployeeEmployeeGiftGivingOkPro,
  EmployeeEmployeeGiftMapGetListOkPro,
} from '../../proto/employee';
import { TradeBuyCountOkPro } from '../../proto/trade';
import { Recovery } from '../../ui/Recovery';
import { UIView } from '../../ui/UIView';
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
    this.sr_list.onCell = (row, i) => row.get(SurrenderGzListItem)!.setInfo(this.infos[i]!);
    this.btn_power.onTap = buyStrength;
    this.btn_giveAll.onTap = () => {
      if (this.infos.length) visits().giveGiftToHero(this.infos.map(({ employeeId }) => employeeId));
    };
  }
  onOpen() {
    const everything = () => {
      visits().getMapListData();
      visits().getFollowListData();
    };
    receive(EmployeeEmployeeGiftFollowListOkPro, this.onFriends, this);
    receive(EmployeeEmployeeGiftFollowOkPro, () => visits().getFollowListData(), this);
    receive(EmployeeEmployeeGiftGivingOkPro, everything, this);
    receive(TradeBuyCountOkPro, everything, this);
    receive(EmployeeEmployeeGiftMapGetListOkPro, this.showStrength, this);
    // the same question is not sent twice within a second: until there is a new answer, the last one stands
    this.onFriends(messageOf(EmployeeEmployeeGiftFollowListOkPro));
    visits().getFollowListData();
  }
  onClose() {
    return undefined;
  }

  private onFriends(list: EmployeeEmployeeGiftFollowListOkPro) {
    this.infos = friendsIn(list);
    this.sr_list.count = this.infos.length;
    this.showStrength();
  }
  private showStrength() {
    this.label_num.text = strengthText();
    this.node_powerTimer.until = visits().recoversAt;
  }
}
