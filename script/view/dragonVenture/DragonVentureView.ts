/*
 * Draws the map of one area of the mines. The places, the bonus and the stamina come from the
 * server through ask and initialize, while the opening clock is redrawn every second from the
 * model. The chosen area is kept in the model too: a new choice is written there, the hill fades
 * and the places are asked for again.
 */
import { Button, Label, List, Node, ref, refs, tween } from '@engine';
import { ConfigManager } from '../../config/ConfigManager';
import { getGood } from '../../data/bag/goods';
import { bonusText, mines } from '../../data/dragonVenture/DragonVentureModel';
import { CCYID, RuleExplain, TiliType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { PvpGetPvpAreaInfoOkPro } from '../../proto/pvp';
import { setCostColor } from '../../res/nodes';
import { opens } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { Recovery } from '../../ui/Recovery';
import { secToHMS } from '../../utils/durations';
import { MountainsDetailsItem } from './MountainsDetailsItem';
import { MountainsSelectItem } from './MountainsSelectItem';

/**
 * Time for one way of the fade; out and back in take twice as long.
 */
const FADE = 0.5;

/** The hill of the national mines: the seven places of an area, and who holds them. */
export class DragonVentureView extends UIView {
  rules = RuleExplain.DragonVenture;
  private mountainsVss = ref(Node);
  private mountainsDetailsItem = refs(MountainsDetailsItem);
  private mountainsSelect = ref(List);
  private lab_mineralNum = ref(Label);
  private lbAddition = ref(Label);
  private lbOwnNum = ref(Label);
  private lbNumCap = ref(Label);
  private recoverTimeVss = ref(Recovery);
  private openState = ref(Label);
  private openTime = ref(Label);

  private get areas() {
    // Areas with another status are left out, so a row index counts the remaining ones and is not
    // an area id.
    return ConfigManager.getConfig('DragonMapConfig')!.filter(({ status }) => status === 1);
  }
  init() {
    this.taps({
      helpAddition: opens(UIID.UICommonRuleExplain, { type: RuleExplain.DragonVentureAddition }),
      teamBtn: opens(UIID.UIOwnContingent),
      rankBtn: opens(UIID.UIDragonRankAwark),
      shopBtn: opens(UIID.UIDragonShopView),
      buyBtn: opens(UIID.UIBuyPhysicalStrength, TiliType.DragonStamina),
    });
    this.mountainsSelect.onCell = (row, i) => {
      const area = this.areas[i]!;
      row.get(MountainsSelectItem)!.data = area;
      row.get(Button)!.onTap = () => this.onMountainsSelected(area.id);
    };
    // When the recovery time is up, the new amount is fetched from the server, not added here.
    this.recoverTimeVss.onEnd = () => this.ask();
    this.schedule(this.showOpenTime, 1);
    this.keepsAsking();
  }
  onOpen(below: UIID | 0) {
    this.mountainsSelect.count = this.areas.length;
    // The scheduled call comes a second later, so the clock is filled once at opening.
    this.showOpenTime();
  }
  ask() {
    mines().onGetPvpAreaInfo()?.answered(this.initialize, this);
  }

  private initialize(info: PvpGetPvpAreaInfoOkPro) {
    // The reply gives the current amount, the time of the next recovery and the cap, in this
    // order; missing parts count as 0.
    const [amount = 0, next = 0, most = 0] = info.mobilityInfo;
    this.lbAddition.text = bonusText(info.consortiaAdd);
    this.showOwned();
    this.lbOwnNum.text = `${amount}`;
    setCostColor(this.lbOwnNum.node, amount > 0);
    this.lbNumCap.text = `/${most}`;
    // At 40 of 50 it counts towards the next recovery; at 50 of 50 there is nothing to wait for
    // and it gets 0.
    this.recoverTimeVss.until = amount < most ? next : 0;
    // Set again after each answer, so that the rows can show which area is now the chosen one.
    this.mountainsSelect.count = this.areas.length;
    this.mountainsDetailsItem.forEach((place, idx) => (place.data = { info, idx }));
  }
  showOwned() {
    this.lab_mineralNum.text = `${getGood(CCYID.Dragon)}`;
  }
  private showOpenTime() {
    const { isOccupyMineField, beginningOrEndTime } = mines();
    this.openState.text = isOccupyMineField ? '抢夺进行中' : '距下次开放抢夺';
    // The model keeps milliseconds, the formatter takes seconds.
    this.openTime.text = secToHMS(beginningOrEndTime / 1000);
  }
  private onMountainsSelected(id: number) {
    // Tapping the chosen area again neither fades the hill nor asks the server.
    if (id === mines().DragonSelectedId) return;
    mines().DragonSelectedId = id;
    // The fade does not hold up the request that follows; the two run side by side.
    tween(this.mountainsVss).to(FADE, { opacity: 0 }).to(FADE, { opacity: 255 }).start();
    this.ask();
  }
}
