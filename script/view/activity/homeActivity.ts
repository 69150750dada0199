import { ref, type Prefab } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import type { FunctionConfig } from '../../config/rows';
import { shrinkAct } from '../../data/home/availability';
import { home } from '../../data/home/HomeModel';
import { pagesBehind } from '../../data/home/windows';
import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { actShowType } from '../../names/enums';
import { ResKeeper } from '../../res/ResKeeper';
import { activityBtn } from './activityBtn';
import { ActivityTip } from './ActivityTip';
import { Strip } from './Strip';

/** functions that lead to a window, as long as that has a page */
const WINDOWS = [122, 123],
  /** a button in the vertical strip is larger */
  LARGE = 1.1,
  /** ahead of the others */
  FIRST = -2;

/** The activities and offers of the day, as buttons in two strips at the city's edges. */
export class homeActivity extends ResKeeper {
  /** what a button looks like */
  button!: Prefab;
  private activityLayout = ref(Strip);
  private activityLayout2 = ref(Strip);
  private firstCharge = ref(ActivityTip);
  private buttons = new Map<number, activityBtn>();

  onLoad() {
    EventMgr.addEventListener(GameEvent.ACTIVITY_SHOW_UPDATE, this.initActivityLayout, this);
    EventMgr.addEventListener(GameEvent.PLAYER_INFO_UPDATE, () => home().JudgeFunctionIsOpen(), this);
    // the city's thanks and what they add up to stand where the buttons are
    EventMgr.addEventListener(GameEvent.START_PRESTIGE, () => (this.node.active = false), this);
    EventMgr.addEventListener(GameEvent.CLOSE_PRESTIGE, () => (this.node.active = true), this);
    this.initActivityLayout();
  }

  private initActivityLayout() {
    const rows = ConfigManager.getConfig('FunctionConfig')!,
      sortOf = ({ activity_id }: FunctionConfig) => ConfigHelper.getActivitiesConfig(activity_id)!.sort || 0,
      { playerLevel } = player().playerInfo;
    for (const row of rows)
      if (WINDOWS.includes(row.id))
        if (playerLevel >= row.player_level && pagesBehind(row)!.length)
          this.show(row, this.activityLayout, { z: FIRST });
        else this.hide(row);
    rows
      .filter(({ activity_id }) => activity_id > 0 && ConfigHelper.getActivitiesConfig(activity_id))
      .sort((one, other) => sortOf(one) - sortOf(other))
      .forEach((row, z) => this.reconsider(row, z));
    this.activityLayout.refresh();
    this.activityLayout2.refresh();
    this.firstCharge.soon();
  }
  /** `z` keeps the order, whichever button comes first */
  private reconsider(row: FunctionConfig, z: number) {
    const entry = home().ActivityOnOff.get(row.id),
      { showType } = ConfigHelper.getActivitiesConfig(row.activity_id)!;
    if (!entry?.IsShow) this.hide(row);
    else if (showType || entry.actShowType === actShowType.alone) this.show(row, this.activityLayout, { z });
    else if (entry.actShowType === actShowType.zoom)
      this.show(row, this.activityLayout2, { scale: LARGE, z: shrinkAct.indexOf(row.activity_id) });
  }
  private show(cfg: FunctionConfig, strip: Strip, place = {}) {
    if (this.buttons.has(cfg.id)) return;
    const node = this.button(place),
      button = node.get(activityBtn)!;
    strip.node.add(node);
    button.data = { cfg };
    this.buttons.set(cfg.id, button);
  }
  private hide({ id }: FunctionConfig) {
    this.buttons.get(id)?.node.destroy();
    this.buttons.delete(id);
  }
}
