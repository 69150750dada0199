// From the game's picture paths to the names of our art: images/disciple/empIcon/20201 is a head of 沈听澜.
import { POSES } from '@art/people/battle';
import { PART_NAMES } from '@art/people/parts';
import { BEAUTIES, BEAUTY_SKINS, skinPicture, type Beauty } from './beauty-list';
import { childTables } from './children';
import { DISCIPLES, discipleChip } from './disciple-list';
import { VAULTS } from './draws';
import { ALL_ENEMIES } from './enemies';
import { PLAIN_GOODS } from './good-list';
import { BUFFS, lifeTables, SCENES } from './lives';
import { LOOKS, lookPicture } from './looks';
import { MOUNTS } from './mount-list';
import { PACKS } from './pack-list';
import { WORLD_PICTURES } from './pictures-world';
import { SKILL_PICTURES } from './skills';
import { TREASURES, treasureChip } from './treasure-list';

/** the pictures of a folder: their names without ending, and the art that is drawn there */
type Folder = Map<string, string>;
/**
 * Names may be numbers, since several lists have numeric ids.
 */
type Picture = [name: string | number, art: string];
/**
 * Names become text because pictureAt looks them up with a piece of the path, and a Map would not
 * find the key 20201 under '20201'. If a name comes twice, the later picture wins.
 */
const folder = (...pictures: Picture[]): Folder => new Map(pictures.map(([name, art]) => [`${name}`, art]));
/**
 * Gives the callback a Picture as its result type, so the pairs written inline count as tuples,
 * not as mixed arrays.
 */
const each = <One>(list: readonly One[], picture: (one: One, place: number) => Picture) => list.map(picture);

interface Face {
  name: string;
  look: string;
  quality: number;
}
/**
 * Tables count qualities from 1 and the art from 0, so quality 5 is written as quality=4. The look
 * follows the question mark, and callers add further settings behind with &.
 */
const portrait = (kind: string, { name, look, quality }: Face) =>
  `${kind}:${name}?${look}&quality=${quality - 1}`;
/**
 * Enemies get the prefix npc, which keeps their ids apart from those of disciples in the same
 * folder. What is in more goes to the end of each art name.
 */
const people = (kind: string, more = '') =>
  folder(
    ...each(DISCIPLES, one => [one.id, portrait(kind, one) + more]),
    ...each(ALL_ENEMIES, one => [`npc${one.id}`, portrait(kind, one) + more]),
  );
/**
 * Mount 50101 with the part head becomes mount:yellow-horse:head:0, its quality 1 lowered by one
 * as for portraits.
 */
const mounts = (part: string) =>
  folder(...each(MOUNTS, one => [one.id, `mount:${one.art}:${part}:${one.quality - 1}`]));
const treasures = each(TREASURES, ({ id, art }) => [id, `treasure:${art}`]);

/** boxes are chests, but for the bags among them and the caskets from which one may choose */
const packed = ({ id, name, quality, opens }: (typeof PACKS)[number]): Picture => {
  // Packs whose id doesn't begin with 8 are drawn by an icon of their own name.
  if (!id.startsWith('8')) return [id, `icon:${name}`];
  // Tested before the choice, so a bag from which one may choose is still drawn as a bag.
  if (/[囊袋]/.test(name)) return [id, 'icon:锦囊'];
  // The quality is text in this list, hence the plus; quality 4 gives chest:3.
  return [id, opens === 'choice' ? 'icon:玉匣' : `chest:${+quality - 1}`];
};

/**
 * The dress comes last, behind the beauty's own look. A skin must name a beauty from the list, or
 * the portrait fails while this module loads.
 */
const bare = (beauty: Beauty, dress = '') => `${portrait('half', beauty)}&bare=1&${dress}`,
  beautyOf = (id: number) => BEAUTIES.find(beauty => beauty.id === id)!;
/**
 * Handed to the skins by turns: the seventh gets room:palace again.
 */
const GROUNDS = ['room:palace', 'yard:garden', 'room:library', 'room:bridal', 'yard:market', 'room:banquet'];

/** A child at each age. Grown up, it has found a calling that suits its gifts. */
const CALLINGS = 'merchant archer physician strategist general master'.split(' '),
  AGES = { _toddler: 'age=toddler', _child: 'age=child', _youth: 'age=youth&calling=civilian' };
/**
 * Each child has one picture for each of four ages, all under names that begin with its head_icon.
 * The quality picks the calling of the grown one: 2 gives archer.
 */
const children = (kind: string, more = '') =>
  folder(
    ...childTables.ChildrenConfig.flatMap(({ id, sex, quality, head_icon }) =>
      Object.entries({ ...AGES, '': `age=youth&calling=${CALLINGS[quality - 1]}` }).map(
        ([age, look]): Picture => [
          head_icon + age,
          `${kind}:child-${id}?sex=${sex === 1 ? 'man' : 'woman'}&${look}&beard=none&quality=${quality - 1}${more}`,
        ],
      ),
    ),
  );

/**
 * Matched by position with the looks whose id begins with 1, both for the avatars and for the
 * standing figures. There must be at least as many entries as such looks, and their order must
 * follow them.
 */
const PORTRAITS = [
  // he who stands in the first stories
  '主公?sex=man&beard=none&grade=1',
  '花解语?sex=woman&calling=dancer&age=youth',
  '云中剑客?sex=man&calling=master&beard=none&weapon=sword',
  '江湖女侠?sex=woman&calling=archer',
  '书院先生?sex=man&calling=strategist',
  '药谷医仙?sex=woman&calling=physician',
  '边关老将?sex=man&calling=general&age=elder',
  '草原骑手?sex=woman&calling=cavalry',
  '一代宗师?sex=man&calling=taoist&age=elder&beard=long',
  '沧海女君?sex=woman&calling=emperor',
];
const TITLES: Record<string, string> = {
  3001: 'label:初入江湖:wood',
  3002: 'label:云岭少侠:jade',
  3003: 'label:一方豪杰:blue',
  3004: 'label:富甲天下:gold',
  3005: 'label:剑试天下:violet',
  3006: 'label:一代宗师:red',
  3007: 'label:本周魁首:red',
};
const BUBBLES: Record<string, string> = { 4001: 'bubble:left', 4002: 'bubble:jade', 4003: 'bubble:gold' };
const GRADES: Record<string, string> = {
  S: 'seal:S:red',
  A: 'seal:A:violet',
  B: 'seal:B:blue',
  C: 'seal:C:wood',
};
/**
 * Takes out the settings that an age sets anew, each with the & behind it:
 * sex=man&calling=general&grade=3 becomes sex=man&grade=3. Without this, the old age or beard
 * would stand beside the new one.
 */
const plain = (look: string) => look.replace(/(age|calling|beard|weapon)=\w+&?/g, ''),
  YOUNGER: Record<string, (look: string) => string> = {
    toddler: look => `${plain(look)}&age=toddler`,
    child: look => `${plain(look)}&age=child`,
    // Sets a calling and no beard, because plain() has removed both.
    youth: look => `${plain(look)}&age=youth&calling=civilian&beard=none`,
    // Keeps calling, beard and weapon; a look without age=elder stays as it is.
    adult: look => look.replace('age=elder', 'age=adult'),
  };
/**
 * The first digit of the id tells the kinds apart: 1 for portraits, 2 for frames.
 */
const looks = (kind: string) => LOOKS.filter(({ id }) => id.startsWith(kind));

/**
 * Built once when the module loads. The keys have no slash at the end, as pictureAt cuts them.
 * Where a Map such as mounts('head') is spread, it yields the same pairs of name and art as the
 * lists beside it.
 */
const FOLDERS: Record<string, Folder> = {
  'images/icon/item': folder(
    ...each(PLAIN_GOODS, ({ id, name }) => [id, `icon:${name}`]),
    ...PACKS.map(packed),
    ...each(DISCIPLES, one => [one.id, portrait('head', one)]),
    ...each(DISCIPLES, one => [discipleChip(one.id), portrait('avatar', one)]),
    ...mounts('head'),
    ...each(TREASURES, ({ id, art }) => [id, `icon:${art}`]),
    ...each(TREASURES, ({ id, art }) => [treasureChip(id), `treasure-piece:${art}`]),
  ),
  'images/icon/skill': SKILL_PICTURES,
  'images/icon/buff': folder(...each(BUFFS, ({ picture }, i) => [`buff_${i + 1}`, `icon:${picture}`])),
  'images/icon/head': folder(
    ...each(looks('1'), (one, i) => [lookPicture(one), `avatar:${PORTRAITS[i]}&quality=${i % 6}`]),
    ...each(DISCIPLES, one => [one.id, portrait('avatar', one)]),
  ),
  // the same people on their feet
  'images/icon/headWhole': folder(
    ...each(looks('1'), (one, i) => [lookPicture(one), `idle:${PORTRAITS[i]}&camp=crimson`]),
  ),
  'images/icon/headframe': folder(...each(looks('2'), (one, i) => [lookPicture(one), `ring:${i}`])),
  'images/icon/title': folder(...Object.entries(TITLES)),
  'images/icon/chatBubble': folder(...Object.entries(BUBBLES)),
  'images/disciple/empIcon': people('head'),
  'images/disciple/empHalf': people('half'),
  'images/disciple/empWhole': people('full'),
  // small figures for marches and maps: disciples look to the right, the enemy to the left
  ...Object.fromEntries(
    POSES.map(pose => [
      `images/disciple/${pose}`,
      folder(
        ...each(DISCIPLES, one => [one.id, `${portrait(pose, one)}&camp=crimson`]),
        ...each(ALL_ENEMIES, one => [`npc${one.id}`, `${portrait(pose, one)}&camp=iron&left=1`]),
      ),
    ]),
  ),
  // the parts of the figures that breathe and move
  ...Object.fromEntries(
    PART_NAMES.map(part => [`images/disciple/act/${part}`, people('full', `&part=${part}`)]),
  ),
  'images/mount/mountIcon': mounts('head'),
  'images/mount/mountHalf': mounts('half'),
  'images/mount/mountWhole': mounts('whole'),
  'images/weapon': folder(...treasures),
  'images/hongyan/whole': folder(...each(BEAUTIES, one => [one.id, portrait('full', one)])),
  'images/hongyan/bg': folder(...each(BEAUTIES, one => [`hy${one.id}`, portrait('half', one)])),
  'images/hongyan/half': folder(
    ...each(BEAUTIES, one => [one.id, bare(one)]),
    ...each(BEAUTY_SKINS, skin => [skinPicture(skin), bare(beautyOf(skin.beauty), skin.dress)]),
    ...each(BEAUTY_SKINS, (skin, i) => [`${skinPicture(skin)}_bg`, GROUNDS[i % GROUNDS.length]!]),
  ),
  'images/children/icon': children('head'),
  'images/children/half': children('half', '&bare=1'),
  'images/sgzlog': folder(
    ...each(lifeTables.CharacterConfig, ({ id, name }) => [
      id,
      portrait(
        'half',
        DISCIPLES.find(disciple => disciple.name === name)!,
      ),
    ]),
    ...Object.entries(GRADES),
  ),
  'images/sgzlog/scene': folder(...SCENES),
  // the same people when they were younger
  'images/sgzlog/face': folder(
    ...lifeTables.CharacterConfig.flatMap(({ id, name }) => {
      // Characters are tied to disciples by name alone, so a character renamed in one list and not
      // in the other stops the module from loading.
      const { look, quality } = DISCIPLES.find(disciple => disciple.name === name)!;
      return Object.entries(YOUNGER).map(([age, change]): Picture => [
        `${id}_${age}`,
        portrait('head', { name, quality, look: change(look) }),
      ]);
    }),
  ),
  'images/activity': folder(...each(VAULTS, ([picture], i) => [`godLottery_${i + 1}`, picture])),
};
// Adds to the folders that exist already, such as images/icon/head, where plain assignment would
// drop their pictures. On equal names the world's picture wins.
for (const [name, pictures] of Object.entries(WORLD_PICTURES))
  FOLDERS[name] = new Map([...(FOLDERS[name] ?? []), ...pictures]);

/** The name of the art that stands at a path without its ending, such as images/icon/item/10001. At dusk and at night the
 *  city asks for images/map/map1/hall_1@night. */
export function pictureAt(path: string): string | undefined {
  // For images/map/map1/hall_1@night the hour is night, the folder is images/map/map1 and the name
  // is hall_1. An unknown folder gives undefined, not an error.
  const [plain, hour] = path.split('@') as [string, string?],
    end = plain.lastIndexOf('/'),
    name = FOLDERS[plain.slice(0, end)]?.get(plain.slice(end + 1));
  // The hour is added just to a picture that was found, here building:great-hall:1@night;
  // otherwise a missing one would come back as the text undefined@night.
  return name && hour ? `${name}@${hour}` : name;
}
/**
 * Read after the merge above, so that it has the folders of the world as well.
 */
export const pictureFolders = Object.keys(FOLDERS);
/** all pictures of a folder */
export const picturesIn = (name: string) => [...FOLDERS[name]!.values()];
