/*
 * Plays through the disciple screens against a FakeServer and an empty scene: training, turning
 * pages, presenting newcomers, choosing whom to send, roster cards and fetter toasts. Before each
 * test the scene and server are new and three disciples are owned, one of them in the line-up.
 * Tests tap or call onSelect, let the server speak through say or tell, and then compare shown
 * texts, open windows and server.heard. Toasts and gains land in two shared arrays instead of on
 * the screen.
 */
import { assets, Label, List, skeletons } from '@engine';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import '../../../tools/tables';
import { forget } from '../../../tools/fresh';
import { bag } from '../../data/bag/BagModel';
import { ccy } from '../../data/bag/CCYModel';
import { disciples } from '../../data/disciple/DiscipleModel';
import { type DiscipleDataInfo, LockState } from '../../data/disciple/EmployeeVO';
import { tellDisciples } from '../../data/disciple/testing';
import { player } from '../../data/player/PlayerInfoModel';
import { treasures } from '../../data/treasure/TreasureModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import { FakeServer } from '../../network/FakeServer';
import {
  EmployeeDefendEmployeeOkPro,
  EmployeeUpEmployeeLevelOkPro,
  type EmployeeUpEmployeeLevelPro,
} from '../../proto/employee';
import { WeaponGetWeaponInfoOkPro } from '../../proto/weapon';
import { emptyScene, opened, pass } from '../../screens/testing';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { DiscipleItem } from './DiscipleItem';

/** of the qualities 5, 5, 4 and 3 */
const [GU, YE, QIN, PEI] = [20101, 20102, 20103, 20107] as const,
  CULTIVATION = 10004;
let server: FakeServer, scene: ReturnType<typeof emptyScene>;
/**
 * The helpers look up server and disciples when they are called, so they work on the state of the
 * running test. entryOf expects an id that is in the map.
 */
const toasts: string[] = [],
  gains: string[] = [],
  tell = (...records: Partial<DiscipleDataInfo>[]) => tellDisciples(server, ...records),
  entryOf = (id: number) => disciples().discipleMap.get(id)!;

beforeEach(() => {
  vi.spyOn(TipsMgr, 'showTips').mockImplementation(text => void toasts.push(text));
  vi.spyOn(TipsMgr, 'showDiscipleTips').mockImplementation(
    async (text, row) => void gains.push(`${row} ${text}`),
  );
  // Every animation is found, lasts 1 and has no layers, so no skeleton data is needed and the
  // timing is the same for all of them.
  vi.spyOn(skeletons, 'find').mockReturnValue({ duration: 1, layers: [] });
  forget();
  scene = emptyScene();
  server = new FakeServer();
  // The results are dropped: the calls are there so that both models exist before the server
  // speaks.
  disciples();
  treasures();
  server.say(WeaponGetWeaponInfoOkPro);
  // At this player level a disciple of level 58 has reached his limit, which the test of the
  // levels relies on.
  player().playerInfo.playerLevel = 6;
  ccy().initCCY([CULTIVATION], ['100000']);
  // GU alone stands in the line-up. YE and QIN are owned but free, and PEI is not owned until a
  // test tells of him.
  tell({ employeeId: GU, defend: 1, combat: '900' }, { employeeId: YE, combat: '50' }, { employeeId: QIN });
});
afterEach(() => {
  // Emptied in place, because the mocks keep pushing into these same arrays.
  toasts.length = gains.length = 0;
});

/**
 * Without a generalsList the view has to find the disciples to page through by itself. levelsAsked
 * casts whatever was heard, so it makes sense only while level requests are all that was sent.
 */
const open = (id: number, generalsList?: unknown[]) =>
    opened(UIID.UIDiscipleInfo, { generalsVO: entryOf(id), generalsList }),
  levelsAsked = () => server.heard.map(message => (message as EmployeeUpEmployeeLevelPro).level);
/** touches the middle of a node for some seconds */
async function hold(name: string, seconds: number, away = false) {
  // The offset from the anchor to the middle: a node 100 wide gives 0 with ax 0.5, and 50 with ax
  // 0. With away, the finger moves 300 along y before it is lifted there.
  const node = scene.root.find(name)!,
    [x, y] = node.toScene(node.w * (0.5 - node.ax), node.h * (0.5 - node.ay));
  scene.touch('down', x, y);
  await pass(seconds);
  if (away) scene.touch('move', x, y + 300);
  scene.touch('up', x, away ? y + 300 : y);
}

test('a held button raises one level after the other, as fast as they are answered', async () => {
  await open(GU);
  await hold('upBtn', 1);
  // A whole second of holding brings a single request, as none has been answered yet. Once the
  // answer is in, the next hold brings exactly one more.
  expect(levelsAsked()).toEqual([1]);
  server.say(EmployeeUpEmployeeLevelOkPro);
  await hold('upBtn', 0.5, true);
  expect(levelsAsked()).toEqual([1, 1]);
});

test('gains are told for each level, and only of the disciple who rose', async () => {
  await open(GU);
  scene.tap('upBtn');
  // News of YE while GU is on show must leave no gain. GU starts from attack 1 and hp 1, so 121
  // and 81 read as +120 and +80. The next record adds 1 attack and leaves hp alone, which gives
  // one line, again in row 0.
  tell({ employeeId: YE, attack: 500 });
  tell({ employeeId: GU, attack: 121, hp: 81, defend: 1, level: 2 });
  tell({ employeeId: GU, attack: 122, hp: 81, defend: 1, level: 3 });
  expect(gains).toEqual(['0 武力+120', '1 统率+80', '0 武力+1']);
});

test('levels end where the sect, the cultivation or the table ends', async () => {
  await open(GU);
  // Level 58 meets the limit set by the sect and 500 the end of the table. At level 2 the sole
  // obstacle is a cultivation of 1, and that case shows no toast through showTips.
  const cases: [Partial<DiscipleDataInfo>, cultivation: string, toast: string | undefined][] = [
    [{ level: 58 }, '100000', '弟子已达当前上限，提升宗门等级可继续修炼。'],
    [{ level: 500 }, '100000', '修炼等级已满!'],
    [{ level: 2 }, '1', undefined],
  ];
  for (const [record, owned, toast] of cases) {
    tell({ employeeId: GU, defend: 1, ...record });
    ccy().initCCY([CULTIVATION], [owned]);
    scene.tap('upBtn');
    // Taking the toast out leaves the array empty for the next case, so a case without one yields
    // undefined.
    expect(toasts.pop()).toBe(toast);
  }
  expect(server.heard).toEqual([]);
});

test('the page turns through those who stand together, and closes when the line-up changes', async () => {
  const view = await open(YE),
    pages = scene.root.find('listPage')!.get(List)!;
  // the other one is stronger
  expect([pages.count, pages.page]).toEqual([2, 1]);
  scene.tap('battleBtn');
  // No answer is given here: the page closes with the request itself.
  expect(server.heard).toMatchObject([{ employeeId: YE, defend: 1 }]);
  expect(view.node.parent).toBeNull();
});

test('new disciples are presented one after the other; a tap first completes an entrance', async () => {
  const closed = vi.fn(),
    shown = () => scene.root.find('generalsName')!.get(Label)!.text,
    isOpen = () => uiManager.isOpenUI(UIID.UIGetNewDisciple);
  EventMgr.addEventListener(GameEvent.SHOW_LOTTERY_AWARD, closed);
  await opened(UIID.UIGetNewDisciple, YE);
  // Asked for while YE is still on show, so PEI has to wait for his turn.
  uiManager.open(UIID.UIGetNewDisciple, PEI);
  const names = [shown()];
  // The first tap completes YE's entrance, the second brings PEI and the third completes his. Only
  // the fourth, after the loop, closes the view and raises the event, once.
  for (let taps = 0; taps < 3; taps++) {
    scene.tap('GetNewDisciple/nameVss');
    names.push(shown());
  }
  expect(names).toEqual(['叶知秋', '叶知秋', '裴昭', '裴昭']);
  expect(closed).not.toHaveBeenCalled();
  scene.tap('GetNewDisciple/nameVss');
  expect([closed.mock.calls.length, isOpen()]).toEqual([1, false]);

  // whoever has not been seen comes again, unless he is passed over
  for (const [leave, comes] of [
    [() => uiManager.closeAll(), true],
    [() => scene.tap('GetNewDisciple/skip'), false],
  ] as const) {
    await opened(UIID.UIGetNewDisciple, YE);
    uiManager.open(UIID.UIGetNewDisciple, PEI);
    leave();
    await pass(0.5);
    // The name is read only if the view is open, since its label could not be found otherwise; a
    // closed view gives false twice.
    expect([isOpen(), isOpen() && shown()]).toEqual([comes, comes && '裴昭']);
    uiManager.closeAll();
  }
});

test('who is sent is chosen among the free, the strongest first', async () => {
  // A fourth disciple who is free; his 70 puts him ahead of YE with 50.
  tell({ employeeId: PEI, combat: '70', qualityLevel: 1 });
  const chosen: unknown[] = [];
  EventMgr.addEventListener(GameEvent.CHALLENGE_SELECT_DIZI, (_name, choice) => chosen.push(choice));
  const list = async (...args: unknown[]) => {
      await opened(UIID.UIChallengeSendDiziList, args);
      return scene.root.find('discipleList')!.get(List)!;
    },
    busy = await list([QIN, 0], 2, [GU], [], undefined, [YE]);
  // QIN, named in the first argument, is not listed at all. GU has been sent and YE is assisting,
  // so both come after PEI, although GU is by far the strongest.
  expect(busy.cells.map(([, cell]) => cell.find('generalsName')!.get(Label)!.text)).toEqual([
    '裴昭',
    '叶知秋',
    '顾长风',
  ]);
  busy.onSelect!(2, busy.cellAt(2)!);
  busy.onSelect!(1, busy.cellAt(1)!);
  expect(toasts).toEqual(['武将已被派遣!', '武将正在协战中!']);
  // A free disciple is reported by the event, together with the slot 2 that the list was opened
  // for.
  busy.onSelect!(0, busy.cellAt(0)!);
  await pass(0.5);
  // With nobody taken, GU comes first. The callback given last receives the bare id in place of
  // the event, which is why chosen gains a number and no second object.
  const free = await list([], 1, [], [], undefined, [], (id: number) => chosen.push(id));
  free.onSelect!(0, free.cellAt(0)!);
  expect(chosen).toEqual([{ discipleId: PEI, idx: 2 }, GU]);
});

test('a card of the roster leads to what its disciple is ready for', async () => {
  const { data } = await assets.load('prefab/disciple/DiscipleItem'),
    card = data(),
    [owned, recruit, partly, free] = [GU, 20110, 20108, 0] as const,
    asked = vi.spyOn(uiManager, 'open').mockReturnValue();
  scene.root.add(card);
  // 30 pieces are enough to recruit the one, 5 are too few for the other. The lists are read after
  // the event below, when the pieces are in the bag.
  for (const [id, count] of [
    [recruit, 30],
    [partly, 5],
  ] as const)
    bag().refreshItems([id], [entryOf(id).config.piece_item], [count], ['']);
  EventMgr.raiseEvent(GameEvent.PLAYER_INFO_UPDATE);
  const { discipleUpList, discipleNotUpList } = disciples(),
    tap = (id: number, button = 'generalsVss') => {
      // Id 0 stands for no disciple but for a free slot of the line-up, which is found by its lock
      // state.
      const generalsVO = id
        ? entryOf(id)
        : discipleUpList.find(({ lockState }) => lockState === LockState.FreeSlot)!;
      asked.mockClear();
      card.get(DiscipleItem)!.data = { generalsVO, generalsList: discipleUpList };
      scene.tap('DiscipleItem/' + button);
      // Cleared before each tap, so this is the window of that tap, or undefined if none was
      // opened. The recruit's card opens none and sends a request instead.
      return asked.mock.calls[0]?.slice(0, 2);
    };
  expect(tap(owned)).toEqual([
    UIID.UIDiscipleInfo,
    { generalsVO: entryOf(GU), generalsList: discipleUpList },
  ]);
  expect(tap(partly)).toEqual([UIID.UINotHave, { generalsId: partly }]);
  expect(tap(free, 'battleBtn')).toEqual([
    UIID.UIDiscipleInfo,
    { generalsVO: discipleNotUpList[0], generalsList: discipleNotUpList },
  ]);
  expect(tap(recruit)).toBeUndefined();
  expect(server.heard).toMatchObject([{ ClsName: 'EmployeeAddEmployeePro', employeeId: recruit }]);
});

test('fetters that a new line-up sets off are announced in turn', async () => {
  // 999 brings no toast, and the fetters around it are still announced.
  const relations = [1, 999, 2];
  // The same relations are reported when GU joins and when he leaves. Joining alone accounts for
  // the two toasts; leaving adds none within the time waited.
  for (const defend of [1, 0]) {
    disciples().onDefendEmployee(GU, defend);
    server.say(EmployeeDefendEmployeeOkPro, { employeeId: GU, defend, relations });
  }
  // After 0.7 seconds the first toast is there by itself; the second has followed by 1.8 seconds.
  await pass(0.7);
  expect(toasts).toEqual(['成功触发"云岭双璧"羁绊']);
  await pass(1.1);
  expect(toasts).toEqual(['成功触发"云岭双璧"羁绊', '成功触发"剑阁旧事"羁绊']);
});
