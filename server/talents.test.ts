/*
 * Plays one visitor through the talents by way of messages: raising, refused raises and a reset.
 * The steps build on each other, since the points left after the first raise decide what the later
 * ones may ask.
 */
import {
  PlayerGetPlayerGeniusInfoOkPro,
  PlayerGetPlayerGeniusInfoPro,
  PlayerResetPlayerGeniusOkPro,
  PlayerResetPlayerGeniusPro,
  PlayerUpPlayerGeniusLevelOkPro,
  PlayerUpPlayerGeniusLevelPro,
} from '@script/proto/player';
import { expect, it } from 'vitest';
import { profile } from './frame';
import { enterGame } from './testing';

it('gives a point for each grade of the sect, which can be taken back', () => {
  const me = enterGame(),
    raise = (geniusId: string[], upLevel: string[]) => () =>
      me.ask(PlayerUpPlayerGeniusLevelPro, { geniusId, upLevel }, PlayerUpPlayerGeniusLevelOkPro),
    state = () => me.ask(PlayerGetPlayerGeniusInfoPro, {}, PlayerGetPlayerGeniusInfoOkPro);
  profile(me.player).level = 13;
  // Level 13 gives 13 points; 2 + 1 are spent, which leaves 10.
  raise(['1', '4'], ['2', '1'])();
  expect(state()).toMatchObject({ currGeniusLevel: [2, 0, 0, 1, 0, 0], geniusNum: 10 });
  expect(raise(['1'], ['9'])).toThrow('天赋已满级');
  // 6 + 5 = 11, one more than the 10 left.
  expect(raise(['2', '3'], ['6', '5'])).toThrow('天赋点不足');
  for (const wrong of ['-1', '0.5', 'x']) expect(raise(['1'], [wrong])).toThrow('没有这种天赋');
  // Refused raises must leave no trace, even those whose levels were already written when the
  // refusal came.
  expect(state().geniusNum).toBe(10);
  me.ask(PlayerResetPlayerGeniusPro, {}, PlayerResetPlayerGeniusOkPro);
  expect(state().geniusNum).toBe(13);
});
