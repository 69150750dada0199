/*
 * Announces a birth with the child's picture and a line that depends on its sex, and leads to the
 * nursery once confirmed.
 */
import { Button, Node, ref, Sprite } from '@engine';
import { effect, play, Words } from '@kit';
import { offspring } from '../../data/offspring/OffspringModel';
import { AppConst } from '../../names/AppConst';
import { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { leadTo } from '../../screens/ways';

/** A child is born. */
export class GetNewDaby extends UIView {
  private light = ref(Node);
  private news = ref(Words);
  private half = ref(Sprite);
  private ok = ref(Button);

  init() {
    this.ok.onTap = () => {
      this.leave();
      leadTo(UIID.UIOffspringMainView);
    };
  }
  onOpen(below: UIID | 0, { childrenId }: { childrenId: string }) {
    // The id comes as a string, but the map is keyed by numbers. For an unknown child the picture
    // and news stay untouched, while the burst still plays.
    const child = offspring().allChildrenMap.get(Number(childrenId));
    if (child) {
      this.setSprite(AppConst.childrenHalf + child.picture, this.half);
      this.news.value = child.config.sex === 1 ? '喜得贵子' : '喜得千金';
    }
    play(this.light, effect('gift-burst'));
  }
}
