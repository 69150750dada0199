/*
 * Lays out a page about one person: the portrait with signs, tags and buttons over it, then a bond
 * bar, two traits and a row of gifts. Fixed words and numbers are written as props, while the rest
 * is left empty in nodes whose names are the keys of `sample`. A value finds its place by that
 * name, so each key has to match a node.
 */
import { Component, prefab, ref } from '@engine';
import {
  Bar,
  Btn,
  Bubble,
  Card,
  Column,
  Face,
  IconBtn,
  Items,
  NameSign,
  Page,
  Pic,
  portrait,
  Row,
  Space,
  StatRow,
  Tag,
  Text,
} from '@kit';
import { who } from '../cast';

class Beauty extends Component {
  gift = ref(Face);
}
/**
 * The figure comes first among its siblings, so that the sign, tags, buttons and bubble lie over
 * it. At 785 it is taller than its stage of 760 and reaches beyond it.
 */
export default prefab('beauty', () => (
  <Page name="beauty" title="红颜" frame="room:bridal" coins={['jade', 'gold']}>
    <Beauty />
    <node h={760}>
      <Pic name="figure" w={452} h={785} x={0} y={-6} />
      <NameSign name="title" left={0} top={10} />
      <Column left={0} top={250} gap={10} align="start">
        <Tag name="rank" look="gold" />
        <Tag name="talent" look="violet" />
      </Column>
      <Column right={0} top={6} gap={10}>
        <IconBtn icon="gi:kimono/red" text="华裳" look="gold" />
        <IconBtn icon="gi:linked-rings/gold" text="册封" look="red" dot />
        <IconBtn icon="gi:baby-face/paper" text="子嗣" look="jade" />
      </Column>
      <Bubble name="said" left={0} bottom={70} w={250} />
    </node>
    <Card gap={12}>
      <Row gap={12}>
        <Pic frame="gi:hearts/red" w={48} h={48} />
        <Column grow={1} gap={4}>
          <Row>
            <Text name="bond" kind="head" size={24} />
            <Space />
            <Text name="next" kind="small" />
          </Row>
          <Bar name="love" look="red" h={24} />
        </Column>
      </Row>
      <Row gap={24}>
        <StatRow icon="gi:lotus-flower/violet" text="才情" stat={8620} grow={1} />
        <StatRow icon="gi:flute/jade" text="音律" stat={6415} grow={1} />
      </Row>
    </Card>
    <Row frame="row:plain" pad={[14, 18, 18, 18]} gap={8}>
      <Items name="gifts" gap={8} grow={1} size={98} />
      <Column gap={8}>
        <Btn name="gift" text="赠礼" look="red" w={180} h={64} />
        <Btn name="stroll" text="同游" look="jade" w={180} h={64} />
      </Column>
    </Row>
  </Page>
));

/**
 * `love` is a pair of what is reached and what is needed: 8000 − 6720 = 1280, the very number in
 * `next`. That text isn't computed, so the two have to be changed together.
 */
export const sample = {
  figure: portrait('full', who('苏玉容'), 5),
  title: '苏玉容',
  rank: '倾国',
  talent: '擅琴',
  said: '今夜月色正好，可愿听妾身抚琴一曲？',
  bond: '情深意笃',
  next: '再增 1,280 升至下阶',
  love: [6720, 8000],
  gifts: [
    { name: '梅花簪', quality: 3, count: 12 },
    { name: '碧玉佩', quality: 4, count: 3, chosen: true },
    { name: '云锦布', quality: 2, count: 36 },
    { name: '重阳糕', quality: 1, count: 58 },
  ],
};
