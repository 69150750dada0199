// The rows of the roster: three disciples side by side, in the sections of the line-up, of the others, and of those
// who are still to come.
import { PlayerConst } from '../../names/PlayerConst';
import { CampFilter, CorpsFilter, GainFilter, QualityFilter } from './DiscipleFilter';
import { type DiscipleModel } from './DiscipleModel';
import { type EmployeeVO, LockState, type Slot } from './EmployeeVO';

export enum Section {
  LineUp = 1,
  Owned,
  NotOwned,
}
export type Entry = EmployeeVO | Slot;
export interface RosterRow {
  generalsVO: Entry[];
  type: Section;
  /** the first row of its section tells which one it is */
  isTip: boolean;
  /** everybody in the section */
  generalsList: Entry[];
}

/** whether the player's filters let a disciple through; places always stay */
export const isWanted = (entry: Entry) =>
  !entry.config ||
  (QualityFilter[entry.quality]! && CorpsFilter[entry.config.arms]! && CampFilter[entry.config.type]!);

export function rosterRows(model: DiscipleModel): RosterRow[] {
  const owned = GainFilter[1]
    ? [...rowsOf(Section.LineUp, model.discipleUpList), ...rowsOf(Section.Owned, model.discipleNotUpList)]
    : [];
  if (!GainFilter[2]) return owned;
  const isShown = ({ lockState }: Entry) => showsAll || lockState !== LockState.NoPieces,
    showsAll = model.getShowNotDiscip();
  return [...owned, ...rowsOf(Section.NotOwned, model.alreadyNoDisciple, isShown)];
}

function rowsOf(
  type: Section,
  entries: Entry[],
  isShown: (entry: Entry) => boolean = () => true,
): RosterRow[] {
  const generalsList = entries.filter(isWanted),
    shown = generalsList.filter(isShown),
    size = PlayerConst.discipleItemListRow;
  if (!generalsList.length) return [];
  // the head of a section stays, with the switch that brings the others
  return Array.from({ length: Math.max(1, Math.ceil(shown.length / size)) }, (_, row) => ({
    generalsVO: shown.slice(row * size, (row + 1) * size),
    type,
    isTip: !row,
    generalsList,
  }));
}
