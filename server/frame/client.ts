import { AccountRoleActorLoginPro, AccountRoleActorRepeatPro } from '@script/proto/account';
import { AbstractData } from '@script/proto/Base/AbstractData';
import { numbered } from '@script/proto/Base/packet';
import { readRequest } from '@script/proto/Base/serverEnd';
import { ErrorProtocolErrorPro } from '@script/proto/error';
import { type Answer, type Frame, Refusal, handlerOf, reply } from './answer';
import { Unkept, aside, attempt, part } from './document';
import { keepTime, save, setbacks, world } from './game';
import { Told } from './mirror';
import { Player, profile } from './player';
import { asOf, midnight, now, today } from './time';

export interface Line {
  send(frame: Frame): void;
  close(reason: string): void;
}
/** in seconds: a game that asks for nothing tells as often that it is still there */
const BEAT = 15;
type Work = (player: Player) => void;
const noteTime: Work = player => void (profile(player).seen = now()),
  unanswered = new Set<string>(),
  arrivals = [noteTime],
  evenings: ((next: number) => void)[] = [],
  nights: (() => void)[] = [],
  mornings: Work[] = [],
  departures = [noteTime],
  beats: Work[] = [];
/** when a player enters the game, before his record is made, and when his connection has ended */
export const onEnter = (work: Work) => void arrivals.push(work),
  onLeave = (work: Work) => void departures.push(work),
  /** after a midnight, before anybody does anything: for what it has ended, whoever had a part in it */
  atMidnight = (work: () => void) => void nights.push(work),
  /** Ahead of that, at the last moment of the last day on which anybody was here, as everything was then. `next` is the
   *  day that has begun since. */
  atDayEnd = (work: (next: number) => void) => void evenings.push(work),
  /** once on each day on which he is here: when he enters, or after midnight ahead of whatever he does next */
  onDay = (work: Work) => void mornings.push(work),
  /** every quarter of a minute while he is here, ahead of what he asks for then */
  onBeat = (work: Work) => void beats.push(work);

const calendar = part('calendar', () => ({ day: 0 }));
function endDay() {
  const { day } = calendar(world),
    next = today();
  if (day === next) return;
  aside(() => {
    if (day && day < next)
      asOf(midnight(day + 1) - 1, () => {
        for (const work of evenings) aside(() => work(next));
      });
    calendar(world).day = next;
    for (const work of nights) aside(work);
  });
}

/** Somebody who is connected: from the account login on with an account, from the role login on with a role. */
export class Client {
  account = '';
  player?: Player;
  private told = new Told();
  private nextBeat = 0;
  private setbacks = 0;

  constructor(private readonly line: Line) {}

  send(frame: Frame) {
    this.line.send(frame);
  }
  /** Whatever he still sends concerns nobody. */
  close(reason: string) {
    this.leave();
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
    keepTime();
    endDay();
    this.beginDay();
    this.beat();
    this.answer(request);
  }
  /** Who is here when a day begins, or when the clock is put back, enters anew: he is told all that a login tells. */
  private beginDay() {
    const { player } = this;
    if (!player || (profile(player).day === today() && this.setbacks === setbacks)) return;
    this.answer(Object.assign(new AccountRoleActorLoginPro(), { playerId: player.id }));
    if (!this.player) this.close('not entered');
  }

  private answer(request: AbstractData) {
    const { id, name } = request.constructor as typeof AbstractData,
      handler = handlerOf(id);
    if (!handler) {
      if (!unanswered.has(id)) console.warn(`nobody answers ${name}`);
      unanswered.add(id);
      return;
    }
    const { told } = this;
    try {
      this.sendAll(
        this.perform(() => handler(this, request)),
        request,
      );
      // who enters is told everything after the reply
      if (told !== this.told) this.inform();
    } catch (error) {
      if (!(error instanceof Refusal)) console.error(`${name} failed:`, error);
      const cause = error instanceof Refusal ? error.message : '服务器开小差了，请稍后再试';
      this.sendAll(reply(ErrorProtocolErrorPro, { cause }), request);
      if (told !== this.told) this.leave();
    }
  }
  /** Does something whole or not at all, and tells everybody what it has changed. */
  private perform<Result>(work: () => Result) {
    const { told } = this,
      { result, changes, later } = attempt(work);
    // the time alone may have brought him news
    if (told === this.told) this.inform();
    for (const document of changes.keys())
      if (document instanceof Player && document !== this.player) document.client?.inform();
    for (const follow of later) follow();
    return result;
  }
  /** what nobody has asked for: without it the rest goes on */
  private performAside(works: Work[], player: Player) {
    try {
      this.perform(() => {
        for (const work of works) aside(() => work(player));
      });
    } catch (error) {
      if (!(error instanceof Unkept)) throw error;
    }
  }
  /** An answer bears the number of its request, by which the game knows who has asked. */
  private sendAll(answer: Answer, { serialNum } = new AbstractData()) {
    for (const frame of [answer ?? []].flat()) this.send(serialNum ? numbered(frame, serialNum) : frame);
  }
  /** From now on the player plays here, and nowhere else. What he missed is told him after the present reply. */
  enter(player: Player) {
    const elsewhere = player.client;
    if (elsewhere && elsewhere !== this) {
      elsewhere.send(reply(AccountRoleActorRepeatPro, { message: '您的账号已在别处登录' }));
      elsewhere.close('elsewhere');
    }
    player.client = this;
    this.player = player;
    this.told = new Told();
    this.nextBeat = 0;
    this.setbacks = setbacks;
    if (elsewhere !== this) for (const work of arrivals) aside(() => work(player));
    if (profile(player).day === today()) return;
    profile(player).day = today();
    for (const work of mornings) aside(() => work(player));
  }
  private beat() {
    if (!this.player || now() < this.nextBeat) return;
    this.nextBeat = now() + BEAT;
    this.performAside(beats, this.player);
  }
  /** the connection has ended */
  leave() {
    const { player } = this;
    if (!player) return;
    endDay();
    this.player = player.client = undefined;
    this.performAside(departures, player);
    save(player);
  }

  /** tells the game what has changed since it was last told */
  inform() {
    if (this.player) this.sendAll(this.told.news(this.player));
  }
}
