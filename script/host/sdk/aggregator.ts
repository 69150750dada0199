/*
 * Adapts the global QuickSDK to the LoginSource interface. Login, logout, role upload and payment
 * share one answer handler, which passes data on only after success. Role and order records are
 * put together from the caller's argument and the current models, then sent as JSON. A successful
 * login also leaves its channel id in AppConst.
 */
import { loginSDK } from '../../config/LoginSDK';
import { ccy } from '../../data/bag/CCYModel';
import { loginModel } from '../../data/login/LoginModel';
import { player } from '../../data/player/PlayerInfoModel';
import { AppConst } from '../../names/AppConst';
import { CCYID, UpLoadRole } from '../../names/enums';
import type { LoginSource, OrderInfoSDK, RoleInfoSDK } from './LoginSource';

interface Answer {
  status: boolean;
  message?: string;
  data?: any;
}
type Call = (done: (answer: Answer) => void) => void;
type CallWith = (record: string, done: (answer: Answer) => void) => void;

declare global {
  var QuickSDK:
    | {
        init(productCode: string, productKey: string, landscape: boolean, done: () => void): void;
        login: Call;
        logout: Call;
        /** both take their record as JSON */
        uploadGameRoleInfo: CallWith;
        pay: CallWith;
      }
    | undefined;
}

/**
 * A failure is logged and ends there: `done` is not called, so a caller that must go on regardless
 * needs its own way out.
 */
const answered =
  (step: string, done?: (data: any) => void) =>
  ({ status, message, data }: Answer) => {
    if (!status) return console.error(`GameDemo:QuickSDK${step}失败:`, message);
    console.debug(`GameDemo:QuickSDK${step}成功`);
    done?.(data);
  };

const roleRecord = (role: RoleInfoSDK) => ({
  isCreateRole: role.event === UpLoadRole.CREATE,
  roleCreateTime: 0,
  uid: loginSDK.uid,
  username: 'username',
  serverId: role.serverId,
  serverName: role.serverName,
  userRoleName: role.roleName,
  userRoleId: role.roleId,
  userRoleBalance: ccy().getCCY(CCYID.JADE) ?? 0,
  vipLevel: role.roleVip,
  userRoleLevel: role.roleLevel,
  partyId: player().playerInfo.consortiaId,
  partyName: '',
  gameRoleGender: '',
  gameRolePower: 0,
  partyRoleId: 1,
  partyRoleName: '0',
  professionId: '',
  profession: '',
  friendlist: '',
});

/**
 * Player, server and account are read when the order is placed, so login and server choice must
 * come first. The price goes out in whole units, without the factor of 100 that the channel SDK
 * needs.
 */
function orderRecord(order: OrderInfoSDK) {
  const { playerInfo } = player(),
    { curServerVo } = loginModel();
  return {
    productCode: AppConst.productCode,
    uid: loginSDK.uid,
    username: loginSDK.username,
    userRoleId: playerInfo.roleId,
    userRoleName: playerInfo.playerName,
    serverId: curServerVo.serviceId,
    userServer: curServerVo.serviceName,
    userLevel: playerInfo.playerLevel,
    cpOrderNo: order.cpOrderId,
    amount: order.productPrice,
    subject: order.productName,
    desc: order.productDesc,
    callbackUrl: '',
    extrasParams: '',
    goodsId: order.productId,
    count: order.productCount,
    quantifier: '个',
  };
}

/** An SDK that stands for the SDKs of many channels. */
export const aggregator: LoginSource = {
  useSdk: 2,
  mark: 'js_',
  init(ready) {
    QuickSDK!.init(AppConst.productCode, AppConst.productKey, true, ready);
  },
  login(done) {
    QuickSDK!.login(
      answered('登录', ({ channelId, token, uid }) => {
        // The channel id takes the place of the account id. With channelId 12 and uid 'u7',
        // SdkManager.loginSuccess parses channel 12 from it and, because a uid is given, keeps
        // 'u7' as memid.
        AppConst.channel_code = String(channelId);
        done(AppConst.channel_code, token, uid);
      }),
    );
  },
  logout(done) {
    // After a failed logout `done` stays uncalled, and the time limit in SdkManager.logoutHandler
    // restarts the game instead.
    QuickSDK!.logout(answered('退出', done));
  },
  upLoadRole(role, done) {
    QuickSDK!.uploadGameRoleInfo(JSON.stringify(roleRecord(role)), answered('上传', done));
  },
  pay(order, done) {
    QuickSDK!.pay(JSON.stringify(orderRecord(order)), answered('下单', done));
  },
};
