// What happens on the march and in the city: chests, choices, errands for disciples, and cheers of the city's people.
import { CITY } from '@art/places/city-places';
import type { AffairsConfig, ChapterEventConfig } from '@script/config/rows';
import { goodId, items } from './goods';
import { emojiPicture } from './looks';
import type { Content } from './tables';
import { table } from './text-table';
import { priceOf } from './worth';

/**
 * The cells of a row follow the column names given to table() further down: id, name, story. The
 * order of rows counts, because marchEvent walks them by position; a row put in the middle moves
 * the later ones to other turns.
 */
const CHESTS = `
101 | 路边旧箱 | 草丛里半埋着一口木箱，锁早锈断了。里面的东西，却擦得干干净净。
102 | 老树洞 | 松鼠从树洞里探出头，丢下一枚铜钱，又缩了回去。洞里似乎还有不少。
103 | 沉船 | 浅滩上搁着半艘旧船，舱底的油布包得严严实实。
104 | 山神庙 | 香案下压着一张字条：“取用随意，他日有余，请添一炷香。”
105 | 商队遗物 | 驼铃半掩在沙里，货箱上写着：赠与后来的赶路人。
106 | 石人之赠 | 路旁石人双手捧着一只匣子，昨日经过时，它手里分明是空的。
107 | 空营寨 | 敌军走得匆忙，灶上的粥还温着，粮袋却忘了带走。
108 | 听雨亭 | 亭中留着一局残棋，棋盘下面压着彩头。
`;
/**
 * Seven cells a row: after the story come both options, then both results in the same order, so
 * the sixth cell answers the fourth and the seventh answers the fifth. Each id also has its line
 * in TELLERS, so a new choice needs one there too.
 */
const CHOICES = `
201 | 拦路老者 | 一位老者横坐山道当中，说自己在等一个肯陪他下棋的人。 | 陪他下一局 | 绕道而行 | 棋下到一半，老者大笑而去，棋盒里留着一份谢礼。 | 走出十里，你在行囊里摸到一枚白子，和一小袋铜钱。
202 | 两只酒坛 | 路边酒肆的掌柜摆出两坛酒：一坛香气扑鼻，一坛默默无闻。他说，只送一坛。 | 选香的那坛 | 选不香的那坛 | 酒很好，弟子们喝得满面红光，士气大振。 | 坛子里没有酒，装的是掌柜年轻时用不上的盘缠。
203 | 受伤的白狐 | 一只白狐被夹住了脚，静静地看着你，也不叫。 | 替它包扎 | 放它自去 | 次日清晨，营帐外整整齐齐摆着一排灵草。 | 它走出几步又回头，从洞里叼来一样亮闪闪的东西。
204 | 夜半琴声 | 营地外有人弹琴，曲子你从没听过，却莫名想起了家。 | 循声而去 | 静静听完 | 琴师说，他只为走近的人弹最后一段，末了赠你一卷残谱。 | 曲终人散，晨露打湿的石上，留着一份薄礼。
205 | 断桥 | 桥断了一半，对岸的村民正急着送孩子过河求医。 | 就地修桥 | 游过去接人 | 桥修好了，村民把攒了三年的谢意塞进你怀里。 | 孩子的烧退了，他把最心爱的宝贝送给了你。
206 | 说书摊 | 说书先生正讲到你的事迹，错得离谱，满座却听得如痴如醉。 | 上台纠正 | 坐下听完 | 他当场改口，赏钱翻了一倍，非要与你对半分。 | 你从他的故事里，听出了一处藏宝的地方。
207 | 两个徒弟 | 铁匠的两个徒弟争执不下：一个说剑要快，一个说剑要稳。 | 剑要快 | 剑要稳 | 快剑徒弟欢呼一声，把得意之作送到你手上。 | 稳剑徒弟深深一揖，取出埋了三年的好铁。
208 | 迷雾林 | 林中起雾，前方有两盏灯笼，一盏红，一盏青。 | 跟着红灯笼 | 跟着青灯笼 | 红灯笼下是山村的喜宴，主家硬塞给你一份喜钱。 | 青灯笼下是采药的小童，分了你半篓灵药。
209 | 逃兵 | 一个小兵缩在草垛里，说他不是怕死，只是想先回去收麦子。 | 放他回家 | 留他同行 | 秋后，营中收到一车新麦，没有落款。 | 他一路种了三回麦子，军粮竟多出不少。
210 | 镜湖 | 湖面映出的不是你，而是小时候第一次握剑的那个孩子。 | 向他点头 | 伸手触水 | 孩子也点了点头。你胸中一清，修为精进。 | 涟漪散去，湖底露出一只旧木匣。
`;
/**
 * An errand has no options, so its two last cells are results alone: first how it ends well, then
 * how it ends when the disciples fall short. There are as many rows here as in SUITS, eight, so
 * one turn number picks the same position in both lists.
 */
const ERRANDS = `
301 | 护送药商 | 药商要穿过一片不太平的林子，想请几位弟子同行。 | 药材平安送到，药商留下两匣好药。 | 林中迷了路，好在人货无恙，改日再试。
302 | 夜探敌营 | 前方营火连绵，须得有人摸清虚实。 | 弟子们带回了布防图，还顺手牵走了粮车。 | 犬吠声起，弟子们全身而退，却没能靠近。
303 | 修补堤坝 | 大水将至，村口的堤坝裂了一道缝。 | 堤坝稳如山，村民抬来了谢礼。 | 水势太急，只堵住一半，村民仍煮了热汤相谢。
304 | 比武招亲 | 镇上摆下擂台，主家说赢了有重赏，不娶也成。 | 三招取胜，弟子红着脸捧回了赏金。 | 对面的姑娘实在厉害，弟子心服口服。
305 | 追回失马 | 驿站走失了十匹驿马，脚印一直通到山里。 | 十匹马，一匹不少，还多带回一匹小马驹。 | 山中起雾，马蹄声忽远忽近，只得先回。
306 | 驱散狼群 | 狼群围住了牧人的营地，天黑前必须赶到。 | 火把连成一线，狼群退了，牧人奉上最好的皮货。 | 狼王狡猾，绕开了埋伏，好在牧人平安。
307 | 古墓寻书 | 残碑上说，墓中藏着半部兵书。 | 兵书到手，墓主人的牌位前，多了一炷香。 | 机关太过精巧，弟子们决定先学好算术。
308 | 劝降山寨 | 寨主放话：派个说得过我的人来。 | 说了一夜，天亮时寨门大开。 | 酒喝光了，话没说完，寨主约好下回再辩。
`;
/** who stands by the road and tells of a choice or an errand */
export const TELLERS: [event: number, look: string][] = [
  [201, '老者?sex=man&age=elder&calling=taoist'],
  [202, '掌柜?sex=man&calling=merchant'],
  [203, '采药女?sex=woman&age=youth&calling=physician'],
  [204, '琴师?sex=woman&calling=dancer&weapon=zither'],
  [205, '村民?sex=man&calling=civilian'],
  [206, '说书人?sex=man&calling=strategist'],
  [207, '铁匠徒弟?sex=man&calling=servant'],
  [208, '采药童子?sex=man&age=child'],
  [209, '小兵?sex=man&age=youth&calling=soldier'],
  [210, '镜中孩童?sex=man&age=child'],
  [301, '药商?sex=man&calling=physician'],
  [302, '斥候?sex=woman&calling=soldier'],
  [303, '村中老妪?sex=woman&age=elder&calling=civilian'],
  [304, '镇上富户?sex=man&age=elder&calling=merchant'],
  [305, '驿卒?sex=man&calling=servant'],
  [306, '牧人?sex=man&calling=civilian&beard=long'],
  [307, '书生?sex=man&age=youth&calling=strategist'],
  [308, '寨主的信使?sex=man&calling=bandit'],
];
/** who suits an errand: camp, arms, quality, sex, least combat power */
const SUITS: [hint: string, conditions: string][] = [
  ['推荐派遣魏国弟子', '1|0|0|0|0'],
  ['推荐派遣蜀国持枪弟子', '2|4|0|0|0'],
  ['推荐派遣吴国弓手', '3|3|0|0|0'],
  ['推荐派遣女弟子', '0|0|0|2|0'],
  ['推荐派遣群雄骑手', '4|1|0|0|0'],
  ['推荐派遣盾兵', '0|2|0|0|0'],
  ['推荐派遣良将', '0|0|4|0|0'],
  ['推荐派遣蜀国女弟子', '2|0|0|2|0'],
];
/** what the city calls out while its army is rewarded, each with its face */
const CHEERS = [
  ['赞', '宗门万岁！'],
  ['喜欢', '掌门今日又俊了三分！'],
  ['大笑', '收成真好，晚上加菜！'],
  ['得意', '听说前线又打胜仗了？'],
  ['抱拳', '俺家娃也想拜师！'],
  ['惊讶', '新盖的楼，真气派！'],
  ['害羞', '出门小心，早些回来！'],
  ['微笑', '这太平日子，真好。'],
] as const;

// affairs of the city, each at its place on the map; the first option of a choice may cost coins
const BOXES = `
1001 | 650 760 | 匿名谢礼 | 山门外放着一筐鸡蛋，蛋下压着红纸：谢谢掌门修好了村口的桥。 | 银征收令 1, 仙玉 10
1002 | 850 790 | 枯井回声 | 孩子们说，往井里喊一声好，井里会扔东西上来。 | 招贤令 1, 仙玉 10
1003 | 710 850 | 云游道人 | 道人在门口睡了三天，醒来说，叨扰了，这点心意请收下。 | 仙玉 30, 御兽丹 10
`;
/**
 * The third cell is the price in coins and ends up in cost_nums1; 0 makes the choice free, and
 * only 1005 asks for something, 2000. The place is a pair of map pixels with a single space
 * between, counted from the top left corner.
 */
const QUARRELS = `
1004 | 560 1270 | 0 | 邻里之争 | 两家为一棵枣树争了十年，树在东家，枣落西家。 | 枣子平分 | 再种一棵 | 两家人坐在树下分枣，分着分着，结了亲家。 | 十年后会有两棵枣树。眼下，两家都谢你想得长远。
1005 | 940 1320 | 2000 | 戏班进城 | 戏班想在宗门前唱三天大戏，只求管饭。 | 管饭，再添赏钱 | 只管饭 | 锣鼓响了三天三夜，全城都记得这场好戏。 | 台柱子唱得格外卖力，因为饭菜实在好吃。
1006 | 750 1510 | 0 | 抓周 | 城中第一个足岁的娃娃，请掌门放一样东西在抓周席上。 | 放一把木剑 | 放一支毛笔 | 娃娃抱着木剑不肯撒手，咯咯直笑。 | 娃娃抓起毛笔，在你袖子上画了平生第一笔。
601 | 450 1770 | 0 | 灵兽进化 | 掌门，宗门有一头鲲迟迟无法完成进化。 | 前往查看 | 稍后再说 | 大鲲翻身入云，洒下一场带着金光的雨。 | 大鲲打了个哈欠，看来还没吃饱。
602 | 1050 1770 | 0 | 秘境地图 | 藏书阁翻出一张碎成小块的古图，拼好它，或能寻得秘境。 | 试着拼合 | 先收起来 | 古图合拢，一道微光指向远山。 | 还差几块，改日再拼吧。
`;
const CITY_ERRANDS = `
1007 | 550 1740 | 巡夜 | 近来夜里常有黑影掠过屋顶，百姓睡不安稳。 | 黑影原来是只偷鱼的大猫，如今它在粮仓当差。 | 黑影又溜了，明晚再守。
1008 | 540 2010 | 开渠引水 | 城南的田有些旱，需要人手开一条水渠。 | 水到渠成，田里响起蛙声。 | 挖到一块大石，只得改道。
`;
/**
 * The last cell is the discount in shop notation, where 5折 means half price. It goes to priceOf
 * together with the goods, so no amount of 仙玉 is written here by hand.
 */
const BARGAINS = `
1009 | 960 2010 | 急着回乡的商人 | 娘子就要生了！这批货，掌门看着给吧！ | 求仙令 1, 营造令 10 | 5折
1010 | 530 1090 | 西域货郎 | 我的骆驼说，它只驮得动一半。 | 御兽丹 50, 营造令 5 | 5折
`;
/** a few affairs wait at the fiefs */
const OUTSIDE = `
2001 | 1 | 越窑新瓷 | 会稽的窑工烧出一只雨过天青的碗，说要送给掌门盛饭。 | 仙玉 30, 银征收令 1
2002 | 2 | 秦淮灯会 | 建邺的百姓给掌门留了最亮的一盏灯。 | 仙玉 40, 招贤令 2
2003 | 3 | 铜雀旧瓦 | 邺城的工匠用旧瓦磨了一方砚台。 | 仙玉 50, 营造令 5
2004 | 4 | 帝都来客 | 许昌的老宫人送来一卷失传的乐谱。 | 仙玉 60, 求仙令 1
2005 | 5 | 月旦新评 | 汝南名士每月初一品评天下人物，这回把掌门排在了自己前头。 | 仙玉 60, 招贤令 2
2006 | 6 | 巨鹿药香 | 巨鹿的郎中治好了全城的风寒，余下的药材，挑了最好的送来。 | 仙玉 60, 洗髓灵露 3
2007 | 7 | 长安胡饼 | 长安西市新开的胡饼铺，头一炉热饼快马送到了山门。 | 仙玉 70, 营造令 5
2008 | 8 | 洛阳牡丹 | 洛阳花农种出一株并蒂牡丹，说只有掌门的院子配得上。 | 仙玉 70, 求仙令 1
2009 | 9 | 官渡沉船 | 渡口的船夫捞起一口旧箱，锁上还刻着前朝的年号。 | 仙玉 80, 银征收令 2
2010 | 10 | 乌巢新粮 | 当年烧成白地的粮仓，今秋又堆满了新麦，乡亲们请掌门先尝。 | 仙玉 80, 御兽丹 20
`;

/**
 * Builds a full row from the few fields that differ. The texts start empty so that no field is
 * missing, and more is spread last so that it wins over the defaults. Ids from the text tables are
 * strings and those of the cheers are numbers; the plus sign makes both numbers.
 */
const event = (
  id: number | string,
  eventname: string,
  eventDesc: string,
  more: Partial<ChapterEventConfig> = {},
) => ({
  id: +id,
  eventType: 1,
  res: '',
  eventDesc,
  eventname,
  option1Desc: '',
  option2Desc: '',
  result1Desc: '',
  result2Desc: '',
  ...more,
});
/**
 * The column names after story are the field names of ChapterEventConfig itself, so the rest
 * object texts can be spread straight into the row. A column renamed here would no longer fill its
 * field, and the empty default would stay.
 */
const chests = table('id name story', CHESTS).map(({ id, name, story }) => event(id, name, story)),
  choices = table('id name story option1Desc option2Desc result1Desc result2Desc', CHOICES).map(
    ({ id, name, story, ...texts }) => event(id, name, story, { eventType: 3, ...texts }),
  ),
  errands = table('id name story result1Desc result2Desc', ERRANDS).map(({ id, name, story, ...texts }) =>
    event(id, name, story, { eventType: 4, ...texts }),
  );
/** events of the march by the kind of their challenge, each kind in turn */
export function marchEvent(kind: 2 | 3 | 4, turn: number) {
  // The kind of a challenge is not the eventType of its row: chests are kind 2 here but keep
  // eventType 1, while choices and errands have 3 and 4 in both.
  const kinds = { 2: chests, 3: choices, 4: errands }[kind];
  // The remainder starts the list again after its end: with eight chests, turn 9 gives 9 % 8 = 1,
  // which is chest 102. Turns must be whole and not negative; -1 would find no row, and reading
  // its id would throw, since the exclamation mark checks nothing at run time.
  return kinds[turn % kinds.length]!.id;
}
/** hint and conditions of the errand of that number */
export const suitOf = (turn: number) => SUITS[turn % SUITS.length]!,
  /** of the first one on the march: whoever leads an army can do it */
  FIRST_ERRAND = ['推荐派遣战力300以上的弟子', '0|0|0|0|300'] as const;

/** the map of the city counts from its middle, upwards */
function onCity(place: string) {
  // Exactly one space may stand between the numbers. Two would put an empty piece between them,
  // which Number turns into 0 and which would then be taken for y.
  const [x, y] = place.split(' ').map(Number) as [number, number];
  // Only y is turned round, as it grows downwards in the tables and upwards in the game. On a map
  // 1500 wide and 3000 high, '650 760' would become '-100|740': left of the middle and above it.
  return `${x - CITY.w / 2}|${CITY.h / 2 - y}`;
}
/**
 * One affair fills a row in each of two tables. They are built together because row.event_id has
 * to equal story.id; nothing else joins them.
 */
interface Affair {
  row: AffairsConfig;
  story: ChapterEventConfig;
}
/**
 * Adds 10000 to the id for the story, in event_id and in the story alike: affair 1001 tells story
 * 11001. Both sums must change together. The defaults describe a free gift in the city that asks
 * nobody to be sent, and row overrides whatever differs. The kind of an affair stands in row.type
 * alone; its story keeps eventType 1 even for choices and errands.
 */
const affair = (
  { id, name, story }: { id: string; name: string; story: string },
  row: Partial<AffairsConfig>,
  texts: Partial<ChapterEventConfig> = {},
): Affair => ({
  row: {
    id: +id,
    type: 1,
    point: '0|0',
    event_id: 10000 + +id,
    item_ids1: '',
    item_nums1: '',
    cost_ids1: goodId('铜币'),
    cost_nums1: 0,
    cost_ids2: goodId('铜币'),
    cost_nums2: 0,
    emp_content: '',
    emp_num: 0,
    emp_conditions: '0|0|0|0|0',
    location: 0,
    ...row,
  },
  story: event(10000 + +id, name, story, texts),
});
/**
 * Renames what items() returns to the fields of the first goods slot, ready to be spread into an
 * affair. Affairs without goods skip it and keep the empty texts.
 */
const box = (goods: string) => {
  const { item_ids, item_nums } = items(goods);
  return { item_ids1: item_ids, item_nums1: item_nums };
};
/**
 * Each block takes out the cells it has to convert and leaves id, name and story for affair().
 * Boxes and the affairs of the fiefs set no type and so stay type 1; the latter have a location
 * from 1 to 10 instead of a point, which stays '0|0'.
 */
const affairs: Affair[] = [
  ...table('id place name story goods', BOXES).map(({ place, goods, ...line }) =>
    affair(line, { point: onCity(place), ...box(goods) }),
  ),
  ...table('id place cost name story option1Desc option2Desc result1Desc result2Desc', QUARRELS).map(
    ({ id, place, cost, name, story, ...texts }) =>
      affair({ id, name, story }, { type: 2, point: onCity(place), cost_nums1: +cost }, texts),
  ),
  ...table('id place name story result1Desc result2Desc', CITY_ERRANDS).map(
    ({ id, place, name, story, ...texts }, i) => {
      // Here the position in the table decides, not the id: 1007 is row 0 and takes suit 5, the
      // shield bearers, and 1008 takes suit 6. Swapping the two rows would swap their conditions
      // as well.
      const [emp_content, emp_conditions] = suitOf(i + 5);
      // The number of disciples grows with the row too: two for the first errand, three for the
      // second.
      return affair(
        { id, name, story },
        { type: 3, point: onCity(place), emp_num: i + 2, emp_content, emp_conditions },
        texts,
      );
    },
  ),
  ...table('id place name story goods price', BARGAINS).map(({ place, goods, price: share, ...line }) => {
    // The cell is called share here because priceOf returns a price of its own, and the two names
    // would clash.
    const { price, full } = priceOf(share, goods);
    // Both costs are set to 仙玉, since the defaults are coins. The first holds the price to pay,
    // the second the full one.
    return affair(line, {
      type: 4,
      point: onCity(place),
      ...box(goods),
      cost_ids1: goodId('仙玉'),
      cost_nums1: price,
      cost_ids2: goodId('仙玉'),
      cost_nums2: full,
    });
  }),
  ...table('id fief name story goods', OUTSIDE).map(({ fief, goods, ...line }) =>
    affair(line, { location: +fief, ...box(goods) }),
  ),
];

/**
 * Ids have to stay unique across all the lists joined here: the march uses 101 to 308, the cheers
 * 701 to 708, and the affairs lie above 10000. Cheers are numbered by position, so new ones belong
 * at the end.
 */
export const eventTables = {
  ChapterEventConfig: [
    ...chests,
    ...choices,
    ...errands,
    ...CHEERS.map(([face, text], i) => event(701 + i, '', text, { eventType: 7, res: emojiPicture(face) })),
    ...affairs.map(({ story }) => story),
  ],
  AffairsConfig: affairs.map(({ row }) => row),
} satisfies Content;
