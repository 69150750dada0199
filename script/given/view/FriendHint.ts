/*
 * Hands a hint and its optional callback on to the inherited question; opened without arguments,
 * it poses nothing.
 */
import type { UIID } from '../../names/UIID';
import { Question, type Action } from '../../view/common/Question';

/** Asks something about a friend. */
export class FriendHint extends Question {
  onOpen(_below: UIID | 0, question?: { hint: string; callback?: Action }) {
    if (question) this.pose(question.hint, question.callback);
  }
}
