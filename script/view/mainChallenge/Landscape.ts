import { Component, Node, ref, Sprite } from '@engine';

/** the pictures of a layer with the road's distance from their upper edge, and how fast each moves beside the road: far, middle, near */
const PICTURE = { w: 1440, h: 480, road: 418 },
  /** the zoom for which people are drawn */
  USUAL = 1.7,
  LAYERS = ['far', 'middle', 'near'],
  SPEEDS = [0.12, 0.45, 1];

/** The land passes by in three layers. They fill its node's height, and repeat without a seam. */
export class Landscape extends Component {
  /** whatever stands on it */
  private road = ref(Node);
  /** how far the column has come, in the node's own measure */
  private passed = 0;

  onLoad() {
    this.node.on('resize', this.fit, this);
    this.fit();
  }
  private fit() {
    this.road.scale = this.near;
    this.road.y = (0.5 - PICTURE.road / PICTURE.h) * this.node.h;
    this.way = this.passed;
  }
  /** a picture of the bundle GameBg */
  set scene(name: string) {
    this.strips.forEach(({ children }, layer) => {
      for (const half of children) half.get(Sprite)!.frame = `GameBg/${name}_${LAYERS[layer]}`;
    });
  }
  private get strips(): Node[] {
    return this.node.find('layers')!.children;
  }
  /** how much larger than painted everything is */
  get zoom() {
    return this.node.h / PICTURE.h;
  }

  /** and how much larger than usual those who stand on the road */
  get near() {
    return this.zoom / USUAL;
  }

  get way() {
    return this.passed;
  }
  set way(way) {
    this.passed = way;
    const { zoom, node } = this,
      width = PICTURE.w * zoom;
    this.strips.forEach((strip, layer) => {
      strip.scale = zoom;
      strip.x = -node.w / 2 - ((way * SPEEDS[layer]!) % width);
    });
  }
}
