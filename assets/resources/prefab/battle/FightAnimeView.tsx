/*
 * Lays out the full-screen introduction to a duel, with two generals side by side, a name plate
 * below each and an animation above them. The enemy stands on the left and the player's own
 * general on the right.
 */
import { prefab, Skeleton } from '@engine';
import { Column, FULL, Painting, Pic, Row, Text } from '@kit';
import { UIShowTypes } from '@script/screens/UIView';
import { FightAnimeView } from '@script/view/battle/FightAnimeView';

/**
 * The name prefix yields names such as enemyVss, enemyName and enemyFighting, which the sample's
 * keys must match.
 */
const Plate = (name: string, look: string, x: number) => (
  <Column
    name={`${name}Vss`}
    frame="row:dark"
    w={284}
    pad={[14, 18, 18, 18]}
    gap={4}
    align="center"
    x={x}
    y={-432}
  >
    <Text name={`${name}Name`} kind="title" size={40} />
    <Row gap={12}>
      <Text name={`${name}LevelName`} kind="light" size={24} />
      <Pic frame={`gi:crossed-swords/${look}`} w={30} h={30} />
      <Text name={`${name}Fighting`} kind="number" size={28} color="gold" />
    </Row>
  </Column>
);
/**
 * The width follows from the height: 680 × 0.576 is about 392. With centres at -159 and 159 the
 * two figures overlap by about 74, and the one declared later lies in front.
 */
const HIGH = 680,
  WIDE = HIGH * 0.576;

export default prefab('prefab/battle/FightAnimeView', () => (
  <node name="FightAnimeView" {...FULL} w={750} h={1334}>
    <FightAnimeView cache showType={UIShowTypes.UIAddition} isPlay={false} />
    <Painting name="imgBg" frame="GameBg/combatBg1" />
    <Pic name="backdrop" frame="shade" opacity={120} {...FULL} />
    <node name="faces" {...FULL}>
      <Pic name="enemyGenerals" w={WIDE} h={HIGH} x={-159} y={-20} />
      <Pic name="oneselfGenerals" w={WIDE} h={HIGH} x={159} y={-20} />
      {Plate('enemy', 'red', -159)}
      {Plate('oneself', 'gold', 159)}
      <node name="combatBegin" w={0} h={0} x={0} y={420}>
        <Skeleton data="duel" />
      </node>
    </node>
  </node>
));
export const sample = {
  enemyGenerals: 'full:黑山君?sex=man&calling=general&camp=jade&quality=3',
  enemyName: '黑山君',
  enemyLevelName: '盾',
  enemyFighting: '96.2万',
  oneselfGenerals: 'full:沈听澜?sex=woman&calling=general&quality=4',
  oneselfName: '云中鹤',
  oneselfLevelName: '亭长',
  oneselfFighting: '128.4万',
};
