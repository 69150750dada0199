import { Component } from './component';
import { LOOK } from './node';

/** one step of a drawing, in the node's own space */
export type Stroke =
  | ['move' | 'line', x: number, y: number]
  | ['close']
  | ['stroke', colour: string, width: number]
  | ['fill', colour: string];

/** Free lines and surfaces. The styles come from the prefab and hold for what is drawn after they are set. */
export class Graphics extends Component {
  lineColor = '#000000';
  lineWidth = 1;
  fillColor = '#ffffff';
  strokes: Stroke[] = [];

  clear() {
    this.strokes = [];
    this.node.touch(LOOK);
  }
  move(x: number, y: number) {
    this.draw(['move', x, y]);
  }
  line(x: number, y: number) {
    this.draw(['line', x, y]);
  }
  /** back to where the line began */
  close() {
    this.draw(['close']);
  }
  stroke() {
    this.draw(['stroke', this.lineColor, this.lineWidth]);
  }
  fill() {
    this.draw(['fill', this.fillColor]);
  }
  private draw(stroke: Stroke) {
    this.strokes.push(stroke);
    this.node.touch(LOOK);
  }
}
