// Gives the game the sample tables and the player some money, where there is no server to ask: in the gallery and in
// tests.
import { rowsOf, tableNames } from '@content/tables';
import { ConfigManager } from '@script/config/ConfigManager';
import { ccy } from '@script/data/bag/CCYModel';

ConfigManager.instance.take(Object.fromEntries(tableNames.map(name => [name, rowsOf(name)])));

const owned = { 10001: 128400, 10002: 3260, 10004: 86500, 10006: 1840, 10007: 360 };
ccy().initCCY(Object.keys(owned).map(Number), Object.values(owned));
