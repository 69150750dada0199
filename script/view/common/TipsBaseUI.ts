import type { UIID } from '../../names/UIID';
import { Question, type Action } from './Question';

/** A question whose answers are 确定 and 取消. */
export class TipsBaseUI extends Question {
  onOpen(_below: UIID | 0, question?: [text: string, confirm?: Action, cancel?: Action]) {
    if (question) this.pose(...question);
  }
}
