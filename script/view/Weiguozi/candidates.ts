import { disciples } from '../../data/disciple/DiscipleModel';

/** which disciple was tapped, for which of the five places, and whether he leaves the line-up */
export interface Choice {
  index: number;
  generalsId: number;
  isUnload: boolean;
}
export const strongestFirst = () =>
  [...disciples().alreadyOwnedDisciple].sort(
    (one, other) => Number(other.data.combat) - Number(one.data.combat),
  );
