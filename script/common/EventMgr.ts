import type { GameEventValues } from '../misc/EventConst';

type ValueOf<Name> = Name extends keyof GameEventValues ? GameEventValues[Name] : any;

/** Hears the event's name first, then its value. */
export type EventHandler<Value = any> = (name: string, value: Value) => void;

interface Listener {
  handler: EventHandler;
  owner: object | undefined;
  removed?: boolean;
}

/**
 * The one channel by which the parts of the game tell each other that something happened.
 * Raising calls every handler at once, in the order in which they were added.
 */
export class EventManager {
  private static instance?: EventManager;

  static getInstance() {
    return (this.instance ??= new EventManager());
  }

  static destroy() {
    this.instance = undefined;
  }

  /** Lists are replaced, never changed: a raise under way keeps the handlers that it began with. */
  private listeners = new Map<string, Listener[]>();

  addEventListener<Name extends string>(name: Name, handler: EventHandler<ValueOf<Name>>, owner?: object) {
    if (!name) return void console.warn('eventName is empty' + name);
    if (!handler) {
      console.log('addEventListener callBack is nil');
      return false;
    }
    const known = this.listeners.get(name) ?? [];
    if (!known.some(listener => listener.handler === handler && listener.owner === owner))
      this.listeners.set(name, [...known, { handler, owner }]);
    return true;
  }

  removeEventListener(name: string, handler: EventHandler, owner?: object) {
    this.removeFrom(name, listener => listener.handler === handler && listener.owner === owner);
  }

  removeEventListenerByTarget(owner: object) {
    for (const name of this.listeners.keys()) this.removeFrom(name, listener => listener.owner === owner);
  }

  /** A handler that fails is reported and does not keep the others from hearing. */
  raiseEvent<Name extends string>(name: Name, value?: ValueOf<Name>) {
    for (const listener of this.listeners.get(name) ?? []) {
      if (listener.removed) continue;
      try {
        listener.handler.call(listener.owner, name, value);
      } catch (error) {
        console.error(`a handler of ${name} failed`, error);
      }
    }
  }

  private removeFrom(name: string, unwanted: (listener: Listener) => boolean) {
    const known = this.listeners.get(name);
    if (!known?.some(unwanted)) return;
    for (const listener of known) if (unwanted(listener)) listener.removed = true;
    const left = known.filter(listener => !listener.removed);
    if (left.length) this.listeners.set(name, left);
    else this.listeners.delete(name);
  }
}

export const EventMgr = EventManager.getInstance();
