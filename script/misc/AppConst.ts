import { device } from '@engine';
import { settings } from './settings';

/** What all parts of the game read, and the flags that screens and models hand to each other. */
export const AppConst = {
  // build and services
  appGame: 2,
  /** connect to the server's secure address, where it gives one */
  wss: false,
  gameID: '1001',
  /** 1001 to 1004 log in with a typed account */
  gamePackageID: '1001',
  verID: '1.0.0',
  managerVerUrl: settings.managerVerUrl,
  managerBroadUrl: settings.managerBroadUrl,
  loginServerUrl: settings.loginServerUrl,
  getListServerPath: 'getlist',
  selectServerPath: 'select',
  autoReconnect: 5,
  isDebug: false,
  productCode: settings.productCode,
  productKey: settings.productKey,
  /** channel id that the aggregator's login gives */
  channel_code: '',
  loadUrl: settings.contentUrl,

  // prefabs that several features share, in the bundle `resources`
  commonViewMaskUrl: 'prefabDir/common/CommonViewMask',
  commonTips: 'prefabDir/common/CommonTips',
  commonRollingTips: 'prefabDir/common/CommonRollingTips',
  taskTips: 'prefabDir/common/TaskTips',
  critTips: 'prefabDir/common/CritTips',
  partnerTips: 'prefab/hongyan/PartnerTips',
  discipleTips: 'prefab/disciple/AttributesTips',

  // where pictures lie: the path goes on with an id or with a row's icon
  iconItemPath: 'images/icon/item/',
  iconFunctionPath: 'images/icon/function/',
  iconSkillPath: 'images/icon/skill/',
  empSkill: 'images/icon/skill/',
  buffIcon: 'images/icon/buff/',
  headIcon: 'images/icon/head/',
  headWhole: 'images/icon/headWhole/',
  headFrameIcon: 'images/icon/headframe/',
  activityPath: 'images/activity/',
  weaponArtist: 'images/weapon/',
  /** goes on with "quality/" or "quality1/" and the quality */
  weaponPath: 'images/treasure/',
  empIcon: 'images/disciple/empIcon/',
  empHalf: 'images/disciple/empHalf/',
  empWhole: 'images/disciple/empWhole/',
  /** small figures; goes on with idle/, run/ or attack/ and the id */
  empFigure: 'images/disciple/',
  npcempIcon: 'images/disciple/empIcon/',
  npcempHalf: 'images/disciple/empHalf/',
  npcempWhole: 'images/disciple/empWhole/',
  partnerHalf: 'images/hongyan/half/',
  partnerpWhole: 'images/hongyan/whole/',
  partnerpBg: 'images/hongyan/bg/',
  childrenIcon: 'images/children/icon/',
  childrenHalf: 'images/children/half/',
  petWhole: 'images/mount/mountWhole/',
  petHalf: 'images/mount/mountHalf/',
  bjImg: 'images/',
  /** the bundle of battle, campaign and disciple backgrounds */
  gameBgPath: 'GameBg',

  // what screens and models hand to each other
  /** the reward pop-up lists what was won */
  isShowAward: true,
  /** height of a notch or status bar, in design pixels */
  get adaptationHeight() {
    return device.notch;
  },
  /** the warning of full estates may still be shown */
  isOpenGoldUnion: true,
  /** the activity preview has been shown */
  previewOpen: false,
  /** the guide's pointing hand is visible */
  isOpenGuide: true,

  // for features to come
  newDiscipleId: 0,
  isPlayApproachAnim: true,
  isLottTip: true,
  isShowSigninTip: true,
  openVipPrivilege: false,
  isOpenAffirmView: true,
  isOpenSeedView: true,
  isOpenPlayer: false,
  UnderwayId: 0,
  ViceChairmanCount: 0,
  ElderCount: 0,
  loginRed: false,
  lotteryRde: false,
  test: false,
  bundleName: 'textures',
  petIcon: 'images/mount/mountIcon/',
  herbsIcon: 'MedicineField/',
  danluIcon: 'Alchemy/',
  mysteryIcon: 'images/icon/mysteryIcon/',
  dragonVenturePath: 'dragonVenture/',
};
