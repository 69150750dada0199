// The line that tells who publishes the game, as the configuration wants it for the channel of the login.
import { ConfigConst } from '../../config/GameConfig';
import { loginSDK } from '../../config/LoginSDK';

export const isPublicationShown = (usually: boolean) => ConfigConst.isInfo?.[loginSDK.channel] ?? usually;

/** empty where the channel has no text of its own */
export function publicationText() {
  const key = ConfigConst.copyrightInfo?.[loginSDK.channel];
  return (key && ConfigConst.copyrightInfoList?.[key]) || '';
}
