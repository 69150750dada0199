/*
 * Checks where a jump by function id leads, with the screens, the gate and the hall replaced by
 * stubs that write each call into one shared list. Comparing that list whole pins the order of the
 * calls as well as their arguments. A table drives `leaveFor` through its branches, and a last
 * test taps the button of a jump row.
 */
import { Button, type Touch } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import jumpRow from '../../assets/resources/prefab/Common/InterfaceJumpNew';
import { ConfigManager } from '../common/ConfigManager';
import { AppConst } from '../misc/AppConst';
import { HallUIID } from '../misc/enums';
import { UIID } from '../misc/UIID';
import { leaveFor } from './DetectionOpen';
import * as gate from './gate';
import * as halls from './hall';
import { InterfaceJumpNew } from './InterfaceJumpNew';
import { uiManager } from './UIManager';

const row = (id: number, ui_id: string, args = '') => ({ id, ui_id, arguments: args, name: '', desc: '' });
const FUNCTIONS = [
  row(1, '0'),
  row(2, 'UIMarket'),
  row(3, 'UIPayPrivilegeView', '0'),
  row(4, 'UIbazaarView', '105'),
  row(5, 'Copy'),
  row(164, 'Group', '101'),
];

/** every call that leads somewhere, in order */
let ways: unknown[][];
/**
 * The stubs read both when they are called, so a case can still change them after `beforeEach` has
 * run.
 */
let isOpen: UIID[], isLocked: boolean;
beforeEach(() => {
  vi.restoreAllMocks();
  ways = [];
  isOpen = [UIID.UIHall, UIID.UITask];
  isLocked = false;
  AppConst.taskOpen = false;
  // Whichever table is asked for, these rows come back.
  vi.spyOn(ConfigManager, 'getConfig').mockReturnValue(FUNCTIONS as never);
  vi.spyOn(gate, 'interfaceWhetherCanOpen').mockImplementation(() => !isLocked);
  vi.spyOn(uiManager, 'isOpenUI').mockImplementation(id => isOpen.includes(id));
  for (const way of ['open', 'close', 'closeToUI'] as const)
    vi.spyOn(uiManager, way).mockImplementation((...args: unknown[]) => void ways.push([way, ...args]));
  vi.spyOn(halls, 'hall').mockReturnValue({
    hallUIID: HallUIID.Disciple,
    setPanelNode: (...args) => void ways.push(['tab', ...args]),
    interfaceIsCanOpenThe: () => !isLocked,
    onMoveArchitecture: building => void ways.push(['building', building]),
    onMoveScroll: () => undefined,
  });
});
/**
 * `showBuilding` turns to this tab before it moves to the building, so it stands first in both
 * building cases.
 */
const home = ['tab', HallUIID.Group, 0];

// The page number decides between screen and building: row 3 has 0 and opens its screen, row 4 has
// 105, which lies within 101 to 117, and moves the hall.
test.each<[why: string, id: number, ways: unknown[][], setting?: () => void]>([
  ['unknown', 9, []],
  ['nowhere', 1, []],
  ['a screen', 2, [['open', UIID.UIMarket, undefined, undefined, 2]]],
  ['a page of a screen', 3, [['open', UIID.UIPayPrivilegeView, { type: 0 }, undefined, 3]]],
  [
    'a page of an open screen',
    3,
    [['closeToUI', UIID.UIPayPrivilegeView, { type: 0 }]],
    () => isOpen.push(UIID.UIPayPrivilegeView),
  ],
  ['a building', 4, [home, ['building', 105]]],
  ['the palace', 164, [home, ['building', 101]]],
  ['a tab', 5, [['closeToUI', UIID.UIHall, HallUIID.Copy]]],
  ['a locked screen', 2, [], () => (isLocked = true)],
  ['a locked tab', 5, [], () => (isLocked = true)],
])('%s', (_, id, expected, setting) => {
  setting?.();
  leaveFor(id);
  expect(ways).toEqual(expected);
  ways = [];
  leaveFor(id, UIID.UITask);
  // The screen left behind closes before the gate is asked, so a locked target still records the
  // close. An unknown id or a `ui_id` of '0' returns earlier and closes nothing.
  expect(ways).toEqual(
    FUNCTIONS.some(row => row.id === id && row.ui_id !== '0') ? [['close', UIID.UITask], ...expected] : [],
  );
  // Row 164 has an argument too, but goes straight to its building without setting the flag.
  expect(AppConst.taskOpen).toBe(expected.length > 0 && [3, 4].includes(id));
});

test('a way to obtain something turns the page of the screen that the player comes from, and closes its list', () => {
  const node = jumpRow(),
    way = node.get(InterfaceJumpNew)!,
    done = vi.fn(),
    onOpen = vi.fn();
  vi.spyOn(uiManager, 'getUI').mockImplementation(id =>
    id === UIID.UIPayPrivilegeView ? ({ onOpen } as never) : undefined,
  );
  way.setCallback(done);
  for (const from of [UIID.UIPayPrivilegeView, UIID.UIRole]) {
    way.setData(3, from);
    node.find('go')!.get(Button)!.onTap!({} as Touch);
  }
  expect(onOpen.mock.calls).toEqual([[UIID.UIPayPrivilegeView, { type: 0 }]]);
  expect(ways).toEqual([['open', UIID.UIPayPrivilegeView, { type: 0 }, undefined, 3]]);
  expect(done).toHaveBeenCalledTimes(2);
});
