// The master of the sect, dressed for his grade.
import { comp, Component, ref, Skeleton } from '@engine';
import { ready, type Place } from '@kit';

/** height of the figure's picture, with some air */
const FIGURE = 700;
/** 1 is a man; the faces are those of the portraits that everybody begins with */
export const lookOf = (roleId: number, grade: number) =>
  `full:${roleId === 1 ? '云中鹤?sex=man&beard=none' : '花解语?sex=woman'}&age=youth&grade=${grade}`;

export class Master extends Component {
  private figure = ref(Skeleton);

  onLoad() {
    this.node.on('resize', this.fit, this);
    this.fit();
  }
  private fit() {
    this.figure.node.scale = this.node.h / FIGURE;
  }
  /** his figure, as chosen at the beginning, and his grade */
  set value([roleId, grade]: readonly [roleId: number, grade: number]) {
    this.figure.data = lookOf(roleId, grade);
    if (!this.figure.playing) this.figure.play('idle', true);
  }
}
/** he stands there and breathes, as tall as his place is high: `ref(Master)` */
export const MasterFigure = (place: Place) =>
  ready(
    <node name="(master)" {...place}>
      {comp(Master)}
      <node name="figure" x={0} y={0}>
        {comp(Skeleton)}
      </node>
    </node>,
    Master,
  );
