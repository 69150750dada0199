/*
 * Two shared, mutable records of query defaults: LoginModel writes the account, channel and server
 * values into them before each request, and fields it leaves alone go out as they stand here.
 */
import { settings } from '../../names/settings';

// Both records become the query of their request, in the order of their fields.

export const GetListServer = {
  appId: 'Tovik',
  idfa: settings.deviceId,
  language: 'CN',
  area: 'CN',
  isZip: false,
  useSdk: 0,
  serverType: 2,
  channelId: 1,
  memid: '',
  userToken: '',
  product_code: '',
  channel_code: '',
};

/**
 * `model` and `idfa` are also read by LoginModel.login for the account login over the socket, so a
 * change here reaches both.
 */
export const SelectServer = {
  uuid: '',
  idfa: settings.deviceId,
  username: settings.testAccount,
  password: settings.testPassword,
  version: '0.0.1',
  channel: '1000',
  token: '',
  serviceId: 0,
  machineCode: '',
  appId: 'Tovik',
  serverType: '1',
  channelVersion: 1,
  model: '',
  deviceModel: '',
  opSystem: '',
  deviceMac: '',
  channelId: 1,
  midGameId: 1,
  channelProId: '',
  areaCode: 'CN',
};
