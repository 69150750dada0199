import { settings } from '../names/settings';

export class LoginSDK {
  /** the platform's own id and name of the user */
  uid: number | string | undefined = 0;
  username: string | undefined = '';
  /** the login source of this build is ready */
  isInit = false;
  /** an account is logged in */
  isLogin = false;
  /** 0 no SDK, 1 native bridge or channel SDK, 2 channel aggregator */
  useSdk = 0;
  /** channel number; -1 while the channel is under review */
  channel = 1;
  /** the channel number as the login gave it */
  channelBak = 1;
  /** account id */
  memid = '';
  token = settings.loginToken;
}

/** The account of this run. Only the SDK adapter writes it, but for the two channel numbers. */
export const loginSDK = new LoginSDK();
