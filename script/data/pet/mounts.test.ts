/*
 * Drives PetModel through the events that server messages raise, and checks its list, its breeding
 * hint and the mounts it presents. Each test gets a fresh model, and its first `tell` counts as
 * the whole list; later ones only add or update, until a login event starts over.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import '../../../tools/tables';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import { AccountRoleActorLoginOkPro } from '../../proto/account';
import { PetGetPetInfoOkPro } from '../../proto/pet';
import { emptyScene, pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';
import { PetModel } from './PetModel';

const YELLOW_HORSE = 50101,
  BLACK_HORSE = 50301,
  LION = 50403,
  RED_HORSE = 50401;
const open = vi.spyOn(uiManager, 'present').mockReturnValue(undefined as never),
  updates = vi.fn();
let model: PetModel;
beforeEach(() => {
  emptyScene();
  // Drops the listeners bound to the previous test's model, including `updates`, which would
  // otherwise stay registered.
  EventMgr.removeEventListenerByTarget(model);
  model = new PetModel();
  EventMgr.addEventListener(GameEvent.PET_UPDATE, updates, model);
});

/** the server tells of mounts: id, kind and strength of each */
function tell(
  ...mounts: [id: number, kind: number, combat: number, more?: { rider?: number; part?: string }][]
) {
  // The message holds parallel arrays, so each mount tuple is split into columns that share one
  // index.
  const column = <Value>(of: (mount: (typeof mounts)[number]) => Value) => mounts.map(of),
    zeros = column(() => 0),
    message = Object.assign(new PetGetPetInfoOkPro(), {
      ids: column(([id]) => id),
      petIds: column(([, kind]) => kind),
      combats: column(([, , combat]) => `${combat}`),
      employeeIds: column(([, , , more]) => more?.rider ?? 0),
      parts: column(([, , , more]) => more?.part ?? '0|0|0|0'),
      levels: column(() => 1),
      ...{
        hps: zeros,
        attacks: zeros,
        intelligences: zeros,
        magics: zeros,
        speeds: zeros,
        levelCosts: zeros,
      },
    });
  EventMgr.raiseEvent(PetGetPetInfoOkPro.id, message);
}
const ids = () => model.getAllPetList().map(({ id }) => id);

// Quality outranks strength, so mount 1 comes last despite its 900. Mounts 2 and 3 tie at 50;
// initPets walks the message backwards and the sort is stable, so 3 leads until 2 rises to 100.
// Removing raises no update, hence two calls.
test('the best stand first, and stay until they are taken away', () => {
  tell([1, YELLOW_HORSE, 900], [2, LION, 50], [3, RED_HORSE, 50], [4, BLACK_HORSE, 99]);
  expect([ids(), model.getAllPetList().length]).toEqual([[3, 2, 4, 1], 4]);
  tell([2, LION, 100]);
  expect(ids()).toEqual([2, 3, 4, 1]);
  model.removePetVo(3);
  model.removePetVo(77);
  expect([ids(), updates.mock.calls.length]).toEqual([[2, 4, 1], 2]);
});

test('who enters once more keeps the mounts that he still has, and whoever shows one goes on with it', () => {
  tell([1, LION, 50], [2, RED_HORSE, 50]);
  const shown = model.getAllPetMap().get(2)!;
  // Login clears isInit, so the next list is taken as complete: mount 1 is dropped, while mount 2
  // is updated in the same object.
  EventMgr.raiseEvent(AccountRoleActorLoginOkPro.id, new AccountRoleActorLoginOkPro());
  tell([2, RED_HORSE, 70]);
  expect([ids(), model.getAllPetMap().get(2) === shown, shown.combat]).toEqual([[2], true, '70']);
});

// The backward walk meets mount 5 first, so RED_HORSE precedes LION, and the two lions are
// presented once.
test('precious newcomers are presented, one of each kind, but not those of the first list', async () => {
  tell([1, LION, 50]);
  tell([2, LION, 50], [3, LION, 50], [4, BLACK_HORSE, 50], [5, RED_HORSE, 50]);
  await pass(0.4);
  expect(open.mock.calls).toEqual([RED_HORSE, LION].map(kind => [UIID.UIGetNewPet, kind, false]));
});

test('an unknown kind does not hold up the others', () => {
  const complaint = vi.spyOn(console, 'error').mockReturnValue();
  tell([1, LION, 50], [2, 1, 50], [3, RED_HORSE, 50]);
  expect([ids(), complaint.mock.calls.length]).toEqual([[3, 1], 1]);
});

// Mounts 1 and 2 alone are too few. Mount 3 has a rider and mount 4 a part score of 3, so neither
// counts; once 3 is told again without its rider, three spares suffice.
test('only mounts that nobody rides or washed can be bred', () => {
  tell([1, YELLOW_HORSE, 1], [2, YELLOW_HORSE, 1], [3, YELLOW_HORSE, 1, { rider: 20209 }]);
  expect(model.isSynthesis()).toBe(false);
  tell([4, YELLOW_HORSE, 1, { part: '0|3|0|0' }]);
  expect(model.isSynthesis()).toBe(false);
  tell([3, YELLOW_HORSE, 1]);
  expect(model.isSynthesis()).toBe(true);
});
