// Rankings that go beyond this server. A feature that has one tells it here.
import type { RankType } from '@script/names/enums/activities';
import { CenterGetCenterTopListOkPro, CenterGetCenterTopListPro } from '@script/proto/center';
import { type Player, on, refuse, reply } from './frame';
import { type Lord, cardOf } from './lords';

interface Standing {
  /** from 1 on; 0 or below for who has no place */
  place: number;
  value: number;
  /** by their places; nobody may have one */
  entries: { lord?: Lord; value: number }[];
}
const lists = new Map<number, (player: Player) => Standing>();
export const centerRanking = (type: RankType, list: (player: Player) => Standing) =>
  void lists.set(type, list);

on(CenterGetCenterTopListPro, (player, { topType }) => {
  const list = lists.get(topType) ?? refuse('没有这份榜单'),
    { place, value, entries } = list(player);
  return reply(CenterGetCenterTopListOkPro, {
    playerId: player.id,
    topType,
    myRank: place,
    myValue: `${value}`,
    playerRank: entries.map((_, i) => i + 1),
    playerJsonInfo: entries.map(({ lord }) => (lord ? cardOf(lord) : '')),
    topValue: entries.map(entry => `${entry.value}`),
  });
});
