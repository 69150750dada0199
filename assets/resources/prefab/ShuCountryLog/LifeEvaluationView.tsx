/*
 * Sums up a finished life: name, title and score over a dusk picture, then the comment, the
 * attributes and the reward for the rating.
 */
import { prefab } from '@engine';
import { CloseHint, Column, FULL, Inset, Pic, Section, Text, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { LifeEvaluationView } from '@script/view/shuCountryLog/LifeEvaluationView';
import { Traits } from '@script/view/shuCountryLog/LifeTraits';

/**
 * Name and title are anchored to the left of the picture and the score to its right, so a very
 * long title would run towards the seal. The window has no fixed height and can follow a comment
 * that wraps.
 */
export default prefab('prefab/ShuCountryLog/LifeEvaluationView', () => (
  <Window name="LifeEvaluationView" title="人生评价" w={680} gap={18}>
    <LifeEvaluationView quickClose />
    <Pic frame="vista:dusk" h={230}>
      <Pic frame="rim" {...FULL} />
      <Column gap={4} left={40} top={44}>
        <Text name="lifeName" kind="number" font="body" size={26} />
        <Text name="titles" kind="title" size={56} />
      </Column>
      <Pic name="score" w={150} h={150} right={34} y={0} />
    </Pic>
    <Inset pad={[20, 26]}>
      <Text name="comment" size={25} wrap align="center" />
    </Inset>
    <Traits name="propertys" />
    <Section text="评级奖励" />
    <GoodsRow name="lyReward" spread="center" gap={14} isShowName={false} />
    <CloseHint kind="small" align="center" />
  </Window>
));
/**
 * Here propertys holds bare numbers for Traits, unlike CourseItem, whose strings bring their own
 * labels. The order carries the meaning, so keep it.
 */
export const sample = {
  lifeName: '秦远山传',
  titles: '雁回铁壁',
  score: 'seal:S:red',
  comment: '此后又守二十五年，关在人在，真国之干城。',
  propertys: [86, 74, 40, 55, 120],
  lyReward: [
    { id: 10002, count: 30 },
    { id: 10007, count: 6 },
  ],
};
