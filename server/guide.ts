// Which guides a player has been through.
import { PlayerRecordPlayerGuideOkPro, PlayerRecordPlayerGuidePro } from '@script/proto/player';
import { on, part, reply } from './frame';

const guides = part('guides', () => ({ finished: [] as number[] }));

// 0 only asks whether the guide may begin
on(PlayerRecordPlayerGuidePro, (player, { guideId }) => {
  const { finished } = guides(player);
  if (guideId && !finished.includes(guideId)) finished.push(guideId);
  return reply(PlayerRecordPlayerGuideOkPro, { guideId });
});
