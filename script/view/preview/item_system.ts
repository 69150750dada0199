import { Button, Label, Node, Progress, ref, Sprite } from '@engine';
import { BAD, Face, GOOD } from '@kit';
import type { PlayPreviewConfig } from '../../config/rows';
import { getRewards } from '../../data/bag/goods';
import { player } from '../../data/player/PlayerInfoModel';
import { previews } from '../../data/preview/PreviewFunctionModel';
import { ResKeeper } from '../../res/ResKeeper';
import { TsLayout } from '../../ui/widgets';

const titleOf = (level: number) => player().getGroupName(level) ?? '';

/** How much of the way from one level to the next lies behind the player, from 0 to 1. */
export const wayBetween = (level: number, from: number, to: number) =>
  Math.min(1, Math.max(0, (level - from) / (to - from)));

/** A function on the ladder of levels: its rung, what it is, and its gift. */
export class item_system extends ResKeeper {
  private rung = ref(Label);
  private way = ref(Progress);
  /** the player stands on this rung, or on his way to the next */
  private sp_cartoon = ref(Node);
  private img_icon = ref(Sprite);
  private lab_system = ref(Label);
  private lab_describe = ref(Label);
  private lab_AtPresent = ref(Label);
  private lab_unlockCondition = ref(Label);
  private Ts_lay = ref(TsLayout);
  private btn_get = ref(Button);

  /** `next`: the level of the rung that follows */
  show(row: PlayPreviewConfig, next?: number) {
    const { playerLevel } = player().playerInfo,
      { player_level, name, describe, banner, item_ids, item_nums } = row,
      isReached = previews().isReached(row),
      isReady = previews().isReady(row);
    this.showWay(playerLevel, player_level, next);
    this.setCommonSprite(this.img_icon, banner);
    this.lab_system.text = name;
    this.lab_describe.text = describe;
    this.lab_AtPresent.text = `当前${titleOf(playerLevel)}（${playerLevel}）`;
    this.lab_AtPresent.accent = isReached ? GOOD : BAD;
    this.lab_unlockCondition.text = `解锁条件：${titleOf(player_level)}（${player_level}级）解锁`;
    this.Ts_lay.data = getRewards(item_ids, item_nums);
    this.btn_get.enabled = isReady;
    this.btn_get.node.get(Face)!.value = {
      text: !isReached ? '未解锁' : isReady ? '领取' : '已领取',
      look: isReady ? 'red' : 'wood',
      gray: !isReady,
      dot: isReady,
    };
    this.btn_get.onTap = () => previews().ReceivePlayPreview(row.id);
  }
  private showWay(level: number, from: number, next?: number) {
    const part = next ? wayBetween(level, from, next) : 0,
      { node } = this.way;
    this.rung.text = `${from}`;
    node.active = !!next;
    this.way.value = part;
    this.sp_cartoon.active = level >= from && (!next || level < next);
    // the bar hangs from its rung
    this.sp_cartoon.y = node.y + node.w * (0.5 - part);
  }
}
