/*
 * Builds the escort page: a road where carts run, a card with the remaining escort and intercept
 * counts, and a footer with log, start and shop buttons. DartView sits on the page while
 * DartCarRun sits on the road node, so the cart area has a component of its own. Sample keys
 * repeat the node names, which therefore have to change together.
 */
import { HIGHWAY } from '@art/places/highway-sizes';
import { comp, prefab } from '@engine';
import { Btn, Column, Fact, FULL, IconBtn, Page, Pic, Row, Space, Text, Timer } from '@kit';
import { CCYID } from '@script/names/enums';
import { CurrencyBar, TsLayout } from '@script/ui/widgets';
import { DartCarRun } from '@script/view/dart/DartCarRun';
import { DartView } from '@script/view/dart/DartView';
import dartCarItem from './dartCarItem';

/**
 * The running area is three lanes high with its origin at the lower left corner, and it clips
 * carts that pass its edges. The fortress stands 24 units below the top of those lanes, so the two
 * overlap; both offsets follow HIGHWAY.lane.
 */
const Road = () => (
  <node name="drtCarNode" {...FULL}>
    <DartCarRun />
    <Pic frame="fortress:0:gold:intact" w={216} h={174} right={10} bottom={3 * HIGHWAY.lane - 24} />
    <node name="runNode" left={0} right={0} bottom={0} h={3 * HIGHWAY.lane} ax={0} ay={0} clip>
      <TsLayout of={dartCarItem} />
    </node>
  </node>
);

export default prefab('prefab/dart/DartView', () => (
  <Page
    name="DartView"
    title="护送"
    frame="highway"
    purse={<CurrencyBar ids={[CCYID.DIAMONDS, CCYID.JADE]} />}
    footer={
      <Row grow={1} spread="around">
        <IconBtn name="log" icon="gi:scroll-unfurled/gold" text="记录" />
        <Btn name="startBtn" size="big" look="red" text="开始护送" />
        <IconBtn name="shop" icon="gi:shop/gold" text="护送商店" look="jade" />
      </Row>
    }
  >
    {comp(DartView)}
    <Road />
    <Row frame="card" h={116} pad={[12, 26, 18, 28]}>
      <Column gap={8} align="start">
        <Fact text="护送次数：" name="escort" />
        <Fact text="拦截次数：" name="intercept" />
      </Column>
      <Space />
      <Row name="kckNode" gap={16} active={false}>
        <Column gap={2}>
          <Text kind="small" text="我的粮车" />
          <Timer name="time" kind="value" size={27} />
        </Column>
        <Btn name="quick" size="small" text="快速完成" />
      </Row>
    </Row>
  </Page>
));
/**
 * The block for the player's own cart is inactive in the prefab, so the sample turns kckNode on to
 * bring its timer and button into view.
 */
export const sample = {
  escort: '2/3',
  intercept: '4/5',
  kckNode: true,
  time: 1093,
  runNode: [],
};
