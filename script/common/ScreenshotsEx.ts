import { camera, comp, Component, Node, ref, Sprite } from '@engine';

/** above everything else on its parent */
const FRONT = 10_000;

/** Takes a picture of one node with all inside, to be shown or shared. */
export class ScreenshotsEx extends Component {
  targetNodo = ref(Node);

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

  private draw() {
    const { w, h, pixels } = camera.take(this.targetNodo, this.node.scene!.root.inner),
      canvas = Object.assign(document.createElement('canvas'), { width: w, height: h }),
      context = canvas.getContext('2d')!,
      rowLength = w * 4;
    // the camera begins with the bottom row
    for (let row = 0; row < h; row++) {
      const colours = new Uint8ClampedArray(pixels.subarray(row * rowLength, (row + 1) * rowLength));
      context.putImageData(new ImageData(colours, w, 1), 0, h - 1 - row);
    }
    return canvas;
  }
}
