import { settings } from '../names/settings';
import { ConfigVerConst, PackageConfig } from './GameConfig';
import { loginSDK } from './LoginSDK';
import type { Tables } from './rows';

export type Table = keyof Tables;
export type Rows = { [T in Table]?: Tables[T][] };

/** in milliseconds, for all tables together: a slow line gets more with each try */
const TIME_LIMIT = 20_000;

/** A table travels as a list of lists, of which the first names the columns. */
export function parseConfigData<T extends Table>(document: [string[], ...unknown[][]]) {
  const [columns, ...rows] = document;
  return rows.map(values => {
    const row: Record<string, unknown> = {};
    for (let i = 0; i < columns.length && i < values.length; i++) row[columns[i]!] = values[i];
    return row as unknown as Tables[T];
  });
}

export const parseConfigDatas = (documents: Record<string, [string[], ...unknown[][]]>) =>
  Object.fromEntries(
    Object.entries(documents).map(([table, document]) => [table, parseConfigData(document)]),
  );

async function fetchFrom(address: string, signal: AbortSignal) {
  const answer = await fetch(address, { signal });
  if (!answer.ok) throw new Error(`${address}: ${answer.status}`);
  return answer;
}

/** the tables as files of their own, all asked for at once */
function fromFiles(signal: AbortSignal) {
  const folder = settings.tablesUrl + PackageConfig.oss;
  return async (table: Table) => (await fetchFrom(`${folder}${table}.json`, signal)).json();
}

function fromArchive(signal: AbortSignal) {
  const { oss, version, testOss } = PackageConfig,
    address = settings.tableStoreUrl + oss + (ConfigVerConst.test ? testOss : version),
    bytes = fetchFrom(address, signal).then(answer => answer.arrayBuffer()),
    // only host apps need it
    archive = Promise.all([import('fflate'), bytes]).then(([{ unzipSync }, zip]) =>
      unzipSync(new Uint8Array(zip)),
    );
  return async (table: Table) => JSON.parse(new TextDecoder().decode((await archive)[table + '.json']));
}

/** Those of the tables that arrive and can be read; the others are logged. Each that arrives is told at once. */
export async function fetchTables(tables: Table[], tries = 1, arrived = () => {}): Promise<Rows> {
  const signal = AbortSignal.timeout(TIME_LIMIT * tries),
    read = loginSDK.useSdk === 0 ? fromFiles(signal) : fromArchive(signal);
  const fetched = await Promise.all(
    tables.map(async table => {
      try {
        const rows = parseConfigData(await read(table));
        arrived();
        return [[table, rows]];
      } catch (error) {
        console.error('未找到配置表文件：' + table, error);
        return [];
      }
    }),
  );
  return Object.fromEntries(fetched.flat());
}
