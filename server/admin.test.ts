/*
 * Redeems a gift code in a running game, then checks that a repeat and an unknown name are
 * refused.
 */
import { AdminReceiveActiveCodeOkPro, AdminReceiveActiveCodePro } from '@script/proto/admin';
import { expect, test } from 'vitest';
import { enterGame } from './testing';

test('a gift code brings its goods once', () => {
  const me = enterGame(),
    redeem = (activeCode: string) =>
      me.ask(AdminReceiveActiveCodePro, { activeCode }, AdminReceiveActiveCodeOkPro);
  expect(redeem(' 开宗立派 ').itemNum).toEqual(['200', '5']);
  expect(() => redeem('开宗立派')).toThrow('已经领取');
  // an inherited name, present on plain objects, must not pass for a code
  expect(() => redeem('constructor')).toThrow('无效');
});
