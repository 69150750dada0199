// What the player wears: portrait, frame, title and bubble.
import { rowsOf } from '@content/tables';
import { IconAction } from '@script/names/enums/wire';
import {
  PlayerChangeIconOkPro,
  PlayerChangeIconPro,
  PlayerGetPlayerDecorationOkPro,
  PlayerGetPlayerDecorationPro,
} from '@script/proto/player';
import { strengthens } from './disciple';
import { type Player, now, on, part, refuse, reply } from './frame';

const LOOKS = rowsOf('DecorationConfig'),
  KINDS = [1, 2, 3, 4],
  FOREVER = -1;

const looks = part('looks', () => ({
  /** worn portrait, frame, title and bubble */
  worn: KINDS.map(kind => LOOKS.find(look => look.type === kind && look.default_active)?.id ?? 0),
  /** when each look that was activated ends */
  ends: {} as Record<number, number>,
}));

/** 0 for a look that the player does not have */
function endOf(player: Player, id: number) {
  const end = looks(player).ends[id] ?? 0;
  if (LOOKS.find(look => look.id === id)?.default_active) return FOREVER;
  return end === FOREVER || end > now() ? end : 0;
}
export function wornBy(player: Player) {
  const [headId, headFrameId, titleId, chatFrameId] = looks(player).worn.map((id, kind) =>
    // a portrait and a frame may end, but nobody goes without
    endOf(player, id) ? id : (LOOKS.find(look => look.type === kind + 1 && look.default_active)?.id ?? 0),
  );
  return { headId, headFrameId, titleId, chatFrameId };
}

/** what he has activated lends every disciple its strength, worn or not */
strengthens(player => {
  const { ends } = looks(player),
    owned = LOOKS.filter(({ id }) => ends[id] && endOf(player, id)),
    sum = (gain: 'hp' | 'attack' | 'magic') => owned.reduce((total, look) => total + look[gain], 0);
  return { hp: sum('hp'), attack: sum('attack'), intelligence: sum('magic') };
});

on(PlayerGetPlayerDecorationPro, player =>
  reply(PlayerGetPlayerDecorationOkPro, {
    using: Object.values(wornBy(player)) as number[],
    decorations: LOOKS.map(look => look.id),
    expireTimes: LOOKS.map(look => endOf(player, look.id)),
    condition: LOOKS.map(() => false),
  }),
);

on(PlayerChangeIconPro, (player, { activeType, iconId }) => {
  const look = LOOKS.find(look => look.id === iconId) ?? refuse('没有这种装扮'),
    { worn, ends } = looks(player);
  if (activeType === IconAction.Activate) {
    if (endOf(player, iconId)) refuse('已经激活');
    if (look.active_item_num < 0) refuse('条件未满足');
    player.pay(look.active_item, look.active_item_num);
    ends[iconId] = look.duration === FOREVER ? FOREVER : now() + look.duration;
  } else {
    if (!endOf(player, iconId)) refuse('尚未激活');
    worn[look.type - 1] = iconId;
  }
  return reply(PlayerChangeIconOkPro);
});
