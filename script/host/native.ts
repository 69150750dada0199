// Calls into the app around a native build. Elsewhere they do nothing.
import { EventMgr } from '../events/EventMgr';

/** some answer has come */
const ANSWERED = '@event:native/native-callback';

export const is_native = () => !!globalThis.nativeShell;
export const is_android = () => globalThis.nativeShell?.os === 'android';
export const is_ios = () => globalThis.nativeShell?.os === 'ios';

declare global {
  /** the app delivers here what it could not answer at once */
  var NativeCallback: (callId: string, answer: string) => void;
}

const waiting = new Map<string, (answer: string) => void>();
let calls = 0;

globalThis.NativeCallback = (callId, answer) => {
  waiting.get(callId)?.(answer);
  waiting.delete(callId);
  EventMgr.raiseEvent(ANSWERED);
};

export function call(method: string, values: object = {}) {
  return globalThis.nativeShell?.call('JSBinding', method, JSON.stringify(values)) as string | undefined;
}

export function call_async(method: string, values: object = {}) {
  const call_id = `${method}/${++calls}`;
  return new Promise<string>(resolve => {
    waiting.set(call_id, resolve);
    call(method, { ...values, call_id });
  });
}
