import { EventMgr } from '../../common/EventMgr';
import { modelOf } from '../../common/ModelMgr';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ModelEnum } from '../../misc/ConfigModel';
import { redDotType } from '../../misc/enums';
import { GameEvent } from '../../misc/EventConst';
import { receive, send } from '../../network/talk';
import {
  PlayerGetPlayPreviewInfoOkPro,
  PlayerGetPlayPreviewInfoPro,
  PlayerReceivePlayPreviewOkPro,
  PlayerReceivePlayPreviewPro,
} from '../../proto/player';
import { player } from '../player/PlayerInfoModel';
import { RedDotControl } from '../redDot/RedDotControl';

/** Functions that open at a level of the sect, and the gift for each that has opened. */
export class PreviewFunctionModel {
  /** in the server's order */
  data: { playIds: number; receives: boolean }[] = [];

  constructor() {
    receive(PlayerGetPlayPreviewInfoOkPro, this.onList, this);
    receive(PlayerReceivePlayPreviewOkPro, this.GetPlayPreviewInfo, this);
    EventMgr.addEventListener(GameEvent.PLAYER_LAVEL_UPDATE, this.updateRedDot, this);
  }

  GetPlayPreviewInfo() {
    send(PlayerGetPlayPreviewInfoPro);
  }
  ReceivePlayPreview(playId: number) {
    send(PlayerReceivePlayPreviewPro, { playId });
  }

  private onList({ playIds, receives }: PlayerGetPlayPreviewInfoOkPro) {
    this.data = playIds.map((id, i) => ({ playIds: id, receives: receives[i]! }));
    this.updateRedDot();
    EventMgr.raiseEvent(GameEvent.GETPLAYPREVIEWINFO_SUCCEED);
  }
  private updateRedDot() {
    const { playerLevel } = player().playerInfo,
      isWaiting = this.data.some(
        ({ playIds, receives }) =>
          !receives && (ConfigHelper.getPlayPreviewConfig(playIds)?.player_level ?? Infinity) <= playerLevel,
      );
    RedDotControl.interest.opeRedDot(redDotType.PreviewFunction, isWaiting);
  }
}

export const previews = modelOf(ModelEnum.PreviewFunctionModel, PreviewFunctionModel);
