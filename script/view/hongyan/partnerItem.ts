/*
 * Fills one line from a beauty, whether the player has met her or not. The presence of
 * partner.data decides between the two looks: with it come her name, title, red dot and a tap that
 * opens her page; without it come the mask and the words on how to meet her.
 */
import { Button, Label, Node, ref, Sprite } from '@engine';
import { Tagged, QUALITY_LOOK } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { beauties } from '../../data/hongyan/HongYanModel';
import type { MetPartner, PartnerVO } from '../../data/hongyan/PartnerVO';
import { AppConst } from '../../names/AppConst';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { uiManager } from '../../screens/UIManager';

/** A line of the two lists of beauties: who she is, and how she can be met. */
export class partnerItem extends ResKeeper {
  private face = ref(Sprite);
  private rim = ref(Sprite);
  private mask = ref(Node);
  private dot = ref(Node);
  private title = ref(Label);
  private position = ref(Tagged);
  private description = ref(Label);
  private intimacy = ref(Label);
  private charm = ref(Label);
  private stranger = ref(Node);
  private road = ref(Label);

  set data(partner: PartnerVO) {
    const { config, data, intimacy, charm } = partner,
      { id, name, quality_level, bg, description, get_Partner } = config;
    this.setSprite(AppConst.partnerpBg + bg, this.face);
    // Quality counts from 1 and the frames from 0, so quality 3 takes rim:2; the look of her title
    // is picked in the same way.
    this.rim.frame = `rim:${quality_level - 1}`;
    this.title.text = name;
    this.title.node.active = !!data;
    this.description.text = description;
    this.intimacy.value = intimacy;
    this.charm.value = charm;
    this.road.text = get_Partner;
    this.mask.active = this.stranger.active = !data;
    this.position.node.active = !!data;
    this.position.value = {
      text: ConfigHelper.getPartnerPositionConfig(partner.position)?.name ?? '',
      look: QUALITY_LOOK[quality_level - 1]!,
    };
    // Either source is enough to light the dot, but a beauty not yet met shows none.
    this.dot.active = !!data && (beauties().getRedDotInit() || beauties().onAdditionRed(id));
    // Null clears the handler, which matters when a line that served a met beauty is filled with a
    // stranger.
    this.node.get(Button)!.onTap = data
      ? () => uiManager.open(UIID.UISummonsView, { data: partner as MetPartner })
      : null;
  }
}
