/*
 * Shows a kind of mount with the values of its table row, or another player's mount with its own
 * values. `onOpen` decides whether the arrows may be used, and `show` draws everything and gives
 * the arrows their next target, so browsing is `show` calling itself through a tap.
 */
import { Button, Label, ref, Sprite } from '@engine';
import { Each, qualityColor } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { SharedMount } from '../../data/pet/PetInfoVO';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { currencyConvert } from '../../utils/format';
import { getPetColorType } from '../../utils/names';
import { MountStand } from './MountStand';

interface Args {
  mountId: number;
  /** stays with this one: no arrows lead to the mounts from which it is bred and into which it can be */
  isShow?: boolean;
  /** another player's mount; otherwise it is shown as it is when it comes */
  data?: SharedMount;
}

/** A kind of mount, or somebody's. */
export class MountPreView extends UIView {
  private stand = ref(MountStand);
  private petName = ref(Label);
  private petQuality = ref(Sprite);
  private description = ref(Label);
  private fightValue = ref(Label);
  private stats = ref(Each);
  private leftBtn = ref(Button);
  private rightBtn = ref(Button);

  onOpen(below: UIID | 0, { mountId, isShow = false, data }: Args) {
    // Somebody's mount is not browsed even without `isShow`, because `data` belongs to this one
    // mount and has no values for its relatives.
    this.show(mountId, !isShow && !data, data);
  }
  private show(kind: number, isBrowsing: boolean, mount?: SharedMount) {
    const row = ConfigHelper.getPetConfig(kind);
    // An id without a row leaves the screen as it was.
    if (!row) return;
    // Values and names are joined by place, so both branches must keep the order of `names`: `hp`
    // goes second, under 统率, and `magic` or `mp` fourth, under 政治.
    const { attack, intelligence, magic, hp, speed, upgrade_id, target_id } = row,
      values = mount
        ? [mount.atk, mount.hp, mount.intelligence, mount.mp, mount.speed]
        : [attack, hp, intelligence, magic, speed],
      names = ['武力：', '统率：', '智力：', '政治：', '速度：'];
    this.stand.value = kind;
    this.petName.text = row.name;
    // `quality_level` counts from 1 and the colours from 0.
    this.petName.accent = qualityColor(row.quality_level - 1);
    this.setCommonSprite(this.petQuality, getPetColorType(row.quality_level), 'Mount');
    this.description.text = row.description;
    this.fightValue.text = currencyConvert(mount ? mount.combatValues : attack);
    this.stats.value = names.map((name, place) => name + currencyConvert(values[place]));
    for (const [button, other] of [
      [this.leftBtn, upgrade_id],
      [this.rightBtn, target_id],
    ] as const) {
      // An id of 0 means that there is no such relative, and its arrow is hidden.
      button.node.active = isBrowsing && other > 0;
      // Set anew at each call, so the arrows lead on from the kind now shown. No mount is passed
      // along, so table values appear.
      button.onTap = () => this.show(other, true);
    }
  }
}
