import { Button, Label, ref, type Node } from '@engine';
import { EventMgr } from '../../events/EventMgr';
import { RuleExplain, type Talent } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/TsLayout';
import { GameEvent } from '../EventConst';
import { talents } from '../models/TalentModel';
import { TalentItem } from './TalentItem';

/** What the sect is gifted with, and where its points go. */
export class TalentView extends UIView {
  rules = RuleExplain.TalentExplain;
  private martial = ref(TsLayout<Talent>);
  private civil = ref(TsLayout<Talent>);
  private points = ref(Label);
  private reset = ref(Button);

  init() {
    const fill = (row: Node, talent: Talent) => (row.get(TalentItem)!.data = talent);
    this.martial.renderEvent = this.civil.renderEvent = fill;
    this.reset.onTap = () =>
      uiManager.open(UIID.UICommonWarningTip, {
        mainString: '重置后天赋点全数返还，是否重置？',
        callback1: () => talents().PlayerResetPlayerGeniusPro(),
      });
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.TALEN_UPDATE, this.show, this);
    this.show();
  }
  ask() {
    this.veilUntil(talents().PLAYER_GetPlayerGeniusInfo(), this.martial, this.civil, this.points);
  }
  private show() {
    const model = talents();
    this.martial.data = model.martial;
    this.civil.data = model.civil;
    this.points.text = `天赋点：${model.isHaveGeniusNum()}`;
  }
}
