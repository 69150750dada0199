// A card of a result. It lies on its face until it is turned.
import { Button, Label, Node, ref, Sprite, tween } from '@engine';
import { effect, Figure, FigureCard, FULL, Pic, play, sealed, split, Tag, Text, type Place } from '@kit';
import type { Prize } from '../../data/employeeLottery/EmployeeLotteryModel';
import { ItemType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { leadTo } from '../../screens/ways';
import { Goods, GridItem } from '../../ui/widgets';
import { figureOf } from './figure';

/** height by width */
export const CARD_SHAPE = 1.3;
/** what goes on glowing around a card, by quality */
const BORDERS: Record<number, string> = { 4: 'border-violet', 5: 'border-orange', 6: 'border-red' },
  /** of the light behind one that is about to turn */
  LIGHTS = ['white', 'white', 'jade', 'blue', 'violet', 'orange', 'red'],
  /** seconds of half a turn */
  HALF = 0.12;

/**
 * A prize must come in through data first, since the announcement, the turn and a tap on the
 * person all read it. The announcement is optional; the turn stops whatever it left running.
 */
export class AwardItem extends ResKeeper {
  private light = ref(Sprite);
  private card = ref(Node);
  private back = ref(Node);
  private person = ref(FigureCard);
  private good = ref(Node);
  private gride = ref(GridItem);
  private fresh = ref(Node);
  private pieces = ref(Label);
  private anim = ref(Node);
  private prize!: Prize;

  onLoad() {
    // it tells more about whom it shows
    this.person.node.get(Button)!.onTap = () => leadTo(UIID.UINotHave, { generalsId: this.prize.base.id });
  }
  set data(prize: Prize) {
    const { base, pieces } = prize,
      isPerson = base.type === ItemType.Disciple;
    this.prize = prize;
    this.person.node.active = isPerson;
    this.good.active = !isPerson;
    if (isPerson) this.person.value = figureOf(base.id);
    else this.gride.data = prize;
    this.pieces.text = pieces ? `信物×${pieces}` : '';
    this.lie();
  }
  /**
   * CardTable gives the same card new prizes, so the traces of an earlier turn are cleared here.
   */
  private lie() {
    this.back.active = true;
    this.fresh.active = false;
    // Stopped before the reset, because a tween still running would write its own scale and angle
    // over these values.
    this.card.stop();
    Object.assign(this.card, { scale: 1, angle: 0 });
    this.light.node.opacity = 0;
    for (const old of this.anim.children) old.destroy();
  }

  /** It glows and trembles: somebody great is about to come. */
  announce(seconds: number) {
    // CardTable's cards are announced for 0.7 seconds, which makes round(8.75) = 9 steps of 0.08,
    // or 0.72 seconds of trembling.
    const { card, light, node } = this,
      steps = Math.round(seconds / 0.08);
    // The card outgrows its place while it trembles, so it is raised above its neighbours; the end
    // of onPlayEffect puts it back to 0.
    node.z = 1;
    light.frame = `fx:glow:${LIGHTS[this.prize.base.quality_type]}`;
    tween(light.node).to(seconds, { opacity: 255 }, 'quadIn').start();
    // Odd steps tilt one way and even ones the other, each half a degree further: 0.5, -1, 1.5 and
    // so on. The ninth ends at 4.5 degrees and a scale of 1.108.
    const way = tween(card);
    for (let step = 1; step <= steps; step++)
      way.to(0.08, { angle: step % 2 ? step / 2 : -step / 2, scale: 1 + step * 0.012 });
    way.start();
  }
  /** turns it over, in the light of its quality, in so many seconds */
  onPlayEffect(late = 0) {
    const { card, light, node } = this;
    light.node.stop();
    card.stop();
    // The trembling may be cut off at a tilt, and the tween below changes only the scale, so the
    // angle is set upright by hand.
    card.angle = 0;
    // At sx 0 the card has no width, which hides the change from back to face made by show. After
    // the wait the turn takes 0.12 + 0.12 + 0.1 = 0.34 seconds, and only then does the card sink
    // to its usual depth.
    tween(card)
      .wait(late)
      .to(HALF, { sx: 0, sy: 1.12 }, 'quadIn')
      .call(() => this.show())
      .to(HALF, { sx: 1.06, sy: 1.06 }, 'backOut')
      .to(0.1, { scale: 1 })
      .call(() => (node.z = 0))
      .start();
  }
  /**
   * A quality without an entry in BORDERS gets its burst but no lasting border. The border effect
   * is made square and stretched upright by h / w, which is 1.3 for a card from AwardCard.
   */
  private show() {
    const { w, h } = this.node,
      { base, isNew } = this.prize,
      quality = base.quality_type,
      border = BORDERS[quality];
    this.back.active = false;
    this.fresh.active = !!isNew;
    tween(this.light.node).to(0.3, { opacity: 0 }).start();
    play(this.anim, effect(`turned-${quality}`, { w, h }));
    if (border) play(this.anim, effect(border, { w, h: w })).sy = h / w;
  }
}

/** `ref(AwardItem)` */
export function AwardCard(props: Place & { w: number }): Node {
  const [place] = split(props),
    { w } = props,
    cell = w * 0.7;
  // The light is a sibling of the card node, so it neither tilts nor narrows with it. The back has
  // z 1 and covers person, good and pieces until show switches it off.
  return sealed(
    <node name="award" h={w * CARD_SHAPE} {...place}>
      <AwardItem />
      <Pic name="light" w={w * 2.4} h={w * 2.4} x={0} y={0} opacity={0} />
      <node name="card" {...FULL}>
        <Figure name="person" w={w} x={0} y={0} />
        <Pic name="good" frame="fx:cardface" {...FULL}>
          <Goods name="gride" size={cell} named x={0} y={-w * 0.055} />
        </Pic>
        <node name="anim" x={0} y={0} />
        <Tag name="fresh" hang text="新" left={-5} top={10} />
        <Text name="pieces" kind="number" font="body" size={Math.max(18, w * 0.09)} x={0} bottom={w * 0.04} />
        <Pic name="back" frame="fx:cardback" {...FULL} z={1} />
      </node>
    </node>,
  );
}
