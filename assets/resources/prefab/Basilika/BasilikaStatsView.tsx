/*
 * Builds the output statistics page: totals in a card, tabs over a list of buildings, and below
 * them the breakdown of one entry. The breakdown is given twice, as a five-sided radar figure and
 * as rows of figures. The radar is built from stacked Graphics and Radar pairs that share one
 * centre and one greatest length, so the output polygon can be measured against the fixed rings
 * behind it.
 */
import { comp, Graphics, prefab } from '@engine';
import {
  Card,
  Column,
  FULL,
  ListView,
  Page,
  Pic,
  RoundBtn,
  Row,
  Scenery,
  Section,
  Spacious,
  StatRow,
  Tabs,
  Text,
} from '@kit';
import { CurrencyBar } from '@script/ui/widgets';
import { BasilikaStatsView } from '@script/view/building/BasilikaStatsView';
import { Radar } from '@script/view/building/Radar';
import BasilikaStatsItem, { sample as building } from './BasilikaStatsItem';

/**
 * RIM is the greatest length of a radar side, used by rings and output polygon alike; changing it
 * for one alone would make the scale false. The words stand just outside it: the top one is at y
 * 182 and the centre at y -6, so it is 188 away against a RIM of 168. The entries run from the top
 * down the left side and round to the right.
 */
const RIM = 168,
  /** what each axis shows, and where its word stands */
  AXES: [text: string, x: number, y: number][] = [
    ['基础', 0, 182],
    ['委任', -184, 64],
    ['君王殿', -124, -164],
    ['额外', 118, -164],
    ['劳工', 184, 64],
  ];
/** a line around the middle, on which the polygon can be read */
const Ring = ({ percent, ground }: { percent: number; ground: string }) => (
  <node x={0} y={-6} w={0} h={0}>
    {comp(Graphics, { lineColor: '#b99c6b', lineWidth: 1.5, fillColor: ground })}
    {comp(Radar, { side_count: 5, side_max_length: RIM, side_percent: Array(5).fill(percent) })}
  </node>
);

/**
 * Order matters inside the radar. The rings have opaque fills and later siblings are drawn over
 * earlier ones, so they go from 100 down to 33; the other way round, the largest would hide the
 * rest. The output polygon follows with a fill of alpha 99 in hex, about 60%, which lets the rings
 * show through. The rows of outputAddition run base, labour, appointment, hall, extra, while AXES
 * has labour last, so an index into one does not fit the other.
 */
export default prefab('prefab/Basilika/BasilikaStatsView', () => (
  <Page name="stats" title="产量统计" help={false} purse={<CurrencyBar />}>
    <BasilikaStatsView />
    <Card>
      <Row gap={48}>
        <Column grow={1} gap={12}>
          <StatRow name="totalOutput" text="总产量:" />
          <StatRow name="childrenOutput" text="子嗣产量:" />
        </Column>
        <Column grow={1} gap={12}>
          <StatRow name="industryOutput" text="产业产量:" />
          <StatRow name="manorOutput" text="封地产量:" />
        </Column>
      </Row>
    </Card>
    <Tabs name="tgTab" items={['产业', '封地']} />
    <Column frame="inset" pad={[14, 12, 12, 12]} h={412}>
      <Row name="outputTitle" pad={[0, 22]} spread="between">
        <Text kind="head" size={24} />
        <Text kind="small" />
      </Row>
      <ListView name="list" cell={BasilikaStatsItem} frame="" />
      <RoundBtn name="pageDown" sign="right" w={52} angle={-90} x={0} bottom={-20} />
    </Column>
    <Card gap={12} grow={1}>
      <Section text="单项明细" />
      <Text name="detailsTitle" kind="head" size={24} align="center" />
      <Row gap={20}>
        <node name="radar" w={416} h={396}>
          <Ring percent={100} ground="#e3cfa2" />
          <Ring percent={66} ground="#ecdcb6" />
          <Ring percent={33} ground="#f5ead0" />
          <node name="outputDetails" x={0} y={-6} w={0} h={0}>
            {comp(Graphics, { lineColor: '#a32c16', lineWidth: 4, fillColor: '#d9762f99' })}
            {comp(Radar, { side_count: 5, side_max_length: RIM })}
          </node>
          {AXES.map(([text, x, y]) => (
            <Text kind="small" text={text} x={x} y={y} />
          ))}
        </node>
        <Column name="outputAddition" grow={1} gap={26}>
          <StatRow text="基础产量" />
          <StatRow text="劳工加成" />
          <StatRow text="委任加成" />
          <StatRow text="君王殿加成" />
          <StatRow text="额外加成" />
        </Column>
      </Row>
      <Spacious least={150}>
        <Scenery view="dawn:bare" {...FULL}>
          <Pic name="picture" w={330} h={246} x={0} bottom={2} />
        </Scenery>
      </Spacious>
    </Card>
  </Page>
));
/**
 * The figures agree with one another: 9800 + 1200 + 1000 gives the total of 1.2万, and the five
 * additions, 900 + 180 + 120 + 80 + 0, give the 1280 of the details title. The two strings of
 * outputTitle are for the two unnamed texts of that row.
 */
export const sample = {
  totalOutput: '+1.2万',
  industryOutput: '+9800',
  childrenOutput: '+1200',
  manorOutput: '+1000',
  outputTitle: ['产业明细', '建筑产量'],
  list: [building, building, building, building],
  detailsTitle: '工坊产量：1280',
  picture: 'building:workshop:2',
  outputAddition: ['900', '180', '120', '80', '0'],
};
