// Names for people and sects, by chance.
import { LONGEST_NAME, LONGEST_SECT_STEM, SECT_ENDINGS } from '@script/names/enums/rules';
import { pick, random } from './frame/random';

const SURNAMES = (
    '云 沈 顾 陆 楚 谢 江 萧 叶 白 苏 林 温 秦 燕 柳 宋 裴 洛 莫 季 卫 贺 程 宁 傅 墨 容 凌 霍 ' +
    '慕容 上官 欧阳 司马 南宫 独孤 诸葛 东方 令狐 夏侯'
  ).split(' '),
  GIVEN = [
    '长风 听雪 惊鸿 无咎 行舟 临渊 怀瑾 照夜 逐流 归尘 寒山 青崖 少游 子衿 辞 渊 湛 骁 铮 朔 景行 云起 问天 望舒 承影'.split(
      ' ',
    ),
    '清歌 疏影 晚照 知微 霜序 落梅 轻尘 采薇 如初 凝霜 月白 暮雨 素衣 灵犀 若水 瑶 絮 鸢 岚 芷 红绡 锦瑟 浣溪 流萤 倾墨'.split(
      ' ',
    ),
  ],
  SECTS = (
    '云岭 青崖 听涛 落霞 沧浪 孤鸿 凌霜 紫霄 碧落 流云 揽月 惊雷 玄天 太初 栖霞 长庚 问剑 无涯 归墟 扶摇 ' +
    '苍梧 寒江 醉月 飞星 九嶷 烟波 天枢 御风 望岳 空山'
  ).split(' ');

/** 1 a man's name, 2 a woman's */
export const personName = (sex: number, chance = random) =>
  pick(SURNAMES, chance) + pick(GIVEN[sex === 2 ? 1 : 0]!, chance);
/** a name in the family of somebody whose own name may be invented, and not that same name */
export function childName(parent: string, sex: number, chance = random) {
  const family = SURNAMES.findLast(surname => parent.startsWith(surname)) ?? [...parent][0]!,
    names = GIVEN[sex === 2 ? 1 : 0]!.filter(name => family + name !== parent);
  return family + pick(names, chance);
}
/** for rich text, which has signs of its own: sects and unions may have any in their names */
export const escape = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');
/** Nothing of this is seen, though some of it counts as a letter; only emojis need a little of it. */
const UNSEEN = /[\p{Default_Ignorable_Code_Point}\p{C}\u2800]/u,
  STEERING = /(?!\u200d|\ufe0f)[\p{Default_Ignorable_Code_Point}\p{Cf}]/gu,
  BREAKS = /[\p{Cc}\p{Zl}\p{Zp}]+/u;
/** every sign of a name shows, so that it can be told from others */
export const isLegible = (name: string) => !UNSEEN.test(name) && !!name.trim();
/** What a player has written as others will read it: on so many lines at most, and empty if nothing of it can be seen. */
export function written(text: string, most = 1) {
  const lines = text.replace(STEERING, '').split(BREAKS).filter(isSeen),
    last = lines.splice(most - 1).join(' ');
  return [...lines, last].join('\n').trim();
}
const isSeen = (line: string) => [...line].some(isLegible);

/** letters, digits and points between them: a name stands in rich texts and file names of others */
export const isPersonName = (name: string) =>
  new RegExp(`^[\\p{L}\\p{N}·]{1,${LONGEST_NAME}}$`, 'u').test(name) && isLegible(name);
/** what of a text can be a name */
export const personNameIn = (text: string) => [...text].filter(isPersonName).slice(0, LONGEST_NAME).join('');
/** without the ending, which players choose for themselves */
export const sectStem = (chance = random) => pick(SECTS, chance);
export const sectName = (chance = random) => sectStem(chance) + pick(SECT_ENDINGS, chance);
/** a stem and one of the endings */
export const isSectName = (name: string) =>
  new RegExp(`^.{1,${LONGEST_SECT_STEM}}[${SECT_ENDINGS.join('')}]$`, 'u').test(name) && isLegible(name);
