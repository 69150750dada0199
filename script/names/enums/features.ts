/** What the player finds or is allowed, each with its own row of FunctionConfig: those that the game itself asks for. */
export enum Feature {
  Disciples = 1,
  Campaign = 3,
  Mansion = 4,
  Mounts = 7,
  Treasures = 22,
  /** of the mines */
  SecondTeam = 47,
  ThirdTeam = 48,
  TreasureRoom = 70,
  MountTraining = 89,
  MountCare = 92,
  /** the counter of the market where materials are traded */
  Materials = 98,
  /** offices of the fiefs */
  Governors = 115,
  Affairs = 116,
  LoginFund = 118,
  CampaignFund = 119,
  LevelFund = 120,
  TowerFund = 121,
  /** all adventures at once */
  SettleAll = 134,
  Recruitment = 137,
  NewServerGift = 146,
  StageReward = 153,
  Feast = 154,
  Promotion = 155,
  TimedPacks = 157,
  UnlimitedDraw = 160,
  UnlimitedResources = 161,
}
