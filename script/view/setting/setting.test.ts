import { EditBox, events, sound, storage, type Scene } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { forget } from '../../../tools/fresh';
import { player } from '../../data/player/PlayerInfoModel';
import { UIID } from '../../names/UIID';
import { FakeServer } from '../../network/FakeServer';
import { AdminReactionMessageOkPro } from '../../proto/admin';
import { G_Audio } from '../../res/G_Audio';
import { emptyScene, opened, pass } from '../../screens/testing';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';

const toast = vi.spyOn(TipsMgr, 'showTips').mockReturnValue();
let scene: Scene, server: FakeServer;
beforeEach(() => {
  server = new FakeServer();
  forget();
  scene = emptyScene();
});
const write = (text: string) => scene.root.find('editBox')!.get(EditBox)!.enter(text);

test('sounds are switched off, a code is redeemed as it was typed, and the account left', async () => {
  player().playerInfo.playerName = '云中鹤';
  G_Audio.audio.playMusic('main/bgm/sect');
  await opened(UIID.UISetting);
  await pass(0.3);
  scene.tap('btn_music');
  expect([sound.music, sound.musicVolume, storage.get('audio_music'), storage.get('audio_effect')]).toEqual([
    '',
    0,
    'true',
    'false',
  ]);
  scene.tap('btn_music');
  expect([sound.music, sound.musicVolume]).toEqual(['audio/main/bgm/sect', 0.2]);
  scene.tap('btn_soundEffect');
  expect([G_Audio.audio.getEffect(), sound.effectsVolume]).toEqual([true, 0]);

  scene.tap('redeem');
  expect(toast).toHaveBeenCalledWith('请输入兑换码');
  write(' 开宗 ');
  const lost = vi.spyOn(server, 'send').mockReturnValueOnce(-1);
  scene.tap('redeem');
  expect(toast).toHaveBeenLastCalledWith('发送失败，请稍后再试');
  lost.mockRestore();
  scene.tap('redeem');
  expect(server.heard).toMatchObject([{ ClsName: 'AdminReceiveActiveCodePro', activeCode: ' 开宗 ' }]);
  expect(scene.root.find('editBox')!.get(EditBox)!.text).toBe('');

  const logout = vi.fn();
  events.on('logout', logout);
  scene.tap('cut');
  expect([logout.mock.calls.length, uiManager.getUIlength()]).toEqual([1, 0]);
});

test('a word to the operator closes its window when it has arrived', async () => {
  await opened(UIID.UIservice);
  await pass(0.3);
  write('字太小');
  scene.tap('can');
  expect(server.heard).toMatchObject([{ ClsName: 'AdminReactionMessagePro', message: '字太小' }]);
  expect(uiManager.isOpenUI(UIID.UIservice)).toBe(true);
  server.say(AdminReactionMessageOkPro);
  await pass(0.5);
  expect([toast.mock.calls, uiManager.isOpenUI(UIID.UIservice)]).toEqual([[['发送成功']], false]);
});
