import { ConfigHelper } from '../../config/ConfigHelper';
import { buildings } from '../../data/building/BuildingModel';
import { player } from '../../data/player/PlayerInfoModel';
import { UIID } from '../../names/UIID';
import { leadTo } from '../../screens/DetectionOpen';
import { ask } from '../../screens/phrases';
import { uiManager } from '../../screens/UIManager';
import { getGood } from '../../data/bag/goods';
import { toWarehouse } from './ways';

const FROM_VIP = 5,
  /** StringConfig rows: the question, and the words for its buttons */
  FULL = 5,
  TO_VIP = 6;

/** Takes in what waits in some buildings, for members of a higher grade. */
export function collectAll(ids: number[]) {
  if (player().playerInfo.playerVipLevel < FROM_VIP) return offerVip();
  const collect = () => buildings().onReceiveMineIncome(ids);
  if (hasRoom(ids)) collect();
  else ask(FULL, { left: collect, right: toWarehouse });
}
/** each good has its own room in the warehouse */
function hasRoom(ids: number[]) {
  const goodOf = (id: number) => ConfigHelper.getBuildingConfig(id)!.coin_id;
  return [...new Set(ids.map(goodOf))].every(good => {
    const waiting = buildings().waitingIn(ids.filter(id => goodOf(id) === good));
    return getGood(good) + waiting <= buildings().capacityOf(good);
  });
}
function offerVip() {
  const { lbyes, lbno } = ConfigHelper.getstringConfig(TO_VIP)!;
  uiManager.open(UIID.UITipsBase, {
    text: '到达VIP5开启<color=#84CC57>一键收获</c>功能，前往提升',
    btnTextL: lbyes,
    btnTextR: lbno,
    funcR: () => leadTo(UIID.UIPayPrivilegeView, { type: 0 }),
  });
}
