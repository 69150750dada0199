import { device, events } from '@engine';
import { ConfigConst } from '../../config/GameConfig';
import { confirmOrder } from './localPayment';
import type { LoginSource } from './LoginSource';

/** Without an SDK the login screen asks for a channel number and an account. */
export const typedLogin: LoginSource = {
  useSdk: 0,
  mark: 'test_',
  init: ready => ready(),
  login(done) {
    const { errand } = device;
    if (errand) return done(errand, '');
    events.once('loginSuccess', done);
    events.emit('showLoginUI');
  },
  logout: done => done(),
  upLoadRole() {},
  pay(order) {
    if (ConfigConst.isFree) confirmOrder(order);
    else console.log('未接入SDK，不支持充值！');
  },
};
