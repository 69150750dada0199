/*
 * Asks for a child's name and school, then sends both together. Opening stores the child, writes a
 * price or a refusal on each school's row and rolls a first name, which the dice can replace. The
 * chosen school is kept apart from the toggles, so that a refused tap can be undone.
 */
import { Button, EditBox, ref, RichText, ToggleGroup } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { type ChildrenVO, lessonCost } from '../../data/offspring/ChildrenVO';
import { offspring } from '../../data/offspring/OffspringModel';
import { player } from '../../data/player/PlayerInfoModel';
import { Phrase, School, Tunable } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { phrase, tell } from '../../screens/phrases';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { costText } from './texts';

/**
 * The free school has no entry, because refusalOf asks level 0 for it and so never refuses it.
 */
const TOO_EARLY: Partial<Record<School, Phrase>> = {
  [School.Private]: Phrase.TutorLocked,
  [School.Public]: Phrase.SchoolLocked,
};

/** A newborn gets a name and a school. */
export class BabyNameView extends UIView {
  private words = ref(EditBox);
  private dice = ref(Button);
  private schools = ref(ToggleGroup);
  private ok = ref(Button);
  private child!: ChildrenVO;
  private school = School.Free;

  init() {
    this.dice.onTap = () => this.roll();
    // Rows count from 0 and schools from 1, so the second row is school 2.
    this.schools.onChange = place => this.choose(place + 1);
    this.ok.onTap = () => this.confirm();
  }
  onOpen(below: UIID | 0, { childrenVO }: { childrenVO: ChildrenVO }) {
    // whoever looks for matches is not to be disturbed
    if (uiManager.isOpenUI(UIID.UIMarriageView)) return this.leave();
    this.child = childrenVO;
    this.schools.node.children.forEach(
      (row, i) => (row.below(RichText)!.text = this.refusalOf(i + 1) ?? costText(lessonCost(i + 1))),
    );
    this.schools.value = 0;
    this.roll();
  }
  private roll() {
    const write = this.words.later();
    player()
      .getRandomName(this.child.config.sex)
      ?.answered(({ name }) => write(name), this);
  }
  /** why a school takes no children yet */
  private refusalOf(school: School) {
    const { value4, value5 } = ConfigHelper.getDispersionConfig(Tunable.Schools)!,
      level = { [School.Private]: value4, [School.Public]: value5 }[school as number] ?? 0,
      isOpen = player().playerInfo.playerLevel >= Number(level);
    return isOpen ? undefined : phrase(TOO_EARLY[school]!);
  }
  /**
   * A refusal leaves the school as it was, and the last line moves the toggle back to it: tapping
   * school 3 while 1 is chosen returns to row 0.
   */
  private choose(school: School) {
    const refusal = this.refusalOf(school);
    if (refusal) TipsMgr.showTips(refusal);
    else this.school = school;
    this.schools.value = this.school - 1;
  }
  private confirm() {
    // Without a name nothing is sent and the screen stays open.
    if (!this.words.text) return tell(Phrase.NamelessChild);
    offspring().onNameChildren(this.child, this.words.text, this.school);
    this.close();
  }
}
