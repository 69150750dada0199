/*
 * Builds the screen of one disciple, with a pageable figure between gear and arrows above, and a
 * tabbed card below. Figure holds the picture, the gear column and the fighting strength; Values
 * holds the level, attributes, skills and a row of actions. Tabs switches the card between Values,
 * the list of bonds and the story. The page frame is empty so that the camp painting shows behind
 * it.
 */
import { Button, comp, List, prefab } from '@engine';
import {
  Btn,
  Card,
  Column,
  Dot,
  FULL,
  IconBtn,
  ListView,
  Page,
  Painting,
  Pic,
  RoundBtn,
  Row,
  Section,
  Space,
  Tabs,
  Tag,
  Text,
} from '@kit';
import { CCYID } from '@script/names/enums';
import { Rolling } from '@script/ui/RollingNumber';
import { CurrencyBar, Goods } from '@script/ui/widgets';
import { currencyConvert } from '@script/utils/format';
import { Prowess } from '@script/view/disciple/DiscipleStars';
import { AttributeGrid } from '@script/view/disciple/info/Attributes';
import { GearSlots } from '@script/view/disciple/info/GearSlots';
import { LevelUp } from '@script/view/disciple/info/LevelUp';
import { Skills, Story } from '@script/view/disciple/info/panels';
import { UIDiscipleInfo } from '@script/view/disciple/UIDiscipleInfo';
import DiscipleInfoItem, { sample as figure } from '../prefab/disciple/DiscipleInfoItem';
import GeneralsFetterItem from '../prefab/disciple/GeneralsFetterItem';

/**
 * Width is fixed at 130, wider than the 100-unit cell above it, so that a longer name has room and
 * stays centred under the cell.
 */
const Caption = ({ name, text }: { name?: string; text: string }) => (
  <Text name={name} kind="number" font="body" size={21} text={text} w={130} align="center" />
);
/** what he rides and what he wears */
const Gear = () => (
  <Column name="gearSlots" right={0} top={14} gap={6} align="center">
    <GearSlots />
    <Pic name="petBtn" frame="cell:empty" w={100} h={100}>
      <Button />
      <Pic frame="round:plus" w={42} h={42} />
      <Goods name="petGrid" size={100} x={0} y={0} isShowCount={false} />
      <Text name="petLevel" kind="number" size={20} right={8} bottom={6} />
      <Tag name="petPerfect" look="gold" text="完美" left={-4} top={-4} />
      <Dot name="petRed" right={-4} top={-4} />
    </Pic>
    <Caption text="坐骑" />
    <Pic name="treasureBtn" frame="cell:empty" w={100} h={100}>
      <Button />
      <Pic frame="round:plus" w={42} h={42} />
      <Goods name="treasureGrid" size={100} x={0} y={0} />
      <Pic name="treasureLock" frame="cell:empty" {...FULL}>
        <Pic frame="gi:padlock/gold" w={46} h={46} />
      </Pic>
      <Dot name="treasureRed" right={-4} top={-4} />
    </Pic>
    <Caption name="treasureName" text="神器" />
  </Column>
);
/**
 * The list runs 22 units past the stage on both sides and turns page by page. It comes first, so
 * the gear, the arrows and the strength lie over it. Rolling formats the number through
 * currencyConvert, so fight has to be given as a number and not as finished text.
 */
const Figure = () => (
  <node name="stage" grow={1}>
    <node name="listPage" left={-22} right={-22} top={0} bottom={0}>
      {comp(List, { cell: DiscipleInfoItem, paged: true, axes: 'x' })}
    </node>
    <node name="figure" x={0} y={0} />
    <Gear />
    <RoundBtn name="leftBtn" sign="left" w={62} left={86} bottom={92} />
    <RoundBtn name="rightBtn" sign="right" w={62} right={86} bottom={92} />
    <Prowess>
      <Rolling name="fight" kind="number" size={30} color="gold" format={currencyConvert} />
    </Prowess>
  </node>
);

/**
 * hold on upBtn belongs to the line of text that promises faster levelling on a long press;
 * battleBtn has no such behaviour. The growing column in the middle pushes cost and buttons to the
 * right.
 */
const Level = () => (
  <Row name="levelUp" gap={12}>
    <LevelUp />
    <Column gap={2} grow={1} align="start">
      <Text name="lbLevel" kind="head" size={28} />
      <Text kind="small" text="长按快速升级" />
    </Column>
    <Row name="cost" gap={4}>
      <Pic frame="icon:修为" w={38} h={38} />
      <Text name="lbCost" kind="value" size={23} />
    </Row>
    <Btn name="upBtn" text="升级" look="jade" w={170} hold />
    <Btn name="battleBtn" text="上阵" look="red" w={140} />
  </Row>
);
/**
 * Space takes the height left in the card, which keeps the six actions at its bottom edge however
 * tall the skills are.
 */
const Values = () => (
  <Column grow={1} gap={14}>
    <Level />
    <AttributeGrid />
    <Section text="技能" />
    <Skills />
    <Space />
    <Row spread="around">
      <IconBtn paper name="studyBtn" icon="gi:open-book/gold" text="研读" />
      <IconBtn paper name="starBtn" icon="gi:round-star/gold" text="升星" />
      <IconBtn paper name="qualityBtn" icon="gi:upgrade/gold" text="升阶" />
      <IconBtn paper name="rebornBtn" icon="gi:cycle/gold" text="重塑" />
      <IconBtn paper name="restrainBtn" icon="gi:swords-emblem/gold" text="克制" />
      <IconBtn paper name="shareBtn" icon="gi:talk/gold" text="分享" />
    </Row>
  </Column>
);
/**
 * Tabs finds its pages through the name panels and matches them by position: attributes to Values,
 * bonds to listFetter, life to Story. Reorder the items and the children together. The card has a
 * fixed height of 492, so the figure, which grows, absorbs differences in screen height.
 */
export default prefab('hall/DiscipleInfo', () => (
  <node name="DiscipleInfo" {...FULL} w={750} h={1334}>
    <UIDiscipleInfo cache />
    <Painting name="campBg" frame="GameBg/bj_wei" />
    <Page
      name="page"
      title="弟子"
      help={false}
      frame=""
      purse={<CurrencyBar ids={[CCYID.XIUWEI, CCYID.ctlg]} />}
    >
      <Figure />
      <Tabs name="tabs" items={['属性', '羁绊', '生平']} panels="panels" />
      <Card h={492}>
        <Column name="panels" grow={1}>
          <Values />
          <ListView name="listFetter" cell={GeneralsFetterItem} frame="" empty="该弟子无羁绊" />
          <Story />
        </Column>
      </Card>
    </Page>
  </node>
));
/**
 * listPage reuses the sample of DiscipleInfoItem, the cell of that list, so the two cannot drift
 * apart. The null grids show gear that is not yet chosen, where the plus sign under the goods
 * remains in view.
 */
export const sample = {
  listPage: [figure],
  fight: 14607,
  generalsStar: 7,
  lbLevel: '炼气二十层',
  lbCost: '110',
  attributes: { attack: 3928, intelligences: 3512, hp: 4233, magic: 2934, speed: 107 },
  petLevel: '',
  petPerfect: false,
  petGrid: null,
  treasureGrid: null,
  treasureLock: false,
};
