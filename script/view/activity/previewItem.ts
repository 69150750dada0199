/*
 * Fills one page of the preview from an activity's row and leads on to that activity. The close
 * button is public because the owner of the page decides what it does.
 */
import { Button, Countdown, Label, Node, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import type { ActivitiesConfig } from '../../config/rows';
import { getRewards } from '../../data/bag/goods';
import { home } from '../../data/home/HomeModel';
import { AppConst } from '../../names/AppConst';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { leaveFor } from '../../screens/ways';
import { TsLayout } from '../../ui/widgets';

/** An activity with its picture, the time that it has left, and what the winner of a competition gets. */
export class previewItem extends ResKeeper {
  private banner = ref(Sprite);
  private title = ref(Label);
  private left = ref(Countdown);
  private prizes = ref(Node);
  private goods = ref(TsLayout);
  private go = ref(Button);
  cross = ref(Button);
  private cfg!: ActivitiesConfig;

  onLoad() {
    this.go.onTap = () => this.onGoTo();
  }
  set data(cfg: ActivitiesConfig) {
    this.cfg = cfg;
    this.setSprite(AppConst.activityPath + cfg.bg, this.banner);
    this.title.text = cfg.title;
    // The model's end is in seconds, the countdown takes milliseconds.
    this.left.until = 1000 * home().getActEndTime(cfg.id);
    // For an activity that is no competition the type sought is undefined, so no reward row
    // matches and the prizes stay hidden. Otherwise the first matching row is the one shown.
    const competition = ConfigHelper.getRankActivityTypeConfig(cfg.id),
      first = ConfigManager.getConfig('RankRewardConfig')!.find(
        ({ type }) => type === competition?.rank_reward_type,
      );
    this.prizes.active = !!first;
    this.goods.data = getRewards(first?.item_ids, first?.item_nums);
  }
  private onGoTo() {
    const row = ConfigHelper.getActivityEntrance(this.cfg.id);
    // An activity without an entrance row leaves the button without effect.
    if (row) leaveFor(row.id, UIID.UIActivityPreview);
  }
}
