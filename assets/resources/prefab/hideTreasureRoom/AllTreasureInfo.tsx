/*
 * Builds a two-tab catalogue of treasures over a painted room, with single treasures grouped by
 * colour on one tab and treasure sets with their total bonus on the other. The tabs find their
 * panels through the name "panels", and the page has an empty frame because the painting already
 * serves as its ground.
 */
import { prefab, type Node } from '@engine';
import {
  Card,
  Column,
  ColumnOf,
  FULL,
  ListView,
  Page,
  Painting,
  Row,
  Scroll,
  Section,
  Tabs,
  Text,
} from '@kit';
import { CurrencyBar, GoodsRow } from '@script/ui/widgets';
import { AllTreasureInfo } from '@script/view/treasure/AllTreasureInfo';
import TreasureSuitItem, { sample as row } from './TreasureSuitItem';

/**
 * Describes one colour group; the cast gives the JSX result the Node type for use as a ColumnOf
 * template.
 */
const Colour = () =>
  (
    <Column gap={12}>
      <Section name="title" text="" />
      <GoodsRow name="kinds" wrap gap={14} size={112} named hideEff isShowCount={false} />
    </Column>
  ) as Node;
const Bonus = ({ name, text }: { name: string; text: string }) => (
  <Row gap={6}>
    <Text text={text} size={24} />
    <Text name={name} kind="value" size={28} />
  </Row>
);
/**
 * The count stays above the scroll, so it remains in view while the colour groups move.
 */
const Book = () => (
  <Column grow={1} gap={8}>
    <Text name="found" kind="head" size={24} self="center" />
    <Scroll grow={1} pad={[4, 4, 20, 4]}>
      <ColumnOf name="sections" gap={18} of={Colour} />
    </Scroll>
  </Column>
);
/**
 * The attack and hp values here are totals over the sets, and the rows in the list have nodes of
 * the same names for their own share.
 */
const Suits = () => (
  <Column grow={1} gap={12}>
    <Column frame="inset" pad={[14, 22, 16, 22]} gap={8}>
      <Row>
        <Text kind="head" size={25} text="属性加成" grow={1} />
        <Bonus name="attack" text="武力：" />
        <Bonus name="hp" text="统率：" />
      </Row>
      <Row>
        <Text kind="small" text="属性加成对所有法宝生效" grow={1} />
        <Text name="activated" />
      </Row>
    </Column>
    <ListView name="suitList" cell={TreasureSuitItem} frame="" />
  </Column>
);
/**
 * Book and Suits have to stand in the same order as the tab titles.
 */
export default prefab('prefab/hideTreasureRoom/AllTreasureInfo', () => (
  <node name="AllTreasureInfo" {...FULL} w={750} h={1334}>
    <AllTreasureInfo />
    <Painting name="ground" frame="room:library" />
    <Page name="page" title="图鉴" help={false} frame="" purse={<CurrencyBar />}>
      <Tabs name="tabs" items={['法宝图鉴', '组合图鉴']} panels="panels" />
      <Card grow={1}>
        <Column name="panels" grow={1}>
          <Book />
          <Suits />
        </Column>
      </Card>
    </Page>
  </node>
));
export const sample = {
  found: '已收集：7/40',
  sections: [
    { title: '红品法宝', kinds: [60030, 60031, 60032, 60033, 60034, 60035].map(id => ({ id })) },
    { title: '橙品法宝', kinds: [60022, 60023, 60024, 60025].map(id => ({ id })) },
  ],
  suitList: [row, row],
};
