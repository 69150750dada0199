import { Button, clock, Finger, HALT, Label, type Node, RichText, timers, type Touch } from '@engine';
import { Request } from '../network/Request';
import { AbstractData } from '../proto/Base/AbstractData';

/** milliseconds, and design pixels, within which two taps are meant as one */
const PAUSE = 250,
  /** the same after a deed, which nobody wants to do twice by mistake */
  LONG_PAUSE = 400,
  NEAR = 40,
  /** who goes on tapping in one place at this pace doesn't read what has come there */
  READING = 800,
  /** for so long nobody has seen what has come unasked, and he who goes on tapping not for so long */
  SURPRISE = 500,
  GLANCE = 1000;

/** milliseconds from then on; the device's clock may have been put back meanwhile */
const since = (moment: number) => Math.abs(clock.now() - moment);
/** when screens have shown something that nobody had asked for */
const came = new WeakMap<Node, number>();
interface Deed {
  button: Button | null;
  words: string;
}
/** what the finger has begun in its place */
let begun: Deed[] = [],
  /** it goes on there, too quickly to have read what has come meanwhile */
  goesOn = false,
  /** what it touches has just come */
  isSurprised = false;

/**
 * What a tap does is done once, and the player could see what it was.
 *
 * - The second half of a tap, and what comes while the server has not answered yet, does nothing; only steps, such as the
 *   levels of a disciple, are done as often as they were tapped, one after the other.
 * - Who goes on tapping in one place does only what he has done there before, until the finger has rested: `ifMeant`. Ways,
 *   tabs and what is harmless answer at once.
 * - What has come by itself isn't closed by a tap that was meant for what lay there before: `ifRead`. Nor does a button lead
 *   away that did something else just now: `ifSteady`.
 */
export function guardTaps(canvas: Node, owner?: object) {
  Button.hears = hears;
  Request.ifMeant = ifMeant;
  let last = {
    screen: canvas as Node | undefined,
    target: canvas,
    x: 0,
    y: 0,
    time: -Infinity,
    latest: Request.latest,
  };
  canvas.on(
    'capture-down',
    (touch: Touch) => {
      const { x, y, target } = touch,
        { latest } = Request,
        screen = canvas.children.find(child => target.within(child)),
        pause = since(last.time),
        isNear = Math.hypot(x - last.x, y - last.y) < NEAR,
        /** it would close a window unseen, leave two pages at once, tap what lay beneath */
        isElsewhere = pause < PAUSE && !(screen === last.screen && last.target.shown),
        /** or do what is offered next */
        isAgain = pause < LONG_PAUSE && latest !== last.latest && !!latest?.button && !latest.kind.isStep;
      if (isNear && (isElsewhere || isAgain)) touch.stop();
      last = { screen, target, x, y, time: clock.now(), latest };
      isSurprised = since(came.get(screen!) ?? 0) < SURPRISE;
      goesOn = isNear && pause < READING;
      if (!isNear) begun = [];
    },
    owner,
  );
}
/** for tests: each tap is meant again */
export const rest = () => void (goesOn = isSurprised = false);

/** Ends a tap that would do something which the player has not seen. */
function ifMeant(kind: Request['kind'], words: string) {
  if (!Finger.tap || kind.isHarmless) return;
  const button = Button.acting,
    // the price of a step rises
    deed = { button, words: kind.isStep ? kind.id : [...captions(button?.node), words].join() };
  if (begun.some(({ button, words }) => button === deed.button && words === deed.words)) return;
  if (goesOn || isSurprised) throw HALT;
  begun.push(deed);
}
/** For what a tap begins, and the server hears of only after a blow, a storm or a wait: it is meant now, as any other deed, or
 *  the tap ends here. */
export const decide = (deed: string) => ifMeant(AbstractData, deed);
function* captions(node?: Node): Generator<string> {
  if (!node?.active) return;
  for (const part of node.components) if (part instanceof Label || part instanceof RichText) yield part.text;
  for (const kid of node.children) yield* captions(kid);
}
/** A screen shows what the player has not asked for, or what he has waited for: he is to see it before a tap closes it, or does
 *  again what has led to it. */
export function announce(screen: Node) {
  came.set(screen, clock.now());
  begun = [];
}
/** what lay over it has gone: it is to be seen again */
export const uncover = (screen: Node) => void (came.has(screen) && came.set(screen, clock.now()));
/** Ends a tap that would close what the player has not seen. */
export function ifRead(screen: Node) {
  const isNew = since(came.get(screen) ?? 0) < GLANCE;
  if (Finger.tap && (isSurprised || (goesOn && isNew))) throw HALT;
}

/** the button that the finger has pressed, and what it said there; its numbers may change */
let pressed: Button | undefined,
  said = '',
  /** it says something else by now, such as 前往 in place of 领奖 */
  hasTurned = false;
const NUMBERS = /[\d.,:/万亿]+/g;
function read(button: Button) {
  const says = [...captions(button.node)].join().replace(NUMBERS, '');
  hasTurned = goesOn && button === pressed && says !== said;
  if (!hasTurned) [pressed, said] = [button, says];
}
/** Ends a tap that would lead the player away, though its button did something else just now. */
export function ifSteady() {
  if (Finger.tap && hasTurned) throw HALT;
}

/** steps that were tapped while the one before them was under way */
const waiting = new WeakMap<Request, Touch[]>();

/** whether a button hears a tap: not while the server has yet to answer what the last one did */
export function hears(button: Button, touch: Touch) {
  const deed = Request.deedOf(button);
  read(button);
  if (deed?.kind.isStep) wait(deed, button, [touch]);
  return !deed;
}
function wait(deed: Request, button: Button, touches: Touch[]) {
  const before = waiting.get(deed);
  if (before) return void before.push(...touches);
  waiting.set(deed, touches);
  deed.answered(() => timers.once(() => goOn(button, touches)));
}
/** in the next frame, when the answer can be seen; what lies over the button meanwhile ends it */
function goOn(button: Button, [touch, ...further]: Touch[]) {
  const { node } = button,
    { x, y } = touch!;
  if (!node.shown || !node.scene!.pick(x, y)?.within(node)) return;
  button.tap(touch!);
  const deed = Request.deedOf(button);
  if (deed && further.length) wait(deed, button, further);
}
