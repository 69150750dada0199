/*
 * Trains one disciple through real requests and checks his strength, skills and goods against the
 * content tables. Before each test a new player gets plenty of every material, so that a refusal
 * comes from a rule and not from want. Requests go through small helpers, and `record` reads what
 * the game last told of him, which also proves that changes are announced. Where a rule needs a
 * state that takes long to reach, the tests write it straight into the disciple, the treasure or
 * the profile.
 */
import { rowsOf } from '@content/tables';
import {
  EmployeeActiveEmployeeSkillOkPro,
  EmployeeActiveEmployeeSkillPro,
  EmployeeDefendEmployeeOkPro,
  EmployeeDefendEmployeePro,
  EmployeeDestroyEmployeeOkPro,
  EmployeeDestroyEmployeePro,
  EmployeeGetEmployeeInfoOkPro,
  EmployeeUpEmployeeHeartOkPro,
  EmployeeUpEmployeeHeartPro,
  EmployeeUpEmployeeLevelOkPro,
  EmployeeUpEmployeeLevelPro,
  EmployeeUpEmployeeQualityOkPro,
  EmployeeUpEmployeeQualityPro,
  EmployeeUpEmployeeSkillOkPro,
  EmployeeUpEmployeeSkillPro,
  EmployeeUpEmployeeStarOkPro,
  EmployeeUpEmployeeStarPro,
  EmployeeUpRelationLevelOkPro,
  EmployeeUpRelationLevelPro,
} from '@script/proto/employee';
import { WeaponWearWeaponPro } from '@script/proto/weapon';
import { beforeEach, expect, it } from 'vitest';
import { CULTIVATION, disciples } from './disciple';
import { profile } from './frame';
import { enterGame } from './testing';
import { treasures } from './treasure';

const JADE = 10002,
  COINS = 10001,
  SCROLLS = 10007,
  /** 杜青峰, of the third quality, and two who share a fetter with him */
  DU = 20209,
  FRIENDS = [20213, 20210],
  person = rowsOf('EmployeeConfig').find(({ id }) => id === DU)!,
  [craft, fight, calm] = person.skills.split('|').map(Number) as [number, number, number];
let me: ReturnType<typeof enterGame>;
/**
 * The order of `goods` matters: beforeEach matches its amounts to it by position, and the rebirth
 * test compares balances in the same order.
 */
const employeeId = DU,
  goods = [CULTIVATION, SCROLLS, COINS, person.piece_item],
  riseStar = () => me.ask(EmployeeUpEmployeeStarPro, { employeeId }, EmployeeUpEmployeeStarOkPro),
  riseQuality = () => me.ask(EmployeeUpEmployeeQualityPro, { employeeId }, EmployeeUpEmployeeQualityOkPro),
  study = () => me.ask(EmployeeUpEmployeeHeartPro, { employeeId }, EmployeeUpEmployeeHeartOkPro),
  learn = (skillId: number) =>
    me.ask(EmployeeActiveEmployeeSkillPro, { employeeId, skillId }, EmployeeActiveEmployeeSkillOkPro),
  practise = (skillId: number) =>
    me.ask(EmployeeUpEmployeeSkillPro, { employeeId, skillId }, EmployeeUpEmployeeSkillOkPro),
  rebirth = (showItem: boolean) =>
    me.ask(EmployeeDestroyEmployeePro, { employeeId, showItem }, EmployeeDestroyEmployeeOkPro);
/** what the game was told of him last */
const record = () => {
  // The message holds one array per property, and the same index in each belongs to one disciple.
  // It may name only those who changed, so his place is looked up every time.
  const told = me.last(EmployeeGetEmployeeInfoOkPro)!,
    place = told.employeeId.indexOf(DU);
  return {
    force: told.attack[place]!,
    star: told.star[place],
    quality: told.qualityLevel[place],
    skills: told.skillLevels[place],
  };
};
beforeEach(() => {
  me = enterGame();
  me.given(goods, [1e6, 1e6, 1e6, 1e4]);
  me.given(JADE, 1e5);
});

/** 赤霄剑, whose stars raise whoever wears it by percents */
function wearBondedTreasure() {
  me.given(60030, 1);
  const { owned, last } = treasures(me.player);
  // Stars and level are set directly, and the level comes before the request to wear the treasure.
  owned[last]!.star = 5;
  profile(me.player).level = 60;
  me.send(WeaponWearWeaponPro, { id: last, employeeId, index: 0 });
}

it('adds to his strength what the tables promise for a step, and tells it ahead of the reply', () => {
  wearBondedTreasure();
  const stars = rowsOf('EmployeeStarConfig').filter(row => row.quality_level === person.quality_level);
  const { force } = record();
  riseStar();
  // The treasure raises him by percents, yet the attack of the star is expected in full and
  // unscaled, exactly as the table gives it.
  expect(record()).toMatchObject({ star: 1, force: force + stars.find(row => row.star === 1)!.attack });
  expect(me.heard.at(-1)).toBeInstanceOf(EmployeeUpEmployeeStarOkPro);
  // the third skill is there from three stars on
  expect(() => learn(calm)).toThrow('解锁条件不满足');
  riseStar();
  riseStar();
  learn(calm);
  // One entry per skill: 1 is learned, 0 may be learned, -1 is still locked. The third was opened
  // by the third star, the second never learned here.
  expect(record().skills).toBe('1|0|1|-1');
});

it('raises the quality of the untrained only', () => {
  riseQuality();
  expect(record().quality).toBe(person.quality_level + 1);
  learn(fight);
  // Learning one skill is enough to count as training. The helper is passed uncalled, so that
  // expect can catch what it throws.
  expect(riseQuality).toThrow('初始状态');
});

it('takes the scrolls of a study that comes to nothing, and the next one succeeds', () => {
  // High enough that the level asked for by a heart method does not stop the loop.
  disciples(me.player)[DU]!.level = 400;
  let learned = 0,
    before = me.player.owns(SCROLLS);
  // Ends with the first study that fails. `before` is renewed after each success, so it then holds
  // the scrolls owned just ahead of the failure.
  while (study().success) {
    learned++;
    before = me.player.owns(SCROLLS);
  }
  expect(me.player.owns(SCROLLS)).toBeLessThan(before);
  expect(disciples(me.player)[DU]!.heart).toBe(learned);
  // Not left to chance: the failure before it makes this one certain.
  expect(study().success).toBe(true);
});

it('gives back exactly what was spent on him, for a price in jade', () => {
  const owned = () => goods.map(id => me.player.owns(id)),
    before = owned();
  // He is fielded from the start, and that is checked before his training. Once he is withdrawn,
  // the second refusal shows.
  expect(() => rebirth(false)).toThrow('上阵弟子不可重生');
  me.ask(EmployeeDefendEmployeePro, { employeeId, defend: 0 }, EmployeeDefendEmployeeOkPro);
  expect(() => rebirth(false)).toThrow('未培养的武将不可重生');
  me.ask(EmployeeUpEmployeeLevelPro, { employeeId, level: 20 }, EmployeeUpEmployeeLevelOkPro);
  riseStar();
  riseStar();
  while (!study().success);
  learn(fight);
  // The first skill is known from the start and goes from 1 to 3; the second, just learned, goes
  // from 1 to 2.
  for (const skill of [craft, craft, fight]) practise(skill);
  const spent = owned(),
    promised = rebirth(true);
  // Asking with `showItem` must change nothing; the real rebirth then has to give exactly what was
  // promised.
  expect(owned()).toEqual(spent);
  expect(rebirth(false)).toMatchObject({
    itemId: promised.itemId,
    itemNum: promised.itemNum,
    showItem: false,
  });
  expect(owned()).toEqual(before);
  // The jade for the rebirth is not part of what comes back: 300 he had besides the 1e5 given
  // above, less the price.
  expect(me.player.owns(JADE)).toBe(1e5 + 300 - person.consume);
  expect(record()).toMatchObject({ star: 0, skills: '1|0|-1|-1' });
});

it('joins friends when all of them are there, and then asks for stars of everybody', () => {
  const fetter = rowsOf('EmployeeRelationConfig').find(({ name }) => name === '山门烟火')!,
    join = () => me.ask(EmployeeUpRelationLevelPro, { relationId: fetter.id }, EmployeeUpRelationLevelOkPro);
  // He stands alone here, as neither friend has come yet.
  expect(join).toThrow('未集齐所需武将');
  const { force } = record();
  me.given(FRIENDS, [1, 1]);
  join();
  expect(new Set(me.last(EmployeeGetEmployeeInfoOkPro)!.employeeId)).toEqual(new Set([DU, ...FRIENDS]));
  // Joining is worth 1 percent at once, before any level is paid for.
  expect(record().force).toBe(Math.round(force * 1.01));
  expect(join).toThrow('武将星级不足');
  // The next level asks each member for one star, which is written directly instead of being paid
  // in pieces.
  for (const id of [DU, ...FRIENDS]) disciples(me.player)[id]!.star = 1;
  join();
  expect(me.player.owns(JADE)).toBeLessThan(1e5 + 300);
  // 2 percent for its level, and 3 more while they take the field together
  const alone = record().force;
  // Two founders are in the line-up already, so both friends need room for a fourth.
  profile(me.player).level = 12;
  for (const employeeId of FRIENDS) me.send(EmployeeDefendEmployeePro, { employeeId, defend: 1 });
  // The gain is compared, since the star set above counts in the total too. The percents add up:
  // 1.05, not 1.02 times 1.03.
  expect(record().force - alone).toBe(Math.round(force * 1.05) - Math.round(force * 1.02));
});
