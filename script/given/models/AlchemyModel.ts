/*
 * Turns the parallel columns of server answers into lists of furnaces, recipes and taken drugs,
 * and sends the requests that belong to them. The set methods store an answer and then raise an
 * event, so listeners find the new state when they look. The send methods change nothing here.
 * What the answers leave open is looked up in drugTables, whose functions return undefined, so
 * costs, stages and types fall back to 0.
 */
import { ConfigHelper } from '../../config/ConfigHelper';
import type { ShopItemConfig } from '../../config/rows';
import { getGood } from '../../data/bag/goods';
import { modelOf } from '../../data/modelOf';
import { EventMgr } from '../../events/EventMgr';
import { send } from '../../network/talk';
import {
  BuildingBeginDrugPro,
  BuildingChooseDrugPro,
  type BuildingGetDrugInfoOkPro,
  BuildingGetDrugInfoPro,
  BuildingGetDrugNowPro,
  BuildingOpenDrugPro,
  BuildingReceiveDrugPro,
  BuildingStopDrugPro,
} from '../../proto/unused/building';
import {
  type EmployeeGetDrugInfoOkPro,
  EmployeeGetDrugInfoPro,
  EmployeeUseDrugPro,
} from '../../proto/unused/employee';
import { GameEvent } from '../EventConst';
import type { EatDrugInfo } from '../view/EatDrugNumItem';

/** A furnace. */
export interface DanluData {
  id: number;
  isHave: boolean;
  base?: ShopItemConfig;
  /** what there is of the good that opens it; all of it once it is open */
  danluPiece: number;
  /**
   * setDanluData writes 0 here with each answer, so a value put in from elsewhere lasts only until
   * the next one.
   */
  isCurDanluId: number;
}
/** A recipe. */
export interface DanfangData {
  id: number;
  isHave: boolean;
  base?: ShopItemConfig;
  /** what the tables say of it */
  config?: { stage: number };
}
/** The recipes of one stage. */
export interface AllDanfangData {
  stage: number;
  list: DanfangData[];
  /** how many of them are known */
  curlock: number;
}

/** What tables may say of furnaces, recipes and drugs. The game has none of them: everything counts as the simplest. */
export const drugTables = {
  // The return types name the columns that the model reads, so a function that does find a row can
  // take the place of this one.
  furnace: (_id: number): { cost_item_id: number; cost_item_num: number } | undefined => undefined,
  recipe: (_id: number): { stage: number } | undefined => undefined,
  drug: (_id: number): { type: number } | undefined => undefined,
};
/** drugs with a higher type strengthen the attack, all others the health */
const LAST_OF_HEALTH = 3;

/** Furnaces, recipes, and what disciples have taken. */
export class AlchemyModel {
  getDanluList: DanluData[] = [];
  /** by stage */
  getDanfangMap = new Map<number, AllDanfangData>();
  getAttDrugList: EatDrugInfo[] = [];
  getHpDrugList: EatDrugInfo[] = [];
  getEatExpDrugNum = 0;

  setDanluData({ drugBox, drugBoxOpen }: Pick<BuildingGetDrugInfoOkPro, 'drugBox' | 'drugBoxOpen'>) {
    // The list is built anew, so a reference to the old one goes stale. Columns are matched by
    // place, and a furnace without a flag counts as closed.
    this.getDanluList = drugBox.map((id, place) => {
      const isHave = !!drugBoxOpen[place],
        { cost_item_id = 0, cost_item_num = 0 } = drugTables.furnace(id) ?? {};
      // Without a table row both costs are 0: an open furnace then shows 0 pieces, a closed one
      // whatever getGood(0) returns.
      return {
        id,
        isHave,
        base: ConfigHelper.getShopItemConfig(id),
        danluPiece: isHave ? cost_item_num : getGood(cost_item_id),
        isCurDanluId: 0,
      };
    });
    EventMgr.raiseEvent(GameEvent.DANLU_DATA_UPDATE);
  }
  setDanfangData({ drugBook, drugBookOpen }: Pick<BuildingGetDrugInfoOkPro, 'drugBook' | 'drugBookOpen'>) {
    // Groups outlive an answer, so their counts must start from 0 again. Without this, two known
    // recipes told twice would count as 4. The loop below gives the stage back to the groups it
    // meets.
    for (const group of this.getDanfangMap.values()) group.stage = group.curlock = 0;
    drugBook.forEach((id, place) => {
      const config = drugTables.recipe(id),
        stage = config?.stage ?? 0,
        isHave = !!drugBookOpen[place],
        group = this.getDanfangMap.get(stage) ?? { stage, list: [], curlock: 0 },
        known = group.list.find(recipe => recipe.id === id),
        recipe = { id, isHave, base: ConfigHelper.getShopItemConfig(id), config };
      // A recipe met before is changed in place, so it keeps its position and whoever holds it
      // sees the new state. One that the answer leaves out stays in the list.
      if (known) Object.assign(known, recipe);
      else group.list.push(recipe);
      group.stage = stage;
      group.curlock += Number(isHave);
      this.getDanfangMap.set(stage, group);
    });
    EventMgr.raiseEvent(GameEvent.DANFANG_DATA_UPDATE);
  }
  setDrugInfo({ drugId, drugNum, drugMax, expDrug }: EmployeeGetDrugInfoOkPro) {
    const taken = drugId.map((id, place) => ({
        id,
        curEatNum: drugNum[place] ?? 0,
        maxEatNum: drugMax[place] ?? 0,
      })),
      isAttack = ({ id }: EatDrugInfo) => (drugTables.drug(id)?.type ?? 0) > LAST_OF_HEALTH;
    // The two filters are opposites, so a drug lands in exactly one list. Type 3 is still health
    // and 4 is attack; a drug without a row has type 0 and goes to health.
    this.getAttDrugList = taken.filter(isAttack);
    this.getHpDrugList = taken.filter(drug => !isAttack(drug));
    this.getEatExpDrugNum = expDrug;
    EventMgr.raiseEvent(GameEvent.BUILDING_INFO_UPDATE);
  }

  sendDrugInfoPro(employeeId: number) {
    return send(EmployeeGetDrugInfoPro, { employeeId });
  }
  /**
   * A caller that names no item sends 0 for both the item and its number.
   */
  sendDisEatDrugPro(autoType: number, employeeId: number, itemId = 0, itemNum = 0) {
    return send(EmployeeUseDrugPro, { autoType, employeeId, itemId, itemNum });
  }
  sendGetDrugBoxInfo() {
    return send(BuildingGetDrugInfoPro);
  }
  sendBeginDrug(drugBookId: number, drugBookNum: number) {
    return send(BuildingBeginDrugPro, { drugBookId, drugBookNum });
  }
  sendOpenLockDrug(itemId: number, openType: number) {
    return send(BuildingOpenDrugPro, { itemId, openType });
  }
  sendChooseDrugBox(drugBoxId: number) {
    return send(BuildingChooseDrugPro, { drugBoxId });
  }
  sendGetDrugNow() {
    return send(BuildingGetDrugNowPro);
  }
  sendStopDrug() {
    return send(BuildingStopDrugPro);
  }
  sendReceiveDrug() {
    return send(BuildingReceiveDrugPro);
  }
}

export const alchemy = modelOf(AlchemyModel);
