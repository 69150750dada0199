import { Label, List, ref } from '@engine';
import { sociaty } from '../../data/consortia/SociatyModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { RuleExplain } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { unionTechnologyItem } from './unionTechnologyItem';

/** The arts of the union, which help all its members. */
export class UnionTechnologyView extends UIView {
  rules = RuleExplain.UnionExplain;
  private sociatyLv = ref(Label);
  private list = ref(List);
  private studied = 0;

  init() {
    this.list.onCell = (row, place) => {
      const item = row.get(unionTechnologyItem)!,
        art = sociaty().skillData!.skillCfgs[place]!;
      item.show(art);
      item.onStudy = () => this.study(art.id);
      if (this.studied === art.id) item.celebrate();
    };
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.UPDATE_SOCIATY_SKILL, this.draw, this);
    this.studied = 0;
  }
  private study(art: number) {
    this.studied = art;
    sociaty().skillUp(art)?.answered(this.ask, this);
  }
  ask() {
    sociaty().onGetConsortiaSkillInfo();
  }
  showOwned() {
    this.list.refresh();
  }
  private draw() {
    this.sociatyLv.text = `联盟等级:${sociaty().consortiaInfo?.consortiaLevel ?? 1}`;
    this.list.count = sociaty().skillData!.skillCfgs.length;
    this.studied = 0;
  }
}
