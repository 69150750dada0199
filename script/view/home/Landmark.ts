import { Button, Label, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { dataMatching } from '../../screens/gate';
import { uiManager } from '../../screens/UIManager';

/** A house of the town that leads to a part of the game. Until the sect has grown enough it is being built. */
export class Landmark extends ResKeeper {
  /** the art's name of the house */
  art = '';
  title = '';
  /** the screen, and what it is opened with */
  leadsTo: () => [screen: UIID, args?: unknown] = () => [UIID.UILogin];
  private picture = ref(Sprite);
  private words = ref(Label);

  onLoad() {
    this.node.get(Button)!.onTap = () => uiManager.open(...this.leadsTo());
    EventMgr.addEventListener(GameEvent.PLAYER_INFO_UPDATE, this.refresh, this);
    this.refresh();
  }
  private refresh() {
    const level = dataMatching(this.leadsTo()[0])?.player_level ?? 0,
      isClosed = player().playerInfo.playerLevel < level;
    this.picture.frame = `building:${this.art}:${isClosed ? 'site' : 2}`;
    this.words.text = isClosed
      ? `${this.title} · ${ConfigHelper.getPlayerLevelConfig(level)?.name ?? ''}开启`
      : this.title;
  }
}
