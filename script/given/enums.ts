// Kinds and pictures that others may ask for by name, and the game does without.

export enum LotteryPool {
  WeaponOnce = 1,
  WeaponTenTimes = 2,
  DogzOnce = 3,
  DogzTenTimes = 4,
  KimonoOnce = 5,
  KimonoTenTimes = 6,
  KimonoRareOnce = 7,
}

/** draws of recruitment, by their buttons */
export enum RecruitType {
  normalOne = 1,
  normalTen,
  highOne,
  highTen,
}

export enum DiscipleItemType {
  Unlockable = 0,
  Unlocked = 1,
  Fragments = 2,
  NotUnlockable = 3,
  CanAdd = 4,
  NextLevelOpen = 5,
}

// nothing is told apart by these yet
export enum ReportAnalyticsType {}
export enum Functionality {}

export enum ServerState {
  Smooth = 0,
  Crowded = 1,
  Full = 2,
  Maintain = 3,
}

export enum playerAvatarType {
  unionMember = 1,
}

/** Text colours; the member's name is the key in ColorConst. */
export enum ColorConstEnum {
  WHITE = 0,
  BLACK = 1,
  C1 = 2,
  C2 = 3,
  C3 = 4,
  C4 = 5,
}

/** Pages of the VIP and top-up screen. */
export enum VipPay {
  VIP = 0,
  Pay = 1,
}

/** Tabs of the chat screen: world, union, rumours. */
export enum ChitchatType {
  World = 1,
  FairyAu = 2,
  ItIsSaid = 3,
}

export enum TopUpActivitiesType {
  Everyday = 0,
  AddUp = 1,
  specialOffer = 2,
  WeeklyWellChosen = 3,
  TiredDayTopUp = 4,
}

export enum BuildingIdEnum {
  JIN = 1,
  MU = 2,
  SHUI = 3,
  HUO = 4,
  TU = 5,
  Pet = 101,
  Treasure = 102,
  Yao = 103,
  Dang = 104,
  Task = 105,
}

export enum FiveType {
  JIN = 1,
  MU = 2,
  SHUI = 3,
  HUO = 4,
  TU = 5,
}

export enum EffectType {
  gold = 1,
  wood = 2,
  water = 3,
  fire = 4,
  soil = 5,
}

export enum QualityType {
  White = 1,
  Green = 2,
  Blue = 3,
  Purple = 4,
  Oringe = 5,
  Red = 6,
}

/** The draw whose token the purchase screen sells. */
export enum LotteryType {
  LotteryEmployee = 1,
  LuckDraw = 2,
}

export enum MedicineFieldStatus {
  NotPlanted = 0,
  Immature = 1,
  Matured = 2,
}

/** tabs of the rankings, and two lists of activities */
export enum rankingListType {
  Fight = 0,
  MainPace = 1,
  Level = 2,
  Output = 3,
  union = 4,
  Mount = 5,
  Equip = 6,
  Arena = 7,
  recharge = 206,
  buy = 207,
}
