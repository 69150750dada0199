/*
 * Lays out the rank window of one beauty: portrait, name, rank, two requirement bars and the
 * effect of the rank, with a confer button at the bottom.
 */
import { prefab } from '@engine';
import { Bar, Btn, Column, GOOD, Row, Tag, Text, Window } from '@kit';
import { PartnerDatilView } from '@script/view/hongyan/PartnerDatilView';
import BeautyItem from './item/beautyItem';

/**
 * The fixed caption width of 92 makes both bars start at the same x, whatever the caption length;
 * the bar then takes the rest of the row.
 */
const Need = ({ text, name, look }: { text: string; name: string; look: 'red' | 'violet' }) => (
  <Row>
    <Text text={text} size={23} w={92} />
    <Bar name={name} look={look} h={30} grow={1} />
  </Row>
);
export default prefab('prefab/hongyan/PartnerDatilView', () => (
  <Window name="PartnerDatilView" title="红颜位分" w={680} gap={22}>
    <PartnerDatilView quickClose />
    <Row gap={24}>
      <BeautyItem name="face" w={210} h={273} />
      <Column grow={1} gap={18}>
        <Row gap={12}>
          <Text name="partnerName" kind="head" size={32} />
          <Tag name="rank" look="gold" />
        </Row>
        <Need text="亲密度：" name="intimacy" look="red" />
        <Need text="魅力：" name="charm" look="violet" />
        <Column gap={4}>
          <Text text="位分效果：" kind="small" />
          <Text name="effect" size={23} color={GOOD} />
        </Column>
      </Column>
    </Row>
    <Btn name="confer" text="册封" look="red" self="center" />
  </Window>
));
/**
 * Each bar takes a pair, the amount held and then the amount needed: 2180 against 1800 and 3025
 * against 1800, so both requirements are met here.
 */
export const sample = {
  face: 1001,
  partnerName: '苏玉容',
  rank: '司乐',
  intimacy: [2180, 1800],
  charm: [3025, 1800],
  effect: '所有子嗣赚速+3.5%',
};
