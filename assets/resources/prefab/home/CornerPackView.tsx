/*
 * Shows a gift panel over the current screen, with a figure speaking in front of a landscape, a
 * row of goods and one button to take them.
 */
import { prefab } from '@engine';
import { Btn, Column, Inset, Overlay, Pic, Scenery, Text } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { CornerPackView } from '@script/view/home/CornerPackView';

/**
 * The plaque is 82 high and rises 36 above the panel, so 46 lie inside it, and the top padding of
 * 66 keeps the content 20 below. The words wrap at 302, which is the bubble's 350 less 24 on both
 * sides.
 */
export default prefab('prefab/home/CornerPackView', () => (
  <Overlay name="CornerPackView">
    <CornerPackView />
    <Column name="panel" frame="panel" x={0} y={0} w={690} pad={[66, 34, 40, 34]} gap={18} align="center">
      <Pic frame="plaque" w={330} h={82} x={0} top={-36}>
        <Text kind="title" text="新手引导" y={1} />
      </Pic>
      <Scenery view="dawn" self="stretch" h={300}>
        <Pic frame="full:谢流萤?sex=woman&calling=master&eyes=almond" w={169} h={294} left={40} bottom={3} />
        <Column right={26} y={0} w={350} frame="tooltip" pad={[22, 24]}>
          <Text name="words" kind="light" size={25} wrap={302} />
        </Column>
      </Scenery>
      <Text kind="head" size={25} text="自动战斗, 离线收益, 睡觉也能赚钱" />
      <Inset self="stretch" pad={[18, 12]}>
        <GoodsRow name="goods" size={84} gap={14} wrap spread="center" isShowName={false} />
      </Inset>
      <Btn name="take" text="领取" look="red" size="big" />
    </Column>
  </Overlay>
));
/**
 * The first seven ids get 2000 pieces and the last four get 10, so inserting an id near the front
 * shifts the counts.
 */
export const sample = {
  words: '初掌山门，百事待兴。这份薄礼，聊助主公一臂之力。',
  goods: [10001, 10002, 10004, 10020, 10017, 10019, 10018, 70001, 70002, 70004, 70031].map((id, i) => ({
    id,
    count: i < 7 ? 2000 : 10,
  })),
};
