// What a good is, in one line of a screen: its picture, its name, and what there is to tell about it.
import { Component, comp, Label, type Node, ref } from '@engine';
import { Column, Inset, qualityColor, ready, Row, split, Text, type Place } from '@kit';
import { Goods } from './Goods';
import { type Good, GridItem } from './GridItem';

/** `data` is the good; `note` says how many there are, or whatever else the screen knows of it. */
export class GoodsIntro extends Component {
  private cell = ref(GridItem);
  private title = ref(Label);
  private line = ref(Label);
  private story = ref(Label);

  set data(good: Good) {
    this.value = good;
  }
  set value(good: GridItem['value'] & object) {
    this.cell.value = good;
    const { name, quality_type, remark } = this.cell.data!.base;
    this.title.text = name;
    this.title.accent = qualityColor(quality_type - 1);
    this.story.text = remark;
  }
  /** an empty one takes no room */
  set note(text: string) {
    this.line.text = text;
    this.line.node.active = !!text;
  }
}

/** `ref(GoodsIntro)` */
export function Intro(props: Place & { size?: number; isShowCount?: boolean }): Node {
  const [place, { size = 124, isShowCount }] = split(props);
  return ready(
    <Inset name="(intro)" pad={[22, 24]} {...place}>
      {comp(GoodsIntro)}
      <Row gap={20} align="start">
        <Goods name="cell" size={size} isShowCount={isShowCount} isShowTip={false} />
        <Column grow={1} gap={6}>
          <Text name="title" kind="head" size={30} />
          <Text name="line" kind="value" active={false} />
          <Text name="story" wrap size={23} />
        </Column>
      </Row>
    </Inset>,
    GoodsIntro,
  );
}
