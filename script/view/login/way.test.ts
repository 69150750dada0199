// The whole way as a player goes it: from the page's address to the home city, and there again.
import type { Browser } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openBrowser } from '../../../tools/browser.mjs';
import { DESK, PHONE, serveGame, visit } from '../../../tools/player.mjs';

/**
 * Both cases share one browser and one served game; what keeps them apart is the visit each makes
 * under its own name.
 */
let browser: Browser, game: Awaited<ReturnType<typeof serveGame>>;
beforeAll(async () => {
  [browser, game] = await Promise.all([openBrowser(), serveGame()]);
});
// If either start fails, the assignment in beforeAll never happens, and the optional calls let
// this hook end without an error of its own.
afterAll(() => Promise.all([browser?.close(), game?.close()]));

// The last two columns hold the name typed at the first login and the name that must be on the
// page after the reload, here the same.
test.concurrent.each([
  ['phone', PHONE, '云中鹤', '云中鹤'],
  ['desk', DESK, '12|沈听澜', '12|沈听澜'],
])('a new player reaches the city, and finds it again: %s', async (name, size, account, remembered) => {
  const player = await visit(browser, game.address, size, 'way-' + name);
  await player.see('登录');
  await player.shot('1-account');
  await player.type('请输入你的名号', account);
  await player.tap('登录');

  await player.see('山门初开');
  await player.shot('2-notice');
  await player.tap('朕已阅，下次不再弹');
  await player.tap('确认');
  await player.tap('踏入山门');
  await player.see('重要提示');
  await player.shot('3-agreement');
  await player.tap('同 意');
  await player.see('云岭一区');
  await player.shot('4-server');
  await player.tap('踏入山门');

  await player.tap('跳过');
  await player.see('这扇山门，三年没人推开过了。');
  await player.shot('5-gate');
  for (let line = 0; line < 3; line++) await player.tap('点击继续');
  await player.see('请留下名号');
  await player.shot('6-name');
  await player.tap('执掌山门');
  await player.see('新手引导');
  await player.tap('领取');
  await player.see('掌门，您可算来了');
  await player.tap('跳过');
  await player.tap('不用引路');
  await player.see('赚速');
  await player.shot('7-city');

  // Nothing is typed after the reload, so the account has to come back by itself. The notice, the
  // agreement and the naming are not answered again either: login leads straight to the gate.
  await player.page.reload();
  await player.see(remembered);
  await player.tap('登录');
  await player.tap('踏入山门');
  // his first task still waits, but he knows the story that comes before it
  await player.tap('不用引路');
  await player.see('赚速');
  // Checked last, so that it covers both passes through the game.
  expect(player.errors).toEqual([]);
  await player.leave();
});
