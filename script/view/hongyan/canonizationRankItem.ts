/*
 * Fills one row for a title and a beauty, and lets a tap on the row ask for that title. Setting
 * data writes the labels, marks the title she holds and covers one she is not worthy of. The tap
 * goes to confer, which tests both conditions again before it opens a question.
 */
import { Button, Label, Node, ref } from '@engine';
import type { PartnerPositionConfig } from '../../config/rows';
import { beauties } from '../../data/hongyan/HongYanModel';
import type { PartnerVO } from '../../data/hongyan/PartnerVO';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';

/** A title that may be conferred on a beauty. */
export class canonizationRankItem extends ResKeeper {
  private title = ref(Label);
  private needs = ref(Label);
  private mark = ref(Node);
  private mask = ref(Node);
  onConferred = () => {};

  set data({ config, partner }: { config: PartnerPositionConfig; partner: PartnerVO }) {
    const { id, name, member, intimacy, charm } = config;
    this.title.text = `${name}(${beauties().getPartnerPosList(id).length}/${member})`;
    this.needs.text = `${intimacy}亲密度 ${charm}魅力`;
    this.mark.active = partner.position === id;
    this.mask.active = !partner.isWorthy(config);
    // The callback is read at the tap, so onConferred may be assigned after data.
    this.node.get(Button)!.onTap = () => confer(config, partner, this.onConferred);
  }
}

/**
 * A title she already holds is reported before her worth is tested. The request leaves from the
 * question's callback, and onConferred waits for its answer.
 */
function confer(title: PartnerPositionConfig, partner: PartnerVO, onConferred: () => void) {
  if (partner.position === title.id) TipsMgr.showTips('红颜已位于当前位分');
  else if (!partner.isWorthy(title)) TipsMgr.showTips('未满足册封条件');
  else
    uiManager.open(UIID.UIHongYanTipsUI, [
      `是否册封红颜为${title.name}`,
      () => void beauties().changePartnerPosition(partner.config.id, title.id)?.answered(onConferred),
    ]);
}
