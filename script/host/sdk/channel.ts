import { device, events } from '@engine';
import { restartGame } from '../../screens/restart';
import type { LoginSource, OrderInfoSDK, RoleInfoSDK } from './LoginSource';

interface Answer {
  /** 200 is success */
  code: number;
  msg?: string;
  data?: any;
}
type Call<Parameters extends unknown[] = []> = (
  ...parameters: [...Parameters, (answer: Answer) => void]
) => void;

interface ChannelSDK {
  init: Call;
  login: Call;
  logout: Call;
  uploadRole: Call<[RoleInfoSDK]>;
  payOrder: Call<[OrderInfoSDK]>;
  msgCheck?: Call<[string]>;
}

declare global {
  var TovikSDK: ChannelSDK | undefined;
  /** the app of the channel; answers through setSafeInset */
  var channelApp: { getSafeInset(): void } | undefined;
  /** what the channel calls in the game */
  var setSafeInset: ((inset: string) => void) | undefined;
  var CpGame: { logout(): void } | undefined;
}

/** goes on with what a successful answer carries; a failure is logged */
const answered =
  (step: string, done?: (data: any) => void, failed?: () => void) =>
  ({ code, msg, data }: Answer) => {
    if (code === 200) {
      console.debug(`GameDemo:SDK${step}成功`);
      done?.(data);
    } else {
      console.error(`GameDemo:SDK${step}失败:`, code, msg);
      failed?.();
    }
  };

function listenToChannel() {
  globalThis.setSafeInset = inset => {
    const top = JSON.parse(inset)?.top ?? 0;
    // the channel's word for "no notch"
    device.notch = top === 100 ? 0 : top;
  };
  globalThis.channelApp?.getSafeInset();
  // the player has changed to another account there
  globalThis.CpGame = { logout: () => events.emit('logout') };
}

/** The SDK of the channel through which the game was opened. */
export const channel: LoginSource = {
  useSdk: 1,
  mark: 'js_',
  init(ready) {
    const begin = () => {
      listenToChannel();
      ready();
    };
    TovikSDK!.init(answered('初始化', begin));
  },
  login(done) {
    const loggedIn = (account: { cp_mem_id: string; cp_user_token: string }) =>
      done(account.cp_mem_id, account.cp_user_token);
    TovikSDK!.login(answered('登录', loggedIn, restartGame));
  },
  logout(done) {
    TovikSDK!.logout(answered('退出', done));
  },
  upLoadRole(role, done) {
    TovikSDK!.uploadRole(role, answered('上传', done));
  },
  pay(order, done) {
    // the channel counts in hundredths of the currency
    TovikSDK!.payOrder({ ...order, productPrice: order.productPrice * 100 }, answered('下单', done));
  },
};
