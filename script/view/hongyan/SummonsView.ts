/*
 * The page of one met beauty, from which the screens for doting, gifts, bonds and her title are
 * reached. init ties the buttons once, and onOpen stores the partner, notes her id in the model
 * and draws her. News of the beauties runs fill again for the figures, while she speaks only on
 * opening and after a tap on one of the buttons.
 */
import { Button, Label, ref, Sprite } from '@engine';
import { Face, Tagged, Words } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { beauties } from '../../data/hongyan/HongYanModel';
import type { MetPartner } from '../../data/hongyan/PartnerVO';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { redDotType, RedPointCorner, RuleExplain } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { G_Audio } from '../../res/G_Audio';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { leadTo } from '../../screens/ways';
import { addRedDot } from '../../ui/redPoints';
import { Lines } from './Speech';

/** A beauty whom the player has met. What he does from here on is for her. */
export class SummonsView extends UIView {
  rules = RuleExplain.Partner;
  private half = ref(Sprite);
  private title = ref(Words);
  private position = ref(Tagged);
  private lines = ref(Lines);
  private intimacy = ref(Label);
  private charm = ref(Label);
  private children = ref(Label);
  private exp = ref(Label);
  private dote = ref(Button);
  private reward = ref(Button);
  private bonds = ref(Button);
  clothes = ref(Button);
  rank = ref(Button);
  private partner!: MetPartner;

  init() {
    // Each way is a function, so it reads the partner at the tap; init sets them up before onOpen
    // has stored one.
    const ways = [
      [this.dote, () => this.go(UIID.UIPetBeautyView)],
      [this.reward, () => this.go(UIID.UIRewardBeautyView)],
      [this.bonds, () => this.go(UIID.UIHongYanAdditionView)],
      [this.clothes, () => TipsMgr.showTips('近期开放，敬请期待')],
      [this.rank, () => leadTo(UIID.UIPartnerDatilView, { partner: this.partner })],
    ] as const;
    for (const [button, way] of ways)
      button.onTap = () => {
        // She speaks after every one of these taps, even the one that only shows a tip.
        way();
        this.speak();
      };
    addRedDot(this.reward.node, redDotType.HongYanReward, RedPointCorner.RightUp);
  }
  onOpen(below: UIID | 0, { data }: { data: MetPartner }) {
    this.partner = data;
    beauties().partnerId = data.config.id;
    EventMgr.addEventListener(GameEvent.PARTNER_DATA_UPDATE, this.fill, this);
    this.fill();
    this.speak();
    this.sound(`beauty/${data.config.gift_voice}`);
  }
  onClose() {
    // Her voice, begun in onOpen, may be longer than the visit, so the audio is paused on leaving.
    G_Audio.audio.setPause();
  }

  private fill() {
    const { config, data, half } = this.partner,
      { intimacy, charm, children, exp, position } = data;
    if (half) this.setSprite(AppConst.partnerHalf + half, this.half);
    this.title.value = config.name;
    // A position that the table doesn't know gives the tag an empty name instead of failing on a
    // missing row.
    this.position.value = ConfigHelper.getPartnerPositionConfig(position)?.name ?? '';
    this.intimacy.text = `亲密度：${intimacy}`;
    this.charm.text = `魅力值：${charm}`;
    this.children.text = `子嗣：${children}`;
    this.exp.text = `红颜经验：${exp}`;
    // The dot is asked for at each fill, so news that arrives while the page is open can set or
    // clear it.
    this.bonds.node.get(Face)!.value = { dot: beauties().onAdditionRed(config.id) };
  }
  private speak() {
    // event_content may hold several lines split at '|', and Lines remembers which is next: from a
    // fresh start, 'a|b' gives a on opening, b at the first tap and a again at the second.
    this.lines.say(this.partner.config.event_content);
  }
  private go(screen: UIID) {
    // These screens get only her id and look her up in the model themselves, whereas the title
    // screen in init is given the partner object.
    uiManager.open(screen, { id: this.partner.config.id });
  }
}
