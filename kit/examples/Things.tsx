// The vocabulary at a glance: things, people, lists, pages and what is said. Controls are in Widgets.tsx.
import { prefab } from '@engine';
import {
  Bubble,
  Card,
  ChangeRow,
  Column,
  Empty,
  Figure,
  HeadRow,
  ItemCell,
  ListRow,
  ListView,
  NameSign,
  Pic,
  portrait,
  Power,
  RankMark,
  Ribbon,
  Row,
  RowOf,
  Scenery,
  Scroll,
  StatRow,
  Text,
  Timer,
  Toast,
  Tooltip,
} from '@kit';

/**
 * The name stands before the question mark and the traits after it. `sample` cuts the name out for
 * the list, so a string without that mark would show whole as a name.
 */
const WOMAN = '谢流萤?sex=woman&calling=master&eyes=almond',
  MAN = '陆沉舟?sex=man&calling=archer&beard=none&headgear=straw';

/**
 * The node names are the keys of the entries in `sample.members`: place, who, member and power. A
 * node renamed here needs its key renamed there too, or the two no longer meet.
 */
const Member = prefab('things/member', () => (
  <ListRow pad={[6, 18, 10, 12]}>
    <RankMark name="place" />
    <Pic name="who" w={62} h={62} />
    <Text name="member" kind="head" size={24} grow={1} />
    <Power name="power" />
  </ListRow>
));

/**
 * Only `members` and `loot` wait for data; the other parts of this tree carry theirs as props.
 * `loot` makes an ItemCell for each entry through Each, so six entries give six cells, and a
 * shorter list later hides the surplus cells instead of removing them.
 */
export default prefab('things', () => (
  <node name="things" w={750} h={1334}>
    <Pic frame="page" left={0} right={0} top={0} bottom={0} />
    <Column left={0} right={0} top={0} bottom={0} pad={[14, 22, 12, 22]} gap={12}>
      <Scenery view="dusk" h={210}>
        <Timer kind="number" seconds={480000} before="余 " right={30} bottom={20} />
        <Toast text="恭喜获得 <color=#ffe08a>灵石 × 200</c>" x={0} top={12} />
      </Scenery>
      <Row align="start" gap={14}>
        <Figure w={170} figure={{ who: WOMAN, quality: 4, level: 66, stars: 4 }} />
        <NameSign text="谢流萤" size={32} />
        <Column grow={1} gap={8}>
          <Row gap={8}>
            <ItemCell size={92} item={{ name: '青锋剑', quality: 4, count: 3, dot: true }} />
            <ItemCell size={92} item={{ name: '蟠桃', quality: 2, taken: true }} />
            <ItemCell size={92} item={{ name: '火精', quality: 5, chosen: true }} />
            <ItemCell size={92} item={{ name: '玄铁', quality: 3, count: 12 }} />
          </Row>
          <StatRow icon="gi:broadsword/red" text="攻击" stat={8420} gain={360} />
          <StatRow text="经验" stat="72%" bar={0.72} look="blue" />
          <ChangeRow icon="gi:hearts/red" text="气血" change={[92400, 96500]} />
        </Column>
      </Row>
      <HeadRow cells={[['名次', 66], ['道友'], ['战力', 150]]} />
      <ListView name="members" cell={Member} h={176} grow={0} gap={4} />
      <Row gap={12} align="stretch" h={158}>
        <Scroll frame="inset" pad={14}>
          <Text
            wrap
            text="文字再长也不怕：这一处可以上下滚动，里面放什么都行，文字、图画、按钮，随意堆叠。写到最后，手指一推，便能看见。"
          />
        </Scroll>
        <Pic frame="inset" grow={1}>
          <Empty text="空空如也" scale={0.8} x={0} y={0} />
        </Pic>
      </Row>
      <Row align="start" gap={14}>
        <Pic frame={portrait('avatar', MAN, 5)} w={92} h={92} />
        <Bubble text="话多长，泡就多大" />
        <Tooltip text="提示：<color=#ffe08a>攻击</c>加成一成" grow={1} />
      </Row>
      <Ribbon text="恭喜获得" />
      <Card>
        <RowOf name="loot" spread="center" of={() => <ItemCell size={88} />} />
      </Card>
    </Column>
  </node>
));
/**
 * The index gives the variety: the second member has place 2, quality 4 and power 9,800,000 −
 * 730,000 = 9,070,000, and the loot runs from quality 0 and count 0 to quality 5 and count 30.
 */
export const sample = {
  members: [WOMAN, MAN].map((who, i) => ({
    place: i + 1,
    who: portrait('avatar', who, 5 - i),
    member: who.split('?')[0],
    power: 9800000 - i * 730000,
  })),
  loot: ['灵石', '玄铁', '招募令', '剑诀', '仙丹', '雪莲'].map((name, i) => ({
    name,
    quality: i,
    count: 6 * i,
  })),
};
