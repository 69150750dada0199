import { Button, comp, Component, Node, ref, Sprite, timers, tween } from '@engine';
import { Dot, effect, Pic, play, type Place } from '@kit';
import { G_Audio } from '../../res/G_Audio';

/** A golden egg that waits for the hammer. */
export class Egg extends Component {
  private shell = ref(Sprite);
  private anim = ref(Node);
  private dot = ref(Node);
  onTap?: () => void;
  /** what follows the blow, while that lasts */
  private then?: () => void;

  onLoad() {
    this.node.get(Button)!.onTap = () => (this.then ? this.finish() : this.onTap?.());
  }
  onDisable() {
    if (this.then) this.finish();
  }
  /** as the server tells; new ones spring up */
  get isBroken() {
    return this.shell.frame === 'egg:broken';
  }
  set isBroken(isBroken: boolean) {
    const { node } = this.shell;
    if (isBroken === this.isBroken) return;
    this.shell.frame = isBroken ? 'egg:broken' : 'egg:whole';
    if (isBroken) return;
    node.stop();
    node.scale = 0;
    tween(node).to(0.4, { scale: 1 }, 'backOut').start();
  }
  /** there is a hammer for it */
  set isReady(isReady: boolean) {
    this.dot.active = isReady && !this.isBroken;
  }
  get isStruck() {
    return !!this.then;
  }

  /** another tap hurries the hammer */
  strike(then: () => void) {
    this.then = then;
    this.shell.node.active = false;
    G_Audio.audio.playEffect('main/get/forge');
    play(this.anim, effect('egg-smash'), () => this.finish());
  }
  private finish() {
    const { then } = this;
    this.then = undefined;
    for (const blow of this.anim.children) blow.destroy();
    this.shell.node.active = true;
    this.shell.frame = 'egg:broken';
    G_Audio.audio.playEffect('main/recruit/great');
    // the tap that hurries it decides nothing
    if (then) timers.once(then);
  }
}

export const GoldenEgg = (props: Place & { name: string }) => (
  <node w={200} h={250} {...props}>
    {comp(Button)}
    {comp(Egg)}
    <Pic name="shell" frame="egg:whole" w={200} h={250} x={0} y={0} />
    <node name="anim" x={0} y={0} w={0} h={0} />
    <Dot right={34} top={20} active={false} />
  </node>
);
