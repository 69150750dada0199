import type { AbstractData } from './AbstractData';
import { ProtocolPro } from './ProtocolPro';

type MessageClass = typeof AbstractData;

const ids: Record<string, number> = ProtocolPro,
  classes = new Map<string, MessageClass>();

/**
 * Each service hands over its own module, so that a page knows the messages that its features use, and no others.
 * `<Service><Name>Pro` travels under the number that the table of ids calls `<SERVICE>_<Name>`, and is answered by
 * `<Service><Name>OkPro`.
 */
export function register(service: string, messages: Record<string, MessageClass>) {
  for (const [name, Class] of Object.entries(messages)) {
    const main = Class.main ?? ids[`MAIN_${service}`]!,
      sub = ids[`${service}_${name.slice(service.length, -'Pro'.length)}`];
    // whoever wants to use one without a number is told so
    if (sub === undefined) continue;
    Object.defineProperty(Class, 'id', { value: `${main}_${sub}` });
    Class.answer = messages[name.replace(/Pro$/, 'OkPro')];
    Object.assign(Class.prototype, { type: main, subType: sub, ClsName: name });
    classes.set(Class.id, Class);
  }
}

export const classOf = (id: string) => classes.get(id);

/** The one instance of each message: every packet of its id is written from it or read into it. */
export const ProtocolMap = {
  /** those that have been asked for, by their ids */
  s_ProMap: new Map<string, AbstractData>(),

  /** From now on each message is a new instance. */
  Init() {
    this.s_ProMap.clear();
  },
  GetProClass(main: number, sub: number) {
    return this.GetProClassToID(`${main}_${sub}`);
  },
  GetProClassToID(id: string) {
    const known = this.s_ProMap.get(id),
      Class = classes.get(id);
    if (known || !Class) return known;
    const message = new Class();
    this.s_ProMap.set(id, message);
    return message;
  },
  /** also one that the game does without: all of them come when the first is asked for */
  async find(id: string) {
    if (!classes.has(id)) await import('../unused/all');
    return this.GetProClassToID(id);
  },
};
