// The beauties: whom the player has met, what became of their friendship, and what they wear.
import { bondsOfBeauty } from '@content/beauties';
import { BEAUTIES, BEAUTY_SKINS } from '@content/beauty-list';
import { goalOf } from '@content/goals';
import { rowsById, rowsOf, settings } from '@content/tables';
import { CCYID, GoodId } from '@script/names/enums/goods';
import { Tunable } from '@script/names/enums/tunables';
import {
  PartnerAddPartnerOkPro,
  PartnerAddPartnerPro,
  PartnerChangePartnerDecorationOkPro,
  PartnerChangePartnerDecorationPro,
  PartnerChangePartnerPositionOkPro,
  PartnerChangePartnerPositionPro,
  PartnerCommitPartnerEventOkPro,
  PartnerCommitPartnerEventPro,
  PartnerGetPartnerInfoOkPro,
  PartnerGetPartnerInfoPro,
  PartnerHeartPartnerOkPro,
  PartnerHeartPartnerPro,
  PartnerSendPartnerGiftOkPro,
  PartnerSendPartnerGiftPro,
  PartnerUpPartnerRelationOkPro,
  PartnerUpPartnerRelationPro,
  PartnerUsePartnerItemOkPro,
  PartnerUsePartnerItemPro,
} from '@script/proto/partner';
import { useOf } from './bag';
import { disciples } from './disciple';
import {
  type Player,
  awake,
  between,
  change,
  deeds,
  figure,
  goodOf,
  growing,
  grown,
  idsIn,
  mirror,
  numbers,
  on,
  onBeat,
  part,
  pick,
  profile,
  refuse,
  reply,
  sum,
} from './frame';
import { birth, childrenOf, freeBeds } from './nursery';

/**
 * What a player keeps of one beauty. `bonds` runs parallel to `bondsOfBeauty` of her id, so a
 * place in one is the same place in the other.
 */
interface Beauty {
  intimacy: number;
  charm: number;
  exp: number;
  /** levels of her bonds */
  bonds: number[];
  /**
   * Id of her title, a key of `POSITIONS`; the children's bonus looks it up without a fallback, so
   * it must have a row there.
   */
  position: number;
  /** 0 for the dress in which she came */
  wear: number;
  skins: number[];
}
/**
 * `BONDS` is keyed by bond and level together, as in "7 3" for level 3 of bond 7. `ENERGY` is read
 * by VIP level as its index, so its rows must stand in that order from 0.
 */
const ROWS = rowsById('PartnerConfig'),
  POSITIONS = rowsById('PartnerPositionConfig'),
  BONDS = new Map(rowsOf('PartnerRelationConfig').map(row => [`${row.relation} ${row.level}`, row])),
  ENERGY = rowsOf('VipLevelConfig').map(row => row.partner_event_num),
  setting = (id: Tunable) => numbers(settings(id).value1),
  [ONE_KEY_VIP] = setting(Tunable.SummonAll),
  GIFTS = setting(Tunable.BeautyGifts),
  FIRST_MET = setting(Tunable.FirstBeauties),
  PASTIMES = [72020, 72021, 72022, 72023];
/** seconds until a point of energy comes back; an invitation brings some at once */
const RECOVERY = 3600,
  INVITED = 5;

export const beauties = part('beauties', (): Record<number, Beauty> => ({}));
awake('beauties', beauties, (_, id) => ROWS.has(id));
const energy = part('beautyEnergy', () => growing(ENERGY[0], 1 / RECOVERY)),
  /** how often each was doted on: every day begins at the lowest price */
  dotes = part('dotes', (): Record<number, number> => ({}), 'daily');

const idsOf = (player: Player) => idsIn(beauties(player));
const beautyOf = (player: Player, id: number) => beauties(player)[id] ?? refuse('尚未结识这位红颜');
/**
 * Only whole points can be spent or shown: 1.9 counts as 1, and the stored value keeps the
 * fraction. The limit is looked up at each call, so a change of VIP level takes effect at once.
 */
const mostEnergy = (player: Player) => ENERGY[profile(player).vip]!,
  energyOf = (player: Player) => Math.floor(grown(energy(player), mostEnergy(player))),
  addEnergy = (player: Player, points: number) => change(energy(player), points, mostEnergy(player));

/** She joins those whom the player has met; whoever is there already stays as she is. */
export function meet(player: Player, id: number) {
  // The row gives the values she starts with, and an unknown id is refused before anything is
  // stored.
  const { intimacy, charm, position } = ROWS.get(id) ?? refuse('没有这位红颜'),
    skins = BEAUTY_SKINS.filter(skin => skin.beauty === id && skin.isFirst).map(skin => skin.id);
  beauties(player)[id] ??= {
    intimacy,
    charm,
    position,
    skins,
    exp: 0,
    wear: 0,
    bonds: bondsOfBeauty(id).map(() => 1),
  };
}
/**
 * The names in `gain` are those of the fields to raise, and what isn't named stays as it is. There
 * is no upper limit here, and a beauty whom the player hasn't met is refused.
 */
function befriend(player: Player, id: number, gain: Partial<Record<'intimacy' | 'charm' | 'exp', number>>) {
  const beauty = beautyOf(player, id);
  for (const [name, more] of Object.entries(gain)) beauty[name as keyof typeof gain] += more;
}

/**
 * The reply is made of columns: the entry at a place in each list belongs to the id at that place
 * in `partnerId`. Energy and free beds belong to the player and are sent even when `ids` is empty.
 */
function listOf(player: Player, ids: number[]) {
  const all = ids.map(id => beautyOf(player, id)),
    column = <Value>(value: (beauty: Beauty) => Value) => all.map(value);
  return reply(PartnerGetPartnerInfoOkPro, {
    partnerId: ids,
    intimacy: column(({ intimacy }) => intimacy),
    charm: column(({ charm }) => charm),
    exp: column(({ exp }) => exp),
    relations: ids.map(id => bondsOfBeauty(id).join('|')),
    relationLevels: column(({ bonds }) => bonds.join('|')),
    positions: column(({ position }) => position),
    wear: column(({ wear }) => wear),
    decorations: column(({ skins }) => skins.join('|')),
    children: ids.map(id => childrenOf(player).filter(({ child }) => child.mother === id).length),
    heartNums: ids.map(id => dotes(player)[id] ?? 0),
    eventNum: energyOf(player),
    childrenNum: freeBeds(player).length,
  });
}
// The first function gives what is compared, the second the message for the keys that differ.
// Dotes are included so that their daily reset reaches the client too. The keys `energy` and
// `beds` are no ids and are filtered out; the list is then empty, but it still carries both
// numbers.
mirror(
  player => ({
    ...Object.fromEntries(idsOf(player).map(id => [id, [beautyOf(player, id), dotes(player)[id]]])),
    energy: energyOf(player),
    beds: freeBeds(player),
  }),
  (player, changed: (number | string)[]) =>
    listOf(
      player,
      changed.filter(key => typeof key === 'number'),
    ),
);
figure('beauties', player => idsOf(player).length);
// a title counts once, however many hold it
figure('childrenBonus', player =>
  sum(
    [...new Set(Object.values(beauties(player)).map(({ position }) => position))],
    position => POSITIONS.get(position)!.add_rate / 1000,
  ),
);

/** what a goal asks for has come about, ever since the sect was founded */
function isReached(player: Player, words: string) {
  // Counted kinds are measured by the tally of deeds, others by the figure as it stands now.
  // Exactly `need` is enough.
  const { kind, need, of, counted } = goalOf(words);
  return (counted ? (deeds(player)[kind] ?? 0) : player.figure(kind, of)) >= need;
}
/** Whoever has heard enough of the sect comes. The first one is chosen by the player. */
onBeat(player => {
  const known = beauties(player);
  // Without this, a beauty whose goal is reached could come before the first choice, which is
  // refused once anyone is there.
  if (!idsOf(player).length) return;
  for (const { id, goal } of BEAUTIES) if (!known[id] && isReached(player, goal)) meet(player, id);
});
// An empty `partnerId` asks for all. Ids whom the player hasn't met are dropped here, as `listOf`
// would refuse the whole request for one of them.
on(PartnerGetPartnerInfoPro, (player, { partnerId }) =>
  listOf(
    player,
    idsOf(player).filter(id => !partnerId.length || partnerId.includes(id)),
  ),
);
on(PartnerAddPartnerPro, (player, { partnerId }) => {
  if (idsOf(player).length || !FIRST_MET.includes(partnerId)) refuse('初遇的红颜已经选定');
  meet(player, partnerId);
  return reply(PartnerAddPartnerOkPro);
});

/** One of those whom the player has met comes for each point of energy. */
on(PartnerCommitPartnerEventPro, (player, { eventNum }) => {
  // -1 spends all the energy there is; any other number counts as a single summons.
  const isFast = eventNum === -1,
    ids = idsOf(player),
    times = isFast ? energyOf(player) : 1;
  if (!ids.length) refuse('尚未结识红颜');
  if (isFast && profile(player).vip < ONE_KEY_VIP!) refuse(`VIP${ONE_KEY_VIP}解锁一键传唤`);
  // With no energy left a fast summons has `times` 0, and 0 < 0 would let it pass; the minimum of
  // 1 refuses it.
  if (energyOf(player) < Math.max(1, times)) refuse('次数不足');
  addEnergy(player, -times);
  // Each point draws anew, so a beauty may come several times and gains each time, though the
  // reply names her once.
  const guests = Array.from({ length: times }, () => pick(ids));
  for (const id of guests)
    befriend(player, id, { intimacy: between(2, 4), charm: between(6, 12), exp: between(20, 40) });
  player.did('dote', times);
  // Only a single summons can bring a child, and 0 stands for none.
  const newborn = isFast ? 0 : birth(player, guests[0]!, beautyOf(player, guests[0]!));
  return reply(PartnerCommitPartnerEventOkPro, {
    partnerIds: [...new Set(guests)],
    childrenIds: newborn ? [`${newborn}`] : [],
  });
});

/** The price is that of the first step which today's count has not passed. */
function doteCost(player: Player, id: number) {
  // With steps 10|20 and prices 40|80, a count of 10 costs 40 and 11 costs 80. Past the last step
  // `findIndex` gives -1, and `at(-1)` then takes the last price, so it stays at its highest.
  const { heart_count, heart_cost } = ROWS.get(id)!,
    step = numbers(heart_count).findIndex(most => (dotes(player)[id] ?? 0) <= most);
  return numbers(heart_cost).at(step)!;
}
on(PartnerHeartPartnerPro, (player, { partnerId }) => {
  const gain = { intimacy: between(8, 12), exp: between(40, 60) };
  // Called for its refusal alone: it stops the request before any jade is paid.
  beautyOf(player, partnerId);
  // The price must be taken before the count goes up, or each doting would be charged as the next
  // one.
  player.pay(CCYID.JADE, doteCost(player, partnerId));
  dotes(player)[partnerId] = (dotes(player)[partnerId] ?? 0) + 1;
  befriend(player, partnerId, gain);
  player.did('dote');
  return reply(PartnerHeartPartnerOkPro, {
    addIntimacy: gain.intimacy,
    addExp: gain.exp,
    childrenId: birth(player, partnerId, beautyOf(player, partnerId)),
  });
});

/** A gift says what it does: type=1|num=5 is intimacy, type=2 is charm. */
function give(player: Player, id: number, item: number, num: number) {
  // Only the values behind the equals signs are read, by their order: "type=1|num=5" becomes 1 and
  // 5, and three such gifts bring 15 intimacy.
  const [type, amount] = goodOf(item)
    .use_effect.split('|')
    .map(part => Number(part.split('=')[1])) as [number, number];
  player.pay(item, 1, num);
  befriend(player, id, { [type === 1 ? 'intimacy' : 'charm']: amount * num });
}
on(PartnerSendPartnerGiftPro, (player, { partnerId, itemId, num }) => {
  if (!GIFTS.includes(itemId)) refuse('她不收这样的礼物');
  give(player, partnerId, itemId, num);
  return reply(PartnerSendPartnerGiftOkPro);
});
// These items are used one at a time, and work through the same effect text as gifts.
on(PartnerUsePartnerItemPro, (player, { partnerId, itemId }) => {
  if (!PASTIMES.includes(itemId)) refuse('此物不能这样使用');
  give(player, partnerId, itemId, 1);
  return reply(PartnerUsePartnerItemOkPro);
});
useOf(GoodId.Invitation, (player, num) => {
  addEnergy(player, INVITED * num);
  return `红颜精力恢复${INVITED * num}点`;
});

on(PartnerUpPartnerRelationPro, (player, { partnerId, relationId }) => {
  // For a bond that isn't hers `indexOf` gives -1, the level is undefined, and the key built from
  // it finds no row, so the refusal covers this case as well.
  const beauty = beautyOf(player, partnerId),
    place = bondsOfBeauty(partnerId).indexOf(relationId),
    row = BONDS.get(`${relationId} ${beauty.bonds[place]}`) ?? refuse('她没有这段羁绊'),
    { act_emp, relation_unlocks } = ROWS.get(partnerId)!;
  if (beauty.intimacy < numbers(relation_unlocks)[place]!) refuse('亲密度不足');
  // One of the listed disciples is enough, and where `act_emp` is empty none is asked for.
  if (act_emp && !numbers(act_emp).some(id => disciples(player)[id])) refuse('尚未拥有与她有缘的弟子');
  if (row.max) refuse('羁绊已至最高');
  if (beauty.exp < row.exp) refuse('红颜经验不足');
  // The row is that of the present level, so its `exp` is the price of leaving that level.
  // Experience is spent, and what is over remains for other bonds.
  beauty.exp -= row.exp;
  beauty.bonds[place]!++;
  return reply(PartnerUpPartnerRelationOkPro);
});

on(PartnerChangePartnerPositionPro, (player, { partnerId, position }) => {
  const beauty = beautyOf(player, partnerId),
    { intimacy, charm, member } = POSITIONS.get(position) ?? refuse('没有这个位分'),
    holders = Object.values(beauties(player)).filter(other => other.position === position);
  // Checked before the places are counted, so she is never among the `holders` that stand in her
  // own way.
  if (beauty.position === position) refuse('红颜已位于当前位分');
  if (beauty.intimacy < intimacy || beauty.charm < charm) refuse('未满足册封条件');
  if (holders.length >= member) refuse('这个位分已无空席');
  // Holders are counted from the beauties themselves, so this one write also frees the place she
  // had before.
  beauty.position = position;
  return reply(PartnerChangePartnerPositionOkPro, { partnerId, position });
});

on(PartnerChangePartnerDecorationPro, (player, { partnerId, decorationId }) => {
  const beauty = beautyOf(player, partnerId);
  if (!beauty.skins.includes(decorationId)) refuse('尚未拥有这件华裳');
  beauty.wear = decorationId;
  return reply(PartnerChangePartnerDecorationOkPro);
});
