import { Label, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { AppConst } from '../../misc/AppConst';
import type { UIID } from '../../misc/UIID';
import { receive } from '../../network/talk';
import { BuildingActiveMineBuildingOkPro } from '../../proto/building';
import { hall } from '../../ui/hall';
import { UIView } from '../../ui/UIView';
import { BuildPanel } from './BuildPanel';

/** A building that is not there yet: what it is, what opens it, and the word to build it. */
export class BuildView extends UIView {
  private jzIcon = ref(Sprite);
  private jzName = ref(Label);
  private jzTip = ref(Label);
  private construction = ref(BuildPanel);

  onOpen(below: UIID | 0, { type }: { type: number }) {
    super.onOpen(below);
    const { name, upIcon, buildexplain } = ConfigHelper.getBuildingConfig(type)!;
    this.setSprite('images/map/upMap/' + upIcon, this.jzIcon);
    this.jzName.text = name;
    this.jzTip.text = buildexplain;
    if (AppConst.taskOpen) this.construction.onLead = () => this.lead(type);
    this.construction.data = type;
    receive(BuildingActiveMineBuildingOkPro, this.close, this);
  }
  private lead(building: number) {
    hall()?.onMoveArchitecture(building);
    this.close();
  }
}
