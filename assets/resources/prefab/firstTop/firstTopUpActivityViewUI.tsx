/*
 * Builds the first top-up window, with a tab for each price tier, a picture banner, the goods
 * given at once and the goods for three days. Pay and claim share one row, and claim starts
 * inactive, so the window opens in its state before payment. The day tabs and the footer text both
 * speak of three days and have to change together.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, Inset, Pic, Rich, Row, Space, Tabs, Text, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { firstTopUpActivityViewUI } from '@script/view/pay/firstTopUpActivityViewUI';

/**
 * The class name starts with a small letter, and JSX would read such a tag as a built-in element,
 * so the script is attached through comp instead.
 */
export default prefab('prefab/firstTop/firstTopUpActivityViewUI', () => (
  <Window name="firstTopUpActivityViewUI" title="首充豪礼" gap={16}>
    {comp(firstTopUpActivityViewUI, { quickClose: true })}
    <Tabs name="tiers" look="pill" items={['10 元', '30 元', '68 元', '128 元']} />
    <Pic name="picture" h={196} clip>
      <Pic name="prize" w={190} h={186} right={36} top={6} />
      <Text name="heading" kind="title" size={58} align="left" left={34} top={26} />
      <Row name="told" frame="pill" left={32} bottom={28} pad={[6, 20]} active={false}>
        <Rich name="caption" size={23} light />
      </Row>
    </Pic>
    <Row gap={16} pad={[0, 10]}>
      <Text kind="head" size={24} text="购买即得" />
      <GoodsRow name="atOnce" size={76} isShowName={false} />
      <Space />
      <Pic name="amount" w={190} h={64} />
    </Row>
    <Column gap={14}>
      <Tabs name="days" items={['第一天', '第二天', '第三天']} />
      <Inset pad={[26, 16]} h={206}>
        <GoodsRow name="goods" size={112} named spread="center" gap={30} />
      </Inset>
    </Column>
    <Text kind="small" size={20} text="自购买当日起，连续三天各领一份，过期仍可补领" self="center" />
    <Row spread="center">
      <Btn name="pay" text="￥10 购买" look="gold" size="big" />
      <Btn name="claim" text="领取" look="red" size="big" active={false} />
    </Row>
  </Window>
));
/**
 * told is inactive in the layout and is turned on here, which brings out the caption inside it.
 * The heading, amount and caption all belong to the 10 yuan tier.
 */
export const sample = {
  told: true,
  picture: 'vista:dusk:gold',
  amount: 'word:十元礼',
  prize: 'mount:red-horse:whole:4',
  heading: '首充10元',
  caption: '充值<color=#FFE27A>10元</color>，名将即刻来投',
  atOnce: [{ id: 10002, count: 100 }],
  goods: [{ id: 20311 }, { id: 10004, count: 50000 }, { id: 10002, count: 100 }],
};
