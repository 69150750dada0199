import { device } from '@engine';
import { settings } from './settings';

/** Constants of the application. */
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

  /** height of a notch or status bar, in design pixels */
  get adaptationHeight() {
    return device.notch;
  },
};
