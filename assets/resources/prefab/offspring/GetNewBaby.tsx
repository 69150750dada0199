/*
 * Announces a newborn on a dark overlay and asks whether to go and look, with a confirm and a
 * cancel button.
 */
import { prefab } from '@engine';
import { Btn, Overlay, Pic, Ribbon, Row, Text } from '@kit';
import { GetNewDaby } from '@script/view/offspring/GetNewDaby';

/**
 * The light node shares the portrait's centre at y 90 and is declared before it, so whatever is
 * drawn there stays behind the child.
 */
export default prefab('prefab/offspring/GetNewBaby', () => (
  <Overlay name="GetNewBaby" dark={225}>
    <GetNewDaby isPlay={false} />
    <node name="light" x={0} y={90} />
    <Ribbon name="news" text="喜得贵子" x={0} y={440} w={420} />
    <Pic name="half" w={460} h={598} x={0} y={90} />
    <Pic frame="plaque" w={480} h={76} x={0} y={-236}>
      <Text kind="light" size={27} text="主公是否立即前往查看？" x={0} y={0} />
    </Pic>
    <Row gap={44} x={0} y={-360}>
      <Btn name="ok" text="确定" look="red" />
      <Btn name="cancel" text="取消" look="wood" />
    </Row>
  </Overlay>
));
/**
 * news replaces the ribbon's built-in caption, here for a daughter.
 */
export const sample = { news: '喜得千金', half: '/resources/images/children/half/zn_302_toddler.png' };
