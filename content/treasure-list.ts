// The treasures, their suits, and the skills by which they bind themselves to a disciple.
import { table } from './text-table';

/** a kind shares its nature: of force, command, intelligence and speed, in tenths */
const KINDS = {
  sword: [14, 8, 9, 9],
  sabre: [15, 10, 6, 9],
  spear: [14, 12, 6, 8],
  bow: [13, 7, 7, 13],
  bell: [7, 13, 13, 7],
  mirror: [6, 10, 15, 9],
  gourd: [9, 13, 11, 7],
  seal: [10, 16, 8, 6],
  fan: [7, 8, 15, 10],
  zither: [6, 9, 16, 9],
  lamp: [8, 11, 14, 7],
  pearl: [10, 10, 11, 9],
  cauldron: [8, 17, 9, 6],
  umbrella: [9, 14, 8, 9],
};
/**
 * Cells of the list are cast to this type without a check, so the compiler does not notice a
 * misspelt kind there.
 */
export type Kind = keyof typeof KINDS;

/**
 * The order of the lines matters: shardsOf in treasures.ts takes TREASURES[chapter + 1], so
 * chapter 1 gives pieces of the third line, 素面扇, and a line put in between shifts all chapters
 * after it. Names matter too, because suits and pieces refer to them. A description must not
 * contain ' | ', or table() throws over the number of cells.
 */
const LIST = `
60001 | 桃木剑 | peach-wood | sword | 1 | 山门道童人手一柄，赶得走蚊子，吓得住小鬼。
60002 | 老兵枪 | old-soldier | spear | 1 | 枪杆磨得发亮，每道刻痕都是一位回不来的兄弟。
60003 | 素面扇 | plain-fan | fan | 1 | 扇面空无一字，留给持扇之人自己去写。
60004 | 青锋剑 | green-edge | sword | 2 | 出鞘时寒光照人，是少年行走江湖的第一位朋友。
60005 | 雁翎刀 | wild-goose | sabre | 2 | 刀身微弯如雁翎，北归的戍卒爱在刀柄系一缕乡愁。
60006 | 虎筋弓 | tiger-sinew | bow | 2 | 虎筋为弦，非臂力过人者不能开。
60007 | 醉仙葫 | wine-gourd | gourd | 2 | 倒过来永远还剩一口酒，刚好够壮一次胆。
60008 | 听雨伞 | rain-umbrella | umbrella | 2 | 撑开它，再急的雨也只剩下诗里的声音。
60009 | 翠羽剑 | jade-feather | sword | 3 | 轻如翠鸟掠水，剑过处涟漪才起。
60010 | 梨花枪 | pear-blossom | spear | 3 | 枪花抖开时如梨花满树，落下时已是寒冬。
60011 | 照心镜 | heart-mirror | mirror | 3 | 照不见容颜，只照得见心里藏着的那个人。
60012 | 秋水琴 | autumn-zither | zither | 3 | 秋水为弦，一曲便能洗去半生风尘。
60013 | 长明灯 | palace-lamp | lamp | 3 | 千年不灭，据说灯油是一句没说出口的诺言。
60014 | 百草鼎 | pill-cauldron | cauldron | 3 | 尝遍百草的药师所留，鼎壁仍有淡淡药香。
60015 | 霜星剑 | frost-star | sword | 4 | 坠星裹着万年寒霜，铸成之日炉火自熄。
60016 | 断月刀 | moon-cleaver | sabre | 4 | 刀光起处，天边明月缺了一角。
60017 | 追月弓 | moon-chaser | bow | 4 | 箭随月行，月在何处，箭便到何处。
60018 | 摄魂铃 | soul-bell | bell | 4 | 三声唤人，七声唤魂，第八声无人听过。
60019 | 碧玉葫 | jade-gourd | gourd | 4 | 葫中自有一方春色，装得下江河，也装得下委屈。
60020 | 炎羽扇 | fire-fan | fan | 4 | 火鸟遗羽制成，一扇暖春，再扇燎原。
60021 | 火灵珠 | fire-pearl | pearl | 4 | 地火深处孕育的灵珠，握在手里像握着一颗心跳。
60022 | 七星剑 | seven-stars | sword | 5 | 剑脊七星与北斗同辉，指向处便是归途。
60023 | 紫暮剑 | purple-dusk | sword | 5 | 收尽一日最后的霞光，只在黄昏出鞘。
60024 | 玄潮刀 | black-tide | sabre | 5 | 深海玄铁所铸，挥动时能听见潮声。
60025 | 镇海叉 | sea-trident | spear | 5 | 龙宫旧物，入水则浪平，出水则云涌。
60026 | 照妖镜 | demon-mirror | mirror | 5 | 万般变化，在镜前都要现出本来面目。
60027 | 镇山印 | mountain-seal | seal | 5 | 印落之处，群山俯首，地脉归位。
60028 | 青蕉扇 | banana-fan | fan | 5 | 昆仑青蕉之叶，一扇灭火，二扇生风，三扇落雨。
60029 | 莲心灯 | lotus-lamp | lamp | 5 | 灯焰是一瓣永不凋零的莲，照亮所有迷路的人。
60030 | 赤霄剑 | crimson-sky | sword | 6 | 赤云为鞘，长霄为锋，斩过真龙，也斩过天命。
60031 | 龙牙刀 | dragon-tooth | sabre | 6 | 老龙自断一牙相赠，只为换人间十年风调雨顺。
60032 | 擎天戟 | sky-halberd | spear | 6 | 天倾西北之时，有人以此戟撑住了一角苍穹。
60033 | 落日弓 | sun-shooter | bow | 6 | 弓弦一响，九日同坠，只余下一轮照着人间。
60034 | 破晓钟 | dawn-bell | bell | 6 | 钟声一响，长夜便没有理由再留下。
60035 | 昊天镜 | haotian-mirror | mirror | 6 | 上照三十三重天，下照九幽，中间照见众生。
60036 | 紫金葫芦 | purple-gold-gourd | gourd | 6 | 喊你一声敢不敢应？应了，便是葫中仙客。
60037 | 承天印 | heaven-seal | seal | 6 | 受命于天的古印，一方印面刻着九州山河。
60038 | 栖凤琴 | phoenix-zither | zither | 6 | 凤栖梧桐百年，梧桐成琴，凤鸣仍在弦上。
60039 | 龙渊珠 | dragon-pearl | pearl | 6 | 沉在龙渊最深处，珠光所及，万水朝宗。
60040 | 九州鼎 | nine-cauldron | cauldron | 6 | 九牧贡金所铸，鼎在，则天下在。
`;
export interface Treasure {
  id: number;
  name: string;
  /** its picture in the art */
  art: string;
  kind: Kind;
  /**
   * From 1 to 6. It picks the chips in treasures.ts, where level and refinement rows exist for
   * these six only, and from 4 on it brings bonds and stars.
   */
  aptitude: number;
  description: string;
  /** what it gives unforged */
  attack: number;
  /**
   * Filled from the second number of KINDS, the one for command.
   */
  hp: number;
  intelligence: number;
  speed: number;
}
/**
 * The four stats are the shares of the kind times aptitude + 1: 桃木剑, a sword of aptitude 1, gets
 * 14 * 2 = 28 attack and 8 * 2 = 16 hp, while 赤霄剑 of aptitude 6 gets 98 and 56.
 */
export const TREASURES: Treasure[] = table('id name art kind aptitude description', LIST).map(cells => {
  const kind = cells.kind as Kind,
    [attack, hp, intelligence, speed] = KINDS[kind].map(part => part * (+cells.aptitude + 1)) as [
      number,
      number,
      number,
      number,
    ];
  // The spread comes first so that the numbers replace the text cells of id and aptitude.
  return { ...cells, id: +cells.id, kind, aptitude: +cells.aptitude, attack, hp, intelligence, speed };
});
/** the good of its chips has an id of its own */
export const treasureChip = (id: number) => id - 24000;

/**
 * Members are names parted by commas without spaces, which treasures.ts turns into ids with
 * goodId. A treasure may belong to several suits, as 老兵枪 does. The percent counts for attack and
 * hp alike. Suits are numbered by their place, so a new one belongs at the end if the others are
 * to keep their ids.
 */
export const SUITS = table(
  'name members percent',
  `
初入江湖 | 桃木剑,老兵枪,素面扇 | 2
少年游 | 青锋剑,醉仙葫,听雨伞 | 3
边关月 | 雁翎刀,虎筋弓,老兵枪 | 3
琴心剑胆 | 秋水琴,翠羽剑 | 4
灯火阑珊 | 长明灯,照心镜,听雨伞 | 4
冰火两仪 | 霜星剑,炎羽扇,火灵珠 | 6
追星逐月 | 断月刀,追月弓,七星剑 | 7
四海升平 | 镇海叉,玄潮刀,龙渊珠 | 9
降妖伏魔 | 照妖镜,摄魂铃,莲心灯 | 8
壶中日月 | 醉仙葫,碧玉葫,紫金葫芦 | 9
上古三剑 | 七星剑,紫暮剑,赤霄剑 | 10
山河社稷 | 镇山印,承天印,九州鼎 | 12
擎天架海 | 擎天戟,落日弓,龙牙刀 | 12
天地清音 | 破晓钟,栖凤琴,昊天镜 | 12
`,
);

/** effect: a row of EffectConfig; value: thousandths that a level adds */
export interface Bond {
  id: number;
  name: string;
  picture: string;
  quality: number;
  /**
   * Names of kinds parted by single spaces; bondsOf compares whole words.
   */
  kinds: string;
  effects: [effect: number, value: number][];
  res: string;
}
/**
 * Turns the text cells into numbers: '101:16,106:12' becomes [[101, 16], [106, 12]].
 */
const bond = (
  cells: Record<'id' | 'name' | 'picture' | 'quality' | 'kinds' | 'effects' | 'res', string>,
): Bond => ({
  ...cells,
  id: +cells.id,
  quality: +cells.quality,
  effects: cells.effects.split(',').map(pair => pair.split(':').map(Number) as [number, number]),
});
/**
 * Each kind stands in exactly two lines, quality 4 before quality 5, and starsOf in treasures.ts
 * relies on both: it reads the ids of the first two bonds found. The first has level star + 1, the
 * second star - 1 but at least 0, so at star 0 they stand at 1 and 0, at star 2 at 3 and 1.
 */
export const BONDS = table(
  'id name picture quality kinds effects res',
  `
4001 | 人剑合一 | 剑 | 4 | sword | 101:24 | 佩戴者的武力达到原来的s
4002 | 剑气纵横 | 剑气 | 5 | sword | 101:16,106:12 | 佩戴者的武力与暴击达到原来的s
4003 | 刀不留情 | 刀 | 4 | sabre | 101:26 | 佩戴者的武力达到原来的s
4004 | 抽刀断水 | 水 | 5 | sabre | 101:16,108:12 | 佩戴者的武力与伤害达到原来的s
4005 | 力敌万夫 | 枪 | 4 | spear | 101:20,103:8 | 佩戴者的武力与统率达到原来的s
4006 | 所向披靡 | 攻击 | 5 | spear | 101:16,103:16 | 佩戴者的武力与统率达到原来的s
4007 | 箭无虚发 | 弓 | 4 | bow | 105:24 | 佩戴者的速度达到原来的s
4008 | 一箭双雕 | 羽 | 5 | bow | 105:16,106:16 | 佩戴者的速度与暴击达到原来的s
4009 | 余音绕梁 | 琴 | 4 | bell zither | 102:24 | 佩戴者的智力达到原来的s
4010 | 天籁 | 钟 | 5 | bell zither | 102:18,103:14 | 佩戴者的智力与统率达到原来的s
4011 | 明察秋毫 | 镜 | 4 | mirror lamp | 102:22 | 佩戴者的智力达到原来的s
4012 | 光照八方 | 灯 | 5 | mirror lamp | 102:16,107:12 | 佩戴者的智力与防护达到原来的s
4013 | 大肚能容 | 葫芦 | 4 | gourd cauldron seal | 103:24 | 佩戴者的统率达到原来的s
4014 | 稳如泰山 | 印 | 5 | gourd cauldron seal | 103:18,107:14 | 佩戴者的统率与防护达到原来的s
4015 | 灵犀 | 珠 | 4 | fan pearl umbrella | 102:14,105:10 | 佩戴者的智力与速度达到原来的s
4016 | 呼风唤雨 | 风 | 5 | fan pearl umbrella | 102:18,105:14 | 佩戴者的智力与速度达到原来的s
`,
).map(bond);
/** from the fourth aptitude on a treasure binds itself to whoever carries it */
export const bondsOf = ({ kind, aptitude }: Treasure) =>
  aptitude < 4 ? [] : BONDS.filter(({ kinds }) => kinds.split(' ').includes(kind));
