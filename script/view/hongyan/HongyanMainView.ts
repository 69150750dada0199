import { ref } from '@engine';
import { TabGroup } from '@kit';
import { beauties } from '../../data/hongyan/HongYanModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { RuleExplain } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { PanelHost } from '../../ui/PanelHost';

const TITLES = 2;
const PANELS = ['prefab/hongyan/PartnerUI', 'prefab/hongyan/BeautyTitleUI'];

/** The hall of beauties: those whom the player has met, those whom he has not, and the titles that they may hold. */
export class HongyanMainView extends UIView {
  rules = RuleExplain.Partner;
  private tgTab = ref(TabGroup);
  private container = ref(PanelHost);

  init() {
    this.tgTab.onChange = () => this.draw();
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.PARTNER_DATA_UPDATE, this.draw, this);
    this.tgTab.value = 0;
    this.draw();
  }
  ask() {
    beauties().getPartnerInfo([]);
  }
  private draw() {
    const tab = this.tgTab.value,
      panel = Number(tab === TITLES);
    void this.container.show(panel, PANELS[panel]!, tab);
  }
}
