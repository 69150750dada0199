import { Component, ref, Sprite, tween } from '@engine';
import type { TreasureVo } from '../../data/treasure/TreasureVo';
import { setWeaponArtist } from '../../res/nodes';

/** in seconds */
const BREATH = 1.8,
  HIGH = 14,
  /** how much of its place the picture takes at most */
  SHARE = 0.84;

/** A treasure that floats in its own light. */
export class TreasureStand extends Component {
  private picture = ref(Sprite);

  onLoad() {
    this.node.on('resize', this.fit, this);
    this.fit();
  }
  start() {
    tween(this.picture.node)
      .by(BREATH, { y: HIGH }, 'sineInOut')
      .by(BREATH, { y: -HIGH }, 'sineInOut')
      .forever();
  }
  private fit() {
    const { w, h } = this.node,
      size = SHARE * Math.min(w, h);
    if (size) this.picture.node.resize(size, size);
  }
  set value({ weaponId }: Pick<TreasureVo, 'weaponId'>) {
    setWeaponArtist(this.picture, weaponId);
  }
}
