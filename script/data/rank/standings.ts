import { getPlayerInformation, type PlayerInfoVo } from '../player/PlayerInfoVo';

export interface Standing<Value = number | string> {
  rank: number;
  who: PlayerInfoVo;
  value: Value;
}
/** A ranking that comes as three lists. Whoever can't be read is left out. */
export const standingsOf = <Value>(ranks: number[], players: string[], values: Value[]): Standing<Value>[] =>
  ranks.flatMap((rank, place) => {
    const who = getPlayerInformation(players[place]!);
    return who ? { rank, who, value: values[place]! } : [];
  });
