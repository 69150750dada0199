// How the game calls and colours its qualities, camps and kinds: words, colours and names of pictures.
import { AppConst } from '../misc/AppConst';
import { QualityType } from '../misc/enums';

/** a function that answers one of the words by its number, and an empty text for any other number */
const wordsFrom =
  (first: number, words: string) =>
  (key: number | string): string =>
    words.split(' ')[Number(key) - first] ?? '';

/** text colour of a quality */
export const getColor = wordsFrom(1, '#afafaf #aede29 #5294ff #d84cff #eda814 #f64260');
export const getColorName = wordsFrom(1, '绿 蓝 紫 橙 红');

const QUALITY_CODES: Record<number, QualityType> = {
  101: QualityType.Green,
  111: QualityType.Blue,
  121: QualityType.Purple,
  131: QualityType.Oringe,
};
export const getQualityType = (code: number) => QUALITY_CODES[code];

// disciples
export const getGeneralsForce = wordsFrom(1, '魏 蜀 吴 群');
export const getGeneralsCorps = wordsFrom(1, '骑 盾 弓 枪');
export const getGeneralsWill = wordsFrom(2, '偏将 勇将 良将 名将 帝将');
export const setCoupleForm = wordsFrom(1, 'dl_17 dl_18 dl_19 dl_20 dl_21');

// the five elements: their pictures and their names
export const setForm = wordsFrom(1, 'jin mu shui huo tu');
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
export const getPetQualityName = wordsFrom(0, 'bai lv lan zi cheng hong');
export const getPetPartName = wordsFrom(0, 'ql bh zq xw');
export const getPetPartName_ZN = wordsFrom(0, '青龙血脉 白虎血脉 朱雀血脉 玄武血脉');

// things, mines and books
export const getPropQuality = wordsFrom(1, 'djk-ls djk-las djk-zs djk-cs djk-hs');
export const getDiggingsQuality = wordsFrom(1, 'kc_dj kc_pt kc_zj kc_gj kc_jp');
export const getMineSpriteName = wordsFrom(1, 'lk-jx lk-mx lk-sx lk-hx lk-tx');
export const getSeedType = wordsFrom(1, '温性灵草 热性灵草 凉性灵草 寒性灵草');
export const getBookQualityName = wordsFrom(1, '凡级 黄级 玄级 地级 天级');
export const getBigNum = wordsFrom(1, '一 二 三 四 五 六 七 八 九 十 十一 十二');
