import { ConfigConst, ConfigVerConst } from './GameConfig';

const isApple = () => /iPhone|iPad|iPod/.test(navigator.userAgent);

/** What the operator switches on and off, as the game's configuration says at this moment. */
export const SwitchManager = {
  get isGuide() {
    return !!ConfigConst.isGuide;
  },
  get isSociaty() {
    return !!ConfigConst.isSociaty;
  },
  get isPay() {
    return !!ConfigConst.pay && (!('wx' in globalThis && isApple()) || !!ConfigVerConst.iosPay);
  },
  /** the game runs inside a mini-game host */
  get isMiniGames() {
    return 'wx' in globalThis || 'qg' in globalThis;
  },
};
