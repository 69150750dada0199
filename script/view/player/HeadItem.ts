/*
 * Fills one cell of a list of decorations: its picture, and marks for the chosen, the worn and the
 * one with a red dot. A head is shown inside the player's current frame, a frame without any head.
 */
import { Node, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { DecorationConfig } from '../../config/rows';
import { HEAD, isWorn, pictureOfLook } from '../../data/player/decorations';
import { player } from '../../data/player/PlayerInfoModel';
import { ResKeeper } from '../../res/ResKeeper';

/** A head in the frame that the player wears, or a frame alone. */
export class HeadItem extends ResKeeper {
  private frame = ref(Node);
  private headIcon = ref(Sprite);
  private headFrame = ref(Sprite);
  private redIcon = ref(Node);
  private labName = ref(Node);

  set data({ row, index, selected }: { row: DecorationConfig; index: number; selected: number }) {
    // Types count from 1 and HEAD belongs to a count from 0, hence the 1 taken off.
    const isHead = row.type - 1 === HEAD,
      frame = isHead ? ConfigHelper.getDecorationConfig(player().playerInfo.headFrameId) : row;
    this.frame.active = index === selected;
    this.headIcon.node.active = isHead;
    if (isHead) this.setSprite(pictureOfLook(row), this.headIcon);
    if (frame) this.setSprite(pictureOfLook(frame), this.headFrame);
    this.labName.active = isWorn(row);
    this.redIcon.active = player().onIsActivation(row.id);
  }
}
