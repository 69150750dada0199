// The rankings, with the real server behind them.
import { List } from '@engine';
import { beforeEach, expect, test } from 'vitest';
import { clock } from '../../../server/frame';
import { joinGame, openScreen, tap, textOf, toasts, until } from '../../../tools/local';
import { ranks } from '../../data/rank/RankModel';
import { RankType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';

beforeEach(async () => {
  const me = await joinGame();
  me.rise(12);
  await me.given([], []);
});

test('each list tells who leads it, and where the player stands', async () => {
  const screen = await openScreen(UIID.UIrankingListMainView, { index: 4 }),
    list = screen.find('list')!.get(List)!;
  await until(() => list.count);
  const [, first] = list.cells[0]!;
  expect(textOf(first, 'playerName')).toBe(`盟主：${textOf(screen.find('top1')!, 'playerName')}`);
  expect(textOf(screen, 'myRank')).toBe('我的排行：未上榜');

  tap(screen, '出征榜');
  await until(() => textOf(screen, 'valueHead') === '征战进度');
  await pass(0.2);
  expect(textOf(list.cells[0]![1], 'score')).toMatch(/^\d+-\d+/);
  expect(textOf(screen, 'myValue')).toBe('0');

  // what other screens ask for changes nothing here
  const before = textOf(screen.find('top1')!, 'score');
  ranks().getAllRank(RankType.Output);
  await pass(0.2);
  expect(textOf(screen.find('top1')!, 'score')).toBe(before);
});

test('worship leads on to the next list, until all have been worshipped', async () => {
  const screen = await openScreen(UIID.UIrankingListMainView, { index: 6 }),
    worship = async () => {
      tap(screen, 'worship');
      await pass(0.5);
      uiManager.close(UIID.UIRewardTip);
      await until(() => !uiManager.isOpenUI(UIID.UIRewardTip));
    };
  await worship();
  expect([textOf(screen, 'valueHead'), textOf(screen, 'worship')]).toEqual(['官爵', '膜拜']);
  await worship();
  // the last one: it stays where it is
  expect([textOf(screen, 'valueHead'), textOf(screen, 'worship')]).toEqual(['官爵', '已膜拜']);
  toasts.length = 0;
  await worship();
  expect(toasts).toEqual(['已膜拜']);
  // and on the next day it begins anew
  clock.pass(86_400);
  tap(screen, '神器榜');
  await pass(0.5);
  await worship();
  expect([textOf(screen, 'valueHead'), textOf(screen, 'worship')]).toEqual(['官爵', '膜拜']);
});
