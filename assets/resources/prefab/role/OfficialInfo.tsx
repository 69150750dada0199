/*
 * Shows a small panel with the effects and the upgrade rewards of one rank, above whatever lies
 * below it, and closes when the player touches outside the panel.
 */
import { prefab } from '@engine';
import { Column, FULL, Pic, Section, StatRow, Text } from '@kit';
import { GoodsRow, TouchOutBgClose, TsLayout } from '@script/ui/widgets';
import { OfficialInfo } from '@script/view/player/OfficialInfo';

/**
 * Passed to TsLayout as a function, so that it can create a row when needed instead of receiving
 * one finished row.
 */
const effect = () => StatRow({});

/**
 * The bgNode string must equal the name of the panel column, which marks the area that counts as
 * inside.
 */
export default prefab('prefab/role/OfficialInfo', () => (
  <node name="OfficialInfo" {...FULL} z={20}>
    <OfficialInfo />
    <TouchOutBgClose bgNode="panel" />
    <Pic name="backdrop" frame="shade" opacity={150} {...FULL} />
    <Column name="panel" frame="card" w={560} x={0} y={0} pad={[26, 34, 34, 34]} gap={14}>
      <Text kind="head" text="等级信息" self="center" />
      <Text text="加成效果描述:" />
      <Column name="lyBuff" gap={8}>
        <TsLayout of={effect} />
      </Column>
      <Column name="reward" gap={12}>
        <Section text="升级奖励" />
        <GoodsRow name="lyRewards" size={84} gap={10} spread="center" />
      </Column>
    </Column>
  </node>
));
/**
 * Each lyBuff entry stands for one effect row, with its caption and value.
 */
export const sample = {
  lyBuff: [{ text: '弟子最高等级：', stat: '74' }],
  lyRewards: [{ id: 10002, count: 130 }],
};
