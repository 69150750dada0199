// Whoever goes on tapping in one place, without reading what has come there, loses nothing by it.
import { clock, Finger, HALT, type Node } from '@engine';
import { GameEvent } from '@script/events/EventConst';
import { EventMgr } from '@script/events/EventMgr';
import { CCYID } from '@script/names/enums';
import { UIID } from '@script/names/UIID';
import { Request } from '@script/network/Request';
import { canvas } from '@script/screens/canvas';
import { pass, withQuickFingers } from '@script/screens/testing';
import { uiManager } from '@script/screens/UIManager';
import { beforeAll, expect, test } from 'vitest';
import { argsOf, BEFORE } from './args';
import { choose, deeds, type Tried, turners } from './choices';
import { screensOf } from './known';
import { seen } from './look';
import { begin, me, open, restore, stand } from './stage';

/** seconds between two taps: of who is in a hurry, and of who believes that he knows what comes */
const PACES = [0.35, 0.6],
  TAPS = 9,
  FRAME = 0.05,
  /** milliseconds in which a window can be read */
  GLANCE = 950,
  /** what free buttons ask for later */
  PURSES = [CCYID.JADE, CCYID.DIAMONDS],
  /** what each page has at its head, and what tells what a good is */
  COMMON = /currencies|\(goods\)/;

type Place = [x: number, y: number];
/** what he did by one tap, and what he paid */
interface Tap {
  deeds: string[];
  paid: number[];
}
async function tapOn(place: Place, pace: number) {
  const taps: Tap[] = [],
    unread: string[] = [],
    /** screens for which he has not asked by a tap, and which are not passed through, and since when they are there */
    came = new Map<unknown, number>(),
    wanted = new Set<unknown>(),
    owner = {},
    { onDeed } = Request,
    { open } = uiManager;
  let hasNews = false,
    isIdle = true;
  uiManager.open = (id, ...told) => {
    if (Finger.tap) wanted.add(id);
    open.apply(uiManager, [id, ...told] as never);
  };
  Request.onDeed = request => {
    const { kind, button } = request;
    isIdle = false;
    // what has come of it is to be read before he does it again
    const after = hasNews ? 'again ' : '';
    if (!kind.isHarmless)
      taps.at(-1)!.deeds.push(`${after}${button?.node.path} ${kind.isStep ? kind.id : request.words}`);
  };
  EventMgr.addEventListener(
    GameEvent.UIPANEL_OPEN,
    (_, id) => {
      isIdle = false;
      if (wanted.delete(id) || uiManager.getUI(id as UIID)!.isPassing) return;
      came.set(id, clock.now());
      hasNews = true;
    },
    owner,
  );
  EventMgr.addEventListener(
    GameEvent.UIPANEL_CLOSE,
    (_, id) => {
      if (Finger.tap && clock.now() - came.get(id)! < GLANCE) unread.push(`${UIID[id as UIID]} is closed`);
      came.delete(id);
    },
    owner,
  );
  for (let count = 0; count < TAPS; count++) {
    const owned = PURSES.map(id => me.player.owns(id));
    taps.push({ deeds: [], paid: [] });
    canvas.scene!.touch('down', ...place);
    await pass(FRAME, FRAME);
    canvas.scene!.touch('up', ...place);
    await pass(pace - FRAME, 2 * FRAME);
    const tap = taps.at(-1)!;
    if (tap.deeds.length) tap.paid = PURSES.filter((id, i) => me.player.owns(id) < owned[i]!);
  }
  Request.onDeed = onDeed;
  uiManager.open = open;
  EventMgr.removeEventListenerByTarget(owner);
  return { taps, unread, isIdle };
}
/** A tap that is not meant leaves everything as it was: the next one does what it would have done. */
async function isKept(place: Place) {
  const { ifMeant } = Request,
    done: unknown[] = [];
  let isStopped = false;
  Request.ifMeant = () => {
    isStopped = !!Finger.tap;
    if (isStopped) throw HALT;
  };
  touch(place);
  Request.ifMeant = ifMeant;
  if (!isStopped) return true;
  await pass(1, 0.2);
  const { onDeed } = Request;
  Request.onDeed = request => void done.push(request);
  touch(place);
  await pass(0.2);
  Request.onDeed = onDeed;
  return done.length > 0;
}
function touch(place: Place) {
  canvas.scene!.touch('down', ...place);
  canvas.scene!.touch('up', ...place);
}
/** only what he has begun may go on, and what was free stays free */
function unreadIn([first, ...further]: Tap[]) {
  return further.flatMap(({ deeds, paid }) => [
    ...deeds.filter(deed => !first!.deeds.includes(deed)),
    ...paid.filter(id => !first!.paid.includes(id)).map(id => `he pays with ${id}`),
  ]);
}

const oneOfAKind = (paths: string[]) => [
  ...new Map(paths.toReversed().map(path => [path.replace(/\d+/g, ''), path])).values(),
];

type Tab = [group: string, place: number];
const tabsOf = (screen: Node) =>
  turners(screen).flatMap(([group, chosen, count]) =>
    Array.from({ length: count }, (_, place): Tab => [group, place]).filter(([, place]) => place !== chosen),
  );

export function tapEverywhere(part: number, parts: number) {
  beforeAll(begin);
  test.for(screensOf(part, parts))('who taps on without reading loses nothing on %s', async name => {
    const id = UIID[name],
      faults: Record<string, string[]> = {},
      tried: Tried = new Map(),
      enter = async (tab?: Tab) => {
        uiManager.closeAll();
        await open(id, await argsOf(id));
        if (tab) {
          choose(uiManager.getUI(id)!.node, ...tab);
          await stand();
        }
        return uiManager.getUI(id)?.node;
      },
      placeOf = async (path: string, tab?: Tab) => {
        const now = await enter(tab),
          button = now && [...seen(now)].find(([other]) => other === path)?.[1],
          place = button?.toScene(button.w * (0.5 - button.ax), button.h * (0.5 - button.ay));
        return place && canvas.scene!.pick(...place)?.within(button!) ? place : undefined;
      };
    await restore(BEFORE[name]);
    const first = await enter();
    if (!first) return;
    for (const tab of [undefined, ...tabsOf(first)]) {
      const screen = await enter(tab),
        paths = screen ? oneOfAKind(deeds(screen, tried)).filter(path => !COMMON.test(path)) : [];
      for (const path of paths) {
        let isDeed = false,
          isDead = false;
        for (const pace of PACES) {
          const place = isDead ? undefined : await placeOf(path, tab);
          if (!place) break;
          await pass(1, 0.2);
          await withQuickFingers(async () => {
            const { taps, unread, isIdle } = await tapOn(place, pace),
              all = [...unread, ...unreadIn(taps)];
            isDead = isIdle;
            if (all.length) faults[`${tab ?? ''} ${path}, every ${pace} s`] = all;
            if (taps.some(({ deeds }) => deeds.length)) await restore(BEFORE[name]);
            // those that a timer or an answer has sent belong to no button
            isDeed ||= taps[0]!.deeds.some(deed => !deed.startsWith('undefined'));
          });
        }
        const place = isDeed && (await placeOf(path, tab));
        if (!place) continue;
        if (!(await isKept(place))) faults[`${tab ?? ''} ${path}`] = ['what was not meant is lost'];
        await restore(BEFORE[name]);
      }
    }
    expect(faults).toEqual({});
  });
}
