/*
 * Draws a building's offices with the sum of what their holders bring. Setting data pulls the
 * building's record, its seats and its config together, hands one entry per seat to the list, and
 * then writes the totals. It keeps no state, so data has to be set again after an appointment.
 * bonus() is shared with the appointment screen, so both write an addition alike.
 */
import { Label, ref, RichText, Sprite } from '@engine';
import { Each, Tagged } from '@kit';
import { buildings } from '../../data/building/BuildingModel';
import { disciples } from '../../data/disciple/DiscipleModel';
import { ResKeeper } from '../../res/ResKeeper';
import { LOCKED, type Seat } from './GeneralsAppointItem';

const BONUS = '#78C14A',
  sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** what an office adds, as all its screens write it */
export const bonus = (addition: string, percent: string | number) =>
  `${addition}     <color=${BONUS}>+${percent}%</color>`;

/** The offices of a building, and what their holders bring. */
export class AppointItem extends ResKeeper {
  private jzIcon = ref(Sprite);
  private jzName = ref(Label);
  private position = ref(Tagged);
  private politics = ref(Label);
  private addition = ref(RichText);
  private lyGenerals = ref(Each);

  set data(architectureId: number) {
    const { buidingConfig, buildingLevel, employeeAdditions } =
        buildings().getBuildingVo(architectureId)!.DasicsData,
      { upIcon, name, position, addition, enter_level } = buidingConfig,
      seats = buildings().seatsOf(architectureId),
      holders = seats.filter(id => id > 0);
    this.setSprite('images/map/upMap/' + upIcon, this.jzIcon);
    this.jzName.text = `${name}  Lv${buildingLevel}`;
    this.position.value = position;
    // The config names one entry level per office, and that list decides how many rows there are.
    // Levels 1|10|20 with seats [7, 0] give holder 7, a free seat and a locked one.
    this.lyGenerals.value = enter_level
      .split('|')
      .filter(Boolean)
      .map((level, index): Seat => ({
        generalsId: seats[index] ?? LOCKED,
        architectureId,
        enterLevel: Number(level),
        index,
      }));
    // A holder without data of his own counts as 0. Free seats were filtered out above.
    const politics = holders.map(id => disciples().discipleMap.get(id)?.data?.magic ?? 0),
      additions = (employeeAdditions || '0').split('|').map(Number);
    this.politics.text = `总政治: ${sum(politics)}`;
    // Additions come in tenths of a percent, joined by bars: 50|25 adds up to 75 and is written as
    // +7.5%. Without a holder a hint takes the place of the number.
    this.addition.text = holders.length
      ? bonus(addition, sum(additions) / 10)
      : `委任后提升${addition}(受政治影响)`;
  }
}
