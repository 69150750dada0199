import { compactReader } from '../../utils/compact';

/** Another player, as lists, chats and battles show him. */
export class PlayerInfoVo {
  /** below 100000 no real player */
  id = 0;
  name = '';
  /** his sect */
  groupName = '';
  sex = 0;
  /** a PlayerLevelConfig id */
  level = 0;
  combat: number | string = '';
  vipLevel = 0;
  consortiaId = 0;
  consortiaName = '';
  // what he wears: DecorationConfig ids
  titleId = 0;
  headId = 0;
  headFrameId = 0;
  /** how far he has come in the campaign */
  currPointsId = 0;
  serversId = 0;
  mergeServersId = 0;
}

const read = compactReader(PlayerInfoVo, 'id a b d e f i j k g l m n s1 s2'.split(' '));
/** Reads what the server writes about a player; nothing where there is none. */
export const getPlayerInformation = (text: string) => read(text)?.[0];
