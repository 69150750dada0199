import { compactReader } from '../../utils/compact';

/** A mount as other players' lists, lines and links tell of it. */
export class SharedMount {
  /** 0: there is none */
  id = 0;
  level = 0;
  combatValues: number | string = 0;
  hp = 0;
  atk = 0;
  mp = 0;
  /** scores of its bloodlines, joined by "|" */
  part = '';
  intelligence = 0;
  speed = 0;
}
export const getPetInformation = compactReader(SharedMount, ['id', ...'abcdefgh']);
