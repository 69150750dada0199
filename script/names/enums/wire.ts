// What the numbers of the messages mean, to the game and to its server.

/** offices in a union */
export enum Position {
  Leader = 1,
  Deputy = 2,
  Member = 4,
}

/** entries of a union's log; what belongs to one depends on its kind */
export enum LogId {
  Joined = 101,
  Left = 102,
  Removed = 103,
  Promoted = 104,
  Donated = 201,
}

/** what a name belongs to */
export enum NameType {
  Player = 1,
  Sect = 2,
}
/** what is done with a decoration */
export enum IconAction {
  Activate = 1,
  Wear = 2,
}
/** what is done with a player on the list of those who are blocked */
export enum Contact {
  Release = 1,
  Block = 2,
}

export enum Stage {
  Underage = 1,
  Adult,
}
export enum School {
  None,
  Free,
  Private,
  Public,
}
/** what a grown child has chosen */
export enum Life {
  Growing,
  Single,
  Marriage,
}

/** of a kind in the book of treasures */
export enum FindStatus {
  Never,
  /** its reward waits */
  Rewarding,
  Rewarded,
}
export enum SuitStatus {
  Incomplete,
  Ready,
  Active,
}

/** how a step of a fight goes on; anything else ends it */
export enum StepType {
  End = 0,
  Skill = 1,
  Attack = 2,
  Death = 3,
}

/** what a step of the campaign has led to */
export enum MarchResult {
  OnTheWay = 0,
  Cleared = 1,
  /** the automatic march must stop */
  Stop = 2,
}

/** what may be asked of the next cart's grade */
export enum GradeRequest {
  Ask,
  Refresh,
  Highest,
}
/** what has happened to carts */
export enum EscortLog {
  Start = 1,
  Intercept = 2,
  Intercepted = 3,
}

/** what a general does who helps at a mine */
export enum HelpOperation {
  Withdraw = 0,
  Send = 1,
}

/** what is taken by its kind alone: `receiveType` of its request */
export enum GiftKind {
  /** for the time that he spends here */
  Online = 1,
  /** for payments on a new server */
  NewServer,
  Weekend,
  /** for the score of the campaign */
  Stages,
  /** for a new role */
  Welcome,
  /** the disciple whom he has wished for */
  Wish,
}

/** in place of the moment since which somebody is away */
export const HERE = -1;
/** in place of a letter's id, and of a level of a battle pass */
export const ALL_MAILS = 0,
  EVERY_LEVEL = -1;

/** a day's gift of the first purchase */
export enum GiftDay {
  ToCome,
  Ready,
  Taken,
}

/** what a player sends to a channel of the chat */
export enum MessageType {
  Plain = 0,
  /** shows a disciple */
  Share = 1,
}
