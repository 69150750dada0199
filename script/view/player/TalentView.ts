import { Button, ref } from '@engine';
import { RuleExplain } from '../../misc/enums';
import { UIID } from '../../misc/UIID';
import { uiManager } from '../../ui/UIManager';
import { UIView } from '../../ui/UIView';

/** The page of the sect's talents. The sample game has none. */
export class TalentView extends UIView {
  private help = ref(Button);

  init() {
    this.help.onTap = () => uiManager.open(UIID.UICommonRuleExplain, { type: RuleExplain.TalentExplain });
  }
}
