import { missing } from './fault';
import { Player } from './player';
import type { Timeline } from './timeline';
import { owe } from './whole';

type Found = Timeline | undefined;
type Provider = (data: string, animation: string) => Found | Promise<Found>;

class Skeletons {
  #provider: Provider = () => undefined;

  /** says where timelines come from, by the names of the data and of the animation */
  provide(provider: Provider) {
    this.#provider = provider;
  }
  /** half a second of nothing takes the place of what is missing */
  find(data: string, animation: string): Timeline | Promise<Timeline> {
    const stand = () => {
      missing(`animation '${animation}' of '${data}'`);
      return { duration: 0.5, layers: [] };
    };
    try {
      const found = this.#provider(data, animation);
      return found instanceof Promise ? found.then(it => it ?? stand(), stand) : (found ?? stand());
    } catch {
      return stand();
    }
  }
}
export const skeletons = new Skeletons();

/** A figure or an effect with animations by name. The one that the prefab names plays as soon as it is visible. */
export class Skeleton extends Player {
  /** the animation that plays, or played last */
  animation = '';
  private source = '';
  /** the latest request, while its timeline is on the way */
  #awaited?: Promise<Timeline>;

  /** other data, or none, end what plays */
  get data() {
    return this.source;
  }
  set data(name) {
    if (name === this.source) return;
    this.source = name;
    if (this.node) this.stop();
  }
  /** a figure that breathes */
  set value(data: string) {
    this.data = data;
    this.play('play', true);
  }
  onLoad() {
    if (this.animation && !this.playing && !this.#awaited) this.play(this.animation, this.loop);
  }
  play(animation: string, loop = false) {
    this.animation = animation;
    this.loop = loop;
    const found = skeletons.find(this.source, animation);
    this.#awaited = undefined;
    if (!(found instanceof Promise)) return this.run(found, loop);
    // the picture stays until the new one is there
    this.hold();
    this.#awaited = found;
    void owe(this.node, found).then(timeline => {
      if (this.#awaited === found && this.valid) this.run(timeline, loop);
    });
  }
  stop() {
    super.stop();
    this.#awaited = undefined;
  }
}

/** Clips for what the node shows itself: they need no data, and may move the node. */
export class Animation extends Skeleton {}
