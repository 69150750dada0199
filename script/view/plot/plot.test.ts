// Stories as a player hears them.
import { Typewriter } from '@kit';
import { expect, test, vi } from 'vitest';
import { joinGame, openScreen, screenOf, tap, until } from '../../../tools/local';
import { ConfigManager } from '../../config/ConfigManager';
import { plots } from '../../data/plot/PlotModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import { pass, withQuickFingers } from '../../screens/testing';
import { UICF } from '../../screens/UICF';
import { uiManager } from '../../screens/UIManager';

/**
 * Values of type in the rows of PlotConfig.
 */
const TALK = 1,
  CHOICE = 2;

// The prefab can't be found, so the dialogue never appears. The story must then close by itself
// and still fire GUIDE_CHECK once, or whatever waits for that event would hang.
test('a story whose speakers have not arrived over a bad line keeps nobody waiting', async () => {
  await joinGame();
  const known = UICF[UIID.UIPlotDialogue]!,
    guide = vi.fn();
  EventMgr.once(GameEvent.GUIDE_CHECK, guide);
  uiManager.setUIConf(UIID.UIPlotDialogue, { prefab: 'prefab/lost' });
  plots().setPlotData(ConfigManager.getConfig('PlotConfig')!.find(({ type }) => type === TALK)!.id);
  expect(plots().plotOpen).toBe(true);
  await until(() => !plots().plotOpen);
  expect(guide).toHaveBeenCalledOnce();
  // The table of screens is shared, and the tests below open this dialogue again.
  uiManager.setUIConf(UIID.UIPlotDialogue, known);
});

test('a tap anywhere finishes the line, and the next one leads to one more line, however fast he taps', async () => {
  await joinGame();
  await openScreen(UIID.UIHall);
  // nextId is text while id is not, hence the template string. The first line must have two more
  // lines after it, so that a tap too many would have somewhere to go wrong.
  const rows = ConfigManager.getConfig('PlotConfig')!,
    next = ({ nextId }: (typeof rows)[number]) =>
      rows.find(({ id, type }) => type === TALK && `${id}` === nextId),
    first = rows.find(row => row.type === TALK && next(row) && next(next(row)!))!;
  plots().setPlotData(first.id);
  const story = await screenOf(UIID.UIPlotDialogue),
    words = story.below(Typewriter)!,
    isAt = () => [plots().getPlotData().plotId, words.done];
  // The speaker needs 0.2 + 0.5 seconds to arrive, so after 1 second about three letters stand
  // there at 10 a second, and the line is not done.
  await pass(1);
  expect(isAt()).toEqual([first.id, false]);
  tap(story, 'imgBg');
  expect(isAt()).toEqual([first.id, true]);
  // The first tap leads on and switches tapping off until the next line begins, so the other two
  // do nothing. Stepping out takes 0.2 seconds and the new way in 0.7, so 1 second reaches the
  // start of the next line.
  for (let times = 0; times < 3; times++) tap(story, 'imgBg');
  await pass(1);
  expect(isAt()).toEqual([next(first)!.id, false]);
});

test('a question is answered by whoever could read it', async () => {
  await joinGame();
  const { id } = ConfigManager.getConfig('PlotConfig')!.find(({ type }) => type === CHOICE)!;
  plots().setPlotData(id);
  const story = await screenOf(UIID.UIPlotAlternative);
  await withQuickFingers(async () => {
    const answers = story.find('answers')!;
    // Counts down only when the answers are found unveiled, so some taps fall on them while they
    // are still arriving. None of those may count as an answer; after a further 0.6 seconds one
    // does.
    for (let more = 3; more;) {
      tap(answers, 'selectBtn1');
      await pass(0.35);
      if (!answers.veiled) more--;
    }
    expect(plots().getPlotData().plotId).toBe(id);
    await pass(0.6);
    tap(story, 'selectBtn1');
    expect(plots().getPlotData().plotId).not.toBe(id);
  });
});

/** the last words before a question */
async function hearOut() {
  await joinGame();
  await openScreen(UIID.UIHall);
  const rows = ConfigManager.getConfig('PlotConfig')!,
    question = rows.find(({ type }) => type === CHOICE)!;
  // Searches backwards for a line whose nextId is the question.
  plots().setPlotData(rows.find(({ type, nextId }) => type === TALK && `${nextId}` === `${question.id}`)!.id);
  return screenOf(UIID.UIPlotDialogue);
}
test('who skips the story while its question is on its way is not asked', async () => {
  const story = await hearOut();
  await pass(1);
  // The question is now loading, and the skip follows before it can be seen. Two seconds give a
  // late question time to show up wrongly.
  plots().goOn();
  tap(story, 'skip');
  await pass(2);
  expect(uiManager.isOpenUI(UIID.UIPlotAlternative)).toBe(false);
});
test('who has spoken stays until the question that follows is seen', async () => {
  await hearOut();
  const seen: boolean[] = [],
    hasGone = (screen: UIID) => () => {
      // Each look by until also notes whether either screen is shown, so a single false means that
      // the story vanished for a moment between the two.
      seen.push([UIID.UIPlotDialogue, UIID.UIPlotAlternative].some(id => uiManager.getUI(id)?.node.shown));
      return !uiManager.isOpenUI(screen);
    };
  plots().goOn();
  await until(hasGone(UIID.UIPlotDialogue));
  const question = uiManager.getUI(UIID.UIPlotAlternative)!.node;
  // Finishes the question's text at once; the wait after it lets the answers arrive before one is
  // tapped.
  tap(question, 'question');
  await pass(1.5);
  tap(question, 'selectBtn1');
  // the other answer, while the next words are on their way
  tap(question, 'selectBtn2');
  const { plotId } = plots().getPlotData();
  await until(hasGone(UIID.UIPlotAlternative));
  await until(() => uiManager.getUI(UIID.UIPlotDialogue)?.node.shown);
  expect([seen.includes(false), plots().getPlotData().plotId]).toEqual([false, plotId]);
});
