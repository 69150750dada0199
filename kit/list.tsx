// Lists of rows, with a heading and a hint while they are empty.
import { Component, comp, List, Node, ref, type Child, type Prefab } from '@engine';
import { Column, Pic, Row, split, type Place } from './place';
import { turnerOf } from './scroll';
import { Text } from './text';

/** shown where a list has nothing */
export const Empty = (props: Place & { text: string; icon?: string; children?: Child }) => {
  const [place, { text, icon = 'gi:tumbleweed/gold', children }] = split(props);
  return (
    <Column name="(empty)" frame="letter" pad={[34, 34, 34, 34]} align="center" gap={16} {...place}>
      <Pic frame="vista:dawn:bare" w={380} h={150}>
        <Pic frame="rim" left={0} right={0} top={0} bottom={0} />
        <Pic frame="medal:wood" w={104} h={104}>
          <Pic frame={icon} w={62} h={62} y={1} />
        </Pic>
      </Pic>
      <Text name="emptyText" kind="head" size={24} text={text} />
      {children}
    </Column>
  ) as Node;
};
/** shows its hint once the list is known to be empty */
class Hint extends Component {
  private list = ref(List);
  onLoad() {
    this.list.node.on('rows', this.show, this);
    this.show();
  }
  private show() {
    this.node.find('(empty)')!.active = this.list.isTold && !this.list.count;
  }
}

interface ListProps extends Place {
  /** the prefab of a row */
  cell: Prefab<any>;
  /** cells side by side */
  cols?: number;
  gap?: number;
  pad?: number;
  /** 'x' scrolls sideways */
  axes?: 'x' | 'y';
  /** a cell fills the view, and a swipe or an arrow turns to the next */
  paged?: boolean;
  frame?: string;
  /** said while there are no rows */
  empty?: string;
  children?: Child;
}
/** A scrolling list; only the rows in view exist. The node `name` carries the List.
 *  Tabs of the look `tab` right before it sit on its edge. */
export function ListView(props: ListProps): Node {
  const [{ name = 'list', ...place }, { frame = 'inset', empty, children, paged, axes, ...list }] =
      split(props),
    m = frame ? 6 : 0;
  return (
    <Pic name={name + '-box'} grow={1} frame={frame} {...place}>
      <node name={name} left={m} right={m} top={m} bottom={m}>
        {comp(List, { gap: 8, pad: 4, ...list, paged, axes: axes ?? (paged ? 'x' : 'y') })}
      </node>
      {empty && <Empty text={empty} x={0} y={0} active={false} />}
      {empty && comp(Hint, { list: name } as never)}
      {paged && turnerOf(name)}
      {children}
    </Pic>
  );
}

/** The captions of a list's columns, each with its width; the one without takes the room. Those that change have names. */
export const HeadRow = (
  props: Place & { cells: readonly (readonly [text: string, w?: number, name?: string])[] },
) => {
  const [place, { cells }] = split(props);
  return (
    <Row name="(head)" frame="strip" h={44} pad={[0, 18]} gap={14} {...place}>
      {cells.map(([text, w, name]) => (
        <Text
          name={name}
          kind="light"
          size={20}
          text={text}
          w={w || undefined}
          grow={w ? 0 : 1}
          align="center"
        />
      ))}
    </Row>
  ) as Node;
};
