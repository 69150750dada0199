/*
 * Lays out the recruiting page: a featured figure between two others, a promise text, and buttons
 * for one draw or ten. On start the component plays petals on an empty node that sits between the
 * side figures and the featured one in the tree. Portraits, names and notes come from the sample,
 * whose keys match the node names.
 */
import { Component, prefab, ref, refs, Sprite } from '@engine';
import {
  Btn,
  Card,
  Column,
  effect,
  Face,
  Page,
  Pic,
  play,
  portrait,
  Rich,
  Row,
  Space,
  StarRow,
  Tabs,
  Tag,
  Text,
} from '@kit';
import { who } from '../cast';

class Recruit extends Component {
  single = ref(Face);
  ten = ref(Face);
  /**
   * Shares its name with the node that holds the two side pictures. Those have no names of their
   * own, so the sample's array fills them by position, the left one first.
   */
  others = refs(Sprite);
  start() {
    // The scale is set on the effect that play returns and leaves the light node itself unscaled.
    play(this.node.find('light')!, effect('petals')).scale = 1.5;
  }
}
/**
 * The side pictures are 330 by 573 and the middle one 430 by 747, nearly the same proportion. Keep
 * it when resizing, or the full portraits will look stretched beside each other.
 */
export default prefab('recruit', () => (
  <Page name="recruit" title="招贤馆" frame="room:palace" coins={['token', 'jade']}>
    <Recruit />
    <Tabs name="tabs" look="pill" items={['群英荟萃', '名将', '红颜', '故人']} />
    <node h={756}>
      <node name="others" x={0} y={20}>
        <Pic w={330} h={573} x={-210} opacity={240} />
        <Pic w={330} h={573} x={210} opacity={240} />
      </node>
      <node name="light" x={0} y={100} />
      <Pic name="star" w={430} h={747} x={0} y={0} />
      <Row frame="plaque" w={430} h={100} x={0} bottom={0} spread="center" gap={12}>
        <Tag name="rank" look="gold" />
        <Text name="title" kind="title" size={44} />
        <StarRow name="stars" size={26} />
      </Row>
    </node>
    <Card gap={8}>
      <Row spread="center">
        <Rich name="promise" size={23} />
      </Row>
    </Card>
    <Space />
    <Row spread="between" align="end">
      <Column gap={6} align="center">
        <Text name="free" kind="light" size={20} />
        <Btn name="single" text="招贤一次" look="jade" size="big" w={320} icon="currency:token" dot />
      </Column>
      <Column gap={6} align="center">
        <Text name="sure" kind="light" size={20} color="#ffd985" />
        <Btn name="ten" text="招贤十次" look="red" size="big" w={320} icon="currency:token" />
      </Column>
    </Row>
  </Page>
));

export const sample = {
  star: portrait('full', who('顾长风'), 5),
  others: [portrait('full', who('谢流萤'), 4), portrait('full', who('闻人雪'), 4)],
  rank: '天骄',
  title: '顾长风',
  stars: 5,
  promise: '今日<color=#b3200f>顾长风</color>现世机缘倍增；再招 <color=#b3200f>36</color> 次必得天骄',
  free: '今日免费 1 次',
  sure: '十次必得良才',
};
