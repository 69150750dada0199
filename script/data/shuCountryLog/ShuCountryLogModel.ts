import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import type { CharacterConfig } from '../../config/rows';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { CCYID, TiliType } from '../../names/enums';
import { messageOf, receive, send } from '../../network/talk';
import {
  PointsBeginCharacterOkPro,
  PointsBeginCharacterPro,
  PointsChallengeCharacterOkPro,
  PointsChallengeCharacterPro,
  PointsFinishCharacterOkPro,
  PointsFinishCharacterPro,
  PointsGetCharacterHistoryListOkPro,
  PointsGetCharacterHistoryListPro,
  PointsGetCharacterListOkPro,
  PointsGetCharacterListPro,
} from '../../proto/points';
import { TradeBuyCountPro, TradeGetCountInfoPro } from '../../proto/trade';
import { modelOf } from '../modelOf';
import { player } from '../player/PlayerInfoModel';
import { END, FIGHT, gradeWith, isChoice, TRAIT, TRAITS, worthOf } from './lives';

const START = 1,
  SWEEP = 2,
  MOST = 200;

/** Lives of old: who can be lived, and how far the present life has come. */
export class ShuCountryLogModel {
  /** all that the server has said; each year writes into it */
  characterData?: PointsGetCharacterListOkPro;
  /** those whom the player has lived, the next one, and another to look forward to */
  characterList: CharacterConfig[] = [];
  /** whose life is lived, or was begun last */
  curCharacterId = 0;
  /** the option taken last, or -1 for the last fight */
  curOptionId = END;
  /** how the last fight ended: 1 won, 0 lost, -1 if the year had none */
  isWin = -1;
  /** what came of the last choice is still to be told */
  isShowOption = false;
  /** the last year, and its fight */
  exploreDate?: PointsBeginCharacterOkPro;
  resultDate?: PointsFinishCharacterOkPro;
  /** with which the last life has ended */
  lastTraits: number[] = [];
  history?: PointsGetCharacterHistoryListOkPro;
  /** the place of the best life in that history */
  bastIndex = 0;

  constructor() {
    receive(PointsGetCharacterListOkPro, reply => this.onList(reply), this);
    receive(PointsChallengeCharacterOkPro, () => this.sendCharacterList(), this);
    receive(PointsBeginCharacterOkPro, reply => this.onYear(reply), this);
    receive(PointsFinishCharacterOkPro, reply => this.onFinished(reply), this);
    receive(PointsGetCharacterHistoryListOkPro, reply => this.onHistory(reply), this);
  }

  sendCharacterList() {
    return send(PointsGetCharacterListPro);
  }
  challengeCharacter(characterId: number) {
    // the number of sweeps stays as it was
    const { sweepNum } = messageOf(PointsChallengeCharacterPro);
    this.curCharacterId = characterId;
    send(PointsChallengeCharacterPro, { characterId, challengeType: START, sweepNum });
  }
  sweepCharacter(characterId: number, sweepNum: number) {
    return send(PointsChallengeCharacterPro, { characterId, challengeType: SWEEP, sweepNum });
  }
  /** Lives the next year with the option at that place; without a next year it is the last fight. What came of it is
   *  told if `isTold` says so. */
  POINTS_BeginCharacter(index: number, isTold = false) {
    const { nextEvent } = this,
      options = ConfigHelper.getCharacterEventConfig(nextEvent)?.options.split('|') ?? [],
      option = nextEvent === END ? END : Number(options[index] ?? 0);
    if (!send(PointsBeginCharacterPro, { option })) return;
    this.curOptionId = option;
    this.isShowOption = isTold;
  }
  PointsFinishCharacterPro() {
    return send(PointsFinishCharacterPro);
  }
  POINTS_GetCharacterHistoryList(characterId: number) {
    return send(PointsGetCharacterHistoryListPro, { characterId });
  }
  TRADE_GetCountInfo() {
    return send(TradeGetCountInfoPro, { countId: TiliType.Shuguozhi });
  }
  TRADE_BuyCount() {
    return send(TradeBuyCountPro, { countId: TiliType.Shuguozhi, counts: 1 });
  }

  private onList(reply: PointsGetCharacterListOkPro) {
    this.characterData = reply;
    if (reply.nowId > 0) this.curCharacterId = reply.nowId;
    this.characterList = this.listOf(reply);
    EventMgr.raiseEvent(GameEvent.GetCharacterList);
  }
  private listOf({ characterIds, grands }: PointsGetCharacterListOkPro) {
    const all = ConfigManager.getConfig('CharacterConfig')!,
      known = characterIds.flatMap(id => this.getEmployee(id) ?? []),
      list = (this.characterList = known.length ? known : all.slice(0, 1)),
      next = this.getEmployee(list.at(-1)!.next_id);
    const opens = ConfigHelper.getCharacterGrandConfig(grands.at(-1) ?? 0)?.next;
    if (next && known.length && opens && this.isStart(next.id)) list.push(next);
    const preview = this.getEmployee(list.at(-1)!.next_id);
    return preview ? [...list, preview] : list;
  }
  private onYear(reply: PointsBeginCharacterOkPro) {
    const { eventIds, nowId, eventParams, buffIds, property, score, nextEvent } = reply;
    Object.assign(this.characterData!, {
      ...{ eventIds, nowId, buffIds, property, score, nextEvent },
      params: eventParams,
    });
    this.exploreDate = reply;
    if (this.curOptionId === END || ConfigHelper.getCharacterOptionConfig(this.curOptionId)?.type === FIGHT)
      return EventMgr.raiseEvent(GameEvent.SGZ_FIGHTING);
    this.isWin = -1;
    EventMgr.raiseEvent(GameEvent.SHOW_SGZ_PROPERTY);
  }
  /** the fight of this year has been shown */
  onBattleResult(hasWon: boolean) {
    this.isWin = Number(hasWon);
    if (this.curOptionId !== END) this.isShowOption = true;
    EventMgr.raiseEvent(GameEvent.SHOW_SGZ_PROPERTY);
  }
  private onFinished(reply: PointsFinishCharacterOkPro) {
    this.resultDate = reply;
    this.lastTraits = this.traits;
    EventMgr.raiseEvent(GameEvent.SHOW_SGZ_RESULT);
  }
  /** of lives that were worth the same the later one counts as the best */
  private onHistory(reply: PointsGetCharacterHistoryListOkPro) {
    const { weights } = this.getEmployee(reply.characterIds)!,
      worths = reply.property.map(traits => worthOf(weights, traits));
    this.history = reply;
    this.bastIndex = worths.lastIndexOf(Math.max(...worths));
    EventMgr.raiseEvent(GameEvent.SHOW_SGZ_HISTORY);
  }
  /** a cup more to drink */
  TRADE_BuyCountOk() {
    this.characterData!.mobilityInfo[0]!++;
    EventMgr.raiseEvent(GameEvent.UPDATE_SGZ_COUNT);
  }

  get curOmeWine() {
    return this.characterData?.mobilityInfo[0] ?? 0;
  }
  get maxOmeWine() {
    return this.characterData?.mobilityInfo[2] ?? 0;
  }
  /** when the next cup is ready, in epoch seconds; 0 while there are enough */
  get recoverTime() {
    return this.characterData?.mobilityInfo[1] ?? 0;
  }
  get eventIds() {
    return this.characterData?.eventIds ?? [];
  }
  /** what waits for him next year; -1 is the last fight */
  get nextEvent() {
    return this.characterData?.nextEvent ?? 0;
  }
  get nextChoice() {
    const event = ConfigHelper.getCharacterEventConfig(this.nextEvent);
    return event && isChoice(event) ? event : undefined;
  }
  get isDead() {
    return this.isExplore() && this.characterData!.property[TRAIT.physique]! <= 0;
  }
  isExplore() {
    return (this.characterData?.nowId ?? 0) > 0;
  }
  get traits() {
    return TRAITS.map((_, i) => this.getCharacterProperty(i));
  }
  getCharacterProperty(index: number) {
    return Math.max(0, Math.min(MOST, this.characterData?.property[index] ?? 0));
  }

  getEmployee(id: number) {
    return ConfigHelper.getCharacterConfig(id);
  }
  get curEmployee() {
    return this.getEmployee(this.curCharacterId)!;
  }
  /** the disciple who once lived this life */
  getEmployeeInFoById(id: number) {
    const { name } = this.getEmployee(id)!;
    return ConfigManager.getConfig('EmployeeConfig')!.findLast(row => row.name === name);
  }
  /** the general who waits at the end */
  get bossDate() {
    const { name } = ConfigHelper.getNpcConfig(this.curEmployee.boss_id)!;
    return ConfigManager.getConfig('NpcEmployeeConfig')!.findLast(row => row.name === name);
  }

  /** the best grade so far, or 0 */
  getEvaluateById(id: number) {
    const { characterIds = [], grands = [] } = this.characterData ?? {};
    return grands[characterIds.lastIndexOf(id)] ?? 0;
  }
  getGrandById(id: number) {
    return gradeWith(this.getEvaluateById(id));
  }
  /** the character to live next */
  getCharacterId() {
    const last = this.characterData?.characterIds.at(-1);
    if (!last) return this.characterList[0]?.id ?? 0;
    return this.getGrandById(last)?.data.next ? this.getEmployee(last)!.next_id : last;
  }
  isStart(id: number) {
    const before = this.characterList.findLast(({ next_id }) => next_id === id),
      grade = before && this.getGrandById(before.id);
    return (
      player().playerInfo.playerLevel >= this.getEmployee(id)!.level &&
      (!grade || !!grade.data.next) &&
      (id === this.getCharacterId() || !!this.characterData?.characterIds.includes(id))
    );
  }
  isSweep(id: number) {
    return !!this.getGrandById(id)?.data.sweep;
  }
  /** who is to be lived before, and the level that it takes */
  openCondition(id: number) {
    const before = this.characterList.findLast(({ next_id }) => next_id === id);
    return before ? { name: before.name, level: this.getEmployee(id)!.level } : { name: '', level: 1 };
  }
  /** what the next year costs */
  get yearCost() {
    const age = this.eventIds.length || 1,
      { cost_percent = 0 } = ConfigHelper.getCharacterLifeConfig(this.curCharacterId, age) ?? {};
    return { id: CCYID.DIAMONDS, num: Math.floor((this.curEmployee.cost_num * cost_percent) / 1000) };
  }
}
export const lifeStory = modelOf(ShuCountryLogModel);
