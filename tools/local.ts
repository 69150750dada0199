// For tests: the game's screens with the real local server behind them.
//   const me = await joinGame(),
//     hub = await openScreen(UIID.UIbazaarView, { type: 2 });
//   tap(hub, 'buyBtn');
//   await pass(0.1);
//   expect([me.player.owns(70001), textOf(hub, 'limitText')]).toEqual([10, '每日上限：0/1']);
import { clock, Label, type Node, RichText, skeletons } from '@engine';
import { ConfigConst } from '@script/config/GameConfig';
import { home } from '@script/data/home/HomeModel';
import { player as record } from '@script/data/player/PlayerInfoModel';
import { hearSharedPushes } from '@script/data/SharedPushes';
import { UIID } from '@script/names/UIID';
import { NetMgr } from '@script/network/NetMgr';
import { NetProtocolHelper } from '@script/network/NetProtocolHelper';
import { receive, send } from '@script/network/talk';
import { AccountLoginPro, AccountRoleActorLoginOkPro } from '@script/proto/account';
import { canvas } from '@script/screens/canvas';
import { emptyScene, pass } from '@script/screens/testing';
import { TipsMgr } from '@script/screens/TipsMgr';
import type { ArgsOf } from '@script/screens/UICF';
import { type Told, uiManager } from '@script/screens/UIManager';
import { NetTips } from '@script/view/common/NetTips';
import { seedModels } from '@script/view/home/roleLogin';
import { vi } from 'vitest';
import { type Player, clock as serverClock, profile } from '../server/frame';
import { Client } from '../server/frame/client';
import { openGame } from '../server/frame/game';
import type { Column } from '../server/frame/goods';
import { openSession } from '../server/sessions';
import { forget } from './fresh';
import { enterGame } from './visitor';
import './tables';

hearSharedPushes();
receive(AccountRoleActorLoginOkPro, seedModels);
/** what the game has told the player since he entered */
export const toasts: string[] = [];
/** in seconds of game time */
const PATIENCE = 10;

/** The first player of a new world enters an empty scene, at a moment such as '2030-05-12T12:00+08:00' if it matters, and
 *  with the record that he is given. Answers come a moment after their requests, as they do over a line. */
export async function joinGame(
  moment: string | number = '2030-04-24T10:00+08:00',
  prepare?: (player: Player) => void,
) {
  clock.set(moment);
  serverClock.follow(() => clock.now());
  openGame();
  vi.spyOn(TipsMgr, 'showTips').mockImplementation(text => void toasts.push(text));
  vi.spyOn(skeletons, 'find').mockReturnValue({ duration: 1, layers: [] });
  // a rumour may run across the screen at any time, and take a tap
  vi.spyOn(TipsMgr, 'showRollingTips').mockReturnValue();
  // as the management service has it
  Object.assign(ConfigConst, { pay: true, isFree: true });
  const visitor = enterGame(),
    { player, account } = visitor;
  visitor.leave();
  prepare?.(player);
  let line = await load(account, player);
  toasts.length = 0;
  return {
    player,
    /** he loads the page anew */
    async reload() {
      line.end();
      line = await load(account, player);
    },
    /** Decides what arrives of what the server says. With nothing the line has broken, and nobody knows yet: requests
     *  still reach the server. */
    hears(filter: Filter) {
      line.filter = filter;
    },
    /** What the server says is on its way until the function that this returns is called. */
    waits() {
      const { deliver } = line,
        frames: Uint8Array[] = [];
      line.deliver = frame => void frames.push(frame);
      return () => {
        line.deliver = deliver;
        frames.forEach(deliver);
      };
    },
    /** the game sees that the line has broken, and after a moment the player enters again */
    async reconnect() {
      line.end();
      await pass(0.1);
      line = connect(account, player);
    },
    /** he has had that level for a while */
    rise(level: number) {
      profile(player).level = record().playerInfo.playerLevel = level;
      home().JudgeFunctionIsOpen();
    },
    /** gives him goods, as some other feature would */
    async given(ids: Column, nums: Column) {
      player.grant(ids, nums);
      line.client.inform();
      await pass(0.1);
    },
    /** makes him own so much of a good */
    async own(id: number, num: number) {
      const more = num - player.owns(id);
      if (more < 0) player.pay(id, -more);
      await this.given(id, Math.max(0, more));
    },
  };
}

/** the empty scene of a page that has just been loaded, with the player's record */
async function load(account: string, player: Player) {
  emptyScene();
  forget();
  const line = connect(account, player);
  await pass(0.5);
  return line;
}

type Filter = (frame: Uint8Array) => Uint8Array | undefined;
/** a connection to the server, on which the player enters the game */
function connect(account: string, player: Player) {
  const protocol = new NetProtocolHelper(new NetTips()),
    client = new Client({
      send(frame) {
        const heard = line.filter(frame);
        if (heard) line.deliver(heard);
      },
      close: reason => console.error(`the server has closed the line: ${reason}`),
    }),
    line = {
      client,
      isOpen: true,
      filter: (frame => frame) as Filter,
      deliver: (frame: Uint8Array) =>
        void setImmediate(() => line.isOpen && protocol.decodeProto(frame as Uint8Array<ArrayBuffer>)),
      end() {
        line.isOpen = false;
        client.leave();
        NetMgr.setNetNode({ connect() {}, close() {}, send: () => -1 });
      },
    };
  NetMgr.setNetNode({
    connect() {},
    close() {},
    send(main, sub) {
      const frame = protocol.encodeProto(`${main}_${sub}`);
      if (frame) client.receive(frame);
      return frame ? 1 : -1;
    },
  });
  const login = Object.assign(new AccountLoginPro(), { uuid: account, token: openSession(account) });
  send(AccountLoginPro, login);
  record().playerInfo.playerId = player.id;
  record().sendRoleActorLogin();
  return line;
}

/** opens a screen, and waits until it stands still */
export function openScreen<Id extends UIID>(uiId: Id, ...told: Told<ArgsOf<Id>>) {
  uiManager.open(uiId, ...told);
  return screenOf(uiId);
}
/** waits for a screen that opens by itself, until it stands still */
export async function screenOf(uiId: UIID) {
  const screen = await until(() => uiManager.getUI(uiId)?.node, `the screen ${UIID[uiId]}`);
  await pass(0.2);
  return screen;
}
/** Waits for something that is still on its way. It gives up by the game's time, which no busy machine uses up. */
export async function until<Found>(
  find: () => Found | undefined | null | false | 0,
  what = String(find).replace(/__\w+__\./g, ''),
) {
  for (let left = PATIENCE; left > 0; left -= 0.05) {
    const found = find();
    if (found) return found;
    await pass(0.05);
  }
  throw new Error(`for ${PATIENCE} seconds nothing has come of ${what}`);
}
/** what is tapped may be covered: then something else gets the tap, as on a real screen */
export function tap(node: Node, name?: string) {
  const place = (name ? node.find(name)! : node).toScene(0, 0);
  canvas.scene!.touch('down', ...place);
  canvas.scene!.touch('up', ...place);
}
export function textOf(node: Node, name: string) {
  const part = node.find(name)!,
    text = part.get(Label) ?? part.get(RichText) ?? part.below(Label) ?? part.below(RichText)!;
  return text.text.replace(/<[^>]*>/g, '');
}
