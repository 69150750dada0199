import { AppConst as used } from '../names/AppConst';

/** The constants of the application with those that the game does without. */
export const AppConst = {
  ...used,
  isShowAward: true,
  isOpenGoldUnion: true,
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
