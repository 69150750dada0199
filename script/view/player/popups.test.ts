/*
 * Opens popups and calls player functions against a FakeServer, then reads label texts, toasts and
 * the messages the server has heard. Before each test the state is forgotten, the scene emptied
 * and a new server made. The toasts are the exception: they pile up across tests, so a test that
 * reads them empties the list first.
 */
import { skeletons } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { forget } from '../../../tools/fresh';
import { textOf } from '../../../tools/local';
import { ConfigManager } from '../../config/ConfigManager';
import { declare } from '../../data/player/declaration';
import { plots } from '../../data/plot/PlotModel';
import { talents } from '../../given/models/TalentModel';
import { UIID } from '../../names/UIID';
import { FakeServer } from '../../network/FakeServer';
import {
  PlayerGetPlayerGeniusInfoOkPro,
  PlayerGetPlayerGeniusInfoPro,
  PlayerResetPlayerGeniusOkPro,
} from '../../proto/player';
import { emptyScene, opened, pass } from '../../screens/testing';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';

const toasts: string[] = [];
let server: FakeServer;
beforeEach(() => {
  vi.spyOn(skeletons, 'find').mockReturnValue({ duration: 1, layers: [] });
  vi.spyOn(TipsMgr, 'showTips').mockImplementation(text => void toasts.push(text));
  forget();
  emptyScene();
  server = new FakeServer();
});

// The story's id is put into the row only after the screen has opened and must be heard on
// closing, so it is read late. The row is shared configuration, hence the 0 afterwards.
test('two grades at once are compared with the one before them, and the story of the new one follows', async () => {
  const start = vi.spyOn(plots(), 'setPlotData').mockReturnValue(),
    [row] = ConfigManager.getConfig('PlayerLevelConfig')!.slice(6),
    screen = await opened(UIID.UIAdvanced, [5, 7]),
    changes = ['tribute', 'discipleNum', 'discipleLevel', 'cumulativeTime'].map(name =>
      ['from', 'to'].map(side => textOf(screen.node.find(name)!, side)),
    );
  expect(changes).toEqual([
    ['75', '85'],
    ['4', '5'],
    ['50', '66'],
    ['290分钟', '310分钟'],
  ]);
  row!.plot_id = 31;
  uiManager.close(UIID.UIAdvanced);
  row!.plot_id = 0;
  expect(start).toHaveBeenCalledWith(31);
});

// 1234 - 1290 = -56. A flash lives 0.8 seconds, and at 1.0 it is still there, so the second change
// has started its time anew; 0.5 later that has run out too.
test('changes of combat power flash, those that follow at once together', async () => {
  const { node } = await opened(UIID.UIPowerChange, 1234);
  expect(textOf(node, 'word')).toBe('+1234');
  await pass(0.5);
  uiManager.open(UIID.UIPowerChange, -1290);
  await pass(0.5);
  expect(textOf(node, 'word')).toBe('-56');
  await pass(0.5);
  expect(uiManager.isOpenUI(UIID.UIPowerChange)).toBe(false);
});

// The old words are the second argument of declare, so the first case repeats them. 26 characters
// are one too many and 25 just pass. Refused words give a toast and send nothing; accepted ones
// send one message without a toast.
test.each([
  ['山高水长', '和之前的宣言不能相同'],
  ['', '请输入宣言！'],
  ['一'.repeat(26), '不能超过二十五个字'],
  ['加我QQ详谈', '非法字符！'],
  ['，'.repeat(25), undefined],
])('words to others: %s', (words, refusal) => {
  toasts.length = 0;
  declare(words, '山高水长');
  expect([toasts[0], server.heard.length]).toEqual([refusal, refusal ? 0 : 1]);
});

test('talents are asked for again when one has changed', () => {
  const model = talents();
  expect(model.isHaveGeniusNum()).toBe(0);
  server.say(PlayerGetPlayerGeniusInfoOkPro, { currGeniusId: [3], currGeniusLevel: [2], geniusNum: 4 });
  expect(model.talents).toMatchObject({ currGeniusId: [3], geniusNum: 4 });
  server.say(PlayerResetPlayerGeniusOkPro);
  expect(server.heard).toMatchObject([{ ClsName: PlayerGetPlayerGeniusInfoPro.name }]);
});
