/*
 * Turns the compact text of a union into a record, with eleven short keys listed in the order of
 * its eleven fields.
 */
import { compactReader } from '../../utils/compact';

/** A union, as lists show it. */
export class ConsortiaVo {
  consortiaId = 0;
  consortiaName = '';
  area = '';
  chairmanName = '';
  level = 0;
  presentNum = 0;
  maxNum = 0;
  combat: number | string = '';
  message = '';
  serversId = 0;
  mergeServersId = 0;
}

const read = compactReader(ConsortiaVo, 'id a b c d e f g h s1 s2'.split(' '));
export const getConsortiaInformation = (text: string) => read(text)?.[0];
