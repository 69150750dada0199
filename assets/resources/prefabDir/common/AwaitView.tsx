/*
 * Covers the screen while the connection is being restored, with a medal in a golden ring and
 * jumping words below. The medal and the sign are children of the ring, so whatever turns or
 * scales the ring moves them too.
 */
import { prefab } from '@engine';
import { Overlay, Pic } from '@kit';
import { JumpingWords } from '@script/effect/words';
import { Await } from '@script/view/common/Await';

export default prefab('prefabDir/common/AwaitView', () => (
  <Overlay name="await" dark={150}>
    <Await isPlay={false} />
    <Pic frame="fx:glow:gold" w={420} h={420} x={0} y={60} opacity={90} />
    <Pic name="spProgress" frame="fx:circle:gold" w={250} h={250} x={0} y={60}>
      <Pic frame="medal:wood" w={158} h={158} />
      <Pic frame="gi:yin-yang/gold" w={128} h={128} />
    </Pic>
    <node x={0} y={-130}>
      <JumpingWords name="wordNodes" text="断线重连中..." />
    </node>
  </Overlay>
));
export const sample = {};
