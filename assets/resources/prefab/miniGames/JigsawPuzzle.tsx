/*
 * Lays out a picture puzzle: a time bar, a board of six pieces in three columns and two rows, and
 * buttons to view the original and to start. The original lies in node_hint over the board, with
 * the same size and offset as the pieces, so that it covers them exactly when shown.
 */
import { Button, comp, prefab } from '@engine';
import { Bar, Btn, Column, FULL, Page, Pic, Row, Space, Text } from '@kit';
import { JigsawPuzzle } from '@script/view/miniGames/JigsawPuzzle';

const COLUMNS = 3,
  SIZE = 212;

/**
 * Places count from 0, names from 1. Place 4 is slot5: its column is 4 % 3 - 1 = 0, so x is 0, and
 * as 4 is not below 3 it falls in the lower row at y -106. The picture is a node of its own, 4
 * smaller than the slot, which leaves a thin seam between pieces.
 */
const Slot = ({ place }: { place: number }) => (
  <node
    name={`slot${place + 1}`}
    w={SIZE}
    h={SIZE}
    x={((place % COLUMNS) - 1) * SIZE}
    y={(place < COLUMNS ? 0.5 : -0.5) * SIZE}
  >
    <Pic name={`${place + 1}`} w={SIZE - 4} h={SIZE - 4} x={0} y={0} />
  </node>
);
/**
 * Two rows are assumed both by the 2s here and by the y rule in Slot, so another row needs both
 * changed. The card adds a margin to the board and comes to 680 by 474.
 */
export default prefab('prefab/miniGames/JigsawPuzzle', () => (
  <Page name="JigsawPuzzle" title="秘境地图" frame="room:library" help={false} purse={<Space />}>
    <JigsawPuzzle />
    <Space />
    <node h={80}>
      <Row name="lk_canld" {...FULL} frame="row:dark" pad={[14, 26, 18, 22]} gap={12}>
        <Pic frame="gi:candle-flame/gold" w={46} h={46} />
        <Bar name="por_time" look="gold" grow={1} h={30} />
      </Row>
    </node>
    <Pic frame="card" w={COLUMNS * SIZE + 44} h={2 * SIZE + 50} self="center">
      <Pic frame="inset" left={14} right={14} top={14} bottom={18} />
      <node name="node_picture" w={COLUMNS * SIZE} h={2 * SIZE} x={0} y={2}>
        {Array.from({ length: 2 * COLUMNS }, (_, place) => (
          <Slot place={place} />
        ))}
      </node>
      <node name="node_hint" {...FULL} z={5}>
        {comp(Button)}
        <Pic name="img_picture" w={COLUMNS * SIZE} h={2 * SIZE} x={0} y={2} />
        <Pic frame="pill" w={250} h={44} x={0} bottom={34}>
          <Text kind="light" size={21} text="点击收起原图" />
        </Pic>
      </node>
    </Pic>
    <Column frame="row:dark" pad={[12, 20, 16, 20]} align="center">
      <Text kind="light" size={23} text="拖动残片，与另一片互换，令古图复原" />
    </Column>
    <Space />
    <Row spread="center" gap={30} h={90}>
      <Btn name="btn_examine" text="查看原图" look="jade" />
      <Btn name="node_restore" text="开始复原" look="red" />
    </Row>
    <Space />
  </Page>
));
/**
 * Entry by entry this fills the slots: the first, { 1: 'puzzle:1:3' }, puts piece 3 into slot 1.
 * In this order pieces 2 and 5 are already at home and the other four are not.
 */
export const sample = {
  por_time: 0.7,
  node_hint: false,
  node_picture: [3, 2, 6, 1, 5, 4].map((piece, place) => ({ [place + 1]: `puzzle:1:${piece}` })),
};
