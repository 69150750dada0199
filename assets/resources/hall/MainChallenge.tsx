/*
 * Lays out the campaign screen: a tall pannable map with road, points and the player's figure, and
 * over it the chapter scroll with its boxes, a column of side buttons and the current target with
 * the button to march. The map is put together from six pieces whose sizes derive from LAND, and
 * everything on it hangs under one ground node whose origin is the land's upper left corner below
 * the sky. MainChallenge sits on the root, while WorldMap and ChapterBoxes each serve their own
 * part of the tree.
 */
import { Button, comp, Graphics, prefab, Skeleton } from '@engine';
import { Bar, Column, Dot, FULL, IconBtn, Panning, Pic, Rim, Row, Text } from '@kit';
import { TsLayout } from '@script/ui/widgets';
import { ChapterBoxes } from '@script/view/mainChallenge/ChapterBoxes';
import { MainChallenge } from '@script/view/mainChallenge/MainChallenge';
import { WorldMap } from '@script/view/mainChallenge/WorldMap';
import { EsteemRing } from '@script/view/rewardarmy/item/rewardArmyItem';

/** above the tabs of the hall */
const FOOT = 138,
  /** six pieces of painting, the first with a sky over it and the last with a river at its foot */
  LAND = { w: 750, h: 3000, sky: 260, river: 220, pieces: 6 },
  PIECE = LAND.h / LAND.pieces,
  HEIGHT = LAND.sky + LAND.h + LAND.river,
  /** the middles of the second, third and fourth region, from the top of the land */
  CLOUDS = [-1860, -1180, -500];

/**
 * The computed key sets either left or right to -16, so one component serves both edges and sticks
 * out by 16. Arrows start inactive and have to be switched on, as the sample does for nodeRight.
 */
const Arrow = ({ name, side }: { name: string; side: 'left' | 'right' }) => (
  <Pic name={name} frame={`round:${side}`} w={56} h={56} {...{ [side]: -16 }} y={0} reach={14} active={false}>
    {comp(Button)}
    <Dot right={-4} top={-4} />
  </Pic>
);
/**
 * Handed to TsLayout as the template of one box. It has no width of its own but grows, so the
 * boxes share the row evenly.
 */
const Box = () => (
  <node grow={1} h={112}>
    {comp(Button)}
    <Pic name="light" frame="fx:rays:gold" w={130} h={130} right={-30} top={-22} />
    <Pic name="chest" w={86} h={86} right={-8} top={0} />
    <Dot right={-4} top={4} />
    <Text name="share" kind="value" size={19} align="center" right={10} bottom={1} />
  </node>
);
/**
 * The gap of -8 pulls the scroll and the row of boxes together so that they overlap.
 */
const Boxes = () => (
  <Column name="boxes" left={0} right={0} top={10} gap={-8} align="center">
    <ChapterBoxes />
    <Pic name="scroll" w={600} h={159}>
      <Text name="lbTitle" kind="title" size={46} y={18} />
      <Row frame="pill" x={0} y={-38} gap={6} pad={[1, 16]}>
        <Text kind="light" size={21} text="征途" />
        <Text name="percent" kind="number" size={21} />
      </Row>
      <Arrow name="nodeLeft" side="left" />
      <Arrow name="nodeRight" side="right" />
    </Pic>
    <Pic frame="row:plain" w={700} h={122}>
      <Bar name="pbBox" look="gold" left={24} right={40} top={44} h={20} />
      <Row name="lyBox" left={24} right={40} top={6} gap={0}>
        <TsLayout of={Box} />
      </Row>
    </Pic>
  </Column>
);

/** Reaches a little under the next one: where a browser softens edges, a line would be seen between them. */
const Piece = (i: number) => {
  // The first and last pieces are taller because they carry the sky and the river.
  const isFirst = !i,
    isLast = i === LAND.pieces - 1;
  // A piece is 3000 / 6 = 500 high plus 1 for the overlap. Piece 0 starts at 0 and is 761 high,
  // piece 1 starts at 760, and piece 5 starts at 2760 with 721, ending at 3481, one beyond the
  // land's full 3480. Picture names count from 1, so piece 0 shows map_1.
  return (
    <Pic
      frame={`MainChallenge/mainHall/map_${i + 1}`}
      w={LAND.w}
      h={PIECE + 1 + (isFirst ? LAND.sky : isLast ? LAND.river : 0)}
      left={0}
      top={isFirst ? 0 : LAND.sky + i * PIECE}
    />
  );
};
/**
 * MASTER is a const declared further down; this works because the function reads it only when
 * called, after the module's constants are set. Calling it while the module is still loading above
 * that line would throw.
 */
const Figure = () => (
  <node name="nodeFatherRole" z={1}>
    <node name="figure" scale={0.72} x={-74} y={-4}>
      <Pic frame={MASTER} w={172} h={146} y={0} />
      <Row frame="tag:red" h={32} pad={[0, 11]} x={0} y={-88}>
        <Text name="nodeRoleName" kind="light" size={20} bold />
      </Row>
    </node>
  </node>
);
const MASTER = 'idle:主公?sex=man&beard=none&grade=1';
/**
 * The ground's origin is moved to (-375, 3480 / 2 - 260 = 1480), so its children count x from the
 * left edge and negative y downwards from the foot of the sky. The clouds begin with effect 2,
 * since i + 2 skips the first region; the second region's cloud at -1860 lies lowest of the three.
 */
const Land = () => (
  <node name="map" {...FULL}>
    <WorldMap />
    <Panning least={1} most={2} />
    <node name="content" w={LAND.w} h={HEIGHT} x={0} y={0}>
      {Array.from({ length: LAND.pieces }, (_, i) => Piece(i))}
      <node name="ground" x={-LAND.w / 2} y={HEIGHT / 2 - LAND.sky}>
        <node name="road">{comp(Graphics)}</node>
        <node name="points" />
        <Figure />
        <node name="cloudAnim">
          {CLOUDS.map((y, i) => (
            <node x={LAND.w / 2} y={y}>
              {comp(Skeleton, { data: `effect/ef_main_cloud${i + 2}` })}
            </node>
          ))}
        </node>
      </node>
    </node>
  </node>
);

const Side = () => (
  <Column right={14} bottom={FOOT + 190} gap={14} align="center">
    <EsteemRing />
    <IconBtn name="btn_swxc" text="无限招募" icon="gi:scroll-quill/gold" w={74} look="jade" />
    <IconBtn name="btn_ybwl" text="一本万利" icon="gi:gold-stack/gold" w={74} look="red" />
    <IconBtn name="btn_rank" text="天榜" icon="gi:trophy/gold" w={74} />
  </Column>
);
/**
 * The row stops 70 short of the right edge and the button is 164 wide, so the button covers 94 of
 * it. The right padding of 120 keeps the texts 26 clear of the button.
 */
const Target = () => (
  <node left={12} right={12} bottom={FOOT + 8} h={150}>
    <Row
      name="target"
      frame="row:dark"
      left={0}
      right={70}
      bottom={0}
      h={106}
      pad={[10, 120, 14, 16]}
      gap={14}
    >
      <Pic name="holder" w={78} h={78}>
        <Rim quality={2} />
      </Pic>
      <Column grow={1} gap={2}>
        <Text name="targetName" kind="light" bold size={24} />
        <Text name="strengths" kind="light" size={20} />
      </Column>
    </Row>
    <node name="btn_youli" w={164} h={150} right={0} bottom={0}>
      {comp(Button)}
      <Pic frame="medal:red" w={150} h={150} x={0} y={0} />
      <node name="campaign" x={0} y={10}>
        {comp(Skeleton)}
      </node>
      <Text kind="title" size={38} text="出征" x={0} bottom={0} />
    </node>
  </node>
);

export default prefab('hall/MainChallenge', () => (
  <node name="MainChallenge" {...FULL}>
    <MainChallenge />
    <Land />
    <Boxes />
    <Side />
    <Target />
  </node>
));

/**
 * The five entries of lyBox become five boxes, and pbBox is a fraction that agrees with the 46% in
 * percent.
 */
export const sample = {
  scroll: 'chapter-banner:1',
  lbTitle: '第一章 推开山门',
  percent: '46%',
  nodeRight: true,
  pbBox: 0.46,
  lyBox: ['2', '1', '0', '0', '0'],
  nodeRoleName: '云中鹤',
  holder: 'avatar:黑山君?sex=man&calling=bandit',
  targetName: '1-3　青螺渡·翻江帮',
  strengths: '守军 800　我军 1011',
};
