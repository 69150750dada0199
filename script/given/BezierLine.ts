interface Point {
  x: number;
  y: number;
}

/** an even number of pieces into which a length is divided to be measured */
const PIECES = 64,
  ROUNDS = 30;

/** A line that swings aside on its way from one point to another. Places on it are told from 0 to 1. */
export class BezierLine {
  private middle: Point;

  constructor(
    private start: Point,
    private end: Point,
  ) {
    this.middle = {
      x: (start.x + end.x) / 2 - 0.4 * (start.y - end.y),
      y: (start.y + end.y) / 2 + 0.4 * (end.x - start.x),
    };
  }

  calculateBezierPointForQuadratic(t: number): Point {
    const along = (axis: 'x' | 'y') =>
      (1 - t) ** 2 * this.start[axis] + 2 * t * (1 - t) * this.middle[axis] + t ** 2 * this.end[axis];
    return { x: along('x'), y: along('y') };
  }
  /** how fast the way grows at a place */
  s(t: number) {
    const along = (axis: 'x' | 'y') =>
      2 * (1 - t) * (this.middle[axis] - this.start[axis]) + 2 * t * (this.end[axis] - this.middle[axis]);
    return Math.hypot(along('x'), along('y'));
  }
  /** the way from the start to a place */
  getLength(t: number) {
    const piece = t / PIECES;
    let sum = this.s(0) + this.s(t);
    for (let i = 1; i < PIECES; i++) sum += this.s(i * piece) * (i % 2 ? 4 : 2);
    return (sum * piece) / 3;
  }
  /** the place to which a way of this length leads, looked for from another place on */
  invertL(t: number, length: number) {
    for (let round = 0; round < ROUNDS; round++) {
      const step = (this.getLength(t) - length) / (this.s(t) || Infinity);
      t -= step;
      if (Math.abs(step) < 1e-6) break;
    }
    return t;
  }
}
