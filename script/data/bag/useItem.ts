import { ItemType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { isEstablish } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { offspring } from '../offspring/OffspringModel';
import { bag } from './BagModel';
import { BoxType, type ItemVO } from './ItemVO';

/** `sub_type` of what only children use */
const FOR_CHILDREN = 10;
const isForChildren = ({ base }: Pick<ItemVO, 'base'>) =>
  base.type === ItemType.Other && base.sub_type === FOR_CHILDREN;

/** Uses so many of an item, in the way of its kind: some boxes ask for a choice, a level or patience. */
export function useItem(item: ItemVO, count: number) {
  const { id, playerItemId, base } = item;
  if (count <= 0) TipsMgr.showTips('道具数量不足');
  else if (isForChildren(item)) offspring().onUseChildrenItem(id, count);
  else if (item.isBox(BoxType.Choice))
    uiManager.open(UIID.UIOptionalView, { itemVO: item, isAll: count > 1 });
  else if (item.isBox(BoxType.ByLevel, BoxType.ByVip) && !isEstablish(base.use_effect)) return;
  else if (item.isBox(BoxType.Timed) && !item.isReady) TipsMgr.showTips('还未到开启时间');
  else bag().onUseItem(playerItemId, id, item.isBox(BoxType.Timed) ? 1 : count);
}
