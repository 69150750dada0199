// The pointing hand of the first tasks: task | screen | path of nodes to the target | what is special | a few words.
// Every task ends with the strip on the home screen, where its reward is claimed; 1100 is the first chapter's own reward.
import type { TaskGuideConfig } from '@script/config/rows';
import type { Content } from './tables';
import { table } from './text-table';

const STEPS = `
1101 | UIHall | building_102 | - | 掌门，先修好工坊吧。炉子一热，匠人们就肯回来了。
1101 | UIBuildView | buildBtn | - | 木料石料都备齐了，只等您一句话。
1102 | UIHall | building_102 | hired | 工坊有了，还缺干活的人。
1102 | UIHall | building_102,recruitBtn | hired | 贴张榜，招个劳工来。
1102 | UIRecruitLaborView | recruitBtn | hired afford | 管饭就有人来。多一双手，出产就多一分。
1102 | UIRecruitLaborView | close | - | 人手有了，咱们回去吧。
1103 | UIHall | tavernBtn | - | 招贤馆来了客人，说是慕名而来。
1103 | UIEmployeeLotteryView | highRecruit,tenBtn | tokens | 十张求仙令，请十位豪杰。
1103 | UILotteryAwardView | inToBagBtn | - | 好汉满堂！快请他们进门喝茶。
1103 | UIEmployeeLotteryView | back | - | 该回去告诉大伙儿了。
1104 | UIHall | lyBottom,1 | fielded | 来客里有位高人，快请他上阵！
1104 | UIHall | battleBtn | fielded | 这个位子，就是给他留的。
1104 | UIDiscipleInfo | battleBtn | fielded | 有他坐镇，山门稳了。
1104 | UIDiscipleInfo | back | - | 人马齐整，该活动活动筋骨了。
1104 | UIHall | lyBottom,2 | - | 翻江帮霸着渡口不走，咱们去会会他们。
1104 | UIHall | btn_youli | - | 青螺渡就在山下，出发吧！
1104 | UIHall | march | - | 擂鼓，进兵！
1104 | UIHall | march | - | 路边有口箱子，打开看看。
1104 | UIChallengeAdventure | confirmBtn | - | 东西还不少，都归咱们啦！
1104 | UIHall | march | again | 城门就在前头，打过去！
1105 | UIHall | lyBottom,1 | - | 打铁还需自身硬。让弟子们多练练。
1105 | UIHall | friSelDizi | - | 就从他开始吧。
1105 | UIDiscipleInfo | upBtn | - | 修为攒下不少了，点一下试试。
1105 | UIDiscipleInfo | upBtn | again | 好身手，再来！按住不放，能一口气练上去。
1105 | UIDiscipleInfo | back | - | 士别三日，刮目相看。
1106 | UIHall | building_102 | - | 工坊的炉子太小，想不想换座大的？
1106 | UIHall | building_102,upgradeBtn | - | 扩建一番，出产更多。
1106 | UIArchitectureUpView | lvUpBtn | - | 料都齐了，动工！
1107 | UIHall | headPart | - | 官府给您发俸禄啦，别忘了去领。
1107 | UIlordMansionMainView | salaryBtn | - | 该您的俸禄，不领可惜。
1107 | UIlordMansionDailyRewardView | receiveBtn | - | 收好，明日还有。
1107 | UIlordMansionMainView | back | - | 米缸有着落了，回去吧。
1108 | UIHall | headPart | - | 宗门的名声传开了，您也该升一升了。
1108 | UIlordMansionMainView | btn_levlUp | - | 穿上新官服，让乡亲们瞧瞧。
1108 | UIlordMansionMainView | back | - | 真神气！回去让大伙儿都看看。
1100 | UIHall | btn_task | - | 山门总算有了模样。来，看看有什么赏。
1100 | UIMainlineTask | receiveBtn | - | 都是您应得的，收好！
1201 | UIHall | building_106 | - | 人多了，饭不够吃。开一片农田吧。
1201 | UIBuildView | buildBtn | - | 春种一粒粟，秋收万颗子。
`;
/** said where the reward waits */
const CLAIM = '办妥啦！点这里领赏。';
const SPECIAL: Record<string, Partial<TaskGuideConfig>> = {
  hired: { skipFunc: 'skipFunc38', arg2: 1 },
  fielded: { skipFunc: 'isLineUpFull' },
  afford: { checkFunc: 'check38' },
  tokens: { checkFunc: 'check3' },
  // until the task is done
  again: { type: 3, skipFunc: 'isDone' },
};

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

const isChapter = (id: number) => id % 100 === 0,
  claimed = new Set(steps.map(({ taskId }) => taskId).filter(id => !isChapter(id)));
const claims = [...claimed].map((taskId): TaskGuideConfig => ({
  ...steps[0]!,
  id: taskId,
  taskId,
  uiName: 'UIHall',
  uiComponent: 'btn_task',
  tip: CLAIM,
}));

export const guideTables = {
  TaskGuideConfig: [...steps, ...claims].sort((a, b) => a.taskId - b.taskId),
  /** a scene while a task of the main line is under way */
  GuideConfig: [{ id: 1, cpId: 0, openCon: '1|1101#2|11', operate_ids: '', desc: '初入山门' }],
  GuideStepConfig: [],
} satisfies Content;
