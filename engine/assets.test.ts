import { beforeAll, expect, test, vi } from 'vitest';
import { assets, Node, prefab } from '@engine';

const file = (name: string) => vi.fn(async () => ({ default: prefab(name, () => new Node({ name })) })),
  files = {
    '../assets/bag/Bag.tsx': file('Bag'),
    '../assets/bag/Item.tsx': file('Item'),
    '../assets/bag/Torn.tsx': () => Promise.reject(new Error('torn')),
    '../assets/bagpipe/Pipe.tsx': file('Pipe'),
  };
beforeAll(() => {
  assets.add('../assets/', files);
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

test('a prefab is loaded once; one that failed may be there the next time', async () => {
  const [bag, again] = await Promise.all([assets.load('bag/Bag'), assets.load('bag/Bag')]);
  expect([bag().name, again === bag]).toEqual(['Bag', true]);
  expect(files['../assets/bag/Bag.tsx']).toHaveBeenCalledOnce();
  await expect(assets.load('bag/Box')).rejects.toThrow("there is no prefab 'bag/Box'");
  assets.add('', { 'bag/Box.tsx': file('Box') });
  expect((await assets.load('bag/Box'))().name).toBe('Box');
});

test('a folder is loaded but for what fails, with progress', async () => {
  const steps: string[] = [];
  await assets.loadFolder('bag', (done, total) => void steps.push(`${done}/${total}`));
  expect(steps).toEqual(['1/4', '2/4', '3/4', '4/4']);
  expect(files['../assets/bagpipe/Pipe.tsx']).not.toHaveBeenCalled();
});

test('the list of all files is asked for with the first that is not known', async () => {
  const all = vi.fn(async () => ({ '../assets/later/Gate.tsx': file('Gate') }));
  assets.add('../assets/', all);
  await assets.load('bag/Bag');
  expect(all).not.toHaveBeenCalled();
  expect((await assets.load('later/Gate'))().name).toBe('Gate');
  await expect(assets.load('later/Door')).rejects.toThrow('no prefab');
  expect(all).toHaveBeenCalledOnce();
});
