/*
 * Plays lives through the same requests that a client sends, each test as a visitor who has newly
 * entered the game. The helpers wrap one request each, and live() strings them together year by
 * year but stops short of the last fight, which a test fights with step(-1) before it calls
 * finish(). Names of events, options and endings are checked against the content tables, so a
 * change there can break these tests too.
 */
import { lifeTables } from '@content/lives';
import { TiliType } from '@script/names/enums/world';
import {
  PointsBeginCharacterOkPro,
  PointsBeginCharacterPro,
  PointsChallengeCharacterOkPro,
  PointsChallengeCharacterPro,
  PointsFinishCharacterOkPro,
  PointsFinishCharacterPro,
  PointsGetCharacterHistoryListOkPro,
  PointsGetCharacterHistoryListPro,
  PointsGetCharacterListOkPro,
  PointsGetCharacterListPro,
} from '@script/proto/points';
import { TradeGetCountInfoOkPro, TradeGetCountInfoPro } from '@script/proto/trade';
import { beforeEach, expect, it } from 'vitest';
import { disciples } from './disciple';
import { numbers, profile, seed } from './frame';
import { YEARS } from './life-story';
import { enterGame, type Visitor } from './testing';

const COINS = 10001,
  [FIRST, SECOND] = lifeTables.CharacterConfig.map(({ id }) => id) as [number, number],
  events = new Map(lifeTables.CharacterEventConfig.map(row => [row.id, row])),
  options = new Map(lifeTables.CharacterOptionConfig.map(row => [row.id, row]));
let me: Visitor;
// The coins pay for the years, and the raised disciples are there to win the fights, without which
// a life could not reach its best grade.
beforeEach(() => {
  me = enterGame();
  me.given(COINS, 1e7);
  for (const disciple of Object.values(disciples(me.player)))
    Object.assign(disciple, { level: 400, star: 10, quality: 6, heart: 20 });
});
/**
 * By default challenge begins a life; type 2 sweeps, and only then does sweepNum count.
 */
const list = () => me.ask(PointsGetCharacterListPro, {}, PointsGetCharacterListOkPro),
  challenge = (characterId: number, challengeType = 1, sweepNum = 0) =>
    me.ask(
      PointsChallengeCharacterPro,
      { characterId, challengeType, sweepNum },
      PointsChallengeCharacterOkPro,
    ),
  step = (option: number) => me.ask(PointsBeginCharacterPro, { option }, PointsBeginCharacterOkPro),
  finish = () => me.ask(PointsFinishCharacterPro, {}, PointsFinishCharacterOkPro),
  gradeOf = (id: number) => lifeTables.CharacterGrandConfig.find(grade => grade.id === id)!;

/** how much an option brings of what his first character is measured by */
const WEIGHTS = numbers(lifeTables.CharacterConfig[0]!.weights),
  gainOf = ({ property }: { property: string }) =>
    numbers(property.split('_')[0]!).reduce((gain, change, trait) => gain + change * WEIGHTS[trait]!, 0);
/** takes those options by name where they are offered, else what he gains most by, up to the last fight */
function live(...wishes: string[]) {
  // The list is needed only for the first event, since each step already answers with the next
  // one. -1 stands for the last fight and ends the loop.
  let { nextEvent } = list();
  const years: string[] = [];
  while (nextEvent !== -1) {
    // Options are ranked by the weighted sum of their changes, of which gainOf reads the part
    // before "_", the one for a fight that is won or for no fight at all.
    const event = events.get(nextEvent)!,
      offered = numbers(event.options).map(id => options.get(id)!),
      best = offered.toSorted((one, other) => gainOf(other) - gainOf(one))[0]!;
    years.push(event.name);
    ({ nextEvent } = step((offered.find(({ name }) => wishes.includes(name)) ?? best).id));
  }
  return years;
}

it('leads through the years of a life to the nemesis, and on to the next character', () => {
  expect(() => challenge(SECOND)).toThrow();
  challenge(FIRST);
  expect(() => challenge(FIRST)).toThrow('此生尚未走完');
  expect(() => step(-1)).toThrow('此生尚未走完');
  expect(live()).toHaveLength(YEARS);

  expect(step(-1)).toMatchObject({ playerWinSign: true, itemId: expect.arrayContaining([COINS]) });
  // The last fight can be fought again after a victory, but its prize is paid once.
  expect(step(-1).itemId).toEqual([]);
  const grade = gradeOf(finish().grandId);
  expect([grade.name, grade.next]).toEqual(['秦远山S', 1]);
  expect(list()).toMatchObject({ characterIds: [FIRST], grands: [grade.id], nowId: 0 });
  // The S grade has already opened the second character here, so the sect's level is all that
  // still stands in the way.
  expect(() => challenge(SECOND)).toThrow('宗门等级不足');
  profile(me.player).level = 8;
  challenge(SECOND);
});

it('lets choices decide what follows, and which ending the life has', () => {
  // of some years nobody makes a great name for himself who gives up his spear
  seed(1);
  // Each row names an early choice, the event that must follow from it, the option that decides
  // the ending, and that ending. Both lives belong to the same character, so only the choices and
  // the draws can tell them apart.
  const lives = [
    ['开门放行', '内应', '收起调令，接着守关', '雁回铁壁'],
    ['用吊篮把孩子拉上来', '狼主的信', '交出长枪', '万里归枪'],
  ].map(([choice, consequence, last, ending]) => {
    challenge(FIRST);
    const years = live(choice!, last!);
    step(-1);
    return [years.includes(consequence!), gradeOf(finish().grandId).titles, ending];
  });
  expect(lives).toEqual([
    [true, '雁回铁壁', '雁回铁壁'],
    [true, '万里归枪', '万里归枪'],
  ]);
  const past = me.ask(
    PointsGetCharacterHistoryListPro,
    { characterId: FIRST },
    PointsGetCharacterHistoryListOkPro,
  );
  // The history has the latest life first, so the endings come in the reverse of the order in
  // which they were lived.
  expect(past.grands.map(id => gradeOf(id).titles)).toEqual(['万里归枪', '雁回铁壁']);
  expect(past.property[0]!.split('|')).toHaveLength(5);
});

it('takes coins for a year, refuses what is not offered, and changes the traits as the option says', () => {
  challenge(FIRST);
  const { nextEvent, property } = list(),
    option = Number(events.get(nextEvent)!.options.split('|')[0]),
    changes = options.get(option)!.property.split('|').map(Number);
  expect(() => step(option + 1000)).toThrow('没有这个选择');
  // Emptying the purse shows that a year must be paid for. The refused step leaves the life as it
  // was, so the same option can be taken below.
  me.player.pay(COINS, me.player.owns(COINS));
  expect(() => step(option)).toThrow();
  me.given(COINS, 10_000);
  // The sums match exactly because no buff is at work yet and no trait comes near its bounds.
  expect(step(option).property).toEqual(property.map((trait, i) => trait + changes[i]!));
  expect(me.player.owns(COINS)).toBeLessThan(10_000 + 200);
  expect(list().params).toEqual([`${option}`]);
});

it('gives no great name for a life that was broken off, nor sweeps it', () => {
  challenge(FIRST);
  const { grandId } = finish();
  // Nothing was lived, so the traits are still those of birth, too far from fame even for a B.
  expect([gradeOf(grandId).name, list().nowId]).toEqual(['秦远山C', 0]);
  expect(() => challenge(FIRST, 2, 1)).toThrow('扫荡');
  expect(() => finish()).toThrow();
});

it('sweeps a life that was lived well, for a cup of wine each time', () => {
  challenge(FIRST);
  live();
  step(-1);
  finish();
  // Two sweeps bring twice the sweep prize in a single answer.
  expect(challenge(FIRST, 2, 2).itemNum[0]).toBe(
    `${2 * Number(lifeTables.CharacterConfig[0]!.sweep_item_nums.split('|')[0])}`,
  );
  // One cup went on the life and two on the sweeps, which leaves 2 of 5.
  expect(list().mobilityInfo[0]).toBe(2);
  expect(() => challenge(FIRST, 2, 3)).toThrow('体力不足');
  // The count is checked before any wine is spent; a negative one would otherwise reach the
  // spending and the grant.
  expect(() => challenge(FIRST, 2, -1)).toThrow('数量有误');
  const offer = me.ask(TradeGetCountInfoPro, { countId: TiliType.Shuguozhi }, TradeGetCountInfoOkPro);
  expect(offer.maxCount).toBe(2);
});
