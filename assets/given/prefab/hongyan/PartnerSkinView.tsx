/*
 * Builds the full-screen wardrobe of one partner. A large half-length picture with the skin's name
 * and the owned count fills the upper part; below it come a card on how the skin is obtained and
 * what it does, then a sideways list of skins beside the use button. Page has an empty frame so
 * that the ground painting behind it stays visible.
 */
import { prefab } from '@engine';
import { Btn, Card, Column, FULL, ListView, NameSign, Page, Painting, Pic, Row, Space, Text } from '@kit';
import { PartnerSkinView } from '@script/given/view/PartnerSkinView';
import { CurrencyBar } from '@script/ui/widgets';
import partnerSkinItem from './item/partnerSkinItem';

/**
 * The picture's area has grow, so it takes the height left over by the card and the 250-unit list.
 */
export default prefab('prefab/hongyan/PartnerSkinView', () => (
  <node name="PartnerSkinView" {...FULL} w={750} h={1334}>
    <PartnerSkinView />
    <Painting name="ground" frame="" />
    <Page name="page" title="华裳" frame="" purse={<CurrencyBar />}>
      <node grow={1}>
        <Pic name="half" w={520} h={676} x={0} bottom={-22} />
        <NameSign name="skinName" left={0} top={10} size={34} />
        <Row frame="pill" right={0} top={10} pad={[6, 20]}>
          <Text name="owned" kind="light" size={21} />
        </Row>
      </node>
      <Card gap={10} pad={[16, 24, 20, 24]}>
        <Row>
          <Text name="title" kind="head" size={28} />
          <Space />
          <Text kind="small" text="获取途径：" />
          <Text name="road" size={21} color="#a32c16" />
        </Row>
        <Row gap={4} align="start">
          <Text kind="small" text="效果：" />
          <Text name="effect" size={21} wrap grow={1} />
        </Row>
      </Card>
      <Row gap={16}>
        <ListView name="list" cell={partnerSkinItem} axes="x" h={250} />
        <Column w={190} align="center">
          <Btn name="use" text="使用" look="red" w={186} />
        </Column>
      </Row>
    </Page>
  </node>
));
/**
 * Entries of list follow the partnerSkinItem sample, and the line break in effect gives two lines.
 */
export const sample = {
  ground: 'room:library',
  half: '/resources/images/hongyan/half/1001_2.png',
  skinName: '霓裳羽衣',
  owned: '拥有皮肤数：2/2',
  title: '苏玉容',
  road: '亲密度达到800获取',
  effect: '使用后获得苏玉容【霓裳羽衣】皮肤\n并增加50亲密度、100魅力',
  list: [{ face: 1001 }, { face: 1001 }],
};
