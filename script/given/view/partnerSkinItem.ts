/*
 * Shows one dress by its config: the face gets the partner the dress belongs to, then the dress's
 * own picture and a caption made of both names, where a partner without a config leaves the second
 * name empty. A tap raises PARTNER_SKIN_UPDATE with the position that came with the data.
 */
import { Button, ref } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { PartnerDecorationConfig } from '../../config/rows';
import { beauties } from '../../data/hongyan/HongYanModel';
import { EventMgr } from '../../events/EventMgr';
import { ResKeeper } from '../../res/ResKeeper';
import { beautyItem } from '../../view/hongyan/beautyItem';
import { GameEvent } from '../EventConst';

/** One of the dresses in a wardrobe. */
export class partnerSkinItem extends ResKeeper {
  private face = ref(beautyItem);

  set data({ config, posIdx }: { config: PartnerDecorationConfig; posIdx: number }) {
    const partner = beauties().allPartnerMap.get(config.belong);
    this.face.data = { partner };
    this.face.showPicture(config.renwu);
    this.face.words = `${config.name} ${ConfigHelper.getPartnerConfig(config.belong)?.name ?? ''}`;
    this.face.node.get(Button)!.onTap = () => EventMgr.raiseEvent(GameEvent.PARTNER_SKIN_UPDATE, posIdx);
  }
}
