/*
 * Passes login, payment and role records to the app's shell by method name. Readiness and the
 * account come back as engine events, while logout goes on without waiting for an answer.
 */
import { device, events } from '@engine';
import type { LoginSource } from './LoginSource';

const portrait = (method: string, ...texts: string[]) =>
  nativeShell!.call('service/PortraitSDK', method, ...texts);
const showFloat = () => void portrait('port_user_show_float');

/** The login of the app around the game, which answers through the engine's events. */
export const nativeBridge: LoginSource = {
  useSdk: 1,
  mark: 'app_',
  init(ready) {
    device.notch = Number(portrait('get_status_bar_height'));
    // The app may have finished before the game asks; otherwise its event is awaited.
    const isReady = !!portrait('get_sdkIsInitialized');
    console.debug('SDK是否初始化完成', isReady);
    if (isReady) ready();
    else events.once('initSuccess', ready);
  },
  login(done) {
    // Listening comes before the call, so even an immediate answer is heard.
    events.once('loginSuccess', done).once('loginSuccess', showFloat);
    portrait('port_user_login');
  },
  logout(done) {
    portrait('port_user_logout');
    done();
  },
  upLoadRole(role) {
    portrait('upLoadRole', JSON.stringify(role));
  },
  pay(order) {
    portrait('port_user_pay', JSON.stringify(order));
  },
};
