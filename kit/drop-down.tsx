// A button that opens a list of choices.
import { Button, comp, Component, Label, Node, ref, Toggle, type Touch } from '@engine';
import { ColumnOf, Each } from './each';
import { Check } from './input';
import { Pic, ready, Row, split, type Place } from './place';
import { Text } from './text';

/** The choices that are ticked. With `single` one is chosen, and the button tells which. */
export class DropDown extends Component {
  options = ref(Each);
  label = ref(Label);
  single = false;
  /** the toggle is the one that was tapped */
  onChange: ((chosen: number[], toggle: Toggle) => void) | null = null;
  private upwards = false;
  private texts: readonly string[] = [];
  private ticked: number[] = [];

  onLoad() {
    this.node.get(Button)!.onTap = () => (this.open = !this.open);
    this.open = false;
  }
  onDisable() {
    this.open = false;
  }
  /** the texts of the choices; none is ticked then, or the first chosen */
  set value(texts: readonly string[]) {
    this.texts = texts;
    this.chosen = this.single ? [0] : [];
  }
  /** the places of what is ticked, in their order */
  get chosen() {
    return this.ticked;
  }
  set chosen(places: number[]) {
    this.ticked = [...places].sort((a, b) => a - b);
    this.options.onChild = (option, i) => this.show(option, i);
    this.options.count = this.texts.length;
    if (this.single) this.label.text = this.texts[places[0]!] ?? '';
  }
  private show(option: Node, i: number) {
    const toggle = option.get(Toggle)!;
    option.find('text')!.get(Label)!.text = this.texts[i]!;
    toggle.value = this.ticked.includes(i);
    toggle.onChange = on => this.choose(i, on, toggle);
  }
  private choose(place: number, on: boolean, toggle: Toggle) {
    const others = this.ticked.filter(other => other !== place);
    this.chosen = this.single ? [place] : on ? [...others, place] : others;
    if (this.single) this.open = false;
    this.onChange?.(this.chosen, toggle);
  }

  /** opens upwards */
  get up() {
    return this.upwards;
  }
  set up(up: boolean) {
    this.upwards = up;
    if (this.node && this.open) this.place();
  }
  get open() {
    return this.options.node.active;
  }
  /** the choices lie over the whole screen, and a touch beside them closes them */
  set open(open: boolean) {
    const { node } = this,
      panel = this.options.node;
    // with its screen it may have left the scene already
    panel.scene?.root.off('capture-down', this.outside, this);
    panel.active = open;
    (open ? node.scene!.root : node).add(panel);
    if (!open) return;
    node.scene!.arrange();
    node.scene!.root.on('capture-down', this.outside, this);
    this.place();
  }
  private place() {
    const { node, up } = this,
      { left, bottom, top } = node.inner,
      panel = this.options.node;
    panel.ay = up ? 0 : 1;
    [panel.x, panel.y] = node.toScene(left, up ? top + 6 : bottom - 2);
  }
  private outside({ x, y }: Touch) {
    if (!this.options.node.holds(x, y) && !this.node.holds(x, y)) this.open = false;
  }
}
/** a filter: the button says `text`, or with `single` what is chosen */
export function Filter(
  props: Place & { text?: string; items?: readonly string[]; single?: boolean; up?: boolean },
): Node {
  const [place, { text = '筛选', items, single = false, up = false }] = split(props);
  return ready(
    <Row name="(filter)" frame="button:wood" w={150} h={58} pad={[0, 12, 7, 16]} gap={6} {...place}>
      {comp(Button)}
      <Text name="label" kind="button" size={23} text={text} grow={1} align="center" />
      <Pic frame="caret:paper" w={20} h={20} angle={up ? 90 : -90} />
      <ColumnOf
        name="options"
        frame="tooltip"
        x={0}
        y={0}
        ax={0}
        w={190}
        pad={[12, 14, 18, 14]}
        gap={0}
        of={() => <Check text=" " light />}
      />
      {comp(DropDown, { single, up })}
    </Row>,
    DropDown,
    items,
  );
}
