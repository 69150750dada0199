/*
 * Plays one evening across midnight in two ways and compares what the game knows afterwards. One
 * page joins before midnight and stays; its saved evening then feeds a second page that joins just
 * after midnight. Both are flattened to plain values, and the page that stayed must hold all that
 * the newcomer holds. The first page has to be read to the end before the second is loaded, since
 * loading starts the modules afresh.
 */
import { expect, test, vi } from 'vitest';
import type { Player, world } from '../../../server/frame';

type Parts = Record<string, object>;
/** A page that has just been loaded, with the city on it: it knows nothing of any that was there before. */
async function loadPage(moment: string, prepare: (player: Player, shared: typeof world) => void) {
  // From here on everything is imported anew, and only dynamically: a static import of a model
  // would still belong to an earlier set of modules.
  vi.resetModules();
  const { joinGame } = await import('../../../tools/local'),
    { world } = await import('../../../server/frame/game'),
    { instanceOf } = await import('../../data/modelOf'),
    files = import.meta.glob<Record<string, new () => object>>('../../data/**/*Model.ts'),
    classes = Object.assign({}, ...(await Promise.all(Object.values(files).map(load => load())))),
    models = Object.keys(classes).filter(name => name.endsWith('Model') && classes[name].prototype);
  // Each model is made before the player joins, so that none is missing when the first messages
  // arrive.
  for (const name of models) instanceOf(classes[name]);

  const { player } = await joinGame(moment, player => prepare(player, world)),
    { default: homePanel } = await import('../../../assets/resources/hall/Home'),
    { canvas } = await import('../../screens/canvas'),
    { pass } = await import('../../screens/testing'),
    { UIHome } = await import('./UIHome'),
    home = homePanel();
  canvas.add(home);
  home.get(UIHome)!.init();
  await pass(3, 0.5);
  return {
    pass,
    // A copy, so that what happens on this page after midnight cannot change the evening that the
    // second page begins with.
    save: () => structuredClone({ player: player.parts, world: world.parts }),
    /** what the game knows by now, and which red dots are lit */
    async state(): Promise<Parts> {
      // Imported at the call, from the newest set of modules; once another page is loaded, this
      // would read that page's dots.
      const { RedDotControl } = await import('../../data/redDot/RedDotControl'),
        { Component, Node } = await import('@engine'),
        { rowsOf, tableNames } = await import('@content/tables'),
        rows = new Set<unknown>(tableNames.flatMap(name => rowsOf(name))),
        isOutside = (value: unknown) =>
          rows.has(value) || value instanceof Node || value instanceof Component;
      return Object.fromEntries([
        ...models.map(name => [name, plain(instanceOf(classes[name]), isOutside)]),
        ['dots', plain(RedDotControl.interest, isOutside)],
      ]);
    },
  };
}

/** the heads of messages, and when one came */
const LEFT_OUT = ['sessionId', 'serialNum', 'pNumber', 'flag', 'len', 'check', 'told'];
/** the values of an object and of all that it holds */
function plain(value: unknown, isOutside: (value: unknown) => boolean, seen = new Set<unknown>()): unknown {
  if (typeof value === 'function') return;
  if (value === null || typeof value !== 'object') return value;
  // What was met before is left out wherever it turns up again, which also ends circles; table
  // rows, nodes and components are left out too.
  if (seen.has(value) || isOutside(value)) return;
  seen.add(value);
  if (Array.isArray(value)) return value.map(one => plain(one, isOutside, seen));
  const entries = value instanceof Map || value instanceof Set ? value.entries() : Object.entries(value);
  return Object.fromEntries(
    [...entries].flatMap(([key, one]) =>
      LEFT_OUT.includes(key) ? [] : [[key, plain(one, isOutside, seen)]],
    ),
  );
}

test('who passes midnight in the game knows what he would know if he came after it', async () => {
  const stays = await loadPage('2030-04-24T23:50+08:00', player =>
      Object.assign(player.parts.profile!, { level: 20, vip: 3 }),
    ),
    { clock } = await import('@engine'),
    { send } = await import('../../network/talk'),
    { SystemShakeHandsPro } = await import('../../proto/system'),
    { claimSalary } = await import('../../data/player/grades'),
    { home } = await import('../../data/home/HomeModel'),
    { onlineRewards } = await import('../../data/activity/OnlineRewardsModel');
  claimSalary();
  home().onclickBuildingVault();
  clock.set('2030-04-24T23:59+08:00');
  onlineRewards().onReceiveItem();
  await stays.pass(1);
  const evening = await stays.state(),
    saved = stays.save();

  clock.set('2030-04-25T00:00:05+08:00');
  send(SystemShakeHandsPro, { code: 0 });
  await stays.pass(5, 0.5);
  const stayed = await stays.state(),
    comes = await loadPage('2030-04-25T00:00:05+08:00', (player, world) => {
      player.parts = saved.player;
      Object.assign(world.parts, saved.world);
    });
  await comes.pass(5, 0.5);
  const came = await comes.state();
  // each has heard other people talk
  delete came.ChitchatModel;
  // toMatchObject looks one way: what only the page that stayed knows may pass, but anything the
  // newcomer knows must be the same there.
  expect(stayed).toMatchObject(came);
  // If nothing had changed overnight, the comparison above would prove little. The name stands in
  // each pair so that a failure tells which model it was.
  for (const name of [
    'PlayerInfoModel',
    'BuildingModel',
    'SigninModel',
    'TaskModel',
    'OnlineRewardsModel',
    'dots',
  ])
    expect([name, evening[name]]).not.toEqual([name, stayed[name]]);
});
