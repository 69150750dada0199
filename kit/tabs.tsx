// Tabs above or beside what they turn, with red dots.
import { comp, Label, Node, ref, Sprite, Toggle, ToggleGroup } from '@engine';
import { Dot } from './mark';
import { Column, Pic, Row, split, type Place } from './place';
import { Text } from './text';

// `tab` hangs over the usual gap, so that it sits on what follows
const LOOKS = {
  tab: { frame: 'tab:', on: '#fff3d2', off: '#ecd9b0', h: 60, size: 25, gap: 8 },
  pill: { frame: 'pilltab:', on: '#4a1f0c', off: '#ecd9b0', h: 60, size: 23, gap: 0 },
  brush: { frame: 'brushtab:', on: '#a32c16', off: '#705839', h: 60, size: 26, gap: 0 },
  side: { frame: 'sidetab:', on: '#fff3d2', off: '#ecd9b0', h: 96, size: 24, gap: 6 },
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
    this.show();
  }
  /** red dots by the place of their tab */
  set dots(places: readonly number[]) {
    this.node.children.forEach((tab, i) => {
      tab.find('dot')!.active = places.includes(i);
    });
  }
  protected show() {
    super.show();
    if (this.panels instanceof Node)
      this.panels.children.forEach((panel, i) => (panel.active = i === this.value));
  }
}

type TabsProps = Place & {
  items: readonly string[];
  /** places with a red dot */
  dots?: readonly number[];
  chosen?: number;
  /** the name of a node whose children the tabs turn */
  panels?: string;
};
/** three looks: `tab` sits on a surface, `pill` is a capsule, `brush` is a stroke below the word */
export function Tabs(props: TabsProps & { look?: Exclude<TabLook, 'side'> }): Node {
  const { look = 'tab', ...rest } = props,
    { h, gap } = LOOKS[look];
  return group(look, rest, (tabs, place) => (
    <Row
      h={look === 'tab' ? h - 14 : h}
      gap={gap}
      align="start"
      frame={look === 'pill' ? 'pills' : undefined}
      {...place}
    >
      {tabs}
    </Row>
  ));
}
/** one below the other, at the left edge of what they turn */
export const SideTabs = (props: TabsProps) =>
  group('side', props, (tabs, place) => (
    <Column w={76} gap={LOOKS.side.gap} {...place}>
      {tabs}
    </Column>
  ));

function group(look: TabLook, props: TabsProps, box: (tabs: Node[], place: Place) => unknown): Node {
  const [place, { items, chosen = 0, dots = [], panels = '(none)' }] = split(props),
    tabs = items.map((text, i) => TabButton(look, text, dots.includes(i))),
    node = box(tabs, { name: '(tabs)', ...place }) as Node;
  node.use(comp(TabGroup, { panels: panels as never })).value = chosen;
  return node;
}
function TabButton(look: TabLook, text: string, dot: boolean): Node {
  const { h, size } = LOOKS[look],
    side = look === 'side';
  return (
    <Pic name={text} grow={side ? undefined : 1} h={h}>
      {comp(Tab, { look })}
      <Text
        name="text"
        size={size}
        text={text}
        vertical={side}
        leading={side ? 1.1 : undefined}
        y={look === 'tab' ? -2 : 0}
      />
      <Dot right={side ? 0 : 8} top={2} active={dot} />
    </Pic>
  ) as Node;
}
