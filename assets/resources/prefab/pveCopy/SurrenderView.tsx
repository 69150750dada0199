/*
 * Lays out the page where a player courts one hero at a time: the hero figure and speech in the
 * middle, favour markers on the right, gift controls below and a row of heads at the bottom. The
 * pieces are plain functions returning nodes, and the page composes them around the SurrenderView
 * script. That script and the nodes are tied together by node names, and the sample object uses
 * the same names as keys, so a rename has to be made in each place.
 */
import { Button, comp, List, prefab, Skeleton, ToggleGroup } from '@engine';
import { Bar, Caption, Column, Fact, IconBtn, Page, Pic, Rich, RoundBtn, Row, Text, Timer } from '@kit';
import { CCYID } from '@script/names/enums';
import { Recovery } from '@script/ui/Recovery';
import { CurrencyBar } from '@script/ui/widgets';
import { FavItem } from '@script/view/surrender/FavItem';
import { StrengthBar } from '@script/view/surrender/Strength';
import { SurrenderView } from '@script/view/surrender/SurrenderView';
import HeadItem_surrender, { host } from './HeadItem_surrender';

/**
 * MARKERS sets how many FavItem nodes are built; the sample's layout_fav list has five entries to
 * match, so change both together.
 */
const TOKEN = 'icon:访贤令',
  MARKERS = 5;

/**
 * The inner names label and bar repeat in each marker, so they are unique only below their own
 * FavItem node and must be looked up from there.
 */
const Marker = ({ name }: { name: string }) => (
  <Column name={name} w={150} gap={3} align="center">
    {comp(FavItem)}
    <Pic name="flower" frame="icon:莲花" w={56} h={56} />
    <Rich name="label" light size={18} />
    <Bar name="bar" look="red" w={104} h={14} />
  </Column>
);
/**
 * Names count from 1 while the loop counts from 0, so i = 0 gives FavItem1 and i = 4 gives
 * FavItem5. The sample fills them from the highest level down, which puts the top level in
 * FavItem1.
 */
const Favour = () => (
  <Column frame="tooltip" right={0} top={0} pad={[20, 8, 20, 8]} align="center">
    <Column name="layout_fav" gap={16}>
      {Array.from({ length: MARKERS }, (_, i) => (
        <Marker name={`FavItem${i + 1}`} />
      ))}
    </Column>
  </Column>
);
/**
 * Inside btn_gz the normal and selected pictures share the same place and size, so just one of
 * them should be visible at a time; the sample sets selected to false for the unfollowed look.
 */
const Host = () => (
  <node name="host" grow={1}>
    <node name="figure" x={-30} bottom={0} w={440} h={720}>
      <node name="sp_icon" x={0} y={0} scale={1.08}>
        {comp(Skeleton)}
      </node>
    </node>
    <Column frame="sign" left={0} top={0} w={82} pad={[22, 10, 20, 10]} gap={8} align="center">
      <Text name="label_name" kind="title" size={36} leading={1.1} align="center" vertical />
      <Pic frame="medal:red" w={50} h={50}>
        <Text name="label_guo" kind="number" font="body" size={25} y={1} />
      </Pic>
    </Column>
    <Column frame="bubble:left" left={92} top={4} w={420} h={104} pad={[14, 18, 18, 32]}>
      <Text name="label_body" size={24} color="#3a2414" wrap lineLimit={2} />
    </Column>
    <Favour />
    <Column left={0} bottom={6} gap={14} align="center">
      <Pic frame="medal:red" w={104} h={104}>
        <Text name="lb_fav" kind="number" size={21} align="center" x={0} y={0} w={92} />
      </Pic>
      <node name="btn_gz" w={88} h={106}>
        {comp(Button)}
        <Pic name="normal" frame="medal:wood" w={80} h={80} top={0}>
          <Pic frame="gi:hearts/wood" w={46} h={46} />
        </Pic>
        <Pic name="selected" frame="medal:gold" w={80} h={80} top={0}>
          <Pic frame="gi:hearts/red" w={50} h={50} />
        </Pic>
        <Caption text="关注" />
      </node>
      <IconBtn name="btn_gzlb" icon="gi:scroll-unfurled/gold" text="关注列表" />
    </Column>
  </node>
);
/**
 * The node_powerTimer row starts inactive and holds both the Recovery component and the time
 * label, so the whole countdown appears or disappears with that one node. The button caption is
 * rich text, because the sample passes colour and outline tags in rt_btn.
 */
const Gift = () => (
  <Row name="gift" frame="card" pad={[16, 24, 22, 26]} gap={16}>
    <Column gap={6} grow={1} align="start">
      <Row gap={8}>
        <Fact size={24} text="收礼次数:" name="label_curPower" />
        <RoundBtn name="btn_power" sign="plus" w={44} />
      </Row>
      <Text kind="small" text="每日0点重置收礼次数" />
      <Fact size={20} text="出山相助:" name="goal" />
      <Row name="node_powerTimer" gap={4} active={false}>
        {comp(Recovery)}
        <Pic frame={TOKEN} w={28} h={28} />
        <Timer name="time" kind="value" size={19} after="后恢复" />
      </Row>
    </Column>
    <Row name="node_count" gap={2}>
      <Pic frame={TOKEN} w={44} h={44} />
      <Text name="label_hufuCount" kind="value" size={25} text="1" />
    </Row>
    <Row name="btn_give" frame="button:red" w={230} h={84} spread="center" pad={[0, 14, 8, 14]}>
      {comp(Button)}
      <Rich name="rt_btn" size={33} />
    </Row>
  </Row>
);

/**
 * The tog_heros string must equal the name of the node carrying the ToggleGroup, here list_heros.
 * That same node also carries the List which creates the heads from HeadItem_surrender, so the
 * toggles and their group stay under one name.
 */
export default prefab('prefab/pveCopy/SurrenderView', () => (
  <Page
    name="SurrenderView"
    title="蛮夷地区"
    frame="home:borders"
    gap={8}
    purse={
      <Row gap={12}>
        <CurrencyBar ids={[CCYID.JADE]} />
        <StrengthBar />
      </Row>
    }
  >
    <SurrenderView cache tog_heros="list_heros" />
    <Host />
    <Gift />
    <Pic frame="row:dark" h={162}>
      <node name="list_heros" left={12} right={12} top={10} bottom={10}>
        {comp(ToggleGroup)}
        {comp(List, { cell: HeadItem_surrender, axes: 'x', gap: 0 })}
      </node>
    </Pic>
  </Page>
));
/**
 * The favour figure 450 is repeated in lb_fav, goal and the layout_fav formula, so change them
 * together. A level counts as unLock when its value is below 450: 300, 100 and 0 pass, 600 and
 * 1000 do not. For per, 600 gives 450 / 600 = 0.75, while 1000 is above 600 and gives 0. The head
 * called with true is the hero named in label_name.
 */
export const sample = {
  label_name: '乌兰珠',
  label_guo: '群',
  label_body: '我那匹小白马，还缺一副会响的银铃。',
  lb_fav: '好感度\n450',
  goal: '450/1500',
  label_curPower: '3/7',
  node_powerTimer: true,
  time: 754,
  rt_btn: '<color=#F0F0F0><outline color=#884B0A width=2>赠送</outline></color>',
  selected: false,
  // the highest level first
  layout_fav: [1000, 600, 300, 100, 0].map((value, i) => ({
    index: 4 - i,
    unLock: value < 450,
    value,
    per: value > 600 ? 0 : 450 / value,
  })),
  list_heros: [
    host(20406, '铁头陀 LV.5', 3),
    host(20412, '胡月儿 LV.2', 2, 'canFight'),
    host(20404, '乌兰珠 LV.3', 4, 'know', true),
    host(20401, '楚云深 LV.1', 5),
    host(20414, '凤栖梧 ', 5, 'suo'),
  ],
};
