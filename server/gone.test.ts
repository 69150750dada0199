import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { afterAll, expect, it, vi } from 'vitest';
import { run } from '../tools/lab/server';
import { hold } from './feasts';
import { closeGame, openGame } from './frame/game';
import { circle } from './friends';
import { holdersOf, overtake } from './ladder';
import { noteRaid } from './mine-news';
import { moveIn, placesOf } from './mine-places';
import { REQUESTS, enterGame } from './testing';
import { foundUnion, join, leaderOf, unionOf } from './unions';

const saves = mkdtempSync(tmpdir() + '/saves-');
afterAll(() => {
  openGame();
  rmSync(saves, { recursive: true });
});

it('leaves out whose file is gone or spoilt, and gives nobody his id', async () => {
  openGame(saves);
  const me = enterGame('留下的'),
    leader = enterGame('坏了的').player,
    newest = enterGame('没了的').player;
  run(`boost(player('留下的'))`);
  const union = foundUnion({ name: '同舟盟', sign: '舟', icon: 1 }, leader.id);
  for (const { id } of [me.player, newest]) join(union, id);
  for (const [place, { id }] of [leader, newest].entries()) {
    circle(me.player).friends.push(id);
    overtake(id, holdersOf(5)[place]!);
    moveIn(placesOf(1)[place]!, id, []);
    noteRaid(me.player.id, { by: id, place: placesOf(1)[place]!, loot: 1, isLost: true, time: 0 });
    hold(1, id);
  }
  await closeGame();
  writeFileSync(`${saves}/${leader.id}.json`, '{"acc');
  rmSync(`${saves}/${newest.id}.json`);

  const log = vi.spyOn(console, 'error').mockReturnValue();
  openGame(saves);
  expect(log).toHaveBeenCalledOnce();
  const again = enterGame('留下的');
  for (const Request of REQUESTS.filter(({ name }) => /Get|Refresh/.test(name)))
    again.send(Request as never, { stage: 5, channel: 2, areaId: 1, pageId: 1 } as never);
  expect(log.mock.calls.slice(1)).toEqual([]);
  expect(leaderOf(unionOf(me.player.id)!)).toBe(me.player.id);
  expect(enterGame('新来的').player.id).toBe(newest.id + 1);
  await closeGame();
});
