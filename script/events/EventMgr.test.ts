/*
 * Checks the event bus on fresh EventManager objects, so that no listener leaks in from the shared
 * one. The cases cover who is called and with what, how changes made during a raise count, and how
 * a useless registration is answered.
 */
import { expect, it, vi } from 'vitest';
import { AbstractData } from '../proto/Base/AbstractData';
import { EventManager } from './EventMgr';

class Hearer {
  heard: unknown[] = [];
  hear(name: string, value?: unknown) {
    // One call adds two entries, so a second delivery would show up as four.
    this.heard.push(name, value);
  }
}

it('calls each owner once, with the name and the value, until it leaves', () => {
  const bus = new EventManager(),
    [first, second] = [new Hearer(), new Hearer()],
    { hear } = first,
    news = new AbstractData();
  // Both owners share one function, so only the owner tells them apart. The repeated first still
  // gets true but is not called twice.
  for (const owner of [first, second, first]) expect(bus.addEventListener('21_19', hear, owner)).toBe(true);
  bus.raiseEvent('21_19', news);
  bus.removeEventListener('21_19', hear, first);
  bus.removeEventListenerByTarget(second);
  bus.raiseEvent('21_19', new AbstractData());
  expect([first.heard, second.heard]).toEqual([
    ['21_19', news],
    ['21_19', news],
  ]);
});

it('keeps to the handlers that a raise began with, less those removed meanwhile', () => {
  const bus = new EventManager(),
    heard: string[] = [];
  const later = () => heard.push('later'),
    next = () => heard.push('next');
  // Runs in the middle of a raise: later is removed before its turn, and next joins too late to be
  // heard until the second raise.
  const first = () => {
    heard.push('first');
    bus.removeEventListener('SERVER_LIST', first);
    bus.removeEventListener('SERVER_LIST', later);
    bus.addEventListener('SERVER_LIST', next);
  };
  bus.addEventListener('SERVER_LIST', first);
  bus.addEventListener('SERVER_LIST', later);
  bus.raiseEvent('SERVER_LIST');
  expect(heard).toEqual(['first']);
  bus.raiseEvent('SERVER_LIST');
  expect(heard).toEqual(['first', 'next']);
});

it('says what is wrong with a registration that cannot work', () => {
  const bus = new EventManager(),
    log = vi.spyOn(console, 'log').mockReturnValue(),
    warn = vi.spyOn(console, 'warn').mockReturnValue();
  expect(bus.addEventListener('TASK_UP', undefined!)).toBe(false);
  expect(log).toHaveBeenCalledWith('addEventListener callBack is nil');
  // The cast takes the empty name past the type check, so that the check at run time is reached.
  bus.addEventListener('' as never, () => {});
  expect(warn).toHaveBeenCalledWith('eventName is empty', '');
});
