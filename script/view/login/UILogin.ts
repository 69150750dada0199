import {
  appear,
  assets,
  Button,
  device,
  events,
  Label,
  Node,
  ref,
  RichText,
  soon,
  Sprite,
  tween,
} from '@engine';
import { ConfigManager } from '../../config/ConfigManager';
import { ConfigConst } from '../../config/GameConfig';
import { loginSDK } from '../../config/LoginSDK';
import { ownPicture } from '../../config/page';
import { loginModel } from '../../data/login/LoginModel';
import { noticePopUp } from '../../data/login/noticePopUp';
import { isPublicationShown, publicationText } from '../../data/login/publication';
import type { ServerGroupVo } from '../../data/login/ServerGroupVo';
import { SERVERMARK } from '../../data/login/ServerMark';
import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { Hotupdate } from '../../host/Hotupdate';
import { is_native } from '../../host/native';
import { LoginStep, SdkManager } from '../../host/SdkManager';
import { AppConst } from '../../names/AppConst';
import { UpLoadRole, HintType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { NetNode } from '../../network/NetNode';
import { receive } from '../../network/talk';
import { AccountLoginOkPro } from '../../proto/account';
import { restartGame } from '../../screens/restart';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { landscape } from '../home/daylight';
import { AgreementBox } from './AgreementBox';
import { linger } from './linger';
import { LoadingBar } from './LoadingBar';

/** marks that let players in */
const OPEN_MARKS = [1, 2, 3],
  /** the tables' share of the way to the login, in per cent */
  TABLES = 80,
  /** seconds that a login SDK has to get ready */
  SDK_LIMIT = 5,
  NO_TABLES = '游戏数据加载失败，请检查网络后重试',
  /** the line of advice: a step and its seconds, and between which places it runs */
  ADVICE = { step: -23, seconds: 0.3, from: 375, to: -1663 };

/** The first screen. It leads from the start of the program to the main hall. */
export class UILogin extends UIView {
  /** what a player with an account sees: server, agreement and the way in */
  private login = ref(Node);
  private ztIcon = ref(Sprite);
  private ztLab = ref(Label);
  private fwqName = ref(Label);
  private change = ref(Button);
  private agreement = ref(AgreementBox);
  private enter = ref(Button);

  /** what leads to an account: the place of the news while there is a newer version */
  private account = ref(Node);
  private btn_login = ref(Button);
  private startGameBtn = ref(Button);
  private WebTestLoginUI = ref(Node);

  private hotupdate = ref(Hotupdate);
  private loading = ref(LoadingBar);
  private hint = ref(Node);
  private GameNotice = ref(Button);
  private btn_age = ref(Button);
  private restart = ref(Button);
  private jkTip = ref(Node);
  private painting = ref(Node);
  /** the picture that the page wants in place of the painting */
  private own = ref(Sprite);
  private info = ref(RichText);
  /** the tables and the first prefabs are there */
  private isReady = false;

  init() {
    this.enter.onTap = this.startGameBtn.onTap = () => this.onStartGame();
    this.change.onTap = () => this.onSelectServer();
    this.btn_login.onTap = () => this.onLogin();
    this.GameNotice.onTap = () => uiManager.open(UIID.UINotice);
    this.btn_age.onTap = () => uiManager.open(UIID.UIAgeLimit);
    this.restart.onTap = () => void restartGame();
  }
  onOpen(below: UIID | 0) {
    NetNode.isReconnection = true;
    this.listen();
    this.isShowInfo();
    this.showLogin(false);
    this.hint.active = false;
    this.own.frame = ownPicture();
    if (is_native() && !globalThis.TovikSDK) this.updateFirst();
    else this.onLogin();
  }
  goBack() {
    return false;
  }
  private listen() {
    events.on('showLoginUI', this.onShowLoginUI, this);
    events.on('loginComplete', this.onLoginComplete, this);
    events.on('loginFailed', this.onLoginFailed, this);
    EventMgr.addEventListener(GameEvent.HOTUPDATE_SUCCESS, this.onHotUpdate, this);
    EventMgr.addEventListener(GameEvent.CONFIG_SUCCESS, () => loginModel().sendGetServerGroup(), this);
    EventMgr.addEventListener(GameEvent.LOGIN_SUCCESS, this.onLoginSDKComplete, this);
    EventMgr.addEventListener(GameEvent.SERVER_LIST, this.setRecommondServer, this);
    receive(AccountLoginOkPro, this.loginSuccess, this);
  }

  // A build with an app around it brings itself up to date, while its login SDK gets ready.
  private updateFirst() {
    this.hotupdate.node.active = true;
    this.account.active = false;
    void this.hotupdate.checkUpdate();
    this.btn_login.node.active = false;
    events.once('showStartGameBtn', this.onStartGame, this);
    this.once(() => loginSDK.isInit || events.emit('showStartGameBtn'), SDK_LIMIT);
  }
  private onHotUpdate() {
    this.hotupdate.node.active = false;
    this.account.active = true;
    if (loginSDK.isInit) this.onLogin();
    else events.once('initSuccess', this.onLogin, this);
  }

  private onLogin() {
    events.off('initSuccess', this.onLogin, this);
    this.hotupdate.node.active = false;
    this.btn_login.node.active = true;
    this.loading.end();
    this.showLogin(false);
    this.hint.active = false;
    SdkManager.instance.login();
  }
  /** There is no login SDK: packages for tests let the player type an account. */
  private onShowLoginUI() {
    const canType = loginModel().pageIds.includes(parseInt(AppConst.gamePackageID));
    this.WebTestLoginUI.active = canType;
    if (canType) this.startGameBtn.node.active = false;
    this.btn_login.node.active = false;
  }
  private onLoginComplete() {
    this.WebTestLoginUI.active = this.startGameBtn.node.active = false;
    loginModel().getGameConfigParam();
    loginModel().getGameConfig();
    this.loading.begin();
    void this.agreement.prepare();
  }
  /** The player has been told why. Another try begins where this one did. */
  private onLoginFailed() {
    device.errand = '';
    this.loading.end();
    if (this.isReady) this.showLogin(true);
    else this.btn_login.node.active = true;
  }

  private onLoginSDKComplete() {
    this.isShowInfo();
    this.btn_login.node.active = false;
    void ConfigManager.instance.init(
      () => this.loadPrefab(),
      () => uiManager.open(UIID.UIHint, { id: HintType.Ended, content: NO_TABLES, lab_1: '重试' }),
      share => this.loading.advance(TABLES * share),
    );
  }
  private async loadPrefab() {
    this.hint.active = false;
    await this.loadFolder('hall/Home', TABLES, 100);
    if (!this.valid) return;
    this.isReady = true;
    // who was here a moment ago goes on where he was
    const comesBack = device.errand && this.agreement.isAgreed && loginModel().curServerVo.serviceId;
    if (comesBack || loginModel().checkGotoServer()) loginModel().selectServer();
    else this.showLogin(true);
    this.loading.end();
    if (!comesBack && noticePopUp.isDue(loginModel().noticeList[0]?.notice)) uiManager.open(UIID.UINotice);
    SdkManager.instance.reportUserInfo(LoginStep.Ready);
    this.runAdvice();
    // the way in is short when the city is made ready while the player reads
    this.node.add(landscape());
    void assets.loadFolder('hall');
    void assets.loadFolder('prefabDir');
  }
  /** loads what can be loaded of a folder; the bar goes from one share to the next */
  private loadFolder(folder: string, from: number, to: number) {
    const progress = (done: number, total: number) =>
      this.loading.advance(from + (done * (to - from)) / total);
    return assets.loadFolder(folder, { progress });
  }
  private runAdvice() {
    const { jkTip } = this,
      { step, seconds, from, to } = ADVICE;
    const turn = () => {
      if (jkTip.x <= to) jkTip.x = from;
    };
    tween(jkTip).by(seconds, { x: step }, 'linear').call(turn).forever();
  }

  private setRecommondServer(_event: string, picked?: ServerGroupVo) {
    const server = picked ?? loginModel().recommondServerVo;
    if (!server) return;
    const mark = SERVERMARK[server.mark];
    if (mark) this.setCommonSprite(this.ztIcon, mark.icon, 'LoginPage');
    this.ztLab.text = mark?.name ?? '';
    this.ztLab.accent = mark?.color ?? '';
    this.fwqName.text = server.serviceName;
    loginModel().curServerVo = server;
  }
  private onSelectServer() {
    if (is_native() && !loginSDK.isLogin) return TipsMgr.showTips('请登录账号！');
    if (loginModel().serverGroupVos.length) return uiManager.open(UIID.UISelectServer);
    TipsMgr.showRollingTips('暂未开服！');
    loginModel().sendGetServerGroup();
  }

  private onStartGame() {
    if (!loginSDK.isLogin) return SdkManager.instance.login();
    const { serviceId, mark, bulletin } = loginModel().curServerVo;
    if (!serviceId) {
      TipsMgr.showTips('服务器不存在');
      loginModel().sendGetServerGroup();
    } else if (!OPEN_MARKS.includes(mark))
      TipsMgr.showTips('服务器' + (bulletin || (SERVERMARK[mark]?.name ?? '') + '中'));
    else if (this.agreement.isAgreed) void this.loadHomePrefab();
    else this.agreement.open();
  }
  private async loadHomePrefab() {
    this.showLogin(false);
    this.loading.begin();
    await this.loadFolder('prefabDir', 0, 50);
    // the city is there already: another tab that is long in coming is awaited when he wants it
    await soon(this.loadFolder('hall', 50, 100)).catch(console.warn);
    if (this.valid) this.onGotoGame();
  }
  private onGotoGame() {
    if (!loginSDK.isLogin) return SdkManager.instance.login();
    this.agreement.remember();
    loginModel().selectServer();
  }
  /** The account may have no role yet: the hall then begins with the story. */
  private loginSuccess({ playerIds: [playerId = 0], playerNames: [playerName = ''] }: AccountLoginOkPro) {
    device.errand = '';
    Object.assign(player().playerInfo, { playerId, playerName });
    SdkManager.instance.upLoadRoleEvent = playerId ? UpLoadRole.ONLINE : UpLoadRole.CREATE;
    linger(this.painting, playerId > 0);
    TipsMgr.forgetNotices();
    // also a notice that lies over this screen
    uiManager.closeAll();
    uiManager.open(UIID.UIHall);
  }

  private showLogin(show: boolean) {
    this.login.active = this.GameNotice.node.active = this.btn_age.node.active = show;
    this.hint.active = !show;
    if (show) appear(this.login);
  }
  private isShowInfo() {
    this.info.node.active = isPublicationShown(Boolean(ConfigConst.isInfo));
    this.info.text = publicationText() || this.info.text;
  }
}
