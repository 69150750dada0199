// Names that others are promised; the game itself does without them.
import { wordsFrom } from '../utils/names';
import { QualityType } from './enums';

/**
 * Only these four codes have a row; a lookup with any other number finds nothing.
 */
const QUALITY_CODES: Record<number, QualityType> = {
  101: QualityType.Green,
  111: QualityType.Blue,
  121: QualityType.Purple,
  131: QualityType.Oringe,
};

export const getColorName = wordsFrom(1, '绿 蓝 紫 橙 红');

/**
 * Reads the table directly, so 121 gives `QualityType.Purple`. A code without a row, such as 141,
 * gives undefined, which the inferred type doesn't show, so a caller with codes from elsewhere has
 * to check the result.
 */
export const getQualityType = (code: number) => QUALITY_CODES[code];

export const setCoupleForm = wordsFrom(1, 'dl_17 dl_18 dl_19 dl_20 dl_21');

export const setForm = wordsFrom(1, 'jin mu shui huo tu');

export const getPetQualityName = wordsFrom(0, 'bai lv lan zi cheng hong');

export const getPetPartName = wordsFrom(0, 'ql bh zq xw');

export const getPetPartName_ZN = wordsFrom(0, '青龙血脉 白虎血脉 朱雀血脉 玄武血脉');

export const getPropQuality = wordsFrom(1, 'djk-ls djk-las djk-zs djk-cs djk-hs');

export const getMineSpriteName = wordsFrom(1, 'lk-jx lk-mx lk-sx lk-hx lk-tx');

export const getSeedType = wordsFrom(1, '温性灵草 热性灵草 凉性灵草 寒性灵草');

export const getBookQualityName = wordsFrom(1, '凡级 黄级 玄级 地级 天级');

export const getBigNum = wordsFrom(1, '一 二 三 四 五 六 七 八 九 十 十一 十二');
