// The book of treasures: a reward for the first of each kind, and suits that strengthen all treasures.
import { rowsOf } from '@content/tables';
import { treasureKind } from '@content/treasure-strength';
import { CCYID } from '@script/names/enums/goods';
import { redDotType } from '@script/names/enums/redDots';
import { FindStatus, SuitStatus } from '@script/names/enums/wire';
import {
  WeaponActiveWeaponRelationOkPro,
  WeaponActiveWeaponRelationPro,
  WeaponGetWeaponRelationInfoOkPro,
  WeaponGetWeaponRelationInfoPro,
  WeaponGetWeaponsStatusOkPro,
  WeaponGetWeaponsStatusPro,
  WeaponReceiveWeaponOkPro,
  WeaponReceiveWeaponPro,
} from '@script/proto/weapon';
import { type Player, numbers, on, refuse, reply } from './frame';
import { redDot } from './reddots';
import { treasures } from './treasure';

const KINDS = rowsOf('WeaponConfig').map(({ id }) => id),
  SUITS = rowsOf('WeaponRelationConfig'),
  /** jade for each percent that a suit adds */
  JADE = 10;

/**
 * A kind must be known before it can count as rewarded, so one that was never here is Never.
 */
function findOf(player: Player, kind: number) {
  const { known, rewarded } = treasures(player);
  if (!known.includes(kind)) return FindStatus.Never;
  return rewarded.includes(kind) ? FindStatus.Rewarded : FindStatus.Rewarding;
}
/**
 * An activated suit is recognised first and needs no further check. The others look at the kinds
 * ever found, not at what is owned now, so a treasure taken apart still completes its suit.
 */
function suitOf(player: Player, { id, weapon_ids }: (typeof SUITS)[number]) {
  const { known, suits } = treasures(player);
  if (suits.includes(id)) return SuitStatus.Active;
  return numbers(weapon_ids).every(kind => known.includes(kind)) ? SuitStatus.Ready : SuitStatus.Incomplete;
}

// Two columns matched by position: the status at a place belongs to the kind at the same place.
on(WeaponGetWeaponsStatusPro, player =>
  reply(WeaponGetWeaponsStatusOkPro, { weaponId: KINDS, status: KINDS.map(kind => findOf(player, kind)) }),
);
on(WeaponReceiveWeaponPro, (player, { weaponId }) => {
  const find = findOf(player, weaponId);
  // A kind that is not in the table was never found either, so it is refused here, before its
  // reward is looked up.
  if (find !== FindStatus.Rewarding) refuse(find === FindStatus.Rewarded ? '奖励已领取' : '尚未获得这件神器');
  treasures(player).rewarded.push(weaponId);
  return reply(WeaponReceiveWeaponOkPro, player.grant(CCYID.JADE, treasureKind(weaponId).reward));
});

// An empty list of ids asks for all suits, and ids without a suit are left out of the reply.
on(WeaponGetWeaponRelationInfoPro, (player, { ids }) => {
  const suits = SUITS.filter(({ id }) => !ids.length || ids.includes(id)),
    isKnown = (kind: number) => Number(findOf(player, kind) !== FindStatus.Never);
  // All columns follow the order of the chosen suits. A suit of two kinds with only the first
  // found reads '1|0'.
  return reply(WeaponGetWeaponRelationInfoOkPro, {
    ids: suits.map(({ id }) => id),
    weaponIds: suits.map(({ weapon_ids }) => weapon_ids),
    weaponIdStatus: suits.map(({ weapon_ids }) => numbers(weapon_ids).map(isKnown).join('|')),
    status: suits.map(suit => suitOf(player, suit)),
  });
});
on(WeaponActiveWeaponRelationPro, (player, { id }) => {
  const suit = SUITS.find(suit => suit.id === id) ?? refuse('没有这个组合');
  if (suitOf(player, suit) !== SuitStatus.Ready) refuse('未获得套装内所有法宝，无法激活！');
  // From here on the bonus counts for every treasure of the player, since their stats add up the
  // suits in this list.
  treasures(player).suits.push(id);
  // Only the attack percent sets the jade: 2 percent give 20.
  return reply(WeaponActiveWeaponRelationOkPro, {
    ...player.grant(CCYID.JADE, JADE * suit.attack_percent),
    id,
  });
});
// Activating the last ready suit puts the dot out, since it is then Active and no longer Ready.
redDot(redDotType.WeaponRelation, player => SUITS.some(suit => suitOf(player, suit) === SuitStatus.Ready));
