// Weeks and months of players, in a minute or two: npm run month -- KIND … DAYS
// The server of this tree decides all that they do. Kinds: twice (a day, without payments), busy (five times a day), seldom
// (every other day), paying (twice a day). Without a kind all of them play, for thirty days unless a number says otherwise.
// #strength …: his place on that board    open: functions, of 15    wins, steps: sieges won, building
// people: disciples, of 60    children: how many, and their share of the income
// scarce: what ended the last visit of the day    idle: lasts for days    undone: work of the day    step: of the main line
import { spawn } from 'node:child_process';
import { rmSync } from 'node:fs';
import { createInterface } from 'node:readline';
import { build } from 'vite';
import { root, scratch } from './install.mjs';

const KINDS = ['twice', 'busy', 'seldom', 'paying'],
  words = process.argv.slice(2),
  wanted = words.filter(word => KINDS.includes(word)),
  days = words.find(Number) ?? '30',
  /** room for what a request leaves behind: it is cleared away less often */
  MEMORY = ['--max-semi-space-size=128'],
  /** the days that are shown, or the last visits before them; ALL=1 shows each */
  SHOWN = [1, 2, 3, 5, 7, 10, 14, 21, 30, 45, 60, 75, 90];

const place = scratch('month');
await build({ root, logLevel: 'error', build: { ssr: 'tools/month/main.ts', outDir: place } });

async function monthOf(kind) {
  const life = spawn(process.execPath, [...MEMORY, `${place}/main.js`, kind, days], {
      stdio: ['ignore', 'pipe', 'inherit'],
    }),
    rows = [];
  for await (const line of createInterface({ input: life.stdout })) rows.push(JSON.parse(line));
  if (rows.length < 2) throw new Error(`nobody has played ${kind}`);
  return { ...rows.pop(), days: rows };
}
/** Chinese signs are twice as wide as others */
const widthOf = text => text.replace(/[^\x20-\xff]/g, '--').length;
function print(kind, rows) {
  const isLastUntil = (day, place) => rows[place].day <= day && !(rows[place + 1]?.day <= day),
    shown = rows.filter((_, place) => process.env.ALL || SHOWN.some(day => isLastUntil(day, place))),
    columns = Object.keys(rows[0]).filter(name => !['scarce', 'idle', 'undone', 'step'].includes(name)),
    texts = [columns, ...shown.map(row => columns.map(name => `${row[name]}`))],
    widths = columns.map((_, column) => Math.max(...texts.map(row => widthOf(row[column]))));
  console.log(`\n${kind}: disciples by the day ${rows.map(({ people }) => people).join(' ')}`);
  texts.forEach((row, place) => {
    console.log(row.map((text, column) => text.padStart(widths[column])).join('  '));
    const { scarce, idle, undone, step } = shown[place - 1] ?? {};
    for (const [name, text] of Object.entries({ scarce, idle, undone, step }))
      if (text) console.log(`      ${name}: ${text}`);
  });
}

/** the machine may have other things to do: two at a time */
const waiting = wanted.length ? wanted : [...KINDS];
const lives = [];
const work = async () => {
  for (let kind; (kind = waiting.shift());) {
    const life = await monthOf(kind);
    lives.push(life);
    print(kind, life.days);
  }
};
await Promise.all([work(), work()]);

/** goals of carnivals and steps of competitions with which all have come equally far, by the page on which they stand */
const [{ reached, dearerOffers }] = lives,
  tell = (words, lines) => lines.length && console.log([`\n${words}:`, ...lines].join('\n  ')),
  reachedBy = far =>
    Object.entries(reached).flatMap(([page, goals]) => {
      const all = Object.keys(goals),
        found = all.filter(goal => lives.every(life => life.reached[page]?.[goal] === far));
      return found.length ? `${page}, ${found.length} of ${all.length}: ${found.join(' ')}` : [];
    });
tell('dearer in jade than elsewhere', dearerOffers);
tell(
  'asked for all the time and never granted: mend the game, or tools/month',
  lives[0].vain.filter(request => lives.every(({ vain }) => vain.includes(request))),
);
tell('goals that nobody reaches', reachedBy(0));
tell('goals that everybody has reached before their day', reachedBy(2));
rmSync(place, { recursive: true });
