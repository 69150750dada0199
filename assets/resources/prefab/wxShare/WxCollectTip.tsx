/*
 * Explains in a window of its own how to collect the game, with the Steps of WxCollect under a
 * banner.
 */
import { prefab } from '@engine';
import { Scenery, Text, Window } from '@kit';
import { WxCollectTip } from '@script/view/wxShare/WxGift';
import { Steps } from './WxCollect';

export default prefab('prefab/wxShare/WxCollectTip', () => (
  <Window name="WxCollectTip" title="收藏之法" gap={18}>
    <WxCollectTip quickClose />
    <Scenery view="dawn" h={170}>
      <Text kind="title" size={46} text="四步即可收藏" x={0} y={0} />
    </Scenery>
    <Steps />
  </Window>
));
/**
 * Empty, since the banner and the steps have fixed texts.
 */
export const sample = {};
