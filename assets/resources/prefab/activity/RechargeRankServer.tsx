/*
 * Shows a small window listing the servers that take part in the ranking. The column builds its
 * rows from the factory given as of, one text per entry of servers, and the scroll keeps a long
 * list within 360 units of height.
 */
import { comp, prefab } from '@engine';
import { ColumnOf, Scroll, Text, Window } from '@kit';
import { RechargeRankServer } from '@script/view/pay/RechargeRankServer';

export default prefab('prefab/activity/RechargeRankServer', () => (
  <Window name="RechargeRankServer" title="参赛分区" w={560}>
    {comp(RechargeRankServer, { quickClose: true })}
    <Scroll frame="inset" pad={[24, 26]} h={360}>
      <ColumnOf
        name="servers"
        gap={14}
        of={() => (
          <node h={34}>
            <Text name="server" size={25} x={0} />
          </node>
        )}
      />
    </Scroll>
  </Window>
));
export const sample = { servers: [{ server: 'S1.云岭一区' }, { server: 'S2.沧海二区' }] };
