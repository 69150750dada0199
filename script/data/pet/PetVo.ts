import { ConfigHelper } from '../../config/ConfigHelper';
import type { PetConfig, ShopItemConfig } from '../../config/rows';
import { numbersIn } from '../disciple/lists';

/** One of the player's mounts. It can be shown wherever a reward can. */
export class PetVo {
  id = 0;
  /** disciple who rides it; 0 or less: nobody */
  employeeId = 0;
  combat = '';
  hp = 0;
  attack = 0;
  intelligence = 0;
  /** politics */
  magic = 0;
  speed = 0;
  level = 0;
  /** what its levels have eaten */
  levelCost = 0;
  /** the scores that washing has given its parts, joined by "|" */
  part = '';
  readonly count = 1;
  readonly base: ShopItemConfig;
  readonly petConfig: PetConfig;

  constructor(readonly petId: number) {
    this.base = ConfigHelper.getShopItemConfig(petId)!;
    this.petConfig = ConfigHelper.getPetConfig(petId)!;
  }

  get isRidden() {
    return this.employeeId > 0;
  }
  get isTrained() {
    return this.level !== this.petConfig.level;
  }
  /** Nobody rides, trained or washed it: only such mounts are let go or bred. */
  get isSpare() {
    return !this.isRidden && !this.isTrained && numbersIn(this.part).every(score => score <= 0);
  }
}
