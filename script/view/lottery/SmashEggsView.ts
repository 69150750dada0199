/*
 * Lets the player break eggs with hammers, and shows his hammers, the task progress and the
 * records of past prizes. All of it is painted by show from the activity model and the bag,
 * whenever either reports a change. A tap runs smash, which makes sure that a hammer is left and
 * starts Egg.strike. The request is sent only when the blow has ended, and its answer makes ask
 * fetch the new state.
 */
import { Button, escape, Label, List, ref, refs, RichText } from '@engine';
import { Face } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { activityTemplate, type EggTask } from '../../data/activity/ActivityTemplateModel';
import { getGood, getRewards } from '../../data/bag/goods';
import { home } from '../../data/home/HomeModel';
import { callTo } from '../../data/redDot/activityDots';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ActId, Phrase, RuleExplain, TaskStatus } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { receive } from '../../network/talk';
import { ActivitiesGetGoldenEggContentOkPro } from '../../proto/activities';
import { phrase } from '../../screens/phrases';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { Panel } from '../../ui/Panel';
import { replaceStrBySign } from '../../utils/format';
import { getMD, getYMD } from '../../utils/moments';
import { Egg } from './Egg';

const HAMMER = 71304,
  RECORD = 26;

/** Three golden eggs on a table; a hammer for each. */
export class SmashEggsView extends Panel {
  private text_desc = ref(Label);
  private text_timeDesc = ref(RichText);
  private text_curNum = ref(Label);
  private text_maxNum = ref(Label);
  private list_records = ref(List);
  private odds = ref(Button);
  private btn_get = ref(Button);
  private eggs = refs(Egg);

  onLoad() {
    this.text_desc.text = phrase(Phrase.AboutEggs);
    this.btn_get.onTap = () => uiManager.open(UIID.UIGetEggsPanel);
    this.odds.onTap = () => uiManager.open(UIID.UICommonRuleExplain, { type: RuleExplain.GoldenEggs });
    // The request counts eggs from 1, while boxStatus and the eggs array count from 0.
    this.eggs.forEach((egg, place) => (egg.onTap = () => this.smash(egg, place + 1)));
  }
  onEnable() {
    receive(ActivitiesGetGoldenEggContentOkPro, this.show, this);
    EventMgr.addEventListener(GameEvent.UPDATE_BAG, this.show, this);
  }

  ask() {
    activityTemplate().getSmashEggDatas();
  }
  private show() {
    // Completed tasks have a reward waiting and light the dot on the button; Received ones have
    // paid out and make up the first number of the "at most" line.
    const { boxStatus, records } = activityTemplate().getSmashEggInfo(),
      tasks = activityTemplate().eggTasks,
      hammers = getGood(HAMMER),
      hasTask = tasks.some(({ state }) => state === TaskStatus.Completed),
      template = ConfigHelper.getSystemBulletinConfig(RECORD)!.content,
      from = home().getActStartTime(ActId.zjd),
      claimed = tasks.filter(({ state }) => state === TaskStatus.Received);
    // isBroken has to be set before isReady, whose setter reads it to keep the dot off a broken
    // egg.
    this.eggs.forEach((egg, place) => {
      egg.isBroken = !!boxStatus[place];
      egg.isReady = hammers > 0;
    });
    this.text_curNum.text = `我的锤子：${hammers}`;
    this.text_maxNum.text = `最多可得 ：${prizesOf(claimed)}/${prizesOf(tasks)}`;
    this.text_timeDesc.text = `<color=#FFFFFF>活动时间：</c><color=#EEF205>${getYMD(from)}-${getMD(home().lastDayOf(ActId.zjd))}</color>`;
    // Only the record is escaped, not the template, whose own markup must survive. Its parts,
    // split at "|", then fill the signs in the template.
    this.list_records.value = records.map(record => ({
      line: replaceStrBySign(template, escape(record).split('|')),
    }));
    this.btn_get.node.get(Face)!.value = { dot: hasTask };
    // The activity calls for attention on either ground: a hammer to use or a task reward to
    // claim.
    callTo(ActId.zjd, hammers > 0 || hasTask);
  }
  private smash(egg: Egg, index: number) {
    // An empty boxStatus means that the state of the eggs is not known yet, so a tap does nothing.
    if (!activityTemplate().getSmashEggInfo().boxStatus.length || egg.isBroken) return;
    // those that are being smashed have their hammers already
    const busy = this.eggs.filter(({ isStruck }) => isStruck).length;
    // this page itself tells how to get more
    if (getGood(HAMMER) <= busy) return TipsMgr.showTips('道具不足！');
    // This callback runs after the blow, or sooner if a second tap hurries the egg. The eggs are
    // then refreshed through ask, not changed here.
    egg.strike(() => activityTemplate().smashEgg(index)?.answered(this.ask, this));
  }
}

/** how much they bring together */
const prizesOf = (tasks: EggTask[]) =>
  tasks
    .flatMap(({ config }) => getRewards(config.reward_item_ids, config.reward_item_num))
    .reduce((sum, { count }) => sum + count, 0);
