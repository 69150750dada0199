// A page that has just been loaded knows nothing of what the server has said before.
import { timers } from '@engine';
import { models } from '@script/data/modelOf';
import { RedDotControl } from '@script/data/redDot/RedDotControl';
import { EventMgr } from '@script/events/EventMgr';
import { Request } from '@script/network/Request';
import { ProtocolMap } from '@script/proto/Base/ProtocolMap';
import { vi } from 'vitest';

/** Models and messages are as they were in the beginning; who holds them holds them still. */
export function forget() {
  ProtocolMap.Init();
  Request.endAll();
  RedDotControl.interest.forget();
  // those that show how a model begins do nothing themselves
  const schedule = vi.spyOn(timers, 'schedule').mockReturnValue();
  for (const [Type, model] of models) {
    const fresh = new Type();
    EventMgr.removeEventListenerByTarget(fresh);
    const values = Object.entries(fresh).filter(([, value]) => typeof value !== 'function');
    Object.assign(model, Object.fromEntries(values));
  }
  schedule.mockRestore();
}
