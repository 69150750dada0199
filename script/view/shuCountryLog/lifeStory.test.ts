// Lives of old, with the real server behind the screens.
import { lifeTables } from '@content/lives';
import { Button, clock, List, type Node, Progress, timers } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { disciples as kept } from '../../../server/disciple';
import { seed } from '../../../server/frame';
import { joinGame, openScreen, screenOf, tap, textOf, toasts, until } from '../../../tools/local';
import { battle } from '../../data/battle/BattleModel';
import { lifeStory } from '../../data/shuCountryLog/ShuCountryLogModel';
import { UIID } from '../../names/UIID';
import { pass, withQuickFingers } from '../../screens/testing';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';

/** the sect level at which lives can be lived */
const OPEN = 13;
/**
 * Both are set anew before each test; the helpers below read the screen from here, so no test
 * inherits another's life or money.
 */
let screen: Node;
let me: Awaited<ReturnType<typeof joinGame>>;
beforeEach(async () => {
  // Tips are gathered in toasts instead of being shown, so a test can wait for a text or search
  // for it afterwards.
  vi.spyOn(TipsMgr, 'showAllTips').mockImplementation(texts => void toasts.push(...texts));
  // the replay is another feature's: here it ends at once
  vi.spyOn(battle(), 'goBattle').mockImplementation(({ playerWinSign }) =>
    timers.once(() => battle().finish(playerWinSign)),
  );
  me = await joinGame();
  // Object.assign writes into the very objects that kept returns, and it does so before the screen
  // is opened.
  for (const disciple of Object.values(kept(me.player)))
    Object.assign(disciple, { level: 400, star: 10, quality: 6, heart: 20 });
  me.rise(OPEN);
  await me.own(10001, 1e7);
  screen = await openScreen(UIID.UIShuCountryLogView);
});

/**
 * Looked up afresh at each call, because the dialog comes and goes between steps; undefined means
 * that none is open.
 */
const dialog = () => uiManager.getUI(UIID.UICareerEventView)?.node,
  press = async (node: Node, name: string) => {
    // The handler is called directly with an empty event, so a missing node or handler throws here
    // instead of passing unnoticed.
    node.find(name)!.get(Button)!.onTap!({} as never);
    await pass(0.6);
  };
/** one year further, by whatever is asked for: a tap, a choice, a fight */
async function nextYear() {
  // One call is one step, not always a whole year: choosing an option may leave an outcome that
  // the next call has to confirm. The outcome is looked at first, then the duel, and only then the
  // options.
  const open = dialog();
  // two taps in the same moment would be one
  clock.set(clock.now() + 1000);
  if (!open) return press(screen, 'nextAge');
  if (open.find('outcome')!.active) return press(open, 'confirm');
  if (open.find('duel')!.active) return press(open, 'fight');
  // Takes the first option, whatever it says, so the path through a life doesn't depend on the
  // wording.
  open.find('options')!.children[0]!.get(Button)!.onTap!({} as never);
  await pass(0.6);
}

test('a new player sees the first character, and another one to look forward to', async () => {
  const people = screen.find('select')!.get(List)!;
  expect(people.count).toBe(2);
  expect(textOf(screen, 'condition')).toMatch(/^实力推荐：\d+/);
  // Pages count from 0, so this turns to the second character, who is still locked: the condition
  // replaces the recommended strength, and there is no start button.
  people.turn(1);
  await pass(0.1);
  expect(textOf(screen, 'condition')).toBe('解锁条件：秦远山传评价达到S；角色等级达到8级');
  expect(screen.find('startNode')!.active).toBe(false);
  tap(screen, 'review');
  await until(() => toasts.includes('暂无人生历程'));
});

test('a life is lived from birth to its evaluation, which opens the next one', async () => {
  // one in eight lives ends too poorly for that
  seed(1);
  tap(screen, 'startNode');
  await until(() => lifeStory().isExplore());
  await pass(0.3);
  expect(textOf(screen, 'events/eventItem/age')).toBe('【公元168年】零岁');
  // A function, not a value, since the arrows are compared once at birth and once at the end.
  const arrows = () => ['prePage', 'nextPage'].map(name => screen.find(name)!.active);
  expect(arrows()).toEqual([false, false]);
  // Stops as soon as the evaluation opens; the bound of 150 steps keeps a life without an end from
  // looping for good.
  for (let taps = 0; taps < 150 && !uiManager.isOpenUI(UIID.UILifeEvaluationView); taps++) await nextYear();
  // At the end there are earlier pages to turn back to, but none after the last.
  expect(arrows()).toEqual([true, false]);
  const end = await screenOf(UIID.UILifeEvaluationView),
    titles = lifeTables.CharacterGrandConfig.map(row => row.titles);
  expect(titles).toContain(textOf(end, 'titles'));
  expect(toasts.some(text => text.includes('体魄'))).toBe(true);
  // first the verdict, then its reward
  expect(uiManager.isOpenUI(UIID.UIRewardTip)).toBe(false);
  uiManager.close(UIID.UILifeEvaluationView);
  await screenOf(UIID.UIRewardTip);
  uiManager.close(UIID.UIRewardTip);
  await until(() => !lifeStory().isExplore());
  await pass(0.3);
  // the next one stands in front, and can be begun
  const people = screen.find('select')!.get(List)!;
  // The list has grown from two characters to three, and it stands on page 1, the one that was
  // locked before this life.
  expect([people.page, people.count, screen.find('startNode')!.active]).toEqual([1, 3, true]);
  people.turn(0);
  await pass(0.1);
  expect(screen.find('evaluate')!.active).toBe(true);

  tap(screen, 'review');
  const past = await screenOf(UIID.UILifeCourseView);
  expect(textOf(past, 'bestNode/life')).toBe('第零世');
});

test('who taps briskly lives a year with each tap', async () => {
  seed(1);
  tap(screen, 'startNode');
  await until(() => lifeStory().isExplore());
  await withQuickFingers(async () => {
    for (let taps = 0; taps < 9;) {
      // Counted before the tap, so that the check below measures what this one tap has added.
      const years = lifeStory().characterData!.eventIds.length;
      if (dialog()) {
        // Dialogs are worked off without raising taps; the nine that count are all taps on
        // nextAge.
        await nextYear();
        continue;
      }
      tap(screen, 'nextAge');
      await pass(0.3);
      taps++;
      // A tap that has brought up a dialog is exempt, as its year still waits for an answer.
      if (!dialog()) expect(lifeStory().characterData!.eventIds).toHaveLength(years + 1);
    }
  });
});

test('the verdict shows the traits of the life that has ended, however late it comes', async () => {
  tap(screen, 'startNode');
  await until(() => lifeStory().isExplore());
  // Taken while the life still runs, to be compared with a verdict that appears only after it has
  // ended.
  const { traits } = lifeStory();
  // The open dialog is there before the life is finished and is closed only once isExplore has
  // turned false. That makes the verdict come late on purpose.
  await openScreen(UIID.UICareerEventView, { isResult: true });
  lifeStory().PointsFinishCharacterPro();
  lifeStory().sendCharacterList();
  await until(() => !lifeStory().isExplore());
  uiManager.close(UIID.UICareerEventView);
  const end = await screenOf(UIID.UILifeEvaluationView),
    shown = end.find('propertys')!.children.map(trait => trait.below(Progress)!.text!.text);
  expect(shown).toEqual(traits.map(String));
});

test('an outcome follows its choice, and poverty keeps the year from passing', async () => {
  tap(screen, 'startNode');
  await until(() => lifeStory().isExplore());
  while (!dialog()) await nextYear();
  // Choice and caption are kept from before the attempt: the first must survive a failed one, the
  // second must return as the title of the outcome.
  const open = dialog()!,
    choice = lifeStory().nextChoice!,
    caption = textOf(open.find('options')!.children[0]!, 'text');
  await me.own(10001, 0);
  await nextYear();
  // With nothing left of 10001 the same choice is still pending, and the tip for getting more is
  // open instead.
  expect([lifeStory().nextChoice, uiManager.isOpenUI(UIID.UIUseItemTip)]).toEqual([choice, true]);
  uiManager.close(UIID.UIUseItemTip);
  await me.own(10001, 1e6);
  await nextYear();
  await until(dialog);
  await nextYear();
  // The dialog may be gone for a moment between choice and outcome, hence the optional chain
  // inside the wait.
  await until(() => dialog()?.find('outcome')!.active);
  expect(textOf(dialog()!, 'screenTitle')).toBe(caption);
});
