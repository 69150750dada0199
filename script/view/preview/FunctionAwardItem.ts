/*
 * Fills one cell with a function from the preview table. Whether it is reached or has a gift ready
 * is asked of previews() at each show, while the selection comes from the caller. Each part is set
 * again every time, so a reused cell keeps nothing of its former row.
 */
import { Label, Node, ref, Sprite } from '@engine';
import type { PlayPreviewConfig } from '../../config/rows';
import { previews } from '../../data/preview/PreviewFunctionModel';
import { AppConst } from '../../names/AppConst';
import { ResKeeper } from '../../res/ResKeeper';

/** A function, and the level that opens it. */
export class FunctionAwardItem extends ResKeeper {
  private functionIcon = ref(Sprite);
  private caption = ref(Label);
  private already = ref(Node);
  private without = ref(Label);
  private red = ref(Node);
  private selected = ref(Node);

  show(row: PlayPreviewConfig, isSelected: boolean) {
    const isReached = previews().isReached(row);
    this.setSprite(AppConst.iconFunctionPath + row.icon, this.functionIcon);
    this.functionIcon.gray = !isReached;
    this.caption.text = row.name;
    this.already.active = isReached;
    this.without.node.active = !isReached;
    this.without.text = `${row.player_level}级开启`;
    this.red.active = previews().isReady(row);
    this.selected.active = isSelected;
  }
}
