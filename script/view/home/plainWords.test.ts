/*
 * Checks how plainWords turns links to goods into names and escapes tags that are no colour, with
 * three small tables in the place of the game's.
 */
import { expect, test, vi } from 'vitest';
import { ConfigManager } from '../../common/ConfigManager';
import { ItemType } from '../../misc/enums';
import { plainWords } from './plainWords';

const tables: Record<string, object[]> = {
  ShopItemConfig: [
    { id: 20101, type: ItemType.Disciple },
    { id: 501, type: ItemType.Pet },
    { id: 10001, type: ItemType.Currency },
  ],
  EmployeeConfig: [{ id: 20101, name: '裴昭' }],
  PetConfig: [{ id: 501, name: '白龙驹' }],
};
vi.spyOn(ConfigManager, 'getConfig').mockImplementation(table => tables[table] as never);

// The id501 of the second link is read as 501, whose type leads to PetConfig; 10001 is a currency,
// which has no names to look up, so its link stays.
test.each([
  ['看#{20101|7}和#{id501|x}', '看[裴昭]和[白龙驹]'],
  ['送你#{10001|5}', '送你#{10001|5}'],
  // after a good that nobody knows the rest stays as it is
  ['#{20101}#{9}#{501}', '[裴昭]#{9}#{501}'],
  [
    '<color=#ff0000>急</c>！<on click=steal>点我</on>',
    '<color=#ff0000>急</c>！&lt;on click=steal>点我&lt;/on>',
  ],
  ['<color=#fff><img src=x>', '<color=#fff>&lt;img src=x>'],
])('%s', (content, shown) => expect(plainWords(content)).toBe(shown));
