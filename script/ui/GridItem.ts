import { Button, observed, timers, type Node, type RichText } from '@engine';
import { Cell } from '@kit';
import { EventMgr } from '../common/EventMgr';
import { ConfigHelper } from '../config/ConfigHelper';
import type { ShopItemConfig } from '../config/rows';
import { bag } from '../data/bag/BagModel';
import { ItemType } from '../misc/enums';
import { GameEvent } from '../misc/EventConst';
import { UIID } from '../misc/UIID';

export const x = [Button, observed, timers, Cell, EventMgr, ConfigHelper, bag, ItemType, GameEvent, UIID];
export type y = [Node, RichText, ShopItemConfig];
