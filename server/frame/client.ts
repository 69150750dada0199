import { AccountRoleActorLoginPro, AccountRoleActorRepeatPro } from '@script/proto/account';
import type { AbstractData } from '@script/proto/Base/AbstractData';
import { readRequest } from '@script/proto/Base/serverEnd';
import { ErrorProtocolErrorPro } from '@script/proto/error';
import { type Answer, type Frame, Refusal, handlerOf, reply } from './answer';
import { aside, attempt, part } from './document';
import { keep, save, world } from './game';
import { Told } from './mirror';
import { Player, profile } from './player';
import { now, today } from './time';

export interface Line {
  send(frame: Frame): void;
  close(reason: string): void;
}
/** in seconds: a game that asks for nothing tells as often that it is still there */
const BEAT = 15;
const unanswered = new Set<string>(),
  arrivals: ((player: Player) => void)[] = [],
  nights: (() => void)[] = [],
  mornings: ((player: Player) => void)[] = [],
  departures: ((player: Player) => void)[] = [],
  beats: ((player: Player) => void)[] = [];
/** when a player enters the game, before his record is made, and when his connection has ended */
export const onEnter = (work: (player: Player) => void) => void arrivals.push(work),
  onLeave = (work: (player: Player) => void) => void departures.push(work),
  /** after a midnight, before anybody does anything: for what it has ended, whoever had a part in it */
  atMidnight = (work: () => void) => void nights.push(work),
  /** once on each day on which he is here: when he enters, or after midnight ahead of whatever he does next */
  onDay = (work: (player: Player) => void) => void mornings.push(work),
  /** every quarter of a minute while he is here, ahead of what he asks for then */
  onBeat = (work: (player: Player) => void) => void beats.push(work);

const calendar = part('calendar', () => ({ day: 0 }));
function endDay() {
  if (calendar(world).day === today()) return;
  const { own } = attempt(() => {
    calendar(world).day = today();
    for (const work of nights) aside(work);
  });
  keep(own.changes);
  for (const work of own.later) work();
}

/** Somebody who is connected: from the account login on with an account, from the role login on with a role. */
export class Client {
  account = '';
  player?: Player;
  private told = new Told();
  private nextBeat = 0;

  constructor(private readonly line: Line) {}

  send(frame: Frame) {
    this.line.send(frame);
  }
  close(reason: string) {
    this.line.close(reason);
  }

  receive(frame: Uint8Array) {
    let request;
    try {
      request = readRequest(frame);
    } catch (error) {
      console.warn(`a client sent what can't be read: ${error}`);
    }
    if (!request) return this.close('unreadable');
    endDay();
    this.beginDay();
    this.beat();
    this.answer(request);
  }
  /** Who is here when a day begins enters anew: he is told all that a login tells. */
  private beginDay() {
    const { player } = this;
    if (player && profile(player).day !== today())
      this.answer(Object.assign(new AccountRoleActorLoginPro(), { playerId: player.id }));
  }

  private answer(request: AbstractData) {
    const { id, name } = request.constructor as typeof AbstractData,
      handler = handlerOf(id);
    if (!handler) {
      if (!unanswered.has(id)) console.warn(`nobody answers ${name}`);
      unanswered.add(id);
      return;
    }
    try {
      const { told } = this;
      this.sendAll(this.perform(() => handler(this, request)));
      // who enters is told everything after the reply
      if (told !== this.told) this.inform();
    } catch (error) {
      if (!(error instanceof Refusal)) console.error(`${name} failed:`, error);
      const cause = error instanceof Refusal ? error.message : '服务器开小差了，请稍后再试';
      this.send(reply(ErrorProtocolErrorPro, { cause }));
    }
  }
  /** Does something whole or not at all. What it changed is kept before anybody hears of it. */
  private perform<Result>(work: () => Result) {
    const { told } = this,
      { result, own } = attempt(work),
      { changes } = own;
    keep(changes);
    // the time alone may have brought him news
    if (told === this.told) this.inform();
    for (const document of changes.keys())
      if (document instanceof Player && document !== this.player) document.client?.inform();
    for (const work of own.later) work();
    return result;
  }
  private sendAll(answer: Answer) {
    for (const frame of [answer ?? []].flat()) this.send(frame);
  }
  /** From now on the player plays here, and nowhere else. What he missed is told him after the present reply. */
  enter(player: Player) {
    const elsewhere = player.client;
    if (elsewhere && elsewhere !== this) {
      elsewhere.send(reply(AccountRoleActorRepeatPro, { message: '您的账号已在别处登录' }));
      elsewhere.leave();
      elsewhere.close('elsewhere');
    }
    player.client = this;
    this.player = player;
    this.told = new Told();
    if (elsewhere !== this) for (const work of arrivals) aside(() => work(player));
    if (profile(player).day === today()) return;
    profile(player).day = today();
    for (const work of mornings) aside(() => work(player));
  }
  private beat() {
    if (!this.player || now() < this.nextBeat) return;
    this.nextBeat = now() + BEAT;
    this.perform(() => {
      for (const work of beats) aside(() => work(this.player!));
    });
  }
  /** the connection has ended */
  leave() {
    const { player } = this;
    if (!player) return;
    this.player = player.client = undefined;
    this.perform(() => {
      profile(player).seen = now();
      for (const work of departures) aside(() => work(player));
    });
    save(player);
  }

  /** tells the game what has changed since it was last told */
  inform() {
    if (this.player) this.sendAll(this.told.news(this.player));
  }
}
