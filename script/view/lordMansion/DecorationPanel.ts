import { Button, Label, Node, ref, Sprite } from '@engine';
import { Face } from '@kit';
import type { DecorationConfig } from '../../config/rows';
import { getGood, pictureOf } from '../../data/bag/goods';
import { BUBBLE, isOwned, isWorn } from '../../data/player/decorations';
import { player } from '../../data/player/PlayerInfoModel';
import { IconAction } from '../../names/enums';
import { setCostColor } from '../../res/nodes';
import { ResKeeper } from '../../res/ResKeeper';
import { hasGood } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';

/** What a decoration does, how one comes by it, and the button that activates it or puts it on. */
export class DecorationPanel extends ResKeeper {
  private theName = ref(Label);
  private addition = ref(Label);
  private channel = ref(Label);
  private cost = ref(Node);
  private icon = ref(Sprite);
  private num = ref(Label);
  private activateButton = ref(Face);
  private cdai = ref(Node);
  onChanged = () => {};
  private cfg?: DecorationConfig;

  onLoad() {
    this.activateButton.node.get(Button)!.onTap = () => this.onCilck();
  }
  set data({ cfg }: { cfg: DecorationConfig }) {
    this.cfg = cfg;
    const { active_item, active_item_num, type } = cfg,
      isFree = type - 1 === BUBBLE ? !active_item_num : !active_item,
      isPaid = !isFree && active_item_num !== -1,
      owned = getGood(active_item);
    this.theName.text = cfg.name;
    this.addition.text = cfg.description;
    this.channel.text = cfg.desc;
    this.cost.active = isPaid && !isOwned(cfg);
    if (isPaid) this.icon.frame = pictureOf(active_item);
    this.num.text = `${owned}/${active_item_num}`;
    setCostColor(this.num.node, owned >= active_item_num);
    this.activateButton.value = {
      text: isOwned(cfg) ? '使用' : '激活',
      dot: player().onIsActivation(cfg.id),
    };
    this.activateButton.node.active = !isWorn(cfg);
    this.cdai.active = isWorn(cfg);
  }

  private change(action: IconAction, id: number) {
    player().modifyHead(action, id)?.answered(this.onChanged, this);
  }
  onCilck() {
    const { id, active_item, active_item_num } = this.cfg!;
    if (isOwned(this.cfg!)) this.change(IconAction.Wear, id);
    else if (active_item_num > 0 && !hasGood(active_item, active_item_num)) return;
    else if (player().onIsActivation(id)) this.change(IconAction.Activate, id);
    else TipsMgr.showTips('条件未满足');
  }
}
