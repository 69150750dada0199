/*
 * Checks that a game opens and goes on when its saves no longer fit. Each test fills a temporary
 * folder through a running game, closes it so that the files are written, and opens the same
 * folder again, with files damaged in between or with ids in them that no table has. Then a player
 * enters and asks everything that only reads, and console.error is watched, because trouble shows
 * itself there.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { afterAll, expect, it, vi } from 'vitest';
import { run } from '../tools/lab/server';
import { adventures } from './adventures';
import { beauties } from './beauty';
import { city } from './building';
import { disciples } from './disciple';
import { hold } from './feasts';
import { attempt } from './frame/document';
import { closeGame, openGame } from './frame/game';
import { circle } from './friends';
import { holdersOf, overtake } from './ladder';
import { noteRaid } from './mine-news';
import { moveIn, placesOf } from './mine-places';
import { untrained, mounts } from './mounts';
import { REQUESTS, type Visitor, enterGame } from './testing';
import { pristine, treasures } from './treasure';
import { foundUnion, join, leaderOf, unionOf } from './unions';

/**
 * push returns the new length, so the index less one is the folder just added: 1 for the first,
 * which is folders[0].
 */
const folders: string[] = [],
  newFolder = () => folders[folders.push(mkdtempSync(tmpdir() + '/saves-')) - 1]!;
afterAll(() => {
  openGame();
  for (const folder of folders) rmSync(folder, { recursive: true });
});
/** asks all that changes nothing */
function lookAround(me: Visitor) {
  // One message has to serve for every request, so it carries the fields of several kinds at once,
  // and the casts silence the types.
  for (const Request of REQUESTS.filter(({ name }) => /Get|Refresh/.test(name)))
    me.send(Request as never, { stage: 5, channel: 2, areaId: 1, pageId: 1 } as never);
}

it('leaves out whose file is gone or spoilt, and gives nobody his id', async () => {
  const saves = newFolder();
  openGame(saves);
  const me = enterGame('留下的'),
    leader = enterGame('坏了的').player,
    newest = enterGame('没了的').player;
  run(`boost(player('留下的'))`);
  const union = foundUnion({ name: '同舟盟', sign: '舟', icon: 1 }, leader.id);
  for (const { id } of [me.player, newest]) join(union, id);
  // Both who are about to vanish are entered wherever others refer to players. The holders are
  // read anew in each round, so the first gets rank 1 of the post and the second rank 2 right
  // behind him.
  for (const [place, { id }] of [leader, newest].entries()) {
    circle(me.player).friends.push(id);
    overtake(id, holdersOf(5)[place]!);
    moveIn(placesOf(1)[place]!, id, []);
    noteRaid(me.player.id, { by: id, place: placesOf(1)[place]!, loot: 1, isLost: true, time: 0 });
    hold(1, id);
  }
  await closeGame();
  // JSON that breaks off in the middle of a key cannot be parsed.
  writeFileSync(`${saves}/${leader.id}.json`, '{"acc');
  rmSync(`${saves}/${newest.id}.json`);

  const log = vi.spyOn(console, 'error').mockReturnValue();
  openGame(saves);
  expect(log).toHaveBeenCalledOnce();
  const again = enterGame('留下的');
  lookAround(again);
  // The first message came from opening; any further one would come from a reference to those who
  // are gone.
  expect(log.mock.calls.slice(1)).toEqual([]);
  expect(leaderOf(unionOf(me.player.id)!)).toBe(me.player.id);
  // The newest had the highest id. It stays used up although his file is gone, or old references
  // to him would point to the newcomer.
  expect(enterGame('新来的').player.id).toBe(newest.id + 1);
  await closeGame();
});

it('lets sleep what no table knows any more, and what refers to it forgets it', async () => {
  const saves = newFolder(),
    UNKNOWN = 29_998,
    WORN = 900;
  openGame(saves);
  const { player } = enterGame('老玩家');
  run(`boost(player('老玩家'))`);
  const [founder] = Object.values(disciples(player));
  attempt(() => {
    disciples(player)[UNKNOWN] = { ...founder! };
    city(player)[102]!.seats = [UNKNOWN];
    // Copied after the seats were set, so the unknown building seats the unknown disciple as well.
    city(player)[UNKNOWN] = { ...city(player)[102]! };
    treasures(player).owned[WORN] = { ...pristine(60001), kind: UNKNOWN };
    mounts(player).owned[WORN] = { ...untrained(50101), kind: UNKNOWN };
    Object.assign(founder!, { weapons: [WORN], pet: WORN, petId: UNKNOWN });
    beauties(player)[UNKNOWN] = { ...Object.values(beauties(player))[0]! };
    adventures(player).kept.push({ id: 10 * UNKNOWN, at: 0 });
  });
  await closeGame();

  const log = vi.spyOn(console, 'error').mockReturnValue();
  // The spy of the test before is still in place and keeps its calls, which would spoil the empty
  // list expected below.
  log.mockClear();
  openGame(saves);
  const again = enterGame('老玩家');
  lookAround(again);
  expect(log.mock.calls).toEqual([]);
  expect(disciples(again.player)[UNKNOWN]).toBeUndefined();
  await closeGame();
  // Hidden in play, yet written back: the record stays in the file under its id.
  expect(readFileSync(`${saves}/${again.player.id}.json`, 'utf8')).toContain(`"${UNKNOWN}":{"level"`);
});
