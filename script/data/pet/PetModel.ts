import { ConfigHelper } from '../../config/ConfigHelper';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { redDotType } from '../../names/enums';
import { receive, send } from '../../network/talk';
import { AccountRoleActorLoginOkPro } from '../../proto/account';
import type { AbstractData } from '../../proto/Base/AbstractData';
import {
  PetDestroyPetPro,
  PetGetPetInfoOkPro,
  PetRandomPetPartPro,
  PetSelfPetPro,
  PetUpGradePetPro,
  PetUpPetLevelPro,
  PetUpdatePetEmployeePro,
} from '../../proto/pet';
import { recordAt } from '../../utils/columns';
import { modelOf } from '../modelOf';
import { RedDotControl } from '../redDot/RedDotControl';
import { HIGHEST_BRED, isAnyBred, LOWEST_BRED } from './breeding';
import { announce } from './newMounts';
import { PetVo } from './PetVo';

type MountList = Omit<PetGetPetInfoOkPro, keyof AbstractData>;

/** The player's mounts. The server tells of them unasked: all at the login, later those that have changed. */
export class PetModel {
  /** the server has told of them all */
  isInit = false;
  /** by their own id, in the order in which they came */
  private mounts = new Map<number, PetVo>();
  private list: PetVo[] = [];

  constructor() {
    receive(AccountRoleActorLoginOkPro, this.expectAll, this);
    receive(PetGetPetInfoOkPro, this.initPets, this);
  }

  getAllPetMap() {
    return this.mounts;
  }
  /** the best quality first, the strongest ahead */
  getAllPetList(): readonly PetVo[] {
    return this.list;
  }
  /** Lists never say that a mount is gone. */
  removePetVo(id: number) {
    this.mounts.delete(id);
    this.list = this.list.filter(mount => mount.id !== id);
  }

  /** Without `isUpLevel` the server only tells what the next level costs. */
  upPetLevel({ id, petId }: PetVo, isUpLevel: boolean) {
    return send(PetUpPetLevelPro, { id, petId, isUpLevel });
  }
  randomPetPart({ id, petId }: PetVo, partIndex: number) {
    return send(PetRandomPetPartPro, { id, petId, partIndex });
  }
  /** Each text joins the mounts that one breeding consumes, all of the kind at the same place. */
  upGradePet(ids: string[], petIds: number[]) {
    const used = ids.flatMap(group => group.split('|').map(Number));
    return send(PetUpGradePetPro, { ids, petIds })?.answered(() => this.onGone(used));
  }
  /** makes it new again */
  destroyPet({ id, petId }: PetVo) {
    return send(PetDestroyPetPro, { id, petId });
  }
  /** lets them go */
  selfPet(ids: number[], petIds: number[]) {
    return send(PetSelfPetPro, { ids, petIds })?.answered(() => this.onGone(ids));
  }
  /** Disciple 0 lets nobody ride it. */
  updatePetEmployee({ id, petId }: PetVo, employeeId: number) {
    return send(PetUpdatePetEmployeePro, { id, petId, employeeId });
  }

  private onGone(ids: number[]) {
    for (const id of ids) this.removePetVo(id);
    this.redRotRefresh();
  }

  /** some mount can be bred */
  isSynthesis() {
    for (let quality = LOWEST_BRED; quality <= HIGHEST_BRED; quality++)
      if (isAnyBred(quality, this.list)) return true;
    return false;
  }
  redRotRefresh() {
    RedDotControl.interest.opeRedDot(redDotType.MountBreeding, this.isSynthesis());
  }

  /** The player enters the game once more: the list that follows has all of them. */
  private expectAll() {
    this.isInit = false;
  }
  /** Adds and updates, so that whoever shows a mount goes on with it. What a whole list leaves out has gone meanwhile. */
  initPets(list: MountList) {
    const news: PetVo[] = [];
    if (!this.isInit)
      for (const { id, petId } of this.list)
        if (list.petIds[list.ids.indexOf(id)] !== petId) this.removePetVo(id);
    for (let place = list.ids.length - 1; place >= 0; place--) {
      const mount = this.mounts.get(list.ids[place]!) ?? newMount(list.petIds[place]!);
      if (!mount) continue;
      Object.assign(mount, recordIn(list, place));
      if (!this.mounts.has(mount.id)) news.push(mount);
      this.mounts.set(mount.id, mount);
    }
    this.list = [...this.list, ...news].sort(
      (one, other) =>
        other.base.quality_type - one.base.quality_type || parseInt(other.combat) - parseInt(one.combat),
    );
    if (this.isInit) announce(news);
    this.isInit = true;
    EventMgr.raiseEvent(GameEvent.PET_UPDATE);
    this.redRotRefresh();
  }
}

function newMount(kind: number) {
  if (ConfigHelper.getPetConfig(kind) && ConfigHelper.getShopItemConfig(kind)) return new PetVo(kind);
  console.error(`no mount ${kind}`);
}
const recordIn = (list: MountList, place: number): Partial<PetVo> =>
  recordAt(list, place, 'id employeeId combat hp attack intelligence magic speed level levelCost part');

export const pets = modelOf(PetModel);
