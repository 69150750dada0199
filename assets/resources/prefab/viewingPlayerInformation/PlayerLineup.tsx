/*
 * Lays out a player's lineup over the full screen: the general in the middle, slots for treasure
 * and mount at the right, the combat strength, and a sideways list of generals. The large figure
 * and the list cells are reused from the disciple prefabs, and the example data builds on theirs.
 */
import { Button, prefab } from '@engine';
import { Column, FULL, ListView, Page, Painting, Pic, Tag, Text } from '@kit';
import { Goods } from '@script/ui/widgets';
import { Prowess } from '@script/view/disciple/DiscipleStars';
import { PlayerLineup } from '@script/view/rank/PlayerLineup';
import DiscipleInfoItem, { sample as figure } from '../disciple/DiscipleInfoItem';
import GeneralsItem, { sample as card } from '../disciple/GeneralsItem';

/**
 * The slots have a frame of their own behind the goods, so a slot without an item is still drawn.
 * The figure reaches 22 past both sides of its parent through the negative left and right.
 */
export default prefab('prefab/viewingPlayerInformation/PlayerLineup', () => (
  <node name="PlayerLineup" {...FULL} w={750} h={1334}>
    <PlayerLineup />
    <Painting name="campBg" frame="GameBg/bj_wei" />
    <Page name="page" title="阵容" help={false} frame="">
      <node grow={1}>
        <DiscipleInfoItem name="disciple" left={-22} right={-22} top={0} bottom={0} />
        <Column right={0} top={14} gap={12}>
          <Pic name="treasureBtn" frame="cell:empty" w={104} h={104}>
            <Button />
            <Goods name="treasureGrid" x={0} y={0} />
          </Pic>
          <Pic name="mountBtn" frame="cell:empty" w={104} h={104}>
            <Button />
            <Goods name="mountGrid" isShowCount={false} x={0} y={0} />
            <Text name="mountLevel" kind="number" right={8} bottom={6} />
            <Tag name="perfect" look="gold" text="完美" left={4} top={4} />
          </Pic>
        </Column>
        <Prowess>
          <Text name="fight" kind="number" size={30} color="gold" />
        </Prowess>
      </node>
      <ListView name="list" cell={GeneralsItem} axes="x" gap={10} pad={8} h={290} grow={0} />
    </Page>
  </node>
));
/**
 * figure and card belong to other prefabs, so they are copied and then changed. In the list the id
 * comes after the spread and replaces the card's figure, giving five cards that differ only in it.
 */
export const sample = {
  campBg: 'GameBg/bj_shu',
  disciple: { ...figure, audio: false },
  treasureGrid: { id: 60004 },
  mountGrid: { id: 50201 },
  mountLevel: '+12',
  generalsStar: 7,
  fight: 86500,
  list: [20201, 20101, 20202, 20103, 20107].map(id => ({ ...card, figure: id })),
};
