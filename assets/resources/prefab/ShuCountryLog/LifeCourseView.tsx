/*
 * Lists past lives, with the best one set apart at the top. Both places use the CourseItem layout,
 * so a change to that row affects the two alike.
 */
import { prefab } from '@engine';
import { ListView, Section, Window } from '@kit';
import { LifeCourseView } from '@script/view/shuCountryLog/LifeCourseView';
import CourseItem, { sample as life } from './CourseItem';

export default prefab('prefab/ShuCountryLog/LifeCourseView', () => (
  <Window name="LifeCourseView" title="人生历程" h={1020}>
    <LifeCourseView quickClose />
    <Section text="最好的一生" />
    <CourseItem name="bestNode" self="center" />
    <Section text="历世" />
    <ListView name="lyRewards" cell={CourseItem} frame="" />
  </Window>
));
/**
 * The best life also appears in the list; the other entries are copies that differ in their life
 * text.
 */
export const sample = {
  bestNode: life,
  lyRewards: [life, { ...life, life: '第一世' }, { ...life, life: '第零世' }],
};
