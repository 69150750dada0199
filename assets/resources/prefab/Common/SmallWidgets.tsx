/*
 * A sample page for the smaller widgets: choices, texts, a scrolling landscape, a note that closes
 * on a tap beside it, and a red dot. The Examples component on the page gives the widgets their
 * data in two steps, onLoad and then start. Several parts are tied by name: the size binding
 * points to amount, the scroll view to grounds, and the closing widget to note. Renaming a node
 * means changing those strings as well.
 */
import { Component, Label, prefab, ref, RichText } from '@engine';
import { Card, Column, Page, Pic, Row, Section, Text } from '@kit';
import { RedDotControl } from '@script/data/redDot/RedDotControl';
import { redDotType } from '@script/names/enums';
import {
  BottomBar,
  CCYNumFormat,
  ChoiceBox,
  DropBox,
  Goods,
  GridItem,
  LinkPrefab,
  RedDot,
  RichTextEvent,
  TouchOutBgClose,
  TSBindSize,
  TsLabel,
  TSScrollView,
  TsToggle,
} from '@script/ui/widgets';

/**
 * Its four fields bear the names of nodes on the page, filter, linked, words and amount, so a
 * field and its node have to be renamed together.
 */
class Examples extends Component {
  /**
   * The node of this name is a ChoiceBox, yet the component wanted from it is the DropBox.
   */
  private filter = ref(DropBox);
  private linked = ref(LinkPrefab);
  private words = ref(RichTextEvent);
  /**
   * The frame behind this amount takes its size from the amount node, with 36 added in width and
   * 12 in height, so a longer number still fits.
   */
  private amount = ref(CCYNumFormat);
  /**
   * The engine runs this before start, so the linked prefab is set by the time start asks for its
   * GridItem.
   */
  onLoad() {
    this.filter.data = ['步兵', '骑兵', '弓兵'];
    this.linked.scale = 1.2;
    this.linked.prefab = Goods;
    // The key ask must match the click=ask in the rich text on the page. The GridItem is looked up
    // at the tap and not here, when the linked prefab has only just been set.
    this.words.setObject({ ask: () => this.linked.getPrefabComponent(GridItem)!.onClickSelf() });
  }
  /**
   * The item can be given its value here because onLoad has already chosen Goods as the linked
   * prefab; without that step the non-null assertion would not hold.
   */
  start() {
    this.amount.ccyCount = 234567;
    this.linked.getPrefabComponent(GridItem)!.value = { id: 10002, count: 8 };
    // Uses the same redDotType.Bag from which RedMark builds its node name; with different types
    // the dot on the note would not answer to this call.
    RedDotControl.interest.opeRedDot(redDotType.Bag, true);
  }
}
/**
 * A toggle with its label in one pill. Left out, checked is undefined, which the second example
 * relies on to appear unchosen.
 */
const Choice = ({ text, checked }: { text: string; checked?: boolean }) => (
  <Row frame="pill" h={58} pad={[6, 26]}>
    <TsToggle selectColor="YELLOW" unSelectColor="C0" checked={checked} />
    <Text text={text} size={25} />
  </Row>
);

/** The smaller widgets at a glance: the others stand in Widgets. */
export default prefab('prefab/Common/SmallWidgets', () => (
  <Page name="small-widgets" title="百巧图">
    <Examples />
    <Card gap={16}>
      <Section text="选择" />
      <Row spread="around">
        <ChoiceBox name="filter" />
        <Choice text="已选" checked />
        <Choice text="未选" />
      </Row>
    </Card>
    <Card gap={16}>
      <Section text="文字" />
      <Row spread="around" h={140}>
        <node>
          <TsLabel text="足够" colorEnum="C1" size={26} />
        </node>
        <node>
          <TsLabel text="不足" colorEnum="C2" size={26} />
        </node>
        <node name="purse" w={110} h={40}>
          <Pic name="frame" frame="pill" x={0} y={0}>
            <TSBindSize target="amount" addWidth={36} addHeight={12} />
          </Pic>
          <node name="amount" x={0} y={0}>
            <Label size={24} color="#f6e6c2" />
            <CCYNumFormat />
          </node>
        </node>
        <node name="words">
          <RichText size={26} text="点选<on click=ask><u><color=#a32c16>此物</color></u></on>" />
          <RichTextEvent />
        </node>
        <node name="linked">
          <LinkPrefab />
        </node>
      </Row>
    </Card>
    <Card gap={16}>
      <Section text="山水" />
      <Pic name="view" frame="inset" h={300}>
        <TSScrollView bgs="grounds" axes="x" />
        <node name="grounds" x={0} y={0}>
          {(['far', 'middle', 'near'] as const).map(layer => (
            <Pic frame={`march:plain:${layer}`} w={1300} h={300} x={0} y={0} />
          ))}
        </node>
        <node name="content" w={1300} h={300} x={0} y={0} />
      </Pic>
    </Card>
    <Column name="beside" grow={1} align="center" spread="center">
      <TouchOutBgClose bgNode="note" />
      <Row name="note" frame="tooltip" pad={[18, 30]}>
        <Text kind="light" text="点击旁边即可关闭" />
        <RedMark />
      </Row>
    </Column>
    <BottomBar />
  </Page>
));
/**
 * Defined below the page that uses it, which works because the page's function runs after the
 * module has loaded; run while loading, it would fail on a constant not yet set. The node's name
 * carries the type of the red dot, so it must keep the form red_ plus the type.
 */
const RedMark = () => (
  <Pic name={`red_${redDotType.Bag}`} frame="dot" w={26} h={26} right={-6} top={-6}>
    <RedDot />
  </Pic>
);
/**
 * Empty because Examples and the fixed texts supply the content.
 */
export const sample = {};
