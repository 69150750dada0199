/*
 * Lays out the tower's main page: the top player and the next progress reward in a row above the
 * storeys, and footer buttons for ranking, progress rewards and shop. passBeheadingMainView is
 * attached to the page, and passBeheadingMainItem draws the storeys from the list data.
 */
import { Button, comp, List, prefab } from '@engine';
import { Column, IconBtn, Page, Rich, Row, Space, Text } from '@kit';
import { CurrencyBar, Goods, PlayerHead } from '@script/ui/widgets';
import { passBeheadingMainView } from '@script/view/passBeheading/passBeheadingMainView';
import passBeheadingMainItem, { storeys } from './passBeheadingMainItem';

/**
 * A gap of 0 lets the storeys touch and read as one building. The list is placed by offsets: top
 * 126 clears the 104-high row, and -22 on both sides makes it 44 wider than its parent. The Button
 * on nextStep makes the caption and hint pressable as one area.
 */
export default prefab('prefab/passBeheading/passBeheadingMainView', () => (
  <Page
    name="passBeheadingMainView"
    title="千层阁"
    frame="yard:tower"
    purse={<CurrencyBar />}
    footer={
      <Row grow={1} spread="around">
        <IconBtn name="rankBtn" icon="gi:trophy/gold" text="排行榜" />
        <IconBtn name="rewardBtn" icon="gi:present/gold" text="进度奖励" look="red" />
        <IconBtn name="shopBtn" icon="gi:shop/gold" text="商店" look="jade" />
      </Row>
    }
  >
    {comp(passBeheadingMainView)}
    <Row frame="row:dark" h={104} pad={[8, 16, 12, 16]} gap={14}>
      <PlayerHead name="topHead" size={72} />
      <Column gap={4} align="start">
        <Text name="topName" kind="light" bold size={23} />
        <Text name="topFloors" kind="light" size={21} />
      </Column>
      <Space />
      <Column name="nextStep" gap={2} align="end">
        {comp(Button)}
        <Text kind="light" size={20} text="进度奖励" />
        <Rich name="hint" light size={22} />
      </Column>
      <Goods name="nextReward" size={76} isShowBg={false} isShowName={false} />
    </Row>
    <node name="list" left={-22} right={-22} top={126} bottom={-6}>
      {comp(List, { cell: passBeheadingMainItem, gap: 0 })}
    </node>
  </Page>
));
export const sample = {
  topHead: { headId: 1003, headFrameId: 2003, vipLevel: 3 },
  topName: '本服最强：顾长风',
  topFloors: '层数:86层',
  hint: '<color=#FFFFFF>还差</c><color=#00FFF6>4</color><color=#FFFFFF>层</c>',
  nextReward: { id: 10002, count: 100 },
  list: storeys,
};
