// Lists that move by themselves, without end: prizes that pass by, and the luck of others.
import { comp, Component, List, prefab, type Prefab } from '@engine';
import { ListView, Rich, Row, type Place } from '@kit';
import type { Reward } from '../../data/bag/goods';
import { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';
import { Goods, GridItem } from '../../ui/widgets';

class Drift extends Component {
  /** units a second */
  speed = 37;
  private isHeld = false;

  onLoad() {
    this.node.get(List)!.endless = true;
    this.node.on('down', () => (this.isHeld = true), this);
    for (const end of ['up', 'cancel'] as const) this.node.on(end, () => (this.isHeld = false), this);
  }
  /** it waits for who reads about a prize */
  update(seconds: number) {
    const list = this.node.get(List)!,
      { x, y } = list.offset;
    if (this.isHeld || !list.count || uiManager.isOpenUI(UIID.UIUseItemTip)) return;
    if (list.axes === 'x') list.scrollTo({ x: x + this.speed * seconds });
    else list.scrollTo({ y: y + this.speed * seconds });
  }
}
function drifting(name: string, cell: Prefab<any>, speed: number, props: Place & { axes?: 'x' }) {
  const box = ListView({ name, cell, frame: 'tooltip', grow: 0, ...props });
  box.find(name)!.with(comp(Drift, { speed }));
  return box;
}

const Prize = prefab('prefab/lottery/prize', () => <Goods size={100} />);
/** a strip of goods: `ref(List)`, and `showPrizes` */
export const PrizeStrip = (props: Place & { name: string }) =>
  drifting(props.name, Prize, 37, { h: 124, axes: 'x', ...props });
export function showPrizes(strip: List, prizes: Reward[]) {
  strip.onCell = (cell, i) => (cell.get(GridItem)!.data = prizes[i]!);
  strip.count = prizes.length;
}

const Line = prefab('prefab/lottery/line', () => (
  <Row h={32} spread="center">
    <Rich name="line" size={20} light />
  </Row>
));
/** what others have won: `ref(List)`, its value `{ line }` for each */
export const Winners = (props: Place & { name: string }) =>
  drifting(props.name, Line, 16, { h: 88, ...props });
