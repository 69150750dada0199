import { ref } from '@engine';
import { TabGroup } from '@kit';
import { RuleExplain } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { receive } from '../../network/talk';
import { ConsortiaApplyJoinConsortiaOkPro } from '../../proto/consortia';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { isWrongDoor } from './door';

/** Where a player without a union finds one, or founds his own. */
export class UnionView extends UIView {
  rules = RuleExplain.UnionExplain;
  private tgTab = ref(TabGroup);

  onOpen(below: UIID | 0) {
    if (isWrongDoor(this, false)) return;
    receive(ConsortiaApplyJoinConsortiaOkPro, this.onApplied, this);
    this.tgTab.value = 0;
  }
  /** he may have been let in while the line was down */
  ask() {
    isWrongDoor(this, false);
  }
  /** he is in: at once, or since a leader has just let him in */
  private onApplied({ autoJoin }: ConsortiaApplyJoinConsortiaOkPro) {
    if (!autoJoin) return;
    uiManager.open(UIID.UIUnionMainView, () => {
      this.close();
      uiManager.open(UIID.UIUnionJoinsuccess);
    });
  }
}
