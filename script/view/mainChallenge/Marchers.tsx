// The column on the road: the player's disciples, the strongest ahead, and some soldiers behind them.
import { bind, comp, Component, type Node, Sprite, tween } from '@engine';
import { Pic, type Place } from '@kit';
import { AppConst } from '../../names/AppConst';
import { pictureAt } from '../../res/pictures';

export type Pose = 'idle' | 'run' | 'attack';
/** from the head of the column backwards: place and size of each figure */
const PLACES = [
    [0, 0, 1],
    [-92, 24, 0.84],
    [-112, -30, 0.84],
    [-186, 18, 0.76],
    [-202, -32, 0.76],
  ] as const,
  FIGURE = { w: 212, h: 180, foot: 78 };
/** seconds of a pace, and how high it carries */
const PACE = 0.11,
  HOP = 10;

export class Marchers extends Component {
  private disciples: number[] = [];
  private current: Pose = 'idle';

  set team(disciples: number[]) {
    this.disciples = disciples;
    this.pose = this.current;
  }
  get pose() {
    return this.current;
  }
  set pose(pose) {
    this.current = pose;
    this.node.children.forEach((figure, place) => {
      const body = figure.children[0]!,
        disciple = this.disciples[place];
      body.get(Sprite)!.frame = disciple
        ? pictureAt(`${AppConst.empFigure}${pose}/${disciple}`)
        : `${pose}:soldier-${place}?sex=man&calling=soldier&camp=crimson`;
      body.stop();
      body.y = FIGURE.foot;
      body.sy = 1;
      if (pose === 'run') run(body, place);
      if (pose === 'idle') breathe(body, place);
    });
  }
}
/** a spring in the step, each at his own moment */
const run = (body: Node, place: number) =>
  void tween(body)
    .wait(0.03 * place)
    .to(PACE, { y: FIGURE.foot + HOP })
    .to(PACE, { y: FIGURE.foot }, 'quadIn')
    .forever();
const breathe = (body: Node, place: number) =>
  void tween(body)
    .to(0.8 + 0.05 * place, { sy: 1.02 }, 'sineInOut')
    .to(0.8 + 0.05 * place, { sy: 1 }, 'sineInOut')
    .forever();

/** `ref(Marchers)`; its place is where the first one stands */
export const Column = (place: Place) =>
  bind(
    (
      <node name="marchers" w={0} h={0} {...place}>
        {comp(Marchers)}
        {PLACES.map(([x, y, scale]) => (
          <node x={x} y={y} z={-y} scale={scale}>
            <Pic w={FIGURE.w} h={FIGURE.h} y={FIGURE.foot} />
          </node>
        ))}
      </node>
    ) as Node,
  );
