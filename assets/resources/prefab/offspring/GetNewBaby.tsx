import { prefab } from '@engine';
import { Btn, Column, FULL, Pic, Ribbon, Row, Text } from '@kit';
import { UIShowTypes } from '@script/screens/UIView';
import { GetNewDaby } from '@script/view/offspring/GetNewDaby';

export default prefab('prefab/offspring/GetNewBaby', () => (
  <node name="GetNewBaby" {...FULL}>
    <GetNewDaby showType={UIShowTypes.UIAddition} isPlay={false} />
    <Pic name="backdrop" frame="shade" opacity={225} {...FULL} />
    <node name="light" x={0} y={90} />
    <Ribbon name="news" text="喜得贵子" x={0} y={440} w={420} />
    <Pic name="half" w={460} h={598} x={0} y={90} />
    <Column x={0} y={-340} w={640} gap={28} align="center">
      <Text kind="light" size={27} text="主公是否立即前往查看？" />
      <Row gap={44}>
        <Btn name="cancel" text="取消" look="wood" />
        <Btn name="ok" text="确定" look="red" />
      </Row>
    </Column>
  </node>
));
export const sample = { news: '喜得千金', half: '/resources/images/children/half/zn_302_toddler.png' };
