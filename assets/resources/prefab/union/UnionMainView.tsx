/*
 * Lays out the union's hall: a plate with flag, figures and experience, a notice strip, the
 * guests, and a grid of door buttons. The doors are built from one table, while the rest is
 * written out node by node. The samples give the same hall twice, once quiet and once with two
 * guests speaking.
 */
import { prefab } from '@engine';
import { Bar, Column, Grid, IconBtn, Page, Pic, Row, Space, Text } from '@kit';
import { CCYID } from '@script/names/enums';
import { CurrencyBar } from '@script/ui/widgets';
import { HallGuests } from '@script/view/union/Guests';
import { UnionFlag } from '@script/view/union/UnionFlag';
import { UnionMainView } from '@script/view/union/UnionMainView';

type Look = 'red' | 'jade' | 'wood' | 'gold';
/**
 * The first entry becomes the name of the button, so it has to differ from the others. The order
 * here is the order in the grid, where eight doors in 4 columns make two rows.
 */
const DOORS: [name: string, text: string, icon: string, look: Look][] = [
  ['donate', '捐献', 'gi:receive-money/gold', 'red'],
  ['boss', '首领', 'gi:daemon-skull/gold', 'red'],
  ['technology', '技艺', 'gi:scroll-unfurled/paper', 'jade'],
  ['shop', '商店', 'gi:shop/gold', 'jade'],
  ['administration', '管理', 'gi:tower-flag/gold', 'wood'],
  ['chat', '盟聊', 'gi:talk/paper', 'wood'],
  ['ranking', '排行', 'gi:podium/gold', 'wood'],
  ['feast', '宴席', 'gi:meal/paper', 'wood'],
];

/**
 * noticeWindow clips its child, so a notice wider than the strip is cut at the edge instead of
 * running over the frame.
 */
export default prefab('prefab/union/UnionMainView', () => (
  <Page
    name="UnionMainView"
    title="联盟大殿"
    frame="room:palace"
    purse={<CurrencyBar ids={[CCYID.xmgx, CCYID.JADE]} />}
  >
    <UnionMainView />
    <Row frame="row:dark" pad={[12, 22, 18, 18]} gap={18}>
      <UnionFlag size={104} />
      <Column gap={6} grow={1}>
        <Row gap={14}>
          <Text name="theName" kind="title" size={38} />
          <Space />
          <Pic frame="gi:crossed-swords/gold" w={30} h={30} />
          <Text name="combat" kind="number" color="gold" size={24} />
        </Row>
        <Row>
          <Text name="allyLeader" kind="light" size={21} />
          <Space />
          <Text name="rank" kind="light" size={21} />
        </Row>
        <Row gap={14}>
          <Text name="lv" kind="light" size={21} />
          <Space />
          <Text name="num" kind="light" size={21} />
        </Row>
        <Bar name="expBar" look="gold" h={24} />
      </Column>
    </Row>
    <Row frame="strip" h={46} pad={[0, 20]} gap={12}>
      <Pic frame="gi:scroll-quill/gold" w={30} h={30} />
      <node name="noticeWindow" grow={1} h={40} clip>
        <Text name="notice" kind="light" size={21} align="left" x={0} y={0} />
      </node>
    </Row>
    <HallGuests grow={1} />
    <Grid name="doors" cols={4} gap={14} frame="row:dark" pad={[16, 20, 20, 20]}>
      {DOORS.map(([name, text, icon, look]) => (
        <IconBtn name={name} text={text} icon={icon} look={look} w={84} />
      ))}
    </Grid>
  </Page>
));
/**
 * The small number becomes a six-digit id: lord(1, …) has the id 100001.
 */
const lord = (id: number, name: string, headId: number) => ({ id: 100_000 + id, name, headId });
/**
 * expBar takes a pair here, what is there and what is needed: 6820 of 12125 fills about 56%, where
 * the boss page gives its bar a plain fraction. The limit in num fits the level, as 25 + 2 * 4 is
 * 33.
 */
export const sample = {
  theName: '青云盟',
  flag: { icon: 3, sign: '青' },
  allyLeader: '盟主：顾长风',
  combat: '48623109',
  rank: '联盟排名：1',
  lv: '等级：4',
  num: '成员：22/33',
  expBar: [6820, 12125],
  notice: '戌时议事，首领一关都别落下。',
  guests: [
    lord(1, '顾长风', 1009),
    lord(2, '沈清歌', 1010),
    lord(3, '裴无咎', 1003),
    lord(4, '柳如初', 1004),
    lord(5, '上官问天', 1007),
    lord(6, '云中鹤', 1001),
    lord(7, '苏轻尘', 1002),
  ],
};
/** with as many letters as a line may have */
const LINE = '今夜戌时议事，首领一关都别落下，新人先去捐献堂认个门再来。';
/**
 * The spread keeps the values of sample and adds a line of full length for guest0 and guest3, to
 * show how the longest speech fits.
 */
export const speaking = { ...sample, 'guest0/said': LINE, 'guest3/said': LINE };
