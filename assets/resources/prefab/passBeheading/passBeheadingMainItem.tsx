/*
 * Draws a storey of the tower: a hall with its boss, rewards and buttons, double doors in front,
 * and an eave with the floor sign across the top. Declaration order sets the layers, so the doors
 * cover the boss and the rewards, and the cleared stamp lies over the doors. storey() turns a
 * floor number and a state into matching data, and the main view reuses the resulting storeys.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, FULL, Pic, Rich, Row, Stamp, Text } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { passBeheadingMainItem } from '@script/view/passBeheading/passBeheadingMainItem';

/**
 * The two leaves cover 2 * 376.5 = 753, slightly more than the 750-wide hall, which clips the
 * surplus.
 */
const HALL = 226,
  LEAF = 376.5;

/**
 * The hall fills the lower 226 of 274, so the 66-high eave overlaps its top by 66 - 48 = 18 and
 * leaves no gap. The boss picture is taller than the hall, and clip cuts it off at the bottom.
 */
export default prefab('prefab/passBeheading/passBeheadingMainItem', () => (
  <node name="passBeheadingMainItem" w={750} h={274}>
    {comp(passBeheadingMainItem)}
    <node left={0} right={0} bottom={0} h={HALL} clip>
      <Pic frame="storey:hall" {...FULL} />
      <Pic name="boss" w={240} h={416} left={14} top={6} />
      <Column
        name="open"
        frame="row:dark"
        left={258}
        right={30}
        top={26}
        bottom={12}
        pad={[8, 16, 13, 16]}
        gap={5}
      >
        <Text name="heading" kind="light" size={20} align="center" text="本关奖励" />
        <GoodsRow name="rewards" size={72} spread="center" gap={12} />
        <Row gap={16} spread="center">
          <Btn name="reset" text="重置" look="wood" size="small" />
          <Btn name="challenge" text="挑战" look="red" size="small" />
        </Row>
      </Column>
      <node name="doors" {...FULL}>
        <Pic name="left" frame="storey:leaf" w={LEAF} h={HALL} x={-LEAF / 2} y={0} />
        <Pic name="right" frame="storey:leaf" w={LEAF} h={HALL} x={LEAF / 2} y={0} sx={-1} />
      </node>
      <Stamp name="cleared" text="已通关" x={0} y={-10} />
      <Btn name="again" text="重置" look="wood" size="small" right={46} bottom={20} />
    </node>
    <Pic frame="storey:eave" left={0} right={0} top={0} h={66} />
    <Row frame="sign" x={0} top={6} h={50} pad={[4, 30]} gap={22}>
      <Text name="floorName" kind="number" font="body" size={26} />
      <Rich name="combat" light size={21} />
    </Row>
  </node>
));
/**
 * open and doors are opposites, so a passed storey has its doors shut and gains the stamp. The
 * recommended power is floor * 3200: floor 6 shows 19200.
 */
const storey = (floor: number, state: 'closed' | 'open' | 'passed') => ({
  floorName: `第${floor}层`,
  combat: `<color=#FFFFFF>推荐战力:</c><color=#00FF2A>${floor * 3200}</color>`,
  boss: 'full:黑山君?sex=man&calling=bandit',
  open: state === 'open',
  doors: state !== 'open',
  cleared: state === 'passed',
  again: false,
  rewards: [
    { id: 80201, count: 6 },
    { id: 10002, count: 26 },
  ],
});
/**
 * Runs from the highest floor down, as storeys stand in a tower.
 */
export const storeys = [storey(7, 'closed'), storey(6, 'open'), storey(5, 'passed'), storey(4, 'passed')];
export const sample = storeys[1];
