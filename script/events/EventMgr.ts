import { Emitter, type Owner } from '@engine/emitter';
import type { GameEventValues } from './EventConst';

type ValueOf<Name> = Name extends keyof GameEventValues ? GameEventValues[Name] : any;

/** Hears the event's name first, then its value. */
export type EventHandler<Value = any> = (name: string, value: Value) => void;

/** The one channel by which the parts of the game tell each other that something happened. */
export class EventManager {
  private static instance?: EventManager;
  private handlers = new Emitter();

  static getInstance() {
    return (this.instance ??= new EventManager());
  }
  static destroy() {
    this.instance = undefined;
  }

  addEventListener<Name extends string>(name: Name, handler: EventHandler<ValueOf<Name>>, owner?: Owner) {
    if (!name) return void console.warn('eventName is empty');
    if (handler) this.handlers.on(name, handler, owner);
    else console.log('addEventListener callBack is nil');
    return Boolean(handler);
  }
  /** hears the event one time */
  once(name: string, handler: EventHandler, owner?: Owner) {
    this.handlers.once(name, handler, owner);
  }
  removeEventListener(name: string, handler: EventHandler, owner?: Owner) {
    this.handlers.off(name, handler, owner);
  }
  removeEventListenerByTarget(owner: Owner) {
    this.handlers.offAll(other => other === owner);
  }
  raiseEvent<Name extends string>(name: Name, value?: ValueOf<Name>) {
    this.handlers.emit(name, name, value);
  }
}

export const EventMgr = EventManager.getInstance();
