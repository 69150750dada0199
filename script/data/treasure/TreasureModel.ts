import { EventMgr } from '../../common/EventMgr';
import { modelOf } from '../../common/ModelMgr';
import { ModelEnum } from '../../misc/ConfigModel';
import { GameEvent } from '../../misc/EventConst';
import { sendOnce } from '../../network/sendOnce';
import { receive, send } from '../../network/talk';
import {
  WeaponGetWeaponInfoOkPro,
  WeaponGetWeaponInfoPro,
  WeaponSynPieceWeaponPro,
} from '../../proto/weapon';
import { TreasureVo } from './TreasureVo';

/** The player's treasures, the strongest first. */
export class TreasureModel {
  isInit = false;
  private treasures = new Map<number, TreasureVo>();

  constructor() {
    receive(WeaponGetWeaponInfoOkPro, this.initTreasures, this);
  }

  getAllMap() {
    return this.treasures;
  }
  requestTreasureList() {
    send(WeaponGetWeaponInfoPro, { ids: [], weaponIds: [] });
  }
  /** Makes so many treasures of a kind out of their chips. */
  requestMergeChip(count: number, weaponId: number) {
    return sendOnce(WeaponSynPieceWeaponPro, { count, weaponId });
  }

  /** Takes in the records that a list carries; all others stay as they are. */
  private initTreasures(list: WeaponGetWeaponInfoOkPro) {
    list.ids.forEach((id, place) => {
      const treasure = this.treasures.get(id) ?? new TreasureVo(list.weaponIds[place]!);
      this.treasures.set(
        id,
        Object.assign(treasure, {
          id,
          employeeId: list.employeeIds[place],
          combat: list.combats[place],
          hp: list.hps[place],
          attack: list.attacks[place],
          intelligence: list.intelligences[place],
          speed: list.speeds[place],
          level: list.levels[place],
          upgrade: list.upgrades[place],
          upLevel: list.upLevels[place],
          star: list.stars[place],
        }),
      );
    });
    const byCombat = [...this.treasures].sort(([, one], [, other]) => +other.combat - +one.combat);
    this.treasures = new Map(byCombat);
    if (!this.isInit) EventMgr.raiseEvent(GameEvent.TREASURE_INIT);
    this.isInit = true;
    EventMgr.raiseEvent(GameEvent.TREASURE_UPDATE);
    EventMgr.raiseEvent(GameEvent.UPDATE_BAG);
  }
}

export const treasures = modelOf(ModelEnum.TreasureModel, TreasureModel);
