// Which goals of carnivals and steps of competitions a player reaches, and which are done before their day has come.
import { rowsById, rowsOf } from '@content/tables';
import { ActId } from '@script/names/enums/activities';
import { TaskStatus } from '@script/names/enums/tasks';
import {
  ActivitiesGetActivitiesTemplateTaskOkPro,
  ActivitiesGetActivitiesTemplateTaskPro,
  ActivitiesGetSevenActivitiesContentOkPro,
  ActivitiesGetSevenActivitiesContentPro,
} from '@script/proto/activities';
import { isRunning } from '../../server/activities';
import { boxesOf } from '../../server/boxes';
import { valueOf } from '../../server/rankings';
import type { Hand } from './hand';

const CONTENTS = rowsById('ActivitiesContentConfig'),
  TITLES = new Map(rowsOf('ActivitiesConfig').map(({ id, title }) => [id, title])),
  CONTESTS = rowsOf('RankActivityTypeConfig');

/** how far he came with each, by the page on which it stands: 0 not at all, 1 while it ran, 2 before its day had come */
export class Goals {
  readonly reached: Record<string, Record<string, number>> = {};

  /** as he comes, and as he goes */
  look(hand: Hand) {
    const { player } = hand,
      carnivals = [
        isRunning(player, ActId.SevenTarge) &&
          hand.hears(ActivitiesGetSevenActivitiesContentPro, {}, ActivitiesGetSevenActivitiesContentOkPro),
        isRunning(player, ActId.qdhd) &&
          hand.hears(ActivitiesGetActivitiesTemplateTaskPro, {}, ActivitiesGetActivitiesTemplateTaskOkPro),
      ];
    for (const { contentId, status } of carnivals.flatMap(carnival => carnival || []))
      contentId.forEach((id, place) => {
        const { activities_id, stage, remark } = CONTENTS.get(id)!;
        this.note(`${TITLES.get(activities_id)}${stage}日`, remark, status[place] !== TaskStatus.Ongoing);
      });
    for (const { id, rank_reward_type: type } of CONTESTS)
      if (isRunning(player, id))
        for (const { task_desc, score } of boxesOf(type))
          this.note(TITLES.get(id)!, task_desc, valueOf(player, type) >= score);
  }
  private note(page: string, goal: string, isDone: boolean) {
    const goals = (this.reached[page] ??= {});
    goals[goal] ??= isDone ? 2 : 0;
    if (isDone) goals[goal] ||= 1;
  }
}
