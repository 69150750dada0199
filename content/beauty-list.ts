// The beauties: who they are, how they are met, and what they wear.
import { lookOf } from './disciple-list';
import { table } from './text-table';

const LIST = `
1001 | 苏玉容 | 4 | courtier woman youth | 苏小棠,叶知秋 | 初入山门时相伴 | 太傅府的二小姐，通诗书，善丹青，为躲一门亲事住进了云岭。 | 掌门今日怎有空来看我？|新画了一幅云岭晚照，请你题字。|山中月色正好，陪我走走吧。
1002 | 花解语 | 4 | dancer woman youth | 宋晚照,花满蹊 | 初入山门时相伴 | 能听懂花开声音的舞姬，一袭红裙走过，半城海棠都往窗外探头。 | 你猜这朵花方才说了什么？|再看下去，我可要收茶钱了。|这支舞，只跳给懂的人看。
1003 | 孟青禾 | 3 | courtier woman youth | 白芷,王二牛 | 初入山门时相伴 | 农家女子，识得百草百谷，能把荒坡种成三月的江南。 | 新米下锅了，留下吃饭吧。|田埂滑，你牵着我走。|等稻子黄了，我有话对你说。
1004 | 杜若 | 2 | physician woman youth headgear=bare | - | 通关主线第2章 | 采药时从崖边救起过一只白鹤，从此鹤群替她看守药圃。 | 手伸出来，我把把脉。|心跳这样快，可不是病。|这味药叫当归，你记住了么？
1005 | 温酒酒 | 3 | merchant woman youth | - | 通关主线第4章 | 十里长亭外小酒垆的女掌柜，记得每位客人最后喝的那一壶。 | 老样子？酒温好了。|醉话我听过许多，就爱听你的。|今夜打烊早，门却给你留着。
1006 | 秋水遥 | 3 | master woman youth weapon=zither | - | 宴席偶遇 | 江心孤岛上的琴师，琴声能让走错的船找到归途。 | 潮声太吵，靠近些听。|这首曲子还没有名字，你来取。|弦断了也好，能与你多说会儿话。
1007 | 明月奴 | 4 | dancer woman youth headgear=veil | 乌兰珠,胡月儿 | 招贤馆偶得 | 西域商队带来的胡旋舞者，腕上银铃走到哪里，哪里便是集市。 | 你们中原人，看舞也要皱眉吗？|铃响三声，就是想你了。|等沙枣花开，带我回去看看。
1008 | 阮青丝 | 2 | civilian woman youth | - | 通关主线第6章 | 织坊绣娘，一根青丝能绣出整座长安的灯火。 | 别动，这里开线了。|绣了一对鸳鸯，一只像你。|线再长，也有绣完的时候吧。
1009 | 姜离 | 5 | general woman youth headgear=diadem | 姜沧月,龙行川 | 通关主线第12章 | 沧海女君的侄女，偷了一艘楼船来看看陆上的春天。 | 陆上的路，怎么都不晃呢？|我教你辨风向，你教我放纸鸢。|若我回了海上，你会追来么？
1010 | 商羽 | 5 | courtier woman youth weapon=zither | 宫羽商,江暮白 | 登录七日相赠 | 宫中乐正，因一曲失传的古谱辞官入山，谱子就藏在云岭的松涛里。 | 你听，松涛起调了。|五音之中，我独缺一个知音。|这一曲终了，便不弹给旁人听了。
1011 | 云想衣 | 6 | dancer woman youth headgear=diadem | 云太虚,云栖鹤 | 幸运石兑换 | 传说中织云为裳的仙子，下凡只因人间有人夸过她的晚霞。 | 今日的晚霞，是特意为你织的。|人间的糖葫芦，天上可没有。|若有一日云散了，记得抬头。
1012 | 姬无双 | 6 | emperor woman youth | 姬长庚,顾长风 | 国公宴席相识 | 大魏长公主，十五岁监国，二十岁还政，只带走了一把旧纸伞。 | 放下礼数，今日没有公主。|这天下我看过了，不如看你。|伞给你，我淋一会儿雨。
`;
/** beauty | name | the function by which it is won | what differs from her look */
const SKINS = `
1001 | 霓裳羽衣 | 154 | calling=dancer
1002 | 海棠春睡 | 154 | outfit=3
1003 | 采薇 | 154 | outfit=3
1005 | 杏花酒旗 | 50 | outfit=3
1007 | 楼兰旧梦 | 154 | outfit=3
1009 | 踏浪行 | 50 | calling=dancer
1010 | 清商乐 | 154 | outfit=3
1011 | 九天霞帔 | 153 | outfit=3
1012 | 长安夜雨 | 153 | calling=courtier&weapon=parasol
`;

export const BEAUTIES = table('id name quality look friends road story lines', LIST).map(beauty => ({
  ...beauty,
  ...lookOf(beauty.look),
  id: +beauty.id,
  quality: +beauty.quality,
  friends: beauty.friends === '-' ? [] : beauty.friends.split(','),
}));
export type Beauty = (typeof BEAUTIES)[number];

interface Skin {
  id: number;
  beauty: number;
  name: string;
  /** the function by which it is won, 0 for what she always wore */
  road: number;
  /** another dress on the same face */
  dress: string;
}
export const BEAUTY_SKINS: Skin[] = BEAUTIES.flatMap(({ id }) => [
  { id: id * 10 + 1, beauty: id, name: '素衣', road: 0, dress: '' },
  ...table('beauty name road dress', SKINS)
    .filter(skin => +skin.beauty === id)
    .map(({ name, road, dress }) => ({ id: id * 10 + 2, beauty: id, name, road: +road, dress })),
]);
/** pictures of a skin are named so */
export const skinPicture = ({ id, beauty }: Skin) => `${beauty}_${id % 10}`;
