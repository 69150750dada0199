/*
 * Reveals ten drawn disciples as cards that turn over one after another. The value of each card is
 * set while it lies face down; at the start, delayed calls turn them in order, and rare ones get a
 * glowing border. The ok button removes the screen.
 */
import { Button, comp, Component, prefab, ref, refs, tween, type Node } from '@engine';
import { Btn, effect, Figure, FigureCard, FULL, Pic, play, Row, Text, type FigureData } from '@kit';
import { who, type Name } from '../cast';

/** a card that lies on its face until it is turned */
class Turning extends Component {
  card = ref(FigureCard);
  back = ref(Button);
  /**
   * Kept from the value because show needs it later to decide on the border.
   */
  private quality = 0;
  /**
   * Set this before turn is called: it hides the front but does not bring the back up again.
   */
  set value(data: FigureData) {
    this.quality = data.quality ?? 0;
    this.card.value = data;
    this.card.node.active = false;
  }
  turn() {
    const { back, card } = this;
    // The turn is faked in two halves: the back narrows to nothing, and show swaps the sides while
    // nothing is visible.
    tween(back.node)
      .to(0.16, { sx: 0 }, 'quadIn')
      .call(() => this.show(card.node))
      .start();
  }
  private show(card: Node) {
    this.back.node.active = false;
    card.active = true;
    // Starts at zero width so the front opens from the point where the back closed. Both halves
    // together take 0.38 seconds.
    card.sx = 0;
    tween(card).to(0.22, { sx: 1 }, 'backOut').start();
    // Quality 4 gets the orange border, anything above it the red one, and lower cards end here.
    if (this.quality < 4) return;
    const light = play(
      this.node,
      effect(this.quality > 4 ? 'border-red' : 'border-orange', { w: 168, h: 218 }),
    );
    light.z = 1;
    light.sy = 218 / 168;
  }
}
class Reveal extends Component {
  cards = refs(Turning);
  ok = ref(Button);
  onLoad() {
    this.ok.onTap = () => this.node.remove();
  }
  start() {
    // Each card starts 0.16 after the one before, just as that one's back has closed. The first
    // turns at 0.2 and the tenth at 1.64.
    this.cards.forEach((card, i) => this.once(() => card.turn(), 0.2 + i * 0.16));
  }
}
const Card = () => (
  <node w={168} h={218}>
    {comp(Turning)}
    <Pic name="back" frame="fx:cardback" {...FULL}>
      {comp(Button)}
    </Pic>
    <Figure name="card" w={168} x={0} y={0} />
  </node>
);
/**
 * Four cards of 168 with three gaps of 12 need 708 of the 710 available, so ten wrap into rows of
 * four, four and two.
 */
export default prefab('recruit/reveal', () => (
  <node name="reveal" w={750} h={1334}>
    <Reveal />
    <Pic frame="shade" opacity={204} {...FULL} />
    <Pic frame="fx:rays:gold" w={1100} h={1100} x={0} y={130} opacity={89} />
    <Pic frame="plaque" w={420} h={96} x={0} top={120}>
      <Text kind="title" text="群贤毕至" />
    </Pic>
    <Row name="cards" wrap spread="center" gap={12} x={0} y={40} w={710}>
      {Array.from({ length: 10 }, Card)}
    </Row>
    <Row left={40} right={40} bottom={90} spread="around">
      <Btn name="ok" text="收入门下" look="jade" size="big" w={270} />
      <Btn name="again" text="再招十次" look="red" size="big" w={270} icon="currency:token" />
    </Row>
  </node>
));

/**
 * Ten entries for the ten cards built above; change both counts together. The tuple type keeps the
 * name and the quality apart, and the sample uses the quality as the number of stars too.
 */
const DRAWN: [Name, number][] = [
  ['苏小棠', 1],
  ['秦远山', 2],
  ['白芷', 3],
  ['顾长风', 5],
  ['江暮白', 2],
  ['楚云深', 3],
  ['宋晚照', 4],
  ['裴无咎', 1],
  ['陆沉舟', 3],
  ['叶知秋', 2],
];
// shot cards +2400 ms
export const sample = {
  cards: DRAWN.map(([name, quality]) => ({ who: who(name), quality, stars: quality })),
};
