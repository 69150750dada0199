/*
 * Shows a map with four tappable regions, each with its own land picture, clouds and padlock for
 * the locked state, a row of figures and a name sign. Positions come from the shared land data,
 * and the order of REGIONS decides each region's number, node name and sample entry. Reordering
 * that array would therefore change all three.
 */
import { LANDS, MAP } from '@art/places/land-places';
import { Button, comp, prefab } from '@engine';
import { FULL, IconBtn, Page, Pic, Row, RowOf, Space, Text } from '@kit';
import { CCYID } from '@script/names/enums';
import { CurrencyBar } from '@script/ui/widgets';
import { RegionSpot } from '@script/view/surrender/RegionSpot';
import { StrengthBar } from '@script/view/surrender/Strength';
import { SurrenderSceneView } from '@script/view/surrender/SurrenderSceneView';

/** in the order of their numbers */
const REGIONS = [
  ['borders', '蛮夷'],
  ['rivers', '江南'],
  ['valleys', '巴蜀'],
  ['plains', '中原'],
] as const;

/** how far its sign hangs out of a region */
const SIGN = 28;
/**
 * The place is a region number counted from 1, and it ends up in the node name, btn_diqu1 to
 * btn_diqu4.
 */
const Region = ({ place }: { place: number }) => {
  // Numbers start at 1 and the array at 0. The exclamation mark silences the compiler only, so a
  // place outside 1 to 4 would throw here.
  const [land, name] = REGIONS[place - 1]!,
    { x, y } = LANDS.places[land];
  // Land data measures from the map's top left corner, the node from its centre with y pointing
  // up. On a map of 1000 by 800, a land at 300, 100 would land at -200, 300.
  return (
    <node
      name={`btn_diqu${place}`}
      {...{ w: LANDS.w, h: LANDS.h, reach: SIGN }}
      x={x - MAP.w / 2}
      y={MAP.h / 2 - y}
    >
      {comp(Button)}
      {comp(RegionSpot)}
      <Pic name="mydq" frame={`land:${land}`} {...FULL} />
      <node name="suo" {...FULL} active={false}>
        <Pic frame="cloud" w={270} h={90} x={-50} y={-40} />
        <Pic frame="cloud" w={250} h={84} x={70} y={10} />
        <Pic frame="gi:padlock/gold" w={58} h={58} x={0} y={-14} />
      </node>
      <RowOf name="people" gap={-14} x={0} bottom={18} h={68} of={() => <Pic w={78} h={66} />} />
      <Row frame="sign" x={0} bottom={-SIGN} h={54} pad={[4, 22, 8, 22]} gap={10}>
        <Text kind="number" font="title" size={30} color="gold" text={name} />
        <node name="VIP_zsdb" w={104} h={30}>
          <Text name="label_num" kind="light" size={20} x={0} y={0} w={104} align="center" />
        </node>
      </Row>
    </node>
  );
};

/**
 * The map picture takes its size from MAP, the same value Region uses for centring, so the two
 * must not drift apart. Adding 1 turns the index into the region number.
 */
export default prefab('prefab/pveCopy/SurrenderSceneView', () => (
  <Page
    name="SurrenderSceneView"
    title="访贤"
    frame=""
    purse={
      <Row gap={12}>
        <CurrencyBar ids={[CCYID.JADE]} />
        <StrengthBar />
      </Row>
    }
  >
    <SurrenderSceneView cache />
    <node left={-22} right={-22} top={-16} bottom={-20} clip>
      <Pic frame="lands" x={0} y={0} {...MAP}>
        <node name="regions" {...FULL}>
          {REGIONS.map((_, i) => (
            <Region place={i + 1} />
          ))}
        </node>
      </Pic>
    </node>
    <Space />
    <Row>
      <IconBtn name="btn_gzlb" icon="gi:scroll-unfurled/gold" text="关注列表" active={false} />
      <Space />
    </Row>
  </Page>
));
/**
 * A region without figures counts as locked: no ids give suo true and nobody in the row.
 */
const region = (label_num: string, figures: number[]) => ({
  label_num,
  suo: !figures.length,
  people: figures.map(id => `/resources/images/disciple/idle/${id}.png`),
});
/**
 * Entries follow REGIONS: 蛮夷 has four figures, 江南 three, 巴蜀 one, and 中原 none, so it alone is
 * locked.
 */
export const sample = {
  regions: [
    region('结识：4/5', [20406, 20412, 20404, 20401]),
    region('结识：3/5', [20308, 20306, 20303]),
    region('结识：1/5', [20208]),
    region('结识：0/5', []),
  ],
};
