// The browser's way back, and Escape, lead out of every screen.
import { UIID } from '@script/names/UIID';
import { goBack } from '@script/screens/back';
import { pass } from '@script/screens/testing';
import { UICF } from '@script/screens/UICF';
import { uiManager } from '@script/screens/UIManager';
import { beforeAll, expect, test } from 'vitest';
import { argsOf, BEFORE } from './args';
import type { Name, Named } from './known';
import { begin, open, restore } from './stage';

/** where the player stays, and why */
const STAYS: Named<string> = {
  UIHall: 'he has come in',
  UILogin: 'he has come in',
  UISignDebug: 'the first page of developers',
  UICreateRole: 'a new master is asked who he is',
  UICutscenes: 'goes on by itself',
  UIAwait: 'there is no connection',
  UIPlotAlternative: 'a question of a story, which needs an answer',
  UIGuide: 'points at the only thing to tap',
  UIGuideFrame: 'leaves him what lies beneath',
};

beforeAll(begin);
// The keys of UICF are ids as text; +id makes them numbers, by which UIID gives the names.
test.for(Object.keys(UICF).map(id => UIID[+id] as Name))('the way back leads out of %s', async name => {
  const id = UIID[name];
  // The records are prepared before argsOf() reads them, so the arguments fit what the screen will
  // find.
  await restore(BEFORE[name]);
  // The hall lies beneath, so the way back has somewhere to lead; it is not opened twice when it
  // is tested itself.
  if (id !== UIID.UIHall) await open(UIID.UIHall, undefined);
  await open(id, await argsOf(id));
  // its greeting, and what has come with it
  for (let steps = 0; steps < 4 && uiManager.isOpenUI(id); steps++) {
    await pass(1.5, 0.1);
    goBack();
    await pass(0.5, 0.1);
  }
  // A reason in STAYS means the screen must still be open after four steps back; without one it
  // must be closed.
  expect(uiManager.isOpenUI(id)).toBe(!!STAYS[name]);
});
