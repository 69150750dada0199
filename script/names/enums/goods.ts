/** Currencies and tokens, by their ShopItemConfig id. */
export enum CCYID {
  /** what mines and estates produce */
  DIAMONDS = 10001,
  /** the currency that is paid for */
  JADE = 10002,
  /** cultivation, which raises disciples */
  XIUWEI = 10004,
  BOOK = 10011,
  Honor = 10012,
  Hoken = 70002,
  Charm = 70012,
  /** ore of the national mines, which pays in their shop */
  Dragon = 10013,
  PintekJADE = 10021,
  Celebration = 70026,
  /** pages for the study of heart arts */
  ctlg = 10007,
  /** washes mounts */
  lsjy = 70008,
  wdlg = 10011,
  /** union contribution */
  xmgx = 10006,
  /** souls of mounts */
  JINGPO = 10008,
  PARTY = 10009,
  LuckStone = 70036,
  Prestige = 12007,
  CCYID_72301 = 72301,
}

/** Further goods that rules know, by their ShopItemConfig id. */
export enum GoodId {
  /** what a promotion takes */
  Fame = 10003,
  /** stands in for jade that is missing */
  PremiumJade = 10014,
  Wood = 10017,
  Iron = 10018,
  Stone = 10019,
  Grain = 10020,
  /** points of the campaign, which reward the player by stages */
  StageScore = 12006,
  /** they pay for a new name, of the player and of his sect */
  NameCard = 70018,
  SectCard = 70019,
  /** what the steps of buildings take, and those of fields */
  BuildOrder = 70004,
  FieldOrder = 70031,
  /** restores a child's vitality */
  Candy = 70034,
  /** gives back the energy to summon beauties */
  Invitation = 72033,
}

/** Kinds of goods: `type` of a ShopItemConfig row. */
export enum ItemType {
  Currency = 1,
  Disciple = 2,
  Chip = 3,
  Drug = 4,
  Pet = 5,
  Treasure = 6,
  Other = 7,
  Box = 8,
  SpiritualHerbs = 9,
  DrugBook = 10,
  Coiple = 11,
  Rests = 12,
  RefillCard = 13,
}

/** The recruitment tokens; each draws from its own pool. */
export enum RecruitProps {
  normal = 70001,
  high = 70002,
}

/** Kinds of shops: ids of ShopTypeConfig rows. */
export enum MarketEnum {
  UnionShop = 1,
  GuideCard1 = 2,
  VIP = 3,
  HorseBazaar = 4,
  officialdomShop = 5,
  WeiguozhiShop = 6,
  MineFieldShop = 7,
  passBeheadingShop = 8,
  qrmb = 9,
  YuanbaoShengpu = 10,
  YuanbaoTehui = 11,
  Dart = 12,
  qdhd = 13,
  feast = 14,
  WeekGift = 15,
  MonthGift = 16,
  LuckDraw = 17,
  /** listed after GuideCard1, in the same tab */
  GuideCard2 = 18,
}

/** When a shop's goods come back: `reset_type` of a ShopTypeConfig row. */
export enum ResetType {
  NONE = 1,
  ZERO = 2,
  PERIOD = 3,
}
