import type { Box } from './area';
import type { Node } from './node';

/** what a camera has seen: red, green, blue and opacity of each pixel, the bottom row first */
export interface Shot {
  w: number;
  h: number;
  pixels: Uint8ClampedArray;
}

/** Draws one node with all inside, where it stands on the screen, and nothing else. The page gives it eyes; without
 *  one, as in tests, it sees nothing. */
class Camera {
  /** `area` is a part of the scene, such as scene.root.inner or node.boxIn() */
  take: (node: Node, area: Box) => Shot = (_, { left, bottom, right, top }) => {
    const [w, h] = [Math.round(right - left), Math.round(top - bottom)];
    return { w, h, pixels: new Uint8ClampedArray(w * h * 4) };
  };
}
export const camera = new Camera();
