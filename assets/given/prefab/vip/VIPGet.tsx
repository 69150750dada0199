/*
 * Offers the first VIP gift in a window with a red dusk scene and a claim button. The wording and
 * picture are fixed here, so the sample has nothing to fill in.
 */
import { prefab } from '@engine';
import { Btn, Pic, Row, Scenery, Text, Window } from '@kit';
import { VIPGet } from '@script/given/view/VIPGet';

export default prefab('prefab/vip/VIPGet', () => (
  <Window name="VIPGet" title="VIP好礼" w={620} gap={22}>
    <VIPGet quickClose />
    <Scenery view="dusk:red" h={240}>
      <Text kind="title" size={60} text="VIP1" align="left" left={36} top={34} />
      <Row left={32} bottom={34} frame="pill" pad={[4, 18]}>
        <Text kind="light" size={22} text="初次登录，免费领取" />
      </Row>
      <Pic frame="icon:礼包" w={170} h={170} right={36} top={34} />
    </Scenery>
    <Btn name="take" text="领取" look="red" self="center" />
  </Window>
));
export const sample = {};
