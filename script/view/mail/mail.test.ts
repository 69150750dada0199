// Letters, with the real server behind the screens.
import { List } from '@engine';
import { expect, test } from 'vitest';
import { sendLetter } from '../../../server/mail';
import { joinGame, openScreen, screenOf, tap, textOf, until } from '../../../tools/local';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { redDotType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';

const JADE = 10002;
/**
 * Gives undefined, not false, while there is no dot for mail, so a test has to compare it with
 * true.
 */
const isDotLit = () => {
  const dot = RedDotControl.interest.getRedMessage(redDotType.Mail);
  return dot && dot.vary;
};

/**
 * The tip lies above the letter, so it must be gone before the letter can be the top screen again.
 */
const closeRewards = async () => {
  uiManager.close(UIID.UIRewardTip);
  await until(() => !uiManager.isOpenUI(UIID.UIRewardTip));
};

test('a letter is read, emptied and thrown away; what was not taken stays', async () => {
  const { player } = await joinGame(),
    gift = { title: '贺礼', text: '恭喜', from: '执事堂', ids: `${JADE}`, nums: '7' };
  sendLetter(player, gift, 0);
  sendLetter(player, { ...gift, title: '家书', ids: '', nums: '' }, 1);
  const box = await openScreen(UIID.UIMail),
    list = box.find('list')!.get(List)!,
    titles = () => [0, 1].map(index => textOf(list.cellAt(index)!, 'mailTitle'));
  await until(() => list.count);
  // Two letters were sent and two more are in the box of a new player, which makes 4 of 30. The
  // sent ones take the first two cells.
  expect([titles(), textOf(box, 'amount')]).toEqual([['贺礼', '家书'], '当前邮件：4/30']);
  expect(isDotLit()).toBe(true);

  const jade = player.owns(JADE);
  tap(list.cellAt(0)!, 'mailTitle');
  const letter = await screenOf(UIID.UIMailContent);
  tap(letter, 'takeBtn');
  await pass(0.5);
  // Only the gain counts, whatever jade the player owned before.
  expect(player.owns(JADE) - jade).toBe(7);
  await closeRewards();
  // whoever taps on there keeps the letter
  for (let taps = 0; taps < 2; taps++) tap(letter, 'takeBtn');
  await pass(0.5);
  expect(uiManager.isTopUI(UIID.UIMailContent)).toBe(true);
  tap(letter, 'deleteBtn');
  // The letter's screen must be closed and the list fetched anew before the next cell moves up to
  // place 0.
  await until(() => !uiManager.isOpenUI(UIID.UIMailContent) && titles()[0] === '家书');

  // nothing has been read: nothing goes
  tap(box, 'deleteRead');
  await pass(0.5);
  // Four letters less the one just thrown away: deleteRead has removed none.
  expect(list.count).toBe(3);
  tap(box, 'receiveAll');
  await pass(0.5);
  await closeRewards();
  tap(box, 'deleteRead');
  await pass(0.5);
  expect(titles()).toEqual(['家书', '江湖行路须知']);
});

test('the box opens at the letter that waits, and stays where its reader turns', async () => {
  const { player } = await joinGame(),
    letter = { title: '旧信', text: '', from: '', ids: '', nums: '' };
  for (let time = 0; time < 20; time++) sendLetter(player, letter, time);
  // Everything so far, the letters of a new player included, is settled on the server, so only the
  // one sent next still waits.
  for (const old of (player.parts.mail as { letters: object[] }).letters)
    Object.assign(old, { isRead: true, isTaken: true });
  sendLetter(player, { ...letter, title: '新信' });
  const box = await openScreen(UIID.UIMail),
    list = box.find('list')!.get(List)!;
  await until(() => list.count);
  await pass(0.3);
  expect(textOf(list.cellAt(list.count - 1)!, 'mailTitle')).toBe('新信');
  // it asks again while it is looked at
  list.scrollTo(0);
  await pass(20, 0.5);
  // Later answers find letters already in the view, so show no longer scrolls and the reader's
  // place at the top is kept.
  expect(list.offset.y).toBe(0);
});
