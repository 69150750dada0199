import { ConfigHelper } from '../../config/ConfigHelper';
import type { ShopItemConfig, WeaponConfig } from '../../config/rows';

/** One of the player's treasures. It can be shown wherever a reward can. */
export class TreasureVo {
  id = 0;
  /** disciple who wears it, 0 for nobody */
  employeeId = 0;
  combat = '';
  hp = 0;
  attack = 0;
  intelligence = 0;
  speed = 0;
  level = 0;
  /** its grade, from 1 */
  upgrade = 0;
  /** steps taken within the grade */
  upLevel = 0;
  star = 0;
  // the rank to which it has been washed, and what it has won by that
  breakLevel = 0;
  randomHp = 0;
  randomAttack = 0;
  readonly count = 1;
  readonly base: ShopItemConfig;
  readonly weaponConfig: WeaponConfig;

  constructor(readonly weaponId: number) {
    this.base = ConfigHelper.getShopItemConfig(weaponId)!;
    this.weaponConfig = ConfigHelper.getWeaponConfig(weaponId)!;
  }

  /** nobody wears it, and nobody has ever raised it */
  get isPristine() {
    const { employeeId, level, upLevel, star, upgrade } = this;
    return !employeeId && !level && !upLevel && !star && upgrade === 1;
  }
}
