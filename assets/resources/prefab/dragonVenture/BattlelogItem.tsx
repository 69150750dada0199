/*
 * Draws one row of the mine battle log: the attacker's head, what happened and when, the outcome
 * icon and a revenge button. The attack helper builds matching row data, which the battle log
 * window reuses for its list.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, ListRow, Pic, Rich, Row, Text } from '@kit';
import { PlayerHead } from '@script/ui/widgets';
import { BattlelogItem } from '@script/view/dragonVenture/BattlelogItem';

/**
 * details is held to a width of 340 so that long sentences wrap beside the outcome column.
 */
export default prefab('prefab/dragonVenture/BattlelogItem', () => (
  <ListRow name="BattlelogItem" look="dark" h={146} pad={[10, 16, 16, 20]} gap={16}>
    {comp(BattlelogItem)}
    <PlayerHead name="attacker" size={78} />
    <Column gap={6} grow={1} align="start">
      <Rich name="details" size={21} color="#F2EFDD" w={340} />
      <Row gap={12}>
        <Text name="timeYear" kind="light" size={20} color="#c9b58c" />
        <Text name="timeSecond" kind="light" size={20} color="#c9b58c" />
      </Row>
    </Column>
    <Column gap={2} w={116} align="center">
      <Pic name="victoryIcon" w={60} h={60} />
      <Btn name="revengeBtn" text="复仇" look="red" size="small" />
    </Column>
  </ListRow>
));
/**
 * The ore count alone selects text and icon together. With 4820 the row tells of a lost mine and
 * stolen ore; with 0 it tells of a successful defence.
 */
export const attack = (name: string, ore: number, canStrikeBack: boolean) => ({
  attacker: { headId: 1003, headFrameId: 2003, vipLevel: 2 },
  details:
    `<color=#EDA814>${name}</c>` +
    (ore ? `抢占了您的矿场，并抢走了${ore}点矿石。` : '试图抢占您的矿场，被您成功防守住了。'),
  timeYear: '2024/05/01',
  timeSecond: '20:16:38',
  victoryIcon: ore ? 'Pve/dragonVenture/jjc_16' : 'Pve/dragonVenture/jjc_15',
  revengeBtn: canStrikeBack,
});
export const sample = attack('顾长风', 4820, true);
