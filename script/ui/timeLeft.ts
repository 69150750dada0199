// Items of the bag that open at a certain time, and items that are gone by then.
import { clock, timers } from '@engine';
import { bag } from '../data/bag/BagModel';
import { BoxType } from '../data/bag/ItemVO';
import { GameEvent } from '../events/EventConst';
import { EventMgr } from '../events/EventMgr';
import { ItemType } from '../names/enums';
import type { Good } from './GridItem';

/** `sub_type` of other things that expire */
const EXPIRING = 7;

const noteOf = (playerItemId: number) => bag().getAllBagList().get(playerItemId)?.note ?? {};

/** Seconds until an item opens or expires, and what happens then. Most goods have no such time. */
export function timeLeftOf({
  base,
  playerItemId = 0,
}: Good): { seconds: number; onEnd?: () => void } | undefined {
  const now = clock.now() / 1000;
  if (base.type === ItemType.Box && base.sub_type === BoxType.Timed) {
    const { updateTime = 0, restSec = 0 } = noteOf(playerItemId);
    return restSec > 0 ? { seconds: updateTime + restSec - now } : undefined;
  }
  if (base.type === ItemType.Other && base.sub_type === EXPIRING) {
    const { expireTime } = noteOf(playerItemId);
    return expireTime ? { seconds: expireTime - now, onEnd: () => expire(playerItemId) } : undefined;
  }
}
/** The bag is told in the next frame: just now it may be showing its items. */
function expire(playerItemId: number) {
  bag().getAllBagList().delete(playerItemId);
  timers.once(tellBag);
}
const tellBag = () => EventMgr.raiseEvent(GameEvent.UPDATE_BAG);
