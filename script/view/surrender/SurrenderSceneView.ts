import { Button, Node, ref, refs } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { visits } from '../../data/PVECopy/PVECopyModel';
import { Phrase, RuleExplain } from '../../names/enums';
import type { EmployeeEmployeeGiftMapGetListOkPro } from '../../proto/employee';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { RegionSpot } from './RegionSpot';
import { StrengthCounter } from './Strength';

export const tellLevel = (level: number) =>
  TipsMgr.showTips(
    (ConfigHelper.getstringConfig(Phrase.SectLevel)?.text || 'not conf').replace('{0}', `${level}`),
  );

/** The map of the four regions where renowned generals live. */
export class SurrenderSceneView extends UIView {
  rules = RuleExplain.Surrender;
  private regions = refs(RegionSpot);
  private strength = ref(StrengthCounter);
  private btn_gzlb = ref(Node);
  private data?: EmployeeEmployeeGiftMapGetListOkPro;

  init() {
    this.regions.forEach((region, place) => (region.node.get(Button)!.onTap = () => this.enter(place)));
    this.btn_gzlb.get(Button)!.onTap = () => visits().enterGzList();
  }
  onOpen() {}
  ask() {
    visits().getMapListData()?.answered(this.onRegions, this);
    visits()
      .getFollowListData()
      ?.answered(({ employeeIds }) => (this.btn_gzlb.active = employeeIds.length > 0), this);
  }

  private onRegions(list: EmployeeEmployeeGiftMapGetListOkPro) {
    this.data = list;
    this.regions.forEach((region, place) => region.show(list, place));
    this.strength.show();
  }
  private enter(place: number) {
    if (!this.data) return;
    if (this.data.status[place]) visits().enterMap(place + 1);
    else tellLevel(this.data.openLevel[place] ?? 0);
  }
}
