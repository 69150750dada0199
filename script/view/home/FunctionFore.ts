/*
 * Shows the first preview row that the player has not reached, with its icon and level, and falls
 * back to the last row once all are reached. Enabling the node and two game events lead to the
 * same redraw, which works everything out afresh from the preview model and keeps no state here.
 * The second event also announces a row whose level the player has just come to.
 */
import { Button, Label, Node, ref, Sprite } from '@engine';
import { player } from '../../data/player/PlayerInfoModel';
import { previews } from '../../data/preview/PreviewFunctionModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { presently } from '../../screens/presently';
import { uiManager } from '../../screens/UIManager';

/** What opens next as the sect grows. The dot tells of gifts for what has opened already. */
export class FunctionFore extends ResKeeper {
  private kcsd = ref(Sprite);
  private opens = ref(Label);
  private dot = ref(Node);

  onLoad() {
    this.node.get(Button)!.onTap = () => uiManager.open(UIID.UIFunctionAwardView);
    EventMgr.addEventListener(GameEvent.GETPLAYPREVIEWINFO_SUCCEED, this.functionOpenShow, this);
    EventMgr.addEventListener(GameEvent.FUNCTION_SHOW_UPDATE, this.onPromotion, this);
  }
  /** each time the city is shown */
  onEnable() {
    this.functionOpenShow();
  }

  private functionOpenShow() {
    // The first unreached row in table order is taken, so it is the nearest one only while the
    // rows stand in order of level. With no rows at all, shown is undefined.
    const model = previews(),
      { rows } = model,
      next = rows.find(row => !model.isReached(row)),
      shown = next ?? rows.at(-1);
    // Set before the early return, so that an empty table hides the node too. Otherwise it goes
    // only when every row is both reached and taken.
    this.node.active = !!next || rows.some(row => !model.isTaken(row));
    if (!shown) return;
    this.setSprite(AppConst.iconFunctionPath + shown.icon, this.kcsd);
    this.opens.text = next ? `${next.player_level}级开启` : '已开启';
    this.dot.active = rows.some(row => model.isReady(row));
  }
  private onPromotion() {
    // Only a row for exactly the present level is announced: at level 12 a row for level 10 stays
    // silent.
    const { playerLevel } = player().playerInfo,
      opened = previews().rows.find(({ player_level }) => player_level === playerLevel);
    this.functionOpenShow();
    if (opened) presently(UIID.UIOpenFunctionView, { configId: opened.id });
  }
}
