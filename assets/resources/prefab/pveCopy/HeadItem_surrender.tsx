/*
 * Draws one selectable head with an unlock bar, a toggle, and marks for acquainted, ready to spar
 * and locked. The host helper makes matching data.
 */
import { comp, prefab, Toggle } from '@engine';
import { Bar, FULL, Pic, Tag } from '@kit';
import { HeadItem_surrender } from '@script/view/surrender/HeadItem_surrender';
import { GeneralFace } from '@script/view/surrender/heads';

export default prefab('prefab/pveCopy/HeadItem_surrender', () => (
  <node name="HeadItem_surrender" w={136} h={140}>
    {comp(HeadItem_surrender)}
    <Bar name="pb_unLock" look="gold" w={34} h={12} left={-18} top={48} />
    <node name="tab" {...FULL}>
      {comp(Toggle)}
      <Pic name="mark" frame="chosen" w={116} h={116} x={0} top={0} />
    </node>
    <GeneralFace name="head" size={100} x={0} top={6} />
    <Tag name="node_know" look="jade" text="相识" x={0} top={0} />
    <Tag name="node_canFight" look="red" text="可切磋" x={0} top={0} />
    <Pic name="node_suo" frame="gi:padlock/gold" w={44} h={44} x={0} top={34} />
  </node>
));
/**
 * One state word drives the three marks, so exactly one of them is on. The unary plus turns the
 * comparison into a number: pb_unLock is 0 for suo and 1 otherwise. Rings count one lower than
 * quality, so quality 4 gives ring:3.
 */
export const host = (
  id: number,
  headName: string,
  quality: number,
  state: 'know' | 'canFight' | 'suo' = 'know',
  tab = false,
) => ({
  head: {
    face: `/resources/images/icon/head/${id}.png`,
    ring: `ring:${quality - 1}`,
    headName,
  },
  tab,
  node_know: state === 'know',
  node_canFight: state === 'canFight',
  node_suo: state === 'suo',
  pb_unLock: +(state !== 'suo'),
});
/**
 * A selected head that can be challenged, so the bar is at 1.
 */
export const sample = host(20404, '乌兰珠 LV.3', 4, 'canFight', true);
