/*
 * One panel serves two tabs: setInfo picks the met or the unmet beauties, and the partners getter
 * follows that choice. A summons is checked, sent through the model and marked by isSummons. Its
 * result is picked up when setInfo runs again after the beauties' data has changed. showResult
 * then opens the screen for many, or has the row of a single beauty step forward before her own
 * screen opens.
 */
import { Button, Label, List, Node, ref, tween } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getGood, getReward } from '../../data/bag/goods';
import { guides } from '../../data/guide/GuideModel';
import { beauties } from '../../data/hongyan/HongYanModel';
import { player } from '../../data/player/PlayerInfoModel';
import { GuideBtnEnums, Tunable, GoodId } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { partnerItem } from './partnerItem';

/** seconds of the way to a row, of half its beat, and of the pause before its beauty steps forward */
const WAY = 0.1,
  BEAT = 0.25,
  PAUSE = 0.5;

/** Those whom the player has met, and may summon, or those whom he has not. */
export class PartnerUI extends ResKeeper {
  private list = ref(List);
  private summons = ref(Node);
  private hint = ref(Node);
  private vipLine = ref(Label);
  private energy = ref(Label);
  private plus = ref(Button);
  private randomCommit = ref(Button);
  private commitPartner = ref(Button);
  private isMet = true;

  onLoad() {
    this.list.onCell = (row, place) => this.showRow(row, place);
    // What the bag holds is looked up at the tap: with an invitation there, the screen to use it
    // opens, otherwise the one with the tip about it.
    this.plus.onTap = () =>
      uiManager.open(
        getGood(GoodId.Invitation) ? UIID.UIUseGridItem : UIID.UIUseItemTip,
        getReward(GoodId.Invitation)!,
      );
    this.randomCommit.onTap = () => this.summonOne();
    this.commitPartner.onTap = () => this.summonAll();
    guides().rgMainBtn(GuideBtnEnums.randomCommit, this.randomCommit);
  }
  /** tab 0 or 1 of the hall */
  setInfo(tab: number) {
    const { partnerData } = beauties(),
      { playerVipLevel } = player().playerInfo;
    const isMet = tab === 0;
    // setInfo also runs on each change of the beauties' data, and scrolling then would throw the
    // player back to the top. The comparison must come before isMet is overwritten.
    if (isMet !== this.isMet) this.list.scrollTo(0);
    this.isMet = isMet;
    this.list.count = this.partners.length;
    this.summons.active = this.isMet;
    this.hint.active = !this.isMet;
    this.vipLine.text = this.needsVip;
    // The table is read one row past the player's level: level 0 takes the entry for 1, level 3
    // the entry for 4.
    this.energy.text = `${partnerData.eventNum}/${ConfigHelper.getVipLevelConfig(playerVipLevel + 1)!.partner_event_num}`;
    // This stands after isMet and the count are set, because callForward searches the list that
    // they define.
    this.whenSeen(() => this.showResult());
  }
  showOwned() {
    this.list.refresh();
  }
  private get partners() {
    const { alreadyOwnedPartner, alreadyNoPartner } = beauties();
    return this.isMet ? alreadyOwnedPartner : alreadyNoPartner;
  }
  private showRow(row: Node, place: number) {
    row.get(partnerItem)!.data = this.partners[place]!;
    // Without the check of isMet, the first row of the unmet tab would be given to the guide as
    // well.
    if (!place && this.isMet) guides().rgMainBtn(GuideBtnEnums.firstPartner, row);
  }

  private get oneKeyVip() {
    return Number(ConfigHelper.getDispersionConfig(Tunable.SummonAll)!.value1);
  }
  private get needsVip() {
    return `VIP${this.oneKeyVip}解锁一键传唤`;
  }
  private summonOne() {
    const model = beauties();
    // The flag stays up until the screen with the result closes and lowers it, so a second tap in
    // between sends nothing.
    if (model.isSummons) return;
    if (model.partnerData.eventNum <= 0) return TipsMgr.showTips('次数不足');
    model.isFast = false;
    // A falsy return from commitPartner leaves the flag down, so the next tap is free to try
    // again.
    model.isSummons = !!model.commitPartner(1);
  }
  private summonAll() {
    const model = beauties();
    if (model.isSummons) return;
    if (player().playerInfo.playerVipLevel < this.oneKeyVip) return TipsMgr.showTips(this.needsVip);
    if (model.partnerData.eventNum <= 0) return TipsMgr.showTips('次数不足');
    // isFast is raised together with isSummons, and FastSummonsUI lowers it on opening. The order
    // of the checks matters for the message: a level that is too low is told before a lack of
    // tries.
    model.isFast = model.isSummons = !!model.commitPartner(-1);
  }

  /** What the summons has brought. It is known when the beauties' new values are. */
  private showResult() {
    const { isFast, partnerIds } = beauties();
    // With no ids waiting, an ordinary redraw opens nothing. isFast is tested first, so a fast
    // summons that brought only one beauty still gets the screen for many.
    if (isFast && partnerIds.length) uiManager.open(UIID.UIFastSummonsUI);
    else if (partnerIds.length === 1) this.callForward(partnerIds[0]!);
  }
  private callForward(id: number) {
    // findIndex gives -1 when she isn't in the tab on show, and the maximum turns that into the
    // first row.
    const place = Math.max(
        0,
        this.partners.findIndex(({ config }) => config.id === id),
      ),
      stepForward = () => {
        // another screen may have shown her meanwhile
        if (beauties().partnerIds.length) uiManager.open(UIID.UISummonsUI);
      };
    this.list.scrollToIndex(place, WAY);
    // setInfo may run again before the walk is over, which takes 0.1 + 0.5 + 0.5 = 1.1 seconds.
    // The old walk is stopped so that two don't run side by side and each open the screen.
    this.node.stop();
    tween(this.node)
      .wait(WAY)
      .call(() => this.beat(this.list.cellAt(place)))
      .wait(2 * BEAT + PAUSE)
      .call(stepForward)
      .start();
  }
  private beat(row?: Node | null) {
    // The list may have no cell for that place; the beat is then left out, and the screen still
    // opens on time.
    if (!row) return;
    row.stop();
    tween(row).to(BEAT, { scale: 0.9 }).to(BEAT, { scale: 1 }).start();
  }
}
