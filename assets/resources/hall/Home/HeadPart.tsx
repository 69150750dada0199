/*
 * Lays out the bar across the top of the home screen: the portrait with its level, name, strength
 * and prestige on the left, currencies and three small buttons on the right, and a strip of four
 * materials along the lower part. The HeadPart script finds the portrait through the name passed
 * as its head prop, while each material has a counter of its own. Texts without content here are
 * empty until a script or the sample fills them.
 */
import { Button, comp, prefab } from '@engine';
import { Bar, Column, Pic, Rich, Row, Tag, Text } from '@kit';
import { SwitchManager } from '@script/config/SwitchManager';
import { redDotType } from '@script/names/enums';
import { RedDot } from '@script/ui/RedDot';
import { CurrencyBar } from '@script/ui/widgets';
import { HeadPart } from '@script/view/home/HeadPart';
import { MaterialCounter } from '@script/view/home/MaterialCounter';

const MATERIALS = [
  ['cereal', 10020, '粮食'],
  ['wood', 10017, '木材'],
  ['stone', 10019, '石料'],
  ['ironore', 10018, '铁矿'],
] as const;
/**
 * Each column is named after its material, which is what lets the sample address "cereal/amount"
 * apart from "wood/amount". The output text begins as the title with "+0", for example 粮食+0.
 */
const Material = ([name, good, title]: (typeof MATERIALS)[number]) => (
  <Column name={name} grow={1} h={54} gap={-3} pad={[1, 0]} align="center">
    <MaterialCounter good={good} title={title} />
    <Row gap={3}>
      <Pic name="icon" w={28} h={28} />
      <Text name="output" kind="light" size={18} color="#c9e6a8" text={`${title}+0`} />
    </Row>
    <Rich name="amount" size={18} color="#ffffff" />
  </Column>
);
/**
 * Without ids the dot receives undefined and has only its node name to go by. When given, ids is a
 * function, so a condition inside it is read when the dot calls it and not when the layout is
 * built; the VIP dot uses this to yield two ids while isPay holds and an empty list otherwise.
 */
const RedDotOf = (id: redDotType, out = 4, ids?: () => readonly number[]) => (
  <Pic name={`red_${id}`} frame="Common/red_dian" w={26} h={26} right={-out} top={-out}>
    {comp(RedDot, { ids })}
  </Pic>
);
/**
 * The reach widens the touch area of a pill that is only 40 high.
 */
const Small = (name: string, children: unknown) => (
  <Row name={name} frame="pill" h={40} reach={8} gap={5} pad={[0, 14, 0, 8]}>
    {comp(Button)}
    {children as []}
  </Row>
);

/**
 * The materials strip ends at 150 + 54 = 204 within a bar 236 high, so the picture continues a
 * little below it. The whole strip is one button, with no buttons on the single materials.
 */
export default prefab('hall/Home/HeadPart', () => (
  <Pic name="bar" frame="topbar" left={0} right={0} top={0} h={236}>
    <HeadPart head="headPart" />
    <Pic name="headPart" w={106} h={106} left={18} top={14}>
      {comp(Button)}
      <Pic name="spHead" w={102} h={102} />
      <Pic name="spHeadFrame" frame="ring:0" w={122} h={122} />
      <Pic frame="pill" w={78} h={27} bottom={-9}>
        <Text name="lbLevel" kind="number" size={18} />
      </Pic>
      {RedDotOf(redDotType.Role)}
    </Pic>
    <Column left={146} top={10} gap={4} align="start">
      <Text name="lbPlayerName" kind="light" size={25} bold />
      <Row gap={6} h={28}>
        <Pic frame="gi:crossed-swords/gold" w={28} h={28} />
        <Text name="lbFightForce" kind="number" size={24} color="gold" />
        <Tag name="position" look="gold" />
      </Row>
      <Bar name="prestige" w={214} h={22} look="gold" />
      <Row name="income" h={26} reach={15} gap={4}>
        {comp(Button)}
        <Text name="mineIncome" kind="number" size={19} color="#c9e6a8" />
        <Pic frame="plus" w={22} h={22} />
      </Row>
    </Column>
    <CurrencyBar right={10} top={16} />
    <Row right={10} top={74} gap={10}>
      {Small('statistics', [
        <Pic frame="gi:histogram/gold" w={28} h={28} />,
        <Text kind="light" size={20} text="产出" />,
      ])}
      {Small('vip', [
        <Text kind="number" size={19} color="gold" text="VIP" />,
        <Text name="lab_vipLv" kind="number" size={20} />,
        RedDotOf(redDotType.VipGiftBag, 11, () =>
          SwitchManager.isPay ? [redDotType.VipGiftBag, redDotType.VipWelfare] : [],
        ),
      ])}
      {Small('payBtn', [
        <Pic frame="currency:premium-jade" w={30} h={30} />,
        <Text kind="light" size={20} text="充值" />,
      ])}
    </Row>
    <Row
      name="materials"
      frame="pill"

      left={10}
      right={10}
      top={150}
      h={54}
      reach={4}
      gap={0}
      pad={[0, 8]}
    >
      {comp(Button)}
      {MATERIALS.map(Material)}
    </Row>
  </Pic>
));

/**
 * A pair stands for value and maximum, so prestige fills to 6820 / 10000, about 68%. Material keys
 * are paths of node names and are derived from MATERIALS, so a new material gets its sample text
 * too.
 */
export const sample = {
  spHead: 'head:云中鹤',
  lbLevel: 'LV.35',
  lbPlayerName: '云中鹤',
  position: '太守',
  lbFightForce: 1284000,
  prestige: [6820, 10000],
  mineIncome: '赚速:1280/秒',
  lab_vipLv: '3',
  ...Object.fromEntries(MATERIALS.map(([name]) => [`${name}/amount`, '<color=#FFFFFF>1234.5万</c>/2200万'])),
};
