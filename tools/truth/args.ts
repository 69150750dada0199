// What each screen is told when it opens, as the player's own records have it. A screen that needs to be told something is
// missing here until somebody says what.
import { rowsOf } from '@content/tables';
import { clock, Node } from '@engine';
import { ConfigManager } from '@script/config/ConfigManager';
import { bag } from '@script/data/bag/BagModel';
import { getReward, getRewards } from '@script/data/bag/goods';
import { BoxType } from '@script/data/bag/ItemVO';
import { dart } from '@script/data/dart/DartModel';
import { disciples } from '@script/data/disciple/DiscipleModel';
import type { OwnedDisciple } from '@script/data/disciple/EmployeeVO';
import { numbersIn } from '@script/data/disciple/lists';
import { Rise } from '@script/data/disciple/rise';
import { mines } from '@script/data/dragonVenture/DragonVentureModel';
import { beauties } from '@script/data/hongyan/HongYanModel';
import type { MetPartner } from '@script/data/hongyan/PartnerVO';
import { mails, mailsOf } from '@script/data/mail/MailModel';
import { type Application, applicationsOf } from '@script/data/offspring/matches';
import { offspring } from '@script/data/offspring/OffspringModel';
import { pets } from '@script/data/pet/PetModel';
import { player } from '@script/data/player/PlayerInfoModel';
import { getPlayerInformation } from '@script/data/player/PlayerInfoVo';
import { ranks } from '@script/data/rank/RankModel';
import { lifeStory } from '@script/data/shuCountryLog/ShuCountryLogModel';
import { Parting } from '@script/data/treasure/parting';
import { treasures } from '@script/data/treasure/TreasureModel';
import {
  CCYID,
  HintType,
  PointChallengeType,
  RecruitProps,
  RuleExplain,
  TiliType,
} from '@script/names/enums';
import { UIID } from '@script/names/UIID';
import type { Request } from '@script/network/Request';
import { type AbstractData, BeginFighting } from '@script/proto/Base/AbstractData';
import { GvgPartyFightOkPro } from '@script/proto/gvg';
import { PlayerSendOffTimeIncomePro } from '@script/proto/player';
import { TaskCommitAffairTaskOkPro } from '@script/proto/task';
import type { ArgsOf } from '@script/screens/UICF';
import { keepForLater } from '../../server/adventures';
import { affairs } from '../../server/affairs';
import { armyOf, armyOfLord } from '../../server/armies';
import { fight } from '../../server/battle';
import { cardOf, lordWith } from '../../server/lords';
import { neighbours } from '../../server/neighbours';
import { leave, unionOf } from '../../server/unions';
import { WORN } from './player';
import { me, stand } from './stage';

type Ids = typeof UIID;
/**
 * Keeps just the screens whose arguments are not plain undefined, so tsc reports one that is
 * missing from ARGS. The brackets stop the type from being split at a union: X | undefined stays
 * in, undefined alone drops out.
 */
type Told = {
  [Name in keyof Ids as [ArgsOf<Ids[Name]>] extends [undefined] ? never : Name]: () =>
    | ArgsOf<Ids[Name]>
    | Promise<ArgsOf<Ids[Name]>>;
};

const HOUR = 3_600_000,
  /** `type` of the stages on the star chart */
  STAR_CHART = 3,
  /** the first whose life can be lived */
  CHARACTER = 101,
  // affairs that are games
  [BEAST, PUZZLE] = [601, 602];
/**
 * Both are filled on first use and kept, so screens opened later get the same fight and the same
 * application without asking again.
 */
let fought: BeginFighting | undefined, applied: Application | undefined;
/**
 * some() gives the first thing that passes the test, or the very first without one. It throws
 * instead of giving undefined, so a gap in the sample records shows up here and not inside a
 * screen.
 */
const nothing = () => {},
  some = <One>(things: Iterable<One>, test: (thing: One) => unknown = () => true) => {
    // The spread lets it take the keys and values of maps as well as arrays. A find that is itself
    // falsy, such as the key 0, counts as none.
    const found = [...things].find(test);
    if (!found) throw new Error('the sample player has none of these');
    return found;
  },
  good = (id = 10002) => getReward(id, 3)!,
  goods = () => getRewards('10002|70001', '50|3'),
  affair = () => some(ConfigManager.getConfig('AffairsConfig')!).id,
  disciple = () => some(disciples().discipleMap.values(), ({ data }) => data) as OwnedDisciple,
  /** his record as it was before a step */
  before = () => ({ ...disciple().data }),
  mount = () => some(pets().getAllPetMap().values()),
  treasure = () => some(treasures().treasures.values()),
  partner = () => some(beauties().allPartnerMap.values(), ({ data }) => data) as MetPartner,
  child = () => some(offspring().allChildrenMap.values()),
  lord = () => some(neighbours(), ({ team }) => team.length > 3),
  lordInfo = () => getPlayerInformation(cardOf(lordWith(lord().id)!))!,
  /** the same one each time */
  fightRecord = () =>
    (fought ??= Object.assign(
      new BeginFighting(),
      fight(armyOf(me.player), armyOfLord(lord().id)!).record,
    ) as BeginFighting),
  stage = some(rowsOf('PointsConfig'), ({ type }) => type === STAR_CHART).id;

/** what the server answers to a question */
const told = async <Answer extends AbstractData>(request?: Request<Answer>) =>
  new Promise<Answer>(done => request!.answered(answer => done({ ...answer })));

/** one of another lord's disciples */
async function fighter() {
  // The answer is read from the model's list, not from this call, so stand() has to be awaited
  // between asking and reading.
  ranks().GetPlayerAllEmployeeInfo(lord().id, 0);
  await stand();
  return some(ranks().arr_allPlayerInformation);
}

/**
 * Every entry is a function, so the records are read when a screen is about to open and not when
 * this module loads. That lets BEFORE change them first, and lets entries use adventure(), which
 * is defined further down.
 */
const ARGS: Told = {
  UIHall: () => undefined,
  UILoading: () => nothing,
  UIAdvanced: () => [3, 4],
  UIDiscipleInfo: () => ({ generalsVO: disciple() }),
  // Taken as the first row of its table, so the entry still holds when the sample tables change
  // their numbers.
  UISkillDetails: () => [some(ConfigManager.getConfig('SkillConfig')!).id, 1],
  UIRewardTip: () => ({ reward: goods() }),
  UIBuyItemTip: () => ({ shopId: 1001, reward: good(), canBuyTimes: 10 }),
  UIBuySingleItemTip: () => ({ itemId: 12001, moneyId: CCYID.JADE, moneyPrice: 10 }),
  UIUpGoldStage: () => ({ type: 0 }),
  UIUseItemTip: () => good(),
  UIUseGridItem: () => bag().createItemVO(70006),
  // Needs a box of choice in the sample bag; with none, some() throws before the screen opens.
  UIOptionalView: () => ({
    itemVO: some(bag().getAllBagList().values(), item => item.isBox(BoxType.Choice)),
    isAll: true,
  }),
  UIHeart: () => ({ generalsVO: disciple() }),
  UIReborm: () => ({ generalsId: disciple().config.id }),
  UICommonWarningTip: () => ({ mainString: '重置后不可恢复', callback1: nothing }),
  UICommonRuleExplain: () => ({ type: RuleExplain.DragonVenture }),
  // The test is turned round here: a disciple without data is one the player does not own.
  UINotHave: () => ({ generalsId: some(disciples().discipleMap.values(), ({ data }) => !data).config.id }),
  UIBreak: () => [disciple().config],
  UIGeneralsUpStarView: () => ({ type: Rise.Star, generalsId: disciple().config.id }),
  // before() copies the top level of the data, so the old and the new record are separate objects
  // with equal values; lists inside them are shared.
  UIUpStarSucceedView: () => ({
    type: Rise.Star,
    agoGeneralsData: before(),
    nowGeneralsData: disciple().data,
  }),
  UIStudySucceedView: () => ({ qualityLevel: 1, heartLevel: 1 }),
  UIBookcaseView: () => ({ qualityLevel: 1, studyNum: 3 }),
  // The skill has to be one of this disciple's own, so both ids come from a single look-up.
  UISkillUpLevelView: () => {
    const { config, data } = disciple();
    return { skillId: numbersIn(data.skillIds)[0]!, generalsId: config.id };
  },
  // The first owned disciple may not do: one is sought whose relationIds is filled, since there
  // would be no first number to take otherwise.
  UIFetterUpView: () => {
    const { config, data } = some(disciples().alreadyOwnedDisciple, ({ data }) => data.relationIds);
    return { fetterId: numbersIn(data.relationIds)[0]!, generalsId: config.id };
  },
  UIWeaponDetails: () => ({ treasureId: WORN, discipleId: disciple().config.id, idx: 0 }),
  UITreasureRoom: () => ({ treasureId: treasure().id }),
  UITreasureSelect: () => ({ treasureId: 0, discipleId: disciple().config.id, idx: 0 }),
  UITreasureRankUp: () => ({ treasure: treasure(), before: { ...treasure() } }),
  UIWaponDecompose: () => ({ treasureVo: treasure(), status: 0, type: 0 }),
  // Two numbers for one treasure: treasureId takes the id of its config, idx the id of the
  // treasure itself.
  UIDecomposeAffirm: () => ({
    type: Parting.Decompose,
    treasureId: [treasure().weaponConfig.id],
    idx: [treasure().id],
  }),
  UIDecomposeTipView: () => ({ type: Parting.Decompose, quality: 4, fun: nothing }),
  UINewWeaponView: () => treasure().weaponConfig.id,
  UIBuildingUpdate: () => 101,
  UIBreakHandler: () => [some(ConfigManager.getConfig('EmployeeUpgradeConfig')!), before()],
  TipsUI: () => ['当真？', nothing],
  // fightRecord() fights once, between the player's army and that of a lord with more than three
  // in his team. The fight screens below share that record, so they show one and the same fight.
  UIBattleResult: () => ({ combatData: fightRecord() }),
  UIFighting: () => ({ combatData: fightRecord() }),
  UIFightAnimeView: () => ({ combatData: fightRecord() }),
  UIBattleStatistics: () => ({ combatData: fightRecord() }),
  UIBattleDetails: () => ({ combatData: fightRecord() }),
  UICommonRewardPreview: goods,
  UICheckCityView: () => ({ currentId: 2, cityId: 3, isBuild: false }),
  // adventure() picks the first event of the kind, and keepEvents() uses the same pick, so the id
  // named here is one that waits for the player.
  UIChallengeAdventure: () => ({ challengeId: adventure(PointChallengeType.Choice), isManual: true }),
  // Must be the affair that BEFORE puts on the waiting list; both take affair(), the first row of
  // its table.
  UIBuildingsEventView: () => ({ eventId: affair() }),
  UIChallengeSendDiziList: () => [[], 0],
  UIUserNotice: () => ({ callBack: nothing }),
  UIGetNewDisciple: () => disciple().config.id,
  // Wants the kind of animal, by the id of its config; UIPetUp below wants the player's own one,
  // by its own id.
  UIGetNewPet: () => mount().petConfig.id,
  UIMountView: () => ({ type: 0 }),
  UIPetUp: () => ({ petId: mount().id, generalsId: 0 }),
  UIPetReplace: () => [disciple().config.id],
  UIPetReborn: () => [mount()],
  UIPetWashTips: () => 3,
  UIVoluntarilyView: () => ({ petVo: mount(), index: 0, quality: 5 }),
  UIMountPreView: () => ({ mountId: mount().petConfig.id }),
  UIPlotDialogue: () => some(ConfigManager.getConfig('PlotConfig')!).id,
  // The list comes from the server, so this entry gives a promise, and whoever opens the screen
  // must await it.
  UIMailContent: async () => some(mailsOf(await told(mails().onGetMailList()))),
  UIRoleDetails: () => ({ data: lordInfo() }),
  UIHint: () => ({ id: HintType.Message, content: '维护中', lab_1: '确定' }),
  UIPayPrivilegeView: () => ({ type: 0 }),
  UIFriend: () => ({ type: 0 }),
  UIVIPPrivilege: () => ({ vipLevelNow: 3, maxLevel: 6 }),
  UIVipLVPromote: () => ({ oldVipLevel: 2, vipLevel: 3 }),
  UIChitchat: () => ({ type: 0 }),
  UITask: () => ({ type: 0 }),
  UILotteryKeyTip: () => ({ id: 1, fun: nothing }),
  UILotterAnimView: () => ({ type: 1 }),
  // The cast gets undefined past the type, which asks for an argument here.
  UIGuide: () => undefined as never,
  UIWelfare: () => 0,
  UIDragonVentureLoot: () => told(mines().onGetPvpPlaceInfo(101)),
  UIRevengeView: () => ({ id: lord().id }),
  UIAssistZenWarrior: () => ({
    helperInfos: [],
    playerId: me.player.id,
    consortiaId: player().playerInfo.consortiaId,
    placeId: [101],
  }),
  UIRetroactiveHint: () => ({ day: 1 }),
  UIDeficiencyView: () => ({ gap: 100 }),
  UIPlayerParticulars: async () => ({ idx: 0, data: await fighter() }),
  // Rests on the first disciple in the lord's answer having petInfo, which is taken as present
  // without a test.
  UIPetAndEquipParticulars: async () => ({ idx: 0, data: (await fighter()).petInfo! }),
  UIFriendHint: () => ({ hint: '当真？', callback: nothing }),
  UITalentDetails: () => ['gi:star/gold', '天赋', '武力+8'],
  UIBuildView: () => ({ type: 102 }),
  UIArchitectureUpView: () => ({ type: 102 }),
  UIUpgradeSucceedView: () => ({ architectureId: 102, upLevel: 3 }),
  UIGeneralsAppointView: () => ({ architectureId: 102 }),
  UIAppointView: () => ({ generalsId: 0, architectureId: 102, index: 0 }),
  UIRecruitLaborView: () => ({ type: 102 }),
  UIbazaarView: () => ({ type: 0 }),
  UITipsBase: () => ({ text: '当真？', btnTextL: '是', btnTextR: '否' }),
  UIUnionShopBuyView: () => ({ shopId: 1001, reward: good(), canBuyTimes: 10 }),
  UIUnionMainView: () => nothing,
  UICareerEventView: () => ({ isResult: true }),
  UIBuyCountView: () => ({
    countDate: { itemNum: 50, nowCount: 1, maxCount: 14 },
    typeStr: '元宝',
    grade: 0,
    callFunc: nothing,
  }),
  UILifeCourseView: async () => ({ list: await told(lifeStory().POINTS_GetCharacterHistoryList(CHARACTER)) }),
  UIBuffDetailView: () => [some(ConfigManager.getConfig('BuffConfig')!).id],
  UIUnionInputBoxView: () => 1,
  UIarenaChallengeView: () => 1,
  UIBuyPhysicalStrength: () => TiliType.Surrender,
  // stage is the first row of PointsConfig with type 3. It is looked up once while the module
  // loads, which works because it needs the tables and no player.
  UIExpeditionsView: () => ({ levelId: stage, star: '' }),
  UIEmbattleView: () => ({ levelId: stage }),
  UIEmoji: () => () => {},
  UIDispatchGeneralView: () => ({ index: 0, battleGeneralsData: [0, 0, 0], choose() {} }),
  UISweepView: () => ({ levelId: stage, mobility: 10 }),
  UIBuyLotteryView: () => ({
    type: RecruitProps.normal,
    num: 10,
    consume: 100,
    buy: nothing,
    setAuto: nothing,
  }),
  UIAutoLotteryView: () => ({ type: RecruitProps.high }),
  UIGeneralPrizeView: () => ({ type: RecruitProps.high, data: { itemIds: [], weight: [] } }),
  UILotteryAwardView: () => ({
    rewards: [],
    itemId: RecruitProps.high,
    consume: 100,
    recruitNum: 1,
    isPlay: false,
    again: nothing,
  }),
  UIPowerChange: () => 1290,
  UIlordMansionDailyRewardView: goods,
  UIShareChitView: () => ({ id: disciple().config.id }),
  UIDisciplePreview: async () => ({ shareDate: await fighter() }),
  UIFeaturePreview: () => ({ copyId: 1 }),
  UIrankingListMainView: () => ({ index: 0 }),
  UIBasilikaStatsView: () => ({ type: 0 }),
  UIBasilikaManorView: () => ({ type: 0 }),
  UIsevenDayCarnivalMainView: () => undefined,
  UIActivityMainView: () => '120',
  // The answer itself is dropped: asking is what fills playDarList, and without the wait the list
  // would be read too early.
  UIStopCarView: async () => {
    await told(dart().onGetPvpDefendPlaceList());
    return some(dart().playDarList);
  },
  UIOpenFunctionView: () => ({ configId: some(ConfigManager.getConfig('PlayPreviewConfig')!).id }),
  UIMarchingOrderView: () => '110',
  UISurrenderView: () => 1,
  // partner() passes only those with data, which is what makes its cast to MetPartner hold.
  UISummonsView: () => ({ data: partner() }),
  UIPartyGiftPanel: () => lord().id,
  UIPartyFightPanel: () => 1,
  UIPartyRedPanel: () => ({ pData: lordInfo(), idx: 0 }),
  UIPetBeautyView: () => ({ id: partner().config.id }),
  UIRewardBeautyView: () => ({ id: partner().config.id }),
  UIHongYanAdditionView: () => ({ id: partner().config.id }),
  UIPartnerDatilView: () => ({ partner: partner() }),
  UICanonizationRankView: () => ({ partner: partner() }),
  // Assigned onto a new message object, so the screen gets an instance of the class and not a
  // plain object.
  UIOffTimeIncomeView: () => ({
    data: Object.assign(new PlayerSendOffTimeIncomePro(), { offTime: 4000, receiveNow: '5000' }),
  }),
  UIMoneySpeedTip: () => ({ lastNumber: 10, curNumber: 20 }),
  UIPartnerSkinView: () => ({ data: partner() }),
  UIHongYanTipsUI: () => ['当真？', nothing],
  UIGetNewPartner: () => partner().config.id,
  UIPartyBattleResult: () => Object.assign(new GvgPartyFightOkPro(), fightRecord()),
  UIBabyNameView: () => ({ childrenVO: child() }),
  UIAdultChooseView: () => ({ childrenVO: child() }),
  UIBabyDetailView: () => ({ childrenVO: child() }),
  // This screen takes the id as text, where the others take the child itself.
  UIGetNewBaby: () => ({ childrenId: `${child().data.id}` }),
  UIMarriageView: () => ({ type: 0 }),
  UIChildrenMarriage: () => ({ child: child() }),
  // The server is asked on the first successful call only; later calls give the application found
  // then, even if it is no longer on the list.
  WeddingBookView: async () => {
    applied ??= some(applicationsOf(await told(offspring().onGetChildrenApplyList())));
    return { applyData: applied };
  },
  UIRechargeRank: () => '207',
  UIChIldrenDetails: () => {
    const { data } = child();
    return {
      item: { node: new Node() },
      data: { id: data.id, childrenId: data.childrenId, playerId: me.player.id },
    };
  },
  UIEmperorView: () => '115',
  UIPrestigeArmyView: () => ({ incomes: ['100', '200'] }),
  UIFastUserItemView: () => some(bag().getAllBagList().keys()),
  UITokenBuyView: () => ({ rechargeId: some(ConfigManager.getConfig('RechargeConfig')!).id }),
  UIEmperorRewardView: () => 0,
  UISmallGameEntrance: () => PUZZLE,
  // A won game. It names PUZZLE, as the entrance above does, so the result fits the game that was
  // entered.
  UIMiniGamesResult: () => ({
    id: PUZZLE,
    grade: 1,
    data: Object.assign(new TaskCommitAffairTaskOkPro(), {
      affairResult: true,
      itemId: [10002],
      itemNum: ['50'],
    }),
  }),
  UIJigsawPuzzle: () => PUZZLE,
  UIEvolutionarySpiritBeast: () => BEAST,
};

/**
 * UIID[id] turns the number back into the name that ARGS is keyed by. A screen without an entry
 * gives undefined, and some entries give a promise, so the caller has to await the result.
 */
export const argsOf = (id: UIID): unknown => (ARGS as Record<string, () => unknown>)[UIID[id]]?.();

/** what has happened before the screen can be seen */
export const BEFORE: Partial<Record<keyof Ids, () => void>> = {
  // feasts are held in the evening
  UIFeastView: () => clock.set(clock.now() + 7 * HOUR),
  // Leaves him without a union. The ! rests on his being in one at this moment, so this cannot
  // simply be run twice on the same records.
  UIUnion: () => leave(unionOf(me.player.id)!, me.player.id),
  // Replaces whatever was waiting with one affair, the same that ARGS tells this screen to show.
  UIBuildingsEventView: () => void (affairs(me.player).waiting = [{ id: affair(), ends: 0 }]),
  UICareerEventView: () => lifeStory().challengeCharacter(CHARACTER),
  UIChallengeEventView: keepEvents,
  UIChallengeAdventure: keepEvents,
  UIShuCountryLogView: () => lifeStory().challengeCharacter(CHARACTER),
};
/** a chest, a choice and an errand of the march wait for him */
function keepEvents() {
  // One event of each kind; UIChallengeAdventure opens the choice among them.
  for (const kind of [PointChallengeType.TreasureBox, PointChallengeType.Choice, PointChallengeType.Dispatch])
    keepForLater(me.player, adventure(kind));
}
/**
 * Throws when the table has no event of the kind. Being a const, it can be called only once the
 * module has loaded this far, which holds because ARGS and BEFORE keep functions and do not call
 * them while they are built.
 */
const adventure = (kind: PointChallengeType) =>
  some(ConfigManager.getConfig('PointChallengeConfig')!, ({ type }) => type === kind).id;
