import { Button, List, ref, Toggle } from '@engine';
import { Face } from '@kit';
import { type Application, applicationsOf } from '../../data/offspring/matches';
import { offspring } from '../../data/offspring/OffspringModel';
import { UIID } from '../../misc/UIID';
import { receive } from '../../network/talk';
import {
  PartnerAgreeChildrenMarryOkPro,
  PartnerGetChildrenApplyListOkPro,
  PartnerRejectChildrenMarryOkPro,
} from '../../proto/partner';
import { uiManager } from '../../ui/UIManager';
import { UIView } from '../../ui/UIView';
import { chosechildrenItem } from './chosechildrenItem';

/** The proposals that other players have made. */
export class ChoseChildrenView extends UIView {
  private list = ref(List);
  private rejectAll = ref(Button);
  private refuses = ref(Toggle);
  private applications: Application[] = [];

  init() {
    this.list.onCell = (row, i) => (row.get(chosechildrenItem)!.data = this.applications[i]!);
    this.rejectAll.onTap = () =>
      offspring().onRejectChildrenMarry(this.applications.map(({ applyId }) => applyId));
    this.refuses.onChange = refuses => offspring().setChoseChildrenMessage(Number(refuses));
  }
  onOpen(below: UIID | 0) {
    receive(PartnerGetChildrenApplyListOkPro, list => this.show(applicationsOf(list)), this);
    receive(PartnerRejectChildrenMarryOkPro, this.dropAnswered, this);
    receive(PartnerAgreeChildrenMarryOkPro, this.onAgreed, this);
    this.refuses.value = offspring().getChoseChildrenMessage() === 1;
    this.show([]);
    if (!this.refuses.value) offspring().onGetChildrenApplyList();
  }
  private show(applications: Application[]) {
    this.applications = applications;
    this.list.count = applications.length;
    this.rejectAll.enabled = applications.length > 0;
    this.rejectAll.node.get(Face)!.gray = !applications.length;
  }
  private dropAnswered() {
    const { applyIds } = offspring();
    this.show(this.applications.filter(({ applyId }) => !applyIds.includes(applyId)));
  }
  private onAgreed() {
    const applyData = this.applications.find(({ applyId }) => offspring().applyIds.includes(applyId));
    this.dropAnswered();
    if (applyData) uiManager.open(UIID.WeddingBookView, { applyData });
    // whoever else had asked for that child is disappointed
    offspring().onGetChildrenApplyList();
  }
}
