/*
 * Builds the bag screen, with a title bar, four tabs, a five-column grid of goods and the details
 * of the chosen item beneath. A card for the empty bag starts inactive in the same column.
 */
import { prefab } from '@engine';
import { Btn, Card, Column, FULL, ListView, Pic, Row, Space, Tabs, Text } from '@kit';
import { CurrencyBar, Goods } from '@script/ui/widgets';
import { UIBag } from '@script/view/bag/UIBag';
import Chosen from '../prefab/bag/BagUseItem';

/**
 * Five cells of 124 with four gaps of 11 take 664 units of width, so a larger size has to be
 * checked against cols and gap.
 */
const Cell = prefab('bag/cell', () => <Goods size={124} hideEff isShowEff={false} />);

export default prefab('hall/BagUI', () => (
  <node name="UIBag" {...FULL}>
    <UIBag />
    <Pic frame="page" {...FULL} />
    <Row name="titlebar" frame="titlebar" left={0} right={0} top={0} h={104} pad={[8, 16, 20, 30]}>
      <Text kind="title" text="行囊" />
      <Space />
      <CurrencyBar />
    </Row>
    <Column left={0} right={0} top={96} bottom={132} pad={[16, 18, 14, 18]} gap={14}>
      <Tabs name="tgTab" items={['道具', '武将碎片', '神器', '神器碎片']} />
      <Btn name="btn_batchDecomposition" size="small" text="批量分解" look="jade" self="end" />
      <ListView name="bagList" cell={Cell} cols={5} gap={11} pad={10} />
      <Chosen name="useVss" />
      <Card name="nothing" h={206} active={false}>
        <Space />
        <Text kind="small" size={22} align="center" text="此处空空如也。招贤、征战与历练，皆有所得。" />
        <Space />
      </Card>
    </Column>
  </node>
));
const good = (id: number, count: number) => ({ id, count });
/**
 * Counts rise by 7 from 3 to 80 over twelve goods; 36 nulls then stand for empty cells, 48 in
 * total. lyReward repeats the first entry.
 */
export const sample = {
  btn_batchDecomposition: false,
  bagList: [
    ...[80201, 80301, 80401, 71003, 70001, 70002, 70006, 70007, 70008, 70009, 70011, 70018].map((id, place) =>
      good(id, 3 + 7 * place),
    ),
    ...Array(36).fill(null),
  ],
  lyReward: good(80201, 3),
  paopName: '百宝囊',
  paopDetails: '伸手进去，摸到什么算什么。随机可得其一：铜币×20000、修为×2000、御兽丹×30、悟道残卷×30。',
};
