import { ConfigConst, ConfigVerConst, PackageConfig } from '../../config/GameConfig';
import { loginSDK } from '../../config/LoginSDK';
import { AppConst } from '../../names/AppConst';
import { HttpMgr } from '../../network/HttpMgr';

interface ConfigReply {
  code: number;
  /** each is a record, or its JSON */
  data?: { config?: unknown; version_config?: unknown; package_config?: unknown };
}

const recordOf = (value: unknown) => (typeof value === 'string' ? JSON.parse(value) : value);

/** a list names the channels for which something holds */
const holds = (channels: boolean | number[]) =>
  Array.isArray(channels) ? channels.some(channel => Number(channel) === loginSDK.channel) : channels;

/** Puts the game's configuration in place of the built-in one. False when it can't be read: nothing changes then. */
export function applyGameConfig({ code, data }: ConfigReply) {
  if (code !== 0 || !data?.config || !data.version_config) return false;
  try {
    const [config, version, places] = [
      recordOf(data.config),
      recordOf(data.version_config),
      JSON.parse(data.package_config as string),
    ];
    Object.assign(ConfigConst, config);
    Object.assign(ConfigVerConst, version);
    Object.assign(PackageConfig, places);
  } catch (error) {
    console.error('game configuration:', error);
    return false;
  }
  HttpMgr.init(ConfigConst.serverUrl);
  chooseChannel();
  return true;
}

/** Some channels play on test servers, and one that is under review logs in as no channel. */
function chooseChannel() {
  ConfigVerConst.test = holds(ConfigVerConst.test);
  const kind = ConfigVerConst.test ? 'Test' : '';
  AppConst.getListServerPath = 'getlist' + kind;
  AppConst.selectServerPath = 'select' + kind;
  ConfigVerConst.TiShen = holds(ConfigVerConst.TiShen);
  if (ConfigVerConst.TiShen) loginSDK.channel = -1;
}
