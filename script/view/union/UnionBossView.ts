/*
 * Shows the union's bosses, the one being looked at, the ranking of damage and the prizes. Every
 * refresh goes through look(), which stores the choice and requests the list; the answer reaches
 * draw(), which fills all parts from that one message. chosen is undefined while the view follows
 * the boss of the day, so a refresh moves on with the union, whereas a choice of an earlier boss
 * survives it. A fight always goes to the present boss, whoever is shown, and afterwards the view
 * returns to the boss of the day.
 */
import { Button, Label, List, Node, Progress, ref, RichText, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getRewards } from '../../data/bag/goods';
import { sociaty } from '../../data/consortia/SociatyModel';
import { type Standing, standingsOf } from '../../data/rank/standings';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { AppConst } from '../../names/AppConst';
import { FightSceneType, LIVES_OF_BOSS, Phrase, redDotType, RuleExplain } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { receive } from '../../network/talk';
import {
  type ConsortiaBeginBossFightOkPro,
  type ConsortiaGetCallBossListOkPro,
  ConsortiaUpdateConsortiaInfoPro,
} from '../../proto/consortia';
import { tell } from '../../screens/phrases';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { ScoreBoxes } from '../../ui/ScoreBoxes';
import { TsLayout } from '../../ui/TsLayout';
import { getGeneralsCorps, getGeneralsForce, getGeneralsWill } from '../../utils/names';
import { leaveWithUnion } from './door';
import { ALL_BEATEN, isOpen, UnionBossItem } from './UnionBossItem';
import { UnionBossRankItem } from './UnionBossRankItem';

/** The bosses that all members wear down together, one after the other. */
export class UnionBossView extends UIView {
  rules = RuleExplain.SociatyCopyExplain;
  private checkpointslist = ref(List);
  private rankList = ref(List);
  private nobody = ref(Node);
  private challengeReward = ref(TsLayout);
  private killReward = ref(TsLayout);
  private progressBar = ref(Progress);
  private chests = ref(ScoreBoxes);
  private bossSprite = ref(Sprite);
  private about = ref(Node);
  private bossName = ref(Label);
  private bossNationality = ref(Label);
  private famousGeneral = ref(Label);
  private archer = ref(Label);
  private remainingTimes = ref(RichText);
  private remainingBlood = ref(Label);
  private cleared = ref(Label);
  private damageBonus = ref(Button);
  private challenge = ref(Button);
  private data?: ConsortiaGetCallBossListOkPro;
  /** whom the player looks at in place of the boss of the day */
  private chosen?: number;
  private standings: Standing[] = [];
  /** the list is still to be turned to the boss of the day */
  private isFresh = true;

  init() {
    // Cells read this.data when they are filled and again when tapped, so draw() has to store the
    // answer before it sets the count.
    this.checkpointslist.onCell = (cell, place) => {
      const item = cell.get(UnionBossItem)!;
      item.show(this.data!, place);
      item.onChoose = () => this.look(this.data!.bossIds[place]);
    };
    this.rankList.onCell = (row, place) => row.get(UnionBossRankItem)!.show(this.standings[place]!);
    this.challenge.onTap = () => this.onChallenge();
    this.damageBonus.onTap = () => this.data && uiManager.open(UIID.UICumulativeDamageView);
  }
  onOpen(below: UIID | 0) {
    leaveWithUnion(this);
    // Taking a chest drops the player's choice, unlike ask(), which keeps it.
    this.chests.onTaken = () => this.look();
    // another member may have struck the one who is shown, or beaten him
    receive(ConsortiaUpdateConsortiaInfoPro, this.ask, this);
  }
  ask() {
    this.look(this.chosen);
  }
  /**
   * Without an id the choice is cleared, and the answer decides which boss is shown.
   */
  private look(bossId?: number) {
    this.chosen = bossId;
    sociaty().onGetCallBossList(bossId)?.answered(this.draw, this);
  }

  private draw(data: ConsortiaGetCallBossListOkPro) {
    // Stored before anything else, since the cells, clearedCount and showDots() read it. If the
    // chosen boss is no longer open, the list is requested again without a choice; chosen is then
    // undefined, so the next answer can't turn back at the same check.
    this.data = data;
    // with a new week the bosses begin anew
    if (this.chosen && !isOpen(data, this.chosen)) return this.look();
    // Choosing the present boss counts as no choice. If 3 is fought now, choosing 3 is forgotten
    // and the view moves on when he falls, while choosing 2 stays.
    if (this.chosen === data.curBossId) this.chosen = undefined;
    this.remainingTimes.text = `<color=#F2EFDD>剩余次数：</c><color=#12FF00>${data.fightNum}</color>`;
    // The standings are replaced before the count, because the rows look themselves up in them.
    this.standings = standingsOf(data.playerRank, data.playerJsonInfo, data.topValue);
    this.rankList.count = this.standings.length;
    this.nobody.active = !this.standings.length;
    this.checkpointslist.count = data.bossIds.length;
    // Later refreshes leave the list where the player has scrolled it; only the first answer and
    // the one after a fight turn it.
    if (this.isFresh) this.checkpointslist.scrollToIndex(data.bossIds.indexOf(data.bossId), 0.3);
    this.isFresh = false;
    this.showBoss(data);
    this.cleared.text = `已通关 ${this.clearedCount}/${data.bossIds.length}`;
    // Comes before showDots(), which asks the chests whether one is ready.
    this.chests.show(this.clearedCount, data.bossKills);
    this.showDots();
  }
  private showBoss({ bossId, bossHp }: ConsortiaGetCallBossListOkPro) {
    const row = ConfigHelper.getConsortiaBossConfig(bossId)!,
      boss = ConfigHelper.getNpcEmployeeConfig(ConfigHelper.getNpcConfig(row.boss_id)?.employee_ids ?? 0);
    this.challengeReward.data = getRewards(row.fight_item_ids, row.fight_item_nums);
    this.killReward.data = getRewards(row.last_item_ids, row.last_item_nums);
    // Without a row for the boss the rewards are already set, but picture, names and health stay
    // as they were.
    if (!boss) return;
    // The health in the table is that of one life, and the bar spans all of them. If the lives
    // together make 8000 and 2000 are left, the share is 0.25 and the label reads 25.00%.
    const share = Number(bossHp) / (LIVES_OF_BOSS * boss.hp);
    this.setSprite(AppConst.npcempWhole + boss.whole_icon, this.bossSprite);
    this.about.active = true;
    this.bossName.text = boss.name;
    this.bossNationality.text = getGeneralsForce(boss.type);
    this.famousGeneral.text = getGeneralsWill(boss.quality);
    this.archer.text = getGeneralsCorps(boss.arms);
    this.progressBar.value = share;
    this.remainingBlood.text = `${(100 * share).toFixed(2)}%`;
  }

  /**
   * The index of the present boss equals the number of those before him: at index 2, two are
   * cleared. The mark for all beaten isn't in the list, so it is handled apart.
   */
  private get clearedCount() {
    const { bossIds, curBossId } = this.data!;
    return curBossId === ALL_BEATEN ? bossIds.length : bossIds.indexOf(curBossId);
  }
  private showDots() {
    // bossHurts runs parallel to theConfig and marks the prizes already taken. With a record of
    // 800, an untaken prize at 500 lights the dot and one at 1000 doesn't.
    const { bossHurts, hurtRecord } = this.data!,
      hasPrize = sociaty().theConfig.some(
        ({ config }, place) => !bossHurts[place] && config.score <= Number(hurtRecord),
      );
    this.damageBonus.node.find('dot')!.active = hasPrize;
    RedDotControl.interest.opeRedDot(redDotType.SociatyEctype, hasPrize || this.chests.isReady);
  }

  /** whoever is shown, the present boss is fought */
  private onChallenge() {
    // Before the first answer there is no data, both values are undefined and the tap does
    // nothing.
    const { curBossId, fightNum } = this.data ?? {};
    if (curBossId === undefined || fightNum === undefined) return;
    if (curBossId === ALL_BEATEN) TipsMgr.showTips('已通关');
    else if (fightNum <= 0) tell(Phrase.NoFightLeft);
    else
      sociaty()
        .onBeginBossFight(curBossId)
        ?.answered(this.onFight, this)
        // another member may have dealt the last blow
        .failed(() => this.ask(), this);
  }
  private onFight(combatData: ConsortiaBeginBossFightOkPro) {
    // A fight without a scene has nothing to replay, so its result is opened at once.
    const hasReplay = combatData.fightScene !== FightSceneType.None;
    uiManager.open(hasReplay ? UIID.UIFightAnimeView : UIID.UIBattleResult, { combatData });
    // Set before look(), so that the coming answer turns the list to the boss of the day again.
    this.isFresh = true;
    this.look();
  }
}
