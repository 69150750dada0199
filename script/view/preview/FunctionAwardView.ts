import { Button, Label, List, ref, Sprite } from '@engine';
import { Face } from '@kit';
import type { PlayPreviewConfig } from '../../config/rows';
import { getRewards } from '../../data/bag/goods';
import { previews } from '../../data/preview/PreviewFunctionModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { leaveFor } from '../../screens/ways';
import { GridItem, TsLayout } from '../../ui/widgets';
import { FunctionAwardItem } from './FunctionAwardItem';

/** the function that shows the way of the sect from one function to the next */
const LADDER = 10;

/** What opens as the sect grows, what it is good for, and a gift for each function that has opened. */
export class FunctionAwardView extends UIView {
  private picture = ref(Sprite);
  private functionName = ref(Label);
  private functionTip = ref(Label);
  private lyReward = ref(TsLayout);
  private getBtn = ref(Button);
  private list = ref(List);
  private ladder = ref(Button);
  /** by the player; otherwise the first one is shown */
  private chosen?: PlayPreviewConfig;

  init() {
    this.getBtn.onTap = () => this.onCilckGetAward();
    this.ladder.onTap = () => leaveFor(LADDER, UIID.UIFunctionAwardView);
    this.lyReward.renderEvent = (cell, reward) => {
      const good = cell.get(GridItem)!;
      good.isShowShade = previews().isTaken(this.selected);
      good.data = reward;
    };
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.GETPLAYPREVIEWINFO_SUCCEED, this.initialize, this);
    this.chosen = undefined;
    this.initialize();
  }
  ask() {
    previews().GetPlayPreviewInfo();
  }

  private get selected() {
    return this.chosen ?? inOrder()[0]!;
  }
  private initialize() {
    const rows = inOrder(),
      { selected } = this;
    this.list.onCell = (cell, i) => cell.get(FunctionAwardItem)!.show(rows[i]!, rows[i]!.id === selected.id);
    this.list.onSelect = i => {
      this.chosen = rows[i];
      this.initialize();
    };
    this.list.count = rows.length;
    this.describe(selected);
  }
  private describe(row: PlayPreviewConfig) {
    const isReady = previews().isReady(row);
    this.setSprite(AppConst.iconFunctionPath + row.icon, this.picture);
    this.functionName.text = row.name;
    this.functionTip.text = row.describe;
    this.lyReward.data = getRewards(row.item_ids, row.item_nums);
    this.getBtn.node.get(Face)!.value = {
      text: previews().isTaken(row) ? '前往' : '领取',
      look: isReady ? 'red' : 'jade',
      gray: !previews().isReached(row),
      dot: isReady,
    };
  }

  private onCilckGetAward() {
    const row = this.selected;
    if (!previews().isReached(row)) TipsMgr.showTips('功能未开启');
    else if (previews().isTaken(row)) leaveFor(row.function_id, UIID.UIFunctionAwardView);
    // the list that follows begins with what can be taken next
    else
      previews()
        .ReceivePlayPreview(row.id)
        ?.answered(() => {
          if (this.chosen === row) this.chosen = undefined;
        }, this);
  }
}

/** the furthest function stands first, and those whose gift is taken last */
function inOrder() {
  const rows = previews().rows.toReversed(),
    isTaken = (row: PlayPreviewConfig) => previews().isTaken(row);
  return [...rows.filter(row => !isTaken(row)), ...rows.filter(isTaken)];
}
