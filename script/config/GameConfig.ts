import { settings } from '../names/settings';

/** Records that the game's configuration overwrites at login, key by key. Lists hold channel numbers. */
export const ConfigConst = {
  serverUrl: settings.loginServerUrl,
  isGuide: true,
  pay: false,
  /** what is sold for money costs nothing: the player confirms his orders himself */
  isFree: false,
  isSociaty: true,
  isVAD: false,
  /** the publication line: by default, and by channel */
  isShowInfo: undefined as boolean | undefined,
  isInfo: null as Record<number, boolean> | null,
  /** by channel the key of the publication text, and the texts by key */
  copyrightInfo: null as Record<number, string> | null,
  copyrightInfoList: null as Record<string, string> | null,
};

export const ConfigVerConst = {
  /** the channel is under review */
  TiShen: false as boolean | number[],
  /** the channel plays on the test servers */
  test: false as boolean | number[],
  /** payment on iOS inside the mini-game host needs this as well */
  iosPay: false,
  gameConfigUrl: '',
  serverUrl: settings.loginServerUrl,
  isVAD: false,
};

/** Where the configuration tables lie. */
export const PackageConfig = {
  name: '',
  oss: '',
  version: '',
  testOss: '',
};
