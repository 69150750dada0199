import { Box, camera, comp, Component, Node, ref, Sprite } from '@engine';

/** above everything else on its parent */
const FRONT = 10_000;

/** Takes a picture of one node with all inside, to be shown or shared. */
export class ScreenshotsEx extends Component {
  /** its own node, where no other is named */
  targetNodo = ref(Node, true);
  camera = camera;
  /** what it sees of the scene: all, unless a size is set */
  private area?: Box;

  /** From now on it sees a square around (size, size), twice as wide and high as that. */
  setSize(size = 0) {
    if (size) this.area = new Box(0, 0, 2 * size, 2 * size);
  }

  captureWeb() {
    const image = new Image();
    image.src = this.draw().toDataURL();
    return image;
  }

  /** leaves it as a file, which the app around the game can send on */
  captureNative() {
    const shell = globalThis.nativeShell,
      [, encoded] = this.draw().toDataURL().split(',');
    const content = Uint8Array.from(atob(encoded!), letter => letter.charCodeAt(0));
    shell?.writeFile(shell.writablePath + '/share.png', content);
  }

  /** a new node that shows it, for the caller to place */
  getCapture() {
    const picture = this.draw(),
      { width: w, height: h } = picture;
    return new Node({ w, h, z: FRONT }).with(comp(Sprite, { frame: picture.toDataURL() }));
  }

  /** the same colours with the last row first */
  filpYImage(pixels: Uint8ClampedArray, width: number, height: number) {
    const flipped = new Uint8ClampedArray(pixels.length),
      row = width * 4;
    for (let y = 0; y < height; y++)
      flipped.set(pixels.subarray(y * row, (y + 1) * row), (height - 1 - y) * row);
    return flipped;
  }

  private draw() {
    const { w, h, pixels } = this.camera.take(
        this.targetNodo ?? this.node,
        this.area ?? this.node.scene!.root.inner,
      ),
      canvas = Object.assign(document.createElement('canvas'), { width: w, height: h });
    // the camera begins with the bottom row
    canvas.getContext('2d')!.putImageData(new ImageData(this.filpYImage(pixels, w, h), w, h), 0, 0);
    return canvas;
  }
}
