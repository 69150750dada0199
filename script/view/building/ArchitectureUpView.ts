/*
 * Shows a building's picture, name and output above the panel for its next upgrade. onOpen() takes
 * the id, wires the panel's callbacks and draws; afterwards the two update events call draw()
 * again with the same id. The screen closes when the upgrade is done, when the building is
 * unknown, or when there is no further level.
 */
import { Label, ref, Sprite } from '@engine';
import { buildings } from '../../data/building/BuildingModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { leadToBuilding } from '../../screens/ways';
import { UpgradePanel } from './UpgradePanel';

/** The next step of a building. */
export class ArchitectureUpView extends UIView {
  private jzIcon = ref(Sprite);
  private jzName = ref(Label);
  private output = ref(Label);
  private step = ref(UpgradePanel);
  private id = 0;

  /** Who was sent here to find the building is led to it. */
  onOpen(below: UIID | 0, args?: { type: number; isSent?: boolean }) {
    if (!args) return;
    this.id = args.type;
    // Only who was sent here gets the way to the building; otherwise the panel keeps its own
    // onLead.
    if (args.isSent) this.step.onLead = () => leadToBuilding(this.id);
    this.step.onRaised = () => this.close();
    this.draw();
    for (const event of [GameEvent.BUILDING_INFO_UPDATE, GameEvent.MINEINFO_INFO_UPDATE])
      EventMgr.addEventListener(event, this.draw, this);
  }
  private draw() {
    const building = buildings().getBuildingVo(this.id);
    if (!building) return this.close();
    const { buidingConfig, buildingLevel } = building.DasicsData,
      { name, upIcon, max_level, coin_id } = buidingConfig;
    // Also ends the screen when an update brings the building to its highest level.
    if (buildingLevel >= max_level) return this.close();
    this.setSprite('images/map/upMap/' + upIcon, this.jzIcon);
    this.jzName.text = name;
    // The parent is hidden, not just the label, so whatever surrounds the number goes with it for
    // buildings that yield nothing.
    this.output.node.parent!.active = coin_id > 0;
    this.output.text = `产量:${building.output}`;
    this.step.data = this.id;
  }
}
