import { events, storage, timers } from '@engine';
import { loginSDK } from '../../config/LoginSDK';
import { getPageParameter, getQueryVariable } from '../../config/page';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { HintType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { HttpMgr, type HttpRequest } from '../../network/HttpMgr';
import { NetMgr } from '../../network/NetMgr';
import { NetNode } from '../../network/NetNode';
import { Request } from '../../network/Request';
import { receive, send } from '../../network/talk';
import { AccountCreateRoleActorOkPro, AccountLoginOkPro, AccountLoginPro } from '../../proto/account';
import { checkBuild } from '../../screens/renewal';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { modelOf } from '../modelOf';
import { player } from '../player/PlayerInfoModel';
import { applyGameConfig } from './gameConfig';
import { addressOf } from './query';
import { ServerGroupVo } from './ServerGroupVo';
import { SERVERMARK } from './ServerMark';
import { GetListServer, SelectServer } from './ServerRequests';

/** the server that was selected last on this device */
const LAST_SERVER = 'curserviceId',
  /** what the page may decide */
  PARAMETERS = ['managerVerUrl', 'managerBroadUrl', 'verID', 'gameID', 'gamePackageID'] as const;

const REFUSED = '进入服务器失败，请稍后再试！',
  /** why the game has begun anew */
  REASON = 'loginRefused',
  /** seconds in which the server lets a role in */
  PATIENCE = 15;

/** The way from an account to a game server: configuration, notices, server list, selection, account login. */
export class LoginModel {
  /** packages that log in with a typed account */
  readonly pageIds = [1001, 1002, 1003, 1004];
  /** what the operator has to say, as rich text; only the first counts */
  noticeList: { notice: string }[] = [];
  serverGroupVos: ServerGroupVo[] = [];
  recommondServerVo?: ServerGroupVo;
  /** the way is gone again to restore a broken connection */
  isReconnection = false;
  private chosen?: ServerGroupVo;
  /** the list or selection that is under way */
  private request?: HttpRequest;
  private pushes?: Promise<void>;

  constructor() {
    receive(AccountLoginOkPro, this.onAccountLogin, this);
    NetNode.loginRoad = () => {
      this.isReconnection = true;
      this.sendGetServerGroup();
    };
  }

  /** the server that is entered next */
  get curServerVo() {
    return (this.chosen ??= new ServerGroupVo());
  }
  set curServerVo(server) {
    // a list that is still under way would put the suggested one in its place
    this.request?.abort();
    this.chosen = server;
  }
  /** where the account has a role */
  get haveUserServerVos() {
    return this.serverGroupVos.filter(server => server.playerInfo);
  }

  getGameConfigParam() {
    const linked = getQueryVariable('wss');
    AppConst.wss = linked ? linked === '1' : !!getPageParameter('wss');
    for (const name of PARAMETERS) AppConst[name] = getPageParameter(name) || AppConst[name];
    GetListServer.appId = SelectServer.appId = AppConst.gamePackageID;
  }

  getGameConfig() {
    loginSDK.channelBak = loginSDK.channel;
    const { gamePackageID: pkg_id, gameID: game_id, verID: v_id } = AppConst,
      address = addressOf(AppConst.managerVerUrl, { pkg_id, game_id, v_id });
    HttpMgr.post(address, null, reply => this.updateGameConfig(reply ?? {})).onRefused = () =>
      this.failConfiguration();
    this.getNotice();
    this.hearPushes().catch(console.warn);
  }
  /** Whoever hears what the server sends by itself is not needed before there is an account. */
  private hearPushes() {
    return (this.pushes ??= import('../SharedPushes').then(
      ({ hearSharedPushes }) => hearSharedPushes(),
      error => {
        // the next try fetches it anew
        this.pushes = undefined;
        throw error;
      },
    ));
  }
  private updateGameConfig(reply: Parameters<typeof applyGameConfig>[0]) {
    if (!applyGameConfig(reply)) return this.failConfiguration();
    EventMgr.raiseEvent(GameEvent.CONFIG_SUCCESS);
    EventMgr.raiseEvent(GameEvent.LOGIN_SUCCESS);
  }
  private failConfiguration() {
    TipsMgr.showRollingTips('获取游戏配置失败，请联系管理员。');
    events.emit('loginFailed');
  }

  private getNotice() {
    const { gamePackageID: pkg_id, verID: v_id } = AppConst,
      { channelBak: c_id, channel } = loginSDK,
      address = addressOf(AppConst.managerBroadUrl, { pkg_id, c_id, v_id, channel });
    HttpMgr.post(address, null, reply => {
      if (reply?.code === 0) this.noticeList = reply.data ?? [];
    });
  }

  sendGetServerGroup() {
    const { useSdk, channel: channelId, memid, token: userToken } = loginSDK,
      { productCode: product_code, channel_code } = AppConst;
    Object.assign(GetListServer, { useSdk, channelId, memid, userToken, product_code, channel_code });
    this.ask(AppConst.getListServerPath, GetListServer, reply => this.updateServerGroup(reply));
  }
  /** A newer request takes the place of one that is still under way. `done` hears an empty reply if it fails. */
  private ask(path: string, query: object, done: (reply: any) => void) {
    this.request?.abort();
    this.request = HttpMgr.post(addressOf(path, query), null, reply => done(reply ?? {}));
    this.request.onRefused = () => done({});
  }
  private updateServerGroup({ server, desc }: { server?: Partial<ServerGroupVo>[]; desc?: string }) {
    if (!server) {
      const source = `[${AppConst.gamePackageID}:${loginSDK.channel}]`;
      return TipsMgr.showRollingTips((desc || '获取服务器列表失败') + source);
    }
    const servers = server.map(entry => new ServerGroupVo().decode(entry)),
      last = storage.get(LAST_SERVER);
    this.serverGroupVos = servers;
    this.recommondServerVo =
      servers.find(({ serviceId }) => String(serviceId) === last) ??
      servers.findLast(({ recommond }) => recommond) ??
      servers[0];
    // the order of the list may have changed, and the server may be gone
    this.chosen = this.chosen && servers.find(({ serviceId }) => serviceId === this.chosen!.serviceId);
    if (!this.isReconnection) EventMgr.raiseEvent(GameEvent.SERVER_LIST);
    else if (this.chosen) this.selectServer();
    else this.refuse(REFUSED);
  }

  /** The page may name the server that is to be entered, as s12. */
  checkGotoServer() {
    const id = parseInt(getQueryVariable('server_id').slice(1)),
      server = this.serverGroupVos.find(({ serviceId }) => serviceId === id);
    if (server) this.chosen = server;
    return Boolean(server);
  }

  selectServer() {
    const server = this.chosen;
    if (!server?.serviceId) return TipsMgr.showRollingTips('暂未开服！');
    const { version, serviceId, machineCode, areaCode } = server,
      { memid: uuid, token, channel: channelId } = loginSDK;
    Object.assign(SelectServer, { uuid, version, token, serviceId, machineCode, channelId, areaCode });
    storage.set(LAST_SERVER, String(serviceId));
    this.ask(AppConst.selectServerPath, SelectServer, reply => {
      if (reply.status === 1) void this.enter(server, reply.token);
      else this.refuse(reply.desc || (SERVERMARK[server.mark]?.tip ?? REFUSED));
    });
  }
  private async enter({ address, port, wss }: ServerGroupVo, token: string) {
    try {
      await this.hearPushes();
    } catch (error) {
      console.error(error);
      return this.refuse(REFUSED);
    }
    NetMgr.connect({ url: AppConst.wss && wss ? wss : `ws://${address}:${port}/ws` });
    this.login(token);
  }
  private refuse(cause: string) {
    this.isReconnection = false;
    TipsMgr.showTips(cause);
    if (uiManager.getUI(UIID.UILogin)) return events.emit('loginFailed');
    uiManager.open(UIID.UILogin);
    storage.set(REASON, cause);
    events.emit('logout');
  }
  /** When the game begins: who was led out of it reads once why. */
  tellReason() {
    const reason = storage.get(REASON);
    storage.remove(REASON);
    if (reason) uiManager.open(UIID.UIHint, { id: HintType.Message, content: reason, lab_1: '确定' });
  }

  login(token: string) {
    // the list may leave some of it out
    const { version = '', areaCode = '', serviceId } = this.curServerVo,
      { memid: uuid, channel } = loginSDK,
      { model, idfa } = SelectServer;
    send(AccountLoginPro, {
      uuid,
      version,
      model,
      token,
      channel,
      idfa,
      choiceAreaId: `${areaCode}_${serviceId}`,
      language: GetListServer.language,
      clientVersion: version,
    });
  }
  /** Who isn't let in is led back: he would stand in an empty city. A lost connection is restored, and asks again. */
  enterGame() {
    const request = player().sendRoleActorLogin();
    request?.failed(cause => cause === undefined || this.refuse(cause), this);
    timers.once(() => request?.isOver === false && this.refuse(REFUSED), PATIENCE);
  }
  private onAccountLogin({ playerIds, playerNames }: AccountLoginOkPro) {
    if (!this.isReconnection) return;
    this.isReconnection = false;
    void checkBuild();
    const { playerId } = player().playerInfo;
    if (playerIds.includes(playerId)) return this.enterGame();
    // a server that fell may have lost a role that was only just made
    if (playerId) return this.refuse(REFUSED);
    // what was under way was the making of a role: whether there is one says whether it has succeeded
    Request.askAgain();
    if (playerIds.length) this.hearOfRole(playerIds, playerNames);
  }
  /** The connection broke before the answer came that the role had been made. */
  private hearOfRole(playerId: number[], playerName: string[]) {
    const made = Object.assign(new AccountCreateRoleActorOkPro(), { playerId, playerName });
    EventMgr.raiseEvent(AccountCreateRoleActorOkPro.id, made);
  }
}

export const loginModel = modelOf(LoginModel);
