/*
 * Lays out the banquet hall itself. The top panel shows the feast, its host, the timer and the
 * mood bar; the middle seats guests at a high seat and two long tables, with a ranking and passing
 * blessings above them; the bottom panel scrolls the news. Footer buttons lead to the actions. The
 * two samples show the hall at rest and with blessings on screen.
 */
import { Button, comp, prefab, Skeleton } from '@engine';
import { Column, FULL, IconBtn, ListView, Page, Pic, Rich, Row, Scroll, Space, Text } from '@kit';
import { CCYID } from '@script/names/enums';
import { standing, StandingRow } from '@script/ui/StandingLine';
import { TsLayout } from '@script/ui/TsLayout';
import { CurrencyBar, PlayerHead } from '@script/ui/widgets';
import { Blessings } from '@script/view/feast/Blessings';
import { FeastMainView } from '@script/view/feast/FeastMainView';
import { ItemMessage } from '@script/view/feast/ItemMessage';
import { MoodBar } from '@script/view/feast/MoodBoxes';
import { HighSeat, LongTable } from '@script/view/feast/Tables';

/**
 * ListView takes a prefab as its cell, so the plain StandingRow is wrapped in one here.
 */
const Standing = prefab('(standing)', () => <StandingRow size={18} />);
/** how much everybody has added to the mood; it slides out of the way */
const Ranking = () => (
  <node right={-22} top={0} w={270} h={236} clip z={5}>
    <node name="node_rank" x={0} y={0} w={270} h={236}>
      <Pic name="btn_right" frame="arrow:up" w={44} h={44} left={-2} top={96} angle={-90} reach={10}>
        {comp(Button)}
      </Pic>
      <Column frame="row:dark" left={40} right={0} top={0} bottom={0} pad={[8, 8, 14, 8]} gap={2}>
        <Row pad={[0, 8]} gap={6}>
          <Text kind="light" size={18} text="排名" />
          <Text kind="light" size={18} text="角色名" grow={1} />
          <Text kind="light" size={18} text="氛围值" />
        </Row>
        <ListView name="layout_rank" cell={Standing} gap={0} frame="" />
      </Column>
    </node>
  </node>
);
/**
 * Rows are 64 high and placed 74 apart, leaving a gap of 10; the third ends at 148 + 64 = 212,
 * within the 220 of node_messages. A taller row or a fourth one needs a taller parent. Messages
 * are held to one line for the same reason.
 */
const Blessing = ({ top }: { top: number }) => (
  <Row frame="pill:solid" pad={[6, 26, 6, 12]} gap={12} top={top} x={0} w={560} h={64}>
    <ItemMessage />
    <PlayerHead name="avatar" size={44} reach={6} />
    <Rich name="rt_message" size={22} light grow={1} lineLimit={1} />
  </Row>
);
const Footer = () => (
  <Row grow={1} spread="around">
    <IconBtn name="btn_boss" icon="gi:crossed-swords/gold" text="宴会嘉宾" look="red" w={68} />
    <IconBtn name="btn_play" icon="icon:红包" text="宴会助兴" look="gold" w={68} />
    <IconBtn name="btn_gift" icon="gi:present/gold" text="来宾礼物" look="jade" w={68} />
    <IconBtn name="btn_invite" icon="gi:scroll-quill/gold" text="发送邀请" look="wood" w={68} />
  </Row>
);

/**
 * Layers are set by z: blessings 4, ranking 5, sk_red 9 on top. Negative offsets stretch these
 * nodes past the content area, so they depend on the page's padding.
 */
export default prefab('prefab/activity/feast/FeastMainView', () => (
  <Page
    name="FeastMainView"
    title="宴会"
    frame="room:banquet"
    gap={10}
    purse={<CurrencyBar ids={[CCYID.PARTY, CCYID.JADE]} />}
    footer={<Footer />}
  >
    <FeastMainView />
    <Column frame="row:dark" pad={[10, 20, 16, 20]} gap={4}>
      <Row gap={14}>
        <Text name="label_party" kind="title" size={34} />
        <Text name="label_ownerName" kind="light" size={23} />
        <Space />
        <Rich name="rt_timer" light size={22} />
      </Row>
      <Row gap={12}>
        <Text kind="light" size={21} text="氛围感" />
        <Text name="label_holdValue" kind="number" size={25} color="gold" />
        <Space />
        <Text name="label_joinNum" kind="light" size={21} />
      </Row>
      <MoodBar name="mood" />
    </Column>
    <node grow={1}>
      <HighSeat name="host" x={0} bottom={500} />
      <LongTable name="node_zhuo1" x={0} bottom={186} scale={0.86} />
      <LongTable name="node_zhuo2" x={0} bottom={0} />
      <Ranking />
      {/* they pass behind the ranking */}
      <node name="node_messages" left={-22} right={-22} top={12} h={220} z={4}>
        {comp(Blessings)}
        <node name="places" {...FULL}>
          <Blessing top={0} />
          <Blessing top={74} />
          <Blessing top={148} />
        </node>
      </node>
    </node>
    <Column frame="row:dark" h={138} pad={[8, 20, 14, 20]} gap={4}>
      <Text kind="light" size={19} color="gold" text="宴会信息" />
      <Scroll name="news" grow={1}>
        <Column name="layout_message" gap={2}>
          <TsLayout of={() => <Rich size={19} light />} />
        </Column>
      </Scroll>
    </Column>
    <node name="sk_red" left={-22} right={-22} top={-96} bottom={-116} z={9}>
      {comp(Skeleton)}
    </node>
  </Page>
));
/**
 * Small numbers become distinct ids: 1 gives player 100001 with head 1001.
 */
const lord = (id: number, name: string) => ({ id: 100_000 + id, name, headId: 1000 + id });
/**
 * Split on single spaces, so a double space would add an empty name.
 */
const NAMES = '顾长风 沈清歌 裴无咎 柳如初 上官问天 云中鹤 苏轻尘 谢景行 凌听雪 傅晚照 洛月白'.split(' ');
const guests = NAMES.map((name, i) => lord(i + 1, name));
/**
 * Eleven guests fill the hall: the first is host, the next five sit at one table and the last five
 * at the other, matching 11/20. The host is passed as a one-element array by slice(0, 1). The mood
 * value 743 appears twice, as text and inside mood, and both should change together. Ranking
 * values drop by 22 from 160 to 50.
 */
export const sample = {
  label_party: '郡公宴',
  label_ownerName: '顾长风',
  rt_timer: '<color=#FFFFFF>宴会倒计时：</c><color=#00FF12>18:24</color>',
  label_holdValue: '743',
  label_joinNum: '参与人数：11/20',
  mood: { partyId: 2, value: 743, receive: [true, false, false] },
  host: guests.slice(0, 1),
  node_zhuo1: guests.slice(1, 6),
  node_zhuo2: guests.slice(6),
  layout_rank: NAMES.slice(0, 6).map((name, i) => standing(i + 1, name, 160 - 22 * i)),
  layout_message: [
    '<color=#ffd98a>沈清歌</color>发出红包，氛围值+25',
    '<color=#ffd98a>裴无咎</color>与贵客比武，氛围值+10',
    '<color=#ffd98a>柳如初</color>携美酒一坛赴宴',
  ],
  node_messages: false,
  sk_red: false,
};
/**
 * The index who must lie within NAMES, since guests and NAMES are read with it side by side; 1
 * gives 沈清歌 for both portrait and text.
 */
const blessing = (who: number, words: string) => ({
  avatar: guests[who],
  rt_message: `<color=#FFCC00>${NAMES[who]}：</c><color=#FFFFFF>${words}</color>`,
});
/**
 * The spread comes first so that node_messages can be switched on. Two entries are given for the
 * three blessing rows.
 */
export const blessed = {
  ...sample,
  node_messages: true,
  places: [blessing(1, '恭喜发财，大吉大利！'), blessing(4, '愿掌门福寿绵长')],
};
