/*
 * Presents the choice made when a child grows up: a portrait with the child's facts above two
 * cards, one for staying single and one for marrying. Both cards come from Road, whose name prop
 * becomes the node name of its button, and AdultChooseView is attached inside the window.
 */
import { prefab } from '@engine';
import { Btn, Card, Column, Fact, Pic, Rim, Row, Text, Window } from '@kit';
import { AdultChooseView } from '@script/view/offspring/AdultChooseView';

/**
 * The name does double duty: it names the button and picks its colour, so renaming 'marry' would
 * also turn that button from red to jade. The fixed text height of 84 keeps both buttons level
 * when the descriptions wrap differently.
 */
const Road = ({ icon, text, name, title }: { icon: string; text: string; name: string; title: string }) => (
  <Card grow={1} gap={12} pad={[18, 18, 20, 18]} align="center">
    <Pic frame={icon} w={64} h={64} />
    <Text text={text} size={21} wrap align="center" h={84} />
    <Btn name={name} text={title} look={name === 'marry' ? 'red' : 'jade'} />
  </Card>
);
export default prefab('prefab/offspring/AdultChooseView', () => (
  <Window name="AdultChooseView" title="长大成人">
    <AdultChooseView quickClose />
    <Pic frame="room:library@310" h={310}>
      <Pic name="half" w={220} h={286} left={30} bottom={0} />
      <Column frame="card" right={24} top={36} w={310} pad={[18, 22, 22, 24]} gap={10}>
        <Text name="childName" kind="head" size={30} />
        <Fact size={23} text="母亲：" name="mother" />
        <Fact size={23} text="赚速：" name="income" />
        <Row gap={4}>
          <Text text="成年奖励：" size={23} />
          <Pic name="good" w={38} h={38} />
          <Text name="amount" kind="value" size={25} />
        </Row>
      </Column>
      <Rim />
    </Pic>
    <Row gap={16} align="stretch">
      <Road
        icon="gi:mountains/jade"
        name="nature"
        title="任其自然"
        text="让其孤独终老，立即获得20%赚速加成。"
      />
      <Road
        icon="gi:linked-rings/gold"
        name="marry"
        title="前往联姻"
        text="与其他玩家进行联姻，获得最大赚速增幅。"
      />
    </Row>
  </Window>
));
export const sample = {
  half: '/resources/images/children/half/zn_302.png',
  childName: '云知微',
  mother: '苏玉容',
  income: '186/秒',
  good: 'currency:premium-jade',
  amount: '+80',
};
