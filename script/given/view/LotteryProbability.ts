import { RuleExplain } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { CommonRuleExplain } from '../../view/common/CommonRuleExplain';

/** How likely each prize of the vault is. */
export class LotteryProbability extends CommonRuleExplain {
  onOpen(below: UIID | 0) {
    super.onOpen(below, { type: RuleExplain.luckDrawProbability });
  }
}
