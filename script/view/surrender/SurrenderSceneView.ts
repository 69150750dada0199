/*
 * Shows the regions with their locks and leads into the open ones. ask requests the map and the
 * follow list; the map is drawn by show, which runs on opening and at each UPDATE_COPY and reads
 * mapData from the shared visits model. A tap on a region reads the same data to decide between
 * entering and a tip.
 */
import { Button, Node, ref, refs } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { visits } from '../../data/PVECopy/PVECopyModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { Phrase, RuleExplain } from '../../names/enums';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { RegionSpot } from './RegionSpot';
import { StrengthCounter } from './Strength';

/**
 * Puts the level into the configured phrase in place of {0}; SurrenderView uses it too, for
 * generals who are still locked.
 */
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

  init() {
    this.regions.forEach((region, place) => (region.node.get(Button)!.onTap = () => this.enter(place)));
    this.btn_gzlb.get(Button)!.onTap = () => visits().enterGzList();
  }
  onOpen() {
    EventMgr.addEventListener(GameEvent.UPDATE_COPY, this.show, this);
    this.show();
  }
  ask() {
    visits().getMapListData();
    // The way to the follow list is offered only while at least one general is followed.
    visits()
      .getFollowListData()
      ?.answered(({ employeeIds }) => (this.btn_gzlb.active = employeeIds.length > 0), this);
  }

  /** also what the screens over it have asked for */
  private show() {
    const { mapData } = visits();
    // Before the first answer there is no mapData, and the regions stay as they are.
    if (mapData) this.regions.forEach((region, place) => region.show(mapData, place));
    this.strength.show();
  }
  private enter(place: number) {
    const { mapData } = visits();
    // Place 2, if open, enters map 3, since maps count from 1. A locked region names the level it
    // needs, and without map data a tap does nothing.
    if (mapData?.status[place]) visits().enterMap(place + 1);
    else if (mapData) tellLevel(mapData.openLevel[place] ?? 0);
  }
}
