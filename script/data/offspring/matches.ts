// Children of other players who look for a match, as the server lists them.
import type {
  PartnerGetChildrenApplyListOkPro,
  PartnerGetPlayerChildrenListOkPro,
  PartnerGetRecommendChildrenListOkPro,
} from '../../proto/partner';
import { recordsIn } from '../../utils/columns';
import type { ChildRef } from './ChildrenVO';

export interface Candidate extends ChildRef {
  name: string;
  /** coins a second */
  income: number;
  playerName: string;
}
export const candidatesOf = (
  list: PartnerGetRecommendChildrenListOkPro | PartnerGetPlayerChildrenListOkPro,
): Candidate[] => recordsIn(list, 'id childrenId name income playerId playerName');

/** Another player asks for the hand of a child of this one. */
export interface Application {
  applyId: number;
  /** the player's own child */
  id: number;
  playerId: number;
  playerName: string;
  otherChildrenId: number;
  otherChildrenName: string;
  otherIncome: number;
}
export const applicationsOf = (list: PartnerGetChildrenApplyListOkPro): Application[] =>
  recordsIn(list, 'applyId id playerId playerName otherChildrenId otherChildrenName otherIncome');
/** the child for whom it speaks; its own id is not known */
export const suitorOf = ({ playerId, otherChildrenId, otherChildrenName }: Application): ChildRef => ({
  id: 0,
  childrenId: otherChildrenId,
  name: otherChildrenName,
  playerId,
});
