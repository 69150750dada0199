// Each screen of the table, left open while something happens, is held against the same screen opened afresh: over midnight and
// hours of sleep, over a lost line, over a lost answer and a refusal of each of its buttons, over goods that come, and over a
// pop-up; and when answers come after the player has chosen, turned to something else, or left. One screen alone, with all that
// is false about it:
//   npx vitest run tools/truth -t UIMail$
import { UIID } from '@script/names/UIID';
import { beforeAll, test } from 'vitest';
import { type Fault, faultsOf } from './cases';
import { screensOf, stillFalse } from './known';
import { begin } from './stage';

/** lines of a report for each event */
const MOST = 12;

const report = ({ after, where, what }: Fault) =>
  [`after ${after}, ${where}`, ...what.slice(0, MOST).map(line => `    ${line.slice(0, 240)}`)].join('\n');

export function judgeScreens(part: number, parts: number) {
  beforeAll(begin);
  test.for(screensOf(part, parts))('%s', async (name, { task }) => {
    const faults = await faultsOf(UIID[name]),
      isAlone = task.file.tasks.filter(({ mode }) => mode === 'run').length < 5,
      known = isAlone ? [] : (stillFalse[name] ?? []),
      told = faults.filter(({ after }) => !known.includes(after));
    if (told.length)
      throw new Error(
        `${name} is not what it would be if it were opened afresh\n${told.map(report).join('\n')}`,
      );
  });
}
