/** Kinds of tasks and of the score rewards that are claimed for them. */
export enum TaskType {
  Subtask = 0,
  Main = 1,
  Achievement = 2,
  Day = 3,
  Week = 4,
  Donation = 6,
  unionBoss = 16,
  unionBossHurt = 17,
  passBeheading = 18,
  /** days of a month with a payment */
  PaidDays = 23,
}

/** State of the main-line task on the home panel. */
export enum TaskStatus {
  Ongoing = 1,
  Completed = 2,
  Received = 3,
  Unlocked = 4,
}

/** Kinds of claims as the progress screens name them: `type` of TaskRewardConfig rows. */
export enum gressReward {
  seven = 1,
  success = 2,
  day = 3,
  week = 4,
  qdhd = 14,
}

/** Where a task leads. */
export enum TaskJumpType {
  DiZi = 1,
  LingKuang = 2,
  ZhuXian = 3,
  JueSeXinXi = 4,
  ZongMenDaDian = 5,
  BaoGuo = 6,
  LingShouGe = 7,
  MirvaleMiJing = 8,
  YaoTian = 9,
  DiZiLilian = 10,
  FangShi = 11,
  ShengXianTai = 12,
  ZongMen = 13,
  ChengZhen = 14,
  HaoYou = 15,
  YouJian = 16,
  CangJingGe = 17,
  ZongMenJingJi = 18,
  LainQiGe = 19,
  ShiLianTa = 20,
  XianMeng = 21,
  ShangGuYiJi = 22,
  LongMaiZhengDuo = 23,
  WuZiHuSong = 24,
  JvXianLOu = 25,
  TianDiMiBo = 40,
}
