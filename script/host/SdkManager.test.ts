/*
 * Takes the one `SdkManager` through the hosts it can meet: none at all, an app's shell, a
 * channel's SDK, the aggregator and a mini-game host. A test chooses the host by stubbing a
 * global, mostly goes on with `init` and `login`, and reads the outcome from the shared
 * `loginSDK`. Screens, posts and restarts are spied on and do nothing real. The manager and the
 * models outlive a test, so login data, server and notch are set again before each one.
 */
import { device, events, storage } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { LoginSDK, loginSDK } from '../config/LoginSDK';
import { ccy } from '../data/bag/CCYModel';
import { loginModel } from '../data/login/LoginModel';
import { player } from '../data/player/PlayerInfoModel';
import { AppConst } from '../names/AppConst';
import { UpLoadRole } from '../names/enums';
import { UIID } from '../names/UIID';
import { HttpMgr } from '../network/HttpMgr';
import { uiManager } from '../screens/UIManager';
import { OrderInfoSDK } from './sdk/LoginSource';
import { SdkManager } from './SdkManager';

const sdk = SdkManager.instance,
  open = vi.spyOn(uiManager, 'open').mockReturnValue(),
  post = vi.spyOn(HttpMgr, 'post').mockReturnValue({ abort() {} }),
  restart = vi.spyOn(device, 'restart').mockResolvedValue(true),
  complete = vi.fn();
const order = Object.assign(new OrderInfoSDK(), { cpOrderId: 'A7', productPrice: 6, productId: 'pack6' }),
  role = {
    roleId: '100001',
    roleName: '沈听澜',
    roleLevel: 3,
    roleVip: 1,
    rolePower: '900',
    event: UpLoadRole.CREATE,
  };

beforeEach(() => {
  vi.useFakeTimers();
  events.on('loginComplete', complete);
  // Fresh values are copied into the existing object instead of replacing it, because the manager
  // and this test hold the same `loginSDK`.
  Object.assign(loginSDK, new LoginSDK());
  Object.assign(loginModel().curServerVo, { serviceId: 7, serviceName: '云岭一区' });
  device.notch = 0;
});

test('without an SDK the player types channel and account; an early login waits until all is ready', () => {
  // Stands in for the login form: it answers at once with what a player would have typed.
  const form = vi.fn(() => events.emit('loginSuccess', '3|a&b#c', ''));
  events.once('showLoginUI', form);
  // This login comes before `init`, so no form is shown yet. The request is kept, and `init`
  // carries it out.
  sdk.login();
  expect(form).not.toHaveBeenCalled();
  sdk.init();
  expect(open).toHaveBeenCalledWith(UIID.UILogin);
  // The channel is the number before the bar, 3, while `memid` keeps the whole text.
  expect(loginSDK).toMatchObject({ useSdk: 0, isLogin: true, channel: 3, memid: '3|a&b#c', token: '' });
  expect(complete).toHaveBeenCalledOnce();

  const id = storage.get('gameuuid')!;
  expect(id).toMatch(/^test_[a-zA-Z0-9]{16}$/);
  // The first address has an empty uuid, as no account is known yet. In the second, & and # are
  // escaped, since they would otherwise end the value or the query.
  expect(post.mock.calls.map(([address]) => new URL(address).search)).toEqual([
    `?status=0&device_num=${id}&channel_id=1&uuid=&app_game=2`,
    `?status=1&device_num=${id}&channel_id=3&uuid=3|a%26b%23c&app_game=2`,
  ]);
});

test("an app's own login answers through events and takes its records as JSON", () => {
  const calls: Record<string, string | undefined> = {},
    answers: Record<string, unknown> = { get_status_bar_height: 44, get_sdkIsInitialized: false };
  vi.stubGlobal('nativeShell', {
    call(_class: string, method: string, text?: string) {
      // A call without a text is noted as an empty string, so that the key alone proves that the
      // method was called.
      calls[method] = text ?? '';
      return answers[method];
    },
  });
  sdk.init();
  // The shell has said that its SDK is not ready, so `isInit` stays false until the event
  // `initSuccess`.
  expect([device.notch, loginSDK.isInit]).toEqual([44, false]);
  events.emit('initSuccess');
  sdk.login();
  // The values are channel, token, account and name, in this order. The numeric account 77 ends up
  // as the string '77'.
  events.emit('loginSuccess', '5', 'secret', 77, '云中鹤');
  expect(loginSDK).toMatchObject({ useSdk: 1, channel: 5, memid: '77', token: 'secret', username: '云中鹤' });
  expect(storage.get('gameuuid')).toMatch(/^app_/);
  expect(calls).toHaveProperty('port_user_show_float');

  sdk.pay(order);
  sdk.upLoadRole(role);
  expect(JSON.parse(calls.port_user_pay!)).toMatchObject({ cpOrderId: 'A7', productPrice: 6 });
  // The role goes out with the id and name of the current server added, which the caller does not
  // supply.
  expect(JSON.parse(calls.upLoadRole!)).toEqual({ ...role, serverId: 7, serverName: '云岭一区' });
});

test("a channel's SDK counts in hundredths; a refused login begins anew", () => {
  // Makes an SDK method that answers its callback at once with code 200 and the given data.
  const good = (data?: object) => (done: (answer: object) => void) => done({ code: 200, data }),
    channel = {
      init: good(),
      login: good({ cp_mem_id: '12|x', cp_user_token: 't' }),
      logout: vi.fn(),
      payOrder: vi.fn(),
    };
  vi.stubGlobal('TovikSDK', channel);
  sdk.init();
  sdk.login();
  expect(loginSDK).toMatchObject({ useSdk: 1, channel: 12, memid: '12|x', token: 't' });
  sdk.pay(order);
  // The price of 6 reaches the channel as 600, but in a record of its own: the order is shared
  // with other tests and must still say 6.
  expect(channel.payOrder.mock.calls[0]![0]).toMatchObject({ productPrice: 600, productId: 'pack6' });
  expect(order.productPrice).toBe(6);

  setSafeInset!('{"top":44}');
  expect(AppConst.adaptationHeight).toBe(44);
  // An inset of 44 is taken over as it is, while one of 100 leads to 0 and is not cut down to some
  // limit.
  setSafeInset!('{"top":100}');
  expect(AppConst.adaptationHeight).toBe(0);

  // With a code other than 200 the login that stood before is lost, and the game restarts.
  channel.login = done => done({ code: 500, msg: 'no' });
  sdk.login();
  expect(loginSDK.isLogin).toBe(false);
  expect(restart).toHaveBeenCalledOnce();
});

test('the aggregator gets records of its own', () => {
  const sent: Record<string, any> = {},
    take = (name: string) => (record: string) => void (sent[name] = JSON.parse(record));
  vi.stubGlobal('QuickSDK', {
    init: (_code: string, _key: string, _flag: boolean, done: () => void) => done(),
    login: (done: (answer: object) => void) =>
      done({ status: true, data: { channelId: 21, token: 't', uid: 'u9' } }),
    uploadGameRoleInfo: take('role'),
    pay: take('order'),
  });
  Object.assign(player().playerInfo, { roleId: 1, playerName: '沈听澜', playerLevel: 3, consortiaId: 8 });
  // The balance is stored as text and turns up in the role's record as the number 360.
  ccy().initCCY([10002], ['360']);
  sdk.init();
  sdk.login();
  expect(loginSDK).toMatchObject({ useSdk: 2, channel: 21, memid: 'u9', uid: 'u9' });
  // `channel_code` holds the channel as text, while `loginSDK.channel` is a number.
  expect(AppConst.channel_code).toBe('21');
  sdk.upLoadRole(role);
  sdk.pay(order);
  expect(sent.role).toMatchObject({ isCreateRole: true, userRoleBalance: 360, partyId: 8, serverId: 7 });
  // Here the amount stays 6, unlike the hundredths that the channel's SDK gets.
  expect(sent.order).toMatchObject({ amount: 6, userRoleId: 1, userServer: '云岭一区', goodsId: 'pack6' });
});

test('a logout begins anew once the SDK has answered, or soon without its answer', () => {
  const logout = vi.fn();
  vi.stubGlobal('QuickSDK', { logout });
  events.emit('logout');
  expect(restart).not.toHaveBeenCalled();
  // Gives the SDK's answer by hand, which shows that the restart waits for it.
  logout.mock.calls[0]![0]({ status: true });
  expect(restart).toHaveBeenCalledOnce();

  // Drops what the first logout may have left running, so that the second restart can only come
  // from the second logout. That one gets no answer and restarts within 3000 milliseconds.
  vi.clearAllTimers();
  events.emit('logout');
  vi.advanceTimersByTime(3000);
  expect(restart).toHaveBeenCalledTimes(2);
});

test('a mini-game host shows videos and asks for leave to send messages', async () => {
  const done = vi.fn();
  // Without a host for videos the answer is true at once.
  sdk.playVideoAD(done);
  expect(done).toHaveBeenCalledWith(true);

  let closed = (_answer?: object) => {},
    subscribed = (_answer: object) => {};
  // The first attempt to show the video fails, and a second one follows, hence the two calls
  // expected below.
  const show = vi.fn().mockRejectedValueOnce('not loaded').mockResolvedValue(undefined);
  vi.stubGlobal('wx', {
    createRewardedVideoAd: () => ({
      onError() {},
      onClose: (heard: typeof closed) => (closed = heard),
      show,
      load: async () => {},
    }),
    requestSubscribeMessage: ({ success }: { success: typeof subscribed }) => (subscribed = success),
    getLaunchOptionsSync: () => ({ scene: 1037 }),
  });
  sdk.playVideoAD(done);
  await expect.poll(() => show).toHaveBeenCalledTimes(2);
  closed({ isEnded: false });
  closed();
  // The true is from the call without a host. Closing the video twice has added just one answer,
  // false.
  expect(done.mock.calls).toEqual([[true], [false]]);

  const allowed = vi.fn();
  sdk.subscribeMessage(allowed);
  // An ok in `errMsg` is not enough: none of the entries was accepted. Below, one accepted entry
  // beside a rejected one suffices.
  subscribed({ errMsg: 'requestSubscribeMessage:ok', a: 'reject', b: 'ban' });
  expect(allowed).not.toHaveBeenCalled();
  subscribed({ errMsg: 'requestSubscribeMessage:ok', a: 'reject', b: 'accept' });
  expect(allowed).toHaveBeenCalledOnce();
  expect(sdk.isMiniOpen()).toBe(true);
});
