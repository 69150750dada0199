/*
 * Checks that what players have been told survives a killed server, a damaged folder and a disk
 * that takes nothing. The first test runs the built server as a process of its own and kills it
 * under load; the others play in this process, and copy the folder to get what a kill would leave.
 * In both cases the folder is then opened again and the goods in it are counted. A folder belongs
 * to one running game at a time, so `closeGame` has to finish before another process or `openGame`
 * takes it over.
 */
import { type ChildProcess, fork } from 'node:child_process';
import {
  copyFileSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  readdirSync,
  rmSync,
  rmdirSync,
  statSync,
  truncateSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { rowsOf } from '@content/tables';
import { CCYID, RecruitProps } from '@script/names/enums/goods';
import { PlayerUseItemOkPro, PlayerUseItemPro } from '@script/proto/player';
import {
  TradeBuyItemOkPro,
  TradeBuyItemPro,
  TradeLotteryEmployeeNormalOkPro,
  TradeLotteryEmployeeNormalPro,
} from '@script/proto/trade';
import { build } from 'vite';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { root, scratch } from '../../tools/install.mjs';
import { type RemotePlayer, comeIn } from '../../tools/remote';
import { disciples } from '../disciple';
import { enterGame } from '../testing';
import { closeGame, everybody, newPlayer, openGame, playerWith } from './game';
import { clock } from './time';

let saves: string;
beforeEach(() => void (saves = mkdtempSync(tmpdir() + '/saves-')));
afterEach(() => {
  // Without a folder nothing more is saved, and what waited to be written is dropped, so no file
  // comes back into the directory while it is removed.
  openGame();
  rmSync(saves, { recursive: true });
});

const ware = rowsOf('ShopConfig').find(row => row.daily_count < 0 && !row.condition_des)!,
  POTION = 40001,
  TOKEN = RecruitProps.normal,
  /** what players do all day, and how it changes what they own */
  DEEDS: { act: (me: RemotePlayer) => Promise<{ itemId: number[] }>; changes: Record<number, number> }[] = [
    {
      act: me => {
        const { type: shopType, id: shopId, shop_item_id: itemId, shop_item_num: itemNum } = ware;
        return me.ask(TradeBuyItemPro, { shopType, shopId, itemId, itemNum, buyCount: 1 }, TradeBuyItemOkPro);
      },
      changes: { [ware.coin_item_id]: -ware.price_num, [ware.shop_item_id]: ware.shop_item_num },
    },
    {
      act: me => me.ask(PlayerUseItemPro, { playerItemId: 0, itemId: POTION, useNum: 1 }, PlayerUseItemOkPro),
      changes: { [POTION]: -1 },
    },
    {
      act: me => me.ask(TradeLotteryEmployeeNormalPro, { lotteryNum: 10 }, TradeLotteryEmployeeNormalOkPro),
      changes: { [TOKEN]: -10 },
    },
  ];

it('has lost nothing of what it told 100 busy players when the server is killed', async () => {
  const folder = scratch('killed'),
    program = folder + '/start.mjs';
  await build({ root, logLevel: 'error', build: { ssr: 'server/main.ts', outDir: folder } });
  const options = JSON.stringify({ port: 0, host: '127.0.0.1', saves, page: folder });
  writeFileSync(
    program,
    `import { serve } from './main.js';
    const { port } = await serve(${options});
    process.send(port);`,
  );

  openGame(saves);
  const players = Array.from({ length: 100 }, (_, place) => {
    const { player, account } = enterGame(`阿${place}`);
    // The stock has to outlast all three runs: 90,000 tokens are enough for 9000 draws of ten. A
    // refusal for lack of goods would end a player's loop with another message than the one
    // expected below.
    player.grant([CCYID.JADE, ware.coin_item_id, POTION, TOKEN], [1, 900_000, 9000, 90_000]);
    return { account, deed: DEEDS[place % 3]!, done: 0, found: new Set<number>(), before: [] as number[] };
  });
  // Object.keys and Object.values go through `changes` in the same order, so each number here
  // matches the change at its place further down.
  const ownedBy = ({ account, deed }: (typeof players)[number]) =>
    Object.keys(deed.changes).map(id => playerWith(account)!.owns(+id));
  for (const one of players) one.before = ownedBy(one);
  await closeGame();

  const KILLS = 3;
  for (let kill = 0; kill < KILLS; kill++) {
    const server: ChildProcess = fork(program),
      port = await new Promise<number>(open => server.once('message', open as never)),
      ended = new Promise(end => server.once('exit', end));
    // Starts empty for each server, so the kill waits until all 100 players have had an answer
    // from this very process. `done` goes on counting over all the runs.
    const busy = new Set<(typeof players)[number]>();
    const play = async (one: (typeof players)[number]) => {
      const { me } = await comeIn(port, one.account);
      for (;;) {
        for (const id of (await one.deed.act(me)).itemId) one.found.add(id);
        one.done++;
        busy.add(one);
      }
    };
    // `play` has no end of its own: each promise settles only by failing, and the set below shows
    // that all failed for the same reason.
    const games = Promise.allSettled(players.map(play));
    await expect.poll(() => busy.size).toBe(players.length);
    // The random wait makes the kill fall at different points between two writings of the files,
    // which lie about a second apart.
    await new Promise(pass => setTimeout(pass, 700 * Math.random()));
    server.kill('SIGKILL');
    await ended;
    expect(new Set((await games).map(game => game.status === 'rejected' && game.reason.message))).toEqual(
      new Set(['the connection has ended']),
    );
  }
  rmSync(folder, { recursive: true });

  openGame(saves);
  for (const one of players) {
    // Turns goods back into deeds: 90,000 tokens that have become 89,500 are -500 / -10 = 50
    // draws.
    const changes = Object.values(one.deed.changes),
      times = ownedBy(one).map((num, place) => (num - one.before[place]!) / changes[place]!);
    // what he asked for at the moment of a kill may have been done
    expect(times[0]).toBeGreaterThanOrEqual(one.done);
    // A player asks for one thing at a time, so each kill can leave at most one deed done but not
    // told.
    expect(times[0]).toBeLessThanOrEqual(one.done + KILLS);
    // Price and ware must give the same count, or a purchase was kept by half.
    expect(new Set(times).size).toBe(1);
    if (one.deed === DEEDS[2]) {
      const known = disciples(playerWith(one.account)!);
      expect([...one.found].filter(id => id >= 20000 && id < 30000 && !known[id])).toEqual([]);
    }
  }
  await closeGame();
});

const visitAgain = () => enterGame('阿青'),
  visit = () => {
    openGame(saves);
    return visitAgain();
  },
  drink = (me: ReturnType<typeof visit>) =>
    me.ask(PlayerUseItemPro, { playerItemId: 0, itemId: POTION, useNum: 1 }, PlayerUseItemOkPro);

/** the folder as a server leaves it that is killed now */
function kill() {
  const killed = saves + '/killed';
  mkdirSync(killed);
  // Copied in one go, before the timer can write the files, so the latest changes stand in the
  // journal alone. Directories are left out, `killed` itself among them.
  for (const { name } of readdirSync(saves, { withFileTypes: true }).filter(file => file.isFile()))
    copyFileSync(`${saves}/${name}`, `${killed}/${name}`);
  return killed;
}

it('knows a sect again that was founded right before a kill', async () => {
  const { player } = visit(),
    killed = kill();
  await closeGame();
  openGame(killed);
  expect(everybody().map(({ id, account, name }) => [id, account, name])).toEqual([
    [player.id, '阿青', player.name],
  ]);
  // The new player has no file yet. `redo` makes him from his journal line and notes his id, so
  // that it isn't given a second time.
  expect(newPlayer('后来者').id).toBe(player.id + 1);
});

it.each<[string, number, (file: string, journal: string, backup: string) => void]>([
  ['all that was told', 7, () => {}],
  [
    'but for the line in which it was cut off',
    8,
    (_, journal) => truncateSync(journal, statSync(journal).size - 9),
  ],
  ['but not from a file that was put back', 10, (file, _, backup) => writeFileSync(file, backup)],
  [
    'but not from one in which an older server has written since',
    3,
    file => writeFileSync(file, readFileSync(file, 'utf8').replace('"num":9', '"num":3')),
  ],
])('goes on after a kill from the journal, %s', async (_, potions, happen) => {
  let me = visit();
  me.player.grant(POTION, 10);
  await closeGame();
  const { id } = me.player,
    file = `${saves}/${id}.json`,
    backup = readFileSync(file, 'utf8');
  me = visit();
  drink(me);
  await closeGame();
  // older servers leave no mark
  const { mark, ...older } = JSON.parse(readFileSync(file, 'utf8'));
  expect(mark).toBeTruthy();
  // The file now holds 9 potions and no mark, so its mark becomes the md5 of its text. The journal
  // continues from there with 8 and 7. The file put back and the changed one have other marks, so
  // their own 10 and 3 stand.
  writeFileSync(file, JSON.stringify(older));
  me = visit();
  drink(me);
  drink(me);

  const killed = kill();
  await closeGame();
  // A proper end has written the files and thrown the journal's pages away.
  expect(readdirSync(saves).sort()).toEqual([`${id}.json`, 'killed', 'world.json']);

  happen(`${killed}/${id}.json`, `${killed}/journal-1`, backup);
  openGame(killed);
  expect(playerWith('阿青')!.owns(POTION)).toBe(potions);
  await closeGame();
});

it('says of nothing that it is done while the disk takes nothing, and goes on when it does again', async () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  let me = visit();
  me.given(POTION, 10);
  // Once the page is gone the next one is journal-1 again. Before that the name is taken by a
  // file, and the directory below couldn't be made.
  await expect.poll(() => readdirSync(saves)).not.toContain('journal-1');
  // where the next page belongs, and the new file, something else lies
  const OBSTACLES = [`${saves}/journal-1`, `${saves}/${me.player.id}.json.new`];
  for (const place of OBSTACLES) mkdirSync(place);
  expect(() => drink(me)).toThrow('没有生效');
  clock.pass(1);
  expect(() => visitAgain()).toThrow('没有生效');
  expect(me.player.owns(POTION)).toBe(10);
  // Several attempts fail, but `report` speaks only when the state changes.
  expect(log).toHaveBeenCalledOnce();

  for (const place of OBSTACLES) rmdirSync(place);
  me = visitAgain();
  drink(me);
  await closeGame();
  openGame(saves);
  // 10 less the one potion drunk after the obstacles went; the refused one left no trace.
  expect(playerWith('阿青')!.owns(POTION)).toBe(9);
  await closeGame();
});
