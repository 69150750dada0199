import { Button, ref, Skeleton, Sprite } from '@engine';
import { Words } from '@kit';
import type { EmployeeVO } from '../../data/disciple/EmployeeVO';
import { ResKeeper } from '../../res/ResKeeper';
import { showSeals } from './seals';

/** height of a figure's picture, how much larger it may become, and the room below its feet */
const FIGURE = 660,
  LARGEST = 1.45,
  GROUND = 56;

/** A disciple at full length, who breathes and looks around. */
export class DiscipleInfoItem extends ResKeeper {
  private generalsName = ref(Words);
  private generalsQuality = ref(Sprite);
  private generalsForce = ref(Sprite);
  private generalsCorps = ref(Sprite);
  private generalsEffect = ref(Skeleton);
  audio = ref(Button);

  onLoad() {
    this.node.on('resize', this.fit, this);
    this.fit();
  }
  private fit() {
    const { h } = this.node,
      scale = Math.min(LARGEST, (h - GROUND) / FIGURE);
    Object.assign(this.generalsEffect.node, { scale, y: GROUND + (FIGURE * scale - h) / 2 });
  }
  set data({ config }: Pick<EmployeeVO, 'config'>) {
    this.generalsName.value = config.name;
    showSeals(config, this.generalsQuality, this.generalsForce, this.generalsCorps);
    this.setSkeleton(config.id, this.generalsEffect);
  }
}
