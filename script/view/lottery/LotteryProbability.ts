import { RuleExplain } from '../../misc/enums';
import type { UIID } from '../../misc/UIID';
import { CommonRuleExplain } from '../common/CommonRuleExplain';

/** How likely each prize of the vault is. */
export class LotteryProbability extends CommonRuleExplain {
  onOpen(below: UIID | 0) {
    super.onOpen(below, { type: RuleExplain.luckDrawProbability });
  }
}
