/*
 * Lays out the market page as a backdrop with a crowd of idle figures placed over it. The figures
 * come from the CROWD table, and the MarketView component sits beside them with its cache flag
 * set.
 */
import { prefab } from '@engine';
import { FULL, Page, Pic } from '@kit';
import { CurrencyBar } from '@script/ui/widgets';
import { MarketView } from '@script/view/market/MarketView';

/** who strolls there, the farthest first: the nearer, the larger */
const CROWD: [who: string, x: number, y: number, size: number][] = [
  ['香客?sex=woman&calling=courtier&weapon=parasol', -70, 128, 84],
  ['行商?sex=man&calling=merchant&left=1', 52, 120, 84],
  ['游侠?sex=man&calling=archer', -128, -66, 118],
  ['书生?sex=man&calling=strategist&left=1', 122, -58, 118],
  ['绣娘?sex=woman&calling=merchant', -30, -170, 146],
  ['小童?sex=man&age=child&calling=civilian&left=1', 74, -196, 116],
  ['道人?sex=man&age=elder&calling=taoist', -150, -330, 176],
  ['侍女?sex=woman&calling=servant&left=1', 116, -352, 176],
];

/**
 * Width and height both come from size, so a figure's box is square. The first row gives an 84 by
 * 84 picture at -70, 128; the last gives 176 by 176 at 116, -352.
 */
export default prefab('prefab/market/Market', () => (
  <Page name="market" title="坊市" help={false} frame="yard:market" purse={<CurrencyBar />}>
    <MarketView cache />
    <node name="crowd" {...FULL}>
      {CROWD.map(([who, x, y, size]) => (
        <Pic frame={`idle:${who}`} w={size} h={size} x={x} y={y} />
      ))}
    </node>
  </Page>
));
export const sample = {};
