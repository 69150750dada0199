import { settings } from '../names/settings';

/** A value from the page's address, as it stands there; empty when the address has none of that name. */
export function getQueryVariable(name: string) {
  const query = globalThis.location?.search.slice(1) ?? '',
    pair = query.split('&').find(part => part.split('=')[0] === name);
  if (!pair) return '';
  const value = pair.split('=')[1] ?? '';
  console.debug(`${name}:${value}`);
  return value;
}

/** the text of a global variable of the page; empty if that is false or 0 */
const ownWord = (name: string) => String((globalThis as Record<string, unknown>)[name] || '');
/** the address of a picture that the page wants behind the first screens */
export const ownPicture = () => ownWord('bgUrl');

/** A link must not lead a player's account to a stranger's server. */
function isTrusted(address: string) {
  if (!URL.canParse(address, location.href)) return false;
  const { host, protocol } = new URL(address, location.href);
  return /^https?:$/.test(protocol) && [location.host, ...settings.trustedHosts.split(',')].includes(host);
}

/**
 * What the page decides for the game: by its address, or else by a global of that name.
 * An address of a service (its name ends in Url) is taken from a link only if its host is trusted.
 */
export function getPageParameter(name: string) {
  const linked = getQueryVariable(name);
  return linked && (!name.endsWith('Url') || isTrusted(linked)) ? linked : ownWord(name);
}
