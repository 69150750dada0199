// The player who has something of everything, and the screens that he opens.
import { rowsOf } from '@content/tables';
import { clock, events, faults } from '@engine';
import { ConfigConst } from '@script/config/GameConfig';
import { home } from '@script/data/home/HomeModel';
import { legal } from '@script/data/login/agreements';
import { UIID } from '@script/names/UIID';
import { receive, send } from '@script/network/talk';
import { AccountRoleActorLoginOkPro } from '@script/proto/account';
import { classOf } from '@script/proto/Base/ProtocolMap';
import { SystemShakeHandsPro } from '@script/proto/system';
import { pass } from '@script/screens/testing';
import { uiManager } from '@script/screens/UIManager';
import { askForTheRest } from '@script/view/home/roleLogin';
import { vi } from 'vitest';
import { everybody, seed, world } from '../../server/frame';
import { Client } from '../../server/frame/client';
import { Told } from '../../server/frame/mirror';
import { offerPack } from '../../server/timed-packs';
import { joinGame } from '../local';
import { argsOf } from './args';
import { changed, type Look, lookAt } from './look';
import { COUNTED, prepare } from './player';

/** A Sunday, the third day of the sect: most activities run, and with the night a week ends. */
const FOUNDED = '2030-01-18T12:30+08:00',
  SUNDAY = '2030-01-20';
/** days begin at midnight in UTC+8 */
const at = (time: string) => Date.parse(`${SUNDAY}T${time}+08:00`),
  /** the hour of lunch, the end of the day, and milliseconds from then until the next one has begun */
  NOON = '12:30',
  EVENING = '23:59:50',
  NIGHT = 15_000,
  NAP = 3 * 3_600_000;

/** What pop-ups tell of is asked for by the screens from which they open: these have been visited. */
const VISITED = [
  UIID.UIUnionMainView,
  UIID.UIWeiGuoZiView,
  UIID.UIShuCountryLogView,
  UIID.UIDartView,
  UIID.UIRoleDetails,
  UIID.UISummonsView,
  UIID.UIMarchingOrderView,
];

/** seconds of a frame, and frames until things are looked at again */
const FRAME = 0.25,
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
  faults.report = error => void thrown.push(String((error as Error)?.stack ?? error).slice(0, 300));
  easeServer();
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
  // it is noon for the player as well
  vi.spyOn(clock, 'zone').mockReturnValue(8 * 60);
  // he knows the way
  ConfigConst.isGuide = false;
  legal.texts = () => import('@content/agreements');
  home();
  receive(AccountRoleActorLoginOkPro, askForTheRest);
  me = await joinGame(FOUNDED, prepare);
  clock.set(at(NOON));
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
/** What the server does for each request costs more than the screens do. The same question has the same answer here, and
 *  whoever has only asked is told no news. */
function easeServer() {
  const { receive: hear } = Client.prototype,
    { news } = Told.prototype,
    informed = new WeakSet<Told>();
  let isAsked = false;
  vi.spyOn(Client.prototype, 'receive').mockImplementation(function (this: Client, frame) {
    const [, , , type, part] = frame.subarray(16);
    isAsked = classOf(`${type}_${part}`)!.isQuestion;
    seed(256 * type! + part!);
    hear.call(this, frame);
    isAsked = false;
  });
  vi.spyOn(Told.prototype, 'news').mockImplementation(function (this: Told, player) {
    if (isAsked && informed.has(this)) return [];
    informed.add(this);
    return news.call(this, player);
  });
}

/** Everything is as it was in the beginning, but for what is done before, and the player has just come. */
export async function restore(before?: () => void, forget = () => {}) {
  uiManager.closeAll();
  forget();
  const parts = JSON.parse(saved) as (typeof world.parts)[];
  [world, ...everybody()].forEach((document, i) => (document.parts = parts[i] ?? {}));
  clock.set(at(NOON));
  await reconnect();
  if (before) {
    before();
    await stand();
    await reconnect();
  }
  thrown.length = 0;
}
/** the line breaks, and the player enters again */
export async function reconnect() {
  await frozen(() => me.reconnect());
  await stand();
}
/** More of every good comes from elsewhere. */
export async function enrich() {
  await frozen(() =>
    me.given(
      COUNTED,
      COUNTED.map(() => 500),
    ),
  );
  await stand();
}
/** He has none of them any more. */
export async function impoverish() {
  const { player } = me;
  for (const id of COUNTED) player.pay(id, player.owns(id));
  await frozen(() => me.given([], []));
  await stand();
}
/** The same day comes to its end. */
export async function evening() {
  uiManager.closeAll();
  clock.set(at(EVENING));
  await beat();
}
/** Midnight passes, and the game tells that it is still there. */
export async function sleep() {
  clock.set(at(EVENING) + NIGHT);
  await beat();
}
/** The page sleeps for some hours, and the player comes back. */
export async function nap() {
  clock.set(clock.now() + NAP);
  events.emit('foreground');
  await beat();
  // what his questions have led to is news, too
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
export const frames = (count: number, seconds = FRAME) => frozen(() => pass(count * seconds, seconds));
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
    await frames(3, 2);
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
/** the function by which its button in the city opens it: several may lead to one screen */
export const functionOf = (id: UIID, args: unknown) =>
  rowsOf('FunctionConfig').find(({ ui_id, arguments: page }) => ui_id === UIID[id] && page && page === args)
    ?.id;
export async function open(id: UIID, args: unknown) {
  uiManager.open(id as UIID.UIMail, args as undefined, undefined, functionOf(id, args));
  await stand();
}
export async function close(id: UIID) {
  uiManager.close(id);
  await stand();
}
