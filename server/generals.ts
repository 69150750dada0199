// Visits to renowned generals. Gifts win their favour, each new level of it leads to a duel, and whoever has all of it is
// joined by the general himself.
import { discipleChip } from '@content/disciple-list';
import { power } from '@content/economy';
import { PRODUCE } from '@content/generals';
import { rowsOf } from '@content/tables';
import { CCYID } from '@script/names/enums/goods';
import { TiliType } from '@script/names/enums/world';
import {
  EmployeeEmployeeGiftFavorCountOkPro,
  EmployeeEmployeeGiftFavorCountPro,
  EmployeeEmployeeGiftFightOkPro,
  EmployeeEmployeeGiftFightPro,
  EmployeeEmployeeGiftFollowListOkPro,
  EmployeeEmployeeGiftFollowListPro,
  EmployeeEmployeeGiftFollowOkPro,
  EmployeeEmployeeGiftFollowPro,
  EmployeeEmployeeGiftGivingOkPro,
  EmployeeEmployeeGiftGivingPro,
  EmployeeEmployeeGiftMapGetListOkPro,
  EmployeeEmployeeGiftMapGetListPro,
  EmployeeEmployeeGiftMapOpenOkPro,
  EmployeeEmployeeGiftMapOpenPro,
} from '@script/proto/employee';
import { armyOf, duelist } from './armies';
import { fight } from './battle';
import { bill, sells, tierPrice } from './counts';
import { personOf } from './disciple';
import { type Player, between, columnsOf, numbers, on, part, random, refuse, reply } from './frame';
import { stamina } from './stamina';

const GENERALS = rowsOf('EmployeeGiftConfig'),
  REGIONS = [1, 2, 3, 4],
  STEPS = new Map(
    GENERALS.map(({ id }) => [id, rowsOf('EmployeeGiftFavorConfig').filter(row => row.employee_id === id)]),
  ),
  MOST_STAMINA = 10,
  GIFTS_SOLD = 20,
  /** favour that a gift wins, and how often something comes back for it */
  FAVOUR = [16, 24] as const,
  RETURNS = 0.25,
  /** a general alone has so much of the power of a sect that has just heard of him; from duel to duel it grows */
  FORCE = 0.2,
  GROWTH = 2,
  /** a tenth of the tokens that call him */
  TOKENS = 0.1,
  JADE_WON = 30,
  strength = stamina(TiliType.Surrender, MOST_STAMINA);
type General = (typeof GENERALS)[number];

/** what has grown between a player and a general; duels are those that he has won */
const STRANGER = { favour: 0, duels: 0, hasFought: false, isFollowed: false };
export const bonds = part('generals', (): Record<number, typeof STRANGER> => ({}));
/** gifts taken, by general, and those whose duel he has lost today */
const today = part('visits', () => ({ gifts: {} as Record<number, number>, lost: [] as number[] }), 'daily');

/** what is changed belongs to him from now on */
const bondWith = (player: Player, { id }: General) => (bonds(player)[id] ??= { ...STRANGER }),
  isKnown = (player: Player, { level }: General) => player.level >= level,
  generalsOf = (region: number) => GENERALS.filter(({ map }) => map === region);
function known(player: Player, id: number) {
  const general = GENERALS.find(general => general.id === id);
  if (!general || !isKnown(player, general)) refuse('尚未结识这位名将');
  return general;
}

/** how a general stands to a player, by the names of the replies */
function standing(player: Player, general: General) {
  const { favour, duels, hasFought, isFollowed } = bonds(player)[general.id] ?? STRANGER,
    steps = STEPS.get(general.id)!,
    passed = steps.filter(step => favour >= step.favor).length,
    { level, gift } = steps[Math.min(passed, steps.length - 1)]!,
    { gifts, lost } = today(player);
  return {
    employeeIds: general.id,
    favor: favour,
    favorLevel: level,
    // whoever has lost is received with tea for the rest of the day
    favorFight: duels < level - 1 && !lost.includes(general.id),
    fight: hasFought,
    follow: isFollowed,
    status: isKnown(player, general),
    giftToday: gift - (gifts[general.id] ?? 0),
    isFull: passed === steps.length,
  };
}
const standings = (player: Player, generals: General[]) =>
  columnsOf(generals.map(general => standing(player, general)));

on(EmployeeEmployeeGiftMapGetListPro, player => {
  const regions = REGIONS.map(generalsOf),
    openLevel = regions.map(([first]) => first!.level);
  return reply(EmployeeEmployeeGiftMapGetListOkPro, {
    map: REGIONS,
    now: regions.map(generals => generals.filter(general => isKnown(player, general)).length),
    max: regions.map(generals => generals.length),
    status: openLevel.map(level => player.level >= level),
    openLevel,
    mobilityInfo: strength.info(player),
  });
});
on(EmployeeEmployeeGiftMapOpenPro, (player, { map }) =>
  reply(EmployeeEmployeeGiftMapOpenOkPro, standings(player, generalsOf(map))),
);

on(EmployeeEmployeeGiftFollowListPro, player =>
  reply(
    EmployeeEmployeeGiftFollowListOkPro,
    standings(
      player,
      GENERALS.filter(({ id }) => bonds(player)[id]?.isFollowed),
    ),
  ),
);
on(EmployeeEmployeeGiftFollowPro, (player, { employeeId, follow }) => {
  const bond = bondWith(player, known(player, employeeId));
  if (follow && !bond.hasFought) refuse('切磋之后方可关注');
  bond.isFollowed = follow;
  return reply(EmployeeEmployeeGiftFollowOkPro);
});

/** Among several generals, those who take a gift get one as long as there is strength for the way. */
on(EmployeeEmployeeGiftGivingPro, (player, { employeeId }) => {
  const generals = [...new Set(employeeId)].map(id => known(player, id)),
    how = generals.map(general => standing(player, general)),
    willing = generals.filter((_, i) => !how[i]!.isFull && how[i]!.giftToday > 0);
  if (!willing.length)
    refuse(how.every(({ isFull }) => isFull) ? '情谊圆满，不必再破费' : '今日收礼次数已用完');
  const visited = willing.slice(0, Math.max(1, strength.left(player)));
  strength.spend(player, visited.length);
  player.did('visit', visited.length);
  const thanks = visited.map(general => give(player, general));
  return reply(
    EmployeeEmployeeGiftGivingOkPro,
    player.grant(
      thanks.flatMap(({ ids }) => numbers(ids)),
      thanks.flatMap(({ nums }) => numbers(nums)),
    ),
  );
});
/** what comes back for it */
function give(player: Player, general: General) {
  const bond = bondWith(player, general),
    { gifts } = today(player),
    full = STEPS.get(general.id)!.at(-1)!.favor;
  gifts[general.id] = (gifts[general.id] ?? 0) + 1;
  bond.favour = Math.min(full, bond.favour + between(...FAVOUR));
  if (bond.favour === full) return { ids: `${general.id}`, nums: '1' };
  return random() < RETURNS ? PRODUCE[general.map - 1]! : { ids: '', nums: '' };
}

on(EmployeeEmployeeGiftFightPro, (player, { employeeId }) => {
  const general = known(player, employeeId),
    bond = bondWith(player, general);
  if (!standing(player, general).favorFight) refuse('好感更进一层，方可切磋');
  const sect = general.level + GROWTH * bond.duels,
    { won, record } = fight(armyOf(player), duelist(employeeId, sect, FORCE * power(sect)));
  bond.hasFought = true;
  if (!won) {
    today(player).lost.push(employeeId);
    return reply(EmployeeEmployeeGiftFightOkPro, record);
  }
  bond.duels++;
  const tokens = Math.ceil(TOKENS * numbers(personOf(employeeId).piece_count)[0]!);
  return reply(EmployeeEmployeeGiftFightOkPro, {
    ...record,
    ...player.grant([discipleChip(employeeId), CCYID.JADE], [tokens, JADE_WON]),
  });
});

const nobody = () => refuse('请先选择要拜访的名将');
sells(TiliType.SurrenderGift, {
  coin: CCYID.JADE,
  price: tierPrice(TiliType.SurrenderGift),
  most: () => GIFTS_SOLD,
  add: nobody,
});
/** As many gifts as a general has taken today he can be persuaded to take again. */
on(EmployeeEmployeeGiftFavorCountPro, (player, { employeeId, count }) => {
  const { id } = known(player, employeeId),
    { gifts } = today(player),
    taken = gifts[id] ?? 0;
  if (count > taken) refuse(taken ? `收礼次数至多再添${taken}次` : '收礼次数已满');
  return [
    bill(player, TiliType.SurrenderGift, count, () => void (gifts[id] = taken - count)),
    reply(EmployeeEmployeeGiftFavorCountOkPro),
  ];
});
