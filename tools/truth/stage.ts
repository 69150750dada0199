// The player who has something of everything, and the screens that he opens.
import { rowsOf } from '@content/tables';
import { clock, faults, skeletons } from '@engine';
import { home } from '@script/data/home/HomeModel';
import { legal } from '@script/data/login/agreements';
import { UIID } from '@script/names/UIID';
import { receive, send } from '@script/network/talk';
import { AccountRoleActorLoginOkPro } from '@script/proto/account';
import { SystemShakeHandsPro } from '@script/proto/system';
import { pass } from '@script/screens/testing';
import { uiManager } from '@script/screens/UIManager';
import { askForTheRest } from '@script/view/home/roleLogin';
import { vi } from 'vitest';
import { everybody, now, seed, world } from '../../server/frame';
import { Client } from '../../server/frame/client';
import { Told } from '../../server/frame/mirror';
import { offerPack } from '../../server/timed-packs';
import { joinGame } from '../local';
import { argsOf } from './args';
import { changed, type Look, lookAt } from './look';
import { prepare } from './player';

/** A Sunday, the third day of the sect, at the hour of lunch: most activities run, and with the night a week ends. */
const FOUNDED = '2030-01-18T12:30+08:00',
  NOON = Date.parse('2030-01-20T12:30+08:00'),
  EVENING = Date.parse('2030-01-20T23:59:50+08:00'),
  MORNING = Date.parse('2030-01-21T00:00:05+08:00');

/** What pop-ups tell of is asked for by the screens from which they open: these have been visited. */
const VISITED = [
  UIID.UIUnionMainView,
  UIID.UIWeiGuoZiView,
  UIID.UIShuCountryLogView,
  UIID.UIDartView,
  UIID.UIRoleDetails,
  UIID.UIMarchingOrderView,
];

/** seconds of a frame, and frames until things are looked at again */
const FRAME = 0.2,
  FRAMES = 3,
  /** what still moves after so many looks moves for good */
  LOOKS = 12;

type Me = Awaited<ReturnType<typeof joinGame>>;
export let me: Me;
let saved = '';
/** what was thrown since the last look */
export const thrown: string[] = [];

export async function begin() {
  for (const channel of ['log', 'warn', 'error', 'debug'] as const)
    vi.spyOn(console, channel).mockReturnValue();
  vi.spyOn(skeletons, 'find').mockReturnValue({ duration: 1, layers: [] });
  faults.report = error => void thrown.push(String((error as Error)?.stack ?? error).slice(0, 300));
  spareNews();
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
  // the city lies below
  vi.spyOn(uiManager, 'getUIlength').mockImplementation(() => 1 + uiManager.openScreens.length);
  const { receive: hear } = Client.prototype;
  // the same question has the same answer
  vi.spyOn(Client.prototype, 'receive').mockImplementation(function (this: Client, frame) {
    seed(256 * frame[19]! + frame[20]!);
    hear.call(this, frame);
  });
  legal.texts = () => import('@content/agreements');
  home();
  receive(AccountRoleActorLoginOkPro, askForTheRest);
  me = await joinGame(FOUNDED, prepare);
  clock.set(NOON);
  // a pack is sold to him since this noon
  offerPack(me.player, 1101);
  await stand();
  for (const id of VISITED) {
    await open(id, await argsOf(id));
    uiManager.closeAll();
  }
  thrown.length = 0;
  saved = state();
}
const state = () => JSON.stringify([world, ...everybody()].map(({ parts }) => parts));
/** The server looks for news with each request. Here the clocks stand still, and where nothing has changed there are none. */
function spareNews() {
  const { news } = Told.prototype,
    known = new WeakMap<Told, string>();
  vi.spyOn(Told.prototype, 'news').mockImplementation(function (this: Told, player) {
    const before = now() + state();
    if (known.get(this) === before) return [];
    const frames = news.call(this, player);
    known.set(this, now() + state());
    return frames;
  });
}

/** Everything is as it was in the beginning, and the player has just come. */
export async function restore() {
  uiManager.closeAll();
  const parts = JSON.parse(saved) as (typeof world.parts)[];
  [world, ...everybody()].forEach((document, i) => (document.parts = parts[i] ?? {}));
  clock.set(NOON);
  await reconnect();
  thrown.length = 0;
}
/** the line breaks, and the player enters again */
export async function reconnect() {
  await frozen(() => me.reconnect());
  await stand();
}
/** the end of the same day */
export async function evening() {
  uiManager.closeAll();
  clock.set(EVENING);
  await beat();
}
/** Midnight passes, and the game tells that it is still there. */
export async function sleep() {
  clock.set(MORNING);
  await beat();
}
async function beat() {
  send(SystemShakeHandsPro, { code: 0 });
  await stand();
}

/** frames go by, and the clocks stand still */
async function frozen(work: () => Promise<void>) {
  const step = vi.spyOn(clock, 'step').mockImplementation(() => void clock.frame++);
  await work();
  step.mockRestore();
}
const frames = (count: number, seconds = FRAME) => frozen(() => pass(count * seconds, seconds));
/** Lets everything arrive. */
export async function stand() {
  let before = '';
  for (let looks = 0; looks < LOOKS; looks++) {
    await frames(FRAMES);
    const top = uiManager.getTopUI()?.node,
      now = top ? JSON.stringify([...lookAt(top)]) : '';
    if (now === before) break;
    before = now;
  }
}
/** what changes by itself on the screen in front: a purse that fills, pictures that take turns */
export async function restless() {
  const { node } = uiManager.getTopUI()!,
    paths = new Set<string>();
  let before = lookAt(node);
  for (let looks = 0; looks < 4; looks++) {
    await frames(3, 0.7);
    const now = lookAt(node);
    for (const path of changed(before, now)) paths.add(path);
    before = now;
  }
  return paths;
}

/** what stands on the screen, without whatever has opened above it; nothing if it has closed */
export async function see(id: UIID): Promise<Look | undefined> {
  for (let tries = 0; tries < 9 && uiManager.isOpenUI(id) && !uiManager.isTopUI(id); tries++) {
    uiManager.close();
    await stand();
  }
  const view = uiManager.getUI(id);
  return view?.node.shown && !view.isLeaving ? lookAt(view.node) : undefined;
}
export async function open(id: UIID, args: unknown) {
  // as its button in the city does it: several may lead to one screen
  const button = rowsOf('FunctionConfig').find(
    ({ ui_id, arguments: page }) => ui_id === UIID[id] && page && page === args,
  );
  uiManager.open(id as UIID.UIMail, args as undefined, undefined, button?.id);
  await stand();
}
export async function close(id: UIID) {
  uiManager.close(id);
  await stand();
}
