/*
 * Lays out the golden egg lottery: a scene with three eggs, a description strip, a card with the
 * hammer count and a feed of winners. The root is a Column spread over FULL instead of a page or
 * window, so it takes its size from whatever hosts it and brings no title bar of its own.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, FULL, Pic, Rich, RoundBtn, Row, Scenery, Space, Text } from '@kit';
import { Winners } from '@script/view/lottery/Drift';
import { GoldenEgg } from '@script/view/lottery/Egg';
import { SmashEggsView } from '@script/view/lottery/SmashEggsView';

/**
 * Glow and terrace come before the eggs in the tree, so the eggs are drawn over them; keep that
 * order when adding scenery.
 */
export default prefab('prefab/activity/SmashEggsView', () => (
  <Column name="SmashEggsView" {...FULL} gap={14}>
    {comp(SmashEggsView)}
    <Scenery view="dusk:gold" grow={1}>
      <Text kind="title" size={58} text="金蛋迎祥" left={32} top={20} />
      <Row left={32} top={102} frame="pill" h={44} pad={[0, 18]}>
        <Rich name="text_timeDesc" light size={21} />
      </Row>
      <RoundBtn name="odds" sign="help" w={54} right={26} top={26} />
      <Pic frame="fx:glow:gold" w={760} h={420} x={0} y={-60} opacity={170} />
      <Pic frame="terrace:690" left={8} right={8} bottom={4} h={150} />
      <Row name="eggs" left={24} right={24} bottom={72} spread="around">
        <GoldenEgg name="egg1" />
        <GoldenEgg name="egg2" />
        <GoldenEgg name="egg3" />
      </Row>
    </Scenery>
    <Row frame="strip" h={52} spread="center">
      <Text name="text_desc" kind="light" size={22} />
    </Row>
    <Row frame="card" pad={[14, 24, 18, 24]} gap={14}>
      <Pic frame="icon:金锤" w={72} h={72} />
      <Column gap={2}>
        <Text name="text_curNum" kind="head" size={27} />
        <Text name="text_maxNum" kind="small" size={20} />
      </Column>
      <Space />
      <Btn name="btn_get" text="获取" look="red" />
    </Row>
    <Winners name="list_records" />
  </Column>
));
const won = (name: string, prize: string) => ({
  line: `<color=#78C14A>${name}</color>砸开金蛋，获得${prize}`,
});
/**
 * The key 'egg2/shell' is a path, reaching the shell node inside egg2. It is needed because the
 * three eggs share the same inner names, and it breaks just the middle egg.
 */
export const sample = {
  text_timeDesc: '<color=#FFFFFF>活动时间：</c><color=#EEF205>2030年5月8日-5月15日</color>',
  text_desc: '一锤一枚金蛋，神驹、求仙令皆有机会破壳而出。',
  text_curNum: '我的锤子：3',
  text_maxNum: '最多可得 ：1/9',
  'egg2/shell': 'egg:broken',
  list_records: [won('沈听澜', '求仙令×5'), won('云中鹤', '仙玉×200'), won('顾长风', '招贤令×3')],
};
