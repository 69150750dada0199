/** What the operator tunes: rows of DispersionConfig, whose meaning lies in their columns `value1` to `value5`. */
export enum Tunable {
  /** what it takes to found a union: jade in the second column, and a VIP level */
  UnionPrice = 1,
  UnionVip = 2,
  /** after so many minutes a post pays no more until its salary has been collected */
  SalaryMinutes = 4,
  /** how many tokens of either pool are sold a day */
  TokensADay = 5,
  /** when mines can be taken */
  MineHours = 6,
  /** messages to the world: how many are free each day, and what the others cost */
  Speech = 7,
  /** the level of a union that may call its boss */
  BossLevel = 13,
  /** the good with which the tower is reset */
  TowerReset = 14,
  /** the VIP level that each size of jade needs */
  JadeSizes = 15,
  /** escorts and interceptions a day, how often a cart may be intercepted, and the price of the best grade */
  Escorts = 18,
  /** who may finish an escort at once, its price, and the double hours */
  EscortHours = 21,
  /** the hours of the meals, and what a missed one costs */
  Meals = 22,
  /** the VIP level that summons all beauties at once */
  SummonAll = 24,
  FeastHours = 25,
  /** the score for which the stages reward the player */
  StageGoal = 26,
  /** the three lines of who keeps the gate: they are the name and two columns */
  Welcome = 27,
  /** what a new sect starts with */
  Dowry = 28,
  /** levels from which on the schools take children */
  Schools = 30,
  /** what opens the beds of the nursery */
  Beds = 31,
  /** VIP or level of who may march far at once */
  FarMarch = 33,
  /** draws that the lucky draw rewards, and the price of one */
  LuckyDraw = 34,
  /** what can be given to beauties */
  BeautyGifts = 36,
  /** who comes to the first meeting, and how each is introduced */
  FirstBeauties = 38,
  /** VIP or level of who may skip the battles of the campaign */
  SkipBattle = 39,
  /** the task whose story waits until the first top-up screen has been shown */
  AfterTopUp = 42,
  /** activities, who or what each sells, his strength, and the worth of the pack in jade */
  UnitPacks = 43,
  /** VIP or level of who may skip the ceremony of the army's reward */
  SkipArmyReward = 45,
}
