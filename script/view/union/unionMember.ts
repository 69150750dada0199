import { List, ref } from '@engine';
import { sociaty } from '../../data/consortia/SociatyModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import type { ConsortiaGetMemberListOkPro } from '../../proto/consortia';
import { Panel } from '../../ui/Panel';
import { memberItem } from './memberItem';

/** The members, as the server sorts them. The leader has a menu for each of the others. */
export class unionMember extends Panel {
  private memberList = ref(List);
  private members?: ConsortiaGetMemberListOkPro;
  /** whose menu is open: his place, or -1 */
  private managed = -1;

  onLoad() {
    this.memberList.onCell = (row, place) => {
      const item = row.get(memberItem)!;
      item.show(this.members!, place, place === this.managed);
      item.onManage = () => this.manage(place);
    };
  }
  onEnable() {
    // others come, go and rise while he is looking, and the leader may be another one now
    EventMgr.addEventListener(GameEvent.SOCIATY_INFO_INIT, this.ask, this);
    this.ask();
  }

  private onMembers(members: ConsortiaGetMemberListOkPro) {
    this.members = members;
    this.managed = -1;
    this.memberList.count = members.playerInfo.length;
  }
  private manage(place: number) {
    this.managed = place === this.managed ? -1 : place;
    this.refresh();
  }
  private refresh() {
    this.memberList.refresh();
  }
  ask() {
    sociaty().onGetMemberList()?.answered(this.onMembers, this);
  }
}
