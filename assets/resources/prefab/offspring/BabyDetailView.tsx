/*
 * Shows a child's details in a small window: portrait, four labelled facts, and a card with the
 * upbringing cost and the income bonus that applies while unmarried. BabyDetailView is attached
 * inside the window.
 */
import { prefab } from '@engine';
import { Card, Column, Fact, Pic, Rim, Rich, Row, Text, Window } from '@kit';
import { BabyDetailView } from '@script/view/offspring/BabyDetailView';

export default prefab('prefab/offspring/BabyDetailView', () => (
  <Window name="BabyDetailView" title="子嗣详情" w={620}>
    <BabyDetailView quickClose />
    <Row gap={28} pad={[6, 10]}>
      <Pic name="face" w={160} h={160}>
        <Rim quality={1} />
      </Pic>
      <Column gap={10} grow={1} align="start">
        <Fact size={23} text="名字：" name="childName" />
        <Fact size={23} text="母亲：" name="mother" />
        <Fact size={23} text="品质：" name="quality" />
        <Fact size={23} text="授学：" name="school" />
      </Column>
    </Row>
    <Card pad={[18, 26, 22, 26]} gap={10}>
      <Rich name="cost" size={24} />
      <Row gap={6}>
        <Text text="品质效果：" size={23} />
        <Text text="不成婚时赚速加成" size={22} />
        <Text name="effect" kind="value" size={25} />
      </Row>
    </Card>
  </Window>
));
/**
 * The facts and the effect are bare values because their labels stand in the layout. The cost
 * differs: its node has no label, so the string brings its own caption along with the coin image.
 */
export const sample = {
  face: '/resources/images/children/icon/zn_302_child.png',
  childName: '云知微',
  mother: '苏玉容',
  quality: '机灵',
  school: '私塾',
  cost: '基础培养：<img src="icon:铜币" /> 96',
  effect: '20%',
};
