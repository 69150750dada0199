// On a slow line a screen is seen before the server has answered, and the player taps whatever he sees.
import { Button } from '@engine';
import { UIID } from '@script/names/UIID';
import { UICF } from '@script/screens/UICF';
import { uiManager } from '@script/screens/UIManager';
import { beforeAll, expect, test } from 'vitest';
import { argsOf, BEFORE } from './args';
import { controls, tap } from './choices';
import { apart } from './known';
import { begin, me, open, restore, see, thrown } from './stage';

type Name = keyof typeof UIID;
/** up to this one they belong to the login */
const FIRST = UIID.UIHall,
  AWAY = ['back', 'close', 'help', 'btnBaCK'];
const names = Object.keys(UICF).flatMap(id => (+id <= FIRST ? [] : [UIID[+id] as Name]));

beforeAll(begin, 60_000);

test.each(names.filter(name => !apart[name]))('%s stands taps before its answers have come', async name => {
  const id = UIID[name];
  await restore(BEFORE[name]);
  const args = await argsOf(id);
  me.hears(() => undefined);
  await open(id, args);
  const screen = uiManager.getUI(id)?.node;
  for (const [, { node }] of screen ? controls(screen, Button) : [])
    if (!AWAY.includes(node.name) && node.valid && node.shown && tap(node)) await see(id);
  me.hears(frame => frame);
  expect(thrown.splice(0)).toEqual([]);
});
