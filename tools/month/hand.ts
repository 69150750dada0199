// What a player's hand does at the server, by the rules that hold for everybody. What his screen would show after each
// tap is told him once, when he leaves: that is most of the server's work.
import { rowsOf } from '@content/tables';
import type { AbstractData } from '@script/proto/Base/AbstractData';
import { BufferWriter } from '@script/proto/Base/BufferWriter';
import { readPacket } from '@script/proto/Base/packet';
import { classOf } from '@script/proto/Base/ProtocolMap';
import { SystemShakeHandsPro } from '@script/proto/system';
import { COINS, type Player, bag, clock, numbers, purse } from '../../server/frame';
import { type Frame, Refusal, handlerOf } from '../../server/frame/answer';
import { attempt } from '../../server/frame/document';
import { enterGame } from '../visitor';

type Fields<Of> = Partial<Omit<Of, keyof AbstractData>>;
type Class<Of> = (new () => Of) & { id: string };
const NAMES = new Map(rowsOf('ShopItemConfig').map(({ id, name }) => [id, name])),
  SHORT = /^(.+)不足/,
  reader = new BufferWriter();
export const nameOf = (id: number) => NAMES.get(id)!;

/** what a player holds of each good */
export function holdings(player: Player) {
  const held = new Map(Object.entries(purse(player)).map(([id, num]) => [+id, num]));
  for (const { id, num } of Object.values(bag(player))) held.set(id, (held.get(id) ?? 0) + num);
  return held.set(COINS, player.owns(COINS));
}

/** all take a step in turn, until nobody can take another */
export function inTurn<One>(all: One[], step: (one: One) => boolean) {
  for (let open = all; open.length;) open = open.filter(step);
}
/** by request, whether the server has ever done it */
const answers = new Map<string, boolean>();
/** What he has tried again and again, and never got: here either the game or this player is wrong. */
export const triedInVain = () => [...answers].flatMap(([request, isGranted]) => (isGranted ? [] : request));

export class Hand {
  private readonly visitor;
  readonly player;
  /** what he had after his last deed */
  private held;
  /** goods for want of which something was refused since the last look, and how many would have been enough */
  missed = new Map<string, number>();

  /** `spent` hears how much of each good he spends */
  constructor(
    account: string,
    private readonly spent = new Map<number, number>(),
  ) {
    this.visitor = enterGame(account);
    this.player = this.visitor.player;
    this.held = holdings(this.player);
  }
  /** the messages that answer, or nothing if the server refuses */
  private asks<Of extends AbstractData>(Request: Class<Of>, fields?: Fields<Of>): Frame[] | undefined {
    const request = Object.assign(new Request(), fields),
      { name } = Request;
    try {
      const { result } = attempt(() => handlerOf(Request.id)!(this.player.client!, request));
      answers.set(name, true);
      return [result ?? []].flat();
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      if (!answers.has(name)) answers.set(name, false);
      const [, good] = SHORT.exec(error.message) ?? [];
      if (good) this.lacks(good);
      return undefined;
    }
  }
  /** whether he has what the columns of a table's row ask for: otherwise his screen shows it in red, and he leaves it */
  affords(ids: string, nums: string) {
    const prices = numbers(nums),
      missing = numbers(ids)
        .map((id, place) => ({ id, num: prices[place]! - this.player.owns(id) }))
        .filter(({ num }) => num > 0);
    for (const { id, num } of missing) this.lacks(nameOf(id), num);
    return !missing.length;
  }
  private lacks(good: string, num = 1) {
    this.missed.set(good, Math.min(num, this.missed.get(good) ?? num));
  }
  /** whether the server does it */
  does<Of extends AbstractData>(Request: Class<Of>, fields?: Fields<Of>) {
    if (!this.asks(Request, fields)) return false;
    const held = holdings(this.player);
    for (const [id, num] of this.held) {
      const less = num - (held.get(id) ?? 0);
      if (less > 0) this.spent.set(id, (this.spent.get(id) ?? 0) + less);
    }
    this.held = held;
    return true;
  }
  /** does it until the server refuses, and tells how often it did */
  repeats<Of extends AbstractData>(Request: Class<Of>, fields?: Fields<Of>, most = 1000) {
    let times = 0;
    while (times < most && this.does(Request, fields)) times++;
    return times;
  }
  /** what the server answers, unless it refuses */
  hears<Of extends AbstractData, Reply extends AbstractData>(
    Request: Class<Of>,
    fields: Fields<Of>,
    Answer: new () => Reply,
  ) {
    const frames = this.asks(Request, fields) ?? [],
      messages = frames.map(frame => readPacket(reader, frame, id => new (classOf(id)!)()));
    return messages.find(message => message instanceof Answer) as Reply | undefined;
  }
  /** time goes by while he is here */
  stay(seconds: number) {
    clock.pass(seconds);
    this.visitor.send(SystemShakeHandsPro);
  }
  leave() {
    this.player.client!.inform();
    this.visitor.leave();
  }
}
