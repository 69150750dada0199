/*
 * Presents rewards just received on a dark overlay: a ribbon over a card of goods, and a hint for
 * closing. The light node is empty and comes before the column, so what is put into it lies behind
 * the card. The goods wrap and scroll within a height of 320, which keeps the card the same size
 * for few rewards or many.
 */
import { prefab } from '@engine';
import { Card, CloseHint, Column, Overlay, Ribbon, Scroll } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { RewardView } from '@script/view/common/RewardView';

export default prefab('prefabDir/common/RewardTip', () => (
  <Overlay name="rewardTip" dark={196}>
    <RewardView quickClose isPlay={false} />
    <node name="light" x={0} y={190} />
    <Column x={0} y={0} w={706} gap={22} align="center">
      <Card name="gift" self="stretch" pad={[44, 10, 14, 10]}>
        <Scroll name="view" h={320} pad={[14, 0]}>
          <GoodsRow name="goods" wrap spread="center" gap={16} size={112} named />
        </Scroll>
        <Ribbon name="heading" text="恭喜获得" x={0} top={-40} />
      </Card>
      <CloseHint />
    </Column>
  </Overlay>
));
export const sample = {
  goods: [
    { id: 10001, count: 12800 },
    { id: 10002, count: 60 },
    { id: 10003, count: 2 },
    { id: 10004, count: 40 },
    { id: 20201 },
    { id: 70006, count: 3 },
  ],
};
