// Gives the game the sample tables, where there is no server to ask: in the gallery and in tests.
import { rowsOf, tableNames } from '@content/tables';
import { ConfigManager } from '@script/common/ConfigManager';

ConfigManager.instance.take(Object.fromEntries(tableNames.map(name => [name, rowsOf(name)])));
