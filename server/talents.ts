// Talents of the sect: each of its grades brings a point, which strengthens every disciple.
import { TALENT_TOP, TALENTS } from '@script/names/enums';
import {
  PlayerGetPlayerGeniusInfoOkPro,
  PlayerGetPlayerGeniusInfoPro,
  PlayerResetPlayerGeniusOkPro,
  PlayerResetPlayerGeniusPro,
  PlayerUpPlayerGeniusLevelOkPro,
  PlayerUpPlayerGeniusLevelPro,
} from '@script/proto/player';
import { strengthens } from './disciple';
import { type Player, on, part, refuse, reply, sum } from './frame';

/**
 * Holds only talents that have been raised; levelOf reads the others as 0.
 */
const talents = part('talents', () => ({ levels: {} as Record<number, number> }));

/**
 * Free points are derived, not stored: level 13 with talents at 2 and 1 leaves 10. A new grade or
 * a reset therefore needs no bookkeeping.
 */
const levelOf = (player: Player, id: number) => talents(player).levels[id] ?? 0,
  pointsOf = (player: Player) => player.level - sum(TALENTS, ({ id }) => levelOf(player, id));

strengthens(player => {
  // A talent without a gain of this name adds 0.
  const gain = (name: 'attack' | 'hp' | 'intelligence') =>
    sum(TALENTS, ({ id, gains }) => levelOf(player, id) * (gains[name] ?? 0));
  return { attack: gain('attack'), hp: gain('hp'), intelligence: gain('intelligence') };
});

on(PlayerGetPlayerGeniusInfoPro, player =>
  reply(PlayerGetPlayerGeniusInfoOkPro, {
    currGeniusId: TALENTS.map(({ id }) => id),
    currGeniusLevel: TALENTS.map(({ id }) => levelOf(player, id)),
    geniusNum: pointsOf(player),
  }),
);
// the levels are those to add
on(PlayerUpPlayerGeniusLevelPro, (player, { geniusId, upLevel }) => {
  const { levels } = talents(player);
  // The two lists belong together by place. A missing upLevel becomes NaN and is refused as no
  // integer. An id named twice adds up, because levelOf reads what the round before has written.
  geniusId.map(Number).forEach((id, place) => {
    const more = Number(upLevel[place]);
    if (!TALENTS.some(talent => talent.id === id) || !Number.isInteger(more) || more < 1)
      refuse('没有这种天赋');
    levels[id] = levelOf(player, id) + more;
    if (levels[id] > TALENT_TOP) refuse('天赋已满级');
  });
  // Counted once for the whole request, after the levels are written, so a refusal relies on those
  // writes being undone.
  if (pointsOf(player) < 0) refuse('天赋点不足');
  return reply(PlayerUpPlayerGeniusLevelOkPro);
});
on(PlayerResetPlayerGeniusPro, player => {
  talents(player).levels = {};
  return reply(PlayerResetPlayerGeniusOkPro);
});
