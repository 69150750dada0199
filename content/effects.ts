// The texts of all lasting effects, for union technologies, bonds with beauties and treasures.
import type { Content } from './tables';

const BONUS = {
  1: '武力加成',
  2: '智力加成',
  3: '统率加成',
  4: '政治加成',
  5: '速度加成',
  6: '暴击率',
  7: '伤害减免',
  8: '伤害加成',
  11: '铜币产量',
  12: '粮食产量',
  13: '木材产量',
  14: '铁矿产量',
  15: '石料产量',
  16: '修为获取',
  17: '子嗣收益',
  18: '练兵所得',
  19: '仓库容量',
  20: '联盟贡献',
  21: '产业铜币产量',
  22: '农田粮食产量',
  23: '工坊材料产量',
  41: '练兵所得',
  123: '集市兑换比例',
};
/** a treasure's bond is told as the share that its carrier reaches, as in 110% */
const REACHED = { 101: '武力', 102: '智力', 103: '统率', 105: '速度', 106: '暴击', 107: '防护', 108: '伤害' };

const texts = (names: object, join: string) =>
  Object.entries(names).map(([id, name]) => ({ id: +id, remark: `${name}${join}{0}%` }));

export const effectTables = {
  EffectConfig: [...texts(BONUS, '+'), ...texts(REACHED, '达到')],
} satisfies Content;
