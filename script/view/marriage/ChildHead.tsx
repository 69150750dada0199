// The head of any player's grown child. `ref(ChildrenItem)`
import { Button, comp, Label, type Node, ref, Sprite } from '@engine';
import { FULL, Pic, split, Text, type Place } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { ChildRef } from '../../data/offspring/ChildrenVO';
import { AppConst } from '../../names/AppConst';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { uiManager } from '../../screens/UIManager';
import { getColor } from '../../utils/names';

/** A tap tells more about the child. */
export class ChildrenItem extends ResKeeper {
  private face = ref(Sprite);
  private rim = ref(Sprite);
  private childName = ref(Label);
  /** below the head */
  isShowName = false;

  /**
   * Draws the head from the config row of childrenId. Without a row the face is emptied and the
   * child counts as quality 1.
   */
  set data(child: ChildRef) {
    const row = ConfigHelper.getChildrenConfig(child.childrenId);
    if (row) this.setSprite(AppConst.childrenIcon + row.head_icon, this.face);
    else this.face.frame = '';
    // Frames count from 0 and qualities from 1, so quality 3 takes rim:2.
    this.rim.frame = `rim:${(row?.quality ?? 1) - 1}`;
    this.childName.text = child.name ?? '';
    this.childName.accent = getColor(row?.quality ?? 1);
    // Hides the pill around the label, not just the text. isShowName is read here only, so it must
    // be set before data.
    this.childName.node.parent!.active = this.isShowName && !!child.name;
    // Needs a Button on the same node, which ChildHead adds.
    this.node.get(Button)!.onTap = () => uiManager.open(UIID.UIChIldrenDetails, { item: this, data: child });
  }
  /** for samples */
  set value(child: { childrenId: number; name?: string }) {
    // Fills in the numbers a sample lacks; the spread comes last, so given values win.
    this.data = { id: 0, playerId: 0, ...child };
  }
}

/**
 * The names face, rim and childName match the fields of ChildrenItem. childName must stay a direct
 * child of the pill, as its parent is what gets hidden.
 */
export function ChildHead(props: Place & { size?: number; named?: boolean }): Node {
  const [place, { size = 100, named = false }] = split(props);
  return (
    <node name="(child)" w={size} h={size} {...place}>
      {comp(Button)}
      {comp(ChildrenItem, { isShowName: named })}
      <Pic name="face" left={4} right={4} top={4} bottom={4} />
      <Pic name="rim" frame="rim:0" {...FULL} />
      <Pic frame="pill" left={-6} right={-6} bottom={-16} h={32}>
        <Text name="childName" kind="number" font="body" size={20} />
      </Pic>
    </node>
  );
}
