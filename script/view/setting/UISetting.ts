import { Button, EditBox, events, Label, Node, ref, Sprite, Toggle } from '@engine';
import { loginModel } from '../../data/login/LoginModel';
import { player } from '../../data/player/PlayerInfoModel';
import { AppConst } from '../../names/AppConst';
import { UIID } from '../../names/UIID';
import { G_Audio } from '../../res/G_Audio';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { redeem } from './redeem';

const MUSIC_VOLUME = 0.2,
  EFFECTS_VOLUME = 0.4;

export class UISetting extends UIView {
  private img_frame = ref(Sprite);
  private img_headPortrait = ref(Sprite);
  private lab_name = ref(Label);
  private lab_id = ref(Label);
  private lab_district = ref(Label);
  private lab_districtID = ref(Label);
  /** both are ticked while that sound is off */
  private btn_music = ref(Toggle);
  private btn_soundEffect = ref(Toggle);
  private editBox = ref(EditBox);
  private redeem = ref(Button);
  private service = ref(Button);
  private giftBag = ref(Button);
  /** gifts that only players inside a messaging platform can earn */
  private platform = ref(Node);
  private share = ref(Button);
  private collect = ref(Button);
  private subscribe = ref(Button);
  private notice = ref(Button);
  private cut = ref(Button);

  init() {
    this.btn_music.onChange = off => this.click_music(off);
    this.btn_soundEffect.onChange = off => this.click_soundEffect(off);
    this.redeem.onTap = () => redeem(this.editBox);
    this.service.onTap = () => uiManager.open(UIID.UIservice);
    this.giftBag.onTap = () => uiManager.open(UIID.UIGiftBag);
    this.platform.active = !!globalThis.wx;
    this.share.onTap = () => uiManager.open(UIID.UIWxShare);
    this.collect.onTap = () => uiManager.open(UIID.UIWxCollect);
    this.subscribe.onTap = () => uiManager.open(UIID.UIWxRss);
    this.notice.onTap = () => uiManager.open(UIID.UINotice);
    this.cut.onTap = () => this.clcik_cut();
  }
  onOpen(below: UIID | 0) {
    const { playerName, playerId, headFrameId, headId, roleId } = player().playerInfo,
      { serviceName, serviceId } = loginModel().curServerVo,
      { audio } = G_Audio;
    this.lab_name.text = playerName;
    this.lab_id.text = String(playerId);
    this.lab_district.text = serviceName;
    this.lab_districtID.text = String(serviceId);
    this.setSprite(AppConst.headFrameIcon + headFrameId, this.img_frame);
    this.setSprite(`${AppConst.headIcon}${headId}_${roleId}`, this.img_headPortrait);
    this.btn_music.checked = audio.getMusic();
    this.btn_soundEffect.checked = audio.getEffect();
    this.editBox.text = '';
  }

  private click_music(off: boolean) {
    const { audio } = G_Audio;
    audio.setMusic(off);
    audio.setMusicVolume(off ? 0 : MUSIC_VOLUME);
    audio.save();
  }
  private click_soundEffect(off: boolean) {
    const { audio } = G_Audio;
    audio.setEffect(off);
    audio.setEffectsVolume(off ? 0 : EFFECTS_VOLUME);
    audio.save();
  }
  private clcik_cut() {
    uiManager.closeAll();
    events.emit('logout');
  }
}
