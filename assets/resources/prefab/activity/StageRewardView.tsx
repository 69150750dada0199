/*
 * Lays out a window where points fill a bar towards one large reward. The picture, bar, number and
 * button are named for the view class, which is placed as an element here instead of through comp.
 */
import { prefab } from '@engine';
import { Bar, Btn, Column, Pic, Scenery, Text, Window } from '@kit';
import { StageRewardView } from '@script/view/mainChallenge/StageRewardView';

export default prefab('prefab/activity/StageRewardView', () => (
  <Window name="stageReward" title="一本万利" gap={20}>
    <StageRewardView quickClose />
    <Scenery view="dusk" h={360}>
      <Pic frame="fx:rays:gold" w={460} h={460} x={0} y={0} opacity={150} />
      <Pic name="spIcon" w={300} h={300} x={0} y={0} />
    </Scenery>
    <Text text="征战九州，每攻克一处便得积分。积分圆满，元宝尽归君囊。" size={23} align="center" wrap />
    <Column gap={8} align="center">
      <Bar name="pb" look="gold" w={560} h={30} />
      <Text name="numLab" kind="value" />
    </Column>
    <Btn name="btn" text="领取奖励" look="red" size="big" self="center" />
  </Window>
));
/**
 * The bar takes a fraction while the label carries the raw counts: 450 / 1290 is about 0.35. The
 * btn text replaces the default 领取奖励.
 */
export const sample = { spIcon: 'activity/base/ybwl_yb1', pb: 0.35, numLab: '450/1290', btn: '前往激活' };
