// Puts many pictures on one, each with its name below.
import { writeFileSync } from 'node:fs';
import { root } from './install.mjs';

/**
 * Five figures fill a row: 5 × 300, 4 gaps of 12 and 24 of margin make 1572, within the page's
 * 1580, so fifteen make three rows.
 */
const ON_ONE = 15,
  STYLE =
    'body{margin:12px;background:#3b3129;color:#f6ead0;font:16px sans-serif;display:flex;flex-wrap:wrap;gap:12px}' +
    'figure{margin:0;width:300px}figcaption{overflow:hidden;text-overflow:ellipsis;white-space:nowrap}img{max-width:300px;max-height:534px;display:block}';

export async function drawSheets(browser, shots) {
  const page = await browser.newPage({ viewport: { width: 1580, height: 600 } });
  // Sorts the caller's own array, so its order changes there too.
  shots.sort((a, b) => (a.name < b.name ? -1 : 1));
  // 32 shots make sheets of 15, 15 and 2.
  for (let from = 0; from < shots.length; from += ON_ONE) {
    const figures = shots.slice(from, from + ON_ONE).map(({ name, picture }) => {
        const source = `data:image/png;base64,${picture.toString('base64')}`;
        return `<figure><img src="${source}"><figcaption>${name.replace(/^resources\/(prefab\/)?/, '')}</figcaption></figure>`;
      }),
      file = `shots/sheet-${from / ON_ONE + 1}.png`;
    await page.setContent(`<style>${STYLE}</style>${figures.join('')}`);
    // Waits until the pictures are decoded; a screenshot before that could show empty frames.
    await page.evaluate(() => Promise.all([...document.images].map(image => image.decode())));
    writeFileSync(root + file, await page.screenshot({ fullPage: true }));
    console.log(`sheet → ${file}`);
  }
}
