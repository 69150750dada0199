/*
 * Checks how chat text is shown, as one plain line and as rich text in a bubble. Both ways turn
 * links to goods into names and disarm foreign tags by escaping their "<"; only the bubble keeps
 * invitations and draws pictures.
 */
import { expect, test, vi } from 'vitest';
import { ConfigManager } from '../../config/ConfigManager';
import { ItemType } from '../../names/enums';
import { plainWords, richWords } from './words';

/**
 * The currency has a row but no table of names, so its link is known and still stays as written.
 */
const tables: Record<string, object[]> = {
  ShopItemConfig: [
    { id: 20101, type: ItemType.Disciple, quality_type: 5 },
    { id: 501, type: ItemType.Pet },
    { id: 10001, type: ItemType.Currency },
  ],
  EmployeeConfig: [{ id: 20101, name: '裴昭' }],
  PetConfig: [{ id: 501, name: '白龙驹' }],
  EmojiConfig: [{ id: 1, name: '[微笑]', icon: 'emoji_1' }],
};
vi.spyOn(ConfigManager, 'getConfig').mockImplementation(table => tables[table] as never);

// The id is the single number in the first part of a link, so id501 is 501. Colour tags stay, and
// an invitation is cut down to its words.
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
  ["来<on click='onInviteParty' param='7'>[赴宴]</on>", '来[赴宴]'],
])('%s', (content, shown) => expect(plainWords(content)).toBe(shown));

const SMILE = `<img src='Chat/emoji/emoji_1' height=48 width=48 />`;
// Foreign tags are escaped before pictures and names are put in, so the tags added later stay
// whole. An invitation counts only with digits as its param, so x is escaped.
test.each([
  ['[微笑]早[微笑][不认识]', `${SMILE}早${SMILE}[不认识]`],
  [
    '我有#{20101|7}和#{9}',
    /^我有<on click='Disciple' param='20101'><color=#\w+>\[裴昭\]<\/color><\/on>和#\{9\}$/,
  ],
  [
    "<on click='Disciple' param='1'><img src=http://x/y.png>",
    "&lt;on click='Disciple' param='1'>&lt;img src=http://x/y.png>",
  ],
  [
    "来<on click='onInviteParty' param='7'>[赴宴]</on><on click='onInviteParty' param='x'>",
    "来<on click='onInviteParty' param='7'>[赴宴]</on>&lt;on click='onInviteParty' param='x'>",
  ],
])('%s in a bubble', (content, shown) =>
  typeof shown === 'string'
    ? expect(richWords(content)).toBe(shown)
    : expect(richWords(content)).toMatch(shown),
);
