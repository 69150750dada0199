// Stories as a player hears them.
import { Typewriter } from '@kit';
import { expect, test, vi } from 'vitest';
import { joinGame, openScreen, screenOf, tap } from '../../../tools/local';
import { ConfigManager } from '../../config/ConfigManager';
import { plots } from '../../data/plot/PlotModel';
import { UIID } from '../../names/UIID';
import { pass } from '../../screens/testing';

const TALK = 1;

test('a tap anywhere finishes the line, and the next one leads to one more line, however fast he taps', async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  await joinGame();
  await openScreen(UIID.UIHall);
  const rows = ConfigManager.getConfig('PlotConfig')!,
    next = ({ nextId }: (typeof rows)[number]) =>
      rows.find(({ id, type }) => type === TALK && `${id}` === nextId),
    first = rows.find(row => row.type === TALK && next(row) && next(next(row)!))!;
  plots().setPlotData(first.id);
  const story = await screenOf(UIID.UIPlotDialogue),
    words = story.below(Typewriter)!,
    isAt = () => [plots().getPlotData().plotId, words.done];
  await pass(1);
  expect(isAt()).toEqual([first.id, false]);
  tap(story, 'imgBg');
  expect(isAt()).toEqual([first.id, true]);
  for (let times = 0; times < 3; times++) tap(story, 'imgBg');
  await pass(1);
  expect(isAt()).toEqual([next(first)!.id, false]);
});
