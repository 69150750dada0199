import { Button, EditBox, List, ref } from '@engine';
import { sociaty } from '../../data/consortia/SociatyModel';
import { Phrase } from '../../names/enums';
import { receive } from '../../network/talk';
import { type ConsortiaGetConsortiaListOkPro, ConsortiaRejectMemberOkPro } from '../../proto/consortia';
import { tell } from '../../screens/phrases';
import { TipsMgr } from '../../screens/TipsMgr';
import { Panel } from '../../ui/Panel';
import { UnionItem } from './UnionItem';

/** The unions of the server, or those whose name holds what the player looks for. */
export class joinUnion extends Panel {
  private listSociaty = ref(List);
  private nameEditBox = ref(EditBox);
  private searchBtn = ref(Button);
  private quickJoin = ref(Button);
  private all?: ConsortiaGetConsortiaListOkPro;
  /** places in the list */
  private shown: number[] = [];

  onLoad() {
    this.listSociaty.onCell = (row, place) => {
      const item = row.get(UnionItem)!,
        at = this.shown[place]!;
      item.show(this.all!, at);
      item.onApply = () => this.applyTo(at);
    };
    // a union may have been founded a moment ago
    this.nameEditBox.onDone = this.searchBtn.onTap = () => this.ask();
    this.quickJoin.onTap = () => this.onQuickJoin();
  }
  onEnable() {
    receive(ConsortiaRejectMemberOkPro, this.onRefused, this);
    this.ask();
  }
  ask() {
    sociaty().onGetConsortiaList('')?.answered(this.onList, this);
  }
  private onList(list: ConsortiaGetConsortiaListOkPro) {
    this.all = list;
    this.search();
  }
  private search() {
    const wanted = this.nameEditBox.text.trim(),
      names = this.all?.consortiaName ?? [];
    this.shown = names.flatMap((name, place) => (name.includes(wanted) ? place : []));
    this.listSociaty.count = this.shown.length;
  }
  /** the first union that would have the player, whatever he looks for */
  private onQuickJoin() {
    const { all } = this,
      place = all ? all.consortiaId.findIndex((_, place) => sociaty().isCanJoin(all, place)) : -1;
    if (place < 0) tell(Phrase.NoUnionOpen);
    else this.applyTo(place);
  }
  /** a leader doesn't want him */
  private onRefused() {
    TipsMgr.showTips('盟主婉拒了你的名帖');
    this.ask();
  }
  private applyTo(place: number) {
    sociaty()
      .onApplyJoinConsortia(this.all!.consortiaId[place]!)
      ?.answered(({ autoJoin }) => {
        if (autoJoin) return;
        TipsMgr.showTips('名帖已递上，静候盟主回音');
        this.ask();
      }, this);
  }
}
