// The sect's level is its master's official grade: what it takes to rise, and the salary of each day.
import { ConfigHelper } from '../../config/ConfigHelper';
import type { PlayerLevelConfig } from '../../config/rows';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { GetStatus, Phrase, redDotType } from '../../names/enums';
import { messageOf, receive, send } from '../../network/talk';
import { BuildingGetMineInfoOkPro } from '../../proto/building';
import {
  PlayerReceivePlayerLevelOkPro,
  PlayerReceivePlayerLevelPro,
  PlayerUpgradePlayerLevelOkPro,
  PlayerUpgradePlayerLevelPro,
} from '../../proto/player';
import { tell } from '../../screens/phrases';
import { getRewards } from '../bag/goods';
import { RedDotControl } from '../redDot/RedDotControl';
import { player } from './PlayerInfoModel';

export type Measure = readonly [now: number, need: number];
/** what needs nothing is full */
export const shareOf = ([now, need]: Measure) => (need > 0 ? Math.min(1, now / need) : 1);

export const myGrade = () => ConfigHelper.getPlayerLevelConfig(player().playerInfo.playerLevel);
/** what a promotion from that grade brings; many bring nothing, and none follows the highest */
export const rewardsOf = ({ next_id, level_item_ids, level_item_nums }: PlayerLevelConfig) =>
  next_id && level_item_ids.length > 1 ? getRewards(level_item_ids, level_item_nums) : [];
/** how long the fields grow by themselves */
export const minutesOf = ({ mine_max_time }: PlayerLevelConfig) => `${mine_max_time / 60}分钟`;

/** what a grade does for the sect, in words and numbers */
export const effectsOf = ({ emp_level, mine_max_time, emp_num }: PlayerLevelConfig) => [
  { text: '弟子最高等级：', stat: `${emp_level}` },
  { text: '灵矿最大累积时间：', stat: `${Math.floor(mine_max_time / 60)}分` },
  { text: '弟子上阵数量：', stat: `${emp_num}` },
];

/** the functions that a grade opens */
export const unlockedBy = ({ unlock_function }: PlayerLevelConfig) =>
  unlock_function
    .split('|')
    .map(id => ConfigHelper.getFunctionConfig(id))
    .filter(row => row !== undefined);
export const hasSalary = () => player().playerInfo.status === GetStatus.NOT_GET;

/** How far the player has come to the next promotion: in prestige, and in coins a second. */
export function promotionGoals(): { exp: Measure; income: Measure } {
  const { exp = 0, income = 0 } = myGrade() ?? {};
  return {
    exp: [Number(player().playerInfo.playerExp), exp],
    income: [Math.floor(Number(messageOf(BuildingGetMineInfoOkPro).incomeAll)), income],
  };
}
/** prestige and income suffice for the next grade */
export const isPromotable = () => Object.values(promotionGoals()).every(goal => shareOf(goal) === 1);

/** Asks for the promotion, or says what is missing. */
export function promote() {
  const { playerLevel: level } = player().playerInfo;
  if (hasSalary()) tell(Phrase.SalaryFirst);
  else if (!isPromotable() || level === player().maxLevel) tell(Phrase.GradeNotReady);
  else send(PlayerUpgradePlayerLevelPro, { level });
}
export const claimSalary = () => send(PlayerReceivePlayerLevelPro);

/** Lights the hints at a promotion and at the salary as soon as there is something to do. */
export function hintGrades() {
  const { interest } = RedDotControl,
    { playerLevel } = player().playerInfo;
  interest.opeRedDot(redDotType.Promote, isPromotable() && playerLevel < player().maxLevel);
  interest.opeRedDot(redDotType.PayTribute, hasSalary());
}

function setSalary(status: GetStatus) {
  player().playerInfo.status = status;
  EventMgr.raiseEvent(GameEvent.PLAYER_INFO_UPDATE);
}
/** whatever screen is open */
export function followGrades() {
  receive(PlayerReceivePlayerLevelOkPro, () => setSalary(GetStatus.HAVE_GOTTON));
  receive(PlayerUpgradePlayerLevelOkPro, reply => {
    // the celebration shows what the promotion has granted
    reply.isShowDrug = true;
    setSalary(GetStatus.NOT_GET);
  });
  for (const event of [GameEvent.PLAYER_INFO_UPDATE, GameEvent.MINEINFO_INFO_UPDATE])
    EventMgr.addEventListener(event, hintGrades);
}
