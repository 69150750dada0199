// Draws the README's pictures into docs/: what a player sees who has come five times a day for two weeks.
//   npm run pictures           then look at them: who walks by, and how far the fire is, is chance
import { root } from './install.mjs';
import { openLab } from './lab.mjs';

const NAME = '南宫渊',
  FEAST = Date.parse('2027-01-18T19:30+08:00'),
  /** `type` of a stage of the campaign */
  SIEGE = 1;
/** it is noon where he sits when feasts are held */
process.env.TZ = 'UTC';

/** runs in the page */
function setClock(time) {
  const begun = performance.now();
  Date.now = () => time + performance.now() - begun;
}
const lab = await openLab(),
  me = await lab.newcomer(NAME),
  { page } = me;
async function goTo(time) {
  await lab.server(`const ahead = ${time} - Date.now(); frame.clock.follow(() => Date.now() + ahead)`);
  await page.addInitScript(setClock, time);
  await page.evaluate(setClock, time);
}
const draw = name =>
  page.screenshot({ path: `${root}docs/${name}.webp`, type: 'webp', quality: 85, scale: 'css' });
/** as soon as all is there, and no notice passes */
async function take(name) {
  await page.waitForTimeout(1500);
  await page.waitForFunction(
    `game.scene.root.children[0].children.every(({ name }) => !/Tips$|^rolling$/.test(name))`,
  );
  await page.waitForFunction('game.screen.settled');
  await draw(name);
}

await lab.server(`
  const me = player('${NAME}');
  for (const _ of lifeOf('busy', 14, undefined, me.account));
  me.grant([10001, 10002], [1e8, 8600]);
  // he stands before the next gate
  const { campaign } = me.parts,
    stages = rowsOf('PointChallengeConfig'),
    siege = stages.findIndex(({ id, type }) => id > campaign.cleared && type === ${SIEGE});
  Object.assign(campaign, { cleared: stages[siege - 1].id, moves: stages[siege].move_nums });
`);
await goTo(FEAST);
await lab.back(me);
await me.settle();
for (const arrow of ['shrinkBtn', 'shrinkBtn1']) await me.press(arrow);
await take('city');

await me.tap('弟子');
await me.tap('沈听澜');
await take('disciple');
await me.press('back');

await me.tap('征战');
await take('campaign');
await me.press('btn_youli');
await me.tap('攻城');
await page.waitForTimeout(500);
await draw('siege');

await me.tap('跳过');
await me.tap('确定');
await me.open('UIFeastView');
await me.tap('800');
await me.see('参与人数');
await goTo(FEAST + 1200_000);
await me.see('参与人数：2');
await take('feast');

await lab.close();
