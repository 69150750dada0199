/*
 * Sets the clock back behind times that the game has already noted, and checks that carts, coins,
 * daily deeds and feasts do not wait for the wrong hour to come round again. The game writes to
 * temporary folders, so that it can be closed and opened again on the same state. The first test
 * corrects the clock both during a run and between two; the second copies the folder of an open
 * game to stand for a killed server.
 */
import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { AccountRoleActorLoginOkPro } from '@script/proto/account';
import { PvpBeginPvpDefendPlaceOkPro, PvpBeginPvpDefendPlacePro } from '@script/proto/pvp';
import { SystemShakeHandsPro } from '@script/proto/system';
import { afterAll, expect, it } from 'vitest';
import { stable, WAY } from './escort-road';
import { feasts, hold } from './feasts';
import { clock, coins, deedsToday, now, profile } from './frame';
import { closeGame, openGame } from './frame/game';
import { enterGame } from './testing';

const saves = mkdtempSync(tmpdir() + '/saves-'),
  killed = mkdtempSync(tmpdir() + '/killed-'),
  COINS = 10001;
afterAll(() => {
  openGame();
  for (const folder of [saves, killed]) rmSync(folder, { recursive: true });
});

function sendCart(me: ReturnType<typeof enterGame>) {
  profile(me.player).level = 20;
  me.given(COINS, 1e9);
  me.ask(PvpBeginPvpDefendPlacePro, {}, PvpBeginPvpDefendPlaceOkPro);
}
it.each([
  ['while the game runs', false],
  ['between two runs', true],
])('waits for nothing that was noted by a clock that was ahead and was put right %s', async (_, isClosed) => {
  // eight hours ahead, and over midnight
  clock.set('2024-05-02T02:00+08:00');
  openGame(saves);
  // both cases share one folder, so each plays under an account of its own
  let me = enterGame(`甲${isClosed}`);
  sendCart(me);
  hold(1, me.player.id);
  feasts();

  if (isClosed) await closeGame();
  // 7 hours and 59 minutes back, which also returns to the day before
  clock.set('2024-05-01T18:01+08:00');
  if (isClosed) {
    openGame(saves);
    me = enterGame(me.account);
  }
  // marks where the answers to the handshake begin
  const from = me.heard.length;
  me.send(SystemShakeHandsPro);
  // a player who stayed connected is first of all sent his login data anew
  if (!isClosed) expect(me.heard[from]).toBeInstanceOf(AccountRoleActorLoginOkPro);
  // an end left as it was noted would lie almost eight hours beyond a whole way
  expect(stable(me.player).cart!.end).toBeLessThanOrEqual(now() + WAY);
  expect(coins(me.player).since).toBeLessThanOrEqual(now());
  // the cart was sent under the date of 2 May and still counts among the deeds of 1 May
  expect(deedsToday(me.player).escort).toBe(1);
  clock.pass(3600);
  expect(feasts().every(({ ends }) => ends < now() + 2 * 3600)).toBe(true);
  expect(feasts().some(({ host }) => host === me.player.id)).toBe(false);
  await closeGame();
});

it('puts nothing back twice when the server is killed right after the clock was put right', async () => {
  // The first run saves under a clock two days ahead, and the second opens that save with the
  // right time, so the correction falls into the second run.
  clock.set('2024-05-12T12:00+08:00');
  openGame(saves);
  let me = enterGame('乙');
  await closeGame();
  clock.set('2024-05-10T12:00+08:00');
  openGame(saves);
  me = enterGame(me.account);
  sendCart(me);
  const { end } = stable(me.player).cart!;
  // copied before the game closes, so it holds just what had reached the disk by then
  cpSync(saves, killed, { recursive: true });
  await closeGame();
  clock.pass(5);
  openGame(killed);
  // putting the times back a second time would have moved this end
  expect(stable(enterGame(me.account).player).cart!.end).toBe(end);
  await closeGame();
});
