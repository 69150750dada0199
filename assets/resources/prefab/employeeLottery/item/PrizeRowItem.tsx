/*
 * Lays out one section of the prize list: a title strip, a row of generals and a row of other
 * goods. The generals are five fixed Head nodes that share one name and are filled by position,
 * while the goods go to GoodsRow as a list. SIZE keeps both kinds of cell equally wide.
 */
import { Button, comp, prefab } from '@engine';
import { Column, Pic, Row, Text } from '@kit';
import { AppConst } from '@script/names/AppConst';
import { pictureAt } from '@script/res/pictures';
import { GoodsRow } from '@script/ui/widgets';
import { PrizeListItem } from '@script/view/employeeLottery/PrizeListItem';
import { PrizeRowItem } from '@script/view/employeeLottery/PrizeRowItem';

const SIZE = 104;
/**
 * The extra 32 units of height hold the name below the square picture. The icon is 10 smaller than
 * its frame, which leaves a border of 5 on each side.
 */
const Head = () => (
  <node name="head" w={SIZE} h={SIZE + 32}>
    {comp(Button)}
    <PrizeListItem />
    <Pic name="generalsQuality" w={SIZE} h={SIZE} top={0}>
      <Pic name="generalsIcon" w={SIZE - 10} h={SIZE - 10} x={0} y={0} />
      <node name="anim" x={0} y={0} />
    </Pic>
    <Text name="generalsName" size={21} bold bottom={0} />
  </node>
);
/**
 * Five heads with gaps of 17 take 5 * 104 + 4 * 17 = 588 units before padding, so check the width
 * before adding a sixth.
 */
export default prefab('prefab/employeeLottery/item/PrizeRowItem', () => (
  <Column name="PrizeRowItem" gap={10} pad={[4, 0]}>
    <PrizeRowItem />
    <Row name="awardTitle" frame="strip" h={46} pad={[0, 20]}>
      <Text name="kind" kind="light" size={25} bold color="gold" />
    </Row>
    <Row name="generalReward" spread="start" gap={17} pad={[4, 6]}>
      <Head />
      <Head />
      <Head />
      <Head />
      <Head />
    </Row>
    <GoodsRow name="propsReward" size={SIZE} gap={17} pad={[4, 6]} spread="start" named />
  </Column>
));

const head = (generalsName: string, id: number) => ({
  generalsName,
  generalsQuality: 'Common/kuang5',
  generalsIcon: pictureAt(AppConst.empIcon + id),
});
export const sample = {
  kind: '名将',
  generalReward: [
    head('顾长风', 20101),
    head('叶知秋', 20102),
    head('萧夜寒', 20106),
    head('沈听澜', 20201),
    head('江暮白', 20202),
  ],
  propsReward: false,
};
