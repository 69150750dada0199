// Tabs above what they turn, with red dots.
import { comp, Label, Node, ref, Sprite, takePlace, Toggle, ToggleGroup, type Ctor } from '@engine';
import { Dot } from './mark';
import { Pic, Row, split, type Place } from './place';
import { Text } from './text';

// `tab` hangs over the usual gap, so that it sits on what follows
const LOOKS = {
  tab: { frame: 'tab:', on: '#fff3d2', off: '#ecd9b0', h: 60, size: 25, gap: 8 },
  pill: { frame: 'pilltab:', on: '#4a1f0c', off: '#ecd9b0', h: 60, size: 23, gap: 0 },
  brush: { frame: 'brushtab:', on: '#a32c16', off: '#705839', h: 60, size: 26, gap: 0 },
} as const;
type TabLook = keyof typeof LOOKS;

class Tab extends Toggle {
  look: TabLook = 'tab';
  _updateCheckMark() {
    const { frame, ...colours } = LOOKS[this.look],
      state = this.checked ? 'on' : 'off',
      label = this.node.find('text')!.get(Label)!;
    this.node.get(Sprite)!.frame = frame + state;
    label.color = colours[state];
    label.bold = this.checked;
  }
}
/** the chosen tab; onChange runs after a tap, not when code sets the index */
export class TabGroup extends ToggleGroup {
  /** a node whose children belong to the tabs: only the chosen one is shown */
  panels = ref(Node, true);

  onLoad() {
    for (const panel of this.others) panel.active = false;
    this.show();
  }
  /** the panel of the chosen tab, and the rest */
  private get panel() {
    return this.panels instanceof Node ? this.panels.children[this.value] : undefined;
  }
  private get others() {
    return this.panel?.parent!.children.filter(other => other !== this.panel) ?? [];
  }
  /** red dots by the place of their tab */
  set dots(places: readonly number[]) {
    this.node.children.forEach((tab, i) => {
      tab.find('dot')!.active = places.includes(i);
    });
  }
  protected show() {
    super.show();
    const { panel, others } = this;
    if (!panel) return;
    // side by side they would push each other away
    if (panel.parent!.layout) for (const other of others) other.active = false;
    takePlace(panel, ...others);
  }
}

type TabsProps = Place & {
  items: readonly string[];
  /** `tab` sits on a surface, `pill` is a capsule, `brush` is a stroke below the word */
  look?: TabLook;
  /** places with a red dot */
  dots?: readonly number[];
  chosen?: number;
  /** the name of a node whose children the tabs turn */
  panels?: string;
  /** a class of its own for the group */
  group?: Ctor<TabGroup>;
};
export function Tabs(props: TabsProps): Node {
  const [place, { look = 'tab', items, chosen = 0, dots = [], panels = '(none)', group = TabGroup }] =
      split(props),
    { h, gap } = LOOKS[look];
  const tabs = (
    <Row
      name="(tabs)"
      h={look === 'tab' ? h - 14 : h}
      gap={gap}
      align="start"
      frame={look === 'pill' ? 'pills' : undefined}
      {...place}
    >
      {items.map((text, i) => TabButton(look, text, dots.includes(i)))}
    </Row>
  ) as Node;
  tabs.use(comp(group, { panels: panels as never })).value = chosen;
  return tabs;
}
const TabButton = (look: TabLook, text: string, dot: boolean) => (
  <Pic name={text} grow={1} h={LOOKS[look].h}>
    {comp(Tab, { look })}
    <Text name="text" size={LOOKS[look].size} text={text} y={look === 'tab' ? -2 : 0} />
    <Dot right={8} top={2} active={dot} />
  </Pic>
);
