import { settings } from '../../names/settings';
import { oneOf } from '../../utils/chance';

interface VideoAd {
  onError(heard: (error: unknown) => void): void;
  onClose(heard: (answer?: { isEnded: boolean }) => void): void;
  show(): Promise<unknown>;
  load(): Promise<unknown>;
}
interface Share {
  title: string;
  imageUrlId?: string;
}
/** Older hosts lack some of it. */
interface MiniGameHost {
  loadSubpackage?(options: { name: string; complete(): void }): void;
  createRewardedVideoAd?(options: { adUnitId: string }): VideoAd;
  requestSubscribeMessage?(options: {
    tmplIds: string[];
    success(answer: Record<string, string>): void;
  }): void;
  getLaunchOptionsSync?(): { scene: number };
  showShareMenu?(): void;
  onShareAppMessage?(share: () => Share): void;
  onShareTimeline?(share: () => Share): void;
  shareAppMessage?(share: Share): void;
}

declare global {
  var wx: MiniGameHost | undefined;
}

/** The game was opened from one of the player's own places in the host: its list, desktop or favourites. */
const OWN_PLACES = [1037, 1011, 1089];

/** A host keeps the game's scripts in a package of their own, which has to be there before they can begin. */
export const loadScripts = () =>
  new Promise<void>(done => {
    if (globalThis.wx?.loadSubpackage) globalThis.wx.loadSubpackage({ name: 'script', complete: done });
    else done();
  });

let ad: VideoAd | undefined, onAdClosed: ((watched: boolean) => void) | undefined;

function createAd(host: MiniGameHost) {
  const created = host.createRewardedVideoAd!({ adUnitId: settings.videoAdUnit });
  created.onError(error => console.error('video', error));
  created.onClose(answer => {
    onAdClosed?.(answer?.isEnded ?? true);
    onAdClosed = undefined;
  });
  return created;
}

/** Answers whether the player watched to the end. Without a host there is nothing to watch, and it counts. */
export function playVideoAD(done: (watched: boolean) => void) {
  if (!globalThis.wx?.createRewardedVideoAd) return done(true);
  onAdClosed = done;
  const video = (ad ??= createAd(globalThis.wx));
  video
    .show()
    .catch(() => video.load().then(() => video.show()))
    .catch(error => console.error('video', error));
}

/** Asks for leave to send the player messages, and answers only if the player allows some. */
export function subscribeMessage(done: () => void) {
  globalThis.wx?.requestSubscribeMessage?.({
    tmplIds: settings.messageTemplates.split(','),
    success({ errMsg, ...choices }) {
      if (errMsg === 'requestSubscribeMessage:ok' && Object.values(choices).includes('accept')) done();
    },
  });
}

export const isMiniOpen = () => OWN_PLACES.includes(globalThis.wx?.getLaunchOptionsSync?.().scene ?? 0);

function shareWithImage(): Share {
  const images = settings.shareImages.split(',');
  return { title: settings.shareTitle, imageUrlId: oneOf(images) };
}

export function initShare() {
  const host = globalThis.wx;
  host?.showShareMenu?.();
  host?.onShareAppMessage?.(() => ({ title: settings.shareTitle }));
  host?.onShareTimeline?.(shareWithImage);
}

export const userShare = () => globalThis.wx?.shareAppMessage?.(shareWithImage());
