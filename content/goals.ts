// What tasks, achievements and activities ask of the player, written as 'building 2 102': kind, amount, of what.
// The local server counts by the same goals.
import { functionOf, toBuilding } from './functions';

interface Kind {
  text: (need: number, of: number) => string;
  /** function that leads to the place where it is done */
  go: number | ((of: number) => number);
  /** a deed, done so many times; all others compare with how things stand */
  counted?: true;
}
const BUILDINGS: Record<number, string> = {
  101: '君王殿',
  102: '工坊',
  103: '铸币厂',
  104: '码头',
  105: '陶坊',
  106: '农田',
  107: '第二处农田',
  108: '伐木场',
  109: '第二处伐木场',
  110: '采石场',
  111: '第二处采石场',
  112: '铁矿场',
  113: '第二处铁矿场',
  114: '民居',
  115: '仓库',
  116: '集市',
  117: '演武场',
};
const times = (deed: string, go: Kind['go'], unit = '次'): Kind => ({
    text: need => `${deed}${need}${unit}`,
    go,
    counted: true,
  }),
  reach = (what: string, go: Kind['go'], unit = ''): Kind => ({ text: need => `${what}${need}${unit}`, go });
/** the n-th point of the campaign as players know it: the seventh is 2-2 */
const pointName = (count: number) => `${Math.ceil(count / 5)}-${((count - 1) % 5) + 1}`;

const KINDS = {
  building: {
    text: (need, of) => (need > 1 ? `${BUILDINGS[of]}升至${need}级` : `建造${BUILDINGS[of]}`),
    go: toBuilding,
  },
  workers: { text: (need, of) => `${BUILDINGS[of]}招募劳工${need}名`, go: toBuilding },
  points: { text: need => `征战通关${pointName(need)}`, go: 3 },
  level: reach('宗门等级达到', 155, '级'),
  power: reach('总战力达到', 1),
  income: reach('赚速达到每秒', toBuilding(102)),
  officials: reach('委任官员', toBuilding(102), '名'),
  disciples: reach('结识弟子', 137, '名'),
  discipleLevel: reach('任一弟子达到', 1, '级'),
  discipleStar: reach('任一弟子升至', 1, '星'),
  mounts: reach('拥有坐骑', 242, '匹'),
  treasures: reach('拥有神器', 3, '件'),
  worn: reach('弟子佩戴神器', 1, '件'),
  beauties: reach('结识红颜', 15, '位'),
  children: reach('养育子嗣', 17, '名'),
  floor: reach('千层阁登至', 201, '层'),
  stars: reach('星图累计获得', 202, '颗星'),
  arena: times('封侯台取胜', 13),
  login: times('累计登录', 2, '天'),
  salary: times('领取俸禄', 4),
  recruit: times('招募弟子', 137),
  highRecruit: times('高级招募', 137),
  train: times('提升弟子境界', 1),
  practise: times('修习弟子技能', 1),
  collect: times('收取城中产出', toBuilding(106)),
  treasury: times('叩响国库', toBuilding(124)),
  upgrade: times('升级建筑', toBuilding(101)),
  march: times('行军', 3, '步'),
  battle: times('征战得胜', 3),
  affair: times('处理城中事务', 116),
  drill: times('演武场练兵', toBuilding(117)),
  climb: times('挑战千层阁', 201),
  duel: times('封侯台切磋', 13),
  escort: times('护送粮车', 204),
  mine: times('抢夺国家矿脉', 16),
  visit: times('拜访名将', 205),
  donate: times('联盟捐献', 14),
  boss: times('挑战联盟首领', 14),
  live: times('重走前尘', 203, '世'),
  feast: times('设宴赴宴', 154),
  dote: times('传唤红颜', 15),
  teach: times('教导子嗣', 17),
  trade: times('在集市采买', 98),
  worship: times('膜拜天榜', 12),
  talk: times('在世界传音', 9),
  spend: times('消费仙玉', 241, '枚'),
  recharge: times('累计充值', 42, '元'),
} satisfies Record<string, Kind>;

export interface Goal {
  kind: keyof typeof KINDS;
  need: number;
  /** building, for goals about one; else 0 */
  of: number;
  counted: boolean;
  text: string;
  /** FunctionConfig id of the go button */
  go: number;
}
export function goalOf(words: string): Goal {
  const [name, amount, thing = 0] = words.split(' '),
    kind = name as Goal['kind'],
    { text, go, counted = false } = (KINDS as Record<string, Kind>)[kind] ?? {};
  if (!text || !go || !amount) throw new Error(`'${words}' is no goal`);
  const need = +amount,
    of = +thing,
    target = typeof go === 'function' ? go(of) : go;
  return { kind, need, of, counted, text: text(need, of), go: functionOf(target).id };
}
