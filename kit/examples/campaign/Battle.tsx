/*
 * Plays an endless show fight between two sides of five. The data fills each Fighter through
 * `value`, which must happen before the first blow because the poses read it. A timer in Battle
 * counts turns, and the turn number alone decides who strikes whom and how. The attacker runs up
 * and calls back on contact; only then do the effect, the number and the loss of health appear on
 * the target.
 */
import { comp, Component, prefab, ref, refs, Sprite, tween, type Node } from '@engine';
import { Bar, Btn, effect, FULL, IconBtn, Pic, play, portrait, Progress, Row, Text } from '@kit';
import { who, type Name } from '../cast';

interface FighterData {
  /**
   * already has its traits after a question mark, since `pose` appends more with an ampersand
   */
  who: string;
  quality: number;
  health?: number;
}
/** one figure with its bar; it steps forward to strike */
class Fighter extends Component {
  picture = ref(Sprite);
  bar = ref(Progress);
  foe = false;
  health = 1;
  private data!: FighterData;
  set value(data: FighterData) {
    this.data = data;
    this.health = data.health ?? 1;
    this.bar.value = this.health;
    this.pose('idle');
  }
  pose(kind: 'idle' | 'attack') {
    const camp = this.foe ? '&camp=azure&left=1' : '&camp=crimson';
    this.picture.frame = portrait(kind, this.data.who + camp, this.data.quality);
  }
  /**
   * Turn 0 sends ours from (-100, 90) to the foe at (235, 10), and it stops 120 short, at (115,
   * 10). It returns to the place read before the run, so one strike must end before the same
   * fighter starts another: it takes 0.8 s of the 1.1 between blows.
   */
  strike(target: Fighter, done: () => void) {
    const { node } = this,
      { x, y } = node,
      side = this.foe ? 1 : -1;
    this.pose('attack');
    tween(node)
      .to(0.2, { x: target.node.x + side * 120, y: target.node.y }, 'quadIn')
      .call(done)
      .wait(0.35)
      .call(() => this.pose('idle'))
      .to(0.25, { x, y })
      .start();
  }
  /**
   * Stops at 0.05, so nobody falls and the show can go on: 0.19 − 0.16 gives 0.05, not 0.03.
   */
  lose(part: number) {
    this.health = Math.max(0.05, this.health - part);
    this.bar.value = this.health;
    tween(this.node).to(0.05, { angle: 8 }).to(0.2, { angle: 0 }).start();
  }
}
const BLOWS = ['slash', 'fireball', 'slash', 'heal'] as const;

class Battle extends Component {
  us = refs(Fighter);
  them = refs(Fighter);
  private turn = 0;
  onLoad() {
    this.schedule(() => this.blow(), 1.1, Infinity, 0.5);
  }
  private blow() {
    // Sides alternate by turn, and steps of 2 and 3 over five fighters let each have a turn in
    // time: turn 5 sends their number 0 against our number 1.
    const i = this.turn++,
      [from, to] = i % 2 ? [this.them, this.us] : [this.us, this.them],
      attacker = from[(i * 2) % 5]!,
      target = to[(i * 3 + 1) % 5]!,
      kind = BLOWS[i % 4]!;
    // Heal comes on turns 3, 7, 11 and so on, which are odd, so it falls to the foes; the healer
    // stays in its place.
    if (kind === 'heal') return this.heal(attacker);
    // the whole side comes to the front, as z is set on the node that holds its five
    attacker.node.parent!.z = 1;
    target.node.parent!.z = 0;
    attacker.strike(target, () => {
      play(target.node, effect(kind)).scale = 0.9;
      this.number(target.node, `-${(8421 + i * 377).toLocaleString('en')}`, '#ff6a42');
      target.lose(0.16);
    });
  }
  private heal(fighter: Fighter) {
    play(fighter.node, effect('heal'));
    this.number(fighter.node, '+5,260', '#8ff0a0');
  }
  private number(node: Node, text: string, color: string) {
    const label = (
      <Text kind="title" size={50} color={color} outline="#2a0d06" text={text} x={0} y={70} />
    ) as Node;
    node.add(label);
    tween(label)
      .to(0.5, { y: 150 })
      .wait(0.25)
      .to(0.2, { opacity: 0 })
      .call(() => label.remove())
      .start();
  }
}
/** two staggered ranks on each side */
const PLACES = [
  [100, 150],
  [235, 70],
  [105, -40],
  [245, -130],
  [110, -235],
] as const;
/**
 * Both sides sit at the origin, so a fighter can run straight to a target's x and y. Ours mirror
 * the foes: (235, 70) puts one at x = 235 and the other at -235, both at y = 10.
 */
const Side = (name: string, foe: boolean) => (
  <node name={name} x={0} y={0}>
    {PLACES.map(([x, y]) => (
      <node name="fighter" w={250} h={212} x={foe ? x : -x} y={y - 60}>
        {comp(Fighter, { foe })}
        <Pic name="picture" {...FULL} />
        <Bar name="bar" look={foe ? 'red' : 'jade'} w={112} h={16} x={foe ? 34 : -34} top={44} />
      </node>
    ))}
  </node>
);

export default prefab('campaign/battle', () => (
  <node name="battle" w={750} h={1334}>
    <Battle />
    <Pic name="ground" {...FULL} />
    {Side('them', true)}
    {Side('us', false)}
    <Row name="leaders" left={14} right={14} top={16} spread="between">
      {[0, 1].map(i => (
        <Row frame="row:dark" w={290} pad={[8, 14, 12, 14]} gap={10}>
          <Pic name={i ? 'foeFace' : 'ourFace'} w={74} h={74} />
          <Text name={i ? 'foe' : 'our'} kind="light" bold size={24} grow={1} />
        </Row>
      ))}
    </Row>
    <Pic frame="medal:red" w={96} h={96} x={0} top={14}>
      <Text name="round" kind="title" size={38} />
    </Pic>
    <Row left={20} right={20} bottom={26} spread="between">
      <Row gap={18}>
        <IconBtn icon="gi:fast-forward-button/gold" text="二倍" />
        <IconBtn icon="gi:flying-flag/red" look="jade" text="阵法" />
      </Row>
      <Btn name="skip" text="跳过" look="wood" w={170} />
    </Row>
  </node>
));

const OURS: Name[] = ['沈听澜', '陆沉舟', '楚云深', '谢流萤', '叶知秋'],
  THEIRS: Name[] = ['黑山君', '鬼见愁', '铁浮屠', '毒娘子', '赤眉'];
/**
 * Quality falls by pairs: 5, 5, 4, 4, 3. `health` is matched to the names by index; a missing one
 * counts as full.
 */
const side = (names: Name[], health: number[]) =>
  names.map((name, i) => ({ who: who(name), quality: 5 - (i >> 1), health: health[i] }));
// shot effect-slash +130 ms
export const sample = {
  ground: 'wall:plain:azure:whole',
  us: side(OURS, [0.9, 0.8, 0.65, 1, 0.7]),
  them: side(THEIRS, [0.85, 0.5, 0.7, 0.9, 0.35]),
  ourFace: portrait('avatar', who('云中鹤'), 4),
  our: '青云宗',
  foeFace: portrait('avatar', who('黑山君'), 3),
  foe: '归雁关',
  round: '三',
};
