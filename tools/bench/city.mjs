// From a tap on the way in to the finished home city, with nothing kept from an earlier visit
import { openBrowser } from '../browser.mjs';
import { PHONE, serveGame, visit } from '../player.mjs';

const ROUNDS = 5,
  ACCOUNT = '云中鹤',
  game = await serveGame(),
  browser = await openBrowser();

/** up to the tap that enters */
async function arrive() {
  const player = await visit(browser, game.address, PHONE, 'bench');
  await player.type('请输入你的名号', ACCOUNT);
  for (const words of ['登录', '确认', '踏入山门', '同 意']) await player.tap(words);
  return player;
}
/** runs in the page: milliseconds from the next tap until the city stands there and nothing lies before it */
function time() {
  window.city = new Promise(done => {
    addEventListener('pointerup', ({ timeStamp }) => {
      const look = () => {
        const canvas = window.game.scene.root.find('Canvas'),
          isThere = canvas.find('UIHome')?.shown && !canvas.children.some(({ name }) => name === 'painting');
        if (isThere) done(performance.now() - timeStamp);
        else requestAnimationFrame(look);
      };
      look();
    });
  });
}

const founder = await arrive();
for (const words of ['踏入山门', '跳过', '点击继续', '点击继续', '点击继续', '执掌山门', '领取'])
  await founder.tap(words);
await founder.see('掌门，您可算来了');
for (const words of ['跳过', '不用引路', '宗门']) await founder.tap(words);
await founder.leave();

const rounds = [];
for (let round = 0; round < ROUNDS; round++) {
  const player = await arrive();
  await player.see('踏入山门');
  await player.page.evaluate(time);
  await player.tap('踏入山门');
  rounds.push(await player.page.evaluate('city'));
  await player.leave();
}
const middle = rounds.sort((one, other) => one - other)[ROUNDS >> 1];
console.log(
  'from the way in to the city'.padEnd(34),
  `${Math.round(middle)} ms`.padStart(8),
  '  (goal: within 2000 ms)',
);
await browser.close();
await game.close();
