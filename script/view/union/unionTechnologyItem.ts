/*
 * Draws one union skill from its config row and the steps that the union model gives for it.
 * `show` works everything out at once, and its tap handler keeps those values, so it has to run
 * again when the skill's level or the union's level changes. A tap that passes the checks leaves
 * through `onStudy`, which does nothing until the owner sets it. `celebrate` plays the burst
 * separately.
 */
import { Button, Label, Node, ref, RichText, Sprite } from '@engine';
import { effect, Face, play } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { ConsortiaSkillConfig } from '../../config/rows';
import { sociaty } from '../../data/consortia/SociatyModel';
import { CCYID } from '../../names/enums';
import { ResKeeper } from '../../res/ResKeeper';
import { hasGood } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';
import { PriceTag } from '../../ui/Price';
import { currencyConvert, replaceStrBySign } from '../../utils/format';

const MAP_PICTURE = 1;

/** One art: what it does, what the next level adds, and what that takes. */
export class unionTechnologyItem extends ResKeeper {
  private skillIocn = ref(Sprite);
  private skillName = ref(Label);
  private lbLevel = ref(RichText);
  private unLockLab = ref(RichText);
  private cost = ref(PriceTag);
  private upBtn = ref(Button);
  private burst = ref(Node);
  onStudy = () => {};

  show({ id, name, icon, type, max_level, effect_id }: ConsortiaSkillConfig) {
    const { level, present, next } = sociaty().skillData!.stepsOf(id);
    if (!present) return;
    // Unlock level and price come from the present step, not the next one; `next` only tells the
    // gain and whether there is a further level at all.
    const { consortia_level, level_cost, effect_num } = present,
      isOpen = (sociaty().consortiaInfo?.consortiaLevel ?? 0) >= consortia_level,
      gain = next ? `<color=#3FA300>（下一级+${currencyConvert(next.effect_num / 10)}%)</color>` : '',
      words = ConfigHelper.getEffectConfig(effect_id)?.remark ?? '';
    if (type === MAP_PICTURE) this.setSprite(`images/map/upMap/${icon}`, this.skillIocn);
    else this.setCommonSprite(this.skillIocn, icon, 'Union');
    this.skillName.text = name;
    // Effects are kept at ten times the percentage shown: 25 is handed on as 2.5.
    this.lbLevel.text = replaceStrBySign(words, [currencyConvert(effect_num / 10)]) + gain;
    // At the last level `next` is missing, so the level is shown there even if the union stands
    // below `consortia_level`.
    this.unLockLab.text =
      next && !isOpen
        ? `联盟等级达到<color=#E91C3E>${consortia_level}</c>级解锁`
        : `<color=#B5760A>等级${level}/${max_level}</c>`;
    this.cost.node.active = !!next && isOpen;
    this.cost.value = { id: CCYID.xmgx, num: level_cost };
    this.upBtn.enabled = !!next && isOpen;
    this.upBtn.node.get(Face)!.value = {
      text: next ? '升 级' : '已满级',
      gray: !this.upBtn.enabled,
      dot: sociaty().canStudy(id),
    };
    this.upBtn.onTap = () => {
      if (!isOpen) TipsMgr.showTips('联盟等级不足');
      else if (hasGood(CCYID.xmgx, level_cost)) this.onStudy();
    };
  }
  celebrate() {
    play(this.burst, effect('star-up'));
  }
}
