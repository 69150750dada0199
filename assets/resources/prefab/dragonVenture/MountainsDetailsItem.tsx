/*
 * Draws one mine marker on the map, with level, timer, flag and a sign at the foot. The sign has
 * two forms, owner and league or a note that the mine is free, and held and free each switch off
 * the other's form.
 */
import { Button, comp, prefab } from '@engine';
import { Column, Pic, Row, Text, Timer } from '@kit';
import { MountainsDetailsItem } from '@script/view/dragonVenture/MountainsDetailsItem';

/**
 * The occupied and free signs overlap at the bottom, so showing both would stack them.
 */
export default prefab('prefab/dragonVenture/MountainsDetailsItem', () => (
  <node name="MountainsDetailsItem" w={204} h={190}>
    {comp(Button)}
    <MountainsDetailsItem />
    <node name="anim_fire" w={0} h={0} x={0} y={-20} scale={0.6} />
    <Pic name="node_flag" frame="flag:red" w={50} h={62} right={2} top={34}>
      <Text name="lab_call" kind="title" size={21} y={5} />
    </Pic>
    <Row frame="pill" h={32} pad={[2, 14]} x={0} top={4}>
      <Text name="lab_lv" kind="number" font="body" size={20} color="gold" />
    </Row>
    <Row frame="pill" h={34} pad={[2, 14]} x={0} top={58}>
      <Timer name="lab_time" kind="number" size={21} color="#ffb08a" />
    </Row>
    <Column
      name="node_occupy"
      frame="sign"
      w={204}
      h={62}
      pad={[5, 14]}
      gap={0}
      align="center"
      bottom={0}
      x={0}
    >
      <Text name="lbName" kind="light" bold size={21} />
      <Text name="lbSociatyName" kind="light" size={20} color="#e6c98f" />
    </Column>
    <Row name="node_notOccupy" frame="sign" h={42} pad={[2, 26]} bottom={12} x={0}>
      <Text kind="light" size={21} text="空闲矿场" />
    </Row>
  </node>
));
/**
 * Without a league the flag is hidden and a fallback text is shown; with 赤焰盟 the flag reads 赤.
 * time gives either false or 180, so timer and fire appear together.
 */
export const held = (level: number, lbName: string, union = '', time = false) => ({
  lab_lv: `${level}级`,
  lab_time: time && 180,
  anim_fire: time,
  lbName,
  lbSociatyName: union || '未加入仙盟',
  node_flag: !!union,
  lab_call: union.slice(0, 1),
  node_notOccupy: false,
});
/**
 * node_notOccupy is left out, so the free sign keeps its default.
 */
export const free = (level: number) => ({
  lab_lv: `${level}级`,
  lab_time: false,
  anim_fire: false,
  node_occupy: false,
  node_flag: false,
});
export const sample = held(3, '顾长风', '听雨楼');
