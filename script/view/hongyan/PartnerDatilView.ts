/*
 * Sets the intimacy and charm of a beauty against what her present title asks for, and offers the
 * way to confer another. The partner object given on opening is kept, and fill draws from it again
 * whenever the beauties' data changes.
 */
import { Button, Label, Progress, ref } from '@engine';
import { Tagged } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { PartnerVO } from '../../data/hongyan/PartnerVO';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { beautyItem } from './beautyItem';

/** asked for by a title that the tables don't know */
const NEEDS = { intimacy: 100, charm: 100, add_rate: 0, name: '' };

/** A beauty beside her title: what it asks for, and what it gives. */
export class PartnerDatilView extends UIView {
  private face = ref(beautyItem);
  private partnerName = ref(Label);
  private rank = ref(Tagged);
  private intimacy = ref(Progress);
  private charm = ref(Progress);
  private effect = ref(Label);
  private confer = ref(Button);
  private partner!: PartnerVO;

  init() {
    // The partner is read at the tap, so this one handler serves whichever beauty the screen was
    // last opened for.
    this.confer.onTap = () => uiManager.open(UIID.UICanonizationRankView, { partner: this.partner });
  }
  onOpen(below: UIID | 0, { partner }: { partner: PartnerVO }) {
    this.partner = partner;
    EventMgr.addEventListener(GameEvent.PARTNER_DATA_UPDATE, this.fill, this);
    this.fill();
  }
  private fill() {
    // With a position that the table lacks, the values of NEEDS step in: both bars run to 100, the
    // bonus reads +0% and the rank gets an empty name.
    const { partner } = this,
      { intimacy, charm, add_rate, name } = ConfigHelper.getPartnerPositionConfig(partner.position) ?? NEEDS;
    this.face.data = { partner };
    this.face.isShowName = this.face.isClick = false;
    this.partnerName.text = partner.config.name;
    this.rank.value = name;
    this.intimacy.value = [partner.intimacy, intimacy];
    this.charm.value = [partner.charm, charm];
    // Tenths of a percent again: an add_rate of 25 shows as +2.5%.
    this.effect.text = `所有子嗣赚速+${add_rate / 10}%`;
    // A beauty whom the player hasn't met has no data, and no title can be conferred on her from
    // here.
    this.confer.node.active = !!partner.data;
  }
}
