import type { UIID } from '../../names/UIID';
import { Question, type Action } from './Question';

interface Asked {
  text: string;
  /** L confirms, R cancels */
  funcL?: Action;
  funcR?: Action;
  btnTextL: string;
  /** without it there is one answer only */
  btnTextR?: string;
}

/** A question that says on its buttons what they do. */
export class TipsBaseUI1 extends Question {
  onOpen(_below: UIID | 0, question?: Asked) {
    if (!question) return;
    this.pose(question.text, question.funcL, question.funcR);
    this.label(question.btnTextL, question.btnTextR);
  }
}
