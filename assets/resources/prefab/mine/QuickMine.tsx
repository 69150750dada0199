/*
 * Lays out the window for using up income goods: two kinds side by side, what their use brings, a
 * count box and the use button. The gain is told twice, as minutes of income and as expected
 * coins.
 */
import { prefab } from '@engine';
import { Btn, Column, Pic, Row, Text, Window } from '@kit';
import { Goods, GoodsCount } from '@script/ui/widgets';
import { QuickMine } from '@script/view/building/QuickMine';

export default prefab('prefab/mine/QuickMine', () => (
  <Window name="quickMine" title="征收" gap={20}>
    <QuickMine quickClose />
    <Row frame="inset" pad={[22, 24]} gap={70} spread="center">
      <Goods name="lpAg" size={128} named hideEff />
      <Goods name="lpAu" size={128} named hideEff />
    </Row>
    <Column gap={8} align="center">
      <Row gap={6}>
        <Text text="使用可获得" />
        <Text name="lbMinutes" kind="value" size={24} />
        <Text text="分钟的铜币收益" />
      </Row>
      <Row gap={6}>
        <Text text="预计可获得：" />
        <Pic frame="icon:铜币" w={38} h={38} />
        <Text name="lbIncome" kind="value" size={26} />
      </Row>
    </Column>
    <GoodsCount name="edBox" self="center" />
    <Btn name="useBtn" text="使用" look="red" size="big" self="center" />
  </Window>
));
/**
 * The minutes are a bare '60', since the fixed texts around them complete the sentence 使用可获得 60
 * 分钟的铜币收益; a unit in the value would appear twice.
 */
export const sample = {
  lpAg: { id: 70006, count: 12 },
  lpAu: { id: 70007, count: 3 },
  lbMinutes: '60',
  lbIncome: 864000,
};
