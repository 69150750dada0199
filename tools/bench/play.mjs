// What the scripts of a frame cost while the game is played, by the browser's own count
import { openLab } from '../lab.mjs';

const ROUNDS = 9,
  GOAL = 'at most 1 ms',
  SCREENS = ['UIrankingListMainView', 'UIFriend', 'UIMail', 'UIEmployeeLotteryView', 'UISetting'],
  lab = await openLab(),
  me = await lab.newcomer('甲'),
  { page } = me;
await lab.server(`boost(player('甲'), { houses: 10 })`);
await lab.back(me);
await me.settle();

const session = await page.context().newCDPSession(page);
await session.send('Performance.enable');
// Wraps the screen's frame function to count its calls. The old function is called on screen, so
// that its this stays the same.
await page.evaluate(() => {
  const { screen } = window.game,
    { frame } = screen;
  window.frames = 0;
  screen.frame = now => {
    window.frames++;
    frame.call(screen, now);
  };
});
/**
 * Both the frames and the browser's metrics are running totals, so only the difference between two
 * calls means anything.
 */
async function count() {
  const { metrics } = await session.send('Performance.getMetrics');
  return {
    frames: await page.evaluate('frames'),
    ...Object.fromEntries(metrics.map(it => [it.name, it.value])),
  };
}
/** the calmest of some rounds: what else runs on the machine slows scripts down */
async function measure(what, play = () => page.waitForTimeout(1500)) {
  const rounds = [];
  for (let round = 0; round < ROUNDS; round++) {
    const before = await count();
    await play();
    const after = await count();
    // ScriptDuration is in seconds: 0.09 more of it over 90 frames is 1 ms a frame.
    rounds.push((1000 * (after.ScriptDuration - before.ScriptDuration)) / (after.frames - before.frames));
  }
  console.log(
    `scripts a frame ${what}`.padEnd(42),
    `${Math.min(...rounds).toFixed(2)} ms`.padStart(9),
    `  (goal: ${GOAL})`,
  );
}

await measure('in the city');

/** milliseconds of work without a break while a screen opens for the first time; waiting does not count */
async function longestBlock(screen) {
  // Tracing covers the opening only: it stops before the screen is shut, so closing adds no tasks.
  await lab.browser.startTracing(page, { categories: ['disabled-by-default-devtools.timeline'] });
  await me.open(screen);
  const { traceEvents } = JSON.parse(await lab.browser.stopTracing()),
    { pid, tid } = traceEvents.find(({ args }) => args.name === 'CrRendererMain'),
    tasks = traceEvents.filter(it => it.name === 'RunTask' && it.pid === pid && it.tid === tid);
  await me.shut(screen);
  // tdur is the processor time of the thread in microseconds, which is why waiting is left out;
  // 12,000 becomes 12 ms. A task without it counts as 0.
  return Math.max(...tasks.map(({ tdur = 0 }) => tdur)) / 1000;
}
const blocks = [];
// One after the other, since all screens open in the same page and would get into each other's
// trace.
for (const screen of SCREENS) blocks.push({ screen, time: await longestBlock(screen) });
const { screen, time } = blocks.sort((one, other) => other.time - one.time)[0];
console.log(`longest frame while ${screen} opens`.padEnd(42), `${time.toFixed(0)} ms`.padStart(9));

await me.settle();
await me.tap('弟子');
await page.waitForTimeout(1000);
await page.evaluate(rows => {
  // Keeps the real count before list.count is raised. Every place is then mapped onto the last ten
  // real rows, backwards: with 12 rows, place 0 shows row 11 and place 13 shows row 8. Fewer than
  // ten rows would give negative indices.
  const list = window.game.scene.root.find('generalsList').components.find(part => part.onCell),
    { onCell, count } = list;
  // the rows of those who are there, again and again
  list.onCell = (row, place) => onCell(row, count - 1 - (place % 10));
  list.count = rows;
}, 200 / 3);
const drag = yDistance =>
  session.send('Input.synthesizeScrollGesture', {
    x: 195,
    y: 400,
    yDistance,
    speed: 600,
    gestureSourceType: 'touch',
  });
// 300 pixels at 600 a second take about half a second each way. The list ends where it began, so
// each round scrolls over the same rows.
await measure('in a dragged roster of 200', async () => {
  await drag(-300);
  await drag(300);
});

/** two armies that wound each other a little, for some minutes */
function record() {
  // Every fifth step is a skill. The men fall from 99 to 50 and start again at 99 on step 50, so
  // no army is ever wiped out.
  const ME = 101_001,
    FOE = 15_001,
    SKILL = 2003,
    own = [20209, 20211, 20212, 20213, 20214],
    others = [100_101, 100_102, 100_103, 100_104, 100_105],
    steps = Array.from({ length: 300 }, (_, step) => ({ isSkill: step % 5 === 4, men: 99 - (step % 50) })),
    general = id => `${id}|50|100|100|2|3|1`;
  // The last four lists belong together by index: entry n of each describes step n, so they must
  // stay equally long.
  return {
    fightScene: 2,
    playerInfoJson: JSON.stringify({ id: ME, a: '云中鹤', e: 3, f: '1011' }),
    otherInfoJson: JSON.stringify({ id: FOE, a: '黑山君', e: 3, f: '600' }),
    myFighterStates: own.map(general),
    otherFighterStates: others.map(general),
    activeTypes: steps.map(({ isSkill }) => (isSkill ? 1 : 2)),
    params: steps.map(({ isSkill }) => (isSkill ? `${ME}|${own[0]}|${SKILL}` : '')),
    fightStates: steps.map(({ men }) => `${ME}|${own[0]}|50|${men}|100_${FOE}|${others[0]}|50|${men}|100`),
    process: steps.map(() => ''),
  };
}
await me.open('UIFightAnimeView', { combatData: record() });
// Keeps the opening of the fight out of the measurement. The nine rounds of 1.5 seconds after it
// still have to fall within the recorded steps.
await page.waitForTimeout(10_000);
await measure('in a fight');
await lab.close();
