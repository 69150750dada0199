// Generals of the other side, by the company they keep: name | quality | arms | look | first words | last words.
import { lookOf } from './disciple-list';
import { table } from './text-table';

/** pirates of rivers and coasts, riders of hills and sands, soldiers of the cities, servants of the dark palace, officers of the star chart */
const COMPANIES = {
  water: `
翻江鲢 | 1 | 枪 | bandit man | 留下买路钱，茶叶也行！ | 水……怎么是凉的。
浪里花 | 2 | 弓 | bandit woman | 老娘的船，今日只载死人！ | 帆……替我收好。
独眼艄公 | 2 | 盾 | bandit man elder | 一只眼，也看得清你。 | 这回……真看不见了。
水猴儿 | 1 | 弓 | bandit man youth | 嘿嘿，抓得着我么？ | 哎呀，抓着了……
铁锚罗七 | 3 | 盾 | bandit man | 我这一锚下去，船都得沉！ | 沉……沉了。
毒娘子 | 4 | 弓 | bandit woman | 尝一口？保证不疼。 | 解药……我忘了配。
鬼见愁 | 4 | 弓 | archer man | 鬼见了我都发愁。 | 阎王……该发愁了。
混海龙王 | 5 | 枪 | general man | 这片海，姓我的姓！ | 海……终究不认人。
`,
  hills: `
山大王 | 1 | 枪 | bandit man | 此山是我开！ | 此树……不是我栽。
赤眉 | 3 | 枪 | bandit man | 眉毛是染的，刀是真的！ | 染料……掉色了。
过山风 | 2 | 骑 | cavalry man | 风过，人头落！ | 风……停了。
黑山君 | 4 | 盾 | general man | 黑山之主在此，报上名来！ | 黑山……守不住了。
飞狐 | 2 | 骑 | cavalry woman | 追得上，便算你赢。 | 跑……不动了。
沙里蝎 | 3 | 弓 | bandit man | 沙子底下，全是我的人。 | 埋了我……就在这。
白骨幡主 | 4 | 弓 | taoist man | 添你一副好骨头。 | 幡……倒了。
鸣沙狼主 | 5 | 骑 | cavalry man | 狼群已经围上来了！ | 它们……散了吧。
`,
  soldiers: `
李校尉 | 1 | 盾 | soldier man | 奉命守城，得罪了。 | 军令……已尽。
城门官 | 1 | 枪 | soldier man elder | 过了酉时，不许进城！ | 门……没闩好。
赵横戈 | 2 | 枪 | soldier man | 横戈在此，谁敢上前？ | 戈……断了。
周铁城 | 3 | 盾 | general man | 城在人在！ | 城……交给你了。
铁浮屠 | 4 | 骑 | cavalry man | 铁骑之下，寸草不留！ | 甲……太重了。
顾南枝 | 3 | 弓 | archer woman | 百步之内，止步。 | 箭……射偏了。
卫青峰 | 4 | 枪 | general man | 许都禁军，从不言退！ | 今日……退一步。
镇北侯 | 5 | 骑 | general man elder | 本侯守国门三十载。 | 后辈……胜我。
`,
  dark: `
玄冥守卒 | 1 | 枪 | soldier man | …… | ……
寒砂童子 | 2 | 弓 | taoist man youth | 师尊说，来者皆可入药。 | 药……好苦。
无面人 | 2 | 盾 | monk man | 脸，我没有。名字，也没有。 | 想起来了……我叫……
借星使 | 3 | 弓 | taoist man | 借你命星一用。 | 星……还你。
枯荣婆婆 | 4 | 盾 | physician woman elder | 一荣一枯，你是哪个？ | 原来……该枯的是我。
玄冥左使 | 4 | 枪 | master woman | 宫主之命，寸脉不留。 | 宫主……骗了我们。
玄冥使 | 5 | 枪 | master man | 小掌门，又见面了。 | 你师父……也这样笑。
玄冥宫主 | 6 | 枪 | taoist man elder | 天柱将立，谁敢阻我？ | 师兄……门装好了么？
`,
  stars: `
守灯星官 | 2 | 盾 | taoist man | 灯在，关在。 | 灯……灭了。
流火星官 | 3 | 枪 | master man | 三百年未熄，岂会败于你？ | 终于……可以熄了。
浮光星官 | 3 | 弓 | dancer woman | 看着我，别走神。 | 你……没走神。
无声星官 | 4 | 弓 | master woman | …… | （她笑了，仍旧没有声音）
双月星官 | 4 | 枪 | dancer woman | 水中那轮，才是我。 | 月……碎了。
镇殿星官 | 5 | 骑 | general man | 星图之内，凡人止步！ | 凡人……亦可为星。
`,
};
/**
 * Taken from the keys above, so a new company does not compile until UNIFORMS and CAMPS have an
 * entry for it.
 */
export type Company = keyof typeof COMPANIES;
const UNIFORMS: Record<Company, string> = {
  water: 'azure',
  hills: 'jade',
  soldiers: 'gold',
  dark: 'violet',
  stars: 'iron',
};
/**
 * Same numbers as a disciple's camp. Dark and stars share 4 and are told apart only by the colour
 * of their uniforms.
 */
const CAMPS: Record<Company, number> = { water: 3, hills: 2, soldiers: 1, dark: 4, stars: 4 };

export interface Enemy {
  id: number;
  name: string;
  camp: number;
  quality: number;
  arms: number;
  /** for the art */
  look: string;
  words: string;
  lastWords: string;
}
/**
 * One counter runs through all companies, so an id depends on the order of companies and rows:
 * water has 100101 to 100108, hills start at 100109. A row put in anywhere but at the very end
 * shifts all ids after it, and with them the npc picture names.
 */
let last = 100100;
/**
 * To be called once for each company, since a second call would count on and hand out new ids. The
 * camp in the look is a colour, the field a number: 翻江鲢 gets camp 3 and a look ending in
 * &camp=azure.
 */
const company = (name: Company): Enemy[] =>
  table('name quality arms look words lastWords', COMPANIES[name]).map(cells => ({
    ...cells,
    id: ++last,
    camp: CAMPS[name],
    quality: +cells.quality,
    arms: '骑盾弓枪'.indexOf(cells.arms) + 1,
    look: `${lookOf(cells.look).look}&camp=${UNIFORMS[name]}`,
  }));
/**
 * Key order matters beyond the ids: enemies.ts picks companies[id % 4] from the first four keys,
 * which leaves out stars as long as it stands last.
 */
export const ENEMIES = Object.fromEntries(
  (Object.keys(COMPANIES) as Company[]).map(name => [name, company(name)]),
) as Record<Company, Enemy[]>;

/** they stand alone: lords of the demons whom unions hunt, and guests of honour at the three feasts */
const DEMONS =
  '混沌 穷奇 饕餮 梼杌 九婴 相柳 飞诞 化蛇 夔牛 蛊雕 朱厌 狰 毕方 猰貐 修蛇 巴蛇 旱魃 无支祁 赤鱬 鬼车 ' +
  '肥遗 诸怀 山臊 刑天 蚩影 烛阴 共工 计蒙 帝江 太岁';
/**
 * The seven callings are picked by i % 7, and BOSSES makes a woman of index 5, the dancer.
 * Reordering or lengthening the list means adjusting both there.
 */
const CALLINGS = ['general', 'taoist', 'bandit', 'master', 'cavalry', 'dancer', 'monk'],
  /** no skin of this world */
  PALLOR = ['#9fb6c4', '#a9c4a8', '#bba8cc'],
  demonic = (i: number) => `headgear=horns&mark=flame&skin=${PALLOR[i % PALLOR.length]}`;
/**
 * Quality rises by one every six places, from 2 to at most 6. Camp and arms both follow i % 4 and
 * are thus equal.
 */
const lonely = (name: string, id: number, i: number, look: string): Enemy => ({
  id,
  name,
  camp: (i % 4) + 1,
  quality: Math.min(6, 2 + Math.floor(i / 6)),
  arms: (i % 4) + 1,
  look,
  words: '何人扰我清梦？',
  lastWords: '千年之后……再会。',
});
/**
 * enemies.ts finds a boss by his place here, so the order of names is the order of the hunts. 相柳,
 * at index 5, gets id 102006, quality 2, and the third pallor.
 */
export const BOSSES = DEMONS.split(' ').map((name, i) =>
  lonely(
    name,
    102001 + i,
    i,
    `sex=${i % 7 === 5 ? 'woman' : 'man'}&calling=${CALLINGS[i % 7]}&camp=violet&${demonic(i)}`,
  ),
);
/**
 * Steps of six from 12 give the guests qualities 4, 5 and 6. Their words must follow the spread to
 * replace those from lonely.
 */
export const GUESTS = ['安乐县公', '宁远郡公', '镇国公'].map((name, i) => ({
  ...lonely(
    name,
    103001 + i,
    12 + 6 * i,
    `sex=man&calling=${['courtier', 'general', 'emperor'][i]}&age=elder`,
  ),
  words: '酒是好酒，不知拳脚如何？',
  lastWords: '好，好！再满上！',
}));
