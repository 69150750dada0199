/*
 * Builds a rules dialog and fills its text with either sixteen numbered lines, made from four
 * rules repeated four times, or the first rule alone.
 */
import { prefab } from '@engine';
import { Dialog } from '@kit';

export default prefab('common/rules', () => <Dialog name="rules" kind="rules" text="" ok="知道了" />);
const RULES = [
  '每日可挑战五次，子时重置。',
  '胜者与负者互换名次，若负者名次更高，则各守其位。',
  '每旬末依名次发放俸禄，经飞鸽传书送达。',
  '阵中弟子于挑战时定格，其后调阵不改此战。',
];
export const sample = {
  text: [...RULES, ...RULES, ...RULES, ...RULES].map((rule, i) => `${i + 1}. ${rule}`).join('\n'),
};
export const short = { text: RULES[0] };
