// What the game says in words that its operators keep: rows of StringConfig, with gaps for values.
import { ConfigHelper } from '../config/ConfigHelper';
import type { Phrase } from '../names/enums';
import { UIID } from '../names/UIID';
import { replaceStrBySign } from '../utils/format';
import { TipsMgr } from './TipsMgr';
import { uiManager } from './UIManager';

/** a row's text; empty if there is none */
export const phrase = (row: Phrase, ...values: unknown[]) =>
  replaceStrBySign(ConfigHelper.getstringConfig(row)?.text ?? '', values);

/** a toast */
export const tell = (row: Phrase, ...values: unknown[]) => TipsMgr.showTips(phrase(row, ...values));

/** A question, whose row also names its two buttons. */
export function ask(row: Phrase, answers: { left?: () => void; right?: () => void }) {
  const { text, lbyes, lbno } = ConfigHelper.getstringConfig(row)!;
  uiManager.open(UIID.UITipsBase, {
    text,
    btnTextL: lbyes,
    btnTextR: lbno,
    funcL: answers.left,
    funcR: answers.right,
  });
}
