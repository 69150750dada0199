/*
 * Builds one stage cell of the boss list, with the portrait and its clear, current, chosen and
 * locked marks stacked on one button. boss makes example data whose keys repeat the node names.
 */
import { Button, comp, prefab } from '@engine';
import { Pic, Tag, Text } from '@kit';
import { UnionBossItem } from '@script/view/union/UnionBossItem';

export default prefab('prefab/union/UnionBossItem', () => (
  <node name="UnionBossItem" w={112} h={146}>
    {comp(Button)}
    <UnionBossItem />
    <Pic name="ground" frame="cell:3" w={104} h={104} top={4} x={0} />
    <Pic name="head" w={84} h={84} top={14} x={0} />
    <Pic name="chosen" frame="chosen" w={116} h={116} top={-2} x={0} />
    <Pic name="locked" frame="gi:padlock/gold" w={52} h={52} top={30} x={0} />
    <Tag name="clear" text="已通关" look="jade" top={78} x={0} />
    <Tag name="now" text="挑战中" look="red" top={78} x={0} />
    <Text name="stage" kind="number" font="body" size={20} x={0} bottom={0} />
  </node>
));
/**
 * place counts from 0 and must stay within 0 to 7, the length of the numeral string: place 2 reads
 * 第三关 and is current and chosen, 0 and 1 are cleared, 3 and up are locked.
 */
export const boss = (place: number, who: string) => ({
  stage: `第${'一二三四五六七八'[place]}关`,
  head: `head:${who}?calling=bandit`,
  clear: place < 2,
  now: place === 2,
  chosen: place === 2,
  locked: place > 2,
});
export const sample = boss(2, '屠千里');
