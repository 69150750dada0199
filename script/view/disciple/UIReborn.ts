/*
 * Offers to begin a disciple anew for jade. Two requests go through onDestroyEmployee: ask passes
 * true to learn what would come back, and the button passes false to carry it out. Both are
 * answered in onAnswer, which tells them apart by showItem and either lists the goods or closes
 * the view.
 */
import { Button, Label, ref } from '@engine';
import { CostLine } from '@kit';
import { getGood, getRewards, pictureOf } from '../../data/bag/goods';
import { disciples } from '../../data/disciple/DiscipleModel';
import type { OwnedDisciple } from '../../data/disciple/EmployeeVO';
import { isFresh } from '../../data/disciple/training';
import { CCYID, Phrase } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import type { EmployeeDestroyEmployeeOkPro } from '../../proto/employee';
import { hasGood } from '../../screens/cost';
import { phrase } from '../../screens/phrases';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/TsLayout';
import { GeneralsHeadItem } from './heads';

/** A disciple may begin anew: everything spent on him comes back. */
export class UIReborn extends UIView {
  private generalsHead = ref(GeneralsHeadItem);
  private desc = ref(Label);
  private returned = ref(TsLayout);
  private price = ref(CostLine);
  private sureBtn = ref(Button);
  private disciple!: OwnedDisciple;

  init() {
    this.sureBtn.onTap = () => this.sureBtnClick();
  }
  onOpen(below: UIID | 0, args?: { generalsId: number }) {
    // Without args the lookup uses id 0. An entry without data is refused as well, and that check
    // is what the cast to OwnedDisciple below rests on.
    const disciple = disciples().discipleMap.get(args?.generalsId ?? 0);
    if (!disciple?.data) return;
    this.disciple = disciple as OwnedDisciple;
    const { id } = disciple.config;
    this.generalsHead.data = { generalsVO: disciple.data, generalsId: id };
    this.desc.text = phrase(Phrase.DiscipleRebirth);
    this.showOwned();
  }
  ask() {
    disciples().onDestroyEmployee(true, this.disciple.config.id)?.answered(this.onAnswer, this);
  }
  /**
   * Touches nothing but the price line, so it can run again when the jade changes. It needs the
   * disciple that onOpen has stored.
   */
  showOwned() {
    const { consume: need } = this.disciple.config;
    this.price.value = { art: pictureOf(CCYID.JADE), have: getGood(CCYID.JADE), need };
  }

  private onAnswer({ showItem, itemId, itemNum }: EmployeeDestroyEmployeeOkPro) {
    // The two lists run in parallel: ids [10004, 10007] with amounts [5, 2] become '10004|10007'
    // and '5|2'.
    if (showItem) this.returned.data = getRewards(itemId.join('|'), itemNum.join('|'));
    else this.close();
  }
  private sureBtnClick() {
    const { data, config } = this.disciple;
    // The first reason that applies wins: a disciple in the line-up who is also untrained gets the
    // line-up toast. The jade is checked last, when nothing else forbids the rebirth.
    if (data.defend === 1) TipsMgr.showTips('上阵弟子不可重生');
    else if (isFresh(data)) TipsMgr.showTips('未培养的武将不可重生');
    else if (hasGood(CCYID.JADE, config.consume))
      disciples().onDestroyEmployee(false, data.employeeId)?.answered(this.onAnswer, this);
  }
}
