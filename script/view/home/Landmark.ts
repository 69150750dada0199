import { Button, Label, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { dataMatching, refusalOfScreen } from '../../screens/gate';
import { leadTo } from '../../screens/ways';
import { hourOfDay, light } from './daylight';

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
    this.node.get(Button)!.onTap = () => leadTo(...this.leadsTo());
    EventMgr.addEventListener(GameEvent.PLAYER_INFO_UPDATE, this.refresh, this);
    this.refresh();
  }
  private refresh() {
    const [screen] = this.leadsTo(),
      isClosed = refusalOfScreen(screen) !== undefined,
      // none for what is closed for good
      grade = ConfigHelper.getPlayerLevelConfig(dataMatching(screen)?.player_level ?? 0)?.name,
      opens = grade ? `${grade}开启` : '敬请期待';
    this.picture.frame = `building:${this.art}:${isClosed ? 'site' : 2}`;
    light(this.picture.node, hourOfDay());
    this.words.text = isClosed ? `${this.title} · ${opens}` : this.title;
  }
}
