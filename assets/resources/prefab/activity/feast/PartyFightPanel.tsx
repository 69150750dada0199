/*
 * Builds the banquet guest page: a standing figure, its name and the fighting rules, with a footer
 * that leads to the ranking or the fight. The keys of the sample repeat node names of the layout,
 * so renaming a node means renaming its key too.
 */
import { prefab } from '@engine';
import { Btn, Column, Page, Pic, Row, Space, Text } from '@kit';
import { CCYID } from '@script/names/enums';
import { CurrencyBar } from '@script/ui/widgets';
import { PartyFightPanel } from '@script/view/feast/PartyFightPanel';

const Footer = () => (
  <Row grow={1} gap={24} spread="center">
    <Btn name="btn_rank" text="比武战绩" look="wood" w={220} />
    <Btn name="btn_fight" text="比武" look="red" w={260} />
  </Row>
);
/**
 * The figure starts 54 above the floor of a 760 high node, so its 700 end at 754, just inside; it
 * overlaps the 160 high altar by 106 and follows it to stand in front.
 */
export default prefab('prefab/activity/feast/PartyFightPanel', () => (
  <Page
    name="PartyFightPanel"
    title="宴会嘉宾"
    help={false}
    frame="room:banquet"
    purse={<CurrencyBar ids={[CCYID.PARTY, CCYID.JADE]} />}
    footer={<Footer />}
  >
    <PartyFightPanel />
    <Space />
    <node h={760}>
      <Pic frame="altar" w={520} h={160} x={0} bottom={0} />
      <Pic name="sp_icon" w={420} h={700} x={0} bottom={54} />
    </node>
    <Column frame="row:dark" pad={[14, 24, 20, 24]} gap={8} align="center">
      <Text name="lb_name" kind="title" size={42} />
      <Text kind="light" size={23} text="每位嘉宾每人最多只能比武1次" />
      <Text kind="light" size={21} text="[ 宴会结束时根据战绩排名发放奖励 ]" />
    </Column>
  </Page>
));
export const sample = { sp_icon: 'full:安乐县公?sex=man&calling=courtier&age=elder', lb_name: '安乐县公' };
