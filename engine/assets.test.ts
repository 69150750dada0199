/*
 * Checks how the shared assets object loads, caches, counts and reports, with made-up files in
 * place of real ones. beforeAll hands them over once, and what one test has loaded or added stays
 * there for the next. Calls are therefore counted on files that no other test loads.
 */
import { answer, assets, Node, prefab } from '@engine';
import { beforeAll, expect, test, vi } from 'vitest';

/**
 * Each file is a spy that gives a module with a default prefab, so a test can count how often it
 * was fetched. The folder bagpipe begins like bag, to show that a folder's name is matched whole;
 * Torn always fails.
 */
const file = (name: string) => vi.fn(async () => ({ default: prefab(name, () => new Node({ name })) })),
  files = {
    '../assets/resources/prefab/bag/Bag.tsx': file('Bag'),
    '../assets/resources/prefab/bag/Item.tsx': file('Item'),
    '../assets/resources/prefab/bagpipe/Pipe.tsx': file('Pipe'),
    '../assets/Home/prefab/Home.tsx': file('Home'),
    '../assets/Home/prefab/Torn.tsx': () => Promise.reject(new Error('torn')),
  };
beforeAll(() => {
  assets.add('../assets/', files);
});

test('a prefab is loaded once, and counts who holds it', async () => {
  // Both loads start before either has ended, so they must share one promise.
  const path = 'prefab/bagpipe/Pipe',
    [pipe, again] = await Promise.all([assets.load(path), assets.load(path)]);
  expect([pipe.data().name, again === pipe]).toEqual(['Pipe', true]);
  expect(files['../assets/resources/prefab/bagpipe/Pipe.tsx']).toHaveBeenCalledOnce();
  // The entries are worked out from left to right on one asset: 0, then two up and one down make
  // 1, then two down stop at 0 and don't go below.
  expect([pipe.refs, pipe.addRef().addRef().decRef().refs, pipe.decRef().decRef().refs]).toEqual([0, 1, 0]);
});

test('lists come in their order, folders without what failed, with progress', async () => {
  const steps: string[] = [],
    progress = (done: number, total: number) => void steps.push(`${done}/${total}`);
  const list = await assets.loadAll(['prefab/bag/Item', 'prefab/bag/Bag'], { progress });
  expect(list.map(asset => asset.path)).toEqual(['prefab/bag/Item', 'prefab/bag/Bag']);
  expect((await assets.loadFolder('prefab/bag')).length).toBe(2);
  expect((await assets.loadFolder('prefab', { bundle: 'Home', progress })).length).toBe(1);
  expect((await assets.loadFolder('nothing', { progress })).length).toBe(0);
  // The folder of Home has two files and gives one asset, but the torn one still counts as done.
  // The empty folder reports 1/1, so whoever waits for progress sees an end.
  expect(steps).toEqual(['1/2', '2/2', '1/2', '2/2', '1/1']);
  await expect(assets.loadAll(['prefab/bag/Bag', 'prefab/None'])).rejects.toThrow(
    "no prefab 'resources/prefab/None'",
  );
});

test('the list of all files is asked for with the first that is not known', async () => {
  // A function in place of a list is kept and not called yet. Bag is known and doesn't need it,
  // Gate does; for Door the list has already come and isn't fetched again.
  const all = vi.fn(async () => ({ '../assets/Later/Gate.tsx': file('Gate') }));
  assets.add('../assets/', all);
  await assets.load('prefab/bag/Bag');
  expect(all).not.toHaveBeenCalled();
  expect((await assets.load('Gate', { bundle: 'Later' })).path).toBe('Gate');
  await expect(assets.load('Door', { bundle: 'Later' })).rejects.toThrow('no prefab');
  expect(all).toHaveBeenCalledOnce();
});

test('answers come later, also for what is there or fails', async () => {
  const said: unknown[] = [];
  await assets.load('prefab/bag/Bag');
  const answered = new Promise<void>(done => {
    answer(assets.load('prefab/bag/Bag'), (error, asset) => said.push(error, asset!.path));
    answer(assets.load('Bag', { bundle: 'Nowhere' }), (error, asset) => {
      said.push(error!.message, asset);
      done();
    });
  });
  // Nothing may be said in the same turn, even though Bag is loaded already. A failure passes the
  // error alone, hence the undefined at the end.
  expect(said).toEqual([]);
  await answered;
  expect(said).toEqual([null, 'prefab/bag/Bag', "there is no prefab 'Nowhere/Bag'", undefined]);
});

// No file is looked up for these: a picture's data is bundle and path, a skeleton's is the path
// without its bundle.
test('pictures and skeletons are known by their names', async () => {
  expect((await assets.load('kuang3', { bundle: 'Common', kind: 'picture' })).data).toBe('Common/kuang3');
  expect((await assets.load('effect/ef_cz', { kind: 'skeleton' })).data).toBe('effect/ef_cz');
});
