// Firefox, and WebKit, which is Safari's engine, each on a screen that nobody sees: as much of Playwright's browsers as
// tools/player.mjs uses, over the WebDriver protocols that they speak as Debian installs them.
//   const lab = await openLab({ open: openWebKit });
//   const { page } = await lab.newcomer('甲');
//   page.process()     // the id of the process that holds the page, to measure its memory
// `open: () => openWebKit({ webgl: true })` draws as phones do; here the processor plays the graphics card, and takes five
// times as long for that.
import { execFileSync, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { createInterface } from 'node:readline';
import { WebSocket } from 'ws';
import { PATIENCE } from './browser.mjs';

const INSTALL = 'apt-get install firefox-esr webkit2gtk-driver xvfb',
  /** keys without a letter */
  KEYS = { Enter: '\ue007', Escape: '\ue00c' },
  /** milliseconds between two looks at what one waits for */
  BLINK = 50,
  wait = time => new Promise(done => setTimeout(done, time));

// what is started here ends with the tool, also when that is broken off
for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => process.exit(1));

/** starts a program, which heads a group of all that it starts itself */
function start(command, words, env) {
  const program = spawn(command, words, { env: { ...process.env, ...env }, detached: true }),
    { pid } = program,
    lines = [program.stdout, program.stderr].map(input => createInterface({ input }));
  let runs = !!pid;
  const gone = new Promise(done => {
    program.on('error', done).on('exit', done);
  }).then(() => (runs = false));
  const end = () => runs && process.kill(-pid);
  process.on('exit', end);
  return {
    /** what it says where this pattern has brackets */
    says: pattern =>
      new Promise((done, fail) => {
        const hear = text => pattern.test(text) && done(text.match(pattern)[1]);
        for (const line of lines) line.on('line', hear);
        void gone.then(() => fail(new Error(`${command} doesn't run. What it takes: ${INSTALL}`)));
      }),
    /** the largest process of the group whose command is like this */
    largest(kind) {
      const all = execFileSync('ps', ['-eo', 'pgid=,pid=,args=', '--sort=-rss'], { encoding: 'utf8' }),
        own = all.split('\n').find(line => parseInt(line) === pid && kind.test(line));
      return Number(own?.trim().split(/\s+/)[1]);
    },
    async end() {
      end();
      await gone;
    },
  };
}

async function firefox(screen, { viewport, deviceScaleFactor }) {
  const profile = mkdtempSync(tmpdir() + '/firefox-'),
    words = ['--no-remote', '--profile', profile, '--remote-debugging-port', '0'],
    program = start('firefox', words, screen),
    line = new WebSocket((await program.says(/listening on (ws:.*)/)) + '/session'),
    waiting = new Map();
  let asked = 0;
  line.on('message', text => {
    const { id, result, message } = JSON.parse(text);
    waiting.get(id)?.(result ?? Promise.reject(new Error(message)));
  });
  const ask = (method, params) =>
    new Promise(done => {
      waiting.set(++asked, done);
      line.send(JSON.stringify({ id: asked, method, params }));
    });
  await once(line, 'open');
  await ask('session.new', { capabilities: {} });
  const [{ context }] = (await ask('browsingContext.getTree', {})).contexts;
  await ask('browsingContext.setViewport', { context, viewport, devicePixelRatio: deviceScaleFactor });
  return {
    go: url => ask('browsingContext.navigate', { context, url, wait: 'complete' }),
    reload: () => ask('browsingContext.reload', { context, wait: 'complete' }),
    async run(expression) {
      const target = { context },
        call = { expression, target, awaitPromise: true },
        { result, exceptionDetails } = await ask('script.evaluate', call);
      if (exceptionDetails) throw new Error(exceptionDetails.text);
      return result.value;
    },
    act: actions => ask('input.performActions', { context, actions }),
    picture: async () => (await ask('browsingContext.captureScreenshot', { context })).data,
    process: () => program.largest(/ tab$/),
    async end() {
      await program.end();
      rmSync(profile, { recursive: true, force: true });
    },
  };
}

async function freePort() {
  const server = createServer().listen(0);
  await once(server, 'listening');
  const { port } = server.address();
  server.close();
  return port;
}
async function listening(address) {
  while (!(await fetch(address).catch(() => null))) await wait(BLINK);
}
async function webKit(screen, { viewport, deviceScaleFactor, webgl = false }) {
  const port = await freePort(),
    driver = start('WebKitWebDriver', [`--port=${port}`], { ...screen, GDK_SCALE: deviceScaleFactor }),
    options = { args: ['--automation', `--enable-webgl=${webgl}`] },
    capabilities = { alwaysMatch: { 'webkitgtk:browserOptions': options } };
  let session = `http://localhost:${port}/session`;
  const ask = async (path, body) => {
    const answer = await fetch(session + path, body && { method: 'POST', body: JSON.stringify(body) }),
      { value } = await answer.json();
    if (value?.error) throw new Error(`${value.error}: ${value.message}`);
    return value;
  };
  await Promise.race([driver.says(/(never)/), listening(session)]);
  session += '/' + (await ask('', { capabilities })).sessionId;
  const run = expression => ask('/execute/sync', { script: `return ${expression}`, args: [] }),
    // a toolbar stands above the page, which is not narrower than that: 447 pixels
    { height } = await ask('/window/rect', viewport),
    bar = height - (await run('innerHeight'));
  await ask('/window/rect', { ...viewport, height: viewport.height + bar });
  return {
    go: url => ask('/url', { url }),
    reload: () => ask('/refresh', {}),
    run,
    act: actions => ask('/actions', { actions }),
    picture: () => ask('/screenshot'),
    process: () => driver.largest(/WebKitWebProcess/),
    end: driver.end,
  };
}

/** as much of Playwright's page as a player uses */
class Page {
  #hear = () => {};
  constructor(driver) {
    this.driver = driver;
    this.process = driver.process;
  }
  context = () => ({ close: this.driver.end });
  on(event, hear) {
    if (event === 'pageerror') this.#hear = hear;
  }
  goto = url => this.driver.go(url);
  reload = () => this.driver.reload();
  async evaluate(code, argument) {
    const call = typeof code === 'function' ? `(${code})(${JSON.stringify(argument)})` : code,
      answer = `{ value: await (${call}), errors: window.errors?.splice(0) }`,
      { value, errors = [] } = JSON.parse(await this.driver.run(`(async () => JSON.stringify(${answer}))()`));
    errors.forEach(this.#hear);
    return value;
  }
  async waitForFunction(code, argument, { timeout = PATIENCE } = {}) {
    for (const end = Date.now() + timeout; ; await wait(BLINK)) {
      // a page that is being loaded can't answer
      const value = await this.evaluate(code, argument).catch(
        error => Date.now() > end && Promise.reject(error),
      );
      if (value) return { jsonValue: () => value };
      if (Date.now() > end) throw new Error(`there is no ${code}`);
    }
  }
  waitForTimeout = wait;
  async screenshot({ path }) {
    writeFileSync(path, await this.driver.picture(), 'base64');
  }
  async act(type, id, actions, parameters) {
    await this.driver.act([{ type, id, parameters, actions }]);
  }
  mouse = {
    click: (x, y) =>
      this.act('pointer', 'mouse', [
        { type: 'pointerMove', x: Math.round(x), y: Math.round(y) },
        { type: 'pointerDown', button: 0 },
        { type: 'pointerUp', button: 0 },
      ]),
  };
  keyboard = {
    press: key => this.keyboard.type([KEYS[key] ?? key]),
    type: keys =>
      this.act(
        'key',
        'keys',
        [...keys].flatMap(value => [
          { type: 'keyDown', value },
          { type: 'keyUp', value },
        ]),
      ),
  };
  locator = selector => ({
    fill: async text => {
      await this.waitForFunction(`!!document.querySelector('${selector}')`);
      await this.keyboard.type(text);
    },
  });
}

/** a browser of which each page is one of its own, with nothing kept from earlier visits */
const browser = open => async settings => {
  const pages = [];
  return {
    async newContext(options) {
      const screen = start('Xvfb', ['-displayfd', '1', '-screen', '0', '2560x2000x24']),
        display = { DISPLAY: `:${await screen.says(/^(\d+)$/)}` },
        driver = await open(display, { ...options, ...settings }),
        page = new Page({ ...driver, end: () => driver.end().then(screen.end) });
      pages.push(page);
      return { newPage: () => page, setDefaultTimeout() {} };
    },
    close: () => Promise.all(pages.map(page => page.driver.end())),
  };
};
export const openFirefox = browser(firefox),
  openWebKit = browser(webKit);
