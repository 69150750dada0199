import { Label, ref, Sprite } from '@engine';
import { EventMgr } from '../../common/EventMgr';
import { buildings } from '../../data/building/BuildingModel';
import { AppConst } from '../../misc/AppConst';
import { GameEvent } from '../../misc/EventConst';
import type { UIID } from '../../misc/UIID';
import { receive } from '../../network/talk';
import { BuildingUpgradeBuildingOkPro } from '../../proto/building';
import { hall } from '../../ui/hall';
import { UIView } from '../../ui/UIView';
import { UpgradePanel } from './UpgradePanel';

/** The next step of a building. */
export class ArchitectureUpView extends UIView {
  private jzIcon = ref(Sprite);
  private jzName = ref(Label);
  private output = ref(Label);
  private step = ref(UpgradePanel);
  private id = 0;

  onOpen(below: UIID | 0, args?: { type: number }) {
    super.onOpen(below);
    if (!args) return;
    this.id = args.type;
    if (AppConst.taskOpen) this.step.onLead = () => this.lead();
    this.draw();
    EventMgr.addEventListener(GameEvent.BUILDING_INFO_UPDATE, this.draw, this);
    receive(BuildingUpgradeBuildingOkPro, this.close, this);
  }
  private draw() {
    const building = buildings().getBuildingVo(this.id);
    if (!building) return this.close();
    const { buidingConfig, buildingLevel } = building.DasicsData,
      { name, upIcon, max_level, coin_id } = buidingConfig;
    if (buildingLevel >= max_level) return this.close();
    this.setSprite('images/map/upMap/' + upIcon, this.jzIcon);
    this.jzName.text = name;
    this.output.node.parent!.active = coin_id > 0;
    this.output.text = `产量:${building.output}`;
    this.step.data = this.id;
  }
  private lead() {
    hall()?.onMoveArchitecture(this.id);
    this.close();
  }
}
