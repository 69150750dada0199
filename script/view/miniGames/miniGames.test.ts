// Affairs that are played, with the real server behind them.
import { type Node } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { affairs } from '../../../server/affairs';
import { joinGame, openScreen, screenOf, tap, textOf, until } from '../../../tools/local';
import { UIID } from '../../names/UIID';
import { canvas } from '../../screens/canvas';
import { pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';
import { openAffair } from './games';

const BEAST = 601,
  MAP = 602,
  TOKEN = 70001;
/**
 * Counted after the player is set up, so that won() gives only what the game brought.
 */
let me: Awaited<ReturnType<typeof joinGame>>, tokens: number;
beforeEach(async () => {
  me = await joinGame();
  me.rise(5);
  tokens = me.player.owns(TOKEN);
  affairs(me.player).waiting = [BEAST, MAP].map(id => ({ id, ends: 0 }));
});
/**
 * Goes the player's own way, through the introduction and its button, to the screen of the game.
 */
async function enter(affair: number, game: UIID) {
  openAffair(affair);
  tap(await screenOf(UIID.UISmallGameEntrance), 'enter');
  return screenOf(game);
}
const won = () => me.player.owns(TOKEN) - tokens,
  drag = (from: Node, to: Node) => {
    // The end is fixed before the finger goes down, so move and up hit the same point even if the
    // touch shifts a node.
    const { scene } = canvas,
      end = to.toScene(0, 0);
    scene!.touch('down', ...from.toScene(0, 0));
    scene!.touch('move', ...end);
    scene!.touch('up', ...end);
  },
  pieces = (slots: Node[]) => slots.map(({ children }) => children[0]!.name).join('');

test('the pieces of an old map change places until it is whole', async () => {
  // every piece is shuffled to the first slot
  const chance = vi.spyOn(Math, 'random').mockReturnValue(0),
    board = await enter(MAP, UIID.UIJigsawPuzzle),
    slots = board.find('node_picture')!.children;
  chance.mockRestore();
  expect(pieces(slots)).toBe('612345');
  // Before node_restore is tapped a drag changes nothing.
  drag(slots[0]!, slots[5]!);
  expect(pieces(slots)).toBe('612345');
  tap(board, 'node_restore');
  // A piece dropped outside the slots goes back to its own.
  drag(slots[0]!, board.find('lk_canld')!);
  expect(pieces(slots)).toBe('612345');
  // The 6 moves one slot on with each drag: 612345, 162345, 126345 and so on, so five drags are
  // enough.
  for (let place = 0; place < 5; place++)
    drag(
      slots.find(({ children }) => children[0]!.name === `${place + 1}`)!,
      slots[place]!,
    );
  expect(pieces(slots)).toBe('123456');
  const result = await screenOf(UIID.UIMiniGamesResult);
  expect([textOf(result, 'lab_remark'), won()]).toEqual(['古图合拢，一道微光指向远山。', 3]);
  expect(uiManager.isOpenUI(UIID.UIJigsawPuzzle)).toBe(false);
});

test('a game that is not won in time brings nothing, even if there was nothing to do', async () => {
  // The pieces are looked up before the first is moved, because a slot may stand empty midway and
  // has no first child to name then.
  const board = await enter(MAP, UIID.UIJigsawPuzzle),
    slots = board.find('node_picture')!.children,
    whole = slots.map(
      (_, place) => slots.find(({ children }) => children[0]!.name === `${place + 1}`)!.children[0]!,
    );
  // The picture is made whole without a drag, and the game still ends as not won.
  whole.forEach((piece, place) => slots[place]!.add(piece));
  tap(board, 'node_restore');
  // no time runs out while the line is down
  await openScreen(UIID.UIAwait);
  // The time allowed is more than 14 seconds and less than 17. These 17 would end the game if they
  // counted; after them, 14 more leave it open and the last 3 end it.
  await pass(17);
  uiManager.close(UIID.UIAwait);
  await pass(14);
  expect(uiManager.isTopUI(UIID.UIJigsawPuzzle)).toBe(true);
  await pass(3);
  const result = await screenOf(UIID.UIMiniGamesResult);
  expect([textOf(result, 'lab_remark'), won()]).toEqual(['还差几块，改日再拼吧。', 0]);
});

test('an end of which nobody hears leaves no dead game behind', async () => {
  const play = async () => {
    tap(await enter(MAP, UIID.UIJigsawPuzzle), 'node_restore');
    await pass(17);
  };
  // From here on the end of the game brings no result, so the puzzle still stands open after its
  // time, until the reconnect closes it.
  me.hears(() => undefined);
  await play();
  expect(uiManager.isOpenUI(UIID.UIJigsawPuzzle)).toBe(true);
  await me.reconnect();
  expect(uiManager.isOpenUI(UIID.UIJigsawPuzzle)).toBe(false);
  // settled by now: the server refuses
  await play();
  await until(() => !uiManager.isOpenUI(UIID.UIJigsawPuzzle));
});

test('the great fish follows the finger, and evolves when it has swallowed the small ones', async () => {
  // they begin in a corner, far from the great fish
  const chance = vi.spyOn(Math, 'random').mockReturnValue(0.1),
    sea = await enter(BEAST, UIID.UIEvolutionarySpiritBeast),
    roc = sea.find('node_roc')!,
    shoal = () => sea.find('shoal')!.children.filter(({ active }) => active);
  chance.mockRestore();
  await pass(1.2);
  expect(shoal()).toHaveLength(10);
  // Puts the whole shoal straight below the great fish, on the way it is about to be sent.
  for (const fish of shoal()) Object.assign(fish, { x: 0, y: -500 });
  drag(sea.find('node_hint')!.parent!, sea.find('bottom')!);
  await pass(1);
  // At 200 pixels a second it could be at -200 by now; -150 leaves room for a late start. x stays
  // 0 because the target lies straight below.
  expect([roc.x, roc.y < -150]).toEqual([0, true]);
  await until(() => !shoal().length);
  const result = await screenOf(UIID.UIMiniGamesResult);
  expect([textOf(result, 'lab_remark').slice(0, 4), won()]).toEqual(['大鲲翻身', 3]);
});
