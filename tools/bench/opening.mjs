// From a tap to the whole page, for ten pages that players open most and ten others: the first time and the second, at full
// speed and at a sixth of it, by the frames that the browser showed.
//   npm run bench -- opening        ONLY=行囊,邮件 SPEEDS=6 for some of it, FILMS=1 keeps the frames in shots/,
//   IN_CITY=2 for who has looked at his city for two seconds
import { mkdirSync, writeFileSync } from 'node:fs';
import { openFilm } from '../film.mjs';
import { openLab } from '../lab.mjs';

/** tabs of the hall by number, other pages by the names of their ids */
const PAGES = {
    行囊: 4,
    弟子: 1,
    历练: 3,
    任务: ['UITaskView'],
    点将台: ['UIEmployeeLotteryView'],
    集市: ['UIbazaarView'],
    城建: ['UIBasilikaManorView'],
    福利: ['UIWelfare'],
    邮件: ['UIMail'],
    聊天: ['UIChitchat'],
  },
  OTHERS = {
    月卡: ['UIMonthCard'],
    访贤: ['UISurrenderSceneView'],
    护送: ['UIDartView'],
    前尘录: ['UIShuCountryLogView'],
    星图秘境: ['UIWeiGuoZiView'],
    兵器谱: ['UITreasureAllAndSuit'],
    星图商店: ['UIWeiGuoZiShopView'],
    许愿: ['UILotteryWishView'],
    天赋: ['UITalentView'],
    改名: ['UIModifyPlayerName'],
  },
  CITY = 0,
  /** milliseconds in which what moves by itself is seen */
  LOOK = 500,
  { SPEEDS = '1,6', FILMS, ONLY, IN_CITY = '20' } = process.env,
  /** for which a player looks at his city before he opens anything */
  pause = IN_CITY * 1000,
  names = Object.keys({ ...PAGES, ...OTHERS }).filter(name => !ONLY || ONLY.split(',').includes(name));

const lab = await openLab(),
  me = await lab.newcomer('甲'),
  { page } = me;
await lab.server(`boost(player('甲'), { houses: 10 })`);

/** runs in the page; answers when */
async function turn([page, args]) {
  const { uiManager, UIID } = await window.lab(),
    now = performance.timeOrigin + performance.now();
  if (typeof page === 'number') uiManager.getUI(UIID.UIHall).setPanelNode(page, args);
  else uiManager.open(UIID[page], args);
  return now;
}
/** runs in the page: until every picture is there and nothing more comes */
const rest = () =>
  new Promise(done => {
    let calm = performance.now();
    const look = () => {
      const now = performance.now();
      const { scene, screen } = window.game;
      if (!screen.isDrawn() || scene.watches.size) calm = now;
      if (now - calm > 700) done(performance.timeOrigin + now);
      else setTimeout(look, 30);
    };
    look();
  });

async function open(film, name, round) {
  const there = { ...PAGES, ...OTHERS }[name],
    isTab = typeof there === 'number';
  await film.start();
  await page.waitForTimeout(LOOK);
  const opened = await page.evaluate(turn, isTab ? [there] : there),
    stands = await page.evaluate(rest);
  await page.waitForTimeout(LOOK);
  const result = await film.stop(opened, stands - 200);
  if (FILMS) keep(`${name}-${round}`, result.films, opened);
  if (isTab) await page.evaluate(turn, [CITY, 0]);
  else await me.shut(there[0]);
  await page.evaluate(rest);
  return result;
}
function keep(name, films, opened) {
  mkdirSync('shots/film', { recursive: true });
  for (const { data, time } of films)
    writeFileSync(`shots/film/${name}-${Math.round(time - opened)}.jpg`, Buffer.from(data, 'base64'));
}

const mean = numbers => numbers.reduce((sum, it) => sum + it, 0) / numbers.length;
for (const speed of SPEEDS.split(',').map(Number)) {
  await lab.back(me);
  await me.settle();
  const film = await openFilm(lab.browser, page),
    session = await page.context().newCDPSession(page);
  await page.evaluate(async () => {
    const { uiManager } = await window.lab();
    // a window that grows is no half-drawn one
    uiManager.uiOpenBeforeDelegate = screen => (uiManager.getUI(screen).isPlay = false);
  });
  await me.settle();
  await session.send('Emulation.setCPUThrottlingRate', { rate: speed });
  await page.waitForTimeout(pause);
  // nor are carts that pass by
  await page.evaluate(() => {
    const { scene } = window.game,
      { tick } = scene;
    scene.tick = () => tick.call(scene, 0);
  });
  const rows = [];
  for (const name of names) {
    const [first, second] = [await open(film, name, `${speed}-1`), await open(film, name, `${speed}-2`)];
    rows.push({ name, first, second });
    console.log(
      `${speed === 1 ? 'full speed' : `1/${speed} speed`}  ${name}`.padEnd(24),
      `${first.whole} ms, then ${second.whole} ms; half-drawn ${first.halfTime} ms in ${first.half} frames, then ${second.half}`,
    );
    if (FILMS) console.log('   ', first.looks, '\n   ', second.looks);
  }
  for (const [kind, pages] of [
    ['a page that players open most', PAGES],
    ['another page', OTHERS],
  ]) {
    const some = rows.filter(({ name }) => name in pages),
      [first, second] = ['first', 'second'].map(time => mean(some.map(row => row[time].whole))),
      half = some.reduce((sum, row) => sum + row.first.half + row.second.half, 0);
    if (!some.length) continue;
    console.log(
      `from a tap to ${kind} at ${speed === 1 ? 'full speed' : `1/${speed} of the speed`}`.padEnd(62),
      `${Math.round(first)} ms the first time, ${Math.round(second)} ms the second`,
      `  (${pages === PAGES ? 'goal: at most half as long again; ' : ''}half-drawn: ${half} frames, goal 0)`,
    );
  }
  await session.send('Emulation.setCPUThrottlingRate', { rate: 1 });
}
await lab.close();
