/*
 * Checks which fields the requests of the contest carry, and that an answer raised as an event
 * ends up in the model.
 */
import { expect, test, vi } from 'vitest';
import { EventMgr } from '../../events/EventMgr';
import { NetMgr } from '../../network/NetMgr';
import { messageOf } from '../../network/talk';
import { GvgAttackGvgPointPro, GvgGetGvgPointListOkPro, GvgGetGvgPointListPro } from '../../proto/unused/gvg';
import { unionWar } from './SociatyCombatModel';

test('a contest of unions is asked for by the union alone, and its last lists are kept', () => {
  // Keeps the requests off the network; messageOf still shows what they were filled with.
  vi.spyOn(NetMgr, 'send').mockReturnValue(0);
  const model = unionWar();
  model.onGetGvgPointList(12);
  model.onAttackGvgPoint(3);
  expect(messageOf(GvgGetGvgPointListPro)).toMatchObject({ playerId: 0, cid: 0, consortiaId: 12 });
  expect(messageOf(GvgAttackGvgPointPro)).toMatchObject({ employeeInfoJsons: [], pointId: 3 });
  const points = new GvgGetGvgPointListOkPro();
  EventMgr.raiseEvent(GvgGetGvgPointListOkPro.id, points);
  // toBe asks for the very same object: the model keeps the answer itself, not a copy.
  expect(model.gvgPointList).toBe(points);
});
