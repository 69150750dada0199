// All configuration tables of the sample game, one line a file, and the document in which the server hands one out.
import type { Tables } from '@script/config/rows';
import type { Tunable } from '@script/names/enums/tunables';
import { beautyTables } from './beauties';
import { childTables } from './children';
import { bondTables } from './disciple-bonds';
import { growthTables } from './disciple-growth';
import { discipleTables } from './disciples';
import { drawTables } from './draws';
import { effectTables } from './effects';
import { enemyTables } from './enemies';
import { generalTables } from './generals';
import { goodsTables } from './goods';
import { lifeTables } from './lives';
import { lookTables } from './looks';
import { mountTables } from './mounts';
import { skillTables } from './skills';
import { sourceTables } from './sources';
import { treasureTables } from './treasures';
import { worldTables } from './world';

/** some tables: each a list of rows, or a function that reckons them */
export type Content = { [Name in keyof Tables]?: Tables[Name][] | (() => Tables[Name][]) };

const TABLES: Required<Content> = {
  ...goodsTables,
  ...sourceTables,
  ...discipleTables,
  ...generalTables,
  ...growthTables,
  ...bondTables,
  ...skillTables,
  ...effectTables,
  ...treasureTables,
  ...mountTables,
  ...beautyTables,
  ...childTables,
  ...enemyTables,
  ...lifeTables,
  ...drawTables,
  ...lookTables,
  ...worldTables,
};
export type TableName = keyof Tables;
export const tableNames = Object.keys(TABLES) as TableName[];

export function rowsOf<Name extends TableName>(name: Name): Tables[Name][] {
  const table = TABLES[name] as Tables[Name][] | (() => Tables[Name][]) | undefined;
  return typeof table === 'function' ? table() : (table ?? []);
}
/** tables whose rows have an id */
type NamedTable = { [Name in TableName]: Tables[Name] extends { id: number } ? Name : never }[TableName];
export const rowsById = <Name extends NamedTable>(name: Name) =>
  new Map(rowsOf(name).map(row => [row.id, row] as const));
/** a row of DispersionConfig, which holds what fits nowhere else */
export const settings = (id: Tunable) => rowsOf('DispersionConfig').find(row => row.id === id)!;
/** the first row names the columns, each further one holds the values in that order */
export function documentOf(name: TableName): unknown[][] {
  const rows = rowsOf(name) as unknown as Record<string, unknown>[],
    columns = Object.keys(rows[0] ?? {});
  return [columns, ...rows.map(row => columns.map(column => row[column]))];
}
