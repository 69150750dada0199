/*
 * Builds the confirmation window for resetting a general: who is reset, which resources come back,
 * what it costs, and a confirm and cancel pair. Layout and fixed labels live here, while UIReborn
 * is attached as the window's view component.
 */
import { prefab } from '@engine';
import { Btn, Column, Cost, Row, Section, Text, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { GeneralsHead } from '@script/view/disciple/heads';
import { UIReborn } from '@script/view/disciple/UIReborn';

/**
 * The returned row sits in an inset of fixed height 190, so goods of size 104 with their names
 * have to fit within it.
 */
export default prefab('prefab/disciple/Reborn', () => (
  <Window name="reborn" title="武将重塑" gap={18}>
    <UIReborn quickClose />
    <Row gap={22}>
      <GeneralsHead size={132} />
      <Text name="desc" wrap size={22} grow={1} />
    </Row>
    <Section text="返还资源" />
    <Column frame="inset" h={190} pad={[14, 16]} spread="center">
      <GoodsRow name="returned" size={104} named gap={14} spread="center" />
    </Column>
    <Row spread="center" gap={6}>
      <Text text="重塑消耗：" size={24} />
      <Cost name="price" size={25} />
    </Row>
    <Row spread="center" gap={36}>
      <Btn name="sureBtn" text="重塑" look="red" />
      <Btn name="cancel" text="取消" look="wood" />
    </Row>
  </Window>
));
/**
 * Price pairs what is owned with what is needed: 3260 against 500, so this preview shows a reset
 * that can be paid for.
 */
export const sample = {
  generalsHead: { employeeId: 20201, qualityLevel: 5, star: 7 },
  desc: '注：武将重塑后，升星、心法、等级、技能等级、属性丹进度将重置为初始状态，并且返还所有的养成资源',
  returned: [
    { id: 30201, count: 210 },
    { id: 10004, count: 86500 },
    { id: 40002, count: 12 },
    { id: 10001, count: 128400 },
  ],
  price: { art: 'currency:jade', have: 3260, need: 500 },
};
