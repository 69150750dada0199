/*
 * Shows a waiting overlay with a progress bar, a runner above it and jumping words below.
 */
import { prefab } from '@engine';
import { Bar, Overlay } from '@kit';
import { JumpingWords } from '@script/effect/words';
import { LoadingView } from '@script/view/common/LoadingView';

/**
 * The runner starts at x -250, which is the left end of the 500 wide bar centred on 0.
 */
export default prefab('prefab/Loading', () => (
  <Overlay name="loading" dark={190}>
    <LoadingView isPlay={false} />
    <node name="runner" w={0} h={0} x={-250} y={16} />
    <Bar name="bar" look="gold" w={500} h={24} x={0} y={-80} />
    <node x={0} y={-150}>
      <JumpingWords name="wordNodes" text="武将正赶赴现场..." />
    </node>
  </Overlay>
));
/**
 * The bar takes a fraction, so this is 3 percent.
 */
export const sample = { bar: 0.03 };
