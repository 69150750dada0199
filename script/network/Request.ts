import { Button, clock, type Owner } from '@engine';
import { EventMgr } from '../events/EventMgr';
import type { AbstractData } from '../proto/Base/AbstractData';
import { ErrorProtocolErrorPro } from '../proto/error';

/** milliseconds after which a server that answers others has passed a request over, and for which a page waits until it is
 *  seen */
const PATIENCE = 8000,
  MOMENT = 800;

/** What the server has yet to answer, in the order in which it was asked. */
let underWay: Request[] = [],
  count = 0,
  /** the server tells which request its answers belong to */
  isNumbered = false;
/** questions whose answer was lost with the connection */
const open: Request[] = [];
/** the player has done something whose answer was lost with the connection */
let isUnsure = false;

/** Something that the server was asked for. It hears its own answer, and no other. */
export class Request<Answer extends AbstractData = AbstractData> {
  /** is told of each deed */
  static onDeed: ((request: Request) => void) | null = null;
  /** is told when a deed was refused, and be it a line in the chat */
  static onRefused: (() => void) | null = null;
  /** the latest deed */
  static latest?: Request;
  readonly sentAt = clock.now();
  /** nobody waits for it */
  isOver: boolean;
  /** the server has answered what was asked after it */
  private isPassed = false;
  /** the button whose tap has led to it */
  readonly button = Button.acting;
  /** under which its handlers wait on the event bus, where they leave with their owner */
  private readonly name = `request ${++count}` as const;

  constructor(
    readonly kind: Pick<typeof AbstractData, 'id' | 'answer' | 'isStep' | 'isNote'>,
    /** the message's id, and all that it says */
    readonly words: string,
    /** the number under which it went out */
    private readonly serialNum: number,
    /** of a question: asks the same anew */
    private readonly repeat?: () => Request | undefined,
  ) {
    this.isOver = !kind.answer;
    if (!this.isOver) underWay.push(this as Request);
    if (repeat) return;
    Request.latest = this as Request;
    Request.onDeed?.(this as Request);
  }
  /** Its answer may still come, however long the line stands still: it is given up when the line is dead, or when the server
   *  has long answered what came after it. */
  get isAwaited() {
    return !this.isOver && !(this.isPassed && Math.abs(clock.now() - this.sentAt) > PATIENCE);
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

  /** For a page that is about to open: tells whether what is asked from now on is answered. It waits for a moment, not longer. */
  static fromNow() {
    const before = [...underWay];
    // a panel that comes a little later asks for itself
    return () => underWay.every(request => before.includes(request) || clock.now() - request.sentAt > MOMENT);
  }
  /** the one that says the same, and has no answer yet */
  static find = (words: string) => underWay.find(request => request.words === words && request.isAwaited);
  /** what a tap on that button did, as long as it has no answer */
  static deedOf = (button: Button) =>
    underWay.find(request => request.button === button && !request.repeat && request.isAwaited);
  /** Takes out the request that a message answers, also if it refuses. Where the server doesn't number its answers, that is
   *  the oldest one that it fits. */
  static take({ type, subType, serialNum }: AbstractData) {
    const id = `${type}_${subType}`,
      isRefusal = id === ErrorProtocolErrorPro.id,
      fits = ({ kind }: Request) => isRefusal || kind.answer!.id === id,
      numbered = underWay.find(request => serialNum && request.serialNum === serialNum && fits(request));
    isNumbered ||= !!numbered;
    // Without a number it is a push then, and a refusal that fits none is of what nobody waits for, such as a line in the chat.
    // An answer under another number comes from a server that counts its own.
    const isUnasked = isNumbered && (!serialNum || isRefusal),
      request = numbered ?? (isUnasked ? undefined : underWay.find(fits));
    if (isRefusal && !request?.repeat) Request.onRefused?.();
    if (!request) return;
    request.isOver = true;
    for (const earlier of underWay.slice(0, underWay.indexOf(request))) earlier.isPassed = true;
    underWay = underWay.filter(other => other !== request);
    return request;
  }
  /** Nothing is answered any more: the connection has ended. Questions stay open until it is back. */
  static endAll() {
    const lost = underWay;
    underWay = [];
    isNumbered = false;
    isUnsure ||= lost.some(({ kind, repeat }) => !repeat && !kind.isNote);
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
