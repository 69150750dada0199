// Two more taps of habit, in the same place, do no harm: nobody has read yet what has come there.
import type { Node } from '@engine';
import { CCYID } from '@script/names/enums';
import { UIID } from '@script/names/UIID';
import { Request } from '@script/network/Request';
import { canvas } from '@script/screens/canvas';
import { pass, withQuickFingers } from '@script/screens/testing';
import { uiManager } from '@script/screens/UIManager';
import { beforeAll, expect, test } from 'vitest';
import { argsOf, BEFORE } from './args';
import { choose, deeds, type Tried, turners } from './choices';
import { type Named, screensOf } from './known';
import { seen } from './look';
import { begin, me, open, restore, stand } from './stage';

/** seconds between two taps: of who is in a hurry, and of who believes that he knows what comes */
const PACES = [0.3, 0.55],
  /** design pixels by which the thumb wanders to and fro */
  WANDERS = 25,
  FRAME = 0.05,
  /** what free buttons ask for later */
  PURSES = [CCYID.JADE],
  /** what each page has at its head, and what tells what a good is */
  COMMON = /currencies|\(goods\)/,
  /** nobody regrets to have taken what waits for him, or given what costs nothing, or what he can set back */
  HARMLESS = /Receive|FriendSendGift|CommitTask|Sign|Note|RewardTopList|Follow|AuditSetting|AutoChallenge/;

type Place = [x: number, y: number];
/** what he did by one tap, and what he paid */
interface Tap {
  deeds: string[];
  paid: number[];
}
async function tapOn([x, y]: Place, pace: number) {
  const taps: Tap[] = [],
    { onDeed } = Request;
  Request.onDeed = ({ kind, button, words }) => {
    if (button && !HARMLESS.test((kind as { name?: string }).name!))
      taps.at(-1)!.deeds.push(`${button.node.path} ${kind.isStep ? kind.id : words}`);
  };
  for (const off of [0, WANDERS, -WANDERS]) {
    const owned = PURSES.map(id => me.player.owns(id));
    taps.push({ deeds: [], paid: [] });
    canvas.scene!.touch('down', x + off, y);
    await pass(FRAME, FRAME);
    canvas.scene!.touch('up', x + off, y);
    await pass(pace - FRAME, 2 * FRAME);
    const tap = taps.at(-1)!;
    if (tap.deeds.length) tap.paid = PURSES.filter((id, i) => me.player.owns(id) < owned[i]!);
  }
  Request.onDeed = onDeed;
  return taps;
}
/** only what he has begun may go on, and what was free stays free */
const unreadIn = ([first, ...further]: Tap[]) =>
  further.flatMap(({ deeds, paid }) => [
    ...deeds.filter(deed => !first!.deeds.includes(deed)),
    ...paid.filter(id => !first!.paid.includes(id)).map(id => `he pays with ${id}`),
  ]);

/** what a tap of habit may do, and why */
const allowed: Named<Record<string, string>> = {};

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
        // as players have it
        await open(UIID.UIHall, undefined);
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
      for (const path of paths)
        for (const pace of PACES) {
          const place = await placeOf(path, tab);
          if (!place) break;
          await pass(0.5, 0.1);
          await withQuickFingers(async () => {
            const taps = await tapOn(place, pace),
              unread = unreadIn(taps).filter(
                deed => !Object.keys(allowed[name] ?? {}).some(it => deed.includes(it)),
              );
            if (unread.length) faults[`${tab ?? ''} ${path}, every ${pace} s`] = unread;
            if (taps.some(({ deeds }) => deeds.length)) await restore(BEFORE[name]);
          });
        }
    }
    expect(faults).toEqual({});
  });
}
