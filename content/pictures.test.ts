/*
 * Holds the content tables, the picture folders and the art together. Cells from the listed
 * columns are turned into paths that pictureAt must know, the art names in the folders must then
 * load and draw, and the skills of a disciple must look different from each other. A new row is
 * covered by itself, but a new column of pictures has to be added to NAMED.
 */
import { load, of } from '@art/names';
import { expect, test } from 'vitest';
import { DISCIPLES } from './disciple-list';
import { pictureAt, pictureFolders, picturesIn } from './pictures';
import { skillsOf } from './skills';
import { rowsOf, type TableName } from './tables';

/** columns that name pictures, and the folder in which the game looks for them */
const NAMED: [folder: string, table: TableName, column: string][] = [
  ['images/icon/item', 'ShopItemConfig', 'icon'],
  ['images/icon/function', 'FunctionConfig', 'icon'],
  ['images/icon/skill', 'SkillConfig', 'icon'],
  ['images/icon/buff', 'BuffConfig', 'icon'],
  ['images/disciple/empIcon', 'EmployeeConfig', 'icon'],
  ['images/disciple/empIcon', 'NpcEmployeeConfig', 'icon'],
  ['images/disciple/empHalf', 'NpcEmployeeConfig', 'half_icon'],
  ['images/disciple/empWhole', 'NpcEmployeeConfig', 'whole_icon'],
  ['images/mount/mountWhole', 'PetConfig', 'icon'],
  ['images/weapon', 'WeaponConfig', 'id'],
  ['images/hongyan/bg', 'PartnerConfig', 'bg'],
  ['images/hongyan/half', 'PartnerConfig', 'id'],
  ['images/hongyan/half', 'PartnerDecorationConfig', 'renwu'],
  ['images/hongyan/half', 'PartnerDecorationConfig', 'renwu_bg'],
  ['images/children/icon', 'ChildrenConfig', 'head_icon'],
  ['images/sgzlog', 'CharacterConfig', 'id'],
];

test('every picture that a table names is there', () => {
  // A cell of -1 stands for no picture and is passed over. Whole paths are collected, so a failure
  // lists what is lacking.
  const missing = NAMED.flatMap(([folder, table, column]) =>
    rowsOf(table)
      .map(row => (row as unknown as Record<string, unknown>)[column])
      .filter(name => name !== '-1')
      .map(name => `${folder}/${name}`)
      .filter(path => !pictureAt(path)),
  );
  expect(missing).toEqual([]);
});
test('the art can draw them all', async () => {
  for (const art of pictureFolders.flatMap(picturesIn)) {
    await load(art);
    // The second argument puts the name of the art into the failure message.
    expect(of(art).svg, art).toBeTruthy();
    // words that art/words/cut.mjs has not seen yet
    expect(String(of(art).svg), art).not.toContain('<text');
  }
});
test('no disciple has two skills with one picture, whatever its ground', () => {
  // Just the part after the first colon is compared, so one motif on two grounds still counts as
  // the same. A set smaller than the list of skills betrays a repeat.
  const drawn = (id: number) => pictureAt(`images/icon/skill/${id}`)!.split(':')[1],
    alike = DISCIPLES.filter(one => new Set(skillsOf(one).map(drawn)).size < skillsOf(one).length);
  expect(alike.map(({ name }) => name)).toEqual([]);
});
