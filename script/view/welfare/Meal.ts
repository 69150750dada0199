/*
 * Shows one meal of the day with its hours and a button that follows its state. Setting `data`
 * draws everything from the meal model, and a tap either claims the meal, offers to make it up for
 * a price, or says why neither is possible. Nothing here redraws after a claim, so the owner has
 * to set `data` again.
 */
import { Button, Label, ref, Sprite } from '@engine';
import { Face } from '@kit';
import { MealState, mealTime } from '../../data/activity/MealTimeModel';
import { ResKeeper } from '../../res/ResKeeper';
import { askToPay, hasGood } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';
import { hoursText } from '../../utils/moments';

const NAMES = ['午餐', '晚餐', '夜宵'],
  DISHES = ['icon:饭', 'icon:宴席', 'icon:酒'];
/**
 * One face for each state; the tap handler also uses the text as its tip when the meal can't be
 * had.
 */
const FACES = {
  [MealState.NotStarted]: { text: '时辰未到', look: 'wood', gray: true, dot: false },
  [MealState.Open]: { text: '领取', look: 'red', gray: false, dot: true },
  [MealState.Missed]: { text: '补领', look: 'jade', gray: false, dot: false },
  [MealState.Claimed]: { text: '已享用', look: 'wood', gray: true, dot: false },
} as const;

/** A dish that waits for its hour. */
export class Meal extends ResKeeper {
  private dish = ref(Sprite);
  private meal = ref(Label);
  private time = ref(Label);
  private take = ref(Button);

  /** the meal's place in the day */
  set data(meal: number) {
    const state = mealTime().stateOf(meal);
    this.dish.frame = DISHES[meal]!;
    this.dish.gray = state === MealState.Claimed;
    this.meal.text = NAMES[meal]!;
    this.time.text = hoursText(mealTime().windows[meal]!);
    this.take.node.get(Face)!.value = FACES[state];
    this.take.onTap = () => {
      // its hour may have passed since
      const state = mealTime().stateOf(meal);
      // Meals count from 0 here but from 1 in the request: dinner is 1 in `NAMES` and is claimed
      // as 2.
      if (state === MealState.Open) mealTime().onReceive(meal + 1);
      else if (state === MealState.Missed) makeUp(meal);
      else TipsMgr.showTips(FACES[state].text);
    };
  }
}

/** a missed meal is to be paid for */
function makeUp(meal: number) {
  const { id, num } = mealTime().replacement;
  // The request sits in the callback of `askToPay`, behind the check that he has enough.
  if (hasGood(id, num)) askToPay(id, num, '补领奖励', () => mealTime().onReceive(meal + 1));
}
