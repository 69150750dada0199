import type { UpLoadRole } from '../../names/enums';

declare module '@engine/emitter' {
  interface PageEvents {
    /** the login of the app around the game is ready */
    initSuccess: [];
    /** without one the player types his account */
    showLoginUI: [];
    loginSuccess: Parameters<LoginAnswer>;
    /** the game knows who plays */
    loginComplete: [];
    loginFailed: [];
    showStartGameBtn: [];
    logout: [];
  }
}

/** What the login SDK is told about the player's role. */
export interface RoleInfoSDK {
  roleId: string;
  roleName: string;
  roleLevel: number;
  roleVip: number;
  rolePower: string;
  event: UpLoadRole;
  serverId: number;
  serverName: string;
}

export class OrderInfoSDK {
  productCount = 1;
  productName = '';
  productDesc = '';
  ext = '';
  /** order number of the game server */
  cpOrderId = '';
  /** in whole units of the currency */
  productPrice = 0;
  /** the good in the platform's store */
  productId = '';
}

/** What a login gives: account id, token, and the platform's id and name of the user. */
export type LoginAnswer = (memid: string, token: string, uid?: number | string, username?: string) => void;

/** Where accounts come from and payments go: each build has one. */
export interface LoginSource {
  useSdk: 0 | 1 | 2;
  /** begins the device ids that are made with this source */
  mark: string;
  init(ready: () => void): void;
  login(done: LoginAnswer): void;
  logout(done: () => void): void;
  /** both call `done` when the platform has taken the record, if it says so */
  upLoadRole(role: RoleInfoSDK, done: () => void): void;
  pay(order: OrderInfoSDK, done: () => void): void;
}
