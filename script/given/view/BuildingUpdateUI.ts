/*
 * Looks up a building, shows its name and levels, and lists the demands of its current step beside
 * those of the following one. The list is built by demandsOf from two table rows, either of which
 * may be absent. An unknown building leaves the screen unfilled.
 */
import { Label, ref, Sprite } from '@engine';
import { Each } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { BuildingLevelConfig } from '../../config/rows';
import { buildings } from '../../data/building/BuildingModel';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { currencyConvert } from '../../utils/format';
import type { BuildingEffect } from './BuildingUpdateItem';

/** What this step of a building asks for, beside the one after it. */
export class BuildingUpdateUI extends UIView {
  private jzIcon = ref(Sprite);
  private jzName = ref(Label);
  private levelLab = ref(Label);
  private levelUpLab = ref(Label);
  private list = ref(Each);

  onOpen(below: UIID | 0, id?: number) {
    const building = buildings().getBuildingVo(id ?? 0)?.DasicsData;
    if (!building) return;
    // There is no step from the highest level on. With a max_level of 10, level 9 has a current
    // step but no next one, and level 10 has neither.
    const { buidingConfig: row, buildingLevel: level } = building,
      stepAt = (at: number) =>
        at < row.max_level ? ConfigHelper.getBuildingLevelConfig(row.id, at) : undefined;
    this.setSprite('images/map/upMap/' + row.upIcon, this.jzIcon);
    this.jzName.text = row.name;
    this.levelLab.text = `Lv${level}`;
    this.levelUpLab.text = `Lv${level + 1}`;
    this.list.value = demandsOf(stepAt(level), stepAt(level + 1));
  }
}

/**
 * Without a current step the list is empty, even the row for the player's level.
 */
function demandsOf(now?: BuildingLevelConfig, next?: BuildingLevelConfig): BuildingEffect[] {
  if (!now) return [];
  // Ids and amounts are lists split at '|' and paired by place. The next step's amounts are
  // matched to the ids of the current step, so both steps must name their materials in the same
  // order. An amount that is absent reads '已满级', while 0 is still shown as a number.
  const amounts = (step?: BuildingLevelConfig) => step?.resource_nums.split('|') ?? [],
    tell = (amount?: number | string) => (amount === undefined ? '已满级' : currencyConvert(amount)),
    later = amounts(next),
    materials = now.resource_ids.split('|').map((id, place) => ({
      effectStr: ConfigHelper.getShopItemConfig(id)?.name ?? '',
      nums: tell(amounts(now)[place]),
      nextEffect: tell(later[place]),
    }));
  return [
    { effectStr: '需求等级', nums: tell(now.player_level), nextEffect: tell(next?.player_level) },
    ...materials,
  ];
}
