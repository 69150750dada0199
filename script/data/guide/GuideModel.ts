import { modelOf } from '../../common/ModelMgr';
import { ModelEnum } from '../../misc/ConfigModel';
import { send } from '../../network/talk';
import { PlayerRecordPlayerGuidePro } from '../../proto/player';

/** What a new player has been shown. */
export class GuideModel {
  /** asks whether a guide may begin */
  getGuideEnd() {
    send(PlayerRecordPlayerGuidePro, { guideId: 0 });
  }
}

export const guides = modelOf(ModelEnum.GuideModel, GuideModel);
