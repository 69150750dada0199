import { Node, ref, Sprite } from '@engine';
import { Words } from '@kit';
import type { CharacterConfig } from '../../config/rows';
import { LOG_PICTURES } from '../../data/shuCountryLog/lives';
import { lifeStory } from '../../data/shuCountryLog/ShuCountryLogModel';
import { ResKeeper } from '../../res/ResKeeper';

/** The portrait of somebody whose life can be lived, or will be. */
export class SgzLogItem extends ResKeeper {
  private generalsIcon = ref(Sprite);
  private sign = ref(Words);
  private closed = ref(Node);

  set data({ id, name }: CharacterConfig) {
    const isOpen = lifeStory().isStart(id);
    this.setSprite(LOG_PICTURES + id, this.generalsIcon);
    this.generalsIcon.gray = !isOpen;
    this.sign.value = name;
    this.closed.active = !isOpen;
  }
}
