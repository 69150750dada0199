/*
 * Lays out the page for a general the player can still obtain: figure on top, a tabbed card below
 * with attributes, bonds and life story. UINotHave is mounted on the root, and the nodes carry
 * names that the sample's keys repeat.
 */
import { prefab } from '@engine';
import {
  Bar,
  Btn,
  Card,
  Column,
  FULL,
  ListView,
  Page,
  Painting,
  Row,
  Section,
  Space,
  Tabs,
  Text,
} from '@kit';
import { CurrencyBar } from '@script/ui/widgets';
import { currencyConvert } from '@script/utils/format';
import { AttributeGrid } from '@script/view/disciple/info/Attributes';
import { Skills, Story } from '@script/view/disciple/info/panels';
import { UINotHave } from '@script/view/disciple/UINotHave';
import DiscipleInfoItem, { sample as figure } from './DiscipleInfoItem';
import GeneralsFetterItem from './GeneralsFetterItem';

/**
 * First tab's content. The Space pushes the pieces bar and the get button down to the foot of the
 * card.
 */
const Values = () => (
  <Column grow={1} gap={16}>
    <Text name="lbKind" kind="head" size={26} self="center" />
    <AttributeGrid format={currencyConvert} />
    <Section text="技能" />
    <Skills />
    <Space />
    <Row gap={16}>
      <Text kind="small" size={22} text="信物" />
      <Bar name="pieces" look="gold" h={30} grow={1} />
      <Btn name="getBtn" text="获取" look="red" w={180} />
    </Row>
  </Column>
);

/**
 * Tabs finds its panels through the name "panels", so that column's children must stay in the
 * order of the tab labels: Values, the fetter list, Story.
 */
export default prefab('prefab/disciple/NotHave', () => (
  <node name="NotHave" {...FULL} w={750} h={1334}>
    <UINotHave />
    <Painting name="campBg" frame="GameBg/bj_wei" />
    <Page name="page" title="获得武将" help={false} frame="" purse={<CurrencyBar />}>
      <node grow={1}>
        <DiscipleInfoItem name="figure" left={-22} right={-22} top={0} bottom={0} />
      </node>
      <Tabs name="tabs" items={['属性', '羁绊', '生平']} panels="panels" />
      <Card h={446}>
        <Column name="panels" grow={1}>
          <Values />
          <ListView name="listFetter" cell={GeneralsFetterItem} frame="" empty="该武将无羁绊" />
          <Story />
        </Column>
      </Card>
    </Page>
  </node>
));
/**
 * audio comes after the spread so that it overrides whatever the shared figure sample holds.
 * campBg replaces the default bj_wei.
 */
export const sample = {
  campBg: 'GameBg/bj_shu',
  figure: { ...figure, audio: false },
  tabs: 0,
  lbKind: '蜀 · 枪兵 · 名将',
  attributes: { attack: 268, intelligences: 163, hp: 200, magic: 162, speed: 107 },
  lySkill: [[1002], [2024], [3014], [2204]],
  pieces: [32, 80],
};
