/*
 * Runs the real table loader against a stubbed fetch and checks what the manager and the getters
 * answer afterwards. The manager is one shared instance, so its loaded flag and the settings are
 * put back around each test. The tests cover one file per table, one archive for all, and retries
 * after answers that are missing or are no table. The last test drives the pauses between tries by
 * ticking a scene by hand.
 */
import { Scene } from '@engine';
import { strToU8, zipSync } from 'fflate';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { settings } from '../names/settings';
import { ConfigHelper } from './ConfigHelper';
import { ConfigKey } from './ConfigKey';
import { ConfigManager } from './ConfigManager';
import { ConfigVerConst, PackageConfig } from './GameConfig';
import { loginSDK } from './LoginSDK';

const config = ConfigManager.instance;
/**
 * The first row names the columns and the others hold values: a cell beyond the columns is
 * dropped, a missing one leaves its property out. Item 10001 stands twice on purpose.
 */
const content: Record<string, unknown[][]> = {
  ShopItemConfig: [['id', 'name'], [10001, '铜币', 'beyond the columns'], [10002], [10001, '铜钱']],
  PetStarConfig: [
    ['quality', 'star', 'name'],
    [1, 12, 'a'],
    [11, 2, 'b'],
  ],
  PetConfig: [
    ['id', 'quality_level'],
    [1, 3],
    [2, 4],
    [3, 3],
  ],
};
const fileOf = (table: string) => content[table] ?? [['id']];

/** answers by address; what is not there is a page that says so */
function serve(files: (address: string) => BodyInit | undefined) {
  const fetched = vi.fn(async (address: string) => {
    const body = files(address);
    return new Response(body ?? '<h1>not found</h1>', { status: body ? 200 : 404 });
  });
  vi.stubGlobal('fetch', fetched);
  return fetched;
}
const failed = vi.fn();
/**
 * Resolves only through done, so a load that fails leaves the test waiting until it times out.
 */
const load = () => new Promise<void>(done => void config.init(done, failed));

beforeEach(() => {
  // Without this, init would return at once and call neither callback, because an earlier test has
  // loaded the tables.
  config.isInit = false;
  Object.assign(PackageConfig, { oss: 'v7/', version: 'all.zip', testOss: 'test.zip' });
  settings.tablesUrl = 'http://tables/';
  settings.tableStoreUrl = 'http://store/';
});
afterEach(() => {
  loginSDK.useSdk = 0;
  ConfigVerConst.test = false;
});

test('without a login SDK every table is a file; rows are found by keys and by groups', async () => {
  const fetched = serve(address =>
    JSON.stringify(fileOf(/^http:\/\/tables\/v7\/(\w+)\.json$/.exec(address)![1]!)),
  );
  await load();
  expect(fetched).toHaveBeenCalledTimes(122);

  expect(ConfigManager.getConfig('ShopItemConfig')).toEqual([
    { id: 10001, name: '铜币' },
    { id: 10002 },
    { id: 10001, name: '铜钱' },
  ]);
  expect(ConfigManager.getConfig('SkillConfig')).toEqual([]);
  // The index is a Map filled in row order, so the later of two rows with the same id wins.
  expect(ConfigHelper.getShopItemConfig(10001)?.name).toBe('铜钱');
  expect(ConfigHelper.getShopItemConfig('10002')).toBe(ConfigManager.getConfig('ShopItemConfig')![1]);
  // Keys are compared as text: 10002 and '10002' meet, '010002' does not.
  expect(ConfigHelper.getShopItemConfig('010002')).toBeUndefined();
  // The separator keeps the keys 1|12 and 11|2 apart; joined without it, both would read 112.
  expect(ConfigHelper.getPetStarConfig(1, 12)).toMatchObject({ name: 'a' });
  expect(ConfigHelper.getPetStarConfig('11', 2)).toMatchObject({ name: 'b' });
  expect(ConfigManager.getConfigListByType('PetConfig', 3).map(pet => pet.id)).toEqual([1, 3]);
  // Groups are keyed by the exact value, so the text '3' misses the number 3.
  expect(ConfigManager.getConfigListByType('PetConfig', '3' as never)).toEqual([]);

  const again = vi.fn();
  await config.init(again, failed);
  expect(again).not.toHaveBeenCalled();
});

test.each([
  [false, 'http://store/v7/all.zip'],
  [true, 'http://store/v7/test.zip'],
])('with a login SDK all tables come in one archive (test channel: %s)', async (testChannel, address) => {
  const entries = Object.keys(ConfigKey).map(table => [
    table + '.json',
    strToU8(JSON.stringify(fileOf(table))),
  ]);
  const fetched = serve(() => zipSync(Object.fromEntries(entries)));
  loginSDK.useSdk = 1;
  ConfigVerConst.test = testChannel;
  await load();
  expect(fetched.mock.calls.map(([asked]) => asked)).toEqual([address]);
  expect(ConfigHelper.getShopItemConfig(10001)?.name).toBe('铜钱');
});

test('what does not arrive is asked for again, and getters answer the newest load', async () => {
  const scene = new Scene(),
    done = vi.fn();
  let broken = true;
  const fetched = serve(address => {
    if (address.includes('/ShopItemConfig')) return broken ? undefined : '[["id","name"],[10001,"新"]]';
    if (address.includes('/PetConfig') && broken) return '{"code":500}';
    return '[["id"]]';
  });
  const asked = (times: number) => expect.poll(() => fetched).toHaveBeenCalledTimes(times);
  const wait = async () => {
    // Lets the answers settle first, so that the loader has set its two-second timer before the
    // scene ticks past it.
    await new Promise(resolve => setTimeout(resolve));
    scene.tick(0);
    scene.tick(2);
  };

  void config.init(done, failed);
  await asked(122);
  expect(ConfigHelper.getShopItemConfig(10001)).toBeUndefined();
  await wait();
  // Only the two tables that failed are asked for again: 122 + 2 = 124, and 126 after the third
  // try.
  await asked(124);
  broken = false;
  await wait();
  await expect.poll(() => done).toHaveBeenCalledOnce();
  expect(ConfigHelper.getShopItemConfig(10001)?.name).toBe('新');
  expect(failed).not.toHaveBeenCalled();

  config.isInit = false;
  broken = true;
  void config.init(done, failed);
  // Counts go on from the first load's 126 requests; the third try is the last, so failed is
  // called after it.
  for (const times of [126 + 122, 126 + 124, 126 + 126]) {
    await asked(times);
    await wait();
  }
  expect(failed).toHaveBeenCalledOnce();
  expect(done).toHaveBeenCalledOnce();
});
