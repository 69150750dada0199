/*
 * Fills one cell of the wardrobe's list from a decoration's row and the player's own state. Each
 * assignment of data sets every mark on or off anew, so the same cell can serve another row later.
 */
import { Label, Node, ref, setGray, Sprite } from '@engine';
import type { DecorationConfig } from '../../config/rows';
import { FRAME, isOwned, isWorn, pictureOfLook } from '../../data/player/decorations';
import { player } from '../../data/player/PlayerInfoModel';
import { ResKeeper } from '../../res/ResKeeper';

/** width and height of the picture of each kind in its cell */
const SIZES: [w: number, h: number][] = [
  [104, 104],
  [110, 110],
  [134, 38],
  [104, 78],
];

/** A decoration in the wardrobe; a tap tries it on. */
export class DecorationItem extends ResKeeper {
  private headIcon = ref(Sprite);
  private title = ref(Label);
  private guang = ref(Sprite);
  private cdai = ref(Node);
  private red_dian = ref(Node);
  private chosen = ref(Node);

  set data({ row, isChosen }: { row: DecorationConfig; isChosen: boolean }) {
    // Types count from 1 and SIZES from 0: type 3 becomes kind 2 and gets a picture of 134 by 38.
    const kind = row.type - 1,
      isFree = kind === FRAME && !!row.default_active;
    this.headIcon.node.resize(...SIZES[kind]!);
    this.setSprite(pictureOfLook(row), this.headIcon);
    this.title.text = row.name;
    this.cdai.active = isWorn(row);
    this.chosen.active = isChosen;
    setGray(this.node, !isOwned(row) && !isFree);
    // The marks get their colour back only after the whole cell was greyed; in the other order
    // they would turn grey with it.
    this.guang.gray = false;
    for (const mark of [this.red_dian, this.chosen]) setGray(mark, false);
    this.red_dian.active = player().onIsActivation(row.id);
  }
}
