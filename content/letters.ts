// What the mailbox holds: letters of the sect's own people when a player begins, and those of other lords now and then.
import { gift } from './goods';
import { table } from './text-table';

export const GREETINGS = table(
  'from title text goods',
  `
执事堂 | 掌门亲启 | 掌门初临，山门上下无不欢喜。库中清点出一份薄礼，聊助掌门重整山河。<br>此后若有要事，执事堂皆以书信相告，还望掌门得闲时开启信匣一观。 | 仙玉 100, 求仙令 2
藏经阁 | 江湖行路须知 | 一、铜币出自城中百业，劳工越多，产量越盛。<br>二、弟子为宗门之本，修炼、突破、升星，皆不可废。<br>三、遇强敌不必硬撑，回山养精蓄锐，他日再战。<br>四、结交好友，每日互赠薄礼，江湖路上便不孤单。<br>五、宗门每有晋升，便有新的豪杰慕名而来，招贤榜不妨常挂。 | -
`,
);
/** {0} is the name of the player's sect */
export const LETTERS = table(
  'title text goods',
  `
桃花酿成 | 后山桃花开得正好，新酿启封三坛，想起{0}与我比邻，特送一份共饮。 | 仙玉 10
借粮归还 | 前月蒙{0}接济，一山老小得以过冬。如今秋收，本利奉还，他日必有后报。 | 粮食 200
闻君大名 | 近日江湖上多有人谈起{0}。在下不才，愿与掌门结交，闲时切磋一二。 | -
商队过境 | 西域商队路过敝处，购得玉料若干，分赠四邻。{0}也有一份，望勿推辞。 | 仙玉 20
山中落雪 | 昨夜大雪封山，弟子们围炉夜话，说起{0}的旧事，不觉天明。望君珍重加衣。 | -
得胜而归 | 此番出征小胜，缴得矿石不少。前日借道{0}，不敢忘情，以此为谢。 | 矿石 5000
故人来访 | 有故人自远方来，问起{0}的去处，我已替掌门指了路。若他登门，备一盏热茶便是。 | -
求贤若渴 | 敝处得了两枚求仙令，门中弟子已满，无处可用，不如转赠{0}，成人之美。 | 求仙令 1
`,
);
export const goodsOf = ({ goods }: { goods: string }) =>
  goods === '-' ? { ids: '', nums: '' } : gift(goods);
