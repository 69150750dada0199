import { Button, comp, Component, device, events, Node, Skeleton, Toggle, type Touch } from '@engine';
import { FULL, Pic } from '@kit';
import { NetTips } from './common/NetTips';
import { SdkManager } from './common/SdkManager';
import { AppConst } from './misc/AppConst';
import { UILayer } from './misc/enums';
import { getPageParameter, getQueryVariable } from './misc/page';
import { UICF } from './misc/UICF';
import { UIID } from './misc/UIID';
import { HttpMgr } from './network/HttpMgr';
import { NetMgr } from './network/NetMgr';
import { ProtocolMap } from './proto/Base/ProtocolMap';
import { uiManager } from './ui/UIManager';
import { G_Audio } from './utils/G_Audio';
import { initLocal } from './utils/local';

/** height to width; a window that is lower shows the whole design */
const TALL = 1.5;

/** The start of the game. It sits on the canvas. */
export class AppMain extends Component {
  /** where a touch was */
  private link = new Node({ name: 'ClickLink', w: 0, h: 0, z: UILayer.Tips + 10, active: false });
  private ripple = comp(Skeleton, { data: 'ripple' });

  start() {
    this.fitCanvas();
    events.on('window', this.fitCanvas, this);
    this.node.add(...background(), transition());
    uiManager.initUIConf(UICF);
    AppConst.isDebug = getQueryVariable('isDebug') === '1';
    if (AppConst.isDebug) uiManager.open(UIID.UISignDebug);
    else this.init();
  }

  private fitCanvas() {
    const { w, h } = device.frame,
      isTall = h / w >= TALL;
    device.fit = getPageParameter('PCMode') ? 'height' : isTall ? 'width' : 'both';
  }

  private init() {
    SdkManager.instance.init();
    initLocal();
    ProtocolMap.Init();
    HttpMgr.init(AppConst.loginServerUrl);
    NetMgr.initBusinessNetNode(new NetTips());
    Button.onAny = button => G_Audio.audio.playEffect(soundOf(button));
    this.ripple.onComplete = () => (this.link.active = false);
    this.node.add(this.link.with(this.ripple));
    this.node.scene!.root.on('capture-down', this.setClickEffect, this);
    this.initAudio();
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
    const { link } = this;
    if (link.active) return;
    [link.x, link.y] = this.node.toLocal(x, y);
    link.active = true;
    this.ripple.play('play');
  }
}

const soundOf = (button: Button) =>
  button instanceof Toggle && !button.checked ? 'main/switch/result_turn_card' : 'main/click/button';

/** a picture that the page gives, behind the first screens */
function background() {
  const { bgUrl } = globalThis as { bgUrl?: string };
  return bgUrl ? [(<Pic name="bg" frame={bgUrl} z={-1} {...FULL} />) as Node] : [];
}

/** The way between the city and the campaign map goes through the dark: the two fade it in and out. */
function transition() {
  const mask = (<Pic name="modelbg" frame="shade" z={99} opacity={0} active={false} {...FULL} />) as Node;
  return mask.on('swallow', () => {});
}
