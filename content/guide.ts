// The pointing hand of the first tasks: task | screen | path of nodes to the target | what is special | a few words.
// Every task ends with the strip on the home screen, where its reward is claimed; 1100 is the first chapter's own reward.
import type { TaskGuideConfig } from '@script/config/rows';
import type { Content } from './tables';
import { table } from './text-table';

/**
 * The order of the rows matters twice. A step's id is 100 plus its place here, so a row put in the
 * middle renumbers all that follow; the 114 rows take 100 to 213. And the hand goes through a
 * task's rows as they are written, since the sort at the end of the file keeps the order within a
 * task. Commas in a path part a node from what is looked up inside it, as in lyBottom,1. Words in
 * the fourth cell are parted by single spaces and name entries of SPECIAL; a dash stands for none.
 */
const STEPS = `
1101 | UIHall | building_102 | - | 掌门，先修好工坊吧。炉子一热，匠人们就肯回来了。
1101 | UIBuildView | buildBtn | - | 木料石料都备齐了，只等您一句话。
1102 | UIHall | building_102 | hired | 工坊有了，还缺干活的人。
1102 | UIHall | building_102,recruitBtn | hired | 贴张榜，招个劳工来。
1102 | UIRecruitLaborView | recruitBtn | hired afford | 管饭就有人来。多一双手，出产就多一分。
1102 | UIRecruitLaborView | close | - | 人手有了，咱们回去吧。
1103 | UIHall | tavernBtn | - | 点将台来了客人，说是慕名而来。
1103 | UIEmployeeLotteryView | highRecruit,tenBtn | tokens | 十张求仙令，请十位豪杰。
1103 | UILotteryAwardView | inToBagBtn | - | 好汉满堂！快请他们进门喝茶。
1103 | UIEmployeeLotteryView | back | - | 该回去告诉大伙儿了。
1104 | UIHall | lyBottom,1 | fielded | 来客里有位高人，快请出来上阵！
1104 | UIHall | battleBtn | fielded | 这个位子，正等着高人来坐。
1104 | UIDiscipleInfo | battleBtn | fielded | 有高人坐镇，山门稳了。
1104 | UIHall | lyBottom,2 | - | 翻江帮霸着渡口不走，咱们去会会他们。
1104 | UIHall | btn_youli | - | 青螺渡就在山下，出发吧！
1104 | UIHall | march | again | 擂鼓，进兵！
1104 | UIChallengeAdventure | confirmBtn | - | 东西还不少，都归咱们啦！
1104 | UIHall | march | again | 城门就在前头，打过去！
1105 | UIHall | lyBottom,1 | - | 打铁还需自身硬。让弟子们多练练。
1105 | UIHall | friSelDizi | - | 就从领头的这位开始吧。
1105 | UIDiscipleInfo | upBtn | - | 修为攒下不少了，点一下试试。
1105 | UIDiscipleInfo | upBtn | again | 好身手，再来！按住不放，能一口气练上去。
1105 | UIDiscipleInfo | back | - | 士别三日，刮目相看。
1106 | UIHall | building_102 | raise workshop | 工坊的炉子太小，想不想换座大的？
1106 | UIHall | building_102,upgradeBtn | raise workshop | 扩建一番，出产更多。
1106 | UIArchitectureUpView | lvUpBtn | raise workshop | 料都齐了，动工！
1107 | UIHall | headPart | - | 官府给您发俸禄啦，别忘了去领。
1107 | UIlordMansionMainView | salaryBtn | - | 该您的俸禄，不领可惜。
1107 | UIlordMansionDailyRewardView | receiveBtn | - | 收好！升了官，还能再领一份。
1107 | UIlordMansionMainView | back | - | 米缸有着落了，回去吧。
1108 | UIHall | headPart | rise | 宗门的名声传开了，您也该升一升了。
1108 | UIlordMansionMainView | btn_levlUp | again rise | 穿上新官服，让乡亲们瞧瞧。
1108 | UIlordMansionMainView | back | - | 真神气！回去让大伙儿都看看。
1100 | UIHall | btn_task | - | 山门总算有了模样。来，看看有什么赏。
1100 | UIMainlineTask | receiveBtn | - | 都是您应得的，收好！
1201 | UIHall | building_106 | - | 人多了，饭不够吃。开一片农田吧。
1201 | UIBuildView | buildBtn | - | 春种一粒粟，秋收万颗子。
1202 | UIHall | building_108 | - | 盖房修屋都要木材。后山那片林子正合适。
1202 | UIBuildView | buildBtn | - | 斧子磨好了，开工！
1203 | UIHall | building_110 | - | 有了木材，还缺石料。
1203 | UIBuildView | buildBtn | - | 青石坚硬，能用上几百年。
1204 | UIHall | building_112 | - | 铁匠说，再不挖矿就没铁打了。
1204 | UIBuildView | buildBtn | - | 矿工们等着下井呢。
1205 | UIHall | building_101 | raise hall | 君王殿是宗门的心，它兴旺，全城都兴旺。
1205 | UIHall | building_101,upgradeBtn | raise hall | 把大殿修得再气派些。
1205 | UIArchitectureUpView | lvUpBtn | raise hall | 粮木石铁都齐了，动工！
1206 | UIHall | lyBottom,2 | - | 家里安顿好了，该去看看山外了。
1206 | UIHall | lyBox,0 | box1 | 攻下青螺渡的贺礼送到了，快打开！
1206 | UIHall | btn_youli | - | 往前走，拿下沿途的据点。
1206 | UIHall | march | again | 擂鼓，进兵！
1206 | UIChallengeAdventure | options,0 | - | 江湖路长，能帮就帮一把。
1206 | UIChallengeAdventure | confirmBtn | - | 办妥了，接着赶路。
1206 | UIHall | march | again | 继续前进！
1207 | UIHall | building_102 | earn workshop | 想再往上升，宗门得先多挣些铜钱。
1207 | UIHall | building_102,upgradeBtn | earn workshop | 工坊扩一扩，赚速就上去了。
1207 | UIArchitectureUpView | lvUpBtn | again earn workshop | 料都齐了，动工！
1207 | UIHall | headPart | rise | 名声又涨了，瞧瞧能不能再升一级。
1207 | UIlordMansionMainView | salaryBtn | paid | 您升了官，俸禄也涨了，先去领。
1207 | UIlordMansionDailyRewardView | receiveBtn | paid | 收好，一文都不能少。
1207 | UIlordMansionMainView | btn_levlUp | again rise | 恭喜掌门，又进一步！
1207 | UIlordMansionMainView | back | - | 回去让大伙儿也高兴高兴。
1200 | UIHall | btn_task | - | 五谷丰登！来领这一章的赏。
1200 | UIMainlineTask | receiveBtn | - | 都是您应得的，收好！
1301 | UIHall | lyBottom,1 | - | 光有力气不行，还得有本事。教弟子几招吧。
1301 | UIHall | friSelDizi | - | 还是从领头的开始。
1301 | UIDiscipleInfo | lySkill,1 | - | 这是看家本领，上阵全靠它。
1301 | UISkillUpLevelView | upgradeBtn | again | 头一回学，分文不取！
1301 | UISkillUpLevelView | close | - | 练成了！歇一歇吧。
1301 | UIDiscipleInfo | back | - | 上阵的弟子各有绝活，都记得点开学会。
1302 | UIHall | building_114 | - | 来投奔的人没处住，盖些民居吧。
1302 | UIBuildView | buildBtn | - | 安居才能乐业。
1303 | UIHall | building_115 | - | 东西多了没处放，得有座仓库。
1303 | UIBuildView | buildBtn | - | 仓里有粮，心里不慌。
1304 | UIHall | building_101 | raise hall | 大殿又该修了。
1304 | UIHall | building_101,upgradeBtn | raise hall | 它高一级，别处才能跟着高。
1304 | UIArchitectureUpView | lvUpBtn | raise hall | 动工！
1305 | UIHall | building_116 | - | 缺什么换什么，开个集市吧。
1305 | UIBuildView | buildBtn | - | 四方的客商都会来。
1306 | UIHall | building_102 | - | 工坊大了，该有个管事的。
1306 | UIHall | building_102,appointBtn | - | 挑个能干的去当工曹。
1306 | UIGeneralsAppointView | appointBtn | done | 我替您挑好了，点一下就成。
1306 | UIGeneralsAppointView | back | - | 有人管事，您就省心了。
1307 | UIHall | lyBottom,1 | fielded | 前头的守军可不好惹，先看看弟子们。
1307 | UIHall | battleBtn | fielded | 宗门升了级，阵中又多出一个位子。
1307 | UIDiscipleInfo | battleBtn | again fielded | 这位身手不凡，快请出山！
1307 | UIHall | lyBottom,1 | strong | 前头的守军可不好惹，先看看弟子们。
1307 | UIHall | friSelDizi | strong | 再让领头的练练。
1307 | UIDiscipleInfo | upBtn | again strong | 按住不放，一口气练上去！
1307 | UIDiscipleInfo | back | - | 这下有底气了。
1307 | UIHall | lyBottom,2 | - | 走，会会他们去！
1307 | UIHall | lyBox,1 | box2 | 别急，又攒下两口宝箱了。
1307 | UIHall | lyBox,2 | box3 | 里头的声望，升迁时用得上。
1307 | UIHall | btn_youli | - | 出发！
1307 | UIHall | march | again | 擂鼓，进兵！
1307 | UIChallengeAdventure | seats,0 | - | 这差事得派人去办。先挑一位。
1307 | UIChallengeSendDiziList | discipleList,0 | - | 这位最能干，就这么定了！
1307 | UIChallengeAdventure | seats,1 | - | 再找个帮手，更稳妥。
1307 | UIChallengeSendDiziList | discipleList,0 | - | 两人同去，有个照应。
1307 | UIChallengeAdventure | sendBtn | - | 人齐了，上路！
1307 | UIChallengeAdventure | options,0 | - | 江湖路长，能帮就帮一把。
1307 | UIChallengeAdventure | confirmBtn | - | 办妥了，接着赶路。
1307 | UIHall | march | again | 继续前进！
1308 | UIHall | building_103 | minted | 大殿够气派了，可以开炉铸钱啦。
1308 | UIBuildView | buildBtn | minted | 叮叮当当，都是财源。
1308 | UIHall | building_103 | earn mint | 新炉子还小，扩一扩才挣得多。
1308 | UIHall | building_103,upgradeBtn | earn mint | 赚速够了，才好升迁。
1308 | UIArchitectureUpView | lvUpBtn | again earn mint | 料都齐了，动工！
1308 | UIHall | headPart | rise | 又到升迁的时候了。
1308 | UIlordMansionMainView | salaryBtn | paid | 老规矩，先领新官阶的俸禄。
1308 | UIlordMansionDailyRewardView | receiveBtn | paid | 收好！
1308 | UIlordMansionMainView | btn_levlUp | again rise | 恭喜掌门！
1308 | UIlordMansionMainView | back | - | 回山门去吧。
1300 | UIHall | btn_task | - | 这一章也圆满了，领赏去！
1300 | UIMainlineTask | receiveBtn | - | 往后的路，您自己也认得了。
`;
/** said where the reward waits */
const CLAIM = '办妥啦！点这里领赏。';
/**
 * Each word gives only the fields in which a step differs from the plain one, and a row may
 * combine several. They are merged from left to right, so for the same field the later word wins:
 * 'again rise' keeps type 3 from again but ends with isPromoted, while 'rise again' would end with
 * isDone. The words hall, workshop and mint set nothing but arg2, the building that raise or earn
 * is to look at: 'raise hall' gives isRaised with 101. As arg2 is a single field, two words that
 * both set it can't share a row.
 */
const SPECIAL: Record<string, Partial<TaskGuideConfig>> = {
  hired: { skipFunc: 'skipFunc38', arg2: 1 },
  fielded: { skipFunc: 'isLineUpFull' },
  afford: { checkFunc: 'check38' },
  tokens: { checkFunc: 'check3', skipFunc: 'isDone' },
  // until the task is done
  again: { type: 3, skipFunc: 'isDone' },
  done: { skipFunc: 'isDone' },
  // until the building has grown, while that can be paid
  raise: { skipFunc: 'isRaised' },
  // a promotion asks for so much income; one step of a building may not be enough
  earn: { skipFunc: 'earnsEnough' },
  hall: { arg2: 101 },
  workshop: { arg2: 102 },
  mint: { arg2: 103 },
  rise: { skipFunc: 'isPromoted' },
  paid: { skipFunc: 'isPaid' },
  // of the first chapter of the campaign
  box1: { skipFunc: 'isBoxTaken', arg2: 1 },
  box2: { skipFunc: 'isBoxTaken', arg2: 2 },
  box3: { skipFunc: 'isBoxTaken', arg2: 3 },
  // enough for the last garrison of the first chapter, whoever is in the line-up
  strong: { skipFunc: 'isStrong', arg2: 3400 },
  minted: { skipFunc: 'isBuilt', arg2: 103 },
};

/**
 * Turns the rows into table rows. The plain values come first and the special ones are spread
 * last, or the defaults would wipe them out. A dash finds no entry in SPECIAL, and Object.assign
 * passes over undefined, so such a row keeps the defaults; a misspelt word goes the same way,
 * without an error. The second row of 1102 becomes id 103, uiComponent 'building_102|recruitBtn',
 * skipFunc 'skipFunc38' and arg2 1, with type still 1.
 */
const steps = table('task screen path special tip', STEPS).map(
  ({ task, screen, path, special, tip }, i): TaskGuideConfig => ({
    id: 100 + i,
    taskId: +task,
    uiName: screen,
    uiComponent: path.replaceAll(',', '|'),
    offset: '0|0',
    skipFunc: '',
    arg2: 0,
    checkFunc: '',
    arg1: '',
    type: 1,
    tip,
    ...Object.assign({}, ...special.split(' ').map(word => SPECIAL[word])),
  }),
);

/**
 * Chapter ids end in 00: 1100 % 100 is 0, 1101 % 100 is 1. They are left out because their own
 * rows already lead to btn_task and then to receiveBtn, so a claim would point there twice. The
 * set makes one entry of a task however many rows it has: the eight of 1104 give a single claim. A
 * new task gets its claim with its first row in STEPS, and nothing has to be added by hand.
 */
const isChapter = (id: number) => id % 100 === 0,
  claimed = new Set(steps.map(({ taskId }) => taskId).filter(id => !isChapter(id)));
/**
 * One closing step for each task in the set. The fields not named here, such as offset, skipFunc,
 * arg2 and checkFunc, come from the very first step, which works because that row has a dash and
 * so holds nothing but defaults. Were it given a special word, every claim would take over its
 * skip or check. The id is the task's own number, from 1101 up, and stays clear of the steps' ids
 * as long as these, counted from 100, don't reach that far.
 */
const claims = [...claimed].map((taskId): TaskGuideConfig => ({
  ...steps[0]!,
  id: taskId,
  taskId,
  uiName: 'UIHall',
  uiComponent: 'btn_task',
  // it waits until the task is done
  type: 4,
  tip: CLAIM,
}));

/**
 * Claims are appended after the steps and the sort is stable, so among equal taskIds the written
 * steps keep their order and the claim comes last, as it must. Putting claims first would place
 * each of them ahead of its task's steps. The sort also moves 1100 ahead of 1101, though its rows
 * stand after those of 1108; ids therefore don't rise steadily through the table. It works on a
 * fresh array, so steps itself stays in written order.
 */
export const guideTables = {
  TaskGuideConfig: [...steps, ...claims].sort((a, b) => a.taskId - b.taskId),
  /** a scene while a task of the main line is under way */
  GuideConfig: [{ id: 1, cpId: 0, openCon: '1|1101#2|11', operate_ids: '', desc: '初入山门' }],
  GuideStepConfig: [],
} satisfies Content;
