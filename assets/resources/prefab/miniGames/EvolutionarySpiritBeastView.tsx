/*
 * Lays out the sea of a mini-game in which, as its hint says, a big fish is led by the finger to
 * swallow ten small ones. Four walls close in the water; inside are the shoal and node_roc, both
 * made by Swimmer. The hint and the time bar follow the water in the tree, so they are drawn over
 * it.
 */
import { bind, Body, comp, type Component, type Node, prefab, Skeleton } from '@engine';
import { Bar, Column, Each, FULL, Pic, type Place, RoundBtn, Row, Text } from '@kit';
import { EvolutionarySpiritBeastView } from '@script/view/miniGames/EvolutionarySpiritBeastView';
import { Roc } from '@script/view/miniGames/Roc';
import { Tiddler } from '@script/view/miniGames/Tiddler';

/**
 * `of` is the class to attach, which lets Tiddler and Roc share one build. The Body is on the
 * outer node and the Skeleton on the inner `fish`, so the drawing can be turned or shifted without
 * moving the Body.
 */
const Swimmer = ({ name, of }: { name: string; of: new () => Component }) => (
  <node name={name} x={0} y={0} w={220} h={110}>
    {comp(of)}
    {comp(Body)}
    <node name="fish" x={0} y={0}>
      {comp(Skeleton)}
    </node>
  </node>
);
const Wall = (props: Place) => <node {...props}>{comp(Body)}</node>;

/**
 * The side walls are 40 wide and set at -40, just outside the screen. The top wall takes 100 to
 * 140 below the upper edge, which clears the bar row ending at 20 + 68 = 88. The shoal calls
 * Swimmer as a plain function, because `of` has to return a fresh bound node.
 */
export default prefab('prefab/miniGames/EvolutionarySpiritBeastView', () => (
  <node name="EvolutionarySpiritBeastView" {...FULL} w={750} h={1334}>
    <EvolutionarySpiritBeastView />
    <Pic frame="sea" {...FULL} />
    <node name="node_click" {...FULL}>
      <Wall name="left" w={40} left={-40} top={0} bottom={0} />
      <Wall name="right" w={40} right={-40} top={0} bottom={0} />
      <Wall name="top" h={40} left={0} right={0} top={100} />
      <Wall name="bottom" h={40} left={0} right={0} bottom={20} />
      <node name="shoal" {...FULL}>
        {comp(Each, { of: () => bind(Swimmer({ name: 'node_kun', of: Tiddler }) as Node) })}
      </node>
      <Swimmer name="node_roc" of={Roc} />
    </node>
    <Column name="node_hint" frame="tooltip" x={0} y={210} pad={[22, 34, 26, 34]} align="center">
      <Text kind="light" size={27} text="引大鲲吞下十尾小鱼" />
      <Text kind="light" size={22} text="手指到处，便是它的去处" />
    </Column>
    <Row left={16} right={24} top={20} gap={16}>
      <RoundBtn sign="back" w={68} />
      <Pic frame="gi:hourglass/gold" w={44} h={44} />
      <Bar name="por_time" look="gold" grow={1} h={32} />
    </Row>
  </node>
));
export const sample = { por_time: 0.8 };
