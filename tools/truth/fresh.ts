// A page that has just been loaded knows nothing of what the server has said before.
import { instanceOf } from '@script/data/modelOf';
import { RedDotControl } from '@script/data/redDot/RedDotControl';
import { EventMgr } from '@script/events/EventMgr';
import { ProtocolMap } from '@script/proto/Base/ProtocolMap';

type Classes = Record<string, new () => object>;
const files = import.meta.glob<Classes>('../../script/data/**/*Model.ts', { eager: true }),
  classes: Classes = Object.assign({}, ...Object.values(files)),
  models = Object.keys(classes).filter(name => name.endsWith('Model') && classes[name]!.prototype);

/** Models and messages are as they were in the beginning; who holds them holds them still. */
export function forget() {
  ProtocolMap.Init();
  RedDotControl.interest.forget();
  for (const name of models) {
    const fresh = new classes[name]!();
    EventMgr.removeEventListenerByTarget(fresh);
    const values = Object.entries(fresh).filter(([, value]) => typeof value !== 'function');
    Object.assign(instanceOf(classes[name]!), Object.fromEntries(values));
  }
}
