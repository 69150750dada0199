import { events } from '@engine';
import type { LoginSource } from './LoginSource';

/** Without an SDK the login screen asks for a channel number and an account. */
export const typedLogin: LoginSource = {
  useSdk: 0,
  mark: 'test_',
  init: ready => ready(),
  login(done) {
    events.once('loginSuccess', done);
    events.emit('showLoginUI');
  },
  logout: done => done(),
  upLoadRole() {},
  pay() {
    console.warn('未接入SDK，不支持充值！');
  },
};
