// How the game calls and colours its qualities, camps and kinds: words, colours and names of pictures.
import { AppConst } from '../names/AppConst';

/** a function that answers one of the words by its number, and an empty text for any other number */
export const wordsFrom =
  (first: number, words: string) =>
  (key: number | string): string =>
    words.split(' ')[Number(key) - first] ?? '';

/** text colour of a quality */
export const getColor = wordsFrom(1, '#afafaf #aede29 #5294ff #d84cff #eda814 #f64260');

// disciples
export const getGeneralsForce = wordsFrom(1, '魏 蜀 吴 群');
export const getGeneralsCorps = wordsFrom(1, '骑 盾 弓 枪');
export const getGeneralsWill = wordsFrom(2, '偏将 勇将 良将 名将 帝将');

// the five elements: their pictures and their names
export const getFiveType = wordsFrom(1, '金 木 水 火 土');

// treasures
export const getWeaponQuality = wordsFrom(1, '良品 佳品 卓越 精品 绝品 完美');
export const getWeaponStarLevel = wordsFrom(0, '零 一 二 三 四 五');
const badgeOf = wordsFrom(1, 'wq_lp wq_jiap wq_zy wq_jingp wq_jp wq_wm'),
  signOf = wordsFrom(1, 'liangpin jiapin zhuoyue jingpin juepin jipin');
export const getWeaponQualityIcon = (quality: number) => `${AppConst.weaponPath}quality/${badgeOf(quality)}`;
export const getWeaponQualityIcon1 = (quality: number) => `${AppConst.weaponPath}quality1/${signOf(quality)}`;

// mounts
export const getPetColorType = wordsFrom(1, 'zq_fp zq_lp zq_jp zq_zp zq_cs zq_js');

// things, mines and books
export const getDiggingsQuality = wordsFrom(1, 'kc_dj kc_pt kc_zj kc_gj kc_jp');
