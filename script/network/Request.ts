import { clock, type Owner } from '@engine';
import { EventMgr } from '../events/EventMgr';
import type { AbstractData } from '../proto/Base/AbstractData';
import { ErrorProtocolErrorPro } from '../proto/error';

/** What the server has yet to answer, in the order in which it does so. */
let underWay: Request[] = [],
  count = 0;
/** questions whose answer was lost with the connection */
const open: Request[] = [];
/** a tap has done something whose answer was lost with the connection */
let isUnsure = false;

/** Something that the server was asked for. It hears its own answer, and no other. */
export class Request<Answer extends AbstractData = AbstractData> {
  /** is told of each that a tap did */
  static onDeed: ((request: Request) => void) | null = null;
  /** the last of each kind */
  static readonly deeds = new Map<string, Request>();
  readonly sentAt = clock.now();
  isOver = false;
  /** the middle of the button that was tapped for it */
  place?: [number, number];
  /** under which its handlers wait on the event bus, where they leave with their owner */
  private readonly name = `request ${++count}` as const;

  constructor(
    /** the id of the message */
    readonly kind: string,
    /** that, and all that it says */
    readonly words: string,
    /** the id of the message that answers it, if anything does */
    private readonly answer?: string,
    /** of a question: asks the same anew */
    public repeat?: () => Request | undefined,
  ) {
    if (answer) underWay.push(this as Request);
  }

  /** Called once, after the models have heard the answer; never if the server refuses, or if the owner has left. */
  answered(handler: (answer: Answer) => void, owner?: Owner) {
    return this.hear(answer => answer && handler.call(owner, answer), owner);
  }
  /** Called in its place, when the server has refused, with the cause that the player has read, or the connection was lost. */
  failed(handler: (cause?: string) => void, owner?: Owner) {
    return this.hear((answer, cause) => answer || handler.call(owner, cause), owner);
  }
  private hear(handler: (answer?: Answer, cause?: string) => void, owner?: Owner) {
    EventMgr.once(
      this.name,
      (_, answer) =>
        answer instanceof ErrorProtocolErrorPro
          ? handler(undefined, answer.cause)
          : handler(answer as Answer | undefined),
      owner,
    );
    return this;
  }
  /** calls who waits for it: with nothing, the connection was lost */
  end(answer?: AbstractData) {
    EventMgr.raiseEvent(this.name, answer);
  }

  static find = (words: string) => underWay.find(request => request.words === words);
  /** Takes out the request that a message answers. A refusal doesn't say what it refuses: that is the oldest. */
  static take(message: AbstractData) {
    const id = `${message.type}_${message.subType}`,
      request = underWay.find(({ answer }) => answer === id || message instanceof ErrorProtocolErrorPro);
    if (!request) return;
    request.isOver = true;
    underWay = underWay.filter(other => other !== request);
    return request;
  }
  /** Nothing is answered any more: the connection has ended. Questions stay open until it is back. */
  static endAll() {
    const lost = underWay;
    underWay = [];
    isUnsure ||= [...Request.deeds.values()].some(({ isOver }) => !isOver);
    Request.deeds.clear();
    for (const request of lost) request.isOver = true;
    for (const request of lost)
      if (request.repeat) open.push(request);
      else request.end();
  }
  /** The player has entered anew: whoever has asked something still hears the answer. Tells whether he has also done
   *  something meanwhile of which nobody knows here whether it has reached the server. */
  static askAgain() {
    const wasUnsure = isUnsure;
    isUnsure = false;
    for (const question of open.splice(0)) {
      const request = question.repeat!();
      if (request) EventMgr.once(request.name, (_, answer) => question.end(answer));
    }
    return wasUnsure;
  }
}
