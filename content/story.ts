// The story of the campaign: one scene before each chapter, and the first meeting with the beauties.
// A line is 'speaker: words'; 我 is the player. '? question | first answer | second answer' asks,
// and the two lines after it are the replies to the answers.
import type { PlotAlternativeConfig, PlotConfig, PlotDialogueConfig } from '@script/config/rows';
import { DISCIPLES } from './disciple-list';
import type { Content } from './tables';

/**
 * Scenes belong to chapters by position alone: the first is chapter 1, the second chapter 2. One
 * put in or taken out in the middle moves the ids of all scenes after it.
 */
const CHAPTERS = `
老茶头: 掌门，山门的锁都锈死了，您这一推，倒把半扇门推下来了。
我: 正好，天亮得透些。师父说的青螺渡，往哪边走？
老茶头: 下山往东。翻江帮占着渡口收过路钱，咱宗门的茶叶，三个月没运出去喽。
? 先礼后兵，还是直接动手？ | 先送一壶茶去 | 带上弟子就走
老茶头: 茶送到了，碗也让他们砸了。掌门，这下理全在咱这边。
老茶头: 好嘞！我把炉火压一压，等您回来喝热的。
我: 那就从青螺渡开始，把断了的路，一条条接回来。

江小渔: 你们就是打跑翻江帮的人？我……我想跟你们学本事！
我: 学本事很苦，怕不怕？
江小渔: 我拿铁锅挡过鱼叉，你说怕不怕？落梅溪的山贼昨夜抢走了药商，我认得路！

沈听澜: sex，师父的掌门印在发烫。会稽城下有东西在应它。
我: 师父最后说的是“十城之下”……后半句没来得及讲。
沈听澜: 三百年前天柱崩折，九州灵脉断成十段，各自沉睡在一座大城之下。原来是真的。
我: 会稽就是第一座。守将是谁？
沈听澜: 山越的大头领。他不知道自己枕着什么睡觉，只知道近来夜夜好梦。

白芷: 寒山驿病倒了一百多人，你们要打仗，先等我把药熬完。
我: 这病来得蹊跷。
白芷: 井里有人投了玄冥砂。懂得用它的，只有北边的玄冥宫。他们也在找灵脉。

陆沉舟: 白鹭洲的烽火，昨夜是我射灭的。
我: 阁下帮了我们大忙，为何？
陆沉舟: 有人出重金买我守洲，定金是三箱玄冥砂。我不收会让井水变黑的钱。

叶知秋: 久仰。建邺的棋局我替你们看过了，城中守军三万，可用之兵不过八千。
我: 阁下是邺京的人，为何帮江东？
叶知秋: 我不帮江东，也不帮邺京。我只是想看看，这盘棋里多出来的一枚子，会落在哪里。
? 眼前这位谋士，信几分？ | 信他的棋 | 只信自己的眼睛
叶知秋: 好。那便从水门入，三更天，潮正满。
叶知秋: 更好。那就请掌门亲眼看看，三更天的水门。

宋晚照: 芦花荡的水匪抢了我的画舫，还说我的舞不值三文钱。
我: 姑娘想讨个公道？
宋晚照: 我想让他们再看一遍，这次，看完再走。

崔十三: 千帆港？嘿，那地方我熟，当年我排行十三，管的就是那片码头。
我: 旧日弟兄还在？
崔十三: 在。一半想跟我喝酒，一半想要我脑袋。咱赶在前一半醒着的时候去。

闻人雪: 听潮崖上，有人用海潮炼丹。潮声已经哑了七天。
我: 又是玄冥宫。
闻人雪: 他们要的不是丹，是东南灵脉的回响。掌门，江东这一仗，该收尾了。

秦远山: 老夫守了四十年关，头一回有人递拜帖来攻城。
我: 邺城之下压着第三段灵脉，它若被玄冥宫所得，漳水两岸将寸草不生。
秦远山: ……老夫奉命守城，不敢徇私。但城东那段墙，去年就该修了。

霍惊澜: 铁马坡上全是无主的战马，夜里嘶鸣，像在等人。
我: 它们的主人呢？
霍惊澜: 二十年前战死在坡下。今晚，我们替他们把这条路走完。

裴昭: 许昌城门上挂着我父亲的旧盾。他们说，谁拿得下来，就归谁。
我: 你一个人去？
裴昭: 一个人去，是寻仇。带着大伙儿去，是回家。

温如晦: 枫林古道三十里，埋伏了三重。老夫讲学时，这题出给过学生。
我: 可有人答得上来？
温如晦: 有。如今他就埋伏在第三重里。

独孤问: 藏书岭上有一卷残谱，写着剑的尽头。可守岭的人不让看。
我: 若看到了，你便不问了？
独孤问: 看到了，便换个问题。比如，尽头之后呢？

花满蹊: 断桥镇的花，一夜全枯了。谁干的，我就在他门口种满荆棘。
我: 枯痕一路往西，是有人抽走了地气。
花满蹊: 那就一路种过去。

萧夜寒: 汝南。灯灭之后，再跟我来。
我: 城里有你的旧识？
萧夜寒: 有一个欠我一盏灯的人。他现在替玄冥宫守脉眼。

司空照: 昨夜星象，月落原上空少了三颗星。
我: 星也能被偷走？
司空照: 被借走的。借星之人，要在巨鹿开一座倒悬的祭坛。我们还有四日。

玄冥使: 来得好快。小掌门，你师父当年也是这般快，可惜终究慢了半步。
我: 你见过我师父？
玄冥使: 何止见过。那枚掌门印，本来有两枚。
沈听澜: sex，莫听他乱你心神。先夺回巨鹿的脉眼，再问他不迟！

姬长庚: 掌门要出雁回关？老朽扫了三年山门的落叶，从未见您带这么多人出门。
我: 老人家，您怎么跟到这里来了？
姬长庚: 关上的将军，小时候偷过老朽的枣子。见了老朽，总得让一让路。

白芷: 烟柳渡的船夫说，夜里渡河，会听见水下有人念经。
我: 念的什么？
白芷: 念的是名字。三百年前，守天柱的人的名字。

祝明月: 赤霞岭有一匹谁也驯不服的野马！我赌它会跟我走。
我: 先说好，赌什么？
祝明月: 赌长安城的城门。我骑着它，从门里冲出去，你们冲进来。

姬长庚: 长安啊……城墙上第三排的砖，是朕当年亲手砌歪的。
我: 朕？！
姬长庚: 咳，老朽。老朽说顺嘴了。
沈听澜: 山门扫了三年落叶的老人，是诈死的大魏开国之君……师父知道吗？
姬长庚: 他知道。他嫌我扫得不干净。

裴无咎: 石佛谷的石佛，近来夜夜落泪。
我: 是有人在佛像里凿道，直通洛阳地底。
裴无咎: 放下屠刀容易，放下凿子也不难。我去同他们说说。

谢流萤: 洛阳城的牡丹，在冬夜里开了。满城的人都在看花，没人看城墙。
我: 这花开得不对。
谢流萤: 脉眼在他们手里了。掌门，趁花还没谢，把它夺回来。

百里飞: 有你一封信！寄信的人，嗯……落款是你师父。
我: 师父三年前便已仙逝。
百里飞: 信是四年前寄的，说要等牡丹坞的花谢了才许送到。我可等了好久。
我: “徒儿，另一枚掌门印，在你师叔手中。他走错了路，你替我去接他回来。”

唐九针: 云栈全长九里，断了三处。我能用丝线过去，你们不行。
我: 那就请姑娘先去，把线留给我们。
唐九针: 第九针从不落布，今日就钉在对面的石壁上吧。

云栖鹤: 锁云关的云三百年没有散过，我的鹤飞不进去。
我: 关后便是塞外，玄冥宫就在那片云的尽头。
云栖鹤: 那请掌门替它开一扇窗。它老了，想再看一眼北边的月亮。

楚云深: 出了关，便只认星星，不认路。跟紧我。
我: 黄沙驿还有多远？
楚云深: 说它远，它就在脚下。三百年的沙，把它埋了七层。

乌兰珠: 狼烟台上的烟是黑色的，那是我族求援的信号！
我: 全军改道，去狼烟台。
乌兰珠: 你们中原人……谢谢。打完这一仗，我请你们喝草原上最烈的酒。

江暮白: 官渡。古人在此烧过一次粮，烧出一个天下。
我: 这次我们不烧粮，只取脉眼。
江暮白: 可惜，我连诗都想好了。也罢，改成“不教烽火照归人”。

东方既明: 我算过一百二十次，鸣沙海的这一局，都是死局。
我: 那第一百二十一次呢？
东方既明: 第一百二十一次，我没有算，直接来了。掌门，晚饭吃什么？

慕容霜: 冰河谷下冻着一支军队，是我先祖的亲卫。他们还在等一声号令。
我: 你要唤醒他们？
慕容霜: 我要告诉他们，可以回家了。

玄冥使: 无归城，有来无归。小掌门，你师叔托我问一句：值得吗？
我: 告诉他，山门的半扇门已经装回去了，茶也还热着。
玄冥使: ……他会很想听到这句话。可惜，城门已经关了。

云太虚: 九幽渊底的那口鼎，是老夫当年铸的。铸错了。
我: 祖师也会错？
云太虚: 老夫想铸一口长生的鼎，却忘了问，长生之后要做什么。去，替老夫砸了它。

师叔: 你来了。这里便是天柱的残墟。当年若有人肯多撑一息，九州何至于此。
我: 师叔，师父让我接你回去。
师叔: 回去？我抽尽灵脉，就能把天柱重新立起来！死几座城，救一个天下，有何不对？
? 你看着那双熬红的眼睛。 | 天下就是那几座城 | 师父从未怪过你
师叔: ……那你便拿出本事来，告诉我还有别的路。
师叔: ……他还是这样，总也不肯骂我一句。来吧，让我看看他教出来的人。

师叔: 最后一段灵脉在乌巢，压在天下最大的粮仓底下。原来天柱的根，是五谷。
我: 十城齐应，十印同鸣。不必抽干谁，它们本来就想连在一起。
沈听澜: sex，十城的灯都亮了。老茶头把茶炉也搬来了，说要看着天柱立起来。
我: 那就走吧，回家之前，还有最后一仗。
`;
/**
 * Its three lines become steps 21, 22 and 23. A fourth would make 24 the last step, while
 * tables.test.ts asks for row 23 by number.
 */
const BEAUTIES = `
老茶头: 掌门，山下来了三位姑娘，都说要拜访您。我那几张板凳，不够坐了。
我: 请她们去临水的亭子，用今年的新茶。
老茶头: 早泡好啦！不过……她们说，今日只见一个。您去见哪位？
`;

/**
 * Either spoken, with a speaker, or a question, with answers and no speaker. The presence of
 * answers is what tells the two apart from here on.
 */
interface Line {
  speaker?: string;
  words: string;
  answers?: string[];
}
function lineOf(text: string): Line {
  if (text.startsWith('? ')) {
    const [words, ...answers] = text.slice(2).split(' | ');
    return { words: words!, answers };
  }
  // Only the first two parts are kept, so a second colon followed by a space would cut the words
  // short. The full-width colon of the Chinese text does not split.
  const [speaker, words] = text.split(': ') as [string, string];
  return { speaker, words };
}
/**
 * Trimming takes off the line breaks just inside the backticks, which would otherwise become empty
 * lines. Exactly one blank line may part two scenes: a second would open the next scene with a
 * line that has no words.
 */
const scenesOf = (text: string) =>
  text
    .trim()
    .split('\n\n')
    .map(scene => scene.split('\n').map(lineOf));

/** the first step of a chapter's scene */
export const sceneOf = (chapter: number) => 100 * chapter;
/**
 * Chapters begin at 100, 200 and so on, which leaves each scene room for 100 steps; the beauties
 * at 21 stay below them all.
 */
const scenes = [
  ...scenesOf(CHAPTERS).map((lines, i) => ({ first: sceneOf(i + 1), lines })),
  // its last step is the one after which the first beauty is chosen
  ...scenesOf(BEAUTIES).map(lines => ({ first: 21, lines })),
];
const steps = scenes.flatMap(({ first, lines }) =>
  lines.map((line, i) => {
    // In chapter 1 the question is step 103 and leads to 104|105. Reply 104 skips its neighbour
    // and goes to 106, and 105 goes there as to any next line. For the first line, place -1 finds
    // nothing and counts as no question.
    const answered = (place: number) => lines[place]?.answers !== undefined,
      /** both replies to a question lead on to the line after the second */
      next = answered(i) ? [i + 1, i + 2] : answered(i - 1) ? [i + 2] : [i + 1];
    // Places past the end of the scene are dropped, so a last step has an empty next. Chapter 6
    // ends on its replies, and there both 604 and 605 close the scene.
    return {
      ...line,
      id: first + i,
      next: next
        .filter(place => place < lines.length)
        .map(place => first + place)
        .join('|'),
    };
  }),
);
/**
 * Speakers are found by exact name; one who isn't in the list gets an empty bgHero below.
 */
const figures = new Map(DISCIPLES.map(({ id, name }) => [name, `${id}`]));

/**
 * Each step has a row in PlotConfig and, under the same id, one in the dialogues (type 1) or in
 * the alternatives (type 2). The answers stand in the order of the ids in nextId.
 */
export const storyTables = {
  PlotConfig: steps.map(({ id, answers, next }): PlotConfig => ({
    id,
    type: answers ? 2 : 1,
    showId: id,
    nextId: next,
  })),
  PlotDialogueConfig: steps
    .filter(step => !step.answers)
    .map(({ id, speaker, words }): PlotDialogueConfig => ({
      id,
      bgName: '',
      appearDirection: speaker === '我' ? 1 : 2,
      bgHero: figures.get(speaker!) ?? '',
      roleName: speaker === '我' ? '' : speaker!,
      showText: words,
    })),
  PlotAlternativeConfig: steps
    .filter(step => step.answers)
    .map(({ id, words, answers }): PlotAlternativeConfig => ({
      id,
      bgName: '',
      showText: words,
      selectText1: answers![0]!,
      selectText2: answers![1]!,
    })),
  PlotMinigameConfig: [],
} satisfies Content;
