/*
 * Fills the screen with one mount: a stage carrying its figure, name, arrows and strength, and
 * below it a card whose tabs switch between levelling and washing. The two panels come from their
 * own files together with their samples. Both samples here share the stage values and add the data
 * of one panel.
 */
import { Button, prefab } from '@engine';
import {
  Card,
  Column,
  FULL,
  IconBtn,
  NameSign,
  Page,
  Painting,
  Pic,
  RoundBtn,
  Row,
  Space,
  Tabs,
  Text,
} from '@kit';
import { Rolling } from '@script/ui/RollingNumber';
import { CurrencyBar } from '@script/ui/widgets';
import { Mount } from '@script/view/pet/MountStand';
import { PetUpView } from '@script/view/pet/PetUpView';
import PetLevelUI, { sample as level } from './PetLevelUI';
import PetWashUI, { sample as wash } from './PetWashUI';

/**
 * Button lies inside the riderBtn row, so the label and the rider's name form a single tap target.
 * The upgradeAnim node has no content in this layout and just fixes a place.
 */
const Stage = () => (
  <node name="stage" grow={1}>
    <Mount name="stand" size={540} x={14} bottom={84} />
    <node name="upgradeAnim" x={0} y={-40} />
    <Column left={0} top={4} gap={8} align="center">
      <NameSign name="petName" size={40} />
      <Pic name="petQuality" w={84} h={42} />
    </Column>
    <IconBtn
      name="rebornBtn"
      icon="gi:anticlockwise-rotation/gold"
      text="重塑"
      look="red"
      right={0}
      top={8}
    />
    <RoundBtn name="leftBtn" sign="left" w={58} left={0} bottom={110} />
    <RoundBtn name="rightBtn" sign="right" w={58} right={0} bottom={110} />
    <Column frame="row:dark" left={0} right={0} bottom={0} pad={[10, 22, 14, 22]} gap={4}>
      <Row gap={6}>
        <Pic frame="gi:crossed-swords/gold" w={32} h={32} />
        <Rolling name="fightValue" kind="number" size={27} color="gold" />
        <Space />
        <Row name="riderBtn" gap={0} h={40} reach={10}>
          <Button />
          <Text kind="light" text="跟随武将:" />
          <Text name="empName" kind="light" />
        </Row>
      </Row>
      <Text name="description" kind="light" size={21} self="center" />
    </Column>
  </node>
);
/**
 * The tabs refer to the parts column by name, and its children must follow the label order:
 * PetLevelUI for 升级, then PetWashUI for 洗炼. The card has a fixed height of 494 while the stage
 * grows, so the stage keeps its size when the tab changes.
 */
export default prefab('prefab/pet/PetUpView', () => (
  <node name="PetUpView" {...FULL} w={750} h={1334}>
    <PetUpView cache />
    <Painting frame="room:stable" />
    <Page name="page" title="坐骑" frame="" purse={<CurrencyBar name="ccyPart" />}>
      <Stage />
      <Tabs name="tgTab" items={['升级', '洗炼']} panels="parts" />
      <Card h={494}>
        <Column name="parts" grow={1}>
          <PetLevelUI />
          <PetWashUI />
        </Column>
      </Card>
    </Page>
  </node>
));
/**
 * Covers the stage alone, so both samples below show the same mount.
 */
const shown = {
  stand: 50601,
  petName: '太平麒麟',
  petQuality: 'label:绝世:red',
  fightValue: 8640,
  empName: '沈听澜',
  description: '不踏生草，不食生灵，它来之处便是盛世。',
};
export const sample = { ...shown, PetLevelUI: level };
/**
 * Tab 1 is the second one, 洗炼, hence the panel data goes under PetWashUI.
 */
export const washing = { ...shown, tgTab: 1, PetWashUI: wash };
