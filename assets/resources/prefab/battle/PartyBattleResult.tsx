import { comp, prefab, Skeleton } from '@engine';
import { Btn, Card, Column, FULL, Pic, Text } from '@kit';
import { UIShowTypes } from '@script/screens/UIView';
import { PartyBattleResult } from '@script/view/battle/PartyBattleResult';

export default prefab('prefab/battle/PartyBattleResult', () => (
  <node name="PartyBattleResult" {...FULL} w={750} h={1334}>
    <PartyBattleResult showType={UIShowTypes.UIAddition} isPlay={false} quickClose />
    <Pic name="backdrop" frame="shade" opacity={196} {...FULL} />
    <node name="sk_icon" w={640} h={300} x={0} y={280}>
      {comp(Skeleton)}
    </node>
    <Column left={60} right={60} y={-60} gap={20} align="center">
      <Card gap={16} pad={[28, 30, 34, 30]} self="stretch" align="center">
        <Text kind="body" size={26} wrap align="center" text="经过一番切磋，宴会嘉宾对你的实力十分认可！" />
        <Text name="lb_sum" kind="value" size={38} color="#a32c16" />
        <Btn name="btn_info" text="战斗详情" look="wood" w={200} />
      </Card>
      <Text kind="light" text="点击任意空白区域关闭界面" />
    </Column>
  </node>
));
export const sample = { lb_sum: '伤害数值：547119' };
