// Boxes that open as a score grows: those of tasks, unions, funds and trials.
import { rowsOf } from '@content/tables';
import type { TaskRewardConfig } from '@script/config/rows';
import { TaskReceiveTaskScoreOkPro, TaskReceiveTaskScorePro } from '@script/proto/task';
import { type Goods, type Player, on, refuse, reply, takeAll, takeOnce } from './frame';

const ROWS = rowsOf('TaskRewardConfig');
/** the boxes of a kind */
export const boxesOf = (type: number) => ROWS.filter(row => row.type === type);

type Claim = (player: Player, row: TaskRewardConfig) => void;
const claims = new Map<number, Claim>();
/** A feature whose boxes have rules of their own notes the claim here, or refuses it; the goods are given by the row. */
export const onBox = (type: number, claim: Claim) => void claims.set(type, claim);

function open(player: Player, box: TaskRewardConfig): Goods {
  const claim = claims.get(box.type) ?? refuse('没有这项奖励');
  claim(player, box);
  return [box.item_ids, box.item_nums];
}
on(TaskReceiveTaskScorePro, (player, { receiveType, sort }) => {
  const box = boxesOf(receiveType).find(row => row.sort === sort) ?? refuse('没有这项奖励');
  return reply(TaskReceiveTaskScoreOkPro, player.grant(...open(player, box)));
});
/** opens those of a kind that he may open now */
export const openAll = (player: Player, type: number) => takeAll(boxesOf(type), box => open(player, box));

interface Rules {
  /** `sort` of each box that he has opened */
  taken: (player: Player) => number[];
  score: (player: Player) => number;
  /** why a box stays closed */
  cause: string;
}
/** Boxes that everybody may open once, when his score is high enough. */
export function scoreBoxes(type: number, { taken, score, cause }: Rules) {
  onBox(type, (player, box) => {
    takeOnce(taken(player), box.sort);
    if (score(player) < box.score) refuse(cause);
  });
  const boxes = boxesOf(type);
  return {
    /** which of them he has opened, as replies tell it */
    flags: (player: Player) => boxes.map(({ sort }) => taken(player).includes(sort)),
    /** whether one waits for him */
    isReady: (player: Player) =>
      boxes.some(box => score(player) >= box.score && !taken(player).includes(box.sort)),
  };
}
