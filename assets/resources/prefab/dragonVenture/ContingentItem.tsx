/*
 * Lays out one row for a mine the player may hold, covering three states in a single tree: being
 * mined, unoccupied and locked. The nodes for all three sit side by side, and the data decides
 * which stay visible. The exported digging, free and locked values are sets of such data.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, Fact, ListRow, Pic, Rich, Row, Scenery, Text, Timer } from '@kit';
import { MINE_EXTENSIONS, MINE_HOUR_PRICE } from '@script/names/enums/rules';
import { ContingentItem } from '@script/view/dragonVenture/ContingentItem';

/**
 * noOccupyHint, unlockCondition and earningsVss are alternatives for the same space, so a state
 * has to turn off the ones it doesn't use. The cap and the hourly price are read from the rules,
 * so these labels follow a change there.
 */
export default prefab('prefab/dragonVenture/ContingentItem', () => (
  <ListRow name="ContingentItem" h={190} pad={[10, 18, 16, 16]} gap={14}>
    {comp(ContingentItem)}
    <Scenery view="dawn:bare" w={190} h={150}>
      <Pic name="icon" w={168} h={126} x={0} bottom={8} />
      <Pic name="noUnlock" frame="gi:padlock/gold" w={54} h={54} x={0} y={0} />
      <Row name="node_inTheCollection" frame="tag:jade" h={32} pad={[0, 10]} left={4} top={4}>
        <Text kind="number" font="body" size={20} text="采集中" />
      </Row>
    </Scenery>
    <Text name="node_noOccupyHint" size={23} text="暂未占领该矿场" />
    <Rich name="unlockCondition" size={23} grow={1} />
    <Row name="earningsVss" grow={1} gap={8}>
      <Column gap={5} grow={1} align="start">
        <Fact size={20} text="矿产收益：" name="lbEarnings" />
        <Fact size={20} text="累积收益：" name="accumulative" />
        <Row gap={2}>
          <Text size={20} text="剩余时间：" />
          <Timer name="lbTime" kind="value" size={21} />
        </Row>
        <Row name="countVss" gap={0}>
          <Text size={20} text="剩余次数：" />
          <Text name="currentCount" kind="value" size={21} />
          <Text name="countCap" kind="value" size={21} text={`/${MINE_EXTENSIONS}`} />
        </Row>
      </Column>
      <Column gap={6} align="center">
        <Btn name="goBtn" text="前往" look="wood" size="small" />
        <Btn name="operationBtn" text="加1小时" look="jade" size="small" />
        <Row name="lootConsume" gap={2}>
          <Pic frame="icon:仙玉" w={26} h={26} />
          <Text kind="value" size={20} text={`${MINE_HOUR_PRICE}`} />
        </Row>
      </Column>
    </Row>
  </ListRow>
));
/**
 * For a mine of one's own the button adds an hour, with price and remaining count shown. With
 * isOwn false both of those go and the button becomes a red revenge button. The const keeps look
 * typed as 'red' instead of widening it to string.
 */
export const digging = (isOwn = true) => ({
  icon: 'Pve/dragonVenture/kc_mine2',
  noUnlock: false,
  node_noOccupyHint: false,
  unlockCondition: false,
  lbEarnings: '180/分钟',
  accumulative: '1.2万',
  lbTime: 29512,
  countVss: isOwn,
  currentCount: '3',
  operationBtn: isOwn ? '加1小时' : { text: '复仇', look: 'red' as const },
  lootConsume: isOwn,
});
/**
 * Shared by the two states without mining: no earnings block and no mining tag.
 */
const idle = { earningsVss: false, node_inTheCollection: false };
/**
 * node_noOccupyHint is left out here, so the hint keeps its default.
 */
export const free = {
  ...idle,
  icon: 'Pve/dragonVenture/kc_wjs1',
  noUnlock: false,
  unlockCondition: false,
};
/**
 * noUnlock is left out, so the padlock stays as laid out above.
 */
export const locked = {
  ...idle,
  icon: 'Pve/dragonVenture/kc_wjs2',
  node_noOccupyHint: false,
  unlockCondition:
    '<color=#78C14A>等级26级</c><color=#EDE1C1>或</c><color=#EDA814>VIP6级</color><color=#EDE1C1>解锁</c>',
};
export const sample = digging();
