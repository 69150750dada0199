import { Button, Label, Node, ref, RichText } from '@engine';
import { Change, Face, GOOD } from '@kit';
import type { WeaponUpgradeConfig } from '../../config/rows';
import { treasures } from '../../data/treasure/TreasureModel';
import type { TreasureVo } from '../../data/treasure/TreasureVo';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import type { WeaponRandomWeaponOkPro } from '../../proto/weapon';
import { hasGood } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { Materials } from '../../ui/Materials';
import { rankName } from '../../utils/format';
import { TreasureGrowth } from '../../view/treasure/TreasureGrowth';
import { WashedStat } from './WashedStat';

const STONE = 70011;
/** what the main button does */
export enum AddSoulBtnState {
  /** washes */
  Request,
  /** keeps what the wash has brought */
  Record,
}
/** what a wash brings, as far as the server tells it */
interface Wash {
  randomHp?: number;
  randomAttack?: number;
  randomCombat?: number;
}

/** A treasure is washed: each time its strength may rise or fall, and the player keeps the result or gives it up. With
 *  nothing more to win it breaks through to the next rank. */
export class TreasureAddSoulPart extends TreasureGrowth {
  private hp = ref(WashedStat);
  private attack = ref(WashedStat);
  private combat = ref(Change);
  private washBlock = ref(Node);
  private rankBlock = ref(Node);
  private cost = ref(Materials);
  private recordBtn = ref(Button);
  private giveUpBtn = ref(Button);
  private rankUpBtn = ref(Button);
  private rank = ref(Label);
  private condition = ref(RichText);
  private treasure!: TreasureVo;
  private row!: WeaponUpgradeConfig;
  private state = AddSoulBtnState.Request;
  /** of the last wash, until it is kept or given up */
  private won: Wash = {};

  onLoad() {
    this.recordBtn.onTap = () => this.onBtnRecord();
    this.giveUpBtn.onTap = () => this.onBtnGiveUp();
    this.rankUpBtn.onTap = () => this.onBtnRankUp();
  }
  onEnable() {
    EventMgr.addEventListener(GameEvent.TREASURE_UPDATE, this.onRecordOk, this);
  }
  onDisable() {
    EventMgr.removeEventListenerByTarget(this);
  }

  setInfo(treasure: TreasureVo) {
    const { breakLevel, randomHp, randomAttack, weaponConfig } = treasure,
      row = treasures().getAddSoulDataByQualityAndLevel(weaponConfig.aptitude, breakLevel)!,
      isFull = randomHp >= row.max_hp && randomAttack >= row.max_attack;
    Object.assign(this, { treasure, row });
    this.washBlock.active = !isFull;
    this.rankBlock.active = isFull;
    this.updateCost();
    this.updateRank();
    this.setBtnState(AddSoulBtnState.Request);
  }
  private updateCost() {
    this.cost.data = [[STONE, this.row.cost_num]];
  }
  private updateRank() {
    const { breakLevel, level, weaponConfig } = this.treasure,
      { level_limit } = this.row,
      isLast = breakLevel >= weaponConfig.max_upgrade_level;
    this.rank.text = rankName(breakLevel) + (isLast ? '' : ` → ${rankName(breakLevel + 1)}`);
    this.rankUpBtn.node.active = !isLast;
    this.condition.text = isLast
      ? '当前法宝洗炼已到满阶'
      : `<color=${GOOD}>属性提升达到上限</color><br><color=${level >= level_limit ? GOOD : '#474747'}>精炼等级达到${level_limit}级</color>`;
  }
  /** the numbers follow: without a wash that waits there is nothing to win */
  private setBtnState(state: AddSoulBtnState, won: Wash = {}) {
    const { randomHp, randomAttack } = this.treasure,
      { max_hp, max_attack } = this.row,
      isWaiting = state === AddSoulBtnState.Record;
    this.state = state;
    this.won = won;
    this.hp.value = { now: randomHp, most: max_hp, change: won.randomHp ?? 0, isWaiting };
    this.attack.value = { now: randomAttack, most: max_attack, change: won.randomAttack ?? 0, isWaiting };
    this.combat.value = [this.treasure.combat, won.randomCombat ?? this.treasure.combat];
    this.giveUpBtn.node.get(Face)!.value = { gray: !isWaiting };
    this.recordBtn.node.get(Face)!.value = isWaiting ? '保存' : '洗炼';
  }

  private onBtnRecord() {
    const { id, weaponId } = this.treasure;
    if (this.state === AddSoulBtnState.Record) treasures().operate(id, weaponId, 1);
    else if (hasGood(STONE, this.row.cost_num))
      treasures().requestRandom(id, weaponId)?.answered(this.onRandomWeaponOk, this);
  }
  private onRandomWeaponOk(wash: WeaponRandomWeaponOkPro & Wash) {
    const { randomHp, randomAttack, randomCombat } = wash;
    this.setBtnState(AddSoulBtnState.Record, { randomHp, randomAttack, randomCombat });
  }
  private onRecordOk() {
    this.setInfo(this.treasure);
  }

  private onBtnGiveUp() {
    if (this.state === AddSoulBtnState.Request) return TipsMgr.showTips('请先请求洗炼！');
    const isStronger = (this.won.randomCombat ?? 0) > Number(this.treasure.combat);
    if (!isStronger || !treasures().giveUpTip) return this.giveUp();
    uiManager.open(UIID.UICommonWarningTip, {
      topTip: '提示',
      mainString: '当前洗炼有提升战斗力，确认忽略本次注灵吗？',
      extraString: '选择忽略则不返还所消耗道具',
      btnCancelString: '取消',
      btnConformString: '忽略',
      callback1: () => this.giveUp(),
      callback2: () => (treasures().giveUpTip = false),
    });
  }
  private giveUp() {
    const { id, weaponId } = this.treasure;
    this.setBtnState(AddSoulBtnState.Request);
    treasures().operate(id, weaponId, 0);
  }

  private onBtnRankUp() {
    const { id, weaponId, level } = this.treasure;
    if (level < this.row.level_limit) return TipsMgr.showTips('破升等级不足！');
    if (!hasGood(STONE, this.row.upgrade_cost)) return;
    const { treasure } = this,
      before = { ...treasure },
      rank = treasure.breakLevel;
    treasures()
      .requestRankUp(id, weaponId)
      ?.answered(() => uiManager.open(UIID.UITreasureRankUp, { treasure, before, rank }), this);
  }
}
