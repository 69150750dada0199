/*
 * Switches between two panels for one building, by whether it has been built. Setting data fills
 * in name, text and picture, shows the fitting panel and hands the id to that panel alone.
 */
import { Label, Node, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { buildings } from '../../data/building/BuildingModel';
import { ResKeeper } from '../../res/ResKeeper';
import { BuildPanel } from './BuildPanel';
import { UpgradePanel } from './UpgradePanel';

/** A building's page beside the tree: what opens it, or what its next step takes. */
export class BasilikabuildDetails extends ResKeeper {
  private jzName = ref(Label);
  private jzTip = ref(Label);
  private land = ref(Node);
  private jzIcon = ref(Sprite);
  private construction = ref(BuildPanel);
  private step = ref(UpgradePanel);

  set data(id: number) {
    const { name, upIcon, buildexplain } = ConfigHelper.getBuildingConfig(id)!,
      isBuilt = buildings().hasBuilt(id);
    this.jzName.text = name;
    this.jzTip.text = buildexplain;
    this.setSprite('images/map/upMap/' + upIcon, this.jzIcon);
    // This must come before construction.data, whose setter decides the same node's active again:
    // with an open_level of 0 it hides the panel, and this line would bring it back.
    this.land.active = this.construction.node.active = !isBuilt;
    this.step.node.active = isBuilt;
    if (isBuilt) this.step.data = id;
    else this.construction.data = id;
  }
}
