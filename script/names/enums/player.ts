/** What a role report to the login SDK is about. */
export enum UpLoadRole {
  NONE = 0,
  ONLINE = 1,
  CREATE = 2,
  LEVELUP = 3,
  OFFLINE = 4,
  OTHER = 5,
  DELETE = 6,
}

/** The player's options that the server keeps; each mirrors the AppConst flag of its name. */
export enum Checkbox {
  isAutoExchange = 1,
  isPlayAnim = 2,
  isLottPlayAnim = 3,
  isflyGo = 4,
  isXiuLian = 5,
  isTurnplatePlayAnim = 6,
  isWeaponChangeDoNotShowWorn = 7,
  isBagWeaponDoNotShowWorn = 8,
}

/** Whether the daily level reward has been claimed. */
export enum GetStatus {
  NOT_GET = 0,
  HAVE_GOTTON = 1,
}
