// What may happen while a screen is open. Afterwards it has to tell what it would tell if it were opened afresh.
import { Button, clock, type Node } from '@engine';
import { TabGroup } from '@kit';
import { UIID } from '@script/names/UIID';
import { NetMgr } from '@script/network/NetMgr';
import { type MessageClass, messageOf } from '@script/network/talk';
import type { AbstractData } from '@script/proto/Base/AbstractData';
import { classOf } from '@script/proto/Base/ProtocolMap';
import { ErrorProtocolErrorPro } from '@script/proto/error';
import { uiManager } from '@script/screens/UIManager';
import { UIShowTypes } from '@script/screens/UIView';
import { reply } from '../../server/frame';
import { argsOf } from './args';
import { type Choices, choicesOf, choose, controls, deeds, tap, whims, write } from './choices';
import { changed, type Look, lookAt } from './look';
import { close, evening, me, open, reconnect, restless, restore, see, sleep, stand, thrown } from './stage';

/** what may happen to an open screen */
export type Event = 'opening' | 'pop-up' | 'line' | 'answer' | 'refusal' | 'midnight';
export interface Fault {
  after: Event;
  /** its tab, and the button that was tapped */
  where: string;
  what: string[];
}
/** milliseconds after which nobody takes two taps for one */
const PAUSE = 3000;
/** confirms what a pop-up asks */
const YES = /^(ok|confirm|sure|buy|use|btnOk|btnConfirm)/;

class Screen {
  readonly faults: Fault[] = [];
  private restless = new Set<string>();
  constructor(
    private readonly id: UIID,
    /** its tab, by the path of the group */
    private readonly tab: Choices = new Map(),
  ) {}

  private get node() {
    return uiManager.getUI(this.id)?.node;
  }
  /** opens it afresh, and chooses what the player has chosen */
  private async open(choices = this.tab) {
    if (uiManager.isOpenUI(this.id)) await close(this.id);
    await open(this.id, await argsOf(this.id));
    for (const [path, value] of choices)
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
  private async judge(after: Event, made: Choices = new Map(), button?: string) {
    // what is asked twice within a second goes out once
    clock.set(clock.now() + PAUSE);
    await stand();
    const now = await see(this.id),
      what = thrown.splice(0);
    if (now) {
      const choices = choicesOf(this.node!);
      for (const [path, value] of made)
        if (choices.has(path) && choices.get(path) !== value)
          what.push(`${path}: the player chose ${value}, and it says ${choices.get(path)}`);
      const right = await this.open(choices);
      if (!right) what.push('it stands there, and would not open');
      else
        for (const path of changed(now, right))
          if (!this.restless.has(path))
            what.push(`${path}: ${now.get(path) ?? '–'}, in place of ${right.get(path) ?? '–'}`);
    }
    this.fault(after, what, button);
  }

  async play() {
    try {
      await this.live();
    } catch (error) {
      this.fault('opening', [String((error as Error).stack)]);
    }
  }
  private async live() {
    await restore();
    if (!(await this.open())) return this.fault('opening', ['it does not open', ...thrown.splice(0)]);
    this.fault('opening', thrown.splice(0));
    this.restless = await restless();

    const made = await this.decide();
    uiManager.open(UIID.UICommonRuleExplain, { title: '规则', desc: '如此' });
    await stand();
    await this.judge('pop-up', made);
    await reconnect();
    await this.judge('line', made);

    if (await this.each(path => this.lose(path))) await restore();
    if (await this.each(path => this.refuse(path))) await restore();

    await evening();
    if (!(await this.open())) return;
    const last = await this.decide();
    await sleep();
    await this.judge('midnight', last);
  }
  /** chooses this and that; gives what differs from the beginning */
  private async decide(): Promise<Choices> {
    const before = choicesOf(this.node!);
    write(this.node!);
    for (const whim of whims(this.node!)) {
      whim();
      await stand();
      await see(this.id);
      if (!this.node) await this.open();
    }
    return new Map([...choicesOf(this.node!)].filter(([path, value]) => before.get(path) !== value));
  }
  /** tries its buttons; tells whether any did something */
  private async each(test: (path: string) => Promise<boolean>) {
    let isAny = false;
    if (!(await this.open())) return isAny;
    for (const path of deeds(this.node!))
      if (this.node || (await this.open())) {
        write(this.node!);
        isAny = (await test(path)) || isAny;
      }
    return isAny;
  }
  /** the same screen on each of its other tabs */
  tabs() {
    if (!this.node) return [];
    return controls(this.node, TabGroup).flatMap(
      ([
        path,
        {
          node,
          value,
          constructor: { name: kind },
        },
      ]) =>
        node.children.flatMap((_, place) =>
          place === value ? [] : [new Screen(this.id, new Map([[`${path} ${kind}`, place]]))],
        ),
    );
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
    clock.set(clock.now() + PAUSE);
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
  /** a tap that did nothing on the server has turned a page, or led elsewhere: the next one finds the screen as it was */
  private async turnBack(before: Look) {
    const now = await see(this.id);
    if (!now || changed(before, now).length) await this.open();
  }

  /** the server does it, and the line breaks before its answer comes */
  private async lose(path: string) {
    const before = lookAt(this.node!),
      done = await this.tap(path, () => undefined);
    if (done) {
      await reconnect();
      await this.judge('answer', undefined, `${path.split('/').pop()}: ${done}`);
    } else await this.turnBack(before);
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
    else await this.turnBack(before);
    return !!done;
  }
}
/** the head says to which request it belongs */
function refusalOf(answer: Uint8Array) {
  const refusal = reply(ErrorProtocolErrorPro, { cause: '已被他人抢先' }).slice();
  refusal.set(answer.subarray(4, 12), 4);
  return refusal;
}

export async function faultsOf(id: UIID) {
  const screen = new Screen(id),
    faults = screen.faults;
  await screen.play();
  for (const tab of screen.tabs()) {
    await tab.play();
    faults.push(...tab.faults);
  }
  return faults;
}
