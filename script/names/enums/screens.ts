/** The main hall's tabs: home city, disciples, campaign map, copies, bag. Also the index of the hall's bottom toggles. */
export enum HallUIID {
  Group = 0,
  Disciple = 1,
  GoldUnion = 2,
  Copy = 3,
  Bag = 4,
}

/** Drawing order: a screen stands at its place in the stack plus its layer. */
export enum UILayer {
  Rolling = 10,
  Guide = 90,
  Add = 100,
  Tips = 120,
}

export enum FontSizeEnum {
  T1 = 0,
  T2 = 1,
  T3 = 2,
  T4 = 3,
}

/** The corner of a node at which a red dot sits. */
export enum RedPointCorner {
  RightUp = 0,
  RightDown = 1,
  LeftUp = 2,
  LeftDown = 3,
}

/** Tabs of the friend screen. */
export enum FriendType {
  MyFriend = 1,
  AddFriend = 2,
  FriendApplyFor = 3,
  BlackList = 4,
}

/** Chat channels as the server numbers them. */
export enum ChatInterfaceType {
  World = 0,
  system = 1,
  Sociaty = 2,
}

/** Tabs of the welfare window, in the order of WelfareSubinterfaceData. */
export enum WelfareActivitiesType {
  SignIn = 0,
  SevenDays = 1,
  SnatchTreasure = 2,
  Cornucopia = 3,
  Sowrds = 4,
}

/** How the home panel shows an activity: its own button, inside the folded group, not at all. */
export enum actShowType {
  alone = 1,
  zoom = 2,
  not = 3,
}

/** What the dialog of server and connection is about: its `id`. */
export enum HintType {
  /** the connection could not be restored: leave, or try again */
  Lost = 1,
  /** the server has ended the session */
  Ended = 3,
  /** the server has something to say */
  Message = 4,
}
