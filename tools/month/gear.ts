// What his disciples ride and wear: the best goes to the ablest, and the rest is bred and melted into better things.
import { mountKind } from '@content/mount-strength';
import { rowsOf } from '@content/tables';
import { treasureChip } from '@content/treasure-list';
import { starOf, treasureKind } from '@content/treasure-strength';
import {
  PetDestroyPetPro,
  PetRandomPetPartPro,
  PetUpGradePetPro,
  PetUpPetLevelPro,
  PetUpdatePetEmployeePro,
} from '@script/proto/pet';
import {
  WeaponActiveWeaponRelationPro,
  WeaponRandomWeaponPro,
  WeaponReceiveWeaponPro,
  WeaponSelfWeaponPro,
  WeaponSynPieceWeaponPro,
  WeaponUpStarWeaponPro,
  WeaponUpWeaponLevelPro,
  WeaponUpgradeWeaponPro,
  WeaponWearWeaponPro,
} from '@script/proto/weapon';
import { discipleOf } from '../../server/disciple';
import { idsIn } from '../../server/frame';
import { mounts, riderOf } from '../../server/mounts';
import { treasures, wearerOf } from '../../server/treasure';
import { type Hand, inTurn } from './hand';

const KINDS = rowsOf('PetConfig').sort((one, other) => one.quality_level - other.quality_level),
  TREASURES = rowsOf('WeaponConfig'),
  SUITS = rowsOf('WeaponRelationConfig'),
  /** a part of a mount that is not washed again */
  FINE = 16;

/** gives the foals that nobody rides for better ones */
function breed(hand: Hand) {
  const { player } = hand,
    foals = (kind: number) =>
      idsIn(mounts(player).owned).filter(id => {
        const mount = mounts(player).owned[id]!;
        return mount.kind === kind && mount.level === 1 && !riderOf(player, id);
      });
  for (const { id: kind, upgrade_num, target_id } of KINDS)
    for (let herd = foals(kind); target_id && herd.length >= upgrade_num; herd = foals(kind))
      if (!hand.does(PetUpGradePetPro, { ids: [herd.slice(0, upgrade_num).join('|')], petIds: [kind] }))
        break;
}
/** those of the best kinds come first until they can be washed; the rest of the feed is for all alike */
function feed(hand: Hand, riding: number[]) {
  const { owned } = mounts(hand.player),
    grow = (id: number) => hand.does(PetUpPetLevelPro, { id, isUpLevel: true });
  for (const id of riding)
    while (owned[id]!.level < mountKind(owned[id]!.kind).random_level) if (!grow(id)) return;
  inTurn(riding, grow);
}
function groom(hand: Hand, id: number) {
  const { kind, parts } = mounts(hand.player).owned[id]!;
  if (!mountKind(kind).random_level) return;
  parts.forEach((_, partIndex) => {
    while (parts[partIndex]! < FINE && hand.does(PetRandomPetPartPro, { id, partIndex }));
  });
}
function forge(hand: Hand, id: number) {
  do {
    hand.does(WeaponUpWeaponLevelPro, { id, upLevel: 10 });
    hand.repeats(WeaponRandomWeaponPro, { id });
  } while (hand.does(WeaponUpgradeWeaponPro, { id }));
}

/** what the book of treasures gives for each new one, and for suits */
function readBook(hand: Hand) {
  const { known, rewarded, suits } = treasures(hand.player);
  for (const weaponId of known)
    if (!rewarded.includes(weaponId)) hand.does(WeaponReceiveWeaponPro, { weaponId });
  for (const { id } of SUITS) if (!suits.includes(id)) hand.does(WeaponActiveWeaponRelationPro, { id });
}
/** further ones of its kind, which nobody has raised, make a treasure better */
function inspire(hand: Hand, id: number) {
  const { owned } = treasures(hand.player),
    need = starOf(owned[id]!)?.cost_num ?? 0,
    spare = idsIn(owned).filter(
      other =>
        other !== id &&
        owned[other]!.kind === owned[id]!.kind &&
        !owned[other]!.level &&
        !wearerOf(hand.player, other),
    );
  if (need && spare.length >= need) hand.does(WeaponUpStarWeaponPro, { id, materials: spare.slice(0, need) });
}

/** What nobody rides or wears any more gives back what was spent on it. */
export function equip(hand: Hand, team: number[]) {
  const { player } = hand;
  readBook(hand);
  for (const { id: weaponId, piece_num } of TREASURES)
    if (player.owns(treasureChip(weaponId)) >= piece_num)
      hand.repeats(WeaponSynPieceWeaponPro, { weaponId, count: 1 });
  breed(hand);
  const { owned: stable } = mounts(player),
    { owned: vault } = treasures(player),
    qualityOf = (id: number) => mountKind(stable[id]!.kind).quality_level,
    aptitudeOf = (id: number) => treasureKind(vault[id]!.kind).aptitude,
    riding = idsIn(stable)
      .sort((one, other) => qualityOf(other) - qualityOf(one) || stable[other]!.level - stable[one]!.level)
      .slice(0, team.length),
    wearing = idsIn(vault)
      .sort((one, other) => aptitudeOf(other) - aptitudeOf(one) || vault[other]!.level - vault[one]!.level)
      .slice(0, team.length),
    /** further ones of a kind that is worn make it better */
    isOfUse = (id: number) => wearing.some(worn => vault[worn]!.kind === vault[id]!.kind);
  team.forEach((employeeId, place) => {
    const { pet, weapons } = discipleOf(player, employeeId),
      [mount, treasure] = [riding[place], wearing[place]];
    if (mount && pet !== mount) hand.does(PetUpdatePetEmployeePro, { id: mount, employeeId });
    if (treasure && weapons[0] !== treasure)
      hand.does(WeaponWearWeaponPro, { id: treasure, employeeId, index: 0 });
  });
  for (const id of idsIn(stable))
    if (!riding.includes(id) && stable[id]!.level > mountKind(stable[id]!.kind).level)
      hand.does(PetDestroyPetPro, { id });
  hand.does(WeaponSelfWeaponPro, { ids: idsIn(vault).filter(id => !isOfUse(id)) });
  feed(hand, riding);
  for (const id of riding) groom(hand, id);
  for (const id of wearing) {
    inspire(hand, id);
    forge(hand, id);
  }
}
