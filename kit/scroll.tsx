// Places larger than their view, and what turns their pages.
import { Button, Component, comp, Node, ref, ScrollView, Sprite } from '@engine';
import { RoundBtn } from './button';
import { Each, RowOf } from './each';
import { Column, Pic, split, type BoxProps, type Place } from './place';

/** makes a view as high as its content, up to a limit */
class Fit extends Component {
  most = 0;
  onLoad() {
    this.node.find('content')!.on('resize', this.fit, this);
    this.fit();
  }
  private fit() {
    this.node.h = Math.min(this.most, this.node.find('content')!.h);
  }
}
/** a column of anything, as long as it likes to be; with `most` it takes no more height than it needs. The node `name`
 *  carries the ScrollView */
export function Scroll(props: BoxProps & { most?: number }): Node {
  const [place, { children, frame, most, ...flow }] = split(props),
    view = new Node({ name: '(scroll)', grow: most ? 0 : 1, ...place });
  if (frame) view.use(comp(Sprite, { frame }));
  view.add(Column({ name: 'content', x: 0, y: 0, ay: 1, ...flow, children }));
  view.use(comp(ScrollView));
  if (most) view.use(comp(Fit, { most }));
  return view;
}

/** arrows and dots that follow a view with pages, and turn it */
export class Turner extends Component {
  view = ref(ScrollView);
  back = ref(Button, true);
  next = ref(Button, true);
  dots = ref(Each, true);
  onLoad() {
    if (this.back) this.back.onTap = () => this.turn(-1);
    if (this.next) this.next.onTap = () => this.turn(1);
    this.view.node.on('scroll', this.show, this).on('rows', this.show, this);
    this.show();
  }
  private turn(by: number) {
    this.view.turn(this.view.page + by, 0.25);
    this.show();
  }
  private show() {
    const { page, pageCount } = this.view;
    if (this.back) this.back.node.active = page > 0;
    if (this.next) this.next.node.active = page < pageCount - 1;
    if (!this.dots) return;
    this.dots.count = pageCount > 1 ? pageCount : 0;
    this.dots.node.children.forEach((dot, i) => {
      dot.get(Sprite)!.frame = i === page ? 'light:gold' : 'light:ink';
    });
  }
}
/** an arrow at each side, and a row of dots at the foot, for the view of that name beside them */
export const turnerOf = (view: string) => [
  comp(Turner, { view, back: 'turn-back', next: 'turn-next', dots: 'turn-dots' }),
  RoundBtn({ name: 'turn-back', sign: 'left', left: -8, w: 56 }),
  RoundBtn({ name: 'turn-next', sign: 'right', right: -8, w: 56 }),
  RowOf({ name: 'turn-dots', gap: 2, x: 0, bottom: 8, of: () => Pic({ w: 18, h: 18 }) }),
];

/** An arrow at a view's foot, which leads on as long as there is more below. */
class More extends Component {
  view = ref(ScrollView);
  onLoad() {
    const { node, content } = this.view;
    this.node.get(Button)!.onTap = () => this.view.scrollTo(this.view.offset.y + node.h * 0.8, 0.25);
    for (const [place, event] of [
      [node, 'scroll'],
      [node, 'resize'],
      [content, 'resize'],
    ] as const)
      place.on(event, this.show, this);
    this.show();
  }
  private show() {
    this.node.opacity = this.view.offset.y < this.view.largest.y - 1 ? 255 : 0;
  }
}
/** for the view of that name beside it */
export const moreOf = (view: string, place: Place = {}) =>
  RoundBtn({ name: 'more', sign: 'right', w: 52, angle: -90, x: 0, bottom: -20, ...place }).with(
    comp(More, { view }),
  );
