/*
 * Fits the canvas to the window, then either opens the debug sign-in or sets up the services of
 * the game: SDK, protocols, network, waiting signs, sounds and music. Much of the setup hands
 * callbacks to shared objects, which call back later when a request, a tap or a step back happens.
 * One marker node with a ripple is kept for all touches, and its `active` flag tells whether an
 * effect is still running.
 */
import { Button, comp, Component, DESIGN, device, events, Node, Skeleton, Toggle, type Touch } from '@engine';
import { Pic } from '@kit';
import { getPageParameter, getQueryVariable, ownPicture } from './config/page';
import { KeyboardCtrl } from './host/KeyboardCtrl';
import { SdkManager } from './host/SdkManager';
import { AppConst } from './names/AppConst';
import { UILayer } from './names/enums';
import { UIID } from './names/UIID';
import { HttpMgr } from './network/HttpMgr';
import { NetMgr } from './network/NetMgr';
import { Request } from './network/Request';
import { ProtocolMap } from './proto/Base/ProtocolMap';
import { G_Audio } from './res/G_Audio';
import { keepScreensTrue } from './screens/asking';
import { goBack } from './screens/back';
import { guardTaps } from './screens/oneTap';
import { TipsMgr } from './screens/TipsMgr';
import { UICF } from './screens/UICF';
import { uiManager } from './screens/UIManager';
import { showLoading, showWaiting } from './ui/waiting';
import { initLocal } from './utils/local';
import { NetTips } from './view/common/NetTips';

/** height to width; a window that is lower shows the whole design */
const TALL = 1.5;

/** The start of the game. It sits on the canvas. */
export class AppMain extends Component {
  /** a picture that the page gives, behind the first screens */
  private bg = background();
  /** where a touch was */
  private linkNode = new Node({ name: 'ClickLink', w: 0, h: 0, z: UILayer.Tips + 10, active: false });
  private ripple = comp(Skeleton, { data: 'ripple' });

  /**
   * `adapt` comes first so that the background already has its size when it is added. `initDebug`
   * must come before the flag is read, since it sets it from the address.
   */
  start() {
    this.adapt();
    events.on('window', this.adapt, this);
    if (this.bg) this.node.add(this.bg);
    this.node.use(new KeyboardCtrl());
    uiManager.initUIConf(UICF);
    this.initDebug();
    if (AppConst.isDebug) uiManager.open(UIID.UISignDebug);
    else this.init();
  }

  private adapt() {
    const { w, h } = device.frame,
      isTall = h / w >= TALL;
    // A wish for `PCMode` wins over the shape of the window; any truthy value counts.
    device.fit = getPageParameter('PCMode') ? 'height' : isTall ? 'width' : 'both';
    const [across, down] = this.convertScale(DESIGN.w, DESIGN.h, w, h);
    if (this.bg) Object.assign(this.bg, { w: DESIGN.w * across, h: DESIGN.h * down });
  }
  /** by how much one side of a design grows until it has the shape of the window */
  convertScale(width: number, height: number, frameWidth: number, frameHeight: number): [number, number] {
    // Neither factor is below 1, so the design is only ever extended. For 750 by 1334 in a window
    // of 1000 by 1500 the ratio is about 1.186, which gives some 889 by 1334; in one of 400 by 900
    // it is about 0.79, and the height grows to 1687.5.
    const ratio = frameWidth / frameHeight / (width / height);
    return ratio > 1 ? [ratio, 1] : [1, 1 / ratio];
  }

  /**
   * Skipped on a debug start, which therefore has no touch marker.
   */
  private init() {
    SdkManager.instance.init();
    initLocal();
    ProtocolMap.Init();
    this.initHttp();
    NetMgr.initBusinessNetNode(new NetTips());
    Request.onDeed = showWaiting;
    uiManager.uiLoadDelegate = showLoading;
    this.SetButtonSound();
    this.inintClickNode();
    guardTaps(this.node);
    device.goBack = goBack;
    events.on('leaving', () => TipsMgr.showTips('再次返回将离开游戏'));
    keepScreensTrue();
    this.initAudio();
  }
  private initHttp() {
    HttpMgr.init(AppConst.loginServerUrl);
  }
  private initDebug() {
    // Only the exact text '1' turns it on; 'true' does not.
    AppConst.isDebug = getQueryVariable('isDebug') === '1';
  }
  private SetButtonSound() {
    Button.onAny = button => G_Audio.audio.playEffect(soundOf(button));
  }
  private inintClickNode() {
    // Ending the ripple hides the marker, and that is what lets `setClickEffect` accept the next
    // touch.
    this.ripple.onComplete = () => (this.linkNode.active = false);
    this.node.add(this.linkNode.with(this.ripple));
    // Listens at the root in the capture phase, so that touches landing on a button are marked
    // too. The node must already be in a scene here.
    this.node.scene!.root.on('capture-down', this.setClickEffect, this);
  }

  private initAudio() {
    const { audio } = G_Audio;
    audio.init();
    audio.setMusicVolume(0.2);
    audio.setEffectsVolume(0.4);
    audio.playMusic('main/bgm/sect');
  }

  /** the effect of one touch ends before the next shows one */
  private setClickEffect({ x, y }: Touch) {
    const { linkNode: link } = this;
    if (link.active) return;
    // The marker is a child of this node, so the point of the touch has to be turned into its
    // coordinates.
    [link.x, link.y] = this.node.toLocal(x, y);
    link.active = true;
    this.ripple.play('play');
  }
}

/**
 * A toggle that is already checked sounds like a plain button.
 */
const soundOf = (button: Button) =>
  button instanceof Toggle && !button.checked ? 'main/switch/result_turn_card' : 'main/click/button';

/**
 * Without a picture from the page this yields undefined, which `start` and `adapt` both test for.
 */
function background() {
  const frame = ownPicture();
  return frame ? ((<Pic name="bg" frame={frame} z={-1} />) as Node) : undefined;
}
