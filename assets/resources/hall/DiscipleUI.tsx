import { Button, prefab } from '@engine';
import { Btn, Column, FULL, ListView, Pic, Power, Row, Space, Text } from '@kit';
import { CurrencyBar } from '@script/ui/widgets';
import { UIDisciple } from '@script/view/disciple/UIDisciple';
import DiscipleItemList, { sample as row } from '../prefab/disciple/DiscipleItemList';

export default prefab('hall/DiscipleUI', () => (
  <node name="DiscipleUI" {...FULL}>
    <UIDisciple />
    <Pic frame="page" {...FULL} />
    <Column left={0} right={0} top={92} bottom={126} pad={[18, 14, 10, 14]} gap={12}>
      <Row gap={14} pad={[0, 6]}>
        <Text name="lbCount" kind="head" size={25} />
        <Power name="lbCombat" size={25} />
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
    <Row frame="titlebar" left={0} right={0} top={0} h={104} pad={[8, 16, 20, 28]}>
      <Text kind="title" text="弟子" />
      <Space />
      <CurrencyBar />
    </Row>
    <node name="closer" {...FULL} active={false} />
    <node name="sizer" x={0} top={182} ay={1} w={700} h={0} sy={0} />
  </node>
));
export const sample = {
  lbCount: '武將：12/60',
  lbCombat: 128400,
  generalsList: Array(4).fill(row),
};
