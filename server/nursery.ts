// The nursery: its beds are made ready as the sect grows.
import { rowsOf } from '@content/tables';
import { numbers } from './disciple';
import { type Player, profile } from './frame';

/** DispersionConfig row: sect level, VIP level and point of the campaign that each bed asks for */
const BEDS = rowsOf('DispersionConfig').find(({ id }) => id === 31)!,
  [levels, vips, points] = [BEDS.value2, BEDS.value3, BEDS.value4].map(numbers) as [
    number[],
    number[],
    number[],
  ];

export const bedsOf = (player: Player) =>
  levels.filter(
    (level, bed) =>
      player.level >= level && profile(player).vip >= vips[bed]! && player.figure('point') >= points[bed]!,
  ).length;
