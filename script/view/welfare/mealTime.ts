/*
 * Types out a greeting and lists the meals of the day. The rows are drawn when the page is
 * enabled, when the server's answer arrives and on a timer, each time from the windows in the
 * model.
 */
import { Label, ref } from '@engine';
import { Each } from '@kit';
import { mealTime as meals } from '../../data/activity/MealTimeModel';
import { Phrase } from '../../names/enums';
import { receive } from '../../network/talk';
import { ActivitiesGetDailyTimeRewardInfoOkPro } from '../../proto/activities';
import { ResKeeper } from '../../res/ResKeeper';
import { phrase } from '../../screens/phrases';
import { Meal } from './Meal';

const GREETING = '新鲜出炉的烤鱼！\n享用可恢复体力哦！';

/** Three meals a day, at their hours. */
export class mealTime extends ResKeeper {
  private animStr = ref(Label);
  private reward = ref(Label);
  private foods = ref(Each);
  private spoken = 0;

  onLoad() {
    this.reward.text = phrase(Phrase.MealReward);
    // The greeting has 8 + 1 + 9 = 18 characters with its line break, about 0.9 seconds in all. A
    // call beyond the end changes nothing, since `slice` then gives the whole text.
    this.schedule(this.speak, 0.05, GREETING.length);
    this.schedule(this.show, 10);
    receive(ActivitiesGetDailyTimeRewardInfoOkPro, this.show, this);
  }
  onEnable() {
    this.show();
  }
  ask() {
    meals().onGetMealTimeList();
  }

  /** one letter after the other */
  private speak() {
    this.animStr.text = GREETING.slice(0, ++this.spoken);
  }
  private show() {
    this.foods.onChild = (node, meal) => (node.get(Meal)!.data = meal);
    this.foods.count = meals().windows.length;
  }
}
