import { getPlayerInformation, type PlayerInfoVo } from '../player/PlayerInfoVo';

/** Somebody in one of the lists of the friend screen. */
export interface FriendRow {
  playerInformation: PlayerInfoVo;
  online: boolean;
  /** when he was last here, in epoch seconds */
  offTimes: number;
  /** 0 he can get a gift, 1 his own waits, 2 he has got one */
  sendGiftStatus?: number;
  /** 0 has been asked, 1 is a friend, else neither */
  friendStatus?: number;
}
export const GIFT_OPEN = 0,
  GIFT_WAITS = 1,
  ASKED = 0,
  IS_FRIEND = 1;

/** one row for each record; `more` tells the rest by its place */
export const rowsOf = (records: string[], more: (place: number) => Partial<FriendRow> = () => ({})) =>
  records.flatMap((record, place): FriendRow[] => {
    const playerInformation = getPlayerInformation(record);
    return playerInformation ? [{ playerInformation, online: false, offTimes: 0, ...more(place) }] : [];
  });

type Order = (one: FriendRow, other: FriendRow) => number;
const online: Order = (one, other) => Number(other.online) - Number(one.online),
  power: Order = (one, other) =>
    Number(other.playerInformation.combat) - Number(one.playerInformation.combat),
  lately: Order = (one, other) => (one.online ? 0 : other.offTimes - one.offTimes);
/** those who are here first, the strongest first; then the others, who was here last first */
export const byPresence: Order = (one, other) =>
  online(one, other) || lately(one, other) || power(one, other);
export const byPower: Order = (one, other) => online(one, other) || power(one, other);

const MINUTE = 60,
  HOUR = 3600,
  MOST_DAYS = 7;
/** how long ago somebody left, by seconds */
export function awayText(seconds: number) {
  const hours = Math.floor(seconds / HOUR);
  if (hours > 24) return `${Math.min(MOST_DAYS, Math.floor(hours / 24))}天前`;
  return hours > 0 ? `${hours}小时前` : `${Math.max(1, Math.floor(seconds / MINUTE))}分钟前`;
}
