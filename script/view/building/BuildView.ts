import { Label, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { buildings } from '../../data/building/BuildingModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { leadToBuilding } from '../../screens/ways';
import { BuildPanel } from './BuildPanel';

/** A building that is not there yet: what it is, what opens it, and the word to build it. */
export class BuildView extends UIView {
  private jzIcon = ref(Sprite);
  private jzName = ref(Label);
  private jzTip = ref(Label);
  private construction = ref(BuildPanel);

  /** Who was sent here to find the building is led to it. */
  onOpen(below: UIID | 0, { type, isSent }: { type: number; isSent?: boolean }) {
    const { name, upIcon, buildexplain } = ConfigHelper.getBuildingConfig(type)!;
    this.setSprite('images/map/upMap/' + upIcon, this.jzIcon);
    this.jzName.text = name;
    this.jzTip.text = buildexplain;
    if (isSent) this.construction.onLead = () => leadToBuilding(type);
    this.construction.data = type;
    // it may hear that also after a lost connection, and no answer
    EventMgr.addEventListener(
      GameEvent.BUILDING_INFO_UPDATE,
      () => (buildings().hasBuilt(type) ? this.close() : (this.construction.data = type)),
      this,
    );
  }
}
