/*
 * Gathers the income of several buildings with one request. Players below VIP 5 are only offered
 * the way to that grade. For the others, hasRoom decides whether the request goes out at once or
 * the player is asked first, since part of the yield might not fit.
 */
import { ConfigHelper } from '../../config/ConfigHelper';
import { SwitchManager } from '../../config/SwitchManager';
import { getGood } from '../../data/bag/goods';
import { buildings } from '../../data/building/BuildingModel';
import { player } from '../../data/player/PlayerInfoModel';
import { UIID } from '../../names/UIID';
import { offerVip } from '../../screens/cost';
import { leadTo } from '../../screens/ways';
import { askToOverfill } from './ways';

const FROM_VIP = 5;

/** Takes in what waits in some buildings, for members of a higher grade. */
export function collectAll(ids: number[]) {
  if (player().playerInfo.playerVipLevel < FROM_VIP)
    return offerVip(
      `到达VIP5开启<color=#84CC57>一键收获</c>功能${SwitchManager.isPay ? '，前往提升' : ''}`,
      () => void leadTo(UIID.UIPayPrivilegeView, { type: 0 }),
    );
  const collect = () => buildings().onReceiveMineIncome(ids);
  if (hasRoom(ids)) collect();
  else askToOverfill(collect);
}
/** each good has its own room in the warehouse */
function hasRoom(ids: number[]) {
  const goodOf = (id: number) => ConfigHelper.getBuildingConfig(id)!.coin_id;
  // Buildings that yield the same good share one limit, so what waits in them is counted together.
  // With 900 of 1000 in store, two farms with 60 each don't fit, though either alone would. An
  // empty list counts as having room.
  return [...new Set(ids.map(goodOf))].every(good => {
    const waiting = buildings().waitingIn(ids.filter(id => goodOf(id) === good));
    return getGood(good) + waiting <= buildings().capacityOf(good);
  });
}
