/*
 * Plays many evenings of the game with one visitor who stays online and three who come and go, and
 * expects that nothing is written to the console as an error or a warning. The clock is set by
 * hand for each evening, then every visitor present sends the same round of requests. A shared
 * count of visits varies their arguments and the questions asked. At the end the counted login
 * days must match the evenings played.
 */
import { range } from '@content/economy';
import {
  ActivitiesReceiveItemPro,
  ActivitiesReceiveSevenLoginPro,
  ActivitiesSignPro,
} from '@script/proto/activities';
import type { AbstractData } from '@script/proto/Base/AbstractData';
import { BuildingClickBuildingVaultPro } from '@script/proto/building';
import { ConsortiaApplyJoinConsortiaPro, ConsortiaDonateConsortiaMoneyPro } from '@script/proto/consortia';
import { PlayerReceivePlayerLevelPro } from '@script/proto/player';
import { PointsBeginClimbTowerPro } from '@script/proto/points';
import { expect, it, vi } from 'vitest';
import { clock, deeds, playerWith, profile } from './frame';
import { REQUESTS, type Visitor, enterGame } from './testing';

/** all that the game may ask without doing anything */
const QUESTIONS = REQUESTS.filter(({ name }) =>
    /^[A-Z][a-z]+Get/.test(name),
  ) as unknown as (new () => AbstractData)[],
  /** a visit asks some of them, the next one others */
  SHARE = 8;

/**
 * Shared by all visitors, so the arguments and questions change from one visit to the next,
 * whoever makes it.
 */
let visits = 0;
/** Whatever can't be done today is refused, which is no error. */
function play(me: Visitor) {
  visits++;
  me.send(PlayerReceivePlayerLevelPro);
  me.send(BuildingClickBuildingVaultPro);
  me.send(ActivitiesSignPro, { signType: 1, day: visits % 31 });
  me.send(ActivitiesReceiveSevenLoginPro, { day: visits % 8 });
  me.send(ActivitiesReceiveItemPro, { receiveType: 1 });
  me.send(PointsBeginClimbTowerPro);
  me.send(ConsortiaApplyJoinConsortiaPro, { consortiaId: 1 + (visits % 5) });
  me.send(ConsortiaDonateConsortiaMoneyPro, { donateType: 1 });
  // A question at place 11 is asked when visits % 8 is 3; any eight visits in a row cover the
  // whole list.
  QUESTIONS.forEach((Question, place) => place % SHARE === visits % SHARE && me.send(Question));
}

function enter(account: string) {
  const me = enterGame(account);
  Object.assign(profile(me.player), { level: 12, vip: 3 });
  return me;
}

it('lives through a month with the turn of the year and a leap day, and weeks without anybody between them', () => {
  const complaints = [vi.spyOn(console, 'error'), vi.spyOn(console, 'warn')].map(spy =>
    spy.mockReturnValue(),
  );
  // Ten minutes before midnight at +08:00, in seconds; adding 86,400 moves to the same time a day
  // later.
  const evening = (day: number) => clock.set(Date.parse('2027-12-22T23:50+08:00') / 1000 + 86_400 * day);
  // The clock must be set before anybody enters, so that the first login falls on day 0.
  evening(0);
  const staying = enter('留下的'),
    /** how many days pass until each of the others comes again */
    guests = { 天天来的: 1, 偶尔来的: 3, 久别的: 64 },
    days = [...range(20, 0), ...range(11, 64)];
  for (const day of days) {
    evening(day);
    play(staying);
    for (const [account, pause] of Object.entries(guests)) {
      // On day 0 all three come; the one with a pause of 64 returns just once, on the first
      // evening after the gap.
      if (day % pause) continue;
      const guest = enter(account);
      play(guest);
      guest.leave();
    }
  }
  expect(complaints.flatMap(({ mock }) => mock.calls)).toEqual([]);
  // Evenings 0 to 19 and 64 to 74 make 20 + 11 = 31 logins, for the one who stayed online as for
  // the daily guest.
  expect([staying.player, playerWith('天天来的')!].map(player => deeds(player).login)).toEqual([31, 31]);
});
