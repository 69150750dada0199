/*
 * Shows one grade as a page: the figure in its robe, the tribute, the limits for disciples, the
 * rewards and what it unlocks. Setting data fills everything and keeps the row, which the tips
 * button needs later. That button loads a summary and lays it over the view that holds the pages.
 */
import { assets, Button, Label, Node, ref, soon, Sprite } from '@engine';
import { Tagged, Words } from '@kit';
import type { PlayerLevelConfig } from '../../config/rows';
import { pictureOf } from '../../data/bag/goods';
import { minutesOf, rewardsOf, unlockedBy } from '../../data/player/grades';
import { player } from '../../data/player/PlayerInfoModel';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';
import { MISSING, uiManager } from '../../screens/UIManager';
import { TsLayout } from '../../ui/TsLayout';
import { Master } from './Master';
import { OfficialInfo } from './OfficialInfo';

/** One grade: its robe, its salary, and what it allows. */
export class OfficialItem extends ResKeeper {
  private master = ref(Master);
  private lbGroupClass = ref(Words);
  private lbGroupLevel = ref(Tagged);
  private tipsBtn = ref(Button);
  private tributeIcon = ref(Sprite);
  private tributeText = ref(Label);
  private discipleNum = ref(Label);
  private discipleLevel = ref(Label);
  private CumulativeTime = ref(Label);
  private reward = ref(Node);
  private lyReward = ref(TsLayout);
  private unlock = ref(Node);
  private unlockList = ref(TsLayout);
  private row?: PlayerLevelConfig;

  onLoad() {
    this.tipsBtn.onTap = () => void this.onBtnTips();
  }
  set data(row: PlayerLevelConfig) {
    const { roleId, playerLevel } = player().playerInfo,
      rewards = rewardsOf(row),
      unlocked = unlockedBy(row);
    this.row = row;
    this.master.value = [roleId, row.id];
    this.lbGroupClass.value = row.name;
    // For a player of grade 5, page 5 is red and marked as current, page 4 is jade and page 6
    // gray.
    this.lbGroupLevel.value = {
      text: row.id === playerLevel ? `${row.id}级 当前` : `${row.id}级`,
      look: row.id === playerLevel ? 'red' : row.id < playerLevel ? 'jade' : 'gray',
    };
    this.tributeIcon.frame = pictureOf(row.item_ids);
    this.tributeText.text = row.item_nums;
    this.discipleNum.text = `${row.emp_num}`;
    this.discipleLevel.text = `${row.emp_level}`;
    this.CumulativeTime.text = minutesOf(row);
    this.reward.active = rewards.length > 0;
    this.lyReward.data = rewards;
    this.unlock.active = unlocked.length > 0;
    this.unlockList.data = unlocked;
  }
  private async onBtnTips() {
    // A failed load is logged and leaves asset undefined, which is told to the player below, but
    // only if this page and its view are still there.
    const asset = await soon(assets.load('prefab/role/OfficialInfo')).catch(console.warn),
      table = uiManager.getUI(UIID.UIGroupOfficial);
    // a second tap may have come while it was being fetched
    if (!this.valid || !table || table.node.find('OfficialInfo')) return;
    if (!asset) return TipsMgr.showTips(MISSING);
    const summary = asset.data();
    // It is added to the view and not to this page, because the check above looks for an open
    // summary there, whichever page it came from.
    table.node.add(summary);
    // The row is read only now, after the loading, so the summary fits the grade that the page
    // shows at this moment.
    summary.get(OfficialInfo)!.data = this.row!;
  }
}
