/*
 * Fills a page about one city from its config row and sets what its button does. With isBuild the
 * button founds the fief, and the page closes on the answer or on an update that shows the fief as
 * built. Otherwise the button just closes the page. Without args nothing is filled in.
 */
import { Button, Label, ref } from '@engine';
import { Face } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getRewards } from '../../data/bag/goods';
import { buildings } from '../../data/building/BuildingModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/widgets';
import { currencyConvert } from '../../utils/format';

/** What is known of a city of the campaign; a fief can be founded from here. */
export class CheckCityView extends UIView {
  private screenTitle = ref(Label);
  private cityTip = ref(Label);
  private cityType = ref(Label);
  private cityForce = ref(Label);
  private cityCombat = ref(Label);
  private cityCondition = ref(Label);
  private lyReward = ref(TsLayout);
  private buildBtn = ref(Button);

  onOpen(below: UIID | 0, args?: { currentId: number; cityId: number; isBuild: boolean }) {
    if (!args) return;
    // City ids follow the order of conquest: the row with the id before names the city to pass
    // first, and where there is no such row no condition is told.
    const { currentId, cityId, isBuild } = args,
      { name, miaoshu, buildId, force, zhanli, daoju, num } = ConfigHelper.getCityConfig(cityId)!,
      before = ConfigHelper.getCityConfig(cityId - 1);
    this.screenTitle.text = name;
    this.cityTip.text = miaoshu;
    this.cityType.text = `城池类型: ${buildId ? '大型城池(攻占后可建设封地)' : '小型城池(攻占后不可建设封地)'}`;
    this.cityForce.text = `所属势力: ${force}`;
    // The strength is told up to one city ahead: with currentId 10, city 11 shows it and city 12
    // shows "?".
    this.cityCombat.text = `守军战力: ${cityId - currentId > 1 ? '?' : currencyConvert(zhanli)}`;
    this.cityCondition.text = `进入条件: ${before ? `通关城池${before.name}` : '无'}`;
    this.lyReward.data = getRewards(daoju, num);
    this.buildBtn.node.get(Face)!.value = isBuild ? '建造' : '确定';
    this.buildBtn.onTap = () =>
      isBuild ? buildings().onActiveMineBuilding(buildId)?.answered(this.close, this) : this.close();
    // the line may have broken before the answer came
    if (isBuild)
      EventMgr.addEventListener(
        GameEvent.BUILDING_INFO_UPDATE,
        () => buildings().hasBuilt(buildId) && this.close(),
        this,
      );
  }
}
