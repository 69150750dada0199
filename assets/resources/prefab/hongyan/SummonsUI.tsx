/*
 * Stages a meeting with a beauty: a tall picture on a garden page, a Skeleton curtain, her speech
 * at the lower left, a closing stamp and petals.
 */
import { comp, prefab, Skeleton } from '@engine';
import { FULL, Page, Pic, Stamp } from '@kit';
import { CurrencyBar } from '@script/ui/widgets';
import { PetalFall } from '@script/view/hongyan/PetalFall';
import { Speech } from '@script/view/hongyan/Speech';
import { SummonsUI } from '@script/view/hongyan/SummonsUI';

/**
 * Child order sets the layers: curtain follows whole so that it can cover the picture, and petals
 * comes last with FULL so that it falls over the stage.
 */
export default prefab('prefab/hongyan/SummonsUI', () => (
  <Page name="SummonsUI" title="相会" frame="yard:garden" purse={<CurrencyBar />}>
    <SummonsUI />
    <node grow={1}>
      <Pic name="whole" w={620} h={1077} x={0} y={-20} />
      <node name="curtain" x={0} y={0}>
        {comp(Skeleton)}
      </node>
      <node name="box" w={330} h={130} left={0} bottom={90}>
        <Speech name="lines" left={0} bottom={0} w={320} />
      </node>
      <Stamp name="end" text="知己" right={36} bottom={120} />
    </node>
    <node name="petals" {...FULL}>
      {comp(PetalFall)}
    </node>
  </Page>
));
export const sample = {
  whole: '/resources/images/hongyan/whole/1002.png',
  lines: '你猜这朵花方才说了什么？',
};
