/*
 * Lays out the page of a single beauty: portrait, name and speech on a stage, four values on a
 * card, and three action buttons along the bottom.
 */
import { prefab } from '@engine';
import { Btn, Card, Column, IconBtn, NameSign, Page, Pic, Row, Tag, Text } from '@kit';
import { CurrencyBar } from '@script/ui/widgets';
import { Speech } from '@script/view/hongyan/Speech';
import { SummonsView } from '@script/view/hongyan/SummonsView';

/**
 * There is only one text, so label and number must arrive as one string, as in 亲密度：2180. With grow
 * 1 the two values in a row share its width.
 */
const Value = ({ icon, name }: { icon: string; name: string }) => (
  <Row gap={10} grow={1}>
    <Pic frame={icon} w={36} h={36} />
    <Text name={name} size={24} bold />
  </Row>
);
/**
 * The clothes and rank props repeat the captions of the two IconBtns on the right, which are given
 * no name here. Change a caption and its prop together, or the two no longer match.
 */
export default prefab('prefab/hongyan/SummonsView', () => (
  <Page name="SummonsView" title="红颜" frame="room:palace" purse={<CurrencyBar />}>
    <SummonsView clothes="华裳" rank="位分" />
    <node name="stage" grow={1}>
      <Pic name="half" w={580} h={754} x={0} bottom={-22} />
      <Column left={0} top={10} gap={12} align="center">
        <NameSign name="title" />
        <Tag name="position" look="gold" />
      </Column>
      <Column right={0} top={10} gap={12}>
        <IconBtn icon="gi:kimono/red" text="华裳" look="gold" />
        <IconBtn icon="gi:linked-rings/gold" text="位分" look="red" />
      </Column>
      <Speech name="lines" left={0} bottom={34} w={300} />
    </node>
    <Card gap={14} pad={[20, 26, 24, 26]}>
      <Row>
        <Value icon="gi:hearts/red" name="intimacy" />
        <Value icon="gi:lotus-flower/violet" name="charm" />
      </Row>
      <Row>
        <Value icon="gi:scroll-unfurled/gold" name="exp" />
        <Value icon="gi:baby-face/jade" name="children" />
      </Row>
    </Card>
    <Row frame="row:dark" pad={[16, 20, 20, 20]} spread="around">
      <Btn name="dote" text="宠爱" look="red" />
      <Btn name="reward" text="赏赐" look="gold" />
      <Btn name="bonds" text="羁绊" look="jade" />
    </Row>
  </Page>
));
/**
 * position is a plain string because the Tag already fixes its gold look; partnerItem instead
 * passes text and look together.
 */
export const sample = {
  half: '/resources/images/hongyan/half/1001.png',
  title: '苏玉容',
  position: '司乐',
  lines: '掌门来得正好，茶刚过第二泡。',
  intimacy: '亲密度：2180',
  charm: '魅力值：3025',
  exp: '红颜经验：1240',
  children: '子嗣：0',
};
