import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import { leaveWith } from '../../screens/asking';
import type { UIView } from '../../screens/UIView';
import { leadTo } from '../../screens/ways';

/** Tasks and other ways lead to a union's screens whether the player has one or not. Whoever is wrong here is shown
 *  the other door, and this returns true. */
export function isWrongDoor(view: UIView, isForMembers: boolean) {
  const isMember = player().playerInfo.consortiaId > 0;
  if (isMember === isForMembers) return false;
  view.whenSeen(() => {
    view.node.active = false;
    view.close();
    leadTo(isMember ? UIID.UIUnionMainView : UIID.UIUnion);
  });
  return true;
}
/** A room of the union goes when the player has no union any more. */
export const leaveWithUnion = (room: UIView) =>
  EventMgr.addEventListener(GameEvent.QUIT_SOCIATY, () => leaveWith(room), room);
