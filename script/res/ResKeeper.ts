import { Component, type Skeleton, type Sprite } from '@engine';
import { EventMgr } from '../common/EventMgr';
import { pictureAt } from './pictures';

/** The base of screens, rows and widgets: it finds the game's pictures and figures, and what it hears ends with it. */
export abstract class ResKeeper extends Component {
  onDestroy() {
    EventMgr.removeEventListenerByTarget(this);
  }

  /** a picture of a bundle */
  setCommonSprite(sprite: Sprite, name: string, bundle = 'Common', folder = '') {
    sprite.frame = `${bundle}/${folder}${name}`;
  }
  /** a picture by its path */
  setSprite(path: string, sprite: Sprite) {
    sprite.frame = pictureAt(path);
  }
  /** the moving figure of a disciple, by his id */
  setSkeleton(name: number | string, skeleton: Skeleton, animation = 'play') {
    skeleton.data = `discipleEffect/act_${name}`;
    skeleton.play(animation, true);
  }
  setCommonSkeleton(name: string, skeleton: Skeleton, loop: boolean, animation = 'animation', play = true) {
    skeleton.data = `effect/${name}`;
    if (play) skeleton.play(animation, loop);
  }
}
