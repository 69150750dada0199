// Fetters: disciples who are more than the sum of themselves when they fight together.
import type { EmployeeRelationConfig, EmployeeRelationLevelConfig } from '@script/config/rows';
import { neat, range } from './economy';
import { goodId } from './goods';
import type { Content } from './tables';
import { table } from './text-table';

const MAX_LEVEL = 5;
/** what a fetter strengthens, and by how many percent when its members take the field together */
const FETTERS = table(
  'name members gain percent',
  `
云岭双璧 | 沈听澜,江暮白 | 武力 | 8
剑阁旧事 | 云太虚,云栖鹤,沈听澜 | 武力 | 10
大魏柱石 | 顾长风,叶知秋,秦远山 | 统率 | 9
君臣一梦 | 姬长庚,温如晦,顾长风 | 武力 | 12
夜雨孤灯 | 萧夜寒,谢流萤 | 武力 | 9
流萤入怀 | 谢流萤,白芷,苏小棠 | 智力 | 8
星象同参 | 司空照,东方既明 | 智力 | 12
江上双弓 | 陆沉舟,闻人雪 | 武力 | 9
潮平岸阔 | 姜沧月,龙行川,陆沉舟 | 统率 | 12
江东旧部 | 周泊雨,凌沧浪,祝明月 | 统率 | 6
照影惊鸿 | 宋晚照,宫羽商,花满蹊 | 智力 | 6
塞上牧歌 | 楚云深,乌兰珠,赫连苍 | 武力 | 10
同是异乡人 | 慕容霜,赫连苍 | 统率 | 9
放下屠刀 | 裴无咎,铁头陀 | 统率 | 5
问剑 | 独孤问,萧夜寒,云太虚 | 武力 | 11
凤鸣梧桐 | 凤栖梧,宫羽商 | 智力 | 8
寒门虎将 | 霍惊澜,韩铁衣,石不动 | 武力 | 5
女儿当自强 | 裴昭,沈听澜,乌兰珠 | 统率 | 8
弓如满月 | 柳含烟,竹小满,百里飞 | 武力 | 4
蜀山采药人 | 白芷,唐九针 | 智力 | 5
水寨往事 | 崔十三,何老帆,江小渔 | 统率 | 4
市井奇人 | 燕三,钱串儿,赵铁嘴 | 智力 | 3
醉里乾坤 | 酒疯子,江暮白 | 武力 | 6
茶马古道 | 木三川,胡月儿,老茶头 | 统率 | 3
山门烟火 | 阿柴,罗大锤,杜青峰 | 武力 | 3
少年不识愁 | 马小哨,狗剩,水生 | 统率 | 3
采菱曲 | 菱角,江小渔 | 统率 | 3
樵夫与耕牛 | 邓问樵,王二牛 | 武力 | 3
`,
).map((fetter, i) => ({
  ...fetter,
  id: i + 1,
  members: fetter.members.split(','),
  percent: +fetter.percent,
}));

const ATTRIBUTES: Record<string, 'attack' | 'intelligence' | 'hp'> = {
  武力: 'attack',
  智力: 'intelligence',
  统率: 'hp',
};
/** percent that a fetter adds to each of its members when it has been activated, and with each level more */
const gainAt = (level: number) => level + 1;
/** What a fetter adds to each of its members: by its level, if it has been activated, and while all are in the line-up. */
export function bondGain(fetter: number, level = -1, areTogether = false) {
  const { gain, percent } = FETTERS[fetter - 1]!;
  return {
    attribute: ATTRIBUTES[gain]!,
    percent: (level < 0 ? 0 : gainAt(level)) + (areTogether ? percent : 0),
  };
}

export const fettersOf = (name: string) =>
  FETTERS.filter(({ members }) => members.includes(name)).map(({ id }) => id);

const fetters = (): EmployeeRelationConfig[] =>
  FETTERS.map(({ id, name, members, gain, percent }) => ({
    id,
    name,
    employee_ids: members.map(goodId).join('|'),
    max_level: MAX_LEVEL,
    desc: [
      `同时上阵，${gain}+${percent}%`,
      ...range(MAX_LEVEL + 1, 0).map(level => `${gain}+${gainAt(level)}%`),
    ].join('|'),
  }));
const costs = (): EmployeeRelationLevelConfig[] =>
  FETTERS.flatMap(({ id, percent }) =>
    range(MAX_LEVEL, 0).map(level => ({
      relation_id: id,
      level,
      cost_id: goodId('仙玉'),
      cost_num: neat(10 * percent * 1.6 ** level),
    })),
  );

export const bondTables = {
  EmployeeRelationConfig: fetters,
  EmployeeRelationLevelConfig: costs,
} satisfies Content;
