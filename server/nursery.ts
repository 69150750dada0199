// The nursery: children are born, named, taught, and choose their lives when they are grown.
import { BIRTH, CHARMS, GIFT_CHANCES, VITALITY, earningShare, lessonOf } from '@content/children';
import { earning } from '@content/economy';
import { functionOf } from '@content/functions';
import { rowsById, rowsOf, settings } from '@content/tables';
import { GoodId } from '@script/names/enums/goods';
import { Tunable } from '@script/names/enums/tunables';
import { Life } from '@script/names/enums/wire';
import {
  PartnerGetChildrenInfoOkPro,
  PartnerGrowChildrenOkPro,
  PartnerGrowChildrenPro,
  PartnerNameChildrenOkPro,
  PartnerNameChildrenPro,
  PartnerSelectChildrenLifeOkPro,
  PartnerSelectChildrenLifePro,
  PartnerUseChildrenItemOkPro,
  PartnerUseChildrenItemPro,
} from '@script/proto/partner';
import { hasLifelongCard } from './cards';
import {
  type Growing,
  type Player,
  COINS,
  awake,
  between,
  change,
  draw,
  figure,
  growing,
  grown,
  mirror,
  numbers,
  on,
  part,
  playerOf,
  profile,
  refuse,
  reply,
  sum,
} from './frame';
import { gradeOf } from './grades';
import { isPersonName } from './names';

/** a child of another lord, whom one may marry */
export interface Match {
  id: number;
  kind: number;
  name: string;
  income: number;
  lord: number;
  lordName: string;
}
export interface Child {
  /** ChildrenConfig id */
  kind: number;
  mother: number;
  /** empty until its father has thought of one */
  name: string;
  /** ChildrenLearnConfig id, chosen with the name */
  school: number;
  exp: number;
  /** coins a second that it has learned to earn */
  skill: number;
  vitality: Growing;
  /** its place in the nursery, kept until it is of age */
  bed: number;
  life: Life;
  /** whom it has married, and when; `apply` is the spouse's own proposal, if there was one */
  spouse?: Match & { since: number; apply?: number };
  /** whom it has proposed to; `until` then an answer comes, or none */
  proposal?: Match & { apply: number; until: number };
}

const KINDS = rowsById('ChildrenConfig'),
  SCHOOLS = rowsById('ChildrenLearnConfig'),
  { value4: privateFrom, value5: publicFrom } = settings(Tunable.Schools),
  /** sect levels from which on each school takes children */
  ADMISSIONS = [0, +privateFrom, +publicFrom],
  /** sect level, VIP level and point of the campaign that each bed asks for */
  BEDS = settings(Tunable.Beds),
  [levels, vips, points] = [BEDS.value2, BEDS.value3, BEDS.value4].map(numbers) as [
    number[],
    number[],
    number[],
  ],
  OPENS_AT = functionOf('UIOffspringMainView').player_level,
  /** seconds until a child is ready for another lesson */
  REST = 60 * rowsOf('MobilityConfig').find(row => row.id === 11002)!.recovery;

export const nursery = part('children', () => ({ born: 0, all: {} as Record<number, Child> }));
awake(
  'children',
  player => nursery(player).all,
  ({ kind }) => KINDS.has(kind),
);
export const childrenOf = (player: Player) =>
    Object.entries(nursery(player).all).map(([id, child]) => ({ id: +id, child })),
  childOf = (player: Player, id: number) => nursery(player).all[id] ?? refuse('没有这个孩子'),
  kindOf = (id: number) => KINDS.get(id)!;

export function freeBeds(player: Player) {
  const taken = childrenOf(player).map(({ child }) => child.bed);
  return levels.flatMap((level, bed) =>
    player.level >= level &&
    profile(player).vip >= vips[bed]! &&
    player.figure('point') >= points[bed]! &&
    !taken.includes(bed)
      ? bed
      : [],
  );
}
/** A child may be born of time spent with a beauty. Its id, or 0. */
export function birth(
  player: Player,
  mother: number,
  { intimacy, charm }: { intimacy: number; charm: number },
) {
  const own = nursery(player),
    [bed] = freeBeds(player),
    isBlessed = !own.born || between(1, 100) <= 100 * BIRTH.chance;
  if (player.level < OPENS_AT || bed === undefined || intimacy < BIRTH.intimacy || !isBlessed) return 0;
  const hopes = 1 + CHARMS.filter(step => charm >= step).length,
    gift = Math.max(...Array.from({ length: hopes }, () => draw(GIFT_CHANCES)));
  own.all[++own.born] = {
    kind: 100 * (gift + 1) + between(1, 2),
    mother,
    name: '',
    school: 0,
    exp: 0,
    skill: 0,
    vitality: growing(VITALITY, 1 / REST),
    bed,
    life: Life.Growing,
  };
  return own.born;
}

/** coins a second: a spouse adds as much as the child's own half, and titles of beauties raise it all */
export function incomeOf(player: Player, { kind, skill, life, spouse }: Child) {
  const alone = life === Life.Single ? (skill * kindOf(kind).alone_rate) / 1000 : 0,
    shared = Math.min(spouse?.income ?? 0, skill / 2);
  return Math.floor((skill + alone + shared) * (1 + player.figure('childrenBonus')));
}
figure('children', player => childrenOf(player).length);
figure('childrenIncome', player =>
  sum(
    childrenOf(player).filter(({ child }) => child.life !== Life.Growing),
    ({ child }) => incomeOf(player, child),
  ),
);

/** lessons that it can take; the client's clock may run a moment ahead */
const readyFor = ({ vitality }: Child) => Math.floor(grown(vitality, VITALITY) + 0.001);
/** these, when it will be ready for one more, and how many a rested child can take */
function vitalityOf(child: Child) {
  const { vitality } = child,
    ready = readyFor(child),
    next = ready < VITALITY ? vitality.since + Math.ceil((ready + 1 - vitality.amount) * REST) : 0;
  return [ready, next, VITALITY].join('|');
}
export function tellOf(player: Player, ids: number[]) {
  const all = ids.map(id => childOf(player, id)),
    column = <Value>(value: (child: Child) => Value) => all.map(value);
  return reply(PartnerGetChildrenInfoOkPro, {
    ids,
    childrenIds: column(({ kind }) => kind),
    partnerIds: column(({ mother }) => mother),
    stages: column(({ life }) => (life === Life.Growing ? 1 : 2)),
    names: column(({ name }) => name),
    exp: column(({ exp }) => exp),
    baseIncomes: column(() => 0),
    incomes: column(child => incomeOf(player, child)),
    learns: column(({ school }) => school),
    mobilityIndex: column(({ bed }) => Math.max(0, bed)),
    mobilityInfos: column(vitalityOf),
    otherIds: column(({ life, spouse }) => (life === Life.Single ? -1 : (spouse?.lord ?? 0))),
    // he may have taken another name since the wedding
    otherNames: column(({ spouse }) => playerOf(spouse?.lord ?? 0)?.name ?? spouse?.lordName ?? ''),
    otherChildrenIds: column(({ spouse }) => spouse?.kind ?? 0),
    marryTimes: column(({ spouse }) => spouse?.since ?? 0),
    applyTimes: column(({ proposal }) => proposal?.until ?? 0),
    advCard: hasLifelongCard(player),
  });
}
mirror(
  player => ({
    ...Object.fromEntries(
      childrenOf(player).map(({ id, child }) => [id, [child, vitalityOf(child), incomeOf(player, child)]]),
    ),
    card: hasLifelongCard(player),
  }),
  (player, changed: (number | string)[]) =>
    tellOf(
      player,
      changed.filter(key => typeof key === 'number'),
    ),
);

on(PartnerNameChildrenPro, (player, { id, name, learn }) => {
  const child = childOf(player, id);
  if (child.name) refuse('孩子已有名字');
  if (!isPersonName(name.trim())) refuse('名字须为1至6个字，不含符号');
  if (player.level < (ADMISSIONS[learn - 1] ?? Infinity)) refuse('学堂还不收这个孩子');
  Object.assign(child, { name: name.trim(), school: learn });
  return reply(PartnerNameChildrenOkPro);
});

on(PartnerGrowChildrenPro, (player, { id, learnNum }) => {
  const child = childOf(player, id),
    { exp, quality } = kindOf(child.kind),
    school = SCHOOLS.get(child.school) ?? refuse('请先为孩子取名'),
    lesson = lessonOf(school.id),
    left = exp - child.exp,
    lessons = Math.min(learnNum, Math.ceil(left / lesson)),
    { private_learn_cost, public_learn_cost } = gradeOf(player);
  if (!left) refuse('子嗣已经成年');
  if (lessons < 1) refuse('数量有误');
  if (readyFor(child) < lessons) refuse('活力不足');
  player.pay(COINS, [0, private_learn_cost, public_learn_cost][school.id - 1]!, lessons);
  const learned = Math.min(left, lessons * lesson);
  change(child.vitality, -lessons, VITALITY);
  child.exp += learned;
  child.skill += (earning(player.level) * earningShare(quality) * learned) / exp / 100;
  player.did('teach', lessons);
  return reply(PartnerGrowChildrenOkPro, player.grant(school.item_id, school.item_num, lessons));
});

on(PartnerUseChildrenItemPro, (player, { id, itemId, itemNum }) => {
  const { vitality, kind, exp } = childOf(player, id);
  if (itemId !== GoodId.Candy || exp >= kindOf(kind).exp) refuse('孩子用不上此物');
  player.pay(itemId, 1, itemNum);
  change(vitality, VITALITY * itemNum, VITALITY);
  return reply(PartnerUseChildrenItemOkPro);
});

on(PartnerSelectChildrenLifePro, (player, { id, life }) => {
  const child = childOf(player, id),
    { exp, item_ids, item_nums } = kindOf(child.kind);
  if (child.exp < exp) refuse('孩子还未成年');
  if (child.life !== Life.Growing) refuse('孩子已有归宿');
  if (life !== Life.Single && life !== Life.Marriage) refuse('没有这条路');
  Object.assign(child, { life, bed: -1 });
  return reply(PartnerSelectChildrenLifeOkPro, player.grant(item_ids, item_nums));
});
