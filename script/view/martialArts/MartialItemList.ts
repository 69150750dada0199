import { refs } from '@engine';
import type { OwnedDisciple } from '../../data/disciple/EmployeeVO';
import { ResKeeper } from '../../res/ResKeeper';
import { Trainee } from './Trainee';

/** The trainees of the drill ground, each in a place of his own. */
export class MartialItemList extends ResKeeper {
  /** while they train, nobody comes or goes */
  isTraining = false;
  /** the player wants somebody for a free place */
  onChoose: (() => void) | null = null;
  /** hears whom the player takes away */
  onGoDown: ((generalsId: number) => void) | null = null;
  private trainees = refs(Trainee);
  private disciples: OwnedDisciple[] = [];

  onLoad() {
    this.trainees.forEach(({ chooseBtn, goDownBtn }, index) => {
      chooseBtn.onTap = () => this.onChoose?.();
      goDownBtn.onTap = () => this.goDown(index);
    });
  }
  set data(disciples: OwnedDisciple[]) {
    this.disciples = disciples;
    this.trainees.forEach((place, index) => place.show(disciples[index], index, this.isTraining));
  }

  /** the others move up when the list is set anew */
  goDown(index: number) {
    const gone = this.disciples[index];
    if (gone) this.onGoDown?.(gone.config.id);
  }
}
