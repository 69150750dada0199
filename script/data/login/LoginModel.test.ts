/*
 * Leads a LoginModel through configuration, server list, selection, socket login and the way back
 * after a lost connection. HTTP stays inside the process: the stubbed post files each request in
 * asked, and a test answers it by hand or calls its onRefused. The socket side is a FakeServer,
 * which keeps in heard what the client sends and replies through say. Model, server and shared
 * settings are renewed before each test, because loginSDK, AppConst and the player outlive a
 * single one.
 */
import { events, Scene, storage } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { ConfigConst, ConfigVerConst, PackageConfig } from '../../config/GameConfig';
import { loginSDK, LoginSDK } from '../../config/LoginSDK';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { UIID } from '../../names/UIID';
import { FakeServer } from '../../network/FakeServer';
import { HttpMgr, type HttpRequest } from '../../network/HttpMgr';
import { NetMgr } from '../../network/NetMgr';
import { NetNode } from '../../network/NetNode';
import { receive } from '../../network/talk';
import {
  AccountCreateRoleActorOkPro,
  AccountLoginOkPro,
  AccountRoleActorLoginOkPro,
} from '../../proto/account';
import { ErrorProtocolErrorPro } from '../../proto/error';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { player } from '../player/PlayerInfoModel';
import { LoginModel } from './LoginModel';

/** a request that was sent, to be answered */
interface Asked extends HttpRequest {
  path: string;
  query: string;
  answer(reply: unknown): void;
}
let asked: Asked[], model: LoginModel, server: FakeServer;
const rolling = vi.spyOn(TipsMgr, 'showRollingTips').mockReturnValue(),
  toast = vi.spyOn(TipsMgr, 'showTips').mockReturnValue(),
  open = vi.spyOn(uiManager, 'open').mockReturnValue(),
  loginScreen = vi.spyOn(uiManager, 'getUI'),
  connect = vi.spyOn(NetMgr, 'connect'),
  listed = vi.fn(),
  failed = vi.fn(),
  logout = vi.fn();
EventMgr.addEventListener(GameEvent.SERVER_LIST, listed);
events.on('loginFailed', failed).on('logout', logout);

/**
 * The newest request is looked up at each call, so a constant taken from last() keeps the older
 * one while later calls move on. The port of an entry follows from its id: entry(7) has port 807,
 * which the expected addresses below repeat.
 */
const last = () => asked.at(-1)!,
  entry = (serviceId: number, more = {}) => ({
    serviceId,
    address: 'game.example',
    port: `80${serviceId}`,
    areaCode: 'CN',
    version: '1.2',
    mark: 2,
    recommond: 0,
    playerInfo: '',
    wss: '',
    ...more,
  });
/**
 * It goes through the model's own request and so adds one to asked, which counts for tests that
 * pick requests by position.
 */
function list(...servers: object[]) {
  model.sendGetServerGroup();
  last().answer({ server: servers });
}
/** what a good configuration looks like, with some of it replaced */
const configuration = (data = {}) => ({
  code: 0,
  data: {
    config: { serverUrl: 'http://list.example/' },
    version_config: '{"test":[7,9],"TiShen":[8]}',
    package_config: '{"oss":"tables/"}',
    ...data,
  },
});

beforeEach(() => {
  asked = [];
  // The model gets the very object that the test keeps. That is why a test can call the onRefused
  // which the model has put on it, and can see whether abort was called.
  vi.spyOn(HttpMgr, 'post').mockImplementation((address, _body, done) => {
    const [path, query] = address.split('?') as [string, string],
      request = { path, query, answer: (reply: unknown) => done!(reply), abort: vi.fn() };
    asked.push(request);
    return request;
  });
  // The imported instance can't be replaced, so the fields of a new one are laid over it.
  Object.assign(loginSDK, new LoginSDK(), { memid: '12|abc', channel: 12 });
  // A configuration can change these paths, as the first test shows with getlistTest, so they are
  // put back each time.
  Object.assign(AppConst, { getListServerPath: 'getlist', selectServerPath: 'select', wss: false });
  player().playerInfo.playerId = 0;
  // By default a login screen is open. Tests of a player who is already past it return undefined
  // here.
  loginScreen.mockReturnValue({} as never);
  server = new FakeServer();
  model = new LoginModel();
});

test('the configuration leads to the servers of the channel', () => {
  const heard: string[] = [],
    owner = {};
  for (const name of [GameEvent.CONFIG_SUCCESS, GameEvent.LOGIN_SUCCESS])
    EventMgr.addEventListener(name, event => heard.push(event), owner);
  // The configuration above names 9 under test and 8 under TiShen. This channel therefore takes
  // the paths that end in Test, and channel 8 further down the plain ones.
  loginSDK.channel = 9;
  model.getGameConfig();
  expect(asked.map(({ query }) => query)).toEqual([
    'pkg_id=1001&game_id=1001&v_id=1.0.0',
    'pkg_id=1001&c_id=9&v_id=1.0.0&channel=9',
  ]);
  // The notices, asked for second, are answered first: the replies may come in either order.
  asked[1]!.answer({ code: 0, data: [{ notice: '开山' }] });
  asked[0]!.answer(configuration());
  expect(heard).toEqual([GameEvent.CONFIG_SUCCESS, GameEvent.LOGIN_SUCCESS]);
  expect([ConfigConst.serverUrl, PackageConfig.oss, model.noticeList[0]!.notice]).toEqual([
    'http://list.example/',
    'tables/',
    '开山',
  ]);
  expect([ConfigVerConst.test, AppConst.getListServerPath, AppConst.selectServerPath]).toEqual([
    true,
    'getlistTest',
    'selectTest',
  ]);

  // Four requests have been sent by now, and the last but one is the second configuration request.
  // For channel 8 the model goes on with -1 and keeps the 8 in channelBak.
  loginSDK.channel = 8;
  model.getGameConfig();
  asked.at(-2)!.answer(configuration());
  expect(AppConst.getListServerPath).toBe('getlist');
  expect([loginSDK.channel, loginSDK.channelBak]).toEqual([-1, 8]);
  // EventMgr outlives the test, so its listeners are taken off by their owner.
  EventMgr.removeEventListenerByTarget(owner);
});

test.each([
  ['a refusal', { code: 1 }],
  ['nothing', { code: 0 }],
  ['less than that', null],
  ['a missing part', configuration({ version_config: undefined })],
  ['unreadable text', configuration({ config: '{"serverUrl"' })],
  ['a record in place of text', configuration({ package_config: { oss: 'x' } })],
  ['an error of the service', undefined],
])('a configuration that can not be used is told, and may be tried again: %s', (_, reply) => {
  // Nothing may be taken over by halves: the case of the missing part brings a readable server
  // address, yet ConfigConst must come out as it was.
  const before = { ...ConfigConst };
  model.getGameConfig();
  // An undefined reply in the table means that the request itself fails; null is an answer that
  // arrives and can't be used.
  if (reply !== undefined) asked[0]!.answer(reply);
  else asked[0]!.onRefused!();
  expect(rolling).toHaveBeenCalledWith('获取游戏配置失败，请联系管理员。');
  expect(failed).toHaveBeenCalledOnce();
  expect(ConfigConst).toEqual(before);
});

// The stored id wins while the list has it: 2 is chosen although 1 is the suggested one. When the
// stored 7 is not listed, 1 and 2 are both suggested and the later one is taken. An empty list
// recommends nobody, but is still announced once.
test.each([
  ['the last one selected here', '2', [entry(1, { recommond: 1 }), entry(2)], 2],
  [
    'the last suggested one, when that is gone',
    '7',
    [entry(1, { recommond: 1 }), entry(2, { recommond: 1 }), entry(3)],
    2,
  ],
  ['the first', '', [entry(5), entry(6)], 5],
  ['none', '', [], undefined],
])('a server is recommended: %s', (_, stored, servers, expected) => {
  storage.set('curserviceId', stored);
  list(...servers);
  expect(model.recommondServerVo?.serviceId).toBe(expected);
  expect(listed).toHaveBeenCalledOnce();
});

test('a list that does not come says so', () => {
  list(entry(1), entry(2, { playerInfo: '{}' }));
  // Only the second entry carries a playerInfo, which puts it among the servers where the player
  // has a role.
  expect(model.haveUserServerVos.map(({ serviceId }) => serviceId)).toEqual([2]);
  model.sendGetServerGroup();
  last().answer({ desc: '维护' });
  expect(rolling).toHaveBeenCalledWith('维护[1001:12]');
  model.sendGetServerGroup();
  last().onRefused!();
  expect(rolling).toHaveBeenLastCalledWith('获取服务器列表失败[1001:12]');
  // Neither failure may empty the list that had come before.
  expect(model.serverGroupVos).toHaveLength(2);
});

test('the server that the player picks stays, though a list is still under way', () => {
  list(entry(1), entry(2));
  model.sendGetServerGroup();
  const late = last();
  // The assignment alone has to abort the open request, so that its reply can't move the choice.
  model.curServerVo = model.serverGroupVos[0]!;
  expect(late.abort).toHaveBeenCalled();
});

test('the selected server is entered with its token', async () => {
  list(entry(7));
  model.curServerVo = model.serverGroupVos[0]!;
  // These characters mean something in a query, so & has to arrive as %26, + as %2B, % as %25 and
  // # as %23. The login over the socket carries the same memid unencoded.
  loginSDK.memid = '12|a&b=1+%#';
  model.selectServer();
  expect(last().path).toBe('select');
  expect(last().query).toMatch(/^uuid=12\|a%26b=1%2B%25%23&idfa=\w{40}&username=&password=&version=1.2&/);
  // The choice is stored when the selection is sent, before the service has agreed.
  expect(storage.get('curserviceId')).toBe('7');
  last().answer({ status: 1, token: 'secret' });
  // The login goes out only once the socket is open, which happens later than the answer, hence
  // the polling.
  await expect.poll(() => server.heard).toHaveLength(1);
  expect(connect).toHaveBeenCalledWith({ url: 'ws://game.example:807/ws' });
  expect(server.heard[0]).toMatchObject({
    uuid: '12|a&b=1+%#',
    token: 'secret',
    channel: 12,
    choiceAreaId: 'CN_7',
    clientVersion: '1.2',
  });
});

// A parameter in the query goes before the page's own wss, and only 1 means yes there: ?wss=true
// gives false though the page itself says true. That the page was loaded over https decides
// nothing.
test.each([
  ['', undefined, false],
  ['', false, false],
  ['', 'true', true],
  ['?wss=1', false, true],
  ['?wss=true', true, false],
])('the page wants a secure address: %s, %s on the page itself', (query, own, isWanted) => {
  vi.stubGlobal('location', new URL('https://game.example/' + query));
  vi.stubGlobal('wss', own);
  model.getGameConfigParam();
  expect(AppConst.wss).toBe(isWanted);
});
test.each([
  [false, 'wss://safe.example/', 'ws://game.example:807/ws'],
  [true, 'wss://safe.example/', 'wss://safe.example/'],
  [true, '', 'ws://game.example:807/ws'],
])('a secure address is used where it is wanted and there: %s %s', async (wss, address, url) => {
  // While wss is false the listed secure address is passed over, and a plain one is built from
  // address and port.
  AppConst.wss = wss;
  list(entry(7, { wss: address }));
  model.curServerVo = model.serverGroupVos[0]!;
  model.selectServer();
  last().answer({ status: 1, token: '' });
  await expect.poll(() => connect).toHaveBeenCalledWith({ url });
});

test.each([
  [{ status: 0, desc: '人满' }, 2, '人满'],
  [{ status: 0, desc: '' }, 2, '进入服务器失败，请稍后再试！'],
  [{ status: 0 }, 4, '当前服务器正在维护中，请注意公告的维护时间！'],
  [undefined, 2, '进入服务器失败，请稍后再试！'],
])('a refused selection says why: %o, mark %i', (reply, mark, text) => {
  list(entry(7, { mark }));
  model.curServerVo = model.serverGroupVos[0]!;
  model.selectServer();
  if (reply) last().answer(reply);
  else last().onRefused!();
  expect(toast).toHaveBeenCalledWith(text);
  // With the login screen open the player stays on it: loginFailed is raised, logout is not.
  expect([failed.mock.calls.length, logout.mock.calls.length]).toEqual([1, 0]);
});

test('without a server nothing is selected; the page may name one', () => {
  model.selectServer();
  expect(rolling).toHaveBeenCalledWith('暂未开服！');
  expect(asked).toEqual([]);
  list(entry(2), entry(12));
  const goto = (id: string) => {
    vi.stubGlobal('location', new URL('http://game.example/?server_id=' + id));
    return model.checkGotoServer() && model.curServerVo.serviceId;
  };
  // The first character is dropped, whatever it is: s12 leads to server 12, but a bare 12 to
  // server 2. No listed server answers to s99, so the result is false.
  expect(['s12', '12', 's', 's99', ''].map(goto)).toEqual([12, 2, false, false, false]);
});

test('a lost connection leads back to the same server, wherever the list has it', async () => {
  list(entry(1), entry(2));
  model.curServerVo = model.serverGroupVos[1]!;
  // Filling the list has already raised SERVER_LIST; from here on the count covers the way back
  // alone.
  listed.mockClear();
  player().playerInfo.playerId = 100_001;

  NetNode.loginRoad();
  const first = last();
  // A second call must abort the list request of the first, so that a single way back is under
  // way.
  NetNode.loginRoad();
  expect(first.abort).toHaveBeenCalled();
  // The order is turned round and server 2 has a new port. It has to be found by its id, and the
  // connection must use 9000 in place of the old 802.
  last().answer({ server: [entry(2, { port: '9000' }), entry(1)] });
  expect(listed).not.toHaveBeenCalled();
  expect(last().query).toContain('serviceId=2&');
  last().answer({ status: 1, token: 'new' });
  await expect.poll(() => server.heard).toHaveLength(1);
  expect(connect).toHaveBeenCalledWith({ url: 'ws://game.example:9000/ws' });
  server.say(AccountLoginOkPro, { playerIds: [100_001], playerNames: ['云中鹤'] });
  expect(server.heard[1]).toMatchObject({ ClsName: 'AccountRoleActorLoginPro', playerId: 100_001 });
  // A further login reply must not enter the role a second time.
  server.say(AccountLoginOkPro);
  expect(server.heard).toHaveLength(2);
});

test('the way back finds a role whose making was not answered, and notices when a role is gone', () => {
  const made = vi.fn();
  receive(AccountCreateRoleActorOkPro, ({ playerId, playerName }) => made(playerId, playerName), model);
  // The login reply comes without waiting for a list, so just its handling is tested. A known id
  // of 0 means that the client has no role yet.
  const comeBack = (known: number, playerIds: number[]) => {
    player().playerInfo.playerId = known;
    NetNode.loginRoad();
    server.say(AccountLoginOkPro, { playerIds, playerNames: playerIds.map(() => '云中鹤') });
  };
  comeBack(0, []);
  expect(made).not.toHaveBeenCalled();
  // The server has a role of which the client knows nothing. The model passes it on as the answer
  // to the creation, so whoever waits for that answer can go on.
  comeBack(0, [100_001]);
  expect(made).toHaveBeenCalledExactlyOnceWith([100_001], ['云中鹤']);
  expect(logout).not.toHaveBeenCalled();
  loginScreen.mockReturnValue(undefined);
  comeBack(100_001, []);
  expect(logout).toHaveBeenCalledOnce();
  expect(server.heard.map(({ ClsName }) => ClsName)).not.toContain('AccountRoleActorLoginPro');
});

test('a server that is gone is not replaced by another behind the player', () => {
  list(entry(1), entry(2));
  model.curServerVo = model.serverGroupVos[1]!;
  loginScreen.mockReturnValue(undefined);
  NetNode.loginRoad();
  // Server 2 was chosen and is missing. The newest request is still the one for the list, which
  // shows that neither 1 nor 3 was selected instead.
  last().answer({ server: [entry(1), entry(3)] });
  expect(last().path).toBe('getlist');
  expect(toast).toHaveBeenCalledWith('进入服务器失败，请稍后再试！');
  expect(open).toHaveBeenCalledWith(UIID.UILogin);
  expect(logout).toHaveBeenCalledOnce();
});

test.each<[string, () => void, string | undefined]>([
  ['is refused', () => server.say(ErrorProtocolErrorPro, { cause: '没有这个角色' }), '没有这个角色'],
  ['hears nothing', () => {}, '进入服务器失败，请稍后再试！'],
  ['is let in', () => server.say(AccountRoleActorLoginOkPro), undefined],
  ['loses the connection, which is restored', () => (server = new FakeServer()), undefined],
])('a role that %s is led back, if it must be, and reads why', (_, happen, reason) => {
  loginScreen.mockReturnValue(undefined);
  model.enterGame();
  happen();
  // Enough time passes for the wait to run out. Of the four cases only the silent one may end this
  // way; being let in or a restored connection must have stopped the wait.
  new Scene().tick(20);
  expect(logout).toHaveBeenCalledTimes(reason ? 1 : 0);
  open.mockClear();
  // the game has begun anew, and later once more
  for (let start = 0; start < 2; start++) new LoginModel().tellReason();
  // Calls from two fresh models are gathered here. The reason must outlive the model that noted
  // it, and the first to tell it has to use it up, so it appears exactly once.
  const told = open.mock.calls.map(([, hint]) => (hint as { content: string }).content);
  expect(told).toEqual(reason ? [reason] : []);
});
