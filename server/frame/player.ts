import { CCYID } from '@script/names/enums/goods';
import type { AbstractData } from '@script/proto/Base/AbstractData';
import { reply } from './answer';
import type { Client } from './client';
import { Document, afterwards, part } from './document';
import { type Figure, count, figureOf } from './figures';
import { type Column, add, amountsOf, owned, take } from './goods';
import { now } from './time';

/** Who the player is. */
export const profile = part('profile', () => ({
  name: '',
  sect: '',
  /** 1 a man, 2 a woman */
  figure: 1,
  level: 1,
  vip: 0,
  created: now(),
  /** when he was last here */
  seen: now(),
  /** the last day that began for him */
  day: 0,
}));

/** A role on this server, whether its player is here or not. */
export class Player extends Document {
  /** where he plays now */
  client?: Client;

  constructor(
    readonly id: number,
    readonly account: string,
    parts = {},
  ) {
    super(parts);
  }
  get name() {
    return profile(this).name;
  }
  get level() {
    return profile(this).level;
  }

  owns(id: number) {
    return owned(this, id);
  }
  /** Takes goods, such as the two columns of a table's row, or refuses the request when there are too few. */
  pay(ids: Column, nums: Column, times = 1) {
    for (const [id, num] of amountsOf(ids, nums, times)) {
      take(this, id, num);
      if (id === CCYID.JADE) this.did('spend', num);
    }
  }
  /** Gives goods, and says so in the fields by which a reply shows rewards: `reply(Reply, { ...player.grant(id, num) })`. */
  grant(ids: Column, nums: Column, times = 1) {
    const amounts = [...amountsOf(ids, nums, times)];
    for (const [id, num] of amounts) add(this, id, num);
    return { itemId: amounts.map(([id]) => id), itemNum: amounts.map(([, num]) => `${num}`) };
  }

  /** how things stand with him: figure('power'), figure('building', 102) */
  figure(name: Figure, of?: number) {
    return figureOf(this, name, of);
  }
  /** counts a deed for tasks and activities */
  did(deed: Parameters<typeof count>[1], times = 1) {
    count(this, deed, times);
  }

  /** Others have changed something for him: he hears of it now, and not with his next request. */
  update() {
    afterwards(() => this.client?.inform());
  }
  /** Sends a message that answers no request, ahead of the present reply. Who is not here misses it. */
  push<Message extends AbstractData>(Class: new () => Message, fields?: Partial<Message>) {
    const frame = reply(Class, fields);
    afterwards(() => this.client?.send(frame));
  }
}
