import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import type { WeaponConfig } from '../../config/rows';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { FindStatus, SuitStatus } from '../../names/enums';
import { receive, send } from '../../network/talk';
import { AccountRoleActorLoginOkPro } from '../../proto/account';
import {
  WeaponActiveWeaponRelationPro,
  WeaponDestroyWeaponOkPro,
  WeaponDestroyWeaponPro,
  WeaponGetWeaponInfoOkPro,
  WeaponGetWeaponInfoPro,
  WeaponGetWeaponRelationInfoOkPro,
  WeaponGetWeaponRelationInfoPro,
  WeaponGetWeaponsStatusOkPro,
  WeaponGetWeaponsStatusPro,
  WeaponRandomWeaponPro,
  WeaponReceiveWeaponPro,
  WeaponRecordWeaponRandomPro,
  WeaponSelfWeaponPro,
  WeaponSynPieceWeaponPro,
  WeaponUpStarWeaponOkPro,
  WeaponUpStarWeaponPro,
  WeaponUpWeaponLevelPro,
  WeaponUpgradeWeaponPro,
  WeaponWearWeaponPro,
} from '../../proto/weapon';
import { recordAt } from '../../utils/columns';
import { stacked } from '../../utils/stacks';
import { numbersIn } from '../disciple/lists';
import { modelOf } from '../modelOf';
import { announce } from './newTreasures';
import { TreasureVo } from './TreasureVo';

/** The player's treasures, the book of all kinds, and the suits that they form. */
export class TreasureModel {
  /** the server has told of them all */
  isInit = false;
  /** the player is asked before he gives up a wash that would make the treasure stronger */
  giveUpTip = true;
  /** by their own id, the strongest first */
  treasures = new Map<number, TreasureVo>();
  /** by kind, as far as the book has been asked for */
  private finds = new Map<number, FindStatus>();
  suits = new Map<number, SuitStatus>();

  constructor() {
    receive(AccountRoleActorLoginOkPro, this.expectAll, this);
    receive(WeaponGetWeaponInfoOkPro, this.initTreasures, this);
    receive(WeaponGetWeaponsStatusOkPro, this.onAllTreasureInfoOk, this);
    receive(WeaponGetWeaponRelationInfoOkPro, this.onTreasureSuitOk, this);
    // lists never say that a treasure is gone
    receive(WeaponUpStarWeaponOkPro, ({ materials }) => this.removeTreasures(materials), this);
    receive(WeaponDestroyWeaponOkPro, this.onDestroyWeaponOk, this);
  }

  getAllMap() {
    return this.treasures;
  }
  /** with the number of each: those of a kind that nobody has raised are all alike */
  get piles() {
    return stacked(this.treasures.values(), ({ isPristine, weaponId }) => isPristine && weaponId);
  }
  /** what a further star may consume */
  getMaterials(id: number) {
    const { weaponId } = this.treasures.get(id)!;
    return [...this.treasures.values()]
      .filter(other => other.id !== id && other.weaponId === weaponId && other.isPristine)
      .map(other => other.id);
  }

  getOwnTreasure(kind: number) {
    return this.finds.get(kind);
  }
  suitStatus(id: number) {
    return this.suits.get(id) ?? SuitStatus.Incomplete;
  }
  isGetSuitAllTreasure(suit: number) {
    const { weapon_ids } = ConfigHelper.getWeaponRelationConfig(suit)!;
    return numbersIn(weapon_ids).every(kind => this.finds.get(kind));
  }
  /** all kinds by their aptitude, the highest first */
  getTreasuresQualityDown() {
    const kinds = ConfigManager.getConfig('WeaponConfig') ?? [],
      aptitudes = [...new Set(kinds.map(({ aptitude }) => aptitude))].sort((one, other) => other - one);
    return new Map<number, WeaponConfig[]>(
      aptitudes.map(aptitude => [aptitude, kinds.filter(kind => kind.aptitude === aptitude)]),
    );
  }
  /** a reward waits in the book */
  getTJState() {
    return [...this.finds].some(
      ([kind, status]) => status === FindStatus.Rewarding && ConfigHelper.getWeaponConfig(kind)!.reward > 0,
    );
  }
  /** what a wash costs at a rank, and how far it can lead */
  getAddSoulDataByQualityAndLevel(aptitude: number, level: number) {
    const rows = ConfigManager.getConfig('WeaponUpgradeConfig')!;
    return rows.findLast(row => row.aptitude === aptitude && row.level === level);
  }
  /** a suit can be activated */
  getTZState() {
    return [...this.suits.values()].includes(SuitStatus.Ready);
  }

  requestTreasureList() {
    return send(WeaponGetWeaponInfoPro, { ids: [], weaponIds: [] });
  }
  /** Makes so many treasures of a kind out of their chips. */
  requestMergeChip(count: number, weaponId: number) {
    return send(WeaponSynPieceWeaponPro, { count, weaponId });
  }
  /** With `showItem` the server only tells what would come back. */
  requestDecomposeTreasure(showItem: boolean, ids: number[], weaponIds: number[]) {
    return send(WeaponSelfWeaponPro, { showItem, ids, weaponIds })?.answered(reply => {
      reply.isShowDrug = showItem;
      if (!showItem) this.removeTreasures(ids);
    });
  }
  requestResetTreasure(showItem: boolean, id: number, weaponId: number) {
    return send(WeaponDestroyWeaponPro, { showItem, id, weaponId });
  }
  /** Disciple 0 takes it off. */
  requestPutOnTreasure(id: number, weaponId: number, employeeId: number, index: number) {
    return send(WeaponWearWeaponPro, { id, weaponId, employeeId, index });
  }
  /** breaks through to the next grade */
  requestRankUp(id: number, weaponId: number) {
    return send(WeaponUpgradeWeaponPro, { id, weaponId });
  }
  /** refines by a step */
  requestRandom(id: number, weaponId: number) {
    return send(WeaponRandomWeaponPro, { id, weaponId });
  }
  /** 1 keeps what the last wash has brought, 0 gives it up */
  operate(id: number, weaponId: number, operation: 0 | 1) {
    return send(WeaponRecordWeaponRandomPro, { id, weaponId, operation });
  }
  /** forges it so many levels higher */
  strength(id: number, upLevel: number) {
    const { weaponId } = this.treasures.get(id)!;
    return send(WeaponUpWeaponLevelPro, { id, weaponId, upLevel });
  }
  requestUpStar(id: number, weaponId: number, materials: number[]) {
    return send(WeaponUpStarWeaponPro, { id, materials, weaponId });
  }
  onGetWeaponRelationInfo(ids: number[]) {
    return send(WeaponGetWeaponRelationInfoPro, { ids });
  }
  requestActiveSuit(id: number) {
    return send(WeaponActiveWeaponRelationPro, { id });
  }
  requestTreasureBook() {
    return send(WeaponGetWeaponsStatusPro);
  }
  /** the reward for the first of a kind */
  onReceiveWeapon(weaponId: number) {
    return send(WeaponReceiveWeaponPro, { weaponId });
  }

  /** The player enters the game once more: the list that follows has all of them. */
  private expectAll() {
    this.isInit = false;
  }
  /** Takes in the records that a list carries, so that whoever shows a treasure goes on with it. What a whole list leaves
   *  out has gone meanwhile; all others stay as they are. */
  private initTreasures(list: WeaponGetWeaponInfoOkPro) {
    if (this.isInit) announce(list.weaponIds, [...this.treasures.values()]);
    else
      for (const [id, { weaponId }] of this.treasures)
        if (list.weaponIds[list.ids.indexOf(id)] !== weaponId) this.treasures.delete(id);
    list.ids.forEach((id, place) => {
      const kind = list.weaponIds[place]!;
      // it could not be shown anywhere
      if (!ConfigHelper.getWeaponConfig(kind)) return console.warn(`no treasure ${kind}`);
      const treasure = this.treasures.get(id) ?? new TreasureVo(kind);
      this.treasures.set(id, Object.assign(treasure, recordIn(list, place)));
      if (this.finds.get(kind) === FindStatus.Never) this.finds.set(kind, FindStatus.Rewarding);
    });
    this.treasures = new Map(
      [...this.treasures].sort(([, one], [, other]) => Number(other.combat) - Number(one.combat)),
    );
    this.isInit = true;
    EventMgr.raiseEvent(GameEvent.TREASURE_UPDATE);
    EventMgr.raiseEvent(GameEvent.UPDATE_BAG);
  }
  private onAllTreasureInfoOk({ weaponId, status }: WeaponGetWeaponsStatusOkPro) {
    weaponId.forEach((kind, place) => this.finds.set(kind, status[place]!));
    EventMgr.raiseEvent(GameEvent.TREASURE_ALL_UPDATE);
  }
  private onTreasureSuitOk({ ids, status }: WeaponGetWeaponRelationInfoOkPro) {
    ids.forEach((id, place) => this.suits.set(id, status[place]!));
    EventMgr.raiseEvent(GameEvent.TREASURE_SUIT_UPDATE);
  }
  // what would come back has not been granted
  private onDestroyWeaponOk(reply: WeaponDestroyWeaponOkPro) {
    if (reply.showItem) reply.isShowDrug = true;
    else this.requestTreasureList();
  }
  private removeTreasures(ids: readonly number[]) {
    for (const id of ids) this.treasures.delete(id);
    EventMgr.raiseEvent(GameEvent.TREASURE_UPDATE);
    EventMgr.raiseEvent(GameEvent.UPDATE_BAG);
  }
}

const recordIn = (list: WeaponGetWeaponInfoOkPro, place: number): Partial<TreasureVo> =>
  recordAt(list, place, 'id employeeId combat hp attack intelligence speed level upgrade upLevel star');

export const treasures = modelOf(TreasureModel);
