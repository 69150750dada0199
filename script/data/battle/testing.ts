// Records of fights for tests.
import type { BeginFighting } from '../../proto/Base/AbstractData';

/** the player and an army of the tables, with two generals each */
export const ME = 101_001,
  FOE = 15_001,
  [FIRST, SECOND] = [20209, 20211] as const,
  [LEADER, FOLLOWER] = [100_101, 100_102] as const;

/** type, parameters, states */
export type Step = [type: number, params: string, states?: string];
const start = (id: number) => `${id}|50|100|100|2|3|1`;
/** how a step leaves a general with so many of his hundred men */
export const left = (id: number, command: number) => `${id < 100_000 ? ME : FOE}|${id}|50|${command}|100`;

/** A fight won, of the kind that replies with this message. */
export const recordOf = <Reply extends BeginFighting>(
  Class: new () => Reply,
  steps: Step[],
  fields: Partial<Reply> = {},
): Reply =>
  Object.assign(new Class(), {
    fightScene: 2,
    playerInfoJson: JSON.stringify({ id: ME, a: '云中鹤', e: 3, f: '1011' }),
    otherInfoJson: JSON.stringify({ id: FOE, a: '黑山君', e: 3, f: '600' }),
    myFighterStates: [start(FIRST), start(SECOND)],
    otherFighterStates: [start(LEADER), start(FOLLOWER)],
    myReportRecords: ['1|1|60|||||40', '1|0|0|||||0'],
    otherReportRecords: ['0|0|40|||||100', '0|0|0|||||0'],
    playerWinSign: true,
    activeTypes: steps.map(([type]) => type),
    params: steps.map(([, params]) => params),
    fightStates: steps.map(([, , states = '']) => states),
    process: steps.map(() => ''),
    ...fields,
  });
