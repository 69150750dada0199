// What a player hears of another whom he meets: what he says of himself, and whom he leads.
import { type Attributes, attributesOf, powerOf } from '@content/strength';
import {
  TopGetPlayerAllEmployeeInfoOkPro,
  TopGetPlayerAllEmployeeInfoPro,
  TopGetPlayerInfoByTopOkPro,
  TopGetPlayerInfoByTopPro,
} from '@script/proto/top';
import {
  type Disciple,
  discipleOf,
  disciples,
  newcomer,
  personOf,
  skillLevels,
  strengthOf,
} from './disciple';
import { type Player, numbers, on, playerOf, refuse, reply } from './frame';
import { SERVER_NAME, cardOf, lordWith } from './lords';
import { mountCard } from './mounts';
import { gearOf } from './neighbour-gear';
import { neighbourOf } from './neighbours';
import { declarationOf } from './player';
import { treasureCard } from './treasure';

interface Fighter extends Disciple {
  id: number;
  strength: Attributes;
}
/** those in a lord's line-up, as they are now */
function fightersOf(id: number): Fighter[] {
  const player = playerOf(id);
  if (player)
    return Object.entries(disciples(player))
      .filter(([, { defend }]) => defend)
      .map(([id, disciple]) => ({ ...disciple, id: +id, strength: strengthOf(player, +id) }));
  const team = neighbourOf(id)?.team ?? refuse('查无此人');
  return team.map(one => ({ ...practised({ ...newcomer(one.id), ...one }), strength: attributesOf(one) }));
}
/** a neighbour's disciple knows every skill that is within his reach */
function practised<One extends Disciple & { id: number }>(one: One): One {
  const levels = skillLevels(one.id, one),
    skills = numbers(personOf(one.id).skills).map((skill, place) => [
      skill,
      levels[place]! < 0 ? -1 : 1 + one.heart,
    ]);
  return { ...one, skills: Object.fromEntries(skills) };
}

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
  j: personOf(one.id).speed,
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
  const lord = lordWith(playerId) ?? refuse('查无此人');
  return reply(TopGetPlayerInfoByTopOkPro, {
    playerInfoJson: cardOf(lord),
    message: declarationOf(playerId),
    areaName: SERVER_NAME,
    employeeInfoJson: JSON.stringify(fightersOf(playerId).map(cardOfFighter)),
  });
});

on(TopGetPlayerAllEmployeeInfoPro, (_, { playerId }) => {
  const fighters = fightersOf(playerId),
    player = playerOf(playerId),
    gear = fighters.map((one, place) =>
      player
        ? { mount: mountCard(player, one.id), treasure: treasureCard(player, one.id) }
        : gearOf(one, place),
    );
  return reply(TopGetPlayerAllEmployeeInfoOkPro, {
    employeeInfoJsonList: JSON.stringify(fighters.map(cardOfFighter)),
    petInfoJsonList: JSON.stringify(gear.map(({ mount }) => mount)),
    weaponInfoJsonList: JSON.stringify(gear.map(({ treasure }) => treasure)),
  });
});
