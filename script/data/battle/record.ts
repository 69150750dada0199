// What the texts in a fight's record say.
import { ConfigHelper } from '../../config/ConfigHelper';
import { AppConst } from '../../names/AppConst';

/** a general as he takes the field */
export interface FighterState {
  id: number;
  attack: number;
  command: number;
  most: number;
  quality: number;
  level: number;
  star: number;
}
export function fighterOf(text = ''): FighterState {
  const [id = 0, attack = 0, command = 0, most = 0, quality = 1, level = 1, star = 0] = text
    .split('|')
    .map(Number);
  return { id, attack, command, most, quality, level, star };
}

/** the state in which a step leaves one of those whom it touched */
export interface Touched {
  playerId: number;
  id: number;
  attack: string;
  command: string;
  most: string;
}
export const touchedBy = (states = ''): Touched[] =>
  states
    ? states.split('_').map(entry => {
        const [playerId, id, attack = '', command = '', most = ''] = entry.split('|');
        return { playerId: Number(playerId), id: Number(id), attack, command, most };
      })
    : [];

/** what else befell somebody in a step, in a word: a critical blow, a state */
export interface Mishap {
  playerId: number;
  id: number;
  word: string;
}
export const mishapsIn = (process = ''): Mishap[] =>
  process.split('_').flatMap(text => {
    const [playerId, id, word] = text.split('|');
    return word ? { playerId: Number(playerId), id: Number(id), word } : [];
  });

/** a general's part in the fight, for the statistics */
export interface Report {
  isStanding: boolean;
  kills: string;
  damage: string;
  skillDamage: number;
  losses: string;
  skills: { id: number; level: number; casts: number }[];
}
export function reportOf(text = ''): Report {
  const [alive, kills = '0', damage = '0', ids = '', levels = '', casts = '', damages = '', losses = '0'] =
      text.split('|'),
    list = (cells: string) => (cells ? cells.split('_').map(Number) : []);
  return {
    isStanding: Number(alive) > 0,
    kills,
    damage,
    skillDamage: list(damages).reduce((sum, number) => sum + number, 0),
    losses,
    skills: list(ids).map((id, place) => ({
      id,
      level: list(levels)[place] ?? 1,
      casts: list(casts)[place] ?? 0,
    })),
  };
}

/** ids below this are disciples, the others generals of the enemy */
const FIRST_NPC = 100_000;
/** Real players have higher ids; a lower one is an army of the tables. */
export const isArmy = (playerId: number) => playerId < FIRST_NPC;

/** Whoever fights: his name, his words, and where his pictures lie. */
export function generalOf(id: number) {
  const npc = id < FIRST_NPC ? undefined : ConfigHelper.getNpcEmployeeConfig(id),
    {
      name = '',
      desc = '',
      desc_die = '',
      arms = 1,
      type = 1,
    } = npc ?? ConfigHelper.getEmployeeConfig(id) ?? {};
  return {
    ...{ name, desc, desc_die, arms, type },
    head: npc ? AppConst.npcempIcon + npc.icon : AppConst.empIcon + id,
    half: npc ? AppConst.npcempHalf + npc.half_icon : AppConst.empHalf + id,
    whole: npc ? AppConst.npcempWhole + npc.whole_icon : AppConst.empWhole + id,
  };
}
