/*
 * Plays the arrival of the first beauty in the model's partnerIds, which the caller must have
 * filled. Two chains run side by side: her picture, the speech box, her words and the seal follow
 * one another, while the end of the curtain's animation starts the petals and the gains. Closing
 * empties what the model held for this scene and allows the next summons.
 */
import { Node, ref, Skeleton, Sprite, tween } from '@engine';
import { beauties } from '../../data/hongyan/HongYanModel';
import { AppConst } from '../../names/AppConst';
import { RuleExplain } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { PetalFall } from './PetalFall';
import { Lines } from './Speech';

/** seconds in which she, her words and the seal appear, and for which the gains stay */
const ARRIVAL = 0.5,
  STAY = 2;
/**
 * Matched by place with the numbers in attributesMap, so the order must not change.
 */
const GAINS = ['亲密度', '魅力值', '红颜经验'];

/** A beauty comes when she is summoned or doted on, says something, and what has grown is told. */
export class SummonsUI extends UIView {
  holds = true;
  rules = RuleExplain.Partner;
  private whole = ref(Sprite);
  private box = ref(Node);
  private lines = ref(Lines);
  private end = ref(Node);
  private curtain = ref(Skeleton);
  private petals = ref(PetalFall);

  onOpen(below: UIID | 0) {
    const [id] = beauties().partnerIds,
      partner = beauties().allPartnerMap.get(id!);
    if (!partner) return this.leave();
    const { whole, box, end } = this;
    this.petals.clear();
    this.lines.clear();
    this.setSprite(AppConst.partnerpWhole + id, whole);
    // Everything starts from nothing, because an earlier showing left these at full size and
    // opacity.
    box.scale = end.opacity = end.scale = whole.node.opacity = whole.node.scale = 0;
    // The seal waits for the last letter: the picture takes the first half second, the box the
    // next, then her line is typed, and say calls seal at its end.
    const seal = () => tween(end).to(ARRIVAL, { opacity: 255, scale: 1 }, 'backOut').start(),
      speak = () => this.lines.say(partner.config.event_content, seal);
    tween(whole.node).to(ARRIVAL, { opacity: 255, scale: 1 }).start();
    tween(box).wait(ARRIVAL).to(ARRIVAL, { scale: 1 }, 'backOut').call(speak).start();
    // The handler is in place before the animation starts, so its end can't be missed.
    this.curtain.onComplete = () => this.celebrate(id!);
    this.setCommonSkeleton('ef_hy_lianzi', this.curtain, false, 'play');
  }
  private celebrate(id: number) {
    this.petals.fall();
    this.sound('main/get/effect_dress_open_one');
    // '5|0|20' gives +5 in row 0 and +20 in row 2: a zero is passed over, but the later gains keep
    // their rows and names.
    const gains = beauties().attributesMap.get(id)?.split('|').map(Number) ?? [];
    gains.forEach((gain, row) => {
      if (gain) void TipsMgr.showPartnerTips(`${GAINS[row]}+${gain}`, row, STAY);
    });
  }
  onClose() {
    // The child's id is taken out before the lists are emptied below. Lowering isSummons lets
    // PartnerUI accept another summons.
    const model = beauties(),
      [childrenId] = model.childrenIds;
    if (childrenId) uiManager.open(UIID.UIGetNewBaby, { childrenId });
    Object.assign(model, { partnerIds: [], childrenIds: [], isSummons: false });
  }
}
