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

/** his fields, by their short names on the wire */
const FIELDS: Record<string, keyof PlayerInfoVo> = {
  id: 'id',
  a: 'name',
  b: 'groupName',
  d: 'sex',
  e: 'level',
  f: 'combat',
  g: 'titleId',
  i: 'vipLevel',
  j: 'consortiaId',
  k: 'consortiaName',
  l: 'headId',
  m: 'headFrameId',
  n: 'currPointsId',
  s1: 'serversId',
  s2: 'mergeServersId',
};

/** Reads what the server writes about a player; nothing where there is none. What an old record lacks is empty. */
export function getPlayerInformation(text: string) {
  if (!text) return;
  try {
    const known = Object.entries(JSON.parse(text)).filter(([key]) => FIELDS[key]);
    return Object.assign(
      new PlayerInfoVo(),
      Object.fromEntries(known.map(([key, value]) => [FIELDS[key], value])),
    );
  } catch (error) {
    console.warn('player record:', error);
  }
}
