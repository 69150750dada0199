/*
 * Shows the way to a point as a bar with one stop for each of its challenges. `show` sets the bar
 * and the stops from the given challenge; `advance` moves the bar alone, so the stops keep their
 * marks until the next `show`.
 */
import { Component, Label, Node, Progress, ref, Sprite, tween } from '@engine';
import { Each } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { PointChallengeConfig } from '../../config/rows';
import { campaign } from '../../data/mainChallenge/MainChallengeModel';
import { progressOf } from '../../data/mainChallenge/march';

/** How far the way to a point is, and what waits on it. */
export class MarchProgress extends Component {
  private title = ref(Label);
  private bar = ref(Progress);
  private stops = ref(Each);

  show(challenge: PointChallengeConfig) {
    const { name, chapter_id } = ConfigHelper.getPointsConfig(challenge.point_id)!,
      city = ConfigHelper.getCityConfig(ConfigHelper.getChapterConfig(chapter_id)!.mapid)!,
      challenges = campaign().getPointById(challenge.point_id);
    this.title.text = `${name}　${city.name}`;
    // A run from `advance` may still be under way and would pull the bar off the value set next.
    this.bar.node.stop();
    this.fill(progressOf(challenge), challenges);
  }
  private fill(progress: number, challenges: PointChallengeConfig[]) {
    const { stops, bar } = this;
    bar.progress = progress;
    // Set before `count`, so that stops filled by the new count already get these challenges and
    // this progress.
    stops.onChild = (stop, place) => this.showStop(stop, place, challenges, progress);
    stops.count = challenges.length;
  }
  private showStop(
    stop: Node,
    place: number,
    { length, [place]: challenge }: PointChallengeConfig[],
    progress: number,
  ) {
    // Each stop lies at the end of its share: of four, places 0 and 1 are reached at progress 0.5,
    // while place 2 needs 0.75.
    const isReached = progress >= (place + 1) / length;
    stop.find('kind')!.get(Sprite)!.frame = `MainChallenge/event_${challenge!.type}`;
    stop.find('mark')!.get(Sprite)!.frame = `MainChallenge/${isReached ? 'zx_27' : 'zx_26'}`;
    stop.opacity = isReached ? 150 : 255;
  }
  /** the bar runs on */
  advance(share: number, seconds: number) {
    // The goal is rounded to hundredths and capped: 0.5 plus 0.126 runs to 0.63, and 0.95 plus 0.1
    // to 1.
    tween(this.bar)
      .to(seconds, { progress: Math.min(1, Math.round((this.bar.progress + share) * 100) / 100) }, 'linear')
      .start();
  }
}
