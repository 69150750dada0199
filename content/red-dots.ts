// The tree of red dots: a dot is lit while one below it is.
import { redDotType } from '@script/names/enums/redDots';
import type { Content } from './tables';

/**
 * Turns a parent-to-children list into table rows that give each dot its parent's number and its
 * depth. BELOW is inverted once into `parents`; parentOf then answers for one dot, and tierOf
 * climbs from parent to parent up to a root. The links must not form a circle, or the climb would
 * not end.
 */
type Dot = keyof typeof redDotType;
/** all that is not named here hangs below the activities */
const BELOW: Partial<Record<Dot, string>> = {
  Role: 'Promote PayTribute IndividualitySetting PopeDoorTalent',
  IndividualitySetting: 'Avatar Head HeadBox ChatBubble',
  Group:
    'MainTask JunWangDian NationalMine PointWillStand Market YanWuChang FriendAndMail RankingList VipGiftBag ' +
    'Task Sociaty PreviewFunction HorseTraining Offspring HongYan Marriage Officialdom',
  // the trials
  Home: 'PassTheTest ShuGuoZhi WeiGuoZhi Escort',
  GoldUnion: 'Box StageReward UnlimitedDraw',
  JunWangDian: 'OfficialAppointment Resource JunWangDianLeUp',
  PassTheTest: 'PassTheTestReward',
  PointWillStand: 'FreeRecruitment TenRecruitment Recruit',
  Market: 'MarketFree MarketAppoint',
  FriendAndMail: 'Mail Friend',
  Friend: 'CanReceive FriendRequest',
  Sociaty:
    'AllianceHall AllianceManagement SociatyConstruction SociatyApplyFor SociatyEctype UnionTechnology',
  HorseTraining: 'MountBreeding',
  HongYan: 'HongYanReward HongYanAddition',
  ShuGuoZhi: 'ShuGuoZhiFrequency',
  GrowingUpFund: 'GradeFund LoginFund ExpeditionFund ChoppingFund',
};
const ROOTS = 'Role Group Home GoldUnion Disciple Bag Activity WeaponRelation VipWelfare';

/**
 * Child to parent. A dot listed under two parents keeps only the later one.
 */
const parents = new Map(
  Object.entries(BELOW).flatMap(([parent, dots]) => dots.split(' ').map(dot => [dot, parent] as const)),
);
/**
 * Activity must stay in ROOTS: otherwise it would be its own parent and tierOf would recurse
 * without end.
 */
const parentOf = (dot: string) =>
  parents.get(dot) ?? (ROOTS.split(' ').includes(dot) ? undefined : 'Activity');
/**
 * Roots are tier 1. Avatar hangs below IndividualitySetting, and that below Role, so it gets 3.
 */
const tierOf = (dot: string): number => {
  const parent = parentOf(dot);
  return parent ? tierOf(parent) + 1 : 1;
};

/**
 * A numeric enum also has its numbers as keys, so these are filtered out. A root has no parent and
 * falls back to 0.
 */
export const redDotTables = {
  RedDotConfig: Object.keys(redDotType)
    .filter(name => isNaN(+name))
    .map(name => ({
      id: redDotType[name as Dot],
      red_tier: tierOf(name),
      red_dot_boss_id: redDotType[(parentOf(name) ?? 0) as Dot] ?? 0,
      control_open: 1,
    })),
} satisfies Content;
