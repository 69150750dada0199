/*
 * Edits how the union takes in members: with or without approval, from which level and combat
 * power, and with what declaration. The first three are held as fields and the text stays in its
 * edit box; nothing leaves the screen before onSave(). fill() copies the server's settings in, but
 * only when they differ from those it told last, so other news of the union leaves unsaved changes
 * alone.
 */
import { Button, EditBox, Label, ref } from '@engine';
import { sociaty } from '../../data/consortia/SociatyModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { LONGEST_UNION_DECLARATION } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';

const WAYS = ['审核招募', '自由加入'],
  STRONGEST = 100_000_000;

/** The next stricter or milder demand of combat power: each ten times the other, and below ten there is none. */
export function strengthAfter(strength: number, isStricter: boolean) {
  // From 0 the first step is 10, since 0 counts as 1 here. At STRONGEST or above the value stays.
  if (isStricter) return strength < STRONGEST ? (strength || 1) * 10 : strength;
  // Between 10 and 99 the next step down is 0, not a single digit. Nothing is rounded: 12345
  // becomes 1234.5.
  return strength < 10 ? strength : strength < 100 ? 0 : strength / 10;
}

/** Whom the union takes in, and what it says to them. */
export class hiredManaged extends UIView {
  private joiningMethod = ref(Label);
  private lvLimit = ref(Label);
  private powerLimit = ref(Label);
  private foreignDeclarationEdi = ref(EditBox);
  private wordNum = ref(Label);
  private method = ref(Button);
  private lowerLevel = ref(Button);
  private higherLevel = ref(Button);
  private lowerPower = ref(Button);
  private higherPower = ref(Button);
  private save = ref(Button);
  private autoAllow = 0;
  private level = 0;
  private power = 0;
  /** the settings as the server told them last */
  private told = '';

  init() {
    // Wraps a change of the fields so that the labels are drawn anew after it.
    const change = (act: () => void) => () => {
      act();
      this.draw();
    };
    // Flips between 0 and 1, which are also the places in WAYS.
    this.method.onTap = change(() => (this.autoAllow = 1 - this.autoAllow));
    this.lowerLevel.onTap = change(() => (this.level = Math.max(0, this.level - 1)));
    this.higherLevel.onTap = change(() => this.level++);
    this.lowerPower.onTap = change(() => (this.power = strengthAfter(this.power, false)));
    this.higherPower.onTap = change(() => (this.power = strengthAfter(this.power, true)));
    this.foreignDeclarationEdi.onChange = () => this.draw();
    this.save.onTap = () => this.onSave();
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.SOCIATY_INFO_INIT, this.fill, this);
    this.fill();
  }
  /** What others do in the union doesn't touch what is being changed here. */
  private fill() {
    const { autoAllow, allowLevel, allowCombat, declaration } = sociaty().consortiaInfo!,
      told = [autoAllow, allowLevel, allowCombat, declaration].join();
    // The four settings are compared as one text. If only the number of applicants has changed,
    // the text is the same and the player's edits stay.
    if (told === this.told) return;
    this.told = told;
    // The fields have other names than the server's, and the power is made a number so that
    // strengthAfter() can reckon with it.
    Object.assign(this, { autoAllow, level: allowLevel, power: Number(allowCombat) });
    this.foreignDeclarationEdi.text = declaration;
    this.draw();
  }
  private draw() {
    this.joiningMethod.text = WAYS[this.autoAllow]!;
    this.lvLimit.text = `${this.level}`;
    this.powerLimit.text = `${this.power}`;
    this.wordNum.text = `${this.foreignDeclarationEdi.text.length}/${LONGEST_UNION_DECLARATION}`;
  }
  private onSave() {
    if (!sociaty().isLeader) return TipsMgr.showTips('您权限不够，操作失败!');
    const { text } = this.foreignDeclarationEdi,
      saved = [this.autoAllow, this.level, this.power, text].join();
    // The text of what is sent was made before the request, so edits made while waiting for the
    // answer aren't taken for saved ones.
    sociaty()
      .onUpdateAuditSetting(this.autoAllow, this.level, `${this.power}`, text)
      ?.answered(() => {
        // Must come before the info is fetched again: fill() then finds the settings it expects
        // and doesn't overwrite what was typed meanwhile.
        this.told = saved;
        TipsMgr.showTips('招募设置已保存');
        sociaty().onGetConsortiaInfo();
      }, this);
  }
}
