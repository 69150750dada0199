/*
 * Rolls one digit of a prize and lets it land. Two labels, one below the other, ride on a clipped
 * reel: update moves it upward and passes digits from the lower label to the upper, until stopRoll
 * puts the true digit in the upper one.
 */
import { comp, Component, Label, Node, ref, tween } from '@engine';
import { Pic, Text, type Place } from '@kit';
import { random } from '../../utils/chance';

/** units a second, and from digit to digit */
const SPEED = 1200,
  STEP = 110,
  LANDING = 0.32;

/** One digit of a prize: it rolls until it is told what it is. */
export class DigitColumn extends Component {
  private reel = ref(Node);
  private isRolling = false;

  private get digits() {
    return this.reel.allBelow(Label);
  }
  beginRoll() {
    // A landing still under way would pull at the reel while update moves it.
    this.reel.stop();
    this.isRolling = true;
  }
  stopRoll(digit: string) {
    const [first] = this.digits;
    // A column that is not rolling keeps its digit, so a second stop changes nothing.
    if (!this.isRolling) return;
    this.isRolling = false;
    first!.text = digit;
    // One step down puts the final digit out of its place, from where it rises, shoots slightly
    // past and settles at 0.
    this.reel.y = -STEP;
    tween(this.reel).to(LANDING, { y: 0 }, 'backOut').start();
    tween(first!.node).set({ scale: 1.35 }).to(LANDING, { scale: 1 }).start();
  }
  update(seconds: number) {
    if (!this.isRolling) return;
    this.reel.y += SPEED * seconds;
    if (this.reel.y < STEP) return;
    // The remainder is kept for an even speed: at 115 the reel goes back to 5, not to 0.
    this.reel.y %= STEP;
    const [above, below] = this.digits;
    // The lower digit has just reached the upper place, so the upper label takes it over as the
    // reel jumps back and the eye sees no break.
    above!.text = below!.text;
    below!.text = String(random(0, 8));
  }
}

export const Digit = (props: Place) => (
  <Pic frame="tooltip" w={84} h={130} {...props}>
    {comp(DigitColumn)}
    <node left={4} right={4} top={6} bottom={6} clip>
      <node name="reel" x={0} y={0} w={84} h={STEP}>
        <Text kind="number" size={74} text="0" x={0} y={0} color="#ffe27a" />
        <Text kind="number" size={74} text="0" x={0} y={-STEP} color="#ffe27a" />
      </node>
    </node>
  </Pic>
);
