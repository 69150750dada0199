import { comp, prefab } from '@engine';
import { Rich, RoundBtn, Row, Scroll, Text, Window } from '@kit';
import { VIPPrivilege } from '@script/view/pay/VIPPrivilege';

export default prefab('prefab/vip/VIPPrivilege', () => (
  <Window name="VIPPrivilege" title="尊享特权" gap={18}>
    {comp(VIPPrivilege, { quickClose: true })}
    <Row h={84} spread="center">
      <RoundBtn sign="left" left={10} w={64} />
      <Text name="level" kind="title" size={60} />
      <RoundBtn sign="right" right={10} w={64} />
    </Row>
    <Scroll frame="tooltip" pad={[24, 30]} h={430}>
      <Rich name="privileges" size={25} light />
    </Scroll>
  </Window>
));
export const sample = {
  level: 'VIP6',
  privileges:
    '每日可购买命元<color=#78C14A>8</color>次\n每月可补签<color=#78C14A>7</color>次\n马市每日可刷新<color=#78C14A>9</color>次\n红颜精力上限<color=#78C14A>22</color>\n解锁<color=#78C14A>第三支矿队</color>\n可购买本级专享礼包与每日特惠',
};
