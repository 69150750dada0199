/*
 * Lets the player pick an envelope and a blessing, then sends both and closes. Opening fills in
 * the jade he owns, the tiers, the first choice and a blessing. A later FEAST_UPDATE redraws the
 * tiers alone, so his choice and the words he has typed stay as they are while others send theirs.
 */
import { Button, EditBox, Label, ref, RichText, ToggleGroup } from '@engine';
import { ConfigManager } from '../../config/ConfigManager';
import { feasts } from '../../data/activity/FeastModel';
import { getGood } from '../../data/bag/goods';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { CCYID, Phrase } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { phrase } from '../../screens/phrases';
import { UIView } from '../../screens/UIView';

/** A red envelope for everybody at the feast: which one, and with which blessing. */
export class PartyAddFunPanel extends UIView {
  private lb_curGold = ref(Label);
  private tgg_gift = ref(ToggleGroup);
  private edit_content = ref(EditBox);
  private btn_content = ref(Button);
  private btn_ok = ref(Button);

  init() {
    this.btn_content.onTap = () => this.bless();
    this.btn_ok.onTap = () => {
      // The toggles count from 0, sendRed() from 1, so the first toggle sends 1.
      feasts().sendRed(this.tgg_gift.value + 1, this.edit_content.text);
      this.close();
    };
  }
  onOpen(below: UIID | 0) {
    // others send envelopes as well, and there are only so many of each kind
    EventMgr.addEventListener(GameEvent.FEAST_UPDATE, this.showTiers, this);
    this.showOwned();
    this.showTiers();
    this.tgg_gift.value = 0;
    this.bless();
  }
  private showTiers() {
    // Without party data the counts below read 0/0, while value and cost still come from the
    // config.
    const { redNum, redMax } = feasts().getPartyData() ?? {},
      tiers = ConfigManager.getConfig('PartyRedConfig')!;
    // Item and tier are matched by place; an item for which the config has no tier is hidden.
    this.tgg_gift.node.children.forEach((item, place) => {
      const tier = tiers[place];
      item.active = !!tier;
      if (!tier) return;
      item.find('add')!.get(Label)!.text = `氛围值+${tier.value}`;
      item.find('cost')!.get(Label)!.text = `${tier.cost}`;
      const count = item.find('count')!.get(RichText)!;
      count.text = `购买次数：<color=#2f8f3a>${redNum?.[place] ?? 0}/${redMax?.[place] ?? 0}</color>`;
    });
  }
  showOwned() {
    this.lb_curGold.text = `${getGood(CCYID.JADE)}`;
  }
  private bless() {
    // Replaces whatever stands in the box, words typed by the player included.
    this.edit_content.text = phrase(Phrase.Blessing);
  }
}
