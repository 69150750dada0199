/*
 * Shows a disciple's animated figure with a column of name, quality, force, corps and a voice
 * button at its left. The root has no size of its own, so the host has to stretch it, as
 * DisciplePreview does with its offsets. The figure skeleton and badge pictures start without
 * data.
 */
import { Button, prefab, Skeleton } from '@engine';
import { Column, NameSign, Pic } from '@kit';
import { DiscipleInfoItem } from '@script/view/disciple/DiscipleInfoItem';

export default prefab('prefab/disciple/DiscipleInfoItem', () => (
  <node name="DiscipleInfoItem">
    <DiscipleInfoItem />
    <node name="generalsEffect" x={0}>
      <Skeleton />
    </node>
    <Column left={22} top={14} ay={1} gap={8} align="center">
      <NameSign name="generalsName" size={36} />
      <Pic name="generalsQuality" w={84} h={38} />
      <Pic name="generalsForce" w={56} h={56} />
      <Pic name="generalsCorps" w={56} h={56} />
      <Pic name="audio" frame="medal:wood" w={64} h={64}>
        <Button />
        <Pic frame="gi:sonic-shout/gold" w={40} h={40} />
      </Pic>
    </Column>
  </node>
));
/**
 * There is no entry for audio, so the voice button keeps its prefab state here; DisciplePreview
 * adds audio: false to hide it.
 */
export const sample = {
  generalsEffect: 'discipleEffect/act_20201',
  generalsName: '沈听澜',
  generalsQuality: 'Disciple/wjhd_mj',
  generalsForce: 'Disciple/wjhd_shug',
  generalsCorps: 'Common/gun',
};
