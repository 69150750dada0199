import { events, storage } from '@engine';
import { loginSDK } from '../config/LoginSDK';
import { loginModel } from '../data/login/LoginModel';
import { addressOf } from '../data/login/query';
import { AppConst } from '../names/AppConst';
import { UpLoadRole } from '../names/enums';
import { settings } from '../names/settings';
import { UIID } from '../names/UIID';
import { HttpMgr } from '../network/HttpMgr';
import { restartGame } from '../screens/restart';
import { TipsMgr } from '../screens/TipsMgr';
import { uiManager } from '../screens/UIManager';
import { oneOf } from '../utils/chance';
import { aggregator } from './sdk/aggregator';
import { channel } from './sdk/channel';
import type { LoginAnswer, LoginSource, OrderInfoSDK, RoleInfoSDK } from './sdk/LoginSource';
import * as miniGame from './sdk/miniGame';
import { nativeBridge } from './sdk/nativeBridge';
import { typedLogin } from './sdk/typedLogin';

/** steps of the login that are reported */
export enum LoginStep {
  Initialised,
  LoggedIn,
  /** the login screen has its tables and prefabs */
  Ready,
}

const DEVICE_ID = 'gameuuid',
  LETTERS = 'abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789';

/** a login SDK that does not answer a logout must not keep the player */
const LOGOUT_LIMIT = 3000;

function loginSource(): LoginSource {
  if (globalThis.TovikSDK) return channel;
  if (globalThis.nativeShell) return nativeBridge;
  return globalThis.QuickSDK ? aggregator : typedLogin;
}

/** The one place where the game meets the login, payment and sharing of the platform on which it runs. */
export class SdkManager {
  static readonly instance = new SdkManager();

  readonly loginSDK = loginSDK;
  /** what the next push of the player's information reports to the login SDK */
  upLoadRoleEvent = UpLoadRole.NONE;
  /** a login was asked for before the SDK was ready */
  private isAutoLogin = false;

  constructor() {
    events.on('logout', this.logoutHandler, this);
  }

  init() {
    uiManager.open(UIID.UILogin);
    loginModel().tellReason();
    const source = loginSource();
    source.init(() => this.initSuccess(source));
  }

  /** the app's own login has become ready */
  initAPPSuccess() {
    this.initSuccess(nativeBridge);
  }
  private initSuccess({ useSdk }: LoginSource) {
    loginSDK.useSdk = useSdk;
    loginSDK.isInit = true;
    console.debug('初始化成功', this.getUUID());
    this.reportUserInfo(LoginStep.Initialised);
    if (this.isAutoLogin) this.login();
    this.initShare();
  }

  login() {
    if (!loginSDK.isInit) {
      this.isAutoLogin = true;
      return;
    }
    loginSDK.isLogin = false;
    loginSource().login(this.loggedIn);
  }
  /** always the same function, so that a login that is asked for again is answered once */
  private loggedIn: LoginAnswer = (...account) => this.loginSuccess(...account);

  /** The account may begin with the number of its channel and a '|'. */
  loginSuccess(memid: string, token: string, uid?: number | string, username?: string) {
    console.debug('登录成功', memid);
    Object.assign(loginSDK, {
      channel: parseInt(memid) || 1,
      memid: uid ? String(uid) : memid,
      token,
      isLogin: true,
      uid,
      username,
    });
    events.emit('loginComplete');
    this.reportUserInfo(LoginStep.LoggedIn);
  }

  logoutHandler() {
    const restart = () => {
        clearTimeout(limit);
        void restartGame();
      },
      limit = setTimeout(restart, LOGOUT_LIMIT);
    loginSource().logout(restart);
  }

  upLoadRole(role: Omit<RoleInfoSDK, 'serverId' | 'serverName'>) {
    const { serviceId, serviceName } = loginModel().curServerVo;
    loginSource().upLoadRole(
      { ...role, serverId: serviceId, serverName: serviceName },
      this.upLoadRoleSuccess,
    );
  }

  upLoadRoleSuccess() {}

  pay(order: OrderInfoSDK) {
    loginSource().pay(order, this.paySuccess);
  }
  /** the game hears from its server what was bought */
  paySuccess() {}

  /** Asks the channel whether it accepts a player's words. */
  msgCheck(words: string, accepted: () => void) {
    if (!globalThis.TovikSDK?.msgCheck) return accepted();
    globalThis.TovikSDK.msgCheck(words, ({ code }) => {
      if (code === 200) accepted();
      else TipsMgr.showTips('内容含有敏感词，请重新输入');
    });
  }

  reportUserInfo(step: LoginStep) {
    const path = loginSource() === typedLogin ? settings.testReportUrl : settings.loginReportUrl,
      { channel: channel_id, memid: uuid } = loginSDK,
      { appGame: app_game } = AppConst;
    HttpMgr.post(addressOf(path, { status: step, device_num: this.getUUID(), channel_id, uuid, app_game }));
  }

  /** The device keeps the id that it was given first. */
  getUUID() {
    let id = storage.get(DEVICE_ID);
    if (!id) {
      id = loginSource().mark + this.UUIDRandom();
      storage.set(DEVICE_ID, id);
    }
    return id;
  }
  UUIDRandom() {
    return Array.from({ length: 16 }, () => oneOf([...LETTERS])).join('');
  }

  getMiniObj = () => globalThis.wx;
  isHasMini = () => !('qq' in globalThis) && !('qg' in globalThis) && !!globalThis.wx;
  isHasVideoAD = () => 'qq' in globalThis;

  playVideoAD = miniGame.playVideoAD;
  subscribeMessage = miniGame.subscribeMessage;
  isMiniOpen = miniGame.isMiniOpen;
  initShare = miniGame.initShare;
  userShare = miniGame.userShare;
}
