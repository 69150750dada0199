// Pictures and words that move along a timeline: what a skeleton or a frame animation shows.
import { ease, type Ease } from './ease';
import { Node } from './node';
import { Label, Sprite } from './parts';
import { comp, type PropsOf } from './prefab';

export interface Pose {
  x?: number;
  y?: number;
  sx?: number;
  sy?: number;
  scale?: number;
  angle?: number;
  /** 0 to 1 */
  alpha?: number;
}
/** [second, pose, how it is reached]; what a pose leaves out stays as it was */
export type Key = readonly [second: number, pose: Pose, how?: Ease];
export interface Layer {
  /** a picture's name, or words; with neither the node itself moves */
  art?: string;
  label?: PropsOf<Label>;
  w: number;
  h: number;
  ay?: number;
  keys: readonly Key[];
}
export interface Timeline {
  /** seconds */
  duration: number;
  layers: Layer[];
}

const REST = { x: 0, y: 0, sx: 1, sy: 1, angle: 0, opacity: 255 };
type Place = Partial<typeof REST>;

function placeOf({ scale, alpha, ...pose }: Pose): Place {
  return {
    ...(scale === undefined ? {} : { sx: scale, sy: scale }),
    ...(alpha === undefined ? {} : { opacity: alpha * 255 }),
    ...pose,
  };
}

/** One layer at work. A picture is unseen before its first key. */
export class Track {
  readonly #keys: { second: number; place: Place; how: Ease }[] = [];
  readonly #target: Node;
  readonly #own: boolean;

  constructor(layer: Layer, stage: Node) {
    this.#own = !layer.art && !layer.label;
    this.#target = this.#own ? stage.parent! : paint(layer);
    if (!this.#own) stage.add(this.#target);
    let place: Place = this.#own ? {} : REST;
    for (const [second, pose, how = 'quadOut'] of layer.keys) {
      place = { ...place, ...placeOf(pose) };
      this.#keys.push({ second, place, how });
    }
  }
  show(second: number) {
    const from = this.#keys.findLast(key => key.second <= second),
      to = this.#keys.find(key => key.second > second);
    if (!from) {
      if (!this.#own) this.#target.opacity = 0;
    } else if (!to) Object.assign(this.#target, from.place);
    else
      this.#between(from.place, to.place, ease[to.how]((second - from.second) / (to.second - from.second)));
  }
  #between(from: Place, to: Place, part: number) {
    for (const key in to) {
      const end = to[key as keyof Place]!,
        start = from[key as keyof Place] ?? end;
      this.#target[key as keyof Place] = start + (end - start) * part;
    }
  }
}

function paint({ art, label, w, h, ay = 0.5 }: Layer) {
  if (label) return new Node({ name: 'words', ay }).with(comp(Label, label));
  return new Node({ name: 'picture', w, h, ay }).with(comp(Sprite, { frame: art }));
}
