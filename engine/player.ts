import { clock, exact } from './clock';
import { Component } from './component';
import { attempt } from './fault';
import { Node } from './node';
import { Track, type Timeline } from './timeline';

/** Plays a timeline on its node, behind the node's own children. */
export class Player extends Component {
  /** 0 freezes it */
  timeScale = 1;
  loop = false;
  /** called at the end of each round, also when it plays for ever */
  onComplete: (() => void) | null = null;
  #timeline?: Timeline;
  #paused = false;
  #second = 0;
  /** the frame in which it began: its time counts from the next one */
  #since = 0;
  #tracks: Track[] = [];
  #stage?: Node;

  constructor() {
    super();
    this.resting = true;
  }

  /** from its first picture, also when it plays already */
  run(timeline: Timeline, loop = this.loop) {
    this.stop();
    this.#follow(timeline);
    this.loop = loop;
    this.#since = clock.frame;
    // drawn first, but last in the list, where the game counts its own children
    this.#stage = new Node({ name: 'stage', x: 0, y: 0, z: -1 });
    this.#stage.builtIn = true;
    this.node.add(this.#stage);
    this.#tracks = timeline.layers.map(layer => new Track(layer, this.#stage!));
    this.#show(0);
  }
  get playing() {
    return !!this.#timeline;
  }
  /** ends it with the picture that is shown */
  hold() {
    this.#follow();
  }
  /** takes the pictures away */
  stop() {
    this.#stage?.remove();
    this.#follow();
    this.#tracks = [];
    this.#paused = false;
  }
  pause() {
    this.#paused = true;
  }
  resume() {
    this.#paused = false;
  }
  update(seconds: number) {
    const timeline = this.#timeline;
    if (!timeline || this.#paused || !this.timeScale || this.#since === clock.frame) return;
    const now = this.#second + seconds * this.timeScale,
      { duration } = timeline;
    if (exact(now) < duration) return this.#show(now);
    if (!this.loop) this.#follow();
    this.#show(this.loop ? Math.max(0, now - duration) % duration || 0 : duration);
    if (this.onComplete) attempt(this.onComplete, this);
  }
  onDestroy() {
    this.stop();
  }

  #follow(timeline?: Timeline) {
    this.#timeline = timeline;
    this.resting = !timeline;
  }
  #show(second: number) {
    this.#second = second;
    for (const track of this.#tracks) track.show(second);
  }
}
