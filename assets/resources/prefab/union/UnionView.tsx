/*
 * Lays out a page with two tabs, one for finding and joining a union and one for founding one.
 * Each panel carries its own behaviour, joinUnion or createUnion, while UnionView sits on the page
 * itself. The fighters are mere scenery, and the two samples show one tab each.
 */
import { comp, prefab } from '@engine';
import { Btn, Card, Column, Field, FULL, ListView, Page, Pic, Row, Space, Tabs, Text } from '@kit';
import { CurrencyBar } from '@script/ui/widgets';
import { createUnion } from '@script/view/union/createUnion';
import { FlagFields } from '@script/view/union/FlagForm';
import { joinUnion } from '@script/view/union/joinUnion';
import { UnionView } from '@script/view/union/UnionView';
import UnionItem, { union } from './UnionItem';

/**
 * The list has its own text for an empty result, so a search without a match does not leave a
 * blank panel.
 */
const Join = () => (
  <Column name="joinUnion" gap={12} left={0} right={0} top={12} bottom={0}>
    {comp(joinUnion)}
    <Row gap={12}>
      <Field name="nameEditBox" hint="请输入联盟名字..." />
      <Btn name="searchBtn" text="搜索" size="small" />
    </Row>
    <ListView name="listSociaty" cell={UnionItem} gap={8} empty="没有这样的联盟" />
    <Btn name="quickJoin" text="快速加入" look="red" self="center" w={260} />
  </Column>
);
/**
 * The price of 0 is a start value of the layout; data replaces it, as founding does with 500.
 */
const Create = () => (
  <Column name="createUnion" gap={18} left={0} right={0} top={0}>
    {comp(createUnion)}
    <Card pad={[28, 28, 32, 28]} gap={24}>
      <FlagFields />
      <Column gap={6} align="center">
        <Btn name="create" text="创建" look="red" price={0} w={260} />
        <Text name="limit" kind="small" />
      </Column>
    </Card>
    <Space />
  </Column>
);
/** who practises in the yard, the farthest first: the nearer, the larger */
const FIGHTERS: [pose: string, who: string, x: number, y: number, size: number][] = [
  ['idle', '枪师?sex=man&calling=soldier&camp=azure', -70, -60, 130],
  ['idle', '枪徒?sex=woman&calling=soldier&camp=crimson&left=1', 70, -60, 130],
  ['attack', '剑师?sex=woman&calling=master&camp=jade&weapon=sword', -120, -300, 210],
  ['attack', '刀客?sex=man&calling=general&camp=crimson&left=1', 120, -300, 210],
];

/**
 * Tabs refers to its panels by the name pages, and the children there stand in the order of the
 * items: Join for 联盟列表, Create for 创建联盟. Keep both orders alike, or a tab would show the other's
 * panel. Fighters are drawn a little wider than high: a size of 210 gives 210 by 178.5.
 */
export default prefab('prefab/union/UnionView', () => (
  <Page name="UnionView" title="联盟" frame="yard:training" purse={<CurrencyBar />}>
    <UnionView />
    <node name="fighters" {...FULL}>
      {FIGHTERS.map(([pose, who, x, y, size]) => (
        <Pic frame={`${pose}:${who}`} w={size} h={size * 0.85} x={x} y={y} />
      ))}
    </node>
    <Tabs name="tgTab" items={['联盟列表', '创建联盟']} panels="pages" />
    <node name="pages" grow={1}>
      <Join />
      <Create />
    </node>
  </Page>
));
export const sample = {
  listSociaty: [
    union('青云盟', '青', 3, 4, '青云直上，与君同行。', 22, 12),
    union('赤焰盟', '焰', 1, 4, '要战便战，不养闲人。', 19, 15),
    union('听雨楼', '雨', 4, 2, '楼上听雨，楼下煮茶。', 24, 1),
    union('沧海盟', '沧', 2, 3, '海纳百川，来者是客。', 21, 8),
  ],
};
/**
 * Tabs count from 0, so tgTab 1 opens the founding panel.
 */
export const founding = { tgTab: 1, limit: '(VIP2可创建)', create: { price: 500 } };
