/*
 * Lists the rewards for damage done to bosses and lets the player claim them one by one or all at
 * once. Config, taken marks and damage come from the union's model; draw() sorts them into shown,
 * which the cells then read by place. Each claim goes out as a task, and its answer leads back
 * through ask() to draw(), so the order and the dot follow what the server says.
 */
import { Button, Countdown, List, ref, RichText } from '@engine';
import { Face } from '@kit';
import { sociaty } from '../../data/consortia/SociatyModel';
import { tasks } from '../../data/task/TaskModel';
import { TaskType } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { getFormatBySecond } from '../../utils/durations';
import { currencyConvert } from '../../utils/format';
import { nextServerWeek } from '../../utils/moments';
import { cumulativeDamageItem } from './cumulativeDamageItem';

type Prize = ReturnType<typeof sociaty>['theConfig'][number];

/** Rewards for all the damage that the player has done to bosses since Monday. */
export class cumulativeDamage extends UIView {
  private list = ref(List);
  private time = ref(Countdown);
  private myHurt = ref(RichText);
  private receiveBtn = ref(Button);
  /** what is still to be had comes first */
  private shown: Prize[] = [];

  init() {
    // Rows are known by the id of their config, since a prize changes its place once it is taken.
    this.list.idOf = place => this.shown[place]!.config.id;
    this.list.onCell = (row, place) => {
      const prize = this.shown[place]!,
        item = row.get(cumulativeDamageItem)!;
      item.show(prize.config, !!prize.bossHurt, this.damage);
      item.onClaim = () => this.claim(prize);
    };
    this.receiveBtn.onTap = () => this.claimAll();
    this.time.format = getFormatBySecond;
  }
  onOpen(below: UIID | 0) {
    this.draw();
  }
  ask() {
    sociaty().onGetCallBossList()?.answered(this.draw, this);
  }
  private get damage() {
    // The record is turned into a number here, and counts as 0 until the boss data has come.
    return Number(sociaty().BossData?.hurtRecord ?? 0);
  }
  private get claimable() {
    // Reaching the score exactly is enough: a score of 500 can be claimed at 500 damage, not at
    // 499.
    return sociaty().theConfig.filter(({ config, bossHurt }) => !bossHurt && config.score <= this.damage);
  }
  private draw() {
    this.time.until = 1000 * nextServerWeek();
    // The sort works on a copy, so the model keeps its order. It is stable: with marks 1, 0, 0 the
    // second and third prize move up in their old order and the first goes last.
    this.shown = [...sociaty().theConfig].sort((one, other) => one.bossHurt - other.bossHurt);
    this.list.count = this.shown.length;
    this.myHurt.text = `我的伤害：<color=#b5510a>${currencyConvert(this.damage)}</color>`;
    this.receiveBtn.node.get(Face)!.value = { dot: this.claimable.length > 0 };
  }
  private claim({ config: { sort } }: Prize) {
    tasks().receiveTask(TaskType.unionBossHurt, sort)?.answered(this.ask, this);
    sociaty().receiveBox(sort, true);
  }
  private claimAll() {
    // The getter is read once, so the loop runs over a fixed array even if a claim changes what
    // counts as taken. With nothing to claim it runs no round after the hint.
    const { claimable } = this;
    if (!claimable.length) TipsMgr.showTips('没有可领取的奖励');
    for (const prize of claimable) this.claim(prize);
  }
}
