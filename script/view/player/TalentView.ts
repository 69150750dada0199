import { RuleExplain } from '../../misc/enums';
import { UIView } from '../../ui/UIView';

/** The page of the sect's talents. The sample game has none. */
export class TalentView extends UIView {
  rules = RuleExplain.TalentExplain;
}
