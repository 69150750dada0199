// The configuration tables on their way from the local server into the game, and the look at a row
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { ConfigHelper } from '../../script/config/ConfigHelper';
import { ConfigKey } from '../../script/config/ConfigKey';
import { ConfigManager } from '../../script/config/ConfigManager';
import { PackageConfig } from '../../script/config/GameConfig';
import { fetchTables } from '../../script/config/tables';
import { settings } from '../../script/names/settings';
import { serve } from '../../server/main';
import { tablePlaces } from '../../server/site/tables';

const ROUNDS = 9,
  LOOKS = 1_000_000,
  names = Object.values(ConfigKey),
  folder = mkdtempSync(join(tmpdir(), 'bench-tables-')),
  server = await serve({ port: 0, host: 'localhost', saves: folder, page: folder });
// Port 0 lets the system pick a free port, so this address is known only once the server runs.
settings.tablesUrl = `http://localhost:${server.port}/tables/`;
Object.assign(PackageConfig, tablePlaces());

const rounds: number[] = [];
for (let round = 0; round < ROUNDS; round++) {
  const start = performance.now(),
    rows = await fetchTables(names);
  // A missing table ends the run, since a partial load would pass for a fast one.
  if (names.some(name => !rows[name])) throw new Error('not all tables have arrived');
  ConfigManager.instance.take(rows);
  rounds.push(performance.now() - start);
}
await server.close();
rmSync(folder, { recursive: true });

/**
 * The ids come from the rows that the last round handed over, so this has to follow the loop.
 */
const ids = ConfigManager.getConfig('ShopItemConfig')!.map(({ id }) => id);
let found = 0;
const start = performance.now();
// Goes round the ids in a circle and counts the hits, by which the time is divided.
for (let look = 0; look < LOOKS; look++)
  found += Number(!!ConfigHelper.getShopItemConfig(ids[look % ids.length]!));
/**
 * Milliseconds per hit, times a million: 50 ms for 1,000,000 hits make 50 ns.
 */
const nanoseconds = ((performance.now() - start) / found) * 1e6;

const say = (what: string, value: string, goal: string) =>
  console.log(what.padEnd(34), value.padStart(8), `  (goal: ${goal})`);
// Of nine sorted times the middle one stands at 9 >> 1 = 4, so one slow round hardly matters.
say(
  `${names.length} configuration tables`,
  `${Math.round(rounds.sort((a, b) => a - b)[ROUNDS >> 1]!)} ms`,
  'within 300 ms',
);
say('a look at a row', `${Math.round(nanoseconds)} ns`, 'at most 200 ns');
