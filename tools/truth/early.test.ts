// On a slow line a screen is seen before the server has answered. It claims nothing then that isn't so, and stands whatever
// the player taps.
import { Button } from '@engine';
import { UIID } from '@script/names/UIID';
import { uiManager } from '@script/screens/UIManager';
import { beforeAll, expect, test } from 'vitest';
import { forget } from '../fresh';
import { toasts } from '../local';
import { argsOf, BEFORE } from './args';
import { choose, controls, tap, turners } from './choices';
import { type Name, type Named, screensOf } from './known';
import { changed } from './look';
import { begin, me, open, restore, see, stand, thrown } from './stage';

const AWAY = ['back', 'close', 'help', 'btnBaCK'],
  /** pages that are another one for each number with which they are opened */
  PAGES: Named<string[]> = {
    UIActivityMainView: ['28', '725', '39', '4105'],
    UIsevenDayCarnivalMainView: ['2'],
    UIMarchingOrderView: ['107'],
  };

/** what opens only from a page that has been told already what it shows */
const WITHIN: Named<Name> = {
  UIUnionInputBoxView: 'UIUnionMainView',
  UIUnionmodifyNameView: 'UIUnionMainView',
  UIHiredManaged: 'UIUnionMainView',
  UIExpeditionsView: 'UIWeiGuoZiView',
  UIEmbattleView: 'UIWeiGuoZiView',
  UIStopCarView: 'UIDartView',
  UIRapidMarchView: 'UIMarchingOrderView',
  UIPetTipView: 'UISummonsView',
  UIPassBeheadingProgressRewardView: 'UIPassBeheadingMainView',
};

/** what an answer changes though it was so, by a part of its path, and why */
const WAS_SO: Named<Record<string, string>> = {
  UIShuCountryLogView: { '/currencies': 'other goods are paid with while a life is lived' },
  UIofficialdomMainView: { '/guards': 'they keep watch where the player turns out to stand' },
  UIVoluntarilyView: { '/state': 'washing goes on until an answer ends it', '/stopBtn': 'the same' },
  UIChIldrenDetails: { '/bubble': 'says by asterisks that it has yet to hear of the child' },
  UIBabyNameView: { '/words/label': 'the hint of an empty field', '/ok': 'no name stands there yet' },
  UIChitchat: { '/list/content': 'others have gone on talking' },
};
const isKnown = (id: UIID, path: string) =>
  Object.keys(WAS_SO[UIID[id] as Name] ?? {}).some(part => path.includes(part));
/** who says a part of it says nothing wrong; a part of a number is another number */
const isPartOf = (early: string, late: string) => late.startsWith(early) && !/\d$/.test(early);

/** What a step shows before its answers have come, and isn't so. */
async function claimsOf(id: UIID, step: () => unknown) {
  const answer = me.waits();
  await step();
  await stand();
  const early = await see(id);
  answer();
  await stand();
  const late = await see(id);
  if (!early || !late) return [];
  return changed(early, late).flatMap(path => {
    const [was, is = '–'] = [early.get(path), late.get(path)];
    if (was === undefined || isPartOf(was, is) || isKnown(id, path)) return [];
    return `${path}: ${was}, in place of ${is}`;
  });
}
/** the same on each of its tabs, also on those that only another tab shows */
async function claimsOfTabs(id: UIID, args: unknown) {
  const claims: string[] = [],
    seen = new Set<string>();
  for (;;) {
    if (!uiManager.getUI(id)) await open(id, args);
    const node = uiManager.getUI(id)?.node,
      groups = node ? turners(node) : [];
    for (const [group, chosen] of groups) seen.add(`${group} ${chosen}`);
    const all = groups.flatMap(([group, , count]) =>
        Array.from({ length: count }, (_, i) => [group, i] as const),
      ),
      next = all.findLast(([group, place]) => !seen.has(`${group} ${place}`));
    if (!next) return claims;
    const [group, place] = next;
    seen.add(`${group} ${place}`);
    for (const claim of await claimsOf(id, () => choose(node!, group, place)))
      claims.push(`tab ${place + 1} ${claim}`);
  }
}
/** a tab to which he turns as soon as the screen is seen */
type Tab = [group: string, place: number];
async function openAt(id: UIID, args: unknown, tab?: Tab) {
  uiManager.closeAll();
  await open(id, args);
  const screen = uiManager.getUI(id)?.node;
  if (screen && tab && choose(screen, ...tab)) await stand();
  return screen;
}
async function tabsOf(id: UIID, args: unknown) {
  const screen = await openAt(id, args);
  return (screen ? turners(screen) : []).flatMap(([group, chosen, count]) =>
    Array.from({ length: count }, (_, place): Tab => [group, place]).filter(([, place]) => place !== chosen),
  );
}
/** What a screen says to whoever taps its buttons one after the other, or only this one, by their paths. */
async function wordsOf(id: UIID, args: unknown, tab?: Tab, only?: string) {
  const screen = await openAt(id, args, tab),
    words = new Map<string, string>();
  for (const [path, { node }] of screen ? controls(screen, Button) : []) {
    if (path !== (only ?? path) || AWAY.includes(node.name) || !node.valid || !node.shown) continue;
    toasts.length = 0;
    if (!tap(node)) continue;
    await see(id);
    words.set(path, toasts.join());
  }
  return words;
}
/** the same while no answer comes */
async function earlyWordsOf(...screen: Parameters<typeof wordsOf>) {
  me.hears(() => undefined);
  const words = await wordsOf(...screen);
  me.hears(frame => frame);
  return words;
}
/** Why a screen does nothing before its answers have come, though it does afterwards. */
async function excusesOf(id: UIID, args: unknown, tab: Tab | undefined, begin: () => Promise<void>) {
  const excuses: string[] = [];
  for (const [path, words] of await earlyWordsOf(id, args, tab)) {
    if (!words || isKnown(id, path)) continue;
    // what was tapped before may be why
    await begin();
    const early = (await earlyWordsOf(id, args, tab, path)).get(path);
    await begin();
    const late = (await wordsOf(id, args, tab, path)).get(path);
    if (early && late !== undefined && late !== early) excuses.push(`${path}: ${early}, in place of ${late}`);
  }
  return excuses;
}

beforeAll(begin);

const cases = screensOf()
  .filter(name => name !== 'UIHall')
  .flatMap(name => ['', ...(PAGES[name] ?? [])].map(page => [name, page] as const));

test.each(cases)('%s%s claims nothing before its answers have come, and stands taps', async (name, page) => {
  const id = UIID[name],
    from = WITHIN[name],
    begin = async () => {
      await restore(BEFORE[name], forget);
      if (from) await open(UIID[from], await argsOf(UIID[from]));
    };
  await begin();
  const args = page || (await argsOf(id)),
    claims = await claimsOf(id, () => open(id, args));
  claims.push(...(await claimsOfTabs(id, args)));
  const tabs = await tabsOf(id, args);
  for (const tab of tabs) claims.push(...(await claimsOf(id, () => openAt(id, args, tab))));
  for (const tab of [undefined, ...tabs]) claims.push(...(await excusesOf(id, args, tab, begin)));
  expect(thrown.splice(0)).toEqual([]);
  expect(claims).toEqual([]);
});
