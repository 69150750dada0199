import { List, ref } from '@engine';
import { lifeStory } from '../../data/shuCountryLog/ShuCountryLogModel';
import type { UIID } from '../../names/UIID';
import type { PointsGetCharacterHistoryListOkPro } from '../../proto/points';
import { UIView } from '../../screens/UIView';
import { CourseItem } from './CourseItem';

/** All lives that were lived of one character, the best one above them. */
export class LifeCourseView extends UIView {
  private bestNode = ref(CourseItem);
  private lyRewards = ref(List);

  onOpen(below: UIID | 0, { list }: { list: PointsGetCharacterHistoryListOkPro }) {
    this.bestNode.onUpdateItem(list, lifeStory().bastIndex);
    this.lyRewards.onCell = (row, i) => row.get(CourseItem)!.onUpdateItem(list, i);
    this.lyRewards.count = list.grands.length;
  }
}
