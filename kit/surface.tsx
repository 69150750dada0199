// What a screen is made of from outside in: Page, Window, Dialog, then cards, rows and headings. All grow with
// their content.
import { Button, comp, Component, device, node, Node, slot, type Child } from '@engine';
import { Btn, RoundBtn } from './button';
import { Column, FULL, Pic, ready, Row, Space, split, type BoxProps, type Place } from './place';
import { Scroll } from './scroll';
import { Rich, Text, Words, type TextProps } from './text';

interface PageProps {
  name: string;
  title: string;
  help?: boolean;
  /** what stands at the right end of the title bar */
  purse?: Child;
  /** what it stands on; a place such as `room:stable` keeps its proportions */
  frame?: string;
  gap?: number;
  footer?: Child;
  children?: Child;
}
/** a full screen: title bar with back, help and purse, a column for the content, and a footer if given */
export function Page({
  name,
  title,
  help = true,
  purse,
  frame = 'page',
  gap = 14,
  footer,
  children,
}: PageProps): Node {
  const body = (
    <Column
      name="body"
      left={0}
      right={0}
      top={96}
      bottom={footer ? 116 : 0}
      pad={[16, 22, 20, 22]}
      gap={gap}
    />
  ) as Node;
  const root = node(
    name,
    { ...FULL, w: 750, h: 1334 },
    frame.includes(':')
      ? Painting({ name: 'ground', frame })
      : ((<Pic name="ground" frame={frame} {...FULL} />) as Node),
    body,
    (
      <Row name="titlebar" frame="titlebar" left={0} right={0} top={0} h={104} pad={[8, 16, 20, 14]} gap={12}>
        <RoundBtn sign="back" w={64} />
        <Text name="screenTitle" kind="title" text={title} />
        {help && <RoundBtn sign="help" w={42} />}
        <Space />
        {purse}
      </Row>
    ) as Node,
    footer
      ? ((
          <Row
            name="footer"
            frame="footer"
            left={0}
            right={0}
            bottom={0}
            h={116}
            pad={[6, 24, 12, 24]}
            gap={16}
            spread="around"
          >
            {footer}
          </Row>
        ) as Node)
      : null,
  );
  root.on('swallow', () => {});
  return slot(root, body, children);
}

interface WindowProps {
  name: string;
  title: string;
  w?: number;
  h?: number;
  /** so far below the screen's upper edge, and not in the middle */
  top?: number;
  gap?: number;
  children?: Child;
}
/** a panel over a dimmed screen, as high as its content unless `h` is given */
export function Window({ name, title, w = 704, h, top, gap = 14, children }: WindowProps): Node {
  const place = top === undefined ? { y: 0 } : { top },
    panel = (
      <Column name="panel" frame="panel" x={0} {...place} w={w} h={h} pad={[66, 34, 40, 34]} gap={gap}>
        <Pic name="plaque" frame="plaque" w={330} h={82} x={0} top={-36}>
          <Text name="screenTitle" kind="title" text={title} y={1} />
        </Pic>
        <Pic name="close" frame="close" w={62} h={62} right={-6} top={-14}>
          {comp(Button)}
        </Pic>
      </Column>
    ) as Node;
  const shade = (<Pic name="backdrop" frame="shade" opacity={168} {...FULL} />) as Node;
  return slot(
    node(
      name,
      { ...FULL, w: 750, h: 1334 },
      shade.on('swallow', () => {}),
      panel,
    ),
    panel,
    children,
  );
}

/** what lies over the whole dimmed screen, without a panel */
export function Overlay({ dark = 168, children, ...place }: Place & { dark?: number; children?: Child }) {
  const stage = node('stage', FULL);
  return slot(
    (
      <node {...FULL} w={750} h={1334} {...place}>
        <Pic name="backdrop" frame="shade" opacity={dark} {...FULL} />
        {stage}
      </node>
    ) as Node,
    stage,
    children,
  );
}
/** under what a tap beside it closes */
export const CloseHint = (props: TextProps) =>
  Text({ kind: 'light', text: '点击任意空白区域关闭界面', ...props });

interface DialogProps {
  name: string;
  title?: string;
  text: string;
  kind?: 'confirm' | 'warning' | 'rules';
  ok?: string;
  cancel?: string;
  children?: Child;
}
/** a short question, a warning in red, or rules to read */
export function Dialog({
  name,
  title,
  text,
  kind = 'confirm',
  ok = '确定',
  cancel = '取消',
  children,
}: DialogProps): Node {
  return (
    <Window
      name={name}
      title={title ?? { confirm: '提示', warning: '慎重', rules: '规则' }[kind]}
      w={600}
      gap={24}
    >
      {kind === 'rules' ? (
        <Scroll frame="inset" pad={[24, 26]} most={760}>
          <Rich name="text" text={text} size={24} />
        </Scroll>
      ) : (
        <Row frame="inset" pad={[24, 26]} gap={18}>
          {kind === 'warning' && <Pic frame="gi:hazard-sign/red" w={72} h={72} />}
          <Rich name="text" text={text} size={24} align={kind === 'confirm' ? 'center' : 'left'} grow={1} />
        </Row>
      )}
      {children}
      <Row name="buttons" spread="center" gap={36}>
        <Btn name="ok" text={ok} look={kind === 'warning' ? 'red' : 'jade'} />
        {kind !== 'rules' && <Btn name="cancel" text={cancel} look="wood" />}
      </Row>
    </Window>
  );
}

/** hides what would have too little height */
class Spare extends Component {
  least = 0;
  onLoad() {
    this.node.on('resize', this.show, this);
    this.show();
  }
  private show() {
    this.node.opacity = this.node.h < this.least ? 0 : 255;
  }
}
/** Takes the height that is left on tall phones. Where that is less than `least` it stays empty. */
export const Spacious = ({ least, children, ...place }: Place & { least: number; children?: Child }) =>
  (
    <node grow={1} clip {...place}>
      {comp(Spare, { least })}
      {children}
    </node>
  ) as Node;

/** makes a node as large as it takes to cover its parent, and the notch above it */
class Cover extends Component {
  w = 750;
  h = 1334;
  onLoad() {
    this.node.parent!.on('resize', this.fit, this);
    this.fit();
  }
  private fit() {
    const { w, h } = this.node.parent!,
      scale = Math.max(w / this.w, (h + 2 * device.notch) / this.h);
    this.node.resize(this.w * scale, this.h * scale);
  }
}
/** A painting that fills its parent and keeps its proportions: on a tall phone its sides hang over. `w` and `h` are
 *  its own size, where that is not the design's. */
export const Painting = ({ w, h, ...props }: Place & { frame: string }) =>
  Pic({ name: '(painting)', x: 0, y: 0, ...props }).with(comp(Cover, { w, h }));

/** a painted landscape in a golden frame, for things to stand on: `dawn`, `night` or `dusk`, with `:gold` and so
 *  on a hall of that roof, with `:bare` no trees */
export const Scenery = (props: Place & { view: string; children?: Child }) => {
  const [place, { view, children }] = split(props);
  return (
    <Pic frame={'vista:' + view} {...place}>
      <Pic frame="rim" {...FULL} />
      {children}
    </Pic>
  ) as Node;
};
export const Card = (props: BoxProps) =>
  Column({ name: '(card)', frame: 'card', pad: [16, 18, 20, 18], ...props });
export const Inset = (props: BoxProps) => Column({ name: '(inset)', frame: 'inset', pad: 14, ...props });
/** one line of a list: what stands in it is centred across, and a child with `grow` takes the room */
export const ListRow = (
  props: BoxProps & { look?: 'plain' | 'own' | 'done' | 'top' | 'second' | 'dark' },
) => {
  const { look = 'plain', ...box } = props;
  return Row({ name: '(row)', frame: 'row:' + look, pad: [12, 18, 16, 18], gap: 14, ...box });
};
/** a heading between two flourishes, or with `side` on the left and something at the end of the line */
export function Section(props: Place & { text: string; side?: boolean; children?: Child }): Node {
  const [place, { text, side, children }] = split(props);
  return (
    <Row name="(section)" gap={12} {...place}>
      {!side && <Pic frame="flourish:left" h={16} grow={1} />}
      <Text kind="head" size={26} text={text} />
      <Pic frame="flourish:right" h={16} grow={1} />
      {comp(Words)}
      {children}
    </Row>
  );
}

/** a broad ribbon with a few words: the heading of a result, a reward, a part of a page */
export const Ribbon = (props: Place & { text: string; look?: 'red' | 'gold' | 'jade' | 'violet' }) => {
  const [place, { text, look = 'red' }] = split(props);
  return ready(
    <Pic name="(ribbon)" frame={'streamer:' + look} w={420} h={74} self="center" {...place}>
      <Text kind="title" size={38} text={text} y={8} />
      {comp(Words)}
    </Pic>,
    Words,
  );
};
