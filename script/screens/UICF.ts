/*
 * Ties the id of a screen to the path of its prefab and, for the compiler alone, to the type of
 * the argument that screen is opened with. One literal holds both facts: at run time its strings
 * are turned once, as the module loads, into entries keyed by id, while at compile time the same
 * literal is read as a type that yields the argument for an id. The view classes come in through
 * type-only imports, so they leave nothing in the running code: loading this table loads no view
 * module, and a view may import the table without closing a cycle.
 */
import type { BreakHandler } from '../given/view/BreakHandler';
import type { BuildingUpdateUI } from '../given/view/BuildingUpdateUI';
import type { BuySingleItemTipView } from '../given/view/BuySingleItemTipView';
import type { FriendHint } from '../given/view/FriendHint';
import type { GuideView } from '../given/view/GuideView';
import type { KingPalaceView } from '../given/view/KingPalaceView';
import type { LotterAnimView } from '../given/view/LotterAnimView';
import type { LotteryKeyTip } from '../given/view/LotteryKeyTip';
import type { PartnerSkinView } from '../given/view/PartnerSkinView';
import type { TalentDetails } from '../given/view/TalentDetails';
import type { UIBreak } from '../given/view/UIBreak';
import { UIID } from '../names/UIID';
import type { activityMainView } from '../view/activity/activityMainView';
import type { FastUserItemView } from '../view/bag/FastUserItemView';
import type { OptionalView } from '../view/bag/OptionalView';
import type { UseGridItem } from '../view/bag/UseGridItem';
import type { UseitemTipNew } from '../view/bag/UseitemTipNew';
import type { BattleDetailsView } from '../view/battle/BattleDetailsView';
import type { BattleResultView } from '../view/battle/BattleResultView';
import type { BattleStatisticsView } from '../view/battle/BattleStatisticsView';
import type { FightAnimeView } from '../view/battle/FightAnimeView';
import type { FightingUI } from '../view/battle/FightingUI';
import type { PartyBattleResult } from '../view/battle/PartyBattleResult';
import type { BazaarView } from '../view/bazaar/BazaarView';
import type { AppointView } from '../view/building/AppointView';
import type { ArchitectureUpView } from '../view/building/ArchitectureUpView';
import type { BasilikaManorView } from '../view/building/BasilikaManorView';
import type { BasilikaStatsView } from '../view/building/BasilikaStatsView';
import type { BuildingsEventView } from '../view/building/BuildingsEventView';
import type { BuildView } from '../view/building/BuildView';
import type { CheckCityView } from '../view/building/CheckCityView';
import type { GeneralsAppointView } from '../view/building/GeneralsAppointView';
import type { RecruitLaborView } from '../view/building/RecruitLaborView';
import type { UpgradeSucceedView } from '../view/building/UpgradeSucceedView';
import type { ChitchatViewUI } from '../view/chitchat/ChitchatViewUI';
import type { emojiSelect } from '../view/chitchat/emojiSelect';
import type { ShareChitView } from '../view/chitchat/ShareChitView';
import type { Await } from '../view/common/Await';
import type { BuyPhysicalStrength } from '../view/common/BuyPhysicalStrength';
import type { CommonRewardPreview } from '../view/common/CommonRewardPreview';
import type { CommonRuleExplain } from '../view/common/CommonRuleExplain';
import type { CommonWarningTip } from '../view/common/CommonWarningTip';
import type { Hint } from '../view/common/Hint';
import type { LoadingView } from '../view/common/LoadingView';
import type { RewardView } from '../view/common/RewardView';
import type { TipsBaseUI } from '../view/common/TipsBaseUI';
import type { TipsBaseUI1 } from '../view/common/TipsBaseUI1';
import type { EmperorRewardView } from '../view/competition/EmperorRewardView';
import type { StopCarView } from '../view/dart/StopCarView';
import type { BookcaseView } from '../view/disciple/BookcaseView';
import type { ChallengeSendDiziList } from '../view/disciple/ChallengeSendDiziList';
import type { DisciplePreview } from '../view/disciple/DisciplePreview';
import type { FetterUpView } from '../view/disciple/FetterUpView';
import type { GeneralsUpStarView } from '../view/disciple/GeneralsUpStarView';
import type { GetNewDisciple } from '../view/disciple/GetNewDisciple';
import type { SkillDetails } from '../view/disciple/SkillDetails';
import type { SkillUpLevelView } from '../view/disciple/SkillUpLevelView';
import type { StudySucceedView } from '../view/disciple/StudySucceedView';
import type { UIDiscipleInfo } from '../view/disciple/UIDiscipleInfo';
import type { UIHeart } from '../view/disciple/UIHeart';
import type { UINotHave } from '../view/disciple/UINotHave';
import type { UIReborn } from '../view/disciple/UIReborn';
import type { UpStarSucceedView } from '../view/disciple/UpStarSucceedView';
import type { AssistZenWarrior } from '../view/dragonVenture/AssistZenWarrior';
import type { DragonVentureLoot } from '../view/dragonVenture/DragonVentureLoot';
import type { RevengeView } from '../view/dragonVenture/RevengeView';
import type { AutoLotteryView } from '../view/employeeLottery/AutoLotteryView';
import type { BuyLotteryView } from '../view/employeeLottery/BuyLotteryView';
import type { GeneralPrizeView } from '../view/employeeLottery/GeneralPrizeView';
import type { LotteryAwardView } from '../view/employeeLottery/LotteryAwardView';
import type { PartyFightPanel } from '../view/feast/PartyFightPanel';
import type { PartyGiftPanel } from '../view/feast/PartyGiftPanel';
import type { PartyRedPanel } from '../view/feast/PartyRedPanel';
import type { FriendViewUI } from '../view/friend/FriendViewUI';
import type { OpenFunctionView } from '../view/guide/OpenFunctionView';
import type { UIHall } from '../view/hall/UIHall';
import type { CornerPackView } from '../view/home/CornerPackView';
import type { MoneySpeedTip } from '../view/home/MoneySpeedTip';
import type { OffTimeIncomeView } from '../view/home/OffTimeIncomeView';
import type { CanonizationRankView } from '../view/hongyan/CanonizationRankView';
import type { GetNewPartner } from '../view/hongyan/GetNewPartner';
import type { HongYanAdditionView } from '../view/hongyan/HongYanAdditionView';
import type { PartnerDatilView } from '../view/hongyan/PartnerDatilView';
import type { PetBeautyView } from '../view/hongyan/PetBeautyView';
import type { RewardBeautyView } from '../view/hongyan/RewardBeautyView';
import type { SummonsView } from '../view/hongyan/SummonsView';
import type { AgeLimit } from '../view/login/AgeLimit';
import type { UISignDebug } from '../view/login/UISignDebug';
import type { UserNotice } from '../view/login/UserNotice';
import type { lordMansionDailyRewardView } from '../view/lordMansion/lordMansionDailyRewardView';
import type { MailContentView } from '../view/mail/MailContentView';
import type { ChallengeAdventureUI } from '../view/mainChallenge/ChallengeAdventureUI';
import type { MarketView } from '../view/market/MarketView';
import type { ChildrenMarriage } from '../view/marriage/ChildrenMarriage';
import type { MarriageView } from '../view/marriage/MarriageView';
import type { WeddingBookView } from '../view/marriage/WeddingBookView';
import type { EvolutionarySpiritBeastView } from '../view/miniGames/EvolutionarySpiritBeastView';
import type { JigsawPuzzle } from '../view/miniGames/JigsawPuzzle';
import type { miniGamesResults } from '../view/miniGames/miniGamesResults';
import type { SmallGameEntrance } from '../view/miniGames/SmallGameEntrance';
import type { arenaChallengeView } from '../view/officialdom/arenaChallengeView';
import type { AdultChooseView } from '../view/offspring/AdultChooseView';
import type { BabyDetailView } from '../view/offspring/BabyDetailView';
import type { BabyNameView } from '../view/offspring/BabyNameView';
import type { ChIldrenDetails } from '../view/offspring/ChIldrenDetails';
import type { GetNewDaby } from '../view/offspring/GetNewDaby';
import type { MarchingOrderView } from '../view/pay/MarchingOrderView';
import type { PayPrivilegeView } from '../view/pay/PayPrivilegeView';
import type { RechargeRank } from '../view/pay/RechargeRank';
import type { TokenBuyView } from '../view/pay/TokenBuyView';
import type { UnitPack } from '../view/pay/UnitPack';
import type { VipLvPromote } from '../view/pay/VipLvPromote';
import type { VIPPrivilege } from '../view/pay/VIPPrivilege';
import type { GetNewPetUI } from '../view/pet/GetNewPetUI';
import type { MountPreView } from '../view/pet/MountPreView';
import type { MountView } from '../view/pet/MountView';
import type { PetRebornUI } from '../view/pet/PetRebornUI';
import type { PetReplaceView } from '../view/pet/PetReplaceView';
import type { PetUpView } from '../view/pet/PetUpView';
import type { PetWashTips } from '../view/pet/PetWashTips';
import type { VoluntarilyView } from '../view/pet/VoluntarilyView';
import type { AdvancedView } from '../view/player/AdvancedView';
import type { PowerChange } from '../view/player/PowerChange';
import type { PlotDialogueView } from '../view/plot/PlotDialogueView';
import type { FeaturePreview } from '../view/pveCopy/FeaturePreview';
import type { PlayerLineup } from '../view/rank/PlayerLineup';
import type { PropsIntroduce } from '../view/rank/PropsIntroduce';
import type { RoleDetails } from '../view/rank/RoleDetails';
import type { rankingListMainView } from '../view/rankingList/rankingListMainView';
import type { PrestigeArmyView } from '../view/rewardarmy/PrestigeArmyView';
import type { sevenDayCarnivalMainView } from '../view/sevenDayCarnival/sevenDayCarnivalMainView';
import type { BuyCountView } from '../view/shop/BuyCountView';
import type { BuyItemTipView } from '../view/shop/BuyItemTipView';
import type { DeficiencyView } from '../view/shop/DeficiencyView';
import type { BuffDetailView } from '../view/shuCountryLog/BuffDetailView';
import type { CareerEventView } from '../view/shuCountryLog/CareerEventView';
import type { LifeCourseView } from '../view/shuCountryLog/LifeCourseView';
import type { SurrenderView } from '../view/surrender/SurrenderView';
import type { TaskAchievementViewUI } from '../view/task/TaskView';
import type { DecomposeAffirm } from '../view/treasure/DecomposeAffirm';
import type { DecomposeTipView } from '../view/treasure/DecomposeTipView';
import type { NewWeaponView } from '../view/treasure/NewWeaponView';
import type { RankUpSuccessTip } from '../view/treasure/RankUpSuccessTip';
import type { SelectTreasureView } from '../view/treasure/SelectTreasureView';
import type { TreasureMain } from '../view/treasure/TreasureMain';
import type { WaponDecompose } from '../view/treasure/WaponDecompose';
import type { WeaponDetails } from '../view/treasure/WeaponDetails';
import type { InputBox } from '../view/union/InputBox';
import type { UnionMainView } from '../view/union/UnionMainView';
import type { UpGodStageView } from '../view/upGodStage/UpGodStageView';
import type { DispatchGeneralView } from '../view/Weiguozi/DispatchGeneralView';
import type { EmbattleView } from '../view/Weiguozi/EmbattleView';
import type { ExpeditionsView } from '../view/Weiguozi/ExpeditionsView';
import type { SweepView } from '../view/Weiguozi/SweepView';
import type { RetroactiveHint } from '../view/welfare/RetroactiveHint';
import type { WelfareActivities } from '../view/welfare/WelfareActivities';
import type { UIView } from './UIView';

/** A prefab whose screen is told something when it opens: the second argument of its `onOpen`. */
type Taking<Args> = string & { readonly takes: Args };
/**
 * Returns the very string it was given; only its type changes. The property takes exists for the
 * compiler alone, so reading it at run time yields undefined. View has to be named at each call,
 * because nothing in the argument lets it be inferred, and without it the type falls back to the
 * general UIView. The compiler does not check that the prefab really carries that view, so path
 * and class must be changed together. When onOpen declares its second parameter as optional,
 * undefined becomes part of the argument type. One view may serve two prefabs, as BuyItemTipView
 * does for UIBuyItemTip and UIUnionShopBuyView.
 */
const taking = <View extends UIView>(prefab: string) => prefab as Taking<Parameters<View['onOpen']>[1]>;

/** The prefab of each screen, in the bundle `resources`. Those that are not `taking` anything open without arguments. */
const PREFABS = {
  UISignDebug: taking<UISignDebug>('prefab/SignDebug'),
  UILogin: 'prefab/LoginUI',
  UISelectServer: 'prefab/SelectServerUI',
  UICreateRole: 'prefab/CreateCharacterUI',
  UICutscenes: 'prefabDir/Cutscenes',
  UIHall: taking<UIHall>('prefabDir/Hall'),
  UINotice: 'hall/Notice',
  UIRole: 'prefab/role/RoleView',
  UILoading: taking<LoadingView>('prefab/Loading'),
  UIPersonSetting: 'prefab/role/PersonalDeclaration',
  UIGroupOfficial: 'prefab/role/GroupOfficial',
  UIGroupWelfare: 'prefab/role/GroupWelfare',
  UIAdvanced: taking<AdvancedView>('prefab/role/AdvancedView'),
  UIModifyPlayerName: 'prefab/role/ModifyPlayerName',
  UIModifyVotaryName: 'prefab/role/ModifyVotaryName',
  UIMarket: taking<MarketView>('prefab/market/Market'),
  UIDiscipleInfo: taking<UIDiscipleInfo>('hall/DiscipleInfo'),
  UISkillDetails: taking<SkillDetails>('prefab/disciple/SkillDetails'),
  UIRewardTip: taking<RewardView>('prefabDir/common/RewardTip'),
  UIBuyItemTip: taking<BuyItemTipView>('prefab/market/BuyItemTip'),
  UIBuySingleItemTip: taking<BuySingleItemTipView>('prefabDir/common/BuySingleItemTip'),
  UIUpGoldStage: taking<UpGodStageView>('prefab/upGodStage/UpGodStage'),
  UIUseItemTip: taking<UseitemTipNew>('prefab/bag/UseitemTipNew'),
  UIUseGridItem: taking<UseGridItem>('prefab/bag/UseGridItem'),
  UIOptionalView: taking<OptionalView>('prefab/bag/OptionalView'),
  UIHeart: taking<UIHeart>('prefab/disciple/Heart'),
  UIReborm: taking<UIReborn>('prefab/disciple/Reborn'),
  UICommonWarningTip: taking<CommonWarningTip>('prefabDir/common/CommonWarningTip'),
  UICommonRuleExplain: taking<CommonRuleExplain>('prefabDir/common/CommonRuleExplain'),
  UINotHave: taking<UINotHave>('prefab/disciple/NotHave'),
  UIBreak: taking<UIBreak>('prefab/disciple/Break'),
  UIGeneralsUpStarView: taking<GeneralsUpStarView>('prefab/disciple/GeneralsUpStarView'),
  UIUpStarSucceedView: taking<UpStarSucceedView>('prefab/disciple/UpStarSucceedView'),
  UIStudySucceedView: taking<StudySucceedView>('prefab/disciple/StudySucceedView'),
  UIBookcaseView: taking<BookcaseView>('prefab/disciple/BookcaseView'),
  UISkillUpLevelView: taking<SkillUpLevelView>('prefab/disciple/SkillUpLevelView'),
  UIFetterUpView: taking<FetterUpView>('prefab/disciple/FetterUpView'),
  UIWeaponDetails: taking<WeaponDetails>('prefab/treasure/WeaponDetails'),
  UITreasureRoom: taking<TreasureMain>('prefab/treasure/TreasureMain'),
  UITreasureSelect: taking<SelectTreasureView>('prefab/treasure/PutOnTreasure'),
  UITreasureRankUp: taking<RankUpSuccessTip>('prefab/treasure/RankUpTip'),
  UITreasureAllAndSuit: 'prefab/hideTreasureRoom/AllTreasureInfo',
  UIWaponDecompose: taking<WaponDecompose>('prefab/treasure/WaponDecompose'),
  UIBatchDecompose: 'prefab/treasure/BatchDecompose',
  UIDecomposeAffirm: taking<DecomposeAffirm>('prefab/treasure/DecomposeAffirm'),
  UIDecomposeTipView: taking<DecomposeTipView>('prefab/treasure/DecomposeTipView'),
  UINewWeaponView: taking<NewWeaponView>('prefab/gemAttic/NewWeaponView'),
  UIBuildingUpdate: taking<BuildingUpdateUI>('prefab/building/BuildingUpdateUI'),
  UIBreakHandler: taking<BreakHandler>('prefab/disciple/BreakHandler'),
  TipsUI: taking<TipsBaseUI>('prefabDir/common/CommonTips_1'),
  UIQuickMine: 'prefab/mine/QuickMine',
  UIBattleResult: taking<BattleResultView>('prefab/battle/BattleResult'),
  UIFighting: taking<FightingUI>('prefab/battle/FightingUI'),
  UIFightAnimeView: taking<FightAnimeView>('prefab/battle/FightAnimeView'),
  UIBattleStatistics: taking<BattleStatisticsView>('prefab/battle/BattleStatistics'),
  UIBattleDetails: taking<BattleDetailsView>('prefab/battle/BattleDetails'),
  UICommonRewardPreview: taking<CommonRewardPreview>('prefabDir/common/CommonRewardPreview'),
  UIChallengeEventView: 'prefab/mainChallenge/ChallengeEventView',
  UICheckCityView: taking<CheckCityView>('prefab/mainChallenge/CheckCityView'),
  UIChallengeAdventure: taking<ChallengeAdventureUI>('prefab/mainChallenge/ChallengeAdventure'),
  UIBuildingsEventView: taking<BuildingsEventView>('prefab/mainChallenge/BuildingsEventView'),
  UIChallengeSendDiziList: taking<ChallengeSendDiziList>('prefab/mainChallenge/ChallengeSendDiziList'),
  UIUserNotice: taking<UserNotice>('prefab/UserNotice'),
  UIGetNewDisciple: taking<GetNewDisciple>('prefab/disciple/GetNewDisciple'),
  UIGetNewPet: taking<GetNewPetUI>('prefab/pet/GetNewPet'),
  UIMountView: taking<MountView>('prefab/pet/MountView'),
  UIEvolutionPet: 'prefab/pet/PetUpGradeUI',
  UIPetUp: taking<PetUpView>('prefab/pet/PetUpView'),
  UIPetReplace: taking<PetReplaceView>('prefab/pet/PetReplace'),
  UIPetReborn: taking<PetRebornUI>('prefab/pet/PetReborn'),
  UIPetRoomView: 'prefab/pet/PetRoomView',
  UIPetLevel: 'prefab/pet/PetLevelUI',
  UIPetWashTips: taking<PetWashTips>('prefab/pet/PetWashTips'),
  UIVoluntarilyView: taking<VoluntarilyView>('prefab/pet/VoluntarilyView'),
  UIMountPreView: taking<MountPreView>('prefab/pet/MountPreView'),
  UIPlotDialogue: taking<PlotDialogueView>('prefab/plot/PlotDialogueView'),
  UIPlotAlternative: 'prefab/plot/PlotAlternativeView',
  UIBasilika: 'prefab/Basilika/BasilikaView',
  UIMail: 'prefab/mail/MailView',
  UIMailContent: taking<MailContentView>('prefab/mail/MailContentView'),
  UIRoleDetails: taking<RoleDetails>('prefab/rank/RoleDetails'),
  UIAwait: taking<Await>('prefabDir/common/AwaitView'),
  UIHint: taking<Hint>('prefabDir/common/Hint'),
  UIPayPrivilegeView: taking<PayPrivilegeView>('prefab/vipPay/PayPrivilegeView'),
  UIFriend: taking<FriendViewUI>('prefab/Friend/FriendViewUI'),
  UIVIPPrivilege: taking<VIPPrivilege>('prefab/vip/VIPPrivilege'),
  UIVipLVPromote: taking<VipLvPromote>('prefab/vip/VipLvPromote'),
  UIChitchat: taking<ChitchatViewUI>('prefab/Chitchat/ChitchatViewUI'),
  UIEmoji: taking<emojiSelect>('prefab/Chitchat/emojiSelect'),
  UISetting: 'prefab/setting/SettingViewUI',
  UIGiftBag: 'prefab/setting/giftBagViewUI',
  UIservice: 'prefab/setting/serviceViewUI',
  UITask: taking<TaskAchievementViewUI>('prefab/taskAchievement/TaskAchievementViewUI'),
  UIfirstTopUp: 'prefab/firstTop/firstTopUpActivityViewUI',
  UILotteryKeyTip: taking<LotteryKeyTip>('prefab/lottery/LotteryKeyTip'),
  UILotteryView: 'prefab/lottery/LotteryView',
  UILotteryProbability: 'prefab/lottery/LotteryProbability',
  UILotterAnimView: taking<LotterAnimView>('prefab/lottery/LotterAnimView'),
  UIChanceGiftBag: 'prefab/ChanceGiftBag/ChanceGiftBagViewUI',
  UIGuide: taking<GuideView>('hall/GuideUI'),
  UIMonthCard: 'prefab/monthCard/MonthCardViewUI',
  UIWelfare: taking<WelfareActivities>('prefab/WelfareActivities/WelfareActivitiesViewUI'),
  UIDragonVentureView: 'prefab/dragonVenture/DragonVentureView',
  UIDragonRankAwark: 'prefab/dragonVenture/DragonRankAwark',
  UIDragonVentureLoot: taking<DragonVentureLoot>('prefab/dragonVenture/DragonVentureLoot'),
  UIOwnContingent: 'prefab/dragonVenture/OwnContingent',
  UIRevengeView: taking<RevengeView>('prefab/dragonVenture/RevengeView'),
  UIDragonBattlelog: 'prefab/dragonVenture/DragonBattlelog',
  UIDragonShopView: 'prefab/dragonVenture/DragonShopView',
  UIAssistZenWarrior: taking<AssistZenWarrior>('prefab/dragonVenture/AssistZenWarrior'),
  UISignInActivity: 'prefab/SignInActivity/SignInActivityView',
  UIRetroactiveHint: taking<RetroactiveHint>('prefab/SignInActivity/RetroactiveHint'),
  UIZeroDollarsBuy: 'prefab/zeroDollarsBuy/zeroDollarsBuyViewUI',
  UIDeficiencyView: taking<DeficiencyView>('prefab/vipPay/DeficiencyView'),
  UIConversionView: 'prefab/vipPay/ConversionView',
  UIPlayerParticulars: taking<PlayerLineup>('prefab/viewingPlayerInformation/PlayerLineup'),
  UIPetAndEquipParticulars: taking<PropsIntroduce>('prefab/viewingPlayerInformation/PropsIntroduce'),
  UIFriendHint: taking<FriendHint>('prefab/viewingPlayerInformation/FriendHint'),
  UIPreviewFunction: 'prefab/PreviewFunction/PreviewFunctionViewUI',
  UITalentView: 'prefab/Talent/TalentView',
  UITalentDetails: taking<TalentDetails>('prefab/Talent/TalentDetails'),
  UIBuildView: taking<BuildView>('prefab/architecture/BuildView'),
  UIArchitectureUpView: taking<ArchitectureUpView>('prefab/architecture/ArchitectureUpView'),
  UIUpgradeSucceedView: taking<UpgradeSucceedView>('prefab/architecture/UpgradeSucceedView'),
  UIGeneralsAppointView: taking<GeneralsAppointView>('prefab/architecture/GeneralsAppointView'),
  UIAppointView: taking<AppointView>('prefab/architecture/AppointView'),
  UIKingPalaceView: taking<KingPalaceView>('prefab/architecture/KingPalaceView'),
  UIRecruitLaborView: taking<RecruitLaborView>('prefab/architecture/RecruitLaborView'),
  UIbazaarView: taking<BazaarView>('prefab/bazaar/BazaarView'),
  UITipsBase: taking<TipsBaseUI1>('prefabDir/common/CommonTips_3'),
  UIMartialArtsView: 'prefab/martialArts/MartialArtsView',
  UIGeneralsListView: 'prefab/martialArts/GeneralsListView',
  UIBuyTrainingTalismanView: 'prefab/martialArts/BuyTrainingTalismanView',
  UIUnion: 'prefab/union/UnionView',
  UIUnionJoinsuccess: 'prefab/union/joinsuccessfullyView',
  UIUnionShopView: 'prefab/union/UnionShopView',
  UIUnionShopBuyView: taking<BuyItemTipView>('prefab/union/buyView'),
  UIUnionMainView: taking<UnionMainView>('prefab/union/UnionMainView'),
  UITaskView: 'prefab/task/TaskView',
  UIShuCountryLogView: 'prefab/ShuCountryLog/ShuCountryLogView',
  UICareerEventView: taking<CareerEventView>('prefab/ShuCountryLog/CareerEventView'),
  UILifeEvaluationView: 'prefab/ShuCountryLog/LifeEvaluationView',
  UIBuyCountView: taking<BuyCountView>('prefab/ShuCountryLog/BuyCountView'),
  UILifeCourseView: taking<LifeCourseView>('prefab/ShuCountryLog/LifeCourseView'),
  UIBuffDetailView: taking<BuffDetailView>('prefab/ShuCountryLog/BuffDetails'),
  UIUnionAdministrationView: 'prefab/union/UnionAdministrationView',
  UIUnionmodifyNameView: 'prefab/union/modifyName',
  UIUnionInputBoxView: taking<InputBox>('prefab/union/InputBox'),
  UIUnionTechnologyView: 'prefab/union/UnionTechnologyView',
  UIofficialdomMainView: 'prefab/officialdom/officialdomMainView',
  UIarenaChallengeView: taking<arenaChallengeView>('prefab/officialdom/arenaChallengeView'),
  UIBuyPhysicalStrength: taking<BuyPhysicalStrength>('prefab/Common/BuyPhysicalStrength'),
  UIWeiGuoZiView: 'prefab/Weiguozi/WeiGuoZiView',
  UIExpeditionsView: taking<ExpeditionsView>('prefab/Weiguozi/ExpeditionsView'),
  UIEmbattleView: taking<EmbattleView>('prefab/Weiguozi/EmbattleView'),
  UIDispatchGeneralView: taking<DispatchGeneralView>('prefab/Weiguozi/DispatchGeneralView'),
  UIWeiGuoZiRankView: 'prefab/Weiguozi/WeiGuoZiRankView',
  UISweepView: taking<SweepView>('prefab/Weiguozi/SweepView'),
  UIWeiGuoZiShopView: 'prefab/Weiguozi/WeiGuoZiShopView',
  UIofficialdomShopView: 'prefab/officialdom/officialdomShopView',
  UIrankingRewardView: 'prefab/officialdom/rankingRewardView',
  UIEmployeeLotteryView: 'prefab/employeeLottery/EmployeeLotteryView',
  UIBuyLotteryView: taking<BuyLotteryView>('prefab/employeeLottery/LotterybuyView'),
  UIAutoLotteryView: taking<AutoLotteryView>('prefab/employeeLottery/AutoLotterybuyView'),
  UIGeneralPrizeView: taking<GeneralPrizeView>('prefab/employeeLottery/GeneralPrizeView'),
  UILotteryAwardView: taking<LotteryAwardView>('prefab/employeeLottery/LotteryAwardView'),
  UIPowerChange: taking<PowerChange>('prefab/Common/PowerChange'),
  UIlordMansionMainView: 'prefab/lordMansion/lordMansionMainView',
  UIlordMansionRoleDetailsView: 'prefab/lordMansion/lordMansionRoleDetailsView',
  UIlordMansionDailyRewardView: taking<lordMansionDailyRewardView>(
    'prefab/lordMansion/lordMansionDailyRewardView',
  ),
  UImodifyNicknameView: 'prefab/lordMansion/modifyNickname',
  UIShareChitView: taking<ShareChitView>('prefabDir/common/CommonShare'),
  UIDisciplePreview: taking<DisciplePreview>('prefab/disciple/DisciplePreview'),
  UIFeaturePreview: taking<FeaturePreview>('prefab/pveCopy/PVEFeaturePreview'),
  UIrankingListMainView: taking<rankingListMainView>('prefab/rankingList/rankingListMainView'),
  UIUnionDonateView: 'prefab/union/UnionDonateView',
  UIUnionBossView: 'prefab/union/UnionBossView',
  UICumulativeDamageView: 'prefab/union/cumulativeDamage',
  UIBasilikaStatsView: taking<BasilikaStatsView>('prefab/Basilika/BasilikaStatsView'),
  UIBasilikaManorView: taking<BasilikaManorView>('prefab/Basilika/BasilikaManorView'),
  UIPassBeheadingProgressRewardView: 'prefab/passBeheading/passBeheadingProgressRewardView',
  UIPassBeheadingShopView: 'prefab/passBeheading/passBeheadingShopView',
  UIPassBeheadingMainView: 'prefab/passBeheading/passBeheadingMainView',
  UIPassBeheadingRankingView: 'prefab/passBeheading/passBeheadingRankingView',
  UIPassBeheadingMoppingUp: 'prefab/passBeheading/passBeheadingMoppingUp',
  UIsevenDayCarnivalMainView: taking<sevenDayCarnivalMainView>(
    'prefab/sevenDayCarnival/sevenDayCarnivalMainView',
  ),
  UIActivityMainView: taking<activityMainView>('prefab/activity/activityMainView'),
  UIHiredManaged: 'prefab/union/hiredManaged',
  UIDartView: 'prefab/dart/DartView',
  UIGrainTruckView: 'prefab/dart/GrainTruckView',
  UIStopCarView: taking<StopCarView>('prefab/dart/StopCarView'),
  UIEscortShopView: 'prefab/dart/EscortShopView',
  UIDartLogView: 'prefab/dart/DartLogView',
  UIOpenFunctionView: taking<OpenFunctionView>('prefab/FunctionOpen/OpenFunctionView'),
  UIFunctionAwardView: 'prefab/FunctionOpen/FunctionAwardView',
  UIMainlineTask: 'prefab/task/mainlineTask',
  UIOnlineRewardsView: 'prefab/onlineRewards/OnlineRewardViewUI',
  UIGetEggsPanel: 'prefab/activity/GetEggsPanel',
  UIMarchingOrderView: taking<MarchingOrderView>('prefab/marchingOrder/MarchingOrderView'),
  UIBuyGradeView: 'prefab/marchingOrder/BuyGradeView',
  UIRapidMarchView: 'prefab/marchingOrder/RapidMarchView',
  UINewSeverGift: 'prefab/activity/NewSeverGift',
  UISurrenderView: taking<SurrenderView>('prefab/pveCopy/SurrenderView'),
  UISurrenderSceneView: 'prefab/pveCopy/SurrenderSceneView',
  UISurrenderGzListPanel: 'prefab/pveCopy/SurrenderGzListPanel',
  UIHongYanMainView: 'prefab/hongyan/HongYanView',
  UISummonsView: taking<SummonsView>('prefab/hongyan/SummonsView'),
  UISummonsUI: 'prefab/hongyan/SummonsUI',
  UIFastSummonsUI: 'prefab/hongyan/FastSummonsUI',
  UIFeastView: 'prefab/activity/feast/FeastView',
  UIGoPartyPanel: 'prefab/activity/feast/GoPartyPanel',
  UIFeastMainView: 'prefab/activity/feast/FeastMainView',
  UIPartyGiftPanel: taking<PartyGiftPanel>('prefab/activity/feast/PartyGiftPanel'),
  UIPartyFightPanel: taking<PartyFightPanel>('prefab/activity/feast/PartyFightPanel'),
  UIPartyFightRank: 'prefab/activity/feast/PartyFightRank',
  UIPartyAddFunPanel: 'prefab/activity/feast/PartyAddFunPanel',
  UIPartyRedPanel: taking<PartyRedPanel>('prefab/activity/feast/PartyRedPanel'),
  UIPartyInvitePanel: 'prefab/activity/feast/PartyInvitePanel',
  UIPartyShopPanel: 'prefab/activity/feast/PartyShopPanel',
  UIPartyGetGiftPanel: 'prefab/activity/feast/PartyGetGiftPanel',
  UIPetBeautyView: taking<PetBeautyView>('prefab/hongyan/PetBeautyView'),
  UIRewardBeautyView: taking<RewardBeautyView>('prefab/hongyan/RewardBeautyView'),
  UIHongYanAdditionView: taking<HongYanAdditionView>('prefab/hongyan/HongYanAdditionView'),
  UIPetTipView: 'prefab/hongyan/PetTipView',
  UIPartnerDatilView: taking<PartnerDatilView>('prefab/hongyan/PartnerDatilView'),
  UICanonizationRankView: taking<CanonizationRankView>('prefab/hongyan/CanonizationRankView'),
  UIOffTimeIncomeView: taking<OffTimeIncomeView>('prefab/home/OfflineIncomeView'),
  UIMoneySpeedTip: taking<MoneySpeedTip>('prefab/home/MoneySpeedTip'),
  UIPartnerSkinView: taking<PartnerSkinView>('prefab/hongyan/PartnerSkinView'),
  UIHongYanTipsUI: taking<TipsBaseUI>('prefab/hongyan/HongYanTipsUI'),
  UIStageRewardView: 'prefab/activity/StageRewardView',
  UIGetNewPartner: taking<GetNewPartner>('prefab/hongyan/GetNewPartner'),
  UICornerPackView: taking<CornerPackView>('prefab/home/CornerPackView'),
  UIOneYuanRush: 'prefab/activity/OneYuanRush',
  UIActivityPreview: 'prefab/activity/ActivityPreview',
  UITimerGift: 'prefab/activity/TimerGift',
  UIRestrainPanel: 'prefab/disciple/RestrainPanel',
  UIUnlimitedDraw: 'prefab/activity/UnlimitedDraw',
  UIPartyBattleResult: taking<PartyBattleResult>('prefab/battle/PartyBattleResult'),
  UIOffspringMainView: 'prefab/offspring/OffspringMainView',
  UIBabyNameView: taking<BabyNameView>('prefab/offspring/BabyNameView'),
  UIAdultChooseView: taking<AdultChooseView>('prefab/offspring/AdultChooseView'),
  UIBabyDetailView: taking<BabyDetailView>('prefab/offspring/BabyDetailView'),
  UIGetNewBaby: taking<GetNewDaby>('prefab/offspring/GetNewBaby'),
  UIUnlimitedRes: 'prefab/activity/UnlimitedRes',
  UIMarriageView: taking<MarriageView>('prefab/marriage/MarriageView'),
  UIChildrenMarriage: taking<ChildrenMarriage>('prefab/marriage/ChildrenMarriage'),
  WeddingBookView: taking<WeddingBookView>('prefab/marriage/WeddingBookView'),
  UIChildrenRankView: 'prefab/marriage/ChildrenRankView',
  UIChoseChildrenView: 'prefab/marriage/ChoseChildrenView',
  UIRechargeRank: taking<RechargeRank>('prefab/activity/RechargeRank'),
  UIChIldrenDetails: taking<ChIldrenDetails>('prefab/offspring/ChIldrenDetails'),
  UIRechargeRankServer: 'prefab/activity/RechargeRankServer',
  UIChoseHongYan: 'prefab/hongyan/ChoseHongYan',
  UILuckLotteryView: 'prefab/activity/luckDraw/LuckDrawView',
  UILuckLotteryShop: 'prefab/activity/luckDraw/LuckDrawShop',
  UIAgeLimit: taking<AgeLimit>('prefab/AgeLimit'),
  UIEmperorView: taking<UnitPack>('prefab/activity/EmperorView'),
  UIRedEnvelopeView: 'prefab/activity/RedEnvelopeView',
  UIID_BUY_PET: 'prefab/activity/BuyPetView',
  UIRewardArmyView: 'prefab/rewardArmy/RewardArmyView',
  UIPrestigeArmyView: taking<PrestigeArmyView>('prefab/rewardArmy/PrestigeArmyView'),
  UIBuyPartnerView: 'prefab/activity/BuyPartnerrView',
  UIGuideFrame: 'prefab/GuideFrame',
  UIFastUserItemView: taking<FastUserItemView>('prefab/bag/FastUserItemView'),
  UITokenBuyView: taking<TokenBuyView>('prefab/vipPay/TokenBuyView'),
  UILotteryWishView: 'prefab/employeeLottery/LotteryWishView',
  UIEmperorattackView: 'prefab/activity/EmperorattackView',
  UIEmperorRewardView: taking<EmperorRewardView>('prefab/activity/EmperorRewardView'),
  UIWxShare: 'prefab/wxShare/WxShare',
  UIWxCollect: 'prefab/wxShare/WxCollect',
  UIWxCollectTip: 'prefab/wxShare/WxCollectTip',
  UIWxRss: 'prefab/wxShare/WxRss',
  UISmallGameEntrance: taking<SmallGameEntrance>('prefab/miniGames/SmallGameEntrance'),
  UIMiniGamesResult: taking<miniGamesResults>('prefab/miniGames/miniGamesResults'),
  UIJigsawPuzzle: taking<JigsawPuzzle>('prefab/miniGames/JigsawPuzzle'),
  UIEvolutionarySpiritBeast: taking<EvolutionarySpiritBeastView>(
    'prefab/miniGames/EvolutionarySpiritBeastView',
  ),
} satisfies Partial<Record<keyof typeof UIID, string>>;

/**
 * Works only because PREFABS is checked with satisfies and not annotated. The check rejects a name
 * that UIID lacks, yet leaves each entry its own type, so the mark set by taking survives.
 * Annotated as a Partial Record of strings, the entries would all become plain optional strings,
 * and the argument of each screen would come out as undefined without an error in this table.
 */
type Prefabs = typeof PREFABS;
/**
 * The same table seen by id instead of by name, with the argument type in place of the path. It
 * has to follow the renaming done for UICF below, where a name is also exchanged for its member of
 * UIID, or ids and arguments would drift apart. Two names therefore need two different ids: if
 * they shared one, their argument types would merge here into a union, while at run time the later
 * entry would replace the earlier one.
 */
type Taken = {
  /**
   * The as clause swaps the name for its id, and the conditional then reads the mark back. UIHall
   * was made with taking, so it matches and Args becomes the second parameter of UIHall's onOpen.
   * UILogin is the bare string 'prefab/LoginUI' without takes, so it falls to undefined. ArgsOf
   * gives undefined as well for an id that has no entry here, so that result alone does not tell a
   * screen without arguments from one that is not in the table. Given a union of ids, ArgsOf
   * yields the union of their arguments, so a caller keeps the exact type only with a single id.
   */
  [Name in keyof Prefabs as (typeof UIID)[Name]]: Prefabs[Name] extends Taking<infer Args> ? Args : undefined;
};
/** what a screen is told when it opens */
export type ArgsOf<Id extends UIID> = Id extends keyof Taken ? Taken[Id] : undefined;

/**
 * What remains of an entry at run time: UICF[UIID.UILogin] is { prefab: 'prefab/LoginUI' }. The
 * path is an ordinary string here, since the mark for arguments is dropped, and whoever opens a
 * screen gets the argument type from ArgsOf by the id. UICF is Partial because UIID may have
 * members without a prefab, so a lookup can give undefined and has to be checked before prefab is
 * read. Object.entries hands the names back as mere strings, which is why the cast is needed when
 * they index UIID; it holds because satisfies has already tied the keys to UIID.
 */
export interface ScreenEntry {
  prefab: string;
}
/** The screen table: what the screen manager opens for an id. */
export const UICF: Partial<Record<UIID, ScreenEntry>> = Object.fromEntries(
  Object.entries(PREFABS).map(([name, prefab]) => [UIID[name as keyof typeof UIID], { prefab }]),
);
