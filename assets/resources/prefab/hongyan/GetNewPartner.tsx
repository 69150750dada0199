/*
 * Lays out the announcement of a newly met partner: a dark overlay holding her large picture, a
 * name plaque, a description and a close hint. The GetNewPartner component is mounted with isPlay
 * off, and the sample is keyed by the node names half, title and description.
 */
import { prefab } from '@engine';
import { CloseHint, Column, Overlay, Pic, Ribbon, Text } from '@kit';
import { GetNewPartner } from '@script/view/hongyan/GetNewPartner';

export default prefab('prefab/hongyan/GetNewPartner', () => (
  <Overlay name="GetNewPartner" dark={225}>
    <GetNewPartner isPlay={false} />
    <node name="light" x={0} y={90} />
    <Ribbon text="结识红颜" x={0} y={470} w={420} />
    <Pic name="half" w={520} h={676} x={0} y={80} />
    <Pic frame="plaque" w={580} h={92} x={0} y={-288}>
      <Text name="title" kind="title" size={56} x={0} y={2} />
    </Pic>
    <Column x={0} y={-415} w={640} gap={14} align="center">
      <Text name="description" kind="light" size={23} wrap align="center" />
      <Text kind="light" size={26} color="#ffd9c9" text="妾身愿生死相依" />
      <CloseHint size={21} />
    </Column>
  </Overlay>
));
export const sample = {
  half: '/resources/images/hongyan/half/1002.png',
  title: '花解语',
  description: '能听懂花开声音的舞者，一曲未了，半城海棠都往窗外探头。',
};
