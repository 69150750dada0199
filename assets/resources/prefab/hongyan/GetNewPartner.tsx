import { prefab } from '@engine';
import { Column, FULL, Pic, Ribbon, Text } from '@kit';
import { UIShowTypes } from '@script/screens/UIView';
import { GetNewPartner } from '@script/view/hongyan/GetNewPartner';

export default prefab('prefab/hongyan/GetNewPartner', () => (
  <node name="GetNewPartner" {...FULL}>
    <GetNewPartner showType={UIShowTypes.UIAddition} isPlay={false} />
    <Pic name="backdrop" frame="shade" opacity={225} {...FULL} />
    <node name="light" x={0} y={90} />
    <Ribbon text="结识红颜" x={0} y={470} w={420} />
    <Pic name="half" w={520} h={676} x={0} y={80} />
    <Column x={0} y={-370} w={640} gap={14} align="center">
      <Text name="title" kind="title" size={56} />
      <Text name="description" kind="light" size={23} wrap align="center" />
      <Text kind="light" size={26} color="#ffd9c9" text="妾身愿生死相依" />
      <Text kind="light" size={21} text="点击任意空白区域关闭界面" />
    </Column>
  </node>
));
export const sample = {
  half: '/resources/images/hongyan/half/1002.png',
  title: '花解语',
  description: '能听懂花开声音的舞者，一曲未了，半城海棠都往窗外探头。',
};
