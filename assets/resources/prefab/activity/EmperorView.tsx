/*
 * Defines the window for buying a single unit, and the general's page made from it. `unitPack`
 * builds the whole layout, choosing its figure, caption and slogan by `kind`, and the beauty and
 * mount pages call it with their own values. `unit` holds the sample data they share, so a change
 * to either reaches all three pages.
 */
import { comp, prefab, Skeleton } from '@engine';
import { Btn, Column, Pic, Power, Rich, Row, Scenery, Text, Timer, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { secToLeftFormat1 } from '@script/utils/durations';
import { UnitPack } from '@script/view/pay/UnitPack';

/**
 * `name` serves as the window's node name, and `kind` goes both to the layout's branches and to
 * the UnitPack component.
 */
interface UnitProps {
  name: string;
  title: string;
  /**
   * Typed from UnitPack's own field, so layout and component accept the same kinds. A general gets
   * a Skeleton figure, power and slogan; a mount gets a picture and power; a beauty gets a picture
   * and the courtesy line.
   */
  kind: UnitPack['kind'];
  view: string;
  /** of his picture */
  w?: number;
  /**
   * Used with `w` for the picture alone, so both have no effect for a general. The default 600
   * stands 10 above the bottom of a scene 640 high, which leaves 30 free at the top.
   */
  h?: number;
}
/** the same page for whoever comes: general, mount or beauty */
export const unitPack = ({ name, title, kind, view, w = 346, h = 600 }: UnitProps) => (
  <Window name={name} title={title} gap={16}>
    {comp(UnitPack, { kind, quickClose: true })}
    <Scenery name="ground" view={view} h={640}>
      <Pic frame="fx:glow:gold" w={620} h={620} x={0} y={-10} opacity={150} />
      {kind === 'general' ? (
        <node name="figure" x={0} y={6} scale={0.94}>
          {comp(Skeleton)}
        </node>
      ) : (
        <Pic name="picture" w={w} h={h} x={0} bottom={10} />
      )}
      <Text name="heading" kind="title" size={58} align="left" left={30} top={22} />
      <Row left={30} top={110} frame="pill" pad={[4, 16]}>
        {kind === 'beauty' ? (
          <Text name="courtesy" kind="light" size={21} text="备下厚礼，好博佳人一笑" />
        ) : (
          <>
            <Text kind="light" size={21} text="满级战力 " />
            <Power name="power" light />
          </>
        )}
      </Row>
      {kind === 'general' && <Pic name="slogan" w={234} h={68} right={24} bottom={66} />}
      <Btn name="more" text="查看详情" size="small" look="wood" right={24} top={28} />
      <Row left={30} bottom={22} frame="pill" pad={[4, 18]}>
        <Timer name="left" kind="light" size={21} before="活动倒计时:" format={secToLeftFormat1} />
      </Row>
    </Scenery>
    <GoodsRow name="goods" size={104} named spread="center" gap={30} />
    <Row pad={[0, 10]} spread="between">
      <Column gap={4} align="start">
        <Rich name="worth" size={22} />
        <Rich name="limit" size={21} />
      </Column>
      <Column gap={4} align="center">
        <Text name="full" kind="small" size={20} />
        <Btn name="buy" text="68元抢购" look="red" w={230} />
      </Column>
    </Row>
  </Window>
);
/**
 * No size is passed, since a general is drawn by the `figure` node.
 */
export default prefab('prefab/activity/EmperorView', () =>
  unitPack({ name: 'EmperorView', title: '名将来投', kind: 'general', view: 'dusk:gold' }),
);
/** for all of them */
export const unit = {
  heading: '叶知秋',
  power: 190273,
  left: 400_000,
  goods: [{ id: 20311 }, { id: 70002, count: 10 }, { id: 10002, count: 40 }],
  worth: '价值 <size=34><color=#b3200f>3280</color></size> 元宝',
  limit: '终生限购:<color=#2f6f3a>1/1</color>',
  full: '原价:328元',
};
/**
 * Adds the two nodes that just the general's layout has, `figure` and `slogan`; there is no
 * `picture` key for the same reason.
 */
export const sample = { ...unit, figure: 'discipleEffect/act_20201', slogan: 'word:慕名而来' };
