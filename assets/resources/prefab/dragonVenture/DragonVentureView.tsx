/*
 * Builds the main screen of the mine map. A painted ground carries one mine marker per entry in
 * MINES, with the player's ore, bonus, attempts and clocks in rows over it, an area picker at the
 * bottom and the footer buttons below. Hill is attached to the node that holds both painting and
 * markers, so the two move together. DragonVentureView is the component of the page itself.
 */
import { MINES } from '@art/places/yard-places';
import { type Child, comp, prefab } from '@engine';
import { Column, Fact, IconBtn, ListView, Page, Pic, RoundBtn, Row, Space, Text, Timer } from '@kit';
import { CCYID } from '@script/names/enums';
import { Recovery } from '@script/ui/Recovery';
import { CurrencyBar } from '@script/ui/widgets';
import { DragonVentureView } from '@script/view/dragonVenture/DragonVentureView';
import { Hill } from '@script/view/dragonVenture/Hill';
import MountainsDetailsItem, { free, held } from './MountainsDetailsItem';
import MountainsSelectItem, { areas } from './MountainsSelectItem';

/** the painting's own size */
const GROUND = { w: 720, h: 1280 };

/**
 * Small sign that frames a label and a time. The props are spread last, so a caller can name it or
 * start it inactive, and the children pass through to the column.
 */
const Clock = (props: { name?: string; active?: boolean; children?: Child }) => (
  <Column frame="sign" w={196} pad={[7, 10]} gap={0} align="center" {...props} />
);

/**
 * MINES gives positions measured from the painting's top left corner, while nodes are placed from
 * the centre with y upwards. A mine at 360, 640 therefore lands at 0, 28, the 28 lifting the
 * marker a little. Markers start inactive until data turns them on. The ground reaches past the
 * page's edges and is clipped there.
 */
export default prefab('prefab/dragonVenture/DragonVentureView', () => (
  <Page
    name="DragonVentureView"
    title="国家矿脉"
    gap={8}
    purse={<CurrencyBar ids={[CCYID.JADE]} />}
    footer={
      <Row grow={1} spread="around">
        <IconBtn name="teamBtn" icon="gi:mining/gold" text="我的矿场" look="red" />
        <IconBtn name="rankBtn" icon="gi:trophy/gold" text="排行榜" />
        <IconBtn name="shopBtn" icon="gi:shop/gold" text="矿石商店" look="jade" />
      </Row>
    }
  >
    {comp(DragonVentureView)}
    <node name="ground" left={-22} right={-22} top={-16} bottom={-20} clip>
      <node name="mountainsVss" {...GROUND}>
        {comp(Hill)}
        <Pic frame="yard:mine" {...GROUND} />
        <node name="mountainsDetailsItem" {...GROUND}>
          {MINES.map(({ x, y }) => (
            <MountainsDetailsItem x={x - GROUND.w / 2} y={GROUND.h / 2 - y + 28} active={false} />
          ))}
        </node>
      </node>
    </node>
    <Row frame="row:dark" h={64} pad={[6, 16, 10, 22]} gap={3}>
      <Fact light text="当前矿石：" icon="icon:矿石" name="lab_mineralNum" />
      <Space />
      <Fact light text="联盟加成：" name="lbAddition" />
      <RoundBtn name="helpAddition" sign="help" w={34} />
      <Space />
      <Pic name="tiliIcon" frame="gi:crossed-swords/gold" w={30} h={30} />
      <Text name="lbOwnNum" kind="number" size={23} />
      <Text name="lbNumCap" kind="number" size={23} />
      <RoundBtn name="buyBtn" sign="plus" w={40} />
    </Row>
    <Row align="start" h={70}>
      <Clock>
        <Text name="openState" kind="light" size={20} />
        <Text name="openTime" kind="number" size={23} color="gold" />
      </Clock>
      <Space />
      <Clock name="recoverTimeVss" active={false}>
        {comp(Recovery)}
        <Text kind="light" size={20} text="恢复时间" />
        <Timer name="time" kind="number" size={23} color="gold" />
      </Clock>
    </Row>
    <Space />
    <ListView
      name="mountainsSelect"
      cell={MountainsSelectItem}
      axes="x"
      gap={2}
      pad={5}
      frame="row:dark"
      h={86}
      grow={0}
    />
  </Page>
));
/**
 * recoverTimeVss is set to true because its clock starts inactive. The marker data is a list in
 * the order of MINES, mixing held mines with and without a league, one under a timer, and free
 * ones.
 */
export const sample = {
  lab_mineralNum: '12860',
  lbOwnNum: '40',
  lbNumCap: '/50',
  lbAddition: '+5%',
  recoverTimeVss: true,
  time: 432,
  openState: '抢夺进行中',
  openTime: '01:24:36',
  mountainsDetailsItem: [
    held(3, '顾长风', '听雨楼'),
    held(2, '沈清歌', '赤焰盟', true),
    free(2),
    held(2, '上官问天'),
    held(2, '裴无咎', '沧海盟'),
    free(2),
    held(2, '柳如初', '听雨楼'),
  ],
  mountainsSelect: areas,
};
