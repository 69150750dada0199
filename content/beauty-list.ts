// The beauties: who they are, how they are met, and what they wear.
import { lookOf } from './disciple-list';
import { table } from './text-table';

/** goal: what the sect has achieved when she comes by herself; three of them may be chosen at the first meeting */
const LIST = `
1001 | 苏玉容 | 4 | courtier woman youth | 苏小棠,叶知秋 | login 3 | 太傅府的二小姐，通诗书，善丹青。第一幅云岭图，就挂在大殿正中。 | 掌门来得正好，茶刚过第二泡。|新画了一幅云岭晚照，请你题字。|山中月色正好，叫上大家走走吧。
1002 | 花解语 | 4 | dancer woman youth | 宋晚照,花满蹊 | recruit 60 | 能听懂花开声音的舞者，一曲未了，半城海棠都往窗外探头。 | 你猜这朵花方才说了什么？|新舞叫“春汛”，踩错拍子的人罚浇花。|再白看下去，我可要收茶钱了。
1003 | 孟青禾 | 3 | courtier woman youth | 白芷,王二牛 | upgrade 60 | 农家出身，识得百草百谷，能把荒坡种成三月的江南。 | 新米下锅了，留下吃饭吧。|田埂滑，走慢些，别踩着秧苗。|等稻子黄了，请全宗门喝新酒。
1004 | 杜若 | 2 | physician woman youth headgear=bare | - | points 10 | 采药时从崖边救起过一只白鹤，从此鹤群替她看守药圃。 | 手伸出来，我把把脉。昨夜又熬灯了吧？|这味药叫当归，提醒人早些回家。|白鹤偷了我两株灵芝，你来评评理。
1005 | 温酒酒 | 3 | merchant woman youth | - | points 20 | 十里长亭外小酒垆的女掌柜，记得每位客人讲过的故事。 | 老样子？酒温好了，不许赖账。|江湖消息一壶一条，童叟无欺。|今夜打烊早，我要去看灯会。
1006 | 秋水遥 | 3 | master woman youth weapon=zither | - | floor 20 | 江心孤岛上的琴师，琴声能让走错的船找到归途。 | 潮声太吵，我把琴调高了半音。|这首曲子还没有名字，你来取。|弦断了三根，正好歇一日。
1007 | 明月沙 | 4 | dancer woman youth headgear=veil | 乌兰珠,胡月儿 | recruit 120 | 随西域商队而来的胡旋舞者，腕上银铃走到哪里，哪里便是集市。 | 你们中原人，看舞也要皱眉吗？|铃响三声，就是集市开张。|等沙枣花开，我带你们去看大漠。
1008 | 阮青丝 | 2 | civilian woman youth | - | points 30 | 织坊绣娘，一根青丝能绣出整座长安的灯火。 | 别动，你袖口开线了。|绣了一幅长安灯市，数数有几盏灯？|线总有绣完的时候，故事没有。
1009 | 姜离 | 5 | general woman youth headgear=diadem | 姜沧月,龙行川 | points 60 | 沧海女君的侄女，借了一艘楼船来看看陆上的春天。 | 陆上的路，怎么都不晃呢？|我教你辨风向，你教我放纸鸢。|若我回了海上，记得用漂流瓶来信。
1010 | 商羽 | 5 | courtier woman youth weapon=zither | 宫羽商,江暮白 | login 7 | 宫中乐正，因一曲失传的古谱辞官入山，谱子就藏在云岭的松涛里。 | 你听，松涛起调了。|我缺一位肯说实话的听众。|这一曲还差一声鼓，你来敲。
1011 | 云想衣 | 6 | dancer woman youth headgear=diadem | 云太虚,云栖鹤 | stars 90 | 传说中织云为裳的仙子，下凡只因人间有人夸过她的晚霞。 | 今日的晚霞，是特意织给云岭的。|人间的糖葫芦，天上可没有。|若有一日云散了，记得抬头。
1012 | 姬无双 | 6 | emperor woman youth | 姬长庚,顾长风 | level 30 | 大魏长公主，监国五年，天下太平便还了政，只带走一把旧纸伞。 | 放下礼数，今日没有公主。|天下我管过五年，还是种花省心。|伞给你，我淋一会儿雨。
`;
/** beauty | name | what differs from her look */
const SKINS = `
1001 | 霓裳羽衣 | calling=dancer
1002 | 海棠春晓 | outfit=3
1003 | 采薇 | outfit=3
1005 | 杏花酒旗 | outfit=3
1007 | 楼兰旧梦 | outfit=3
1009 | 踏浪行 | calling=dancer
1010 | 清商乐 | outfit=3
1011 | 九天霞帔 | outfit=3
1012 | 长安夜雨 | calling=courtier&weapon=parasol
`;

export const BEAUTIES = table('id name quality look friends goal story lines', LIST).map(beauty => ({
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
  /** she has always worn it; nothing gives the others yet */
  isFirst: boolean;
  /** another dress on the same face */
  dress: string;
}
export const BEAUTY_SKINS: Skin[] = BEAUTIES.flatMap(({ id }) => [
  { id: id * 10 + 1, beauty: id, name: '素衣', isFirst: true, dress: '' },
  ...table('beauty name dress', SKINS)
    .filter(skin => +skin.beauty === id)
    .map(({ name, dress }) => ({ id: id * 10 + 2, beauty: id, name, isFirst: false, dress })),
]);
/** pictures of a skin are named so */
export const skinPicture = ({ id, beauty }: Skin) => `${beauty}_${id % 10}`;
