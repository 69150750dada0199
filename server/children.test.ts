/*
 * Follows children from birth through lessons to a single life or a wedding, by the same requests
 * that a player sends. Before each test a new `me` gets a level, a beauty and goods, and small
 * helpers wrap one request each. The first test raises a child step by step; the others plant
 * grown children with `adult` and deal with proposals between families. Within a test the order of
 * lines matters, for later numbers build on what earlier steps spent or changed. A refused `ask`
 * throws the reason, which toThrow looks for.
 */
import { BIRTH, VITALITY } from '@content/children';
import { rowsOf } from '@content/tables';
import { redDotType } from '@script/names/enums/redDots';
import { Life } from '@script/names/enums/wire';
import { AccountRedPointPushPro } from '@script/proto/account';
import { BuildingGetMineInfoOkPro } from '@script/proto/building';
import { MailGetMailListOkPro, MailGetMailListPro } from '@script/proto/mail';
import {
  PartnerAgreeChildrenMarryOkPro,
  PartnerAgreeChildrenMarryPro,
  PartnerApplyChildrenMarryOkPro,
  PartnerApplyChildrenMarryPro,
  PartnerGetChildrenApplyListOkPro,
  PartnerGetChildrenApplyListPro,
  PartnerGetChildrenDetailOkPro,
  PartnerGetChildrenDetailPro,
  PartnerGetChildrenInfoOkPro,
  PartnerGetChildrenInfoPro,
  PartnerGetPlayerChildrenListOkPro,
  PartnerGetPlayerChildrenListPro,
  PartnerGetRecommendChildrenListOkPro,
  PartnerGetRecommendChildrenListPro,
  PartnerGrowChildrenOkPro,
  PartnerGrowChildrenPro,
  PartnerHeartPartnerOkPro,
  PartnerHeartPartnerPro,
  PartnerNameChildrenOkPro,
  PartnerNameChildrenPro,
  PartnerRejectChildrenMarryOkPro,
  PartnerRejectChildrenMarryPro,
  PartnerSelectChildrenLifeOkPro,
  PartnerSelectChildrenLifePro,
  PartnerUseChildrenItemOkPro,
  PartnerUseChildrenItemPro,
} from '@script/proto/partner';
import { TopGetTopListOkPro, TopGetTopListPro } from '@script/proto/top';
import { beforeEach, expect, test } from 'vitest';
import { beauties, meet } from './beauty';
import { clock, growing, profile } from './frame';
import { type Child, childOf, childrenOf } from './nursery';
import { enterGame } from './testing';

const SU = 1001,
  JADE = 10002,
  COINS = 10001,
  CANDY = 70034,
  SINGLE = 1,
  MARRIAGE = 2;
type Visitor = ReturnType<typeof enterGame>;
/**
 * Replaced before each test. The helpers read it when they are called, so they act for the present
 * visitor.
 */
let me: Visitor;
beforeEach(() => {
  me = enterGame();
  // The level decides how many beds are ready and what a lesson costs, so the numbers of the first
  // test hang on it.
  profile(me.player).level = 18;
  meet(me.player, SU);
  me.given([JADE, COINS, CANDY], [10_000, 1e9, 100]);
});
/**
 * Gives the id of the child that was born, or 0 when none was.
 */
const dote = () => me.ask(PartnerHeartPartnerPro, { partnerId: SU }, PartnerHeartPartnerOkPro).childrenId,
  name = (id: number, words: string, learn: number) =>
    me.ask(PartnerNameChildrenPro, { id, name: words, learn }, PartnerNameChildrenOkPro),
  grow = (id: number, learnNum: number) =>
    me.ask(PartnerGrowChildrenPro, { id, learnNum }, PartnerGrowChildrenOkPro),
  choose = (id: number, life: number) =>
    me.ask(PartnerSelectChildrenLifePro, { id, life }, PartnerSelectChildrenLifeOkPro),
  news = () => me.last(PartnerGetChildrenInfoOkPro)!;

test('a child is born of closeness while a bed is free, and learns until it is grown', () => {
  beauties(me.player)[SU]!.intimacy = 10;
  // Doting itself adds closeness, or this loop wouldn't end. It stops 12 short of the threshold,
  // to leave room for what the last call adds.
  while (beauties(me.player)[SU]!.intimacy < BIRTH.intimacy - 12) expect(dote()).toBe(0);
  beauties(me.player)[SU]!.intimacy = BIRTH.intimacy;
  const id = dote();
  // Nobody has asked for the children here: the birth itself brings the news.
  expect(news()).toMatchObject({ ids: [id], partnerIds: [SU], names: [''], stages: [1], mobilityIndex: [0] });
  // two beds are ready at this level
  while (childrenOf(me.player).length < 2) dote();
  // Both beds are taken, so closeness above the threshold no longer helps, however often one
  // dotes.
  expect(Array.from({ length: 40 }, dote)).toEqual(Array(40).fill(0));

  // These three refusals leave the child without a name and a school, so the proper naming below
  // still goes through.
  expect(() => grow(id, 1)).toThrow('先为孩子取名');
  expect(() => name(id, '<b>', 1)).toThrow('不含符号');
  expect(() => name(id, '云小满', 3)).toThrow('学堂还不收');
  name(id, '云小满', 2);
  const coins = me.player.owns(COINS),
    cost = rowsOf('PlayerLevelConfig')[17]!.private_learn_cost;
  grow(id, 4);
  expect(me.player.owns(COINS)).toBe(coins - 4 * cost);
  // Four lessons bring 60 exp, 15 each, and take 4 of the vitality, which stands before the bar.
  // The news has a single entry although there are two children: the one that learned.
  expect(news()).toMatchObject({ exp: [60], mobilityInfos: [expect.stringMatching(`^${VITALITY - 4}\\|`)] });
  expect(() => grow(id, VITALITY)).toThrow('活力不足');
  // VITALITY - 4 were left, and VITALITY - 3 are spent below, so the half hour has to bring back
  // at least one.
  clock.pass(1800);
  expect(() => grow(id, -3)).toThrow('数量有误');
  grow(id, VITALITY - 3);
  // The lessons before used up nearly all vitality; the candies give what the next ones need.
  me.ask(PartnerUseChildrenItemPro, { id, itemId: CANDY, itemNum: 10 }, PartnerUseChildrenItemOkPro);
  // no more lessons are taken, or paid, than it needs
  expect(() => choose(id, SINGLE)).toThrow('还未成年');
  // Far more than are needed: exp ends exactly at the limit in the row of the child's kind, and
  // vitality is left over.
  grow(id, 190);
  expect(childOf(me.player, id).exp).toBe(
    rowsOf('ChildrenConfig').find(row => row.id === news().childrenIds[0])!.exp,
  );
  expect(() => grow(id, 1)).toThrow('已经成年');
  // what would be wasted on a grown child stays in the bag
  expect(() =>
    me.ask(PartnerUseChildrenItemPro, { id, itemId: CANDY, itemNum: 1 }, PartnerUseChildrenItemOkPro),
  ).toThrow('用不上');
  expect(childOf(me.player, id).vitality.amount).toBeGreaterThan(0);
  // A grown child shows an income in the news, but the player gets nothing from it until a life is
  // chosen.
  expect(me.player.figure('childrenIncome')).toBe(0);
  // Taken before the choice, since `choose` brings newer news and the two incomes are compared.
  const [learned] = news().incomes;
  expect(choose(id, SINGLE).itemId).toEqual([JADE]);
  // -1 stands for a single life; a child who still looks for a match has 0 here.
  expect(news()).toMatchObject({ stages: [2], otherIds: [-1] });
  // One digit means within 0.05 of 1.2, which leaves room for rounding.
  expect(news().incomes[0]! / learned!).toBeCloseTo(1.2, 1);
  expect(me.player.figure('childrenIncome')).toBe(news().incomes[0]);
  // The mines' total is sent again after the choice, as text, with the child's income in it.
  expect(me.last(BuildingGetMineInfoOkPro)!.incomeAll).toBe(`${me.player.figure('income')}`);
  expect(() => choose(id, MARRIAGE)).toThrow('已有归宿');
});

/**
 * Plants a grown child who waits for a match and returns its id, one above the number of children:
 * 1 for the first. The names are enough for ids 1 and 2. Incomes in the tests below follow from
 * `skill`.
 */
const adult = (visitor: Visitor, sex: number, skill = 100): number => {
  const id = childrenOf(visitor.player).length + 1,
    child: Child = {
      kind: 100 + sex,
      mother: SU,
      name: `云${'一二三'[id]}`,
      school: 1,
      exp: 600,
      skill,
      vitality: growing(),
      bed: -1,
      life: Life.Marriage,
    };
  // as if the nursery had raised it
  meet(visitor.player, SU);
  // Written straight into the stored part, past birth and lessons; `born` isn't raised.
  (visitor.player.parts.children as { all: Record<number, Child>; born: number }).all[id] = child;
  return id;
};
/**
 * Stage 2 asks for the grown children. The default is looked up at each call, so it is the present
 * `me`.
 */
const hall = (visitor = me) =>
    visitor.ask(PartnerGetChildrenInfoPro, { stage: 2 }, PartnerGetChildrenInfoOkPro),
  propose = (id: number, match: { otherId: number; oid: number }) =>
    me.ask(PartnerApplyChildrenMarryPro, { id, ...match }, PartnerApplyChildrenMarryOkPro);

test('a simulated lord thinks about a proposal, then there is a wedding', () => {
  childrenOf(me.player);
  const son = adult(me, 1),
    candidates = (refresh = false, sex = 2) =>
      me.ask(PartnerGetRecommendChildrenListPro, { refresh, sex }, PartnerGetRecommendChildrenListOkPro),
    first = candidates();
  // Without a refresh the same candidates come again, which keeps the ids in `first` good for the
  // proposal below.
  expect(candidates()).toEqual(first);
  expect(candidates(true).refreshNum).toBe(9);
  expect(candidates().ids).not.toEqual(first.ids);
  const boys = candidates(false, 1);
  // The refusal leaves the son free, or the proposal below would be refused as a second one.
  expect(() => propose(son, { otherId: boys.playerIds[0]!, oid: boys.ids[0]! })).toThrow('性别一致');

  const match = { otherId: first.playerIds[0]!, oid: first.ids[0]! };
  propose(son, match);
  expect(() => propose(son, match)).toThrow('静候佳音');
  // While he waits there is no spouse, so 0, but a time above 0.
  expect([hall().otherIds, hall().applyTimes[0]! > 0]).toEqual([[0], true]);
  // Five minutes are enough for the simulated lord to make up his mind; the next look at the hall
  // shows the wedding.
  clock.pass(300);
  // 150 is the son's skill of 100 and half as much again from the marriage.
  expect(hall()).toMatchObject({ otherIds: [match.otherId], applyTimes: [0], incomes: [150] });
  expect(
    me.ask(PartnerGetPlayerChildrenListPro, { playerId: match.otherId }, PartnerGetPlayerChildrenListOkPro)
      .ids,
  ).not.toContain(match.oid);
  // in-laws are known by their family and kind alone
  const inLaw = { playerId: match.otherId, id: match.otherId, childrenId: first.childrenIds[0]! };
  expect(me.ask(PartnerGetChildrenDetailPro, inLaw, PartnerGetChildrenDetailOkPro).partnerId).toBeGreaterThan(
    0,
  );
  const ranking = me.ask(TopGetTopListPro, { topType: 7 }, TopGetTopListOkPro);
  expect(ranking).toMatchObject({ myValue: '150' });
});

test('two players marry their children; other suitors are sent away', () => {
  const friend = enterGame();
  for (const { player } of [me, friend]) childrenOf(player);
  const son = adult(me, 1),
    daughter = adult(friend, 2, 30),
    suits = () => friend.ask(PartnerGetChildrenApplyListPro, {}, PartnerGetChildrenApplyListOkPro);
  // Two suitors are there before any player has proposed, so the friend has somebody to send away.
  expect(suits().applyIds).toHaveLength(2);
  propose(son, { otherId: friend.player.id, oid: daughter });
  expect(friend.last(AccountRedPointPushPro)!.redPointId).toBe(redDotType.Marriage);
  // Both lists have the same order, so the place of a player's id leads to his proposal.
  const { applyIds, playerIds } = suits(),
    own = applyIds[playerIds.indexOf(me.player.id)]!;
  friend.ask(
    PartnerRejectChildrenMarryPro,
    { applyIds: applyIds.filter(apply => apply !== own) },
    PartnerRejectChildrenMarryOkPro,
  );
  expect(suits().applyIds).toEqual([own]);
  expect(
    friend.ask(PartnerAgreeChildrenMarryPro, { applyId: own }, PartnerAgreeChildrenMarryOkPro).itemId,
  ).toEqual([JADE]);
  expect([hall().otherIds, hall(friend).otherIds]).toEqual([[friend.player.id], [me.player.id]]);
  // The sums fit the spouse's skill being added up to half of one's own: 100 + 30 for the son, 30
  // + 15 for the daughter.
  expect([hall().incomes, hall(friend).incomes]).toEqual([[130], [45]]);
  // The new name shows at once, so it is looked up on reading and not kept from the wedding day.
  profile(friend.player).name = '易新名';
  expect(hall().otherNames).toEqual(['易新名']);
  // An accepted proposal leaves the list, and agreeing to it again is refused.
  expect(suits().applyIds).toEqual([]);
  expect(() =>
    friend.ask(PartnerAgreeChildrenMarryPro, { applyId: own }, PartnerAgreeChildrenMarryOkPro),
  ).toThrow('已作罢');
});

test('two families who ask each other may both agree', () => {
  const friend = enterGame(),
    son = adult(me, 1),
    daughter = adult(friend, 2),
    agree = (who: Visitor, family: Visitor) => {
      // `lists` is declared further down; that works because `agree` isn't called before it is
      // filled.
      const { applyIds, playerIds } = lists.get(who)!;
      return who.ask(
        PartnerAgreeChildrenMarryPro,
        { applyId: applyIds[playerIds.indexOf(family.player.id)] },
        PartnerAgreeChildrenMarryOkPro,
      ).itemId;
    };
  propose(son, { otherId: friend.player.id, oid: daughter });
  friend.ask(
    PartnerApplyChildrenMarryPro,
    { id: daughter, otherId: me.player.id, oid: son },
    PartnerApplyChildrenMarryOkPro,
  );
  // Both lists are fetched before anybody agrees, so the second agreement names a proposal that
  // the first wedding has already settled.
  const lists = new Map(
    [me, friend].map(who => [
      who,
      { ...who.ask(PartnerGetChildrenApplyListPro, {}, PartnerGetChildrenApplyListOkPro) },
    ]),
  );
  // The friend agrees first and gets the jade. The second agreement isn't refused, but brings
  // nothing more.
  expect([agree(friend, me), agree(me, friend)]).toEqual([[JADE], []]);
});
test('whoever has married somebody else is no longer waited for, and he who waited hears of it', () => {
  const [rival, friend] = [enterGame(), enterGame()];
  for (const { player } of [me, rival, friend]) childrenOf(player);
  // One daughter for two suitors: both proposals below name her.
  const daughter = { otherId: friend.player.id, oid: adult(friend, 2) };
  propose(adult(me, 1), daughter);
  rival.ask(
    PartnerApplyChildrenMarryPro,
    { id: adult(rival, 1), ...daughter },
    PartnerApplyChildrenMarryOkPro,
  );
  const { applyIds, playerIds } = friend.ask(
    PartnerGetChildrenApplyListPro,
    {},
    PartnerGetChildrenApplyListOkPro,
  );
  friend.ask(
    PartnerAgreeChildrenMarryPro,
    { applyId: applyIds[playerIds.indexOf(me.player.id)] },
    PartnerAgreeChildrenMarryOkPro,
  );
  // 0 and 0: neither married nor waiting, so the rival's son is free again.
  expect(hall(rival)).toMatchObject({ otherIds: [0], applyTimes: [0] });
  expect(rival.ask(MailGetMailListPro, {}, MailGetMailListOkPro).mailTitle).toContain('亲事作罢');
});
