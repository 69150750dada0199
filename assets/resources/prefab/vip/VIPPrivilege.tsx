/*
 * Shows what one VIP level grants, with an arrow button at either side of the level. The view
 * component hangs on the window and fills the named nodes below it. The privileges scroll within a
 * fixed height of 400, so a long text does not stretch the window.
 */
import { comp, prefab } from '@engine';
import { Rich, RoundBtn, Row, Scenery, Scroll, Text, Window } from '@kit';
import { VIPPrivilege } from '@script/view/pay/VIPPrivilege';

export default prefab('prefab/vip/VIPPrivilege', () => (
  <Window name="VIPPrivilege" title="尊享特权" gap={18}>
    {comp(VIPPrivilege, { quickClose: true })}
    <Scenery view="dusk" h={170}>
      <Row left={24} right={24} x={0} y={0}>
        <RoundBtn sign="left" left={0} w={64} />
        <Text name="level" kind="title" size={76} x={0} />
        <RoundBtn sign="right" right={0} w={64} />
      </Row>
    </Scenery>
    <Scroll frame="letter" pad={[44, 46]} h={400}>
      <Rich name="privileges" size={26} />
    </Scroll>
  </Window>
));
/**
 * The privileges are a single string: line breaks part the five entries, and colour tags pick out
 * the numbers inside them.
 */
export const sample = {
  level: 'VIP6',
  privileges:
    '每日可购买命元<color=#78C14A>8</color>次\n每月可补签<color=#78C14A>7</color>次\n马市每日可刷新<color=#78C14A>9</color>次\n红颜精力上限<color=#78C14A>22</color>\n解锁<color=#78C14A>第三支矿队</color>',
};
