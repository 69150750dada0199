import { Graphics, observed } from '@engine';

/** A polygon over axes that spread from the node's middle: the first one upwards, the others counter-clockwise. */
export class Radar extends observed({
  /** from the middle to the rim */
  side_max_length: 100,
  side_count: 6,
  /** how far the polygon reaches on each axis, in percent */
  side_percent: [100, 100, 100, 100, 100, 100] as readonly number[],
  stroke: true,
  fill: true,
}) {
  onLoad() {
    this.drawRadar();
  }
  changed() {
    if (this.node) this.drawRadar();
  }
  drawRadar() {
    const pen = this.node.get(Graphics) ?? this.node.use(new Graphics());
    pen.clear();
    for (let axis = 0; axis < this.side_count; axis++) {
      const angle = Math.PI / 2 + (2 * Math.PI * axis) / this.side_count,
        radius = this.side_max_length * Math.min(1, (this.side_percent[axis] || 0) / 100),
        corner = [radius * Math.cos(angle), radius * Math.sin(angle)] as const;
      if (axis) pen.line(...corner);
      else pen.move(...corner);
    }
    pen.close();
    if (this.fill) pen.fill();
    if (this.stroke) pen.stroke();
  }
}
