import { prefab } from '@engine';
import { Card, FULL, Pic, Ribbon, Text } from '@kit';
import { UIShowTypes } from '@script/screens/UIView';
import { HeartGainsTable } from '@script/view/disciple/HeartGains';
import { StudySucceedView } from '@script/view/disciple/StudySucceedView';

export default prefab('prefab/disciple/StudySucceedView', () => (
  <node name="studied" {...FULL}>
    <StudySucceedView quickClose showType={UIShowTypes.UIAddition} isPlay={false} />
    <Pic name="backdrop" frame="shade" opacity={180} {...FULL} />
    <Card name="panel" w={520} x={0} y={-60} pad={[54, 44, 34, 54]}>
      <Ribbon text="研读提升" x={0} top={-34} />
      <HeartGainsTable />
    </Card>
    <node name="light" x={0} y={236} />
    <Text kind="light" text="点击任意空白区域关闭界面" x={0} y={-230} />
  </node>
));
export const sample = { gains: { attack: 12, intelligence: 9, magic: 6, hp: 10 } };
