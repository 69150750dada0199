/*
 * Builds the page for the daily meals: a scene with a speaking figure, a line about the reward and
 * one row per meal. The row is a prefab of its own, created by the column once for each entry in
 * foods.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, ColumnOf, FULL, ListRow, Pic, Row, Scenery, Text } from '@kit';
import { Meal } from '@script/view/welfare/Meal';
import { mealTime } from '@script/view/welfare/mealTime';

const Dish = prefab('prefab/activity/meal', () => (
  <ListRow h={150} pad={[12, 26, 16, 22]} gap={20}>
    {comp(Meal)}
    <Pic frame="cell:3" w={108} h={108}>
      <Pic name="dish" w={84} h={84} x={0} y={0} />
    </Pic>
    <Column grow={1} gap={6}>
      <Text name="meal" kind="head" size={30} />
      <Text name="time" kind="small" size={22} />
    </Column>
    <Btn name="take" text="领取" />
  </ListRow>
));

export default prefab('prefab/activity/mealTime', () => (
  <Column name="mealTime" {...FULL} gap={16}>
    {comp(mealTime)}
    <Scenery view="dusk:gold" grow={1}>
      <Pic frame="full:苏小棠?sex=woman&calling=civilian&age=youth" w={190} h={330} left={49} bottom={4} />
      <Column frame="tooltip" right={34} top={60} w={350} h={116} pad={[20, 24]}>
        <Text name="animStr" kind="light" size={26} wrap={300} />
      </Column>
    </Scenery>
    <Row frame="strip" h={52} spread="center">
      <Text name="reward" kind="light" size={23} />
    </Row>
    <ColumnOf name="foods" gap={12} of={() => <Dish />} />
  </Column>
));
/**
 * The first argument is the name of an icon, so 饭 becomes icon:饭, while take goes to the button
 * unchanged.
 */
const dish = (name: string, meal: string, time: string, take: object) => ({
  dish: `icon:${name}`,
  meal,
  time,
  take,
});
/**
 * The three meals show the three looks of the button: a missed meal that can still be claimed, one
 * open now with a dot, and one whose hour has not come, which is gray.
 */
export const sample = {
  animStr: '新鲜出炉的烤鱼！\n享用可恢复体力哦！',
  reward: '准时用膳，可得仙玉与招贤令，各处体力皆恢复两成。',
  foods: [
    dish('饭', '午餐', '11:00-13:00', { text: '补领', look: 'jade', gray: false }),
    dish('宴席', '晚餐', '17:00-19:00', { text: '领取', look: 'red', gray: false, dot: true }),
    dish('酒', '夜宵', '21:00-23:00', { text: '时辰未到', look: 'wood', gray: true }),
  ],
};
