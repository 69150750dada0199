/*
 * Shows a ranking page with the first three on pedestals, the others in a list and the player's
 * own place in the footer. The list rows and the footer share one set of cells, so they take data
 * of the same shape. A small set of functions derives the sample from an index into the names, and
 * a tab change sends the list to its top.
 */
import { Component, List, prefab, ref } from '@engine';
import {
  Avatar,
  Btn,
  Column,
  ListRow,
  ListView,
  Page,
  Person,
  Pic,
  Power,
  RankMark,
  Row,
  Scenery,
  Space,
  TabGroup,
  Tabs,
  Tag,
  Text,
} from '@kit';
import { who } from '../cast';

/**
 * Returns an array instead of a wrapper, so the three cells become direct children of the row
 * around them and share its gap and alignment.
 */
const PlaceRow = () => [<RankMark name="place" />, <Person name="who" size={76} />, <Power name="power" />];
const Ranked = prefab('ranking/row', () => (
  <ListRow pad={[9, 22, 13, 14]}>
    <PlaceRow />
  </ListRow>
));

/** one of the first three on their pedestals */
const Winner = (p: { place: 1 | 2 | 3 }) => {
  // The leading 0 is a filler that lets the place serve as the index: first stands 178 high,
  // second 138 and third 118.
  const high = [0, 178, 138, 118][p.place]!;
  return (
    <Column name={'top' + p.place} w={214} gap={2} align="center" self="end">
      <Avatar name="who" size={p.place === 1 ? 138 : 112} />
      <Text name="title" kind="number" font="body" size={25} />
      <Pic frame={'podium:' + p.place} w={200} h={high}>
        <Pic frame={'place:' + p.place} w={58} h={58} top={-2}>
          <Text kind="value" size={24} color="#5a2a10" text={String(p.place)} y={4} />
        </Pic>
        <Power name="power" size={21} light x={0} bottom={24} />
      </Pic>
    </Column>
  );
};
class Ranking extends Component {
  tabs = ref(TabGroup);
  list = ref(List);
  onLoad() {
    this.tabs.onChange = () => this.list.scrollTo(0);
  }
}
/**
 * The winners are written in the order 2, 1, 3 to put the first in the middle, and they are
 * aligned at the bottom so that the pedestals share one floor. Their node names top1 to top3 tie
 * them to the data whatever their order here.
 */
export default prefab('ranking', () => (
  <Page
    name="ranking"
    title="天榜"
    coins={['merit']}
    footer={
      <Row name="own" frame="row:own" pad={[8, 22, 12, 14]} gap={14} grow={1}>
        <PlaceRow />
      </Row>
    }
  >
    <Ranking />
    <Tabs name="tabs" look="brush" items={['战力', '境界', '宗门', '仙友', '秘境']} />
    <Scenery view="dusk:bare" h={392}>
      <Row left={14} right={14} bottom={10} h={370} align="end" spread="between" gap={0}>
        <Winner place={2} />
        <Winner place={1} />
        <Winner place={3} />
      </Row>
    </Scenery>
    <Row>
      <Tag look="jade" text="每日子时结算" />
      <Space />
      <Btn name="rewards" text="榜单奖励" size="small" look="jade" w={150} />
    </Row>
    <ListView name="list" cell={Ranked} gap={6} />
  </Page>
));

const NAMES = [
    '顾长风',
    '谢流萤',
    '陆沉舟',
    '叶知秋',
    '闻人雪',
    '楚云深',
    '宋晚照',
    '江暮白',
    '苏小棠',
    '裴无咎',
  ] as const,
  UNIONS = ['青云宗', '万剑阁', '听雨楼', '太华山'];
/**
 * The index counts from 0, so place is i + 1. The ring drops every two places and stops at 1;
 * level falls by 2 and power by 930000, from 12860000 down to 4490000 for the tenth name.
 */
const ranked = (i: number) => ({ who: who(NAMES[i]!), ring: Math.max(1, 5 - (i >> 1)), level: 88 - i * 2 }),
  power = (i: number) => 1286e4 - i * 93e4,
  winner = (i: number) => ({ who: ranked(i), title: NAMES[i], power: power(i) });
/**
 * After the slice, i restarts at 0, hence i + 3 for the person and i + 4 for the place. The list
 * therefore runs from 4 to 10 and joins on to the three winners.
 */
export const sample = {
  top1: winner(0),
  top2: winner(1),
  top3: winner(2),
  list: NAMES.slice(3).map((name, i) => ({
    place: i + 4,
    who: { ...ranked(i + 3), name, note: UNIONS[i % 4] },
    power: power(i + 3),
  })),
  own: {
    place: 126,
    who: { who: who('云中鹤'), ring: 3, level: 35, name: '云中鹤', note: '青云宗　较昨日升 12 位' },
    power: 128.4e4,
  },
};
