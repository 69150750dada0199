/** Buildings, by their BuildingConfig id: the fiefs 1 to 10, the city's from 101. */
export enum ArchitectureID {
  Kuaiji = 1,
  Jianyei = 2,
  Yecheng = 3,
  Xuchang = 4,
  Runan = 5,
  Julu = 6,
  Changan = 7,
  Luoyang = 8,
  Guandu = 9,
  Niaochao = 10,
  Basilika = 101,
  Gongfang = 102,
  Mintage = 103,
  Wharf = 104,
  Ceram = 105,
  Cropland1 = 106,
  Cropland2 = 107,
  Famuchang1 = 108,
  Famuchang2 = 109,
  Caishichang1 = 110,
  Caishichang2 = 111,
  Ironmine1 = 112,
  Ironmine2 = 113,
  Mingju = 114,
  Changku = 115,
  Jishi = 116,
  Martialart = 117,
  Treasury = 124,
}

/** Where a battle was fought: `fightScene` of its record. */
export enum FightSceneType {
  /** there was no battle to replay */
  None = -1,
  MainLine = 1,
  NationalMine = 6,
  FeastRich = 12,
}

/** What waits at a place of the campaign. */
export enum PointChallengeType {
  Zero = 0,
  Combat = 1,
  TreasureBox = 2,
  Choice = 3,
  Dispatch = 4,
  CompeteStrength = 5,
}

/** What the stamina purchase screen buys: `countId` of its requests. */
export enum TiliType {
  Shuguozhi = 1,
  Surrender = 2,
  SurrenderGift = 3,
  Arena = 5,
  Weiguozhi = 6,
  SociatyCopy = 7,
  DragonStamina = 8,
  Liquor = 11,
  TowerReset = 12,
  /** days of the calendar that are signed later */
  MissedDay = 14,
}

/** The copies of the copy hub, by their PlayWayConfig id. */
export enum playWayType {
  sgz = 1,
  wgz = 3,
  passBeheading = 2,
  surrender = 5,
  dart = 4,
}
