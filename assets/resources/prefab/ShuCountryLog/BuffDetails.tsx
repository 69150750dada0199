/*
 * Shows a single buff in a small window, its icon beside a rich text description.
 */
import { prefab } from '@engine';
import { Pic, Rich, Row, Window } from '@kit';
import { BuffDetailView } from '@script/view/shuCountryLog/BuffDetailView';

/**
 * The window sets no height; grow gives the text the width left by the icon.
 */
export default prefab('prefab/ShuCountryLog/BuffDetails', () => (
  <Window name="BuffDetails" title="增益效果" w={560}>
    <BuffDetailView quickClose />
    <Row frame="inset" pad={[20, 24]} gap={18}>
      <Pic name="icon" w={84} h={84} />
      <Rich name="dec" size={25} grow={1} />
    </Row>
  </Window>
));
/**
 * The description carries its own colour tags, which is why dec is a Rich node.
 */
export const sample = { icon: 'icon:书', dec: '手不释卷：学识提升<color=#2f8f3a>10%</color>' };
