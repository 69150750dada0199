/*
 * Taps rows and cells on opened screens and compares the events that come out with the expected
 * ones. Listeners add to one shared list, which each step empties as it reads it, so that a tap is
 * judged only by its own events. Rows are first awaited in their list, then tapped. The last test
 * opens two choices without a callback, so that the event alone tells the result.
 */
import { List, type Node } from '@engine';
import { beforeEach, expect, test } from 'vitest';
import { cardOf, lordWith } from '../../server/lords';
import { neighbours } from '../../server/neighbours';
import { joinGame, openScreen, tap, until } from '../../tools/local';
import { getPlayerInformation } from '../data/player/PlayerInfoVo';
import { EventMgr } from '../events/EventMgr';
import { ArchitectureID } from '../names/enums';
import { UIID } from '../names/UIID';
import { pass } from '../screens/testing';
import { uiManager } from '../screens/UIManager';
import { GameEvent } from './EventConst';
import './ModelMgr';

/**
 * Names and values lie flat in turn, which is why the expectations spread pairs such as
 * 'EMOJI_SELES', '3'.
 */
const heard: unknown[] = [],
  list = (screen: Node, name: string) => screen.find(name)!.get(List)!;

// Registered once for the whole module: inside `beforeEach` a second test would hear everything
// twice.
for (const event of [
  GameEvent.BOOK_SELECTED,
  GameEvent.SELECTED_TAIL_NAME,
  GameEvent.GENERALS_APPOINT_SELECTED,
  GameEvent.GENERALS_MARTIAL_SELECTED,
  GameEvent.EXAMINE_PLAYER_DATA,
  GameEvent.EMOJI_SELES,
  GameEvent.BATTLE_GENERALS,
])
  EventMgr.addEventListener(event, (name, value) => heard.push(name, value));
beforeEach(async () => {
  await joinGame();
});

test('others hear which row a player taps, by the events that they know', async () => {
  const tapRow = async (screen: Node, name: string, place: number) => {
    await until(() => list(screen, name).cellAt(place));
    tap(list(screen, name).cellAt(place)!);
    await pass(0.5);
    return heard.splice(0);
  };
  const shelf = await openScreen(UIID.UIBookcaseView, { qualityLevel: 1, studyNum: 0 });
  expect(await tapRow(shelf, 'bookList', 1)).toEqual(['BOOK_SELECTED', 2]);
  // it is chosen by now
  expect(await tapRow(shelf, 'bookList', 1)).toEqual([]);
  uiManager.close(UIID.UIBookcaseView);

  const office = { generalsId: 0, architectureId: ArchitectureID.Jishi, index: 0 };
  expect(await tapRow(await openScreen(UIID.UIAppointView, office), 'generalsList', 1)).toEqual([
    ...['GENERALS_APPOINT_SELECTED', 1],
    ...['GENERALS_MARTIAL_SELECTED', 1],
  ]);
  uiManager.close(UIID.UIAppointView);

  const data = getPlayerInformation(cardOf(lordWith(neighbours()[7]!.id)!))!;
  // The value is the row's place in the list, not anything from its data.
  expect(await tapRow(await openScreen(UIID.UIRoleDetails, { data }), 'list', 1)).toEqual([
    'EXAMINE_PLAYER_DATA',
    1,
  ]);
});

test('whoever opens a choice by himself hears it by its event', async () => {
  const open = openScreen as (id: UIID, told?: object) => Promise<Node>;
  // The third face has the id 3, and the event carries it as a text.
  tap((await open(UIID.UIEmoji)).find('emojis')!.children[2]!);
  const general = { index: 3, battleGeneralsData: [0, 0, 0, 0, 0] },
    picker = await open(UIID.UIDispatchGeneralView, general);
  await until(() => list(picker, 'list').count);
  tap(list(picker, 'list').cellAt(0)!, 'btn');
  // Which general stands first is left open, so any number will do as his id.
  expect(heard.splice(0)).toEqual([
    ...['EMOJI_SELES', '3'],
    ...['BATTLE_GENERALS', { index: 3, generalsId: expect.any(Number), isUnload: false }],
  ]);
});
