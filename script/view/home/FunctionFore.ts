import { Button, Label, Node, ref, Sprite } from '@engine';
import { ConfigManager } from '../../common/ConfigManager';
import { EventMgr } from '../../common/EventMgr';
import { home } from '../../data/home/HomeModel';
import { player } from '../../data/player/PlayerInfoModel';
import { AppConst } from '../../misc/AppConst';
import { GameEvent } from '../../misc/EventConst';
import { UIID } from '../../misc/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { uiManager } from '../../ui/UIManager';

/** What opens next as the sect grows. The dot tells of gifts for what has opened already. */
export class FunctionFore extends ResKeeper {
  private kcsd = ref(Sprite);
  private opens = ref(Label);
  private dot = ref(Node);

  onLoad() {
    this.node.get(Button)!.onTap = () => uiManager.open(UIID.UIFunctionAwardView);
    EventMgr.addEventListener(
      GameEvent.FUNCTION_SHOW_UPDATE,
      (_, isNew) => this.functionOpenShow(isNew),
      this,
    );
  }
  /** each time the city is shown */
  onEnable() {
    this.functionOpenShow(false);
  }

  /** `isNew`: the sect has just reached its level */
  private functionOpenShow(isNew: boolean) {
    const { playerLevel } = player().playerInfo,
      { playIds, receives } = home(),
      rows = ConfigManager.getConfig('PlayPreviewConfig')!.toSorted(
        (one, other) => one.player_level - other.player_level,
      ),
      next = rows.find(({ player_level }) => player_level > playerLevel),
      shown = next ?? rows.at(-1);
    this.node.active = !!shown && (!!next || receives.includes(false));
    if (!shown) return;
    this.setSprite(AppConst.iconFunctionPath + shown.icon, this.kcsd);
    this.opens.text = `${shown.player_level}级开启`;
    this.dot.active = rows.some(
      ({ id, player_level }) => player_level <= playerLevel && !receives[playIds.indexOf(id)],
    );
    const opened = isNew && rows.find(({ player_level }) => player_level === playerLevel);
    if (opened) uiManager.open(UIID.UIOpenFunctionView, { configId: opened.id });
  }
}
