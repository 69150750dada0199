// How he raises his people: the ablest take the field, and all that strengthens them is bought as far as it lasts.
import { held } from '@content/goods';
import { rowsOf } from '@content/tables';
import { TALENTS } from '@script/names/enums';
import { CCYID, GoodId, RecruitProps } from '@script/names/enums/goods';
import {
  EmployeeActiveEmployeeSkillPro,
  EmployeeAddEmployeePro,
  EmployeeDefendEmployeePro,
  EmployeeDestroyEmployeeOkPro,
  EmployeeDestroyEmployeePro,
  EmployeeUpEmployeeHeartPro,
  EmployeeUpEmployeeLevelPro,
  EmployeeUpEmployeeQualityPro,
  EmployeeUpEmployeeSkillPro,
  EmployeeUpEmployeeStarPro,
  EmployeeUpRelationLevelPro,
} from '@script/proto/employee';
import { PlayerSelectItemPro, PlayerUpPlayerGeniusLevelPro, PlayerUseItemPro } from '@script/proto/player';
import {
  TradeBuySingleItemPro,
  TradeLotteryEmployeeHighPro,
  TradeLotteryEmployeeNormalPro,
  TradeLotteryEmployeeWishPro,
} from '@script/proto/trade';
import { discipleOf, disciples, personOf, skillLevels } from '../../server/disciple';
import { bag, idsIn, numbers } from '../../server/frame';
import { gradeOf } from '../../server/grades';
import { equip } from './gear';
import { type Hand, inTurn } from './hand';

/** jade that he keeps for writs and energy */
export const SAVINGS = 1000;
const PEOPLE = rowsOf('EmployeeConfig'),
  FETTERS = rowsOf('EmployeeRelationConfig'),
  QUALITIES = rowsOf('EmployeeQualityConfig'),
  CHOICES = rowsOf('SelectShopItemConfig'),
  WISHES = rowsOf('LotteryWish'),
  /** at least so many pieces go into the first star, and so many more into each further one */
  PIECES_OF_STAR = 5,
  USABLE = new Set(
    rowsOf('ShopItemConfig')
      .filter(({ id, use_effect }) => held(id) || use_effect.startsWith('time') || id === GoodId.Invitation)
      .map(({ id }) => id),
  ),
  /** whoever has learned so much is worth a rebirth when a better one takes his place */
  TRAINED = 40;

/** opens and takes what the bag holds; where he may choose, it is what he has least of */
function unpack(hand: Hand) {
  const { player } = hand,
    stock = (id: number) => Number(!!disciples(player)[id]) + player.owns(id);
  for (const { id: itemId, select_id } of CHOICES)
    while (player.owns(itemId)) {
      const options = numbers(select_id).map(stock),
        chosen = options.indexOf(Math.min(...options)),
        selectNum = options.map((_, place) => Number(place === chosen)).join('|');
      if (!hand.does(PlayerSelectItemPro, { itemId, selectNum })) break;
    }
  for (const { id, num } of Object.values(bag(hand.player)))
    if (USABLE.has(id)) hand.does(PlayerUseItemPro, { itemId: id, useNum: Math.min(999, num) });
}
function recruit(hand: Hand) {
  const stranger = WISHES.find(({ item_id }) => !disciples(hand.player)[item_id]);
  hand.does(TradeLotteryEmployeeWishPro, { wishId: (stranger ?? WISHES[0]!).id });
  while (
    hand.player.owns(CCYID.JADE) > SAVINGS &&
    hand.does(TradeBuySingleItemPro, { itemId: RecruitProps.high, itemNum: 1 })
  );
  for (const lotteryNum of [10, 1]) {
    hand.repeats(TradeLotteryEmployeeHighPro, { lotteryNum });
    hand.repeats(TradeLotteryEmployeeNormalPro, { lotteryNum });
  }
  for (const { id, piece_item, piece_count } of PEOPLE)
    if (!disciples(hand.player)[id] && hand.player.owns(piece_item) >= +piece_count)
      hand.does(EmployeeAddEmployeePro, { employeeId: id });
}
/** the ablest, as many as may take the field */
export function lineUp({ player }: Hand) {
  const worth = (id: number) => {
    const { quality, star, level } = discipleOf(player, id);
    return 1000 * quality + 20 * star + level / 10;
  };
  return idsIn(disciples(player))
    .sort((one, other) => worth(other) - worth(one))
    .slice(0, gradeOf(player).emp_num);
}
function choose(hand: Hand) {
  const { player } = hand,
    best = lineUp(hand);
  for (const id of idsIn(disciples(player)))
    if (discipleOf(player, id).defend && !best.includes(id)) {
      hand.does(EmployeeDefendEmployeePro, { employeeId: id, defend: 0 });
      if (discipleOf(player, id).level > TRAINED) hand.does(EmployeeDestroyEmployeePro, { employeeId: id });
    }
  for (const id of best)
    if (!discipleOf(player, id).defend) hand.does(EmployeeDefendEmployeePro, { employeeId: id, defend: 1 });
  return best;
}
/**
 * Somebody of a lower quality begins anew with a better one: what he has learned comes back, and he learns it again.
 * One in a visit, when there is enough for it.
 */
export function ennoble(hand: Hand) {
  const { player } = hand;
  for (const employeeId of lineUp(hand)) {
    const { quality } = discipleOf(player, employeeId),
      { consume, max_quality_level, property_type, piece_item } = personOf(employeeId),
      step = QUALITIES.find(row => row.type === property_type && row.quality === quality);
    if (quality >= max_quality_level || !step) continue;
    const [cultivation, jade] = numbers(step.item_nums) as [number, number],
      { itemId, itemNum } = hand.hears(
        EmployeeDestroyEmployeePro,
        { employeeId, showItem: true },
        EmployeeDestroyEmployeeOkPro,
      )!,
      after = (id: number) => player.owns(id) + +(itemNum[itemId.indexOf(id)] ?? 0);
    if (player.owns(CCYID.JADE) < SAVINGS / 2 + consume + jade) continue;
    if (after(piece_item) < 2 * step.piece_num || after(CCYID.XIUWEI) < 4 * cultivation) continue;
    hand.does(EmployeeDefendEmployeePro, { employeeId, defend: 0 });
    hand.does(EmployeeDestroyEmployeePro, { employeeId });
    hand.does(EmployeeUpEmployeeQualityPro, { employeeId });
    hand.does(EmployeeDefendEmployeePro, { employeeId, defend: 1 });
    return;
  }
}
/** the lowest first, a few levels at a time */
function teach(hand: Hand, team: number[]) {
  const levelOf = (id: number) => discipleOf(hand.player, id).level,
    top = gradeOf(hand.player).emp_level;
  let taught = 0;
  for (;;) {
    const [lowest] = team.filter(id => levelOf(id) < top).sort((one, other) => levelOf(one) - levelOf(other));
    if (
      !lowest ||
      !hand.does(EmployeeUpEmployeeLevelPro, { employeeId: lowest, level: 1 + Math.floor(top / 40) })
    )
      return taught;
    taught++;
  }
}
/** the cheapest lessons first: one for each in turn */
function practise(hand: Hand, team: number[]) {
  const lessons = team.flatMap(employeeId => {
    const levels = skillLevels(employeeId, discipleOf(hand.player, employeeId));
    return numbers(personOf(employeeId).skills).flatMap((skillId, place) => {
      const lesson = { employeeId, skillId },
        isKnown = levels[place]! > 0 || (!levels[place] && hand.does(EmployeeActiveEmployeeSkillPro, lesson));
      return isKnown ? lesson : [];
    });
  });
  inTurn(lessons, lesson => hand.does(EmployeeUpEmployeeSkillPro, lesson));
}

/** tells how many lessons were taken */
export function train(hand: Hand) {
  unpack(hand);
  recruit(hand);
  return teach(hand, choose(hand));
}
/** what takes its time: he does it once in a visit */
export function strengthen(hand: Hand) {
  const { player } = hand,
    team = lineUp(hand);
  for (const { id, piece_item, max_star_level } of PEOPLE) {
    const starOf = () => disciples(player)[id]?.star ?? Infinity,
      isReady = () => starOf() < max_star_level && player.owns(piece_item) >= PIECES_OF_STAR * (starOf() + 1);
    while (isReady() && hand.does(EmployeeUpEmployeeStarPro, { employeeId: id }));
  }
  for (const employeeId of team) hand.repeats(EmployeeUpEmployeeHeartPro, { employeeId });
  equip(hand, team);
  for (const { id } of FETTERS) hand.repeats(EmployeeUpRelationLevelPro, { relationId: id });
  for (const { id } of TALENTS)
    hand.repeats(PlayerUpPlayerGeniusLevelPro, { geniusId: [`${id}`], upLevel: ['1'] });
}
/** what he does with coins that the march has left */
export const spendCoins = (hand: Hand) => practise(hand, lineUp(hand));
