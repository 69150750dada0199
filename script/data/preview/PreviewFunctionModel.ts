/*
 * Lights a red dot while the gift for a level already reached hasn't been taken. The server's list
 * decides what is taken, the player's level what is reached. A confirmed claim changes nothing
 * here by itself: it asks for the list again, and the reply replaces the set, recomputes the dot
 * and raises the event. A new level recomputes the dot without asking the server.
 */
import { ConfigManager } from '../../config/ConfigManager';
import type { PlayPreviewConfig } from '../../config/rows';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { redDotType } from '../../names/enums';
import { receive, send } from '../../network/talk';
import {
  PlayerGetPlayPreviewInfoOkPro,
  PlayerGetPlayPreviewInfoPro,
  PlayerReceivePlayPreviewOkPro,
  PlayerReceivePlayPreviewPro,
} from '../../proto/player';
import { modelOf } from '../modelOf';
import { player } from '../player/PlayerInfoModel';
import { RedDotControl } from '../redDot/RedDotControl';

/** Functions that open at a level of the sect, and the gift for each that has opened. */
export class PreviewFunctionModel {
  private taken = new Set<number>();

  constructor() {
    receive(PlayerGetPlayPreviewInfoOkPro, this.onList, this);
    receive(PlayerReceivePlayPreviewOkPro, this.GetPlayPreviewInfo, this);
    EventMgr.addEventListener(GameEvent.PLAYER_LAVEL_UPDATE, this.updateRedDot, this);
  }

  GetPlayPreviewInfo() {
    return send(PlayerGetPlayPreviewInfoPro);
  }
  ReceivePlayPreview(playId: number) {
    return send(PlayerReceivePlayPreviewPro, { playId });
  }

  /** in the order in which they open */
  get rows() {
    // The sort works on a copy, so the config table keeps its own order. The table must be loaded
    // by then.
    return ConfigManager.getConfig('PlayPreviewConfig')!.toSorted(
      (one, other) => one.player_level - other.player_level,
    );
  }
  isReached({ player_level }: PlayPreviewConfig) {
    return player_level <= player().playerInfo.playerLevel;
  }
  isTaken({ id }: PlayPreviewConfig) {
    return this.taken.has(id);
  }
  /** its gift waits */
  isReady(row: PlayPreviewConfig) {
    return this.isReached(row) && !this.isTaken(row);
  }

  private onList({ playIds, receives }: PlayerGetPlayPreviewInfoOkPro) {
    // The two lists run in parallel: ids 4, 5, 6 with true, false, true leave 4 and 6. This comes
    // before the dot, which reads it.
    this.taken = new Set(playIds.filter((_, i) => receives[i]));
    this.updateRedDot();
    EventMgr.raiseEvent(GameEvent.GETPLAYPREVIEWINFO_SUCCEED);
  }
  private updateRedDot() {
    const isWaiting = this.rows.some(row => this.isReady(row));
    RedDotControl.interest.opeRedDot(redDotType.PreviewFunction, isWaiting);
  }
}

export const previews = modelOf(PreviewFunctionModel);
