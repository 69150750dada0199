// What may happen while a screen is open. Afterwards it has to tell what it would tell if it were opened afresh.
import { Button, type Node } from '@engine';
import { UIID } from '@script/names/UIID';
import { NetMgr } from '@script/network/NetMgr';
import { type MessageClass, messageOf } from '@script/network/talk';
import type { AbstractData } from '@script/proto/Base/AbstractData';
import { classOf } from '@script/proto/Base/ProtocolMap';
import { ErrorProtocolErrorPro } from '@script/proto/error';
import { uiManager } from '@script/screens/UIManager';
import { UIShowTypes } from '@script/screens/UIView';
import { reply } from '../../server/frame';
import { argsOf, BEFORE } from './args';
import {
  type Choices,
  choicesOf,
  choose,
  controls,
  deeds,
  isDecided,
  isKept,
  MOST,
  scroll,
  shapeOf,
  tap,
  type Tried,
  type Turn,
  turners,
  turnsOf,
  whims,
  write,
} from './choices';
import { onPurpose } from './known';
import { changed, litDots, type Look, lookAt } from './look';
import { toil } from './player';
import {
  close,
  enrich,
  evening,
  impoverish,
  me,
  nap,
  open,
  reconnect,
  restless,
  restore,
  see,
  sleep,
  stand,
  thrown,
} from './stage';

/** what may happen to an open screen */
export type Event =
  | 'opening'
  | 'haste'
  | 'pop-up'
  | 'line'
  | 'goods'
  | 'answer'
  | 'refusal'
  | 'turning'
  | 'leaving'
  | 'sleep'
  | 'midnight';
export interface Fault {
  after: Event;
  /** its tab, and the button that was tapped */
  where: string;
  what: string[];
}
/** confirms what a pop-up asks */
const YES = /^(ok|confirm|sure|buy|use|btnOk|btnConfirm|tokens)/;

class Screen {
  readonly faults: Fault[] = [];
  private restless = new Set<string>();
  /** what turns to other tabs */
  turners: ReturnType<typeof turners> = [];
  private readonly name: keyof typeof UIID;
  /** what it is told when it opens */
  private args = () => argsOf(this.id);
  /** its tab, if that is open to the player */
  private chosen: Choices = new Map();
  constructor(
    private readonly id: UIID,
    private readonly tried: Tried = new Map(),
    /** its tab, by the path of the group */
    private readonly tab: Choices = new Map(),
  ) {
    this.name = UIID[id] as keyof typeof UIID;
  }
  /** the same screen on another tab */
  on(group: string, place: number) {
    return new Screen(this.id, this.tried, new Map([...this.tab, [group, place]]));
  }
  private restore() {
    return restore(BEFORE[this.name]);
  }
  private isRestless(path: string) {
    const known = Object.keys(onPurpose[this.name] ?? {});
    return this.restless.has(path) || known.some(part => path.includes(part));
  }

  private get node() {
    return uiManager.getUI(this.id)?.node;
  }
  /** opens it afresh, and chooses what the player has chosen */
  private async open(choices = this.tab) {
    if (uiManager.isOpenUI(this.id)) await close(this.id);
    await open(this.id, await this.args());
    await see(this.id);
    // a tab of a tab is there only when that has been chosen
    for (const [path, value] of new Map([...this.tab, ...choices]))
      if (this.node && choose(this.node, path, value)) {
        await stand();
        await see(this.id);
      }
    return see(this.id);
  }
  private fault(after: Event, what: string[], button = '') {
    const tab = [...this.tab.values()].map(value => `tab ${Number(value) + 1} `).join('');
    if (what.length) this.faults.push({ after, where: tab + button, what });
  }
  /** holds what stands there against the same screen opened afresh; what the player chose must stand */
  private async judge(after: Event, made: Choices = new Map(), button?: string, turn?: Turn) {
    const now = await see(this.id),
      what = thrown.splice(0);
    if (now) {
      const choices = choicesOf(this.node!);
      for (const [path, value] of new Map([...this.chosen, ...made]))
        if (choices.has(path) && !isKept(value, choices.get(path)!, path))
          what.push(`${path}: the player chose ${value}, and it says ${choices.get(path)}`);
      let right = await this.open(choices);
      // a page that no control tells of
      if (right && turn && !made.size) {
        turn(this.node!);
        await stand();
        right = await see(this.id);
      }
      what.push(...(right ? this.differences(now, right) : ['it stands there, and would not open']));
    }
    this.fault(after, what, button);
  }
  private differences = (now: Look, right: Look) =>
    changed(now, right)
      .filter(path => !this.isRestless(path))
      .map(path => `${path}: ${now.get(path) ?? '–'}, in place of ${right.get(path) ?? '–'}`);

  async play() {
    try {
      await this.live();
    } catch (error) {
      this.fault('opening', [String((error as Error).stack)]);
    }
  }
  private async live() {
    await this.restore();
    if (!(await this.open())) return this.fault('opening', ['it does not open', ...thrown.splice(0)]);
    this.fault('opening', thrown.splice(0));
    this.turners = turners(this.node!);
    if (this.isKnown()) return;
    this.note();
    this.restless = await restless();

    const made = await this.decide();
    scroll(this.node!);
    await stand();
    await this.cover();
    await reconnect();
    await this.judge('line', made);
    await enrich();
    await this.judge('goods', made);
    await impoverish();
    // some are about a good that he has no more
    const isThere = await this.open().catch(() => undefined);
    await enrich();
    if (isThere) await this.judge('goods');
    await this.hurry();

    const acting = await this.each(await this.deeds(), path => this.lose(path));
    if (acting.length) {
      await this.restore();
      await this.open();
      await this.each(acting, path => this.refuse(path));
      await this.restore();
      await this.open();
      for (const turn of this.node ? turnsOf(this.node) : [])
        await this.each(acting, path => this.turn(path, turn));
      await this.restore();
      await this.open();
      await this.each(acting, path => this.leave(path));
      // now the game knows all that has been done
      await reconnect();
    }

    uiManager.closeAll();
    toil(me.player);
    if (await this.open()) {
      this.note();
      const chosen = await this.decide();
      await nap();
      await this.judge('sleep', chosen);
    }
    await evening();
    if (!(await this.open())) return;
    this.note();
    const last = await this.decide();
    await sleep();
    await this.judge('midnight', last);
  }
  /** The player chooses and writes before the first answer has come. */
  private async hurry() {
    const { args } = this,
      told = await args(),
      arrive = me.waits();
    this.args = () => told;
    await this.open();
    this.note();
    const made = this.node ? await this.decide() : undefined;
    this.args = args;
    arrive();
    await stand();
    await this.judge('haste', made);
  }
  /** some of its tabs may be closed to the player now */
  private note() {
    const choices = this.node ? choicesOf(this.node) : new Map();
    this.chosen = new Map([...this.tab].filter(([path, value]) => choices.get(path) === value));
  }
  /** tabs of one kind stand for all of them */
  private isKnown() {
    const shape = shapeOf(this.node!),
      count = this.tried.get(shape) ?? 0;
    this.tried.set(shape, count + 1);
    return count >= MOST;
  }
  /** the rules, or what a good is, lie over the screen for a while */
  private async cover(button?: string) {
    const before = lookAt(this.node!);
    uiManager.open(UIID.UICommonRuleExplain, { title: '规则', desc: '如此' });
    await stand();
    const now = await see(this.id);
    this.fault('pop-up', now ? this.differences(now, before) : ['it has gone'], button);
  }
  /** chooses this and that; gives what differs from the beginning */
  private async decide(): Promise<Choices> {
    const before = choicesOf(this.node!);
    write(this.node!);
    await stand();
    for (const whim of whims(this.node!)) {
      whim();
      await stand();
      await see(this.id);
      if (!this.node) await this.open();
    }
    return new Map(
      [...choicesOf(this.node!)].filter(([path, value]) => isDecided(value) && before.get(path) !== value),
    );
  }
  private async deeds() {
    return (await this.open()) ? deeds(this.node!, this.tried) : [];
  }
  /** tries these buttons; gives those that did something */
  private async each(paths: string[], test: (path: string) => Promise<boolean>) {
    const acting: string[] = [];
    for (const path of paths)
      if (this.node || (await this.open())) {
        write(this.node!);
        if (await test(path)) acting.push(path);
      }
    return acting;
  }
  /** Taps a button, and confirms what it asks. Gives what has been done by it on the server, whose answers pass the filter. */
  private async tap(
    path: string,
    filter: (frame: Uint8Array, deeds: MessageClass<AbstractData>[]) => Uint8Array | undefined,
  ) {
    const done: MessageClass<AbstractData>[] = [],
      button = controls(this.node!, Button).find(([other]) => other === path)?.[1],
      { send } = NetMgr;
    NetMgr.send = (main, sub, ...rest) => {
      const Request = classOf(`${main}_${sub}`)!;
      if (Request.answer && !Request.asks(messageOf(Request))) done.push(Request);
      return send.call(NetMgr, main, sub, ...rest);
    };
    me.hears(frame => filter(frame, done));
    if (button && tap(button.node)) {
      await stand();
      const top = uiManager.getTopUI();
      if (!done.length && top?.showType === UIShowTypes.UIAddition && top.UIid !== this.id)
        await this.confirm(top.node);
    }
    NetMgr.send = send;
    me.hears(frame => frame);
    return done.map(({ name }) => name).join(', ');
  }
  private async confirm(question: Node) {
    const yes = controls(question, Button).find(([, { node }]) => YES.test(node.name));
    if (yes && tap(yes[1].node)) await stand();
  }
  /** A tap that did nothing on the server has turned a page, which has to stay, or led elsewhere. The next one finds the
   *  screen as it was. */
  private async turnBack(before: Look, path: string) {
    const now = await see(this.id);
    if (now && !this.differences(now, before).length) return;
    if (now) await this.cover(path.split('/').pop());
    await this.open();
  }

  /** the server does it, and the line breaks before its answer comes */
  private async lose(path: string) {
    const before = lookAt(this.node!),
      done = await this.tap(path, () => undefined);
    if (done) {
      await reconnect();
      await this.judge('answer', undefined, `${path.split('/').pop()}: ${done}`);
    } else await this.turnBack(before, path);
    return !!done;
  }
  /** somebody else has done it meanwhile */
  private async refuse(path: string) {
    let isRefused = false;
    const before = lookAt(this.node!),
      done = await this.tap(path, (frame, [deed]) => {
        // what the screen asks afterwards may have an answer of the same kind
        if (isRefused || deed?.answer!.id !== `${frame[19]}_${frame[20]}`) return frame;
        isRefused = true;
        return refusalOf(frame);
      });
    if (done) await this.judge('refusal', undefined, `${path.split('/').pop()}: ${done}`);
    else await this.turnBack(before, path);
    return !!done;
  }
  /** the player has turned to something else when the answer comes */
  private async turn(path: string, turn: Turn) {
    const arrive = me.waits(),
      done = await this.tap(path, frame => frame);
    await see(this.id);
    const turned = done && this.node ? turn(this.node) : undefined;
    await stand();
    arrive();
    await stand();
    if (turned) await this.judge('turning', turned, `${path.split('/').pop()}: ${done}`, turn);
    await this.open();
    return !!done;
  }
  /** He has left when the answer comes: the red dots that it puts out are out when he looks again. */
  private async leave(path: string) {
    const arrive = me.waits(),
      done = await this.tap(path, frame => frame);
    if (done) {
      uiManager.closeAll();
      arrive();
      await stand();
      uiManager.closeAll();
      const lit = litDots();
      await this.open();
      const now = litDots();
      this.fault(
        'leaving',
        lit.filter(name => !now.includes(name)).map(name => `${name}: stays lit`),
        `${path.split('/').pop()}: ${done}`,
      );
    } else arrive();
    return !!done;
  }
}
/** the head says to which request it belongs */
function refusalOf(answer: Uint8Array) {
  const refusal = reply(ErrorProtocolErrorPro, { cause: '已被他人抢先' }).slice();
  refusal.set(answer.subarray(4, 12), 4);
  return refusal;
}

/** on each of its tabs, also on those that only another tab shows */
async function faultsIn(screen: Screen, known: Set<string>): Promise<Fault[]> {
  const faults = screen.faults;
  await screen.play();
  for (const [group, chosen, count] of screen.turners) {
    if (known.has(group)) continue;
    known.add(group);
    for (let place = 0; place < count; place++)
      if (place !== chosen) faults.push(...(await faultsIn(screen.on(group, place), known)));
  }
  return faults;
}
export const faultsOf = (id: UIID) => faultsIn(new Screen(id), new Set());
