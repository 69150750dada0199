/*
 * Shows one pill with its name and remark, and makes a tap on the row the choice. The pill travels
 * as the payload of an event, so this row needs no link to the screen that uses it.
 */
import { Button, Label, ref, RichText } from '@engine';
import type { Reward } from '../../data/bag/goods';
import { EventMgr } from '../../events/EventMgr';
import { ResKeeper } from '../../res/ResKeeper';
import { uiManager } from '../../screens/UIManager';
import { GridItem } from '../../ui/GridItem';
import { GameEvent } from '../EventConst';

/** A pill to choose: the screen below takes it. */
export class BreakDrugItem extends ResKeeper {
  private good = ref(GridItem);
  private title = ref(Label);
  private remark = ref(RichText);

  setData(pill: Reward) {
    this.good.data = pill;
    this.title.text = pill.base.name;
    this.remark.text = pill.base.remark;
    // Replaced with each setData, so a row that is filled again sends its newest pill.
    this.node.get(Button)!.onTap = () => {
      EventMgr.raiseEvent(GameEvent.USE_ITEMS, pill);
      uiManager.close();
    };
  }
}
