/*
 * Shows rules to read, either found in the illustration config by their type or handed over with a
 * title; desc decides which.
 */
import { Label, ref, RichText } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { RuleExplain } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';

/** Rules to read: those of a feature, or a text of one's own. */
type Rules = { type: RuleExplain; desc?: undefined } | { title: string; desc: string };

export class CommonRuleExplain extends UIView {
  private screenTitle = ref(Label);
  private text = ref(RichText);

  onOpen(_below: UIID | 0, rules: Rules) {
    // Only undefined leads to the config, so an empty desc still counts as a text of one's own.
    if (rules.desc === undefined) {
      const row = ConfigHelper.getIllustrationConfig(rules.type);
      this.text.text = row?.eventDesc ?? '此处规则尚在拟定，敬请期待';
    } else {
      this.screenTitle.text = rules.title;
      this.text.text = rules.desc;
    }
  }
}
