/*
 * Draws one row of the follow list: the head, name, level, region and gift count, with buttons to
 * give a gift or to stop following. The friend helper builds data for a row and is shared with
 * SurrenderGzListPanel.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, Fact, ListRow, RoundBtn, Row, Tag, Text } from '@kit';
import { GeneralFace } from '@script/view/surrender/heads';
import { SurrenderGzListItem } from '@script/view/surrender/SurrenderGzListItem';

export default prefab('prefab/pveCopy/SurrenderGzListItem', () => (
  <ListRow name="SurrenderGzListItem" h={148} pad={[10, 18, 16, 8]} gap={10}>
    {comp(SurrenderGzListItem)}
    <node w={122} h={112}>
      <GeneralFace name="item_head" size={108} x={0} top={2} />
    </node>
    <Column gap={7} grow={1} align="start">
      <Row gap={10}>
        <Text name="label_name" kind="head" size={27} />
        <Text name="label_lv" kind="value" size={22} />
      </Row>
      <Tag name="label_diquName" look="jade" />
      <Row gap={6}>
        <Fact text="收礼次数:" name="label_curPower" />
        <RoundBtn name="btn_power" sign="plus" w={40} />
      </Row>
    </Column>
    <Column gap={6}>
      <Btn name="btn_give" text="赠送" look="red" size="small" />
      <Btn name="btn_quxiao" text="取消关注" look="wood" size="small" />
    </Column>
  </ListRow>
));
/**
 * The level also feeds the gift count, whose limit is the level plus 4: level 3 reads 3/7, level 4
 * reads 4/8. Quality is lowered by one for the ring, so 5 becomes ring:4.
 */
export const friend = (id: number, name: string, quality: number, level: number, region: string) => ({
  item_head: {
    face: `/resources/images/icon/head/${id}.png`,
    ring: `ring:${quality - 1}`,
    plate: false,
  },
  label_name: name,
  label_lv: `Lv.${level}`,
  label_diquName: region,
  label_curPower: `${level}/${4 + level}`,
});
/**
 * Shows ring:3, Lv.3 and a gift count of 3/7.
 */
export const sample = friend(20203, '白芷', 4, 3, '巴蜀地区');
