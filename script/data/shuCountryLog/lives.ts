// What the tables tell of a life.
import { ConfigHelper } from '../../config/ConfigHelper';
import type { CharacterEventConfig, CharacterOptionConfig } from '../../config/rows';
import { getRewards } from '../bag/goods';

export const TRAITS = ['心情', '体魄', '魅力', '学识', '功业'],
  TRAIT = { physique: 1 };
/** instead of an event and an option: the last fight */
export const END = -1;
/** types of options */
export const FIGHT = 1,
  LEAVE = -1;
/** of what is to happen in a year, only this asks the player */
export enum eventType {
  TEXT = 1,
  Options = 2,
  Fighting = 3,
  Result = 4,
}
export const isChoice = ({ type }: CharacterEventConfig) => type === (eventType.Options as number);

/** where the mode's pictures lie: characters by id, grades by letter, events below scene/ */
export const LOG_PICTURES = 'images/sgzlog/';

/** a grade and its letter, which stands behind the character's name */
export function gradeWith(id: number) {
  const data = ConfigHelper.getCharacterGrandConfig(id),
    name = data && ConfigHelper.getCharacterConfig(data.character_id)?.name;
  return data && { data, score: data.name.replace(name ?? '', '') };
}

/** the mean of the traits, by what mattered in that life */
export function worthOf(weights: string, traits: string) {
  const [shares, values] = [weights, traits].map(list => list.split('|').map(Number)) as [number[], number[]],
    whole = shares.reduce((sum, share) => sum + share, 0);
  return shares.reduce((sum, share, i) => sum + (share * values[i]!) / whole, 0);
}

/** what came of a choice; a fight has one outcome for victory and one for defeat */
export function outcomeOf(option: CharacterOptionConfig, hasWon: boolean) {
  const isFight = option.type === FIGHT,
    part = (column: string) => (isFight ? (column.split('_')[hasWon ? 0 : 1] ?? '') : column);
  return {
    title: isFight ? (hasWon ? '战斗胜利' : '战斗失败') : option.name,
    text: isFight && !hasWon ? option.content2 : option.content,
    rewards: getRewards(part(option.item_ids), part(option.item_nums)),
    changes: part(option.property).split('|').map(Number),
  };
}
