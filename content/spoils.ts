// What the campaign brings besides its chests: for each step, victory, choice and errand. The local server hands it out.
import type { PointChallengeConfig } from '@script/config/rows';
import { sectOfChapter } from './armies';
import { insight, minutes } from './economy';
import { gift } from './goods';

const sectOf = ({ point_id }: PointChallengeConfig) => sectOfChapter((point_id - 1001) / 5 + 1);

export const spoilsOfStep = (challenge: PointChallengeConfig) => gift(`修为 ${insight(sectOf(challenge))}`);
export const spoilsOfVictory = (challenge: PointChallengeConfig) =>
  gift(`修为 ${5 * insight(sectOf(challenge))}, 铜币 ${minutes(2, sectOf(challenge))}`);
/** the same for both answers of a choice, and for an errand that succeeds; a failed one brings nothing */
export const spoilsOfEvent = (challenge: PointChallengeConfig) =>
  gift(`修为 ${3 * insight(sectOf(challenge))}, 招贤令 1, 繁荣值 5`);
