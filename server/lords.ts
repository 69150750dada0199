// How the game shows a player to the others.
import { HERE } from '@script/names/enums/wire';
import { type Player, everybody, now, playerOf, profile, sequence } from './frame';
import { wornBy } from './looks';
import { neighbourOf, neighbours } from './neighbours';
import { unionOf } from './unions';

/** somebody of whom others hear: a player, or one of the simulated neighbours */
export interface Lord {
  id: number;
  name: string;
  sect: string;
  /** 1 a man, 2 a woman */
  figure: number;
  level: number;
  vip: number;
  power: number;
  head: number;
  frame: number;
  title: number;
  /** campaign point reached */
  point: number;
}
export const SERVER_ID = 1,
  SERVER_NAME = '云岭一区';

/** the compact text in which lists, chat and battles name a lord */
export function cardOf(lord: Lord) {
  const union = unionOf(lord.id);
  return JSON.stringify({
    id: lord.id,
    a: lord.name,
    b: lord.sect,
    d: lord.figure,
    e: lord.level,
    f: `${lord.power}`,
    g: lord.title,
    i: lord.vip,
    j: union?.id ?? 0,
    k: union?.name ?? '',
    l: lord.head,
    m: lord.frame,
    n: lord.point,
    s1: SERVER_ID,
    s2: SERVER_ID,
  });
}

export function lordOf(player: Player): Lord {
  const { name, sect, figure, level, vip } = profile(player),
    { headId = 0, headFrameId = 0, titleId = 0 } = wornBy(player);
  return {
    id: player.id,
    name,
    sect,
    figure,
    level,
    vip,
    power: player.figure('power'),
    head: headId,
    frame: headFrameId,
    title: titleId,
    point: player.figure('point'),
  };
}

/** everybody of whom one may hear on this server */
export const lords = (): Lord[] => [...neighbours(), ...everybody().map(lordOf)];
/** without the work of weighing what each of them has */
export const namesTaken = () => new Set([...neighbours(), ...everybody()].map(({ name }) => name));
export function lordWith(id: number): Lord | undefined {
  const player = playerOf(id);
  return player ? lordOf(player) : neighbourOf(id);
}

/** what a lord has, whether somebody plays him or not */
export const estateWith = (id: number) => playerOf(id) ?? neighbourOf(id)?.estate;

const HOUR = 3600;
/** When a lord was last here. Simulated ones come for an hour now and then, and stay away for a day at most. */
export function awaySince(id: number) {
  const player = playerOf(id);
  if (player) return player.client ? HERE : profile(player).seen;
  const comes = (hour: number) => sequence(id * 31 + hour)() < 0.35,
    hour = Math.floor(now() / HOUR);
  let away = 0;
  while (away < 24 && !comes(hour - away)) away++;
  return away ? (hour - away + 1) * HOUR : HERE;
}
export const isHere = (id: number) => awaySince(id) === HERE;
