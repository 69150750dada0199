// What the player owns of the currencies, at the top of a screen.
import { bind, Button, comp, type Node } from '@engine';
import { Money, Row, split, type Place } from '@kit';
import { CommonCCYNode } from './CommonCCYNode';
import { CommonCCYPart } from './CommonCCYPart';
import { TsLayout } from './TsLayout';

/** one currency, with a plus that leads to where it comes from: `ref(CommonCCYNode)` */
export const CurrencyCounter = (props: Place & { id?: number }) => {
  const [place, { id }] = split(props),
    counter = Money({ name: '(currency)', coin: 'stone', bar: true, reach: 8, ...place }),
    part = comp(CommonCCYNode, { spIcon: 'icon', lbCount: 'count', addNode: 'plus' });
  bind(counter.with(comp(Button), part));
  if (id) part.CCYID = id;
  return counter;
};

/** Spirit stones and jade, or other currencies: `ref(CommonCCYPart)`. A page takes it as its `purse`. */
export function CurrencyBar(props: Place & { ids?: number[] }): Node {
  const [place, { ids }] = split(props);
  return Row({ name: 'currencies', gap: 12, ...place }).with(
    comp(TsLayout, { of: () => CurrencyCounter({}), renderEvent: showCurrency }),
    comp(CommonCCYPart, { ccyIds: ids }),
  );
}
const showCurrency = (counter: Node, id: number) => (counter.get(CommonCCYNode)!.CCYID = id);
