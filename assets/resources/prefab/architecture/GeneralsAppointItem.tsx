/*
 * Builds one seat for a general, with two faces that fill the same square: taken, with a button to
 * discharge, or vacant. Each half has its own button, so a press reaches the half that is active.
 */
import { Button, comp, prefab } from '@engine';
import { Dot, FULL, Pic, RoundBtn, Text } from '@kit';
import { Face } from '@script/view/building/DiscipleFace';
import { GeneralsAppointItem } from '@script/view/building/GeneralsAppointItem';

export default prefab('prefab/architecture/GeneralsAppointItem', () => (
  <node name="seat" w={142} h={142}>
    {comp(GeneralsAppointItem)}
    <node name="haveVss" {...FULL}>
      {comp(Button)}
      <Face x={0} y={0} />
      <RoundBtn name="discharge" sign="minus" w={40} right={2} top={-6} />
    </node>
    <node name="emptyVss" {...FULL}>
      {comp(Button)}
      <Pic frame="cell:empty" w={104} h={104} x={0} top={4} />
      <Pic name="plusBtn" frame="round:plus" w={56} h={56} x={0} top={28} />
      <Pic name="lockIcon" frame="gi:padlock/steel" w={54} h={54} x={0} top={29} />
      <Text name="unlockLevel" kind="small" x={0} bottom={2} />
      <Dot name="redDot" right={14} top={-4} />
    </node>
  </node>
));
/**
 * An open, vacant seat: plus and lock share one centre, 56 below the top, so the lock must be off
 * for the plus to show.
 */
export const sample = { haveVss: false, lockIcon: false, unlockLevel: '添加武将' };
