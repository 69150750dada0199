// A fight in words, blow by blow.
import { ConfigHelper } from '../../config/ConfigHelper';
import { StepType } from '../../names/enums';
import type { BeginFighting } from '../../proto/Base/AbstractData';
import { currencyConvert } from '../../utils/format';
import { numbersIn } from '../disciple/lists';
import { player } from '../player/PlayerInfoModel';
import { fighterOf, generalOf, touchedBy } from './record';

/**
 * Walks a fight's steps in order, reading type, parameters and states at the same index, and gives
 * at most one line of coloured text for each. The line-up lists serve only to name the fallen,
 * through counters that live for one call.
 */
const OWN = '#2f6f3a',
  ENEMY = '#b3200f';

export function storyOf({
  activeTypes,
  params,
  fightStates,
  myFighterStates,
  otherFighterStates,
}: BeginFighting) {
  const me = player().playerInfo.playerId,
    /** who fights for either side */
    turns = { own: 0, enemy: 0 },
    named = (playerId: number, id: number) =>
      `<color=${playerId === me ? OWN : ENEMY}>${generalOf(id).name}</color>`;
  const left = (step: number) =>
    touchedBy(fightStates[step])
      .map(({ playerId, id, command }) => `${named(playerId, id)}余兵${currencyConvert(command)}`)
      .join('，');
  // Deaths name just the side, so the fallen is taken from its line-up in order: the first own
  // death reads entry 0, the second entry 1. Call it once per death, in step order.
  const fall = (playerId: number) => {
    const [fighters, side] =
      playerId === me ? ([myFighterStates, 'own'] as const) : ([otherFighterStates, 'enemy'] as const);
    return `${named(playerId, fighterOf(fighters[turns[side]++]).id)}败退`;
  };
  return activeTypes.flatMap((type, step) => {
    const [playerId = 0, general = 0, skill = 0] = numbersIn(params[step]!);
    if (type === StepType.Death) return numbersIn(params[step]!).map(fall).join('，');
    // Checked after deaths, which need no states; flatMap drops the empty array, so the step
    // leaves no line.
    if (!fightStates[step]) return [];
    if (type === StepType.Attack) return `两军交锋：${left(step)}`;
    return `${named(playerId, general)}施展「${ConfigHelper.getSkillConfig(skill)?.name}」：${left(step)}`;
  });
}
