// The local server with a door into it.
import { rowsById, rowsOf } from '@content/tables';
import { classOf } from '@script/proto/Base/ProtocolMap';
import * as frame from '../../server/frame';
import { attempt } from '../../server/frame/document';
import { lifeOf } from '../month/life';
import { boost } from './boost';

export { serve } from '../../server/main';

const tools = {
  frame,
  boost,
  lifeOf,
  rowsOf,
  rowsById,
  classOf,
  player: (account: string) => frame.everybody().find(one => one.account.endsWith(account)),
};
/** Runs a piece of JavaScript with these tools at hand, and tells the players what it has changed. */
export function run(code: string): unknown {
  const { result } = attempt(() => new Function(...Object.keys(tools), code)(...Object.values(tools)));
  for (const { client } of frame.everybody()) client?.inform();
  return result;
}
