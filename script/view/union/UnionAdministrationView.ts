import { ref } from '@engine';
import { TabGroup } from '@kit';
import { sociaty } from '../../data/consortia/SociatyModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { redDotType } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { receive } from '../../network/talk';
import { ConsortiaExitConsortiaOkPro } from '../../proto/consortia';
import { UIView } from '../../screens/UIView';
import { addTabDot } from '../../ui/redPoints';
import { leaveWithUnion } from './door';

const RECRUITMENT = 2;

/** What a union knows of itself: its texts and its log, its members, and who would like to be one. */
export class UnionAdministrationView extends UIView {
  private tgTab = ref(TabGroup);

  init() {
    addTabDot(this.tgTab, RECRUITMENT, redDotType.SociatyApplyFor);
  }
  onOpen(below: UIID | 0) {
    leaveWithUnion(this);
    receive(ConsortiaExitConsortiaOkPro, this.onLeft, this);
    EventMgr.addEventListener(GameEvent.SOCIATY_INFO_INIT, this.showTabs, this);
    this.tgTab.value = 0;
    this.showTabs();
  }
  /** others may have changed his office since he was last told */
  ask() {
    sociaty().onGetConsortiaInfo();
  }
  private showTabs() {
    const { isInOffice } = sociaty();
    this.tgTab.node.children[RECRUITMENT]!.active = isInOffice;
    if (!isInOffice && this.tgTab.value === RECRUITMENT) this.tgTab.value = 0;
  }
  private onLeft({ myself }: ConsortiaExitConsortiaOkPro) {
    if (myself) this.close();
    else this.ask();
  }
}
