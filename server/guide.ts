// The page tells which guides its player has been through. What they show goes by tasks, so that nothing of it is kept.
import { PlayerRecordPlayerGuideOkPro, PlayerRecordPlayerGuidePro } from '@script/proto/player';
import { on, reply } from './frame';

// 0 only asks whether the guide may begin
on(PlayerRecordPlayerGuidePro, (_, { guideId }) => reply(PlayerRecordPlayerGuideOkPro, { guideId }));
