/*
 * Shows the blocked players and their number. ask requests the contacts, and
 * BLACKLIST_DATA_SUCCEED then runs fill, which reads them from the friend model.
 */
import { Label, ref } from '@engine';
import { friends } from '../../data/friend/FriendModel';
import { byPower } from '../../data/friend/rows';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { FriendType, MOST_BLOCKED } from '../../names/enums';
import { FriendPage } from './FriendPage';

/** Players whom the player does not want to hear. */
export class Blacklist extends FriendPage {
  protected readonly type = FriendType.BlackList;
  private blockedNum = ref(Label);

  protected listen() {
    EventMgr.addEventListener(GameEvent.BLACKLIST_DATA_SUCCEED, this.fill, this);
  }
  ask() {
    friends().GetContactsList();
  }
  private fill() {
    // sort works in place, so it gets a copy and the model keeps its own order.
    this.show([...friends().arr_blacklis].sort(byPower));
    this.blockedNum.text = `黑名单${this.rows.length}/ ${MOST_BLOCKED}`;
  }
}
