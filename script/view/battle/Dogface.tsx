// The soldiers behind a general: they run, stand and strike, and become fewer as he loses troops.
import { bind, Component, type Node, Sprite, tween } from '@engine';
import { Pic, split, type Place } from '@kit';

type Pose = 'idle' | 'run' | 'attack';
/** by arms, from 1: riders, shields, bows, spears */
const CALLINGS = ['soldier', 'cavalry', 'bandit', 'archer', 'soldier'],
  WEAPONS = ['', '', '&weapon=sword', '', ''],
  /** by the camp of the enemy's general; the player's own men wear crimson */
  CAMPS = ['iron', 'azure', 'jade', 'violet', 'iron'],
  FACES = 3;
/** three ranks, seen from the side: the first to fall stand at the back */
const PLACES = [
  [62, 18],
  [54, -30],
  [0, 32],
  [-8, -16],
  [-62, 20],
  [-70, -30],
] as const;

export class Dogface extends Component {
  isEnemy = false;
  private look = '';

  /** the men of a general with these arms, of this camp */
  set value({ arms, type }: { arms: number; type: number }) {
    const camp = this.isEnemy ? CAMPS[type]! : 'crimson';
    this.look = `?sex=man&calling=${CALLINGS[arms]}${WEAPONS[arms]}&camp=${camp}${this.isEnemy ? '&left=1' : ''}`;
    for (const soldier of this.node.children) soldier.opacity = 255;
    this.pose('run');
  }
  pose(pose: Pose) {
    this.node.children.forEach((soldier, place) => {
      soldier.get(Sprite)!.frame = `${pose}:soldier-${place % FACES}${this.look}`;
    });
  }
  /** so many stand as the share of the troops that is left */
  thin(share: number) {
    const { children } = this.node;
    children.forEach((soldier, place) => {
      const stands = place < Math.ceil(share * children.length);
      if (!stands && soldier.opacity === 255) tween(soldier).to(0.25, { opacity: 0 }).start();
    });
  }
  /** they leap for joy, one a little later than the other */
  cheer() {
    this.node.children.forEach((soldier, place) => {
      tween(soldier)
        .wait(0.06 * (place % 3))
        .jump(0.84, { x: 0, y: 0 }, 26, 3)
        .start();
    });
  }
  /** all rush forward, strike and come back */
  charge(seconds: number) {
    const way = this.isEnemy ? -1 : 1;
    this.pose('run');
    this.node.children.forEach((soldier, place) => {
      const [x, y] = PLACES[place]!,
        late = 0.05 * (place % 3) * seconds;
      tween(soldier)
        .wait(late)
        .to(0.25 * seconds, { x: way * (x + 105), y: y + way * 62 }, 'quadIn')
        .wait(0.25 * seconds)
        .to(0.35 * seconds, { x: way * x, y })
        .start();
    });
    tween(this.node)
      .wait(0.25 * seconds)
      .call(() => this.pose('attack'))
      .wait(0.35 * seconds)
      .call(() => this.pose('idle'))
      .start();
  }
}

export function Soldiers(props: Place & { enemy?: boolean; size?: number }): Node {
  const [place, { enemy = false, size = 1 }] = split(props);
  return bind(
    (
      <node name="dogface" w={0} h={0} {...place}>
        <Dogface isEnemy={enemy} />
        {PLACES.map(([x, y]) => (
          <Pic w={150 * size} h={127 * size} x={enemy ? -x : x} y={y} z={-y} />
        ))}
      </node>
    ) as Node,
  );
}
