// Goods in screens: one, or as many as a list has.
import { comp, type Node, type PropsOf } from '@engine';
import { ItemCell, Pic, Row, split, type BoxProps, type Place } from '@kit';
import { GridItem, type Good } from './GridItem';
import { TsLayout } from './TsLayout';

type Switch = Extract<keyof GridItem, `isShow${string}` | 'hideEff'>;
interface CellProps extends Pick<PropsOf<GridItem>, Switch> {
  size?: number;
  /** with the name below */
  named?: boolean;
  /** which stands on a dark surface */
  light?: boolean;
}

/** A good in its cell: `ref(GridItem)`. */
export function Goods(props: Place & CellProps): Node {
  const [place, { size = 104, named, light, ...switches }] = split(props),
    cell = ItemCell({ name: '(goods)', size, named, light, item: { name: '' }, ...place }),
    icon = Pic({ name: 'icon', w: size * 0.82, h: size * 0.82, x: 0, y: size * 0.015 });
  cell.find('frame')!.insert(icon, 0);
  return cell.with(comp(GridItem, switches));
}

/** A cell for each good of a list: `ref(TsLayout)`, whose `data` takes them. */
export function GoodsRow(props: BoxProps & CellProps): Node {
  const [place, { gap, pad, align, spread, wrap, frame, ...cell }] = split(props),
    flow = { gap, pad, align, spread, wrap, frame };
  return Row({ name: '(goods)', ...place, ...flow }).with(
    comp(TsLayout, { of: () => Goods({ size: 96, ...cell }), renderEvent: fillCell }),
  );
}
const fillCell = (cell: Node, good: Good) => (cell.get(GridItem)!.value = good);
