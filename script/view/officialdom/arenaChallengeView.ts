/*
 * Lists the holders of one post and lets the player challenge them. onOpen notes the stage, ask
 * fetches the holders by it, and onRefreshEnemyListOk turns the answer into the rows that onCell
 * draws. A tap on a row goes through challenge to the server, and the record that comes back opens
 * a battle or a plain result. A victory or a refusal asks for the list again, since the ranks
 * shown may no longer hold.
 */
import { clock, Label, List, ref, RichText, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { battle } from '../../data/battle/BattleModel';
import { officialdom } from '../../data/officialdom/OfficialdomModel';
import { getPlayerInformation } from '../../data/player/PlayerInfoVo';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { FightSceneType, RuleExplain, TiliType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { ContendChallengeEnemyOkPro, ContendRefreshEnemyListOkPro } from '../../proto/contend';
import { TipsMgr } from '../../screens/TipsMgr';
import { opens, uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { secToHMS } from '../../utils/durations';
import { arenaChallengeItem, type Holder } from './arenaChallengeItem';

/** lower ids are made up by the game */
const FIRST_PLAYER = 100_000;

/** Those who hold one post, their first above them all. */
export class arenaChallengeView extends UIView {
  rules = RuleExplain.MofficialdomExplain;
  private postName = ref(Label);
  private headFrame = ref(Sprite);
  private theName = ref(Label);
  private remainingTimes = ref(RichText);
  private time = ref(Label);
  private challengeList = ref(List);
  private stage = 0;
  private holders: Holder[] = [];

  init() {
    this.taps({ buyBtn: opens(UIID.UIBuyPhysicalStrength, TiliType.Arena) });
    // Runs for each row the list shows; the tap is set together with the data, so it belongs to
    // the holder in view.
    this.challengeList.onCell = (cell, i) => {
      const row = cell.get(arenaChallengeItem)!,
        holder = this.holders[i]!;
      row.data = holder;
      row.onChallenge = () => this.challenge(holder);
    };
    // The countdown needs a redraw every second, while the tries change only with an answer or the
    // event.
    this.schedule(this.showRecovery, 1);
    this.keepsAsking();
  }
  onOpen(below: UIID | 0, stage: number | string) {
    this.stage = Number(stage);
    this.postName.text = ConfigHelper.getContendConfig(this.stage)?.name ?? '';
    EventMgr.addEventListener(GameEvent.EXIT_CONSOTTIA_COMPLETE, this.showTries, this);
  }
  ask() {
    officialdom().onGetContendInfo();
    // A stage of 0 means that onOpen has not run yet, and there is no post to ask for.
    if (this.stage) officialdom().onRefreshEnemyList(this.stage)?.answered(this.onRefreshEnemyListOk, this);
  }

  private onRefreshEnemyListOk({
    topPlayerInfo,
    employeeId,
    enemyInfos,
    ranks,
    incomes,
  }: ContendRefreshEnemyListOkPro) {
    const top = getPlayerInformation(topPlayerInfo),
      isMadeUp = top && top.id < FIRST_PLAYER,
      whole = isMadeUp ? ConfigHelper.getNpcEmployeeConfig(employeeId)?.whole_icon : employeeId;
    this.theName.text = top?.name ?? '';
    this.setSprite((isMadeUp ? AppConst.npcempWhole : AppConst.empWhole) + whole, this.headFrame);
    // The lists of the answer match by place. An entry that gives no player is dropped, but i
    // still counts it, so the third holder keeps ranks[2] even when the second is missing.
    this.holders = enemyInfos.flatMap((text, i) => {
      const who = getPlayerInformation(text);
      return who ? { who, income: incomes[i]!, rank: ranks[i]!, stage: this.stage } : [];
    });
    // Set after the holders, because the cells read them by index.
    this.challengeList.count = this.holders.length;
    this.showTries();
  }
  private showTries() {
    const tries = `${officialdom().getPropsNum()}/${officialdom().getPropsMaxNum()}`;
    this.remainingTimes.text = `<color=#F0E8E3>今日剩余次数：</c><color=#21E52A>${tries}</color>`;
    this.showRecovery();
  }
  private showRecovery() {
    // The moment of the next recovery, in seconds, while the clock runs in milliseconds. -1 or no
    // answer yet hides the countdown, and a moment already past shows zero.
    const next = officialdom().contendListInfo?.mobilityInfo[1] ?? -1;
    this.time.node.active = next !== -1;
    this.time.text = secToHMS(Math.max(0, next - Math.floor(clock.now() / 1000)));
  }

  private challenge({ stage, rank }: Holder) {
    if (officialdom().getPropsNum() > 0)
      officialdom()
        .onChallengeEnemy(stage, rank)
        ?.answered(this.onChallengeEnemyOk, this)
        .failed(this.ask, this);
    else TipsMgr.showTips('体力不足!');
  }
  private onChallengeEnemyOk(record: ContendChallengeEnemyOkPro) {
    // Without a fight scene there is nothing to play, so the result opens at once; a sweep ends
    // this way.
    if (record.fightScene === FightSceneType.None)
      uiManager.open(UIID.UIBattleResult, { combatData: record });
    else battle().goBattle(record);
    if (record.playerWinSign) this.ask();
  }
}
