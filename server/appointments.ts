// Disciples in the offices of buildings and fiefs.
import { attributesOf } from '@content/strength';
import { rowsOf } from '@content/tables';
import { ArchitectureID } from '@script/names/enums/world';
import {
  BuildingAutoUpdateBuildingEmployeeOkPro,
  BuildingAutoUpdateBuildingEmployeePro,
  BuildingGetBuildingEmployeeAdditionOkPro,
  BuildingGetBuildingEmployeeAdditionPro,
  BuildingUpdateBuildingEmployeeOkPro,
  BuildingUpdateBuildingEmployeePro,
} from '@script/proto/building';
import { city, EXTRAS, rowOf, seatsOf } from './building';
import { discipleOf, disciples, skillLevels } from './disciple';
import { type Player, figure, idsIn, on, refuse, reply } from './frame';
import { additionOf, craftOf } from './officials';

/**
 * Buildings without a positive weiren have no office to give. Ids below 100 are fiefs, the others
 * stand in the city; FIEFS is the value of `auto` that asks for the former.
 */
const BUILDINGS = rowsOf('BuildingConfig').filter(({ weiren }) => weiren > 0),
  isFief = (id: number) => id < 100,
  FIEFS = 2,
  { Martialart: DRILL_GROUND } = ArchitectureID;

// spreads the disciple over his id, because the attributes are reckoned from both together
figure('politics', (player, id) => attributesOf({ id, ...discipleOf(player, id) }).magic);
figure('craft', (player, id) => {
  // the first skill is his craft; without any level it counts as 0
  const [level = 0] = skillLevels(id, discipleOf(player, id)),
    { effect_nums, level_adds } = craftOf(id);
  // The first level gives the base and each further one adds to it: base 10 and 2 a level make 10
  // + 2 * 2 = 14 at level 3. The plus sign turns the base into a number, as text would be joined
  // instead of added.
  return level > 0 ? +effect_nums + level_adds * (level - 1) : 0;
});
// `officials` is defined further down, which works because it is looked up when the figure is
// asked for, not here
figure('officials', player => officials(player).size);

/**
 * a free seat holds 0, which must not count as a disciple
 */
const officials = (player: Player) =>
  new Set(BUILDINGS.flatMap(({ id }) => seatsOf(player, id)).filter(disciple => disciple > 0));

/** everybody, or those among them, who serves this building best first */
function candidates(player: Player, building: number, ids = idsIn(disciples(player))) {
  const row = rowOf(building);
  // `map` makes a new list, so sorting leaves the caller's ids in their order; equals keep theirs
  // too
  return ids
    .map(id => ({ id, addition: additionOf(player, row, id) }))
    .sort((one, other) => other.addition - one.addition);
}
/** A free seat is not filled by leaving another one empty: those without an office stand first. */
on(BuildingGetBuildingEmployeeAdditionPro, (player, { buildId }) => {
  // With no free seat the set stays empty and the list goes by merit alone. Otherwise it is split
  // in two, and each part keeps the best first.
  const serving = seatsOf(player, buildId).includes(0) ? officials(player) : new Set(),
    all = candidates(player, buildId),
    list = [...all.filter(({ id }) => !serving.has(id)), ...all.filter(({ id }) => serving.has(id))];
  return reply(BuildingGetBuildingEmployeeAdditionOkPro, {
    buildId,
    employeeIds: list.map(({ id }) => id),
    additions: list.map(({ addition }) => addition),
  });
});

/** who held another office leaves it */
function appoint(player: Player, building: number, seat: number, disciple: number) {
  // A free seat is 0, one that is not open is undefined. Checked before anything is written, so a
  // refusal leaves the old office untouched.
  if (seatsOf(player, building)[seat] === undefined) refuse('此职尚未开放');
  // 0 clears the seat, and then there is nobody to take out of another one
  if (disciple)
    for (const { seats } of Object.values(city(player)))
      seats.forEach((holder, place) => {
        // overwritten and not removed, or the holders behind him would move up a seat
        if (holder === disciple) seats[place] = 0;
      });
  const { seats } = city(player)[building]!;
  // The stored list may be shorter than the open seats. Filling it with 0 avoids holes: seat 2 of
  // an empty list gives [0, 0, disciple].
  while (seats.length < seat) seats.push(0);
  seats[seat] = disciple;
}
/** while disciples train, their teacher stays */
const isTraining = (player: Player) => Number(EXTRAS[DRILL_GROUND]?.(player)) > 0;

on(BuildingUpdateBuildingEmployeePro, (player, { buildingId, employeeId, index }) => {
  // Without the test for more than 0, a free seat on the drill ground would make each dismissal
  // elsewhere look like one of the teacher.
  const isTeacher = employeeId > 0 && seatsOf(player, DRILL_GROUND).includes(employeeId);
  if (!rowOf(buildingId).weiren) refuse('此处无需委任');
  // covers both ways to lose the teacher: a change on the ground itself, and an office for him
  // elsewhere
  if ((buildingId === DRILL_GROUND || isTeacher) && isTraining(player))
    refuse('由于正在进行练兵无法解除该武将官职!');
  // called for its refusal: nobody whom the player has not met may be seated
  if (employeeId) discipleOf(player, employeeId);
  appoint(player, buildingId, index, employeeId);
  return reply(BuildingUpdateBuildingEmployeeOkPro, {
    buildingIds: [buildingId],
    employeeIds: [seatsOf(player, buildingId).join('|')],
  });
});

/** Fills the free seats of the city, or of the fiefs, with those who hold no office; the building named comes first. */
on(BuildingAutoUpdateBuildingEmployeePro, (player, { auto, buildId }) => {
  // taken before any seat is filled; its size is compared with the new one at the end
  const serving = officials(player),
    free = new Set(idsIn(disciples(player)).filter(id => !serving.has(id))),
    ids = BUILDINGS.map(({ id }) => id).filter(id => isFief(id) === (auto === FIEFS)),
    open = isTraining(player) ? ids.filter(id => id !== DRILL_GROUND) : ids,
    order = [...open.filter(id => id === buildId), ...open.filter(id => id !== buildId)];
  // whoever is seated is gone for the buildings after it, so earlier ones get the better choice
  for (const id of order)
    seatsOf(player, id).forEach((holder, seat) => {
      // Ranked anew for each free seat, since additions differ by building and the free ones grow
      // fewer. A held seat, or nobody left, gives undefined.
      const best = holder ? undefined : candidates(player, id, [...free])[0];
      if (!best) return;
      appoint(player, id, seat, best.id);
      // otherwise he could be chosen for the next seat as well, and `appoint` would empty the one
      // he has just taken
      free.delete(best.id);
    });
  // Those without office go to empty seats and nobody loses his, so the number grows with each
  // appointment. If it is the same, there was no free seat or no free disciple.
  if (officials(player).size === serving.size) refuse('暂无空缺的官职');
  return reply(BuildingAutoUpdateBuildingEmployeeOkPro);
});
