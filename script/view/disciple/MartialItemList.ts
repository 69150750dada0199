import { refs } from '@engine';
import { EventMgr } from '../../common/EventMgr';
import type { OwnedDisciple } from '../../data/disciple/EmployeeVO';
import { GameEvent } from '../../misc/EventConst';
import { ResKeeper } from '../../res/ResKeeper';
import { DiscipleItem } from './DiscipleItem';

/** The trainees of the drill ground, each in a place of his own. */
export class MartialItemList extends ResKeeper {
  /** while they train, nobody can be taken away */
  isTraining = false;
  /** hears whom the player takes away */
  onGoDown: ((generalsId: number) => void) | null = null;
  private trainees = refs(DiscipleItem);
  private disciples: OwnedDisciple[] = [];

  onLoad() {
    EventMgr.addEventListener(GameEvent.GENERALS_GODOWN, this.goDown, this);
  }
  set data(disciples: OwnedDisciple[]) {
    this.disciples = disciples;
    this.trainees.forEach((card, index) => {
      const generalsVO = disciples[index];
      card.node.active = !!generalsVO;
      if (generalsVO) card.martialArtsData = { generalsVO, index, isShow: !this.isTraining };
    });
  }

  /** his place is free at once; the others move up when the list is set anew */
  private goDown(_event: string, index: number) {
    const gone = this.disciples[index];
    if (!gone) return;
    this.trainees[index]!.node.active = false;
    this.onGoDown?.(gone.config.id);
  }
}
