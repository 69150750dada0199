/*
 * Shows troops that hop on the spot while the land slides past behind them. The component moves
 * the three strips on every frame and starts an endless hop for each soldier once. The names in
 * LAYERS tie it together: they name the strips that `update` looks up, choose their speeds, and
 * give the order in which they are drawn, the far one first.
 */
import { Component, prefab, ref, refs, Sprite, tween, type Node } from '@engine';
import { Avatar, Btn, Card, FULL, Page, Pic, portrait, Row, Section, Space, Text, Timer } from '@kit';
import { MARCH } from '@art/places/march-sizes';
import { who, type Name } from '../cast';

const SCALE = 1.72,
  LAYERS = ['far', 'middle', 'near'] as const;

/** the land runs past the column: three layers, each drawn twice side by side */
class March extends Component {
  land = ref(Sprite);
  soldiers = refs(Sprite);
  speed = 120;
  update(dt: number) {
    for (const layer of LAYERS) {
      const strip = this.node.find(layer)!;
      // In JavaScript % keeps the sign, so with positive speeds x runs from 0 down to minus one
      // picture width and starts again. The jump isn't seen, because the first copy lands just
      // where the second was.
      strip.x = (strip.x - this.speed * MARCH.speeds[layer] * dt) % (MARCH.w * SCALE);
    }
  }
  start() {
    this.soldiers.forEach(({ node }, i) => this.march(node, i));
  }
  /** a spring in the step, each soldier at its own moment */
  private march(node: Node, i: number) {
    // the height to come back to, read once before the first hop, so that the soldier doesn't
    // drift from its rank
    const { y } = node;
    tween(node)
      .wait(i * 0.07)
      .to(0.16, { y: y + 9 })
      .to(0.16, { y }, 'quadIn')
      .forever();
  }
}
/**
 * The copies begin at x = -360 and lie one width apart. One unit of extra width makes them
 * overlap, so that no gap opens between them.
 */
const Strip = (layer: (typeof LAYERS)[number]) => (
  <node name={layer} x={0} y={0}>
    {[0, 1].map(i => (
      <Pic
        frame={`march:plain:${layer}`}
        w={MARCH.w * SCALE + 1}
        h={MARCH.h * SCALE}
        x={i * MARCH.w * SCALE + (MARCH.w * SCALE) / 2 - 360}
        y={0}
      />
    ))}
  </node>
);
/** three ranks, the commander before them */
const PLACES = [
  [-250, -232],
  [-150, -242],
  [-50, -232],
  [-270, -278],
  [-170, -288],
  [-70, -278],
  [85, -258],
  [245, -266],
] as const;

/**
 * The last two places, with i > 5, get larger pictures, 236 × 200 against 176 × 149. The soldiers
 * in `sample` have to keep that order: six from the ranks, then the two with names.
 */
export default prefab('campaign/march', () => (
  <Page name="march" title="行军" coins={['stone']}>
    <Pic name="land" frame="shade" h={MARCH.h * SCALE} clip>
      <March />
      {LAYERS.map(Strip)}
      <node name="soldiers" {...FULL}>
        {PLACES.map(([x, y], i) => (
          <Pic w={i > 5 ? 236 : 176} h={i > 5 ? 200 : 149} x={x} y={y + (i > 5 ? 44 : 24)} />
        ))}
      </node>
      <Pic frame="rim" {...FULL} />
      <Row frame="row:dark" x={0} top={18} pad={[8, 26, 12, 26]} gap={12}>
        <Text name="target" kind="light" size={24} />
        <Timer name="left" kind="number" size={24} color="#ffe08a" />
      </Row>
    </Pic>
    <Card gap={10}>
      <Section text="出阵诸将">
        <Text name="power" kind="value" />
      </Section>
      <Row name="team" spread="between" gap={6}>
        {[0, 1, 2, 3, 4].map(() => (
          <Avatar size={104} />
        ))}
      </Row>
    </Card>
    <Space />
    <Row spread="around">
      <Btn name="back" text="班师" look="wood" />
      <Btn name="haste" text="急行军" look="gold" icon="gi:fast-forward-button" />
      <Btn name="fight" text="即刻交战" look="red" />
    </Row>
  </Page>
));

const soldier = (i: number) => portrait('run', `soldier-${i}?sex=man&calling=soldier&camp=crimson`, 1);
const team: Name[] = ['沈听澜', '陆沉舟', '楚云深', '谢流萤', '叶知秋'];
/**
 * Ring and level fall along the team, with rings 5, 5, 4, 4, 3 and levels from 60 down to 44, one
 * entry for each of the five avatars.
 */
export const sample = {
  target: '前往　归雁关',
  left: 754,
  soldiers: [
    ...[0, 1, 2, 3, 4, 5].map(soldier),
    portrait('run', who('楚云深') + '&camp=crimson', 3),
    portrait('run', who('沈听澜') + '&camp=crimson', 5),
  ],
  power: 1284000,
  team: team.map((name, i) => ({ who: who(name), ring: 5 - (i >> 1), level: 60 - i * 4 })),
};
