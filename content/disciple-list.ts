// The disciples of the four powers: id | name | quality | arms | look | story | first words in a battle | last words.
// A look is calling, sex and age, and the features that make a face its own.
// The third digit of an id is the power; 205 are the four whom legends call emperors.
import { table } from './text-table';

/**
 * The place of this text in the array at DISCIPLES, not the digit in its ids, gives these rows
 * camp 1. A row moved to another list changes camp even if its id stays, so both must be changed
 * together. The arms cell has to be one of 骑盾弓枪, since any other sign would end up as arms 0.
 */
const WEI = `
20101 | 顾长风 | 5 | 骑 | general man beard=none | 邺京羽林卫统领之子，十六岁单骑出塞，带回三十六部的降书。 | 长风万里，随我破阵！ | 风停了……马却还想跑。
20102 | 叶知秋 | 5 | 弓 | strategist man beard=none eyes=gentle | 见一叶而知天下秋。棋局、战局与人心，他都早你三步。 | 请落子，我已等你多时。 | 原来……这一步才是活棋。
20103 | 秦远山 | 4 | 盾 | general man elder | 守了四十年雁回关的老将，白发比城头的雪还早落下。 | 老夫在此，谁敢过关？ | 关门……替我关好。
20104 | 霍惊澜 | 4 | 骑 | cavalry man beard=none | 寒门出身的骑将，坐骑是他从狼口里救下的小马驹。 | 马蹄所至，皆是归途！ | 好马儿，自己回家去吧……
20105 | 温如晦 | 4 | 弓 | strategist man elder | 三朝帝师，讲学时温吞如水，布局时密不透风。 | 风雨如晦，且听老夫一言。 | 后生可畏……甚好，甚好。
20106 | 萧夜寒 | 5 | 枪 | master man beard=none weapon=sword top=tail | 夜里练剑从不点灯，他说剑若要人看见才快，那便不算快。 | 灯灭之前，剑已归鞘。 | 天……就要亮了么？
20107 | 裴昭 | 3 | 盾 | general woman | 替父从戎的将门独女，盾上刻着同袍四百人的名字。 | 有我在，伤不到你们！ | 名字……别漏刻了我的。
20108 | 韩铁衣 | 3 | 枪 | soldier man | 一身铁甲从不离身，据说连洗澡都只摘头盔。 | 铁衣未冷，再战！ | 这甲……总算能卸了。
20109 | 柳含烟 | 3 | 弓 | archer woman | 上林苑的猎户之女，百步外能射落柳叶而不惊飞鸟。 | 别动，一箭就好。 | 弦断了……你们先走。
20110 | 石不动 | 2 | 盾 | soldier man | 站岗时睡着过一次，三百贼人愣是没推动他。 | 俺不动，谁也甭想过！ | 俺……挪个窝歇会儿。
20111 | 马小哨 | 2 | 骑 | cavalry man youth | 驿站长大的小斥候，嘴里的柳哨能引来十里外的马群。 | 吁——哨声一响，跟我冲！ | 哨子……帮我收好。
20112 | 邓问樵 | 2 | 枪 | taoist man beard=moustache | 在太行山砍柴二十年，某日对着一棵老松悟出了枪法。 | 樵夫一个，借光借光！ | 柴……还没劈完呢。
20113 | 王二牛 | 1 | 盾 | civilian man | 力气大、饭量更大的庄稼汉，听说山门管饱便来了。 | 打完这仗有肉吃不？ | 俺娘说……打不过就跑。
20114 | 赵铁嘴 | 1 | 弓 | merchant man | 说书先生，把自己写进了每一段传奇，终于想去亲眼看看。 | 话说那一日，狭路相逢！ | 欲知后事……且听下回。
`;
const SHU = `
20201 | 沈听澜 | 5 | 枪 | general woman | 云岭剑阁首徒，少时枕江而眠，枪势便有了潮水的脾气。 | 潮来，枪便来了。 | 潮退了……还会再涨的。
20202 | 江暮白 | 5 | 枪 | master man beard=none weapon=zither eyes=phoenix | 白衣负琴的剑客，醉后在绝壁上题过一百零八首诗。 | 此剑，敬江上暮色。 | 诗……还差最后一句。
20203 | 白芷 | 4 | 盾 | physician woman | 药王谷的小师叔，治好过瘟神，也骂哭过侯爷。 | 先打一架，再给你上药。 | 药方在……左边袖子里。
20204 | 谢流萤 | 5 | 弓 | master woman eyes=almond | 夏夜出生，满谷流萤为她照路。她的剑光也像萤火，冷而不灭。 | 数到三，萤火便会亮起。 | 别怕黑……我把萤火留下。
20205 | 苏小棠 | 4 | 弓 | strategist woman youth | 天工坊最年少的掌案，机关木鸟能替她去隔壁山头偷果子。 | 新机关，正好拿你试试！ | 图纸我……藏在树洞里啦。
20206 | 云栖鹤 | 4 | 枪 | taoist man beard=none | 与一只老鹤同住云岭之巅，下山只为替它买鱼。 | 鹤唳一声，云便散了。 | 鱼……记得喂它。
20207 | 司空照 | 5 | 骑 | taoist man beard=none headgear=lotus | 观星楼最后一位楼主，骑青牛入世，说要还天下一个太平。 | 星象说，今日你该认输。 | 星落……便是归位。
20208 | 唐九针 | 3 | 弓 | archer woman | 蜀中唐家的绣娘，绣花只用八针，第九针从不落在布上。 | 第九针，送你了。 | 花样……就照旧绣吧。
20209 | 杜青峰 | 3 | 枪 | master man weapon=sword | 青城外门弟子，剑法平平，胜在从不迟到也从不早退。 | 弟子杜青峰，前来应卯！ | 替我……记一笔假。
20210 | 罗大锤 | 2 | 盾 | servant man | 铁匠铺的大师兄，徒手能试出一块铁的年纪。 | 吃我一锤！ | 炉火……别让它熄了。
20211 | 竹小满 | 2 | 弓 | archer woman youth | 竹林里长大的丫头，弓是竹子做的，箭也是，连饭碗都是。 | 看箭！哎，偏了一点点。 | 竹笋……该挖啦。
20212 | 木三川 | 2 | 骑 | cavalry man | 茶马古道上的赶马人，三条大川都涉过，从没丢过一匹马。 | 驾！前头路我熟。 | 马帮……往南走。
20213 | 阿柴 | 1 | 枪 | civilian man youth | 剑阁烧火的小童，天天用火棍比划，竟真有几分样子。 | 看我这招火棍出山！ | 饭……要糊了。
20214 | 老茶头 | 1 | 盾 | servant man elder | 山门口卖了一辈子茶，没人记得他为何从不让刀客坐下。 | 客官，茶凉了伤身呐。 | 茶钱……就免了吧。
`;
const WU = `
20301 | 陆沉舟 | 5 | 弓 | archer man beard=none headgear=straw | 破釜沉舟的那一夜，他在江心射灭了敌军所有的灯。 | 灯下的人，小心了。 | 船还在……人就还在。
20302 | 闻人雪 | 5 | 弓 | archer woman | 江南十年不雪，她出生那天却落满了城。箭过处，亦有霜。 | 雪落无声，箭也是。 | 下雪了么……真好。
20303 | 宋晚照 | 4 | 枪 | dancer woman | 画舫上的剑舞名动江东，看懂的人只当是舞，看不懂的人没能回来。 | 一曲未终，请君莫走。 | 这一舞……谢幕了。
20304 | 周泊雨 | 4 | 弓 | strategist man beard=none | 水师书记出身，听雨点打篷的声音便知明日风向。 | 东风已到，该起火了。 | 雨停了……账还没算完。
20305 | 凌沧浪 | 4 | 枪 | general man beard=none | 龙王庙里捡回来的孤儿，水性比鱼好，脾气比浪大。 | 浪头来了，站稳喽！ | 把我……还给大江。
20306 | 祝明月 | 3 | 骑 | cavalry woman | 江东马场主的幺女，逃婚那天把迎亲的马全带走了。 | 挡路的，让一让！ | 马……都放了吧。
20307 | 龙行川 | 5 | 枪 | general man beard=none headgear=wings | 手握四海水符，百舸听他一人号令，却怕极了家中老母。 | 百川听令，随我入海！ | 娘……孩儿这就回。
20308 | 江小渔 | 3 | 盾 | servant woman youth | 渔村小姑娘，用一口铁锅挡下过水匪的鱼叉。 | 我这口锅，可结实了！ | 锅……没漏吧？
20309 | 崔十三 | 3 | 弓 | bandit man | 前水寨十三当家，金盆洗手时嫌盆太小，索性投了宗门。 | 老行当了，别怪兄弟。 | 这回……真洗手了。
20310 | 何老帆 | 2 | 盾 | servant man elder | 撑了五十年船，浪有多高看一眼云就知道。 | 扶稳了，要起风喽。 | 靠岸……慢慢靠。
20311 | 慕容霜 | 5 | 骑 | general woman eyes=phoenix | 前朝公主，复国路上救下一城百姓，从此再没提过复国。 | 霜刃在此，何人试锋？ | 故国……原来就在身边。
20312 | 水生 | 1 | 枪 | civilian man youth | 生在船上、长在船上，第一次走平地还晕了三天。 | 我、我可不怕你！ | 又晕……了。
20313 | 钱串儿 | 2 | 弓 | merchant man youth | 钱塘码头的小掌柜，算盘珠子弹出去比弹弓还准。 | 一颗珠子三文，记账！ | 本钱……亏光了。
20314 | 菱角 | 1 | 弓 | civilian woman youth | 采菱女，腰间常挂一串菱角，渴了吃，急了扔。 | 请你吃菱角！ | 篮子……帮我提着。
`;
const FREE = `
20401 | 楚云深 | 5 | 骑 | cavalry man beard=stubble eyes=phoenix | 大漠驼队的引路人，最深的沙暴里也只认一颗星。 | 沙暴将至，你往哪里躲？ | 顺着那颗星……走。
20402 | 裴无咎 | 4 | 盾 | monk man | 曾是最快的刀，如今是最慢的禅。放下屠刀那日，江湖静了三天。 | 施主，贫僧劝你慢一点。 | 善哉……无咎矣。
20403 | 独孤问 | 4 | 枪 | master man elder weapon=sword | 问遍天下高手，只想听一个答案：剑的尽头是什么。 | 老朽只问一剑。 | 原来尽头……是剑鞘。
20404 | 乌兰珠 | 4 | 骑 | cavalry woman | 草原大汗最小的女儿，随身带着故乡的一抔土和一壶酒。 | 草原的鹰，从不回头！ | 把酒……洒在草上。
20405 | 宫羽商 | 3 | 弓 | master woman | 盲眼琴师，能从脚步里听出你今天的心事。 | 你的心跳，乱了半拍。 | 弦外……还有音。
20406 | 铁头陀 | 3 | 盾 | monk man | 撞破过寺里三口大钟，方丈送他下山，让他去撞世间不平。 | 洒家头硬，你随意！ | 咚……这声真好听。
20407 | 花满蹊 | 3 | 枪 | dancer woman | 走到哪里，哪里的路旁就种满花；有人说那是她留给仇家的记号。 | 踩坏我的花，要赔的。 | 明年……花还会开。
20408 | 百里飞 | 3 | 弓 | archer man beard=none headgear=band | 送信的游侠，百里之内当日必达，从没问过收信人是谁。 | 有你一封急信！ | 信……已送到。
20409 | 赫连苍 | 5 | 骑 | general man eyes=tiger | 塞外十八部共主，身披狼裘，独爱中原的诗与糖葫芦。 | 苍狼出塞，月也要让路！ | 狼群……会记得我的路。
20410 | 酒疯子 | 2 | 枪 | taoist man elder | 醉时剑法通神，醒来一招不记得，所以从不敢醒。 | 嗝——看剑，哪边是你？ | 酒……醒了，糟糕。
20411 | 燕三 | 2 | 弓 | bandit man | 专偷贪官的飞贼，每次都留下欠条，至今欠着天下三万两。 | 借你首级……咳，钱袋一用。 | 欠条……烧了吧。
20412 | 胡月儿 | 2 | 骑 | merchant woman | 西域香料商队的女东家，骆驼和伙计都怕她皱眉。 | 买一送一，接好了！ | 货……别弄湿了。
20413 | 狗剩 | 1 | 盾 | civilian man youth | 破庙里的小乞儿，把最后半个馒头分给过一位路过的仙人。 | 俺有馒头，你别打俺！ | 馒头……留给你。
20414 | 凤栖梧 | 5 | 弓 | master woman weapon=flute | 南疆凤凰林的守林人，百鸟听她吹一片梧桐叶。 | 百鸟，朝凤。 | 火里……还有新芽。
`;
/**
 * Row order carries meaning here: legend() gives the first row camp 1, the second 2 and so on, so
 * 姜沧月 in the third row belongs to 3. Swapping two rows swaps their powers, and a fifth row would
 * get a camp 5 that Person does not know.
 */
const LEGENDS = `
20501 | 姬长庚 | 6 | 骑 | emperor man beard=long eyes=phoenix | 大魏开国之君，诈死隐居云岭，只为替山门扫三年落叶。 | 朕许久，不曾亲征了。 | 江山……交给少年人吧。
20502 | 云太虚 | 6 | 枪 | master man elder weapon=sword beard=long | 剑阁祖师，闭关一甲子，出关第一句话是问谁动了他的茶。 | 一剑，且看仔细。 | 老夫……再去睡一甲子。
20503 | 姜沧月 | 6 | 弓 | emperor woman | 沧海之上的女君，潮汐是她的仪仗，明月是她的弓。 | 月满弦时，潮便来朝。 | 潮汐……自会替我归来。
20504 | 东方既明 | 6 | 盾 | strategist man headgear=coronet eyes=phoenix | 天机阁主，算尽天下却算不出自己的晚饭，于是留在了宗门。 | 天光既明，诸位请回。 | 这一卦……我竟算漏了。
`;

export interface Person {
  /**
   * More than a key: discipleChip adds 10000 to it for the pieces, and disciples.ts draws the
   * small differences in attributes and speed from its remainders. A new id therefore also means
   * slightly different strength and other voice names.
   */
  id: number;
  /**
   * Fetters and tales are looked up by this text, and the wishes and newcomers in draws.ts are
   * written with it too. A new name has to be carried into those lists, or fettersOf finds no
   * fetter for it.
   */
  name: string;
  /** 1 魏, 2 蜀, 3 吴, 4 群 */
  camp: number;
  /**
   * From 1 to 6. Lists such as base, HEARTS and PIECES are read at quality - 1, so a 7 would read
   * past their end and turn attributes into NaN.
   */
  quality: number;
  /** 1 骑, 2 盾, 3 弓, 4 枪 */
  arms: number;
  calling: string;
  /**
   * Either man or woman; disciples.ts turns man into 1 and whatever else stands here into 2.
   */
  sex: string;
  /** as the art takes it: sex=man&calling=general */
  look: string;
  story: string;
  words: string;
  lastWords: string;
}
/**
 * Splits a look cell into bare words and key=value features. Bare words count by their order,
 * calling before sex before age, while features may stand anywhere among them. The enemies' looks
 * pass through here as well, so a change of format reaches both sides.
 */
export function lookOf(text: string): Pick<Person, 'calling' | 'sex' | 'look'> {
  // Age may be left out and becomes adult. Calling and sex may not: the cast only quiets the type
  // checker, and a missing sex would be written out as sex=undefined. Words must be parted by
  // single spaces, because a double one yields an empty bare word that pushes the others out of
  // place.
  const words = text.split(' '),
    [calling, sex, age = 'adult'] = words.filter(word => !word.includes('=')) as [string, string, string?],
    features = words.filter(word => word.includes('='));
  // Sex comes before calling here although the cell has them the other way round. "general man
  // elder" becomes sex=man&calling=general&age=elder, and features follow in the order written.
  // The result has no leading or trailing &, so callers can append further pairs, as enemy-list.ts
  // does with camp.
  return { calling, sex, look: [`sex=${sex}`, `calling=${calling}`, `age=${age}`, ...features].join('&') };
}
/**
 * Turns the text of one power into persons; i is the place that flatMap passes in, hence camp i +
 * 1. The raw look is taken out of the cells first, so that the one from lookOf stands in the
 * result. Cells are text, which is why id and quality are converted. Arms are found by position: 枪
 * is at index 3 and becomes 4.
 */
const power = (text: string, i: number): Person[] =>
  table('id name quality arms look story words lastWords', text).map(
    ({ id, quality, arms, look, ...texts }) => ({
      ...texts,
      ...lookOf(look),
      id: +id,
      camp: i + 1,
      quality: +quality,
      arms: '骑盾弓枪'.indexOf(arms) + 1,
    }),
  );
/**
 * Replaces the camp 1 that power(LEGENDS, 0) gives to all four, working on a copy.
 */
const legend = (person: Person, i: number): Person => ({ ...person, camp: i + 1 });

/**
 * The order of the four lists fixes camps 1 to 4. Legends go through power separately, because as
 * a fifth list they would all get camp 5. They come last, and disciples.ts keeps this order in its
 * table.
 */
export const DISCIPLES = [...[WEI, SHU, WU, FREE].flatMap(power), ...power(LEGENDS, 0).map(legend)];
/** the good of the pieces that call a disciple to the sect and raise his stars */
export const discipleChip = (id: number) => id + 10000;
