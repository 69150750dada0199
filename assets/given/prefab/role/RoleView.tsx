/*
 * Builds the role page, with the player's figure in a banquet room above a card of name, rank,
 * fame and the two ways to grow stronger. Icon buttons and the daily salary lie over the figure.
 * Three of the texts in the card are themselves buttons, made by Way, which attaches a Button to a
 * finished Text node.
 */
import { Button, comp, type Node, prefab } from '@engine';
import { Bar, Btn, Card, IconBtn, Page, Pic, Row, Space, Text, Column, RoundBtn, type TextKind } from '@kit';
import { RoleInfoView } from '@script/given/view/RoleInfoView';
import { CurrencyBar } from '@script/ui/widgets';
import { MasterFigure } from '@script/view/player/Master';

/** words that can be tapped */
const Way = (name: string, kind: TextKind, size: number) =>
  (Text({ name, kind, size, reach: 16 }) as Node).with(comp(Button));

/**
 * MasterFigure is pinned to four edges and covers the whole upper area, so the button column and
 * the tribute row come after it in order to lie on top.
 */
export default prefab('prefab/role/RoleView', () => (
  <Page name="RoleView" title="角色" help={false} purse={<CurrencyBar />} frame="room:banquet">
    <RoleInfoView />
    <node grow={1}>
      <MasterFigure name="master" left={0} right={0} top={0} bottom={0} />
      <Column right={0} top={10} gap={12}>
        <IconBtn name="nodeDailyTax" icon="icon:元宝" text="俸禄" look="red" />
        <IconBtn name="nodeSet" icon="gi:scroll-quill/paper" text="宣言" look="jade" />
        <IconBtn name="btnTalent" icon="gi:lotus-flower/gold" text="天赋" />
        <IconBtn name="settingBtn" icon="gi:cog/paper" text="设置" />
      </Column>
      <Row name="tribute" frame="row:dark" bottom={10} pad={[8, 24, 12, 24]} gap={8}>
        <Text kind="light" text="今日俸禄" />
        <Pic name="tributeIcon" w={38} h={38} />
        <Text name="tributeNum" kind="number" size={24} />
      </Row>
    </node>
    <Card gap={12}>
      <Row gap={14}>
        {Way('lyRoleName', 'head', 32)}
        <Space />
        {Way('lbVipLevel', 'value', 24)}
      </Row>
      <Row gap={14}>
        {Way('lbGroupName', 'body', 24)}
        <Text name="lbGroupLevel" kind="value" size={24} />
        <Text name="lbGroupclass" size={24} />
        <Space />
        <Btn name="gradesBtn" text="详情" look="wood" size="small" />
      </Row>
      <Row gap={12}>
        <Text text="声望" />
        <Bar name="pbExp" look="gold" h={28} grow={1} />
        <RoundBtn name="fameBtn" sign="plus" w={44} />
      </Row>
      <Row spread="around">
        <Btn name="fightBtn" text="提升战力" look="jade" />
        <Btn name="btnRankUpNode" text="突破" look="red" />
      </Row>
    </Card>
  </Page>
));
/**
 * pbExp is a pair of current and needed fame, 820 of 1800, which fills the bar to about 46%.
 */
export const sample = {
  master: [1, 20],
  lyRoleName: '云中鹤',
  lbVipLevel: 'VIP3',
  lbGroupName: '云岭宗',
  lbGroupLevel: '20',
  lbGroupclass: '别驾',
  pbExp: [820, 1800],
  tributeIcon: 'icon:仙玉',
  tributeNum: '150',
};
