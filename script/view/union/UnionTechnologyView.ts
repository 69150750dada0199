/*
 * Shows the level of the union and a list of its arts, and lets the player study one from its row.
 * The data lives in the model that sociaty() returns: ask() requests it, and draw() runs when one
 * of the two events watched since onOpen is heard. Setting the list's count there makes the cells
 * read the model by place.
 */
import { Label, List, ref } from '@engine';
import { sociaty } from '../../data/consortia/SociatyModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { RuleExplain } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { leaveWithUnion } from './door';
import { unionTechnologyItem } from './unionTechnologyItem';

/** The arts of the union, which help all its members. */
export class UnionTechnologyView extends UIView {
  rules = RuleExplain.UnionExplain;
  private sociatyLv = ref(Label);
  private list = ref(List);

  init() {
    this.list.onCell = (row, place) => {
      // The place may be used unchecked, since draw() sets the count from this very array, and to
      // 0 while there is none.
      const item = row.get(unionTechnologyItem)!,
        art = sociaty().skillData!.skillCfgs[place]!;
      item.show(art);
      item.onStudy = () =>
        sociaty()
          .skillUp(art.id)
          ?.answered(() => {
            // Only an answered study is celebrated; ask() then fetches the arts again, so the row
            // needn't work out its new level.
            item.celebrate();
            this.ask();
          }, this);
    };
  }
  onOpen(below: UIID | 0) {
    leaveWithUnion(this);
    // others study too, and the union grows
    for (const event of [GameEvent.UPDATE_SOCIATY_SKILL, GameEvent.SOCIATY_INFO_INIT])
      EventMgr.addEventListener(event, this.draw, this);
  }
  ask() {
    sociaty().onGetConsortiaSkillInfo();
  }
  showOwned() {
    this.list.refresh();
  }
  private draw() {
    this.sociatyLv.text = `联盟等级:${sociaty().consortiaInfo?.consortiaLevel ?? 1}`;
    this.list.count = sociaty().skillData?.skillCfgs.length ?? 0;
  }
}
