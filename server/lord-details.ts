// What a player hears of another whom he meets: what he says of himself, and whom he leads.
import { powerOf } from '@content/strength';
import {
  TopGetPlayerAllEmployeeInfoOkPro,
  TopGetPlayerAllEmployeeInfoPro,
  TopGetPlayerInfoByTopOkPro,
  TopGetPlayerInfoByTopPro,
} from '@script/proto/top';
import {
  type Disciple,
  type Strength,
  discipleOf,
  disciples,
  personOf,
  skillLevels,
  strengthOf,
} from './disciple';
import { type Player, on, refuse, reply } from './frame';
import { SERVER_NAME, cardOf, estateWith, lordWith } from './lords';
import { mountCard } from './mounts';
import { declarationOf } from './player';
import { treasureCard } from './treasure';
import { leaderOf, unionOf } from './unions';

interface Fighter extends Disciple {
  id: number;
  strength: Strength;
}
/** those in a lord's line-up, as they are now, the strongest first */
const fightersOf = (estate: Player): Fighter[] =>
  Object.entries(disciples(estate))
    .filter(([, { defend }]) => defend)
    .map(([id, disciple]) => ({ ...disciple, id: +id, strength: strengthOf(estate, +id) }))
    .sort((one, other) => powerOf(other.strength) - powerOf(one.strength));

/** the short text in which others read of a disciple */
const cardOfFighter = ({ strength, ...one }: Fighter) => ({
  id: one.id,
  a: one.level,
  b: powerOf(strength),
  c: strength.hp,
  d: strength.attack,
  e: strength.magic,
  f: one.star,
  g: personOf(one.id).skills,
  h: skillLevels(one.id, one)
    .map(level => Math.max(0, level))
    .join('|'),
  i: strength.intelligence,
  j: strength.speed,
  k: one.heart,
  l: personOf(one.id).type,
  m: one.quality,
});
/** what a player shows to others when he speaks of a disciple: him, his mount and his treasure */
export function sharedDisciple(player: Player, id: number) {
  const disciple = discipleOf(player, id);
  return [
    cardOfFighter({ ...disciple, id, strength: strengthOf(player, id) }),
    mountCard(player, id),
    treasureCard(player, id),
  ];
}

on(TopGetPlayerInfoByTopPro, (_, { playerId }) => {
  const estate = estateWith(playerId) ?? refuse('查无此人'),
    union = unionOf(playerId),
    isLeader = union && leaderOf(union) === playerId;
  return reply(TopGetPlayerInfoByTopOkPro, {
    playerInfoJson: cardOf(lordWith(playerId)!),
    message: isLeader ? union.declaration : declarationOf(playerId),
    areaName: SERVER_NAME,
    employeeInfoJson: JSON.stringify(fightersOf(estate).map(cardOfFighter)),
  });
});

on(TopGetPlayerAllEmployeeInfoPro, (_, { playerId }) => {
  const estate = estateWith(playerId) ?? refuse('查无此人'),
    fighters = fightersOf(estate);
  return reply(TopGetPlayerAllEmployeeInfoOkPro, {
    employeeInfoJsonList: JSON.stringify(fighters.map(cardOfFighter)),
    petInfoJsonList: JSON.stringify(fighters.map(({ id }) => mountCard(estate, id))),
    weaponInfoJsonList: JSON.stringify(fighters.map(({ id }) => treasureCard(estate, id))),
  });
});
