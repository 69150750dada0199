// Each screen of the table, left open while something happens, is held against the same screen opened afresh: over midnight and
// hours of sleep, over a lost line, over a lost answer and a refusal of each of its buttons, over goods that come, and over a
// pop-up; and when answers come after the player has chosen, turned to something else, or left. One screen alone, with all that
// is false about it:
//   npx vitest run tools/truth -t UIMail$
import { UIID } from '@script/names/UIID';
import { UICF } from '@script/screens/UICF';
import { beforeAll, test } from 'vitest';
import { type Fault, faultsOf } from './cases';
import { apart, stillFalse } from './known';
import { begin } from './stage';

type Name = keyof typeof UIID;
/** up to this one they belong to the login */
const FIRST = UIID.UIHall,
  /** lines of a report for each event */
  MOST = 12;

const report = ({ after, where, what }: Fault) =>
  [`after ${after}, ${where}`, ...what.slice(0, MOST).map(line => `    ${line.slice(0, 240)}`)].join('\n');

/** every so many-th screen, so that several files share the work */
export function judgeScreens(part: number, parts: number) {
  const names = Object.keys(UICF).flatMap(id => (+id < FIRST ? [] : [UIID[+id] as Name]));
  beforeAll(begin);
  test.for(names.filter((name, i) => i % parts === part && !apart[name]))('%s', async (name, { task }) => {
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
