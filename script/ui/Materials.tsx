// What a step costs: each good with how much there is, and how much it takes. `ref(Materials)`
import { comp, RichText, type Node } from '@engine';
import { BAD, Column, GOOD, Rich, Row, type BoxProps } from '@kit';
import { getReward } from '../data/bag/goods';
import { currencyConvert } from '../utils/format';
import { TsLayout } from './TsLayout';
import { Goods, GridItem } from './widgets';

type Material = readonly [good: number, amount: number];

export class Materials extends TsLayout<Material> {
  renderEvent = (child: Node, [good, need]: Material) => {
    const reward = getReward(good)!,
      { count: owned } = reward;
    // a tap tells what is still missing
    child.find('good')!.get(GridItem)!.data = { ...reward, needcount: need };
    const cost = child.find('cost')!.get(RichText)!;
    cost.text = `<color=${owned >= need ? GOOD : BAD}>${currencyConvert(owned)}</color>/${currencyConvert(need)}`;
  };
}

const Cell = () =>
  (
    <Column gap={4} align="center">
      <Goods name="good" size={92} isShowCount={false} />
      <Rich name="cost" size={21} />
    </Column>
  ) as Node;
export const MaterialRow = (props: BoxProps): Node =>
  Row({ name: 'materials', spread: 'center', gap: 40, ...props }).with(comp(Materials, { of: Cell }));
