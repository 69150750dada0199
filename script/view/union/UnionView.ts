import { ref } from '@engine';
import { TabGroup } from '@kit';
import { sociaty } from '../../data/consortia/SociatyModel';
import { RuleExplain } from '../../misc/enums';
import { TipsMgr } from '../../misc/TipsMgr';
import { UIID } from '../../misc/UIID';
import { receive } from '../../network/talk';
import { ConsortiaApplyJoinConsortiaOkPro, ConsortiaCreateConsortiaOkPro } from '../../proto/consortia';
import { uiManager } from '../../ui/UIManager';
import { UIView } from '../../ui/UIView';
import { isWrongDoor } from './door';

/** Where a player without a union finds one, or founds his own. */
export class UnionView extends UIView {
  rules = RuleExplain.UnionExplain;
  private tgTab = ref(TabGroup);

  onOpen(below: UIID | 0) {
    if (isWrongDoor(this, false)) return;
    receive(ConsortiaCreateConsortiaOkPro, this.onFounded, this);
    receive(ConsortiaApplyJoinConsortiaOkPro, this.onApplied, this);
    this.tgTab.value = 0;
    sociaty().onGetConsortiaList('');
  }
  private onFounded() {
    TipsMgr.showTips('恭喜您成功创立联盟！');
    uiManager.open(UIID.UIUnionMainView);
    this.close();
  }
  private onApplied({ autoJoin }: ConsortiaApplyJoinConsortiaOkPro) {
    if (autoJoin)
      uiManager.open(UIID.UIUnionMainView, () => {
        this.close();
        uiManager.open(UIID.UIUnionJoinsuccess);
      });
    else {
      TipsMgr.showTips('名帖已递上，静候盟主回音');
      sociaty().onGetConsortiaList('');
    }
  }
}
