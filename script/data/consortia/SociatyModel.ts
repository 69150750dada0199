/*
 * Keeps the latest union replies of the server and derives from them the red dots, the permissions
 * and the events for the screens. Replies enter through handlers registered in the constructor,
 * which store their data before deriving anything from it. The technology dot needs both the union
 * info and the skill levels, so either reply works it out again. The request methods change no
 * state here; their effect shows when a reply or a push comes in.
 */
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { CCYID, redDotType, TaskType, Position } from '../../names/enums';
import { receive, send } from '../../network/talk';
import {
  ConsortiaAllowMemberPro,
  ConsortiaApplyJoinConsortiaPro,
  ConsortiaBeginBossFightPro,
  ConsortiaChangeConsortiaSettingPro,
  ConsortiaChangeMemberPositionPro,
  ConsortiaCreateConsortiaPro,
  ConsortiaDonateConsortiaInfoPro,
  ConsortiaDonateConsortiaMoneyPro,
  ConsortiaExitConsortiaPro,
  ConsortiaGetApprovalMemberListPro,
  ConsortiaGetCallBossListOkPro,
  ConsortiaGetCallBossListPro,
  ConsortiaGetConsortiaInfoOkPro,
  ConsortiaGetConsortiaInfoPro,
  type ConsortiaGetConsortiaListOkPro,
  ConsortiaGetConsortiaListPro,
  ConsortiaGetConsortiaLogListPro,
  ConsortiaGetConsortiaSkillInfoOkPro,
  ConsortiaGetConsortiaSkillInfoPro,
  ConsortiaGetMemberListPro,
  ConsortiaRejectMemberPro,
  ConsortiaRenameConsortiaPro,
  ConsortiaUpConsortiaSkillLevelPro,
  ConsortiaUpdateAuditSettingPro,
  ConsortiaUpdateConsortiaInfoPro,
} from '../../proto/consortia';
import { getGood } from '../bag/goods';
import { modelOf } from '../modelOf';
import { player } from '../player/PlayerInfoModel';
import { RedDotControl } from '../redDot/RedDotControl';
import { SociatySkillData } from './SociatySkillData';

const CURRENT_BOSS = -1;

/** The player's union. All that he asks of the union service goes out from here. */
export class SociatyModel {
  /** as the server told it last; it may be that of a union which the player has left */
  consortiaInfo?: ConsortiaGetConsortiaInfoOkPro;
  /**
   * Missing until the first skill reply. `canStudy` reads it unchecked and must not be called
   * before then.
   */
  skillData?: SociatySkillData;
  BossData?: ConsortiaGetCallBossListOkPro;
  /** rewards for the damage done to bosses, and whether each is claimed: 1 or 0 */
  readonly theConfig = ConfigManager.getConfig('TaskRewardConfig')!
    .filter(({ type }) => type === TaskType.unionBossHurt)
    .map(config => ({ config, bossHurt: 0 }));

  constructor() {
    receive(ConsortiaGetConsortiaInfoOkPro, this.getGetConsortiaInfoOk, this);
    receive(ConsortiaGetConsortiaSkillInfoOkPro, this.onGetConsortiaSkillInfoOk, this);
    receive(ConsortiaUpdateConsortiaInfoPro, this.onUpdateConsortiaInfo, this);
    receive(ConsortiaGetCallBossListOkPro, this.onGetCallBossListOk, this);
    EventMgr.addEventListener(GameEvent.GET_SOCIATY_INFO, this.onGetConsortiaInfo, this);
  }

  /**
   * The info must be stored first: `isInOffice` and `callToStudy` read the field, and would
   * otherwise judge by the former office and level.
   */
  private getGetConsortiaInfoOk(info: ConsortiaGetConsortiaInfoOkPro) {
    this.consortiaInfo = info;
    // others may have answered the applicants, or given his office to somebody else
    RedDotControl.interest.opeRedDot(redDotType.SociatyApplyFor, this.isInOffice && info.applyCount > 0);
    this.callToStudy();
    EventMgr.raiseEvent(GameEvent.SOCIATY_INFO_INIT);
  }
  private onGetConsortiaSkillInfoOk({ skillId, skillLevel }: ConsortiaGetConsortiaSkillInfoOkPro) {
    this.skillData ??= new SociatySkillData();
    // The two lists run in parallel. `setData` merges them, so a reply with one skill leaves the
    // levels of the others alone.
    this.skillData.setData(skillId, skillLevel);
    this.callToStudy();
    EventMgr.raiseEvent(GameEvent.UPDATE_SOCIATY_SKILL);
  }
  private callToStudy() {
    const canStudy = this.skillData?.skillCfgs.some(({ id }) => this.canStudy(id)) ?? false;
    RedDotControl.interest.opeRedDot(redDotType.UnionTechnology, canStudy);
  }
  /** Experience comes quietly; a new level changes more, and is asked for. */
  private onUpdateConsortiaInfo({ coinItemNum, todayExp, consortiaLevel }: ConsortiaUpdateConsortiaInfoPro) {
    const info = this.consortiaInfo;
    if (!info) return;
    // An empty list keeps the old experience, while a 0 is taken over, since `??` replaces only
    // null and undefined.
    info.consortiaExp = coinItemNum[0] ?? info.consortiaExp;
    info.todayExp = todayExp;
    // The stored level stays until the full reply replaces the info. With 3 stored, a push of 4
    // sends a request and a push of 3 doesn't; a second push of 4 before the reply asks again.
    if (info.consortiaLevel < consortiaLevel) EventMgr.raiseEvent(GameEvent.GET_SOCIATY_INFO);
  }
  private onGetCallBossListOk(bosses: ConsortiaGetCallBossListOkPro) {
    this.BossData = bosses;
    // Entry and flag are matched by position, so the filtered rows must be in the order of
    // `bossHurts`. A place missing from that list becomes 0, unclaimed.
    this.theConfig.forEach((entry, i) => (entry.bossHurt = Number(!!bosses.bossHurts[i])));
  }
  /** marks the damage reward of that number, ahead of the server */
  receiveBox(sort: number, isClaimed: boolean) {
    // Matches by the `sort` column, not by position. The next boss list overwrites what is set
    // here.
    for (const entry of this.theConfig)
      if (entry.config.sort === Number(sort)) entry.bossHurt = Number(isClaimed);
  }

  get isLeader() {
    return this.consortiaInfo?.position === Position.Leader;
  }
  /** he decides on applications */
  get isInOffice() {
    // Before any info has come, position 0 is looked up; if it has no row, the answer is false.
    return ConfigHelper.getConsortiaPosition(this.consortiaInfo?.position ?? 0)?.member === 1;
  }
  /** whether the player may join the union at this place of a list */
  isCanJoin(list: ConsortiaGetConsortiaListOkPro, place: number) {
    const { level, combat, room } = this.checksOf(list, place);
    return level && combat && room;
  }
  /** each of the conditions on its own */
  checksOf(list: ConsortiaGetConsortiaListOkPro, place: number) {
    // The list holds columns, and `place` picks the same index from each. A place beyond the end
    // fails all three checks, since comparing with undefined or NaN gives false. Combat goes
    // through Number because texts compare by character, which would put '900' above '1000'.
    const { playerLevel, combat } = player().playerInfo;
    return {
      level: playerLevel >= list.allowLevel[place]!,
      combat: Number(combat) >= Number(list.allowCombat[place]),
      room: list.consortiaCurCount[place]! < list.consortiaMaxCount[place]!,
    };
  }
  /** the art has a next level, which the union's level and the player's merit allow */
  canStudy(id: number) {
    // Both the union level needed and the cost stand in the row of the present level: going from 3
    // to 4 is judged by row 3, and row 4 merely has to exist. A skill never reported counts as
    // level 0. Merit equal to the cost is enough.
    const { present, next } = this.skillData!.stepsOf(id);
    return (
      !!present &&
      !!next &&
      (this.consortiaInfo?.consortiaLevel ?? 0) >= present.consortia_level &&
      getGood(CCYID.xmgx) >= present.level_cost
    );
  }

  onCreateConsortia(consortiaName: string, iconId: number, sign: string) {
    return send(ConsortiaCreateConsortiaPro, { consortiaName, iconId, sign });
  }
  onRenameConsortia(consortiaName: string, iconId: number, sign: string) {
    return send(ConsortiaRenameConsortiaPro, { iconId, consortiaName, sign });
  }
  onGetConsortiaList(content: string) {
    return send(ConsortiaGetConsortiaListPro, { content });
  }
  onApplyJoinConsortia(consortiaId: number) {
    return send(ConsortiaApplyJoinConsortiaPro, { consortiaId });
  }
  /** with his own id the player leaves, with another member's he removes him */
  onExitConsortia(playerId: number) {
    return send(ConsortiaExitConsortiaPro, { playerId });
  }
  onGetMemberList() {
    return send(ConsortiaGetMemberListPro);
  }
  onGetApprovalMemberList() {
    return send(ConsortiaGetApprovalMemberListPro);
  }
  onAllowMember(playerId: number[]) {
    return send(ConsortiaAllowMemberPro, { playerId });
  }
  onRejectMember(playerId: number[]) {
    return send(ConsortiaRejectMemberPro, { playerId });
  }
  onChangeMemberPosition(playerId: number, newPosition: Position) {
    // The change may touch the player's own office, on which `isLeader` and `isInOffice` depend,
    // so the info is fetched again once the server has answered. If `send` returns nothing, no
    // fetch follows.
    return send(ConsortiaChangeMemberPositionPro, { playerId, newPosition })?.answered(
      this.onGetConsortiaInfo,
      this,
    );
  }
  onGetConsortiaInfo() {
    return send(ConsortiaGetConsortiaInfoPro);
  }
  onUpdateAuditSetting(autoAllow: number, allowLevel: number, allowCombat: string, declaration: string) {
    return send(ConsortiaUpdateAuditSettingPro, { declaration, autoAllow, allowLevel, allowCombat });
  }
  onConsortiaChangeConsortiaSetting(notice: string, qq: string, wx: string) {
    return send(ConsortiaChangeConsortiaSettingPro, { notice, qq, wx });
  }
  onGetConsortiaLogList(logType: number) {
    return send(ConsortiaGetConsortiaLogListPro, { logType });
  }
  /** without a boss the present one is meant */
  onGetCallBossList(bossId = 0) {
    // `||` also replaces an explicit 0: 5 is sent as 5, while 0 or no argument becomes -1.
    return send(ConsortiaGetCallBossListPro, { bossId: bossId || CURRENT_BOSS });
  }
  onBeginBossFight(bossId: number) {
    return send(ConsortiaBeginBossFightPro, { bossId });
  }
  onDonateConsortiaInfo() {
    return send(ConsortiaDonateConsortiaInfoPro);
  }
  onDonateConsortiaMoney(donateType: number) {
    return send(ConsortiaDonateConsortiaMoneyPro, { donateType });
  }
  onGetConsortiaSkillInfo() {
    return send(ConsortiaGetConsortiaSkillInfoPro);
  }
  skillUp(consortiaSkillId: number) {
    return send(ConsortiaUpConsortiaSkillLevelPro, { consortiaSkillId });
  }
}

export const sociaty = modelOf(SociatyModel);
