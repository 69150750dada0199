/*
 * Passes events from whoever raises them to the handlers registered under the same name, with the
 * value's type fixed by that name. Handlers are held in one engine bus per manager, and the game
 * shares the manager that getInstance creates on first use.
 */
import { Bus, type Owner } from '@engine/emitter';
import type { GameEventValues } from './EventConst';

type EventName = keyof GameEventValues;
/** Hears the event's name first, then its value. */
export type EventHandler<Name extends EventName> = (name: Name, value: GameEventValues[Name]) => void;
/**
 * The value may be left out only where undefined is allowed: SERVER_LIST can be raised bare,
 * UIPANEL_OPEN needs its number.
 */
type Said<Value> = undefined extends Value ? [value?: Value] : [value: Value];

/** The one channel by which the parts of the game tell each other that something happened. */
export class EventManager {
  private static instance?: EventManager;
  private handlers = new Bus();

  static getInstance() {
    return (this.instance ??= new EventManager());
  }
  static destroy() {
    this.instance = undefined;
  }

  addEventListener<Name extends EventName>(name: Name, handler: EventHandler<Name>, owner?: Owner) {
    // An empty name yields undefined and a missing handler false, so a caller can test both as
    // falsy.
    if (!name) return void console.warn('eventName is empty', name);
    if (handler) this.handlers.on(name, handler, owner);
    else console.log('addEventListener callBack is nil');
    return Boolean(handler);
  }
  /** hears the event one time */
  once<Name extends EventName>(name: Name, handler: EventHandler<Name>, owner?: Owner) {
    this.handlers.once(name, handler, owner);
  }
  removeEventListener<Name extends EventName>(name: Name, handler: EventHandler<Name>, owner?: Owner) {
    this.handlers.off(name, handler, owner);
  }
  removeEventListenerByTarget(owner: Owner) {
    // Compares by identity and whatever the event, so one call clears all that an owner has
    // registered.
    this.handlers.offAll(other => other === owner);
  }
  raiseEvent<Name extends EventName>(name: Name, ...[value]: Said<GameEventValues[Name]>) {
    // The first name picks the handlers, the second is the first argument that they receive.
    this.handlers.emit(name, name, value);
  }
}

export const EventMgr = EventManager.getInstance();
