// A first run in Firefox and in WebKit, which is Safari's engine: from the first page into the city, and through its main
// pages. Pictures come into shots/, and errors are listed.
//   npm run browsers           or npm run browsers -- webkit
import * as browsers from './drivers.mjs';
import { openLab } from './lab.mjs';

const PAGES = ['弟子', '征战', '历练', '行囊', '宗门', '七日目标'],
  /** milliseconds in which a page opens */
  LOOK = 1000,
  ALL = { firefox: browsers.openFirefox, webkit: browsers.openWebKit },
  wanted = process.argv.length > 2 ? process.argv.slice(2) : Object.keys(ALL);

for (const name of wanted) {
  const lab = await openLab({ open: ALL[name] }),
    errors = [];
  try {
    const me = await lab.newcomer(name);
    await me.shot('city');
    for (const page of PAGES) {
      await me.tap(page);
      await me.page.waitForTimeout(LOOK);
      await me.shot(page);
    }
    errors.push(...me.errors);
  } catch (error) {
    errors.push(error.message);
  }
  errors.push(...lab.log);
  console.log(`${name}: ${errors.length ? 'errors' : 'played without an error'}`, ...errors);
  if (errors.length) process.exitCode = 1;
  await lab.close();
}
