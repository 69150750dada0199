/*
 * Shows a team's mine with its earnings and time, a team without a mine, or a locked team with the
 * condition that opens it. The data setter takes one index out of the answer's parallel lists and
 * keeps type and place, which the two buttons use later. For the player's own team the main button
 * buys more time, for revenge it leads to the mine. onChanged runs when the countdown ends and
 * when a purchase is answered.
 */
import { Button, Countdown, Label, Node, ref, RichText, setGray, Sprite } from '@engine';
import { Face } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { mines } from '../../data/dragonVenture/DragonVentureModel';
import { CCYID, Feature, MINE_HOUR_PRICE } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { PvpGetPvpTeamListOkPro } from '../../proto/pvp';
import { setCostColor } from '../../res/nodes';
import { ResKeeper } from '../../res/ResKeeper';
import { hasGood } from '../../screens/cost';
import { uiManager } from '../../screens/UIManager';
import { secToHMS } from '../../utils/durations';
import { currencyConvert } from '../../utils/format';

export enum ContingentUse {
  Own = 1,
  Revenge = 2,
}
/**
 * Read with idx - 1: index 1 is opened by SecondTeam and index 2 by ThirdTeam. Index 0 has no
 * entry, so its place must not be negative.
 */
const FURTHER_TEAMS = [Feature.SecondTeam, Feature.ThirdTeam];

/** A team of the mines: where it digs, or what opens it. */
export class ContingentItem extends ResKeeper {
  private icon = ref(Sprite);
  private node_inTheCollection = ref(Node);
  private node_noOccupyHint = ref(Node);
  private noUnlock = ref(Node);
  private unlockCondition = ref(RichText);
  private earningsVss = ref(Node);
  private lbEarnings = ref(Label);
  private accumulative = ref(Label);
  private lbTime = ref(Countdown);
  private lootConsume = ref(Node);
  private operationBtn = ref(Button);
  private countVss = ref(Node);
  private currentCount = ref(Label);
  private goBtn = ref(Button);
  /** its time is up, or was extended */
  onChanged = () => {};
  private type = ContingentUse.Own;
  private place = 0;

  onLoad() {
    this.lbTime.format = secToHMS;
    this.operationBtn.onTap = () => this.onCilckSelected();
    this.goBtn.onTap = () => this.click_leaveFor();
  }
  set data({ type, data: list, idx }: { type: ContingentUse; data: PvpGetPvpTeamListOkPro; idx: number }) {
    // Above 0 the number is a mine, 0 is a team without one, and below 0 the team is locked.
    const place = list.placeIds[idx]!,
      isHeld = place > 0;
    this.type = type;
    this.place = place;
    const picture = isHeld
      ? ConfigHelper.getDragonPlaceConfig(place)!.mine_pic
      : place < 0
        ? 'kc_wjs2'
        : 'kc_wjs1';
    this.setCommonSprite(this.icon, picture, 'Pve', 'dragonVenture/');
    setGray(this.icon.node, place < 0);
    this.node_inTheCollection.active = this.earningsVss.active = isHeld;
    this.node_noOccupyHint.active = place === 0;
    this.noUnlock.active = this.unlockCondition.node.active = place < 0;
    if (place < 0) this.showCondition(FURTHER_TEAMS[idx - 1]!);
    // Wrapped in an arrow so that onChanged is looked up when the time ends and may be set after
    // the data.
    this.lbTime.onEnd = () => this.onChanged();
    // endTimes is in seconds and the countdown is given milliseconds; a team without a mine gets
    // 0.
    this.lbTime.until = isHeld ? 1000 * list.endTimes[idx]! : 0;
    if (isHeld) this.showEarnings(list, idx);
  }
  private showCondition(functionId: number) {
    const { player_level, vip_level } = ConfigHelper.getFunctionConfig(functionId)!;
    this.unlockCondition.text =
      `<color=#78C14A>等级${player_level}级</c><color=#EDE1C1>或</c>` +
      `<color=#EDA814>VIP${vip_level}级</color><color=#EDE1C1>解锁</c>`;
  }
  private showEarnings({ incomes, receiveNow, addTimeNums }: PvpGetPvpTeamListOkPro, idx: number) {
    const isOwn = this.type === ContingentUse.Own,
      left = addTimeNums[idx]!;
    // Incomes count per second: 2.5 is shown as 150 a minute.
    this.lbEarnings.text = `${currencyConvert(60 * incomes[idx]!)}/分钟`;
    this.accumulative.text = currencyConvert(receiveNow[idx]);
    this.lootConsume.active = this.countVss.active = isOwn;
    this.operationBtn.node.get(Face)!.value = {
      text: isOwn ? '加1小时' : '复仇',
      look: isOwn ? 'jade' : 'red',
    };
    // An own team needs an extension left, so at 0 the button is off; revenge does not depend on
    // the count, which is hidden there.
    this.operationBtn.enabled = !isOwn || left > 0;
    this.currentCount.text = `${left}`;
    setCostColor(this.currentCount.node, left > 0);
  }

  private onCilckSelected() {
    if (this.type === ContingentUse.Revenge) this.strikeBack();
    else if (hasGood(CCYID.JADE, MINE_HOUR_PRICE))
      mines().onAddPvpPlaceEndTime(this.place)?.answered(this.onChanged, this);
  }
  private strikeBack() {
    // Screens of this list that are open are closed before the mine's data is requested.
    for (const screen of [UIID.UIOwnContingent, UIID.UIDragonBattlelog, UIID.UIRevengeView])
      if (uiManager.getUI(screen)) uiManager.close(screen);
    this.click_leaveFor();
  }
  private click_leaveFor() {
    mines().onGetPvpPlaceInfo(this.place);
  }
}
