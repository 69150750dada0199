// The way into the game, as its screens lead it: from the typed account to the hall.
import * as texts from '@content/agreements';
import { assets, clock, EditBox, Label, skeletons, storage, type Node, type Scene } from '@engine';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { forget } from '../../../tools/fresh';
import { ConfigManager } from '../../config/ConfigManager';
import { loginSDK } from '../../config/LoginSDK';
import { legal } from '../../data/login/agreements';
import { loginModel } from '../../data/login/LoginModel';
import { noticePopUp } from '../../data/login/noticePopUp';
import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { UIID } from '../../names/UIID';
import { FakeServer } from '../../network/FakeServer';
import { HttpMgr } from '../../network/HttpMgr';
import { AccountLoginOkPro } from '../../proto/account';
import { emptyScene, opened, pass } from '../../screens/testing';
import { TipsMgr } from '../../screens/TipsMgr';
import { UICF } from '../../screens/UICF';
import { uiManager } from '../../screens/UIManager';

/** the management service, by the last word of its paths; a request that it can't answer is refused */
let service: Record<string, unknown>, asked: string[], scene: Scene, server: FakeServer;
const toast = vi.spyOn(TipsMgr, 'showTips').mockReturnValue();
vi.spyOn(TipsMgr, 'showRollingTips').mockReturnValue();
vi.spyOn(HttpMgr, 'post').mockImplementation((address, _body, done) => {
  // Takes the word before the question mark, with or without a slash between them:
  // "a/getlist/?b=1" gives "getlist".
  const path = address.match(/(\w+)\/?\?/)![1]!,
    request = { abort() {}, onRefused: () => {} };
  asked.push(path);
  // The answer comes in a later turn, so the caller already holds the request and can put its own
  // onRefused on it. The service is looked up only then; a path deleted from it is refused.
  setImmediate(() => (path in service ? done?.(service[path]) : request.onRefused()));
  return request;
});
// Only the first callback is called: the tables succeed at once, without progress and without the
// window for a failure.
vi.spyOn(ConfigManager.instance, 'init').mockImplementation(async done => void setImmediate(done));
vi.stubGlobal('fetch', async () => new Response('', { status: 404 }));
// Reports one of one, which takes the bar to the end of its share: for hall/Home 80 + 1 * 20 / 1 =
// 100.
vi.spyOn(assets, 'loadFolder').mockImplementation(async (_folder, { progress } = {}) => {
  progress?.(1, 1);
  return [];
});
// A plain assignment, not a spy: restoring mocks does not undo it, and it holds for all tests
// below.
legal.texts = async () => texts;
skeletons.provide(() => ({ duration: 1, layers: [] }));
beforeAll(async () => {
  // Loaded for what it does on import; nothing of it is used by name.
  await import('../../data/SharedPushes');
  const screens = [UIID.UINotice, UIID.UISelectServer, UIID.UIUserNotice];
  await assets.loadAll(screens.map(id => UICF[id]!.prefab));
});

/**
 * Server 7 has an open mark and no role. Its copy below, 8, has the role but mark 4, which is not
 * among the open ones, so the two rows differ in both respects.
 */
const entry = { serviceId: 7, serviceName: '云岭', mark: 1, areaCode: 'CN', bulletin: '', playerInfo: '' },
  role = JSON.stringify({ id: 100_001, a: '云中鹤', e: 35, l: 3, d: 1 });

beforeEach(() => {
  clock.set('2027-01-01');
  asked = [];
  service = {
    version: { code: 0, data: { config: { serverUrl: '' }, version_config: {}, package_config: '{}' } },
    broadcastList: { code: 0, data: [] },
    getlist: { server: [entry, { ...entry, serviceId: 8, serviceName: '望月', mark: 4, playerInfo: role }] },
    select: { status: 1, token: 'secret' },
  };
  // The SDK state and the notice list are shared objects that outlive a test, so they are set back
  // here.
  loginSDK.isLogin = false;
  Object.assign(loginSDK, { isInit: true, isLogin: false });
  loginModel().noticeList = [];
  server = new FakeServer();
  forget();
  scene = emptyScene();
});

const isSeen = (name: string) => {
    const node = scene.root.find(name);
    return !!node?.shown;
  },
  text = (node: Node, path: string) => (node.find(path)!.get(Label) ?? node.find(path)!.below(Label))!.text;
/** waits until nothing is under way, and a toast or a window has come */
const settle = () => pass(0.5);
async function tap(name: string) {
  scene.tap(name);
  await settle();
}
/**
 * Goes as far as the account allows: a valid one ends at the server panel, a refused one leaves
 * the screen at the box.
 */
async function logIn(account = '云中鹤') {
  const screen = await opened(UIID.UILogin);
  await settle();
  screen.node.find('userInfo')!.get(EditBox)!.enter(account);
  await tap('enterBtn');
  return screen;
}

test('from a typed name to the hall: server, agreement, start', async () => {
  const screen = await logIn();
  // A name typed without a channel gets "1|" in front, and the channel is 1.
  expect([loginSDK.memid, loginSDK.channel]).toEqual(['1|云中鹤', 1]);
  expect([isSeen('WebTestLoginUI'), isSeen('login'), text(screen.node, 'fwqName')]).toEqual([
    false,
    true,
    '云岭',
  ]);
  await tap('enter');
  expect(uiManager.isTopUI(UIID.UIUserNotice)).toBe(true);
  await tap('ok');
  // The answer only ticks the box. Entering takes a second tap on the button, and no server is
  // selected before that.
  expect(asked).not.toContain('select');

  // Swallows a single call, the one that opens the hall, so the test can check it without building
  // that screen. It has to come after the agreement, whose window needs the real method.
  vi.spyOn(uiManager, 'open').mockReturnValueOnce();
  await tap('enter');
  expect(storage.get('userAgreement')).toBe('true');
  // The area is joined from areaCode and serviceId: CN and 7.
  expect(server.heard).toMatchObject([{ token: 'secret', choiceAreaId: 'CN_7' }]);
  // An id above zero means an existing role, so linger waits for the buildings before the painting
  // may go.
  server.say(AccountLoginOkPro, { playerIds: [100_001], playerNames: ['云中鹤'] });
  expect(uiManager.open).toHaveBeenCalledWith(UIID.UIHall);
  expect(player().playerInfo).toMatchObject({ playerId: 100_001, playerName: '云中鹤' });
  expect(uiManager.isOpenUI(UIID.UILogin)).toBe(false);
  // Later tests open real windows and must not find the spy.
  vi.mocked(uiManager.open).mockRestore();
  // the painting leaves when the city is known and the hall is drawn
  await pass(5);
  // Five seconds are well under the 15 that linger waits at most, so only the missing event keeps
  // the painting here.
  expect(isSeen('painting')).toBe(true);
  EventMgr.raiseEvent(GameEvent.BUILDING_INFO_UPDATE);
  await pass(1);
  expect(isSeen('painting')).toBe(false);
});

// The form wants digits, a bar and at least one character. "1|" has nothing after the bar, "|ab"
// and "a|b" have no number before it. Spaces around a name are cut off, and an empty input gets no
// channel, so it stays invalid.
test.each([
  ['12|abc', '12|abc'],
  [' 云 ', '1|云'],
  ['1|', undefined],
  ['|ab', undefined],
  ['a|b', undefined],
  ['', undefined],
])('an account is a name, perhaps with a channel: "%s"', async (typed, memid) => {
  // A refused account does not touch memid, which would otherwise still hold the value of an
  // earlier case.
  loginSDK.memid = '';
  await logIn(typed);
  expect(loginSDK.memid).toBe(memid ?? '');
  expect(storage.get('memid')).toBe(memid);
  expect(toast.mock.calls).toEqual(memid ? [] : [['请输入正确格式']]);
  expect(isSeen('WebTestLoginUI')).toBe(!memid);
});

test('other packages have no box to type in', async () => {
  AppConst.gamePackageID = '1005';
  await opened(UIID.UILogin);
  // Put back before the expectation, so that a failure cannot leave the wrong package to the tests
  // that follow.
  AppConst.gamePackageID = '1001';
  expect(isSeen('WebTestLoginUI')).toBe(false);
});

// A bulletin replaces the name of the mark and gets no 中 after it. Without one the name is used:
// 拥挤 and 中 for mark 5.
test.each([
  [{ mark: 4, bulletin: '十点开放' }, '服务器十点开放'],
  [{ mark: 5 }, '服务器拥挤中'],
  [{ mark: 0 }, '服务器测试中'],
])('start does not enter a closed server: %o', async (more, words) => {
  service.getlist = { server: [{ ...entry, ...more }] };
  await logIn();
  await tap('enter');
  expect(toast).toHaveBeenCalledWith(words);
  expect([isSeen('login'), uiManager.isTopUI(UIID.UILogin)]).toEqual([true, true]);
});

test('every failure leaves another try', async () => {
  // Agreed beforehand, so that a tap on the start button goes straight to the server.
  storage.set('userAgreement', 'true');
  const { version, select } = service;
  // Without this answer the login fails before the tables are loaded, so the way back is the login
  // button and not the server panel.
  delete service.version;
  await logIn();
  expect([isSeen('loading'), isSeen('btn_login')]).toEqual([false, true]);
  service.version = version;
  await tap('btn_login');
  // Nothing is typed this time: the box still offers the account.
  await tap('enterBtn');

  service.select = { status: 0, desc: '人满' };
  await tap('enter');
  expect(toast).toHaveBeenCalledWith('人满');
  // By now tables and prefabs are there, so the same kind of failure returns to the server panel.
  expect([isSeen('loading'), isSeen('login')]).toEqual([false, true]);
  service.select = select;
  await tap('enter');
  // The refused selection sent nothing to the game server; only the second one did.
  expect(server.heard).toHaveLength(1);
});

test('another server is picked from the list, unless it is closed', async () => {
  const screen = await logIn();
  await tap('change');
  // only where there is a role; a fresh list does not close the screen
  expect(['user', 'grade', 'userNode/server'].map(name => text(scene.root, name))).toEqual([
    '云中鹤',
    '35级',
    '望月',
  ]);
  // The row in view is server 8. Its mark has a tip, so the tap shows that and picks nothing.
  await tap('server-item');
  expect(toast).toHaveBeenCalledWith('当前服务器正在维护中，请注意公告的维护时间！');
  await tap('推荐');
  loginModel().sendGetServerGroup();
  await settle();
  // This row is an open server without a tip: the tap raises the event, and the list closes.
  await tap('server-item');
  expect(uiManager.isOpenUI(UIID.UISelectServer)).toBe(false);
  expect(text(screen.node, 'fwqName')).toBe('云岭');
});

test('a notice shows by itself until it is known, and again when it changes', async () => {
  const due = (notice?: string) => noticePopUp.isDue(notice);
  expect([due('甲'), due(undefined)]).toEqual([true, false]);
  service.broadcastList = { code: 0, data: [{ notice: '甲' }, { notice: '乙' }] };
  await logIn();
  expect(uiManager.isTopUI(UIID.UINotice)).toBe(true);
  await tap('isPopUp');
  await tap('noticeItem');
  expect(uiManager.isOpenUI(UIID.UINotice)).toBe(false);
  // Asking has an effect: the new text 丙 ends the silence kept for 甲, which is therefore due
  // again. The order of the three calls matters.
  expect([due('甲'), due('丙'), due('甲')]).toEqual([false, true, true]);
  loginModel().noticeList = [];
  await opened(UIID.UINotice);
  expect(toast).toHaveBeenCalledWith('暂无公告');
  expect(uiManager.isOpenUI(UIID.UINotice)).toBe(false);
});

test('the agreement shows the texts of the channel or its own, and only an answer changes the tick', async () => {
  const answers: string[] = [],
    callBack = (answer: string) => void answers.push(answer),
    lines = (node: Node, page: string) =>
      node.find(page + '/content')!.children.map(kid => kid.get(Label)!.text),
    screen = await opened(UIID.UIUserNotice, { callBack, content1: '一\n\n二', content2: '' });
  // Lines come 0.01 seconds apart, so the three short ones are complete by now. The policy may
  // still be growing, and only its first line is checked.
  await settle();
  expect(lines(screen.node, 'userAgreementNode')).toEqual(['一', '', '二']);
  // The empty content2 falls back to the game's own policy, while content1 is kept.
  expect(lines(screen.node, 'privacyNode')[0]).toBe('隐私政策');
  await tap('隐私政策');
  expect([text(screen.node, 'screenTitle'), isSeen('userAgreementNode')]).toEqual(['隐私政策', false]);
  // Closing is no answer: the callback stays silent, and the tick that depends on it does not
  // change.
  await tap('close');
  expect(answers).toEqual([]);
  await opened(UIID.UIUserNotice, { callBack, content1: '一', content2: '二' });
  await settle();
  await tap('no');
  expect(answers).toEqual(['no']);
});
