/*
 * Checks that `linesOf` turns single entries into the right day, time and words, with two lines
 * for a change of leader and none for what it doesn't recognise.
 */
import { expect, test } from 'vitest';
import { ConsortiaGetConsortiaLogListOkPro } from '../../proto/consortia';
import { linesOf } from './log';

/**
 * The fixed offset pins one instant, counted in seconds like `logTime`.
 */
const HALF_PAST_MIDNIGHT = Date.parse('2024-05-06T00:30+08:00') / 1000;

test.each([
  [101, '沈~清歌', ['沈~清歌加入联盟']],
  [102, '沈清歌', ['沈清歌离开联盟']],
  [103, '顾长风|沈清歌', ['沈清歌被踢出联盟']],
  [104, '顾长风|沈清歌|4|1', ['沈清歌成为了盟主', '顾长风降职为成员']],
  [104, '沈清歌|顾长风|1|4', ['沈清歌成为了盟主', '顾长风被弹劾为成员']],
  [104, '顾长风|沈清歌|0|2', ['沈清歌被提拔为副盟主']],
  [201, '3|沈清歌', ['沈清歌进行了高级建设']],
  [201, '4|沈清歌', []],
  [105, '沈清歌', []],
])('entry %i of %s', (id, param, told) => {
  const log = Object.assign(new ConsortiaGetConsortiaLogListOkPro(), {
      logId: [id],
      param: [param],
      logTime: [HALF_PAST_MIDNIGHT],
    }),
    lines = linesOf(log);
  // Tags are stripped, so colours go unchecked.
  expect(lines.map(({ text }) => text.replace(/<[^>]*>/g, ''))).toEqual(told.map(words => `00:30　${words}`));
  for (const { day } of lines) expect(day).toBe('5月6日');
});
