/*
 * Lists the proposals and sends the player's answers to them. ask fetches them, show stores and
 * draws them, and agree and reject wait for the server before drop takes out what was answered.
 * While the refusing switch is on, ask fetches nothing.
 */
import { Button, List, ref, Toggle } from '@engine';
import { Face } from '@kit';
import { type Application, applicationsOf } from '../../data/offspring/matches';
import { offspring } from '../../data/offspring/OffspringModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { redDotType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { chosechildrenItem } from './chosechildrenItem';

/** The proposals that other players have made. */
export class ChoseChildrenView extends UIView {
  private list = ref(List);
  private rejectAll = ref(Button);
  private refuses = ref(Toggle);
  private applications: Application[] = [];

  init() {
    this.keepsAsking();
    this.list.idOf = i => this.applications[i]!.applyId;
    this.list.onCell = (row, i) => {
      const item = row.get(chosechildrenItem)!,
        application = this.applications[i]!;
      item.data = application;
      item.onAgree = () => this.agree(application);
      item.onReject = () => this.reject([application]);
    };
    // With an empty list nothing is sent.
    this.rejectAll.onTap = () => this.applications.length && this.reject(this.applications);
    this.refuses.onChange = refuses => offspring().setChoseChildrenMessage(Number(refuses));
  }
  onOpen(below: UIID | 0) {
    RedDotControl.interest.redClose(redDotType.Marriage);
    this.refuses.value = offspring().getChoseChildrenMessage() === 1;
    // ask returns early in this case, so the rows of an earlier visit are cleared here, which also
    // disables the button for rejecting all.
    if (this.refuses.value) this.show([]);
  }
  ask() {
    if (this.refuses.value) return;
    const answer = offspring()
      .onGetChildrenApplyList()
      ?.answered(list => this.show(applicationsOf(list)), this);
    this.veilUntil(answer, this.rejectAll);
  }
  private show(applications: Application[]) {
    // Must come before the count, since the row callbacks look into this.applications by index.
    this.applications = applications;
    this.list.count = applications.length;
    this.rejectAll.enabled = applications.length > 0;
    this.rejectAll.node.get(Face)!.gray = !applications.length;
  }
  private reject(refused: Application[]) {
    offspring()
      .onRejectChildrenMarry(refused.map(({ applyId }) => applyId))
      ?.answered(() => this.drop(refused), this);
  }
  private drop(answered: Application[]) {
    // Compares ids and not objects, because a fresh answer may have replaced the list while the
    // server was deciding. Dropping 2 from 1, 2, 3 leaves 1 and 3.
    const ids = answered.map(({ applyId }) => applyId);
    this.show(this.applications.filter(({ applyId }) => !ids.includes(applyId)));
  }
  private agree(applyData: Application) {
    offspring()
      .onAgreeChildrenMarry(applyData.applyId)
      ?.answered(() => {
        // Taken out at once, without waiting for the list that ask fetches below.
        this.drop([applyData]);
        uiManager.open(UIID.WeddingBookView, { applyData });
        // whoever else had asked for that child is disappointed
        this.ask();
      }, this);
  }
}
