/*
 * Fights many battles and checks both the record they leave and how often each side wins. The
 * record is played back by replay, which works from the texts alone, so its outcome can be held
 * against what fight itself reports. Since fights involve chance, the tests on strength, arms and
 * skills compare shares of wins from times with wide bounds. The others look at how the line-up
 * shapes an army, and at a boss whose health outlasts one fight.
 */
import { campaignArmy, towerArmy, unionBoss } from '@content/armies';
import { rowsOf } from '@content/tables';
import type { BeginFighting } from '@script/proto/Base/AbstractData';
import { expect, test } from 'vitest';
import { type Army, armyOf, armyOfLord, bossArmy, bossHealth, npcArmy } from './armies';
import { fight } from './battle';
import { disciples } from './disciple';
import { numbers } from './frame';
import { type Neighbour, neighbours } from './neighbours';
import { enterGame } from './testing';

/**
 * Sorts a copy, so the order of neighbours() stays as it was for tests that pick from it by place.
 */
const strongestFirst = () => neighbours().toSorted((one, other) => other.power - one.power);
/**
 * Gives a share between 0 and 1: 300 wins in 400 make 0.75. The callback gets the running number,
 * to vary the opponents.
 */
const times = (count: number, one: (time: number) => boolean) =>
  Array.from({ length: count }, (_, time) => one(time)).filter(Boolean).length / count;

/** Replays a record as the client does. Answers who is left on either side, and how long the client takes for it. */
function replay(record: Partial<BeginFighting>) {
  // Both sides become lists of text fields with the general's id in front, and left counts how
  // many have fallen on either side.
  const { activeTypes, params, fightStates, playerInfoJson } = record as BeginFighting,
    me = JSON.parse(playerInfoJson).id as number,
    sides = [record.myFighterStates!, record.otherFighterStates!].map(list =>
      list.map(text => text.split('|')),
    ),
    left = [0, 0];
  let beats = 5.6;
  activeTypes.forEach((type, step) => {
    beats += [0, 3.1, 1.2, 3.8][type]!;
    // Entries are parted by _ and their fields by |: the owner, the general's id, then his new
    // state.
    const touched = fightStates[step] ? fightStates[step].split('_').map(entry => entry.split('|')) : [];
    for (const [owner, id, ...state] of touched) {
      const general = sides[Number(owner) === me ? 0 : 1]!.find(fields => fields[0] === id)!;
      // Overwrites the three fields after the id, so the list holds the state as of this step.
      general.splice(1, 3, ...state);
    }
    // A step of type 3 takes generals off the field and may touch nobody; the other types have to
    // change someone's state.
    if (type !== 3) return expect(touched).not.toEqual([]);
    for (const owner of params[step]!.split('|')) {
      const side = Number(owner) === me ? 0 : 1;
      // Generals leave in the order of the list, and only once this field has come down to 0.
      expect(sides[side]![left[side]!]![2]).toBe('0');
      left[side]!++;
    }
    // Another pair steps up only while both sides have someone left, which costs the same 5.6
    // beats as the opening.
    if (sides.every((side, i) => left[i]! < side.length)) beats += 5.6;
  });
  // A beat lasts 0.6 seconds, so 50 beats take 30 seconds.
  return { standing: sides.map((side, i) => side.length - left[i]!), seconds: 0.6 * beats };
}

test('a record can be replayed blow by blow, until one side has nobody left', () => {
  const { player } = enterGame(),
    [lord] = strongestFirst() as [Neighbour],
    armies: [Army, Army][] = [
      [armyOf(player), npcArmy(campaignArmy(1))],
      [armyOf(player), npcArmy(towerArmy(1))],
      [armyOfLord(lord.id)!, npcArmy(campaignArmy(20), lord.power)],
      [armyOfLord(lord.id)!, armyOfLord(neighbours()[3]!.id)!],
      [armyOfLord(lord.id)!, bossArmy(unionBoss(12))],
    ];
  // Each pairing is fought 40 times, because a single fight would show only one course that chance
  // can take.
  for (const [ours, theirs] of armies)
    for (let time = 0; time < 40; time++) {
      const { record, won, fallen } = fight(ours, theirs),
        { standing, seconds } = replay(record);
      expect(record.params).toHaveLength(record.activeTypes!.length);
      // With three generals, a win that cost one must leave [2, 0]. After a defeat nobody of ours
      // may stand, and the line below wants a survivor on the other side.
      expect(standing).toEqual(won ? [ours.generals.length - fallen, 0] : [0, expect.any(Number)]);
      expect(standing[Number(won ? 0 : 1)]).toBeGreaterThan(0);
      // Report lines beginning with 0 stand for our fallen, so their number must agree with the
      // count from fight.
      expect(record.myReportRecords!.filter(text => text.startsWith('0'))).toHaveLength(fallen);
      expect([seconds > 10, seconds < 60]).toEqual([true, true]);
    }
});

test.each([
  ['half as strong', 0.5, [0, 0.1]],
  // his mounts are fast, which is no part of what is called strength
  ['as strong', 1, [0.4, 0.8]],
  ['half again as strong', 1.5, [0.8, 1]],
])('whoever is %s as the enemy wins as often as he deserves', (_, ratio, [least, most]) => {
  const lords = strongestFirst().slice(0, 20),
    won = times(400, time => {
      // Twenty lords over 400 fights give 20 fights each, while the enemy line-ups cycle through
      // campaigns 1 to 36.
      const { id, power } = lords[time % lords.length]!;
      // The enemy's power is divided by the ratio, so 0.5 sets the lord against twice his own
      // power.
      return fight(armyOfLord(id)!, npcArmy(campaignArmy(1 + (time % 36)), power / ratio)).won;
    });
  expect(won).toBeGreaterThanOrEqual(least!);
  expect(won).toBeLessThanOrEqual(most!);
});

test('friends strike harder when they take the field together', () => {
  const { player } = enterGame(),
    friends = numbers(rowsOf('EmployeeRelationConfig').find(({ name }) => name === '君臣一梦')!.employee_ids);
  player.grant(
    friends,
    friends.map(() => 1),
  );
  // The same friends are sent both times; only their place in the line-up changes, so any
  // difference comes from the bond.
  const forces = (defend: number) => {
    for (const id of friends) disciples(player)[id]!.defend = defend;
    return armyOf(player, friends).generals.map(({ force }) => force);
  };
  const alone = forces(0);
  // The bond adds 12 percent, rounded for each general: a force of 250 becomes 280.
  expect(forces(1)).toEqual(alone.map(force => Math.round(force * 1.12)));
});

test('arms and skills decide between equals', () => {
  // Three equal generals with no arts or gifts. The changes are spread last, so they override the
  // plain values.
  const plain = (arms: number, changes = {}): Army => ({
    id: arms,
    card: '{"id":1}',
    generals: [1, 2, 3].map(id => ({
      ...{
        id,
        arms,
        quality: 1,
        level: 1,
        star: 0,
        force: 100,
        mind: 100,
        speed: 50,
        command: 400,
        most: 400,
      },
      ...{ arts: [], critical: 0, guard: 0, regain: 0, ...changes },
    })),
  });
  const wins = (ours: Army, theirs: Army) => times(200, () => fight(ours, theirs).won);
  const [RIDERS, SHIELDS, ARCHERS, SPEARS] = [1, 2, 3, 4] as const;
  // The first of each pair has the upper hand. Both directions are fought, so an advantage for
  // whoever is named first cannot pass for one of arms.
  for (const [one, other] of [
    [ARCHERS, RIDERS],
    [RIDERS, SHIELDS],
    [RIDERS, SPEARS],
    [SPEARS, ARCHERS],
  ] as const)
    expect([wins(plain(one), plain(other)) > 0.75, wins(plain(other), plain(one)) < 0.25]).toEqual([
      true,
      true,
    ]);
  // Both sides carry the same arms here, so only the gift can lift the share above one half.
  for (const gift of [{ critical: 40 }, { guard: 20 }, { regain: 8 }])
    expect(wins(plain(SPEARS, gift), plain(SPEARS))).toBeGreaterThan(0.65);
});

test('everybody in the line-up lends his strength, and those who are sent replace it', () => {
  const { player } = enterGame(),
    [first, second] = Object.keys(disciples(player)).map(Number) as [number, number, number],
    troops = (army: Army) => army.generals.reduce((sum, { command }) => sum + command, 0),
    before = armyOf(player);
  player.grant(20101, 1);
  // Owning a disciple is not enough; his strength counts only once he has a place in the line-up.
  expect(armyOf(player)).toEqual(before);
  disciples(player)[20101]!.defend = 1;
  // Still three generals take the field, so the added troops checked next are spread over them.
  expect(armyOf(player).generals).toHaveLength(3);
  expect(troops(armyOf(player))).toBeGreaterThan(troops(before) + 100);
  // Zeros are empty places and are skipped, and the order sent is the order of battle.
  expect(armyOf(player, [second, 0, first, 0, 0]).generals.map(({ id }) => id)).toEqual([second, first]);
  for (const ids of [[], [0, 0], [20102]]) expect(() => armyOf(player, ids)).toThrow();
});

test('a boss is worn down by many', () => {
  const id = unionBoss(1),
    [lord] = strongestFirst() as [Neighbour],
    { hurt, won } = fight(armyOfLord(neighbours()[0]!.id)!, bossArmy(id));
  expect([won, hurt > 0, hurt < bossHealth(id)]).toEqual([false, true, true]);
  // With 1 health left, the hurt is counted as 1 however hard the blow, so it cannot exceed what
  // the boss still had.
  expect(fight(armyOfLord(lord.id)!, bossArmy(id, 1))).toMatchObject({ won: true, hurt: 1 });
});
