/*
 * Lays out the page of generals: a row with the head count, the combined strength, a filter button
 * and a recruit button, above a scrolling list built from DiscipleItemList cells. The UIDisciple
 * component on the root is the only script attached here, and the named nodes are what the sample
 * data below fills.
 */
import { Button, prefab } from '@engine';
import { Btn, Column, FULL, ListView, Pic, Row, Space, Text } from '@kit';
import { Rolling } from '@script/ui/RollingNumber';
import { CurrencyBar } from '@script/ui/widgets';
import { currencyConvert } from '@script/utils/format';
import { UIDisciple } from '@script/view/disciple/UIDisciple';
import DiscipleItemList, { sample as row } from '../prefab/disciple/DiscipleItemList';

/**
 * The column starts at 92 while the title bar is 104 high, so the two overlap by 12 and the bar
 * comes later in the tree. The closer starts inactive and the sizer starts with no height and a
 * vertical scale of 0, so neither shows at first.
 */
export default prefab('hall/DiscipleUI', () => (
  <node name="DiscipleUI" {...FULL}>
    <UIDisciple />
    <Pic frame="page" {...FULL} />
    <Column left={0} right={0} top={92} bottom={126} pad={[18, 14, 10, 14]} gap={12}>
      <Row gap={14} pad={[0, 6]}>
        <Text name="lbCount" kind="head" size={25} />
        <Pic frame="gi:crossed-swords/gold" w={33} h={33} />
        <Rolling name="lbCombat" kind="value" size={25} format={currencyConvert} />
        <Space />
        <Row name="sizerBtn" frame="button:wood" w={138} h={58} pad={[0, 12, 7, 16]} gap={6}>
          <Button />
          <Text kind="button" size={23} text="筛选" grow={1} align="center" />
          <Pic name="arrow" frame="caret:paper" w={20} h={20} angle={-90} />
        </Row>
        <Btn name="recruitBtn" text="招贤" look="red" size="small" />
      </Row>
      <ListView name="generalsList" cell={DiscipleItemList} pad={6} gap={14} frame="" empty="暂无武将" />
    </Column>
    <Row name="titlebar" frame="titlebar" left={0} right={0} top={0} h={104} pad={[8, 16, 20, 28]}>
      <Text kind="title" text="弟子" />
      <Space />
      <CurrencyBar />
    </Row>
    <node name="closer" {...FULL} active={false} />
    <node name="sizer" x={0} top={182} ay={1} w={700} h={0} sy={0} />
  </node>
));
/**
 * Array(4).fill puts the same row object in all four places, so changing one would change the
 * others.
 */
export const sample = {
  lbCount: '武將：12/60',
  lbCombat: 128400,
  generalsList: Array(4).fill(row),
};
